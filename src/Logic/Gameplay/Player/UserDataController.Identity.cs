using System.Globalization;
using System.Security.Cryptography;
using Logic.Core;
using Logic.Machine;
using Logic.Progression;

namespace Logic.Gameplay;

/// <summary>Who the player is to the servers, and what the player agreed to.</summary>
public sealed partial class UserDataController
{
    public const int PRIVACY_POLICY_VERSION_ANDROID = 3;
    public const int PRIVACY_POLICY_VERSION_IOS = 2;
    public const int PRIVACY_POLICY_VERSION_DESKTOP = 2;
    public const int PRIVACY_POLICY_VERSION_WEB = 2;

    private const int PasswordLength = 16;
    private const string PasswordAlphabet = "abcdefghijklmnopqrstuvwxyzABCDEFGHIJKLMNOPQRSTUVWXYZ012345678"; // There is no 9.

    private static bool _hasAppTrackingApproval;
    private static bool _requiresPrivacyConsent;

    /// <summary>Names the player to the servers. The id is made up when it is first asked for.</summary>
    public string GetUniqueId()
    {
        if (string.IsNullOrEmpty(_userData.uniqueId))
        {
            string fraction = Rnd.ToDouble().ToString(CultureInfo.InvariantCulture).Replace(".", "");
            _userData.uniqueId = Funcs.GetCurrentUTCInMilliseconds() + fraction;
        }
        return _userData.uniqueId;
    }

    /// <summary>The player starts anew as someone else, without the old clan.</summary>
    public void GeneratedNewUniqueId()
    {
        _userData.uniqueId = "";
        GetUniqueId();
    }

    /// <summary>
    /// Proves to the clan server that the unique id is the player's own. Made up when the hash is first asked for.
    /// </summary>
    public string GetPasswordHash()
    {
        if (string.IsNullOrEmpty(_userData.passwordHash))
            _userData.passwordHash = RandomNumberGenerator.GetString(PasswordAlphabet, PasswordLength);
        return _userData.passwordHash;
    }

    public void SetTallowmereAccountLogin()
    {
        _userData.hasLoggedIntoTallowmereAccount = true;
        Controllers.achievementsController.CheckAchievements(AchievementFlags.ACCOUNT);
    }

    public bool HasAcceptedPrivacyPolicy() => _userData.privacyPolicyStatus >= GetNewestPrivacyPolicyVersion();

    public void AcceptPrivacyPolicy()
    {
        int newest = GetNewestPrivacyPolicyVersion();
        if (_userData.privacyPolicyStatus == newest)
            return;
        _userData.privacyPolicyStatus = newest;
        UserDataEvents.PrivacyPolicyStatusChanged(true);
    }

    public void RejectPrivacyPolicy()
    {
        if (_userData.privacyPolicyStatus <= 0)
            return;
        _userData.privacyPolicyStatus = 0;
        UserDataEvents.PrivacyPolicyStatusChanged(false);
    }

    private static int GetNewestPrivacyPolicyVersion() =>
        Platform.IsAndroid() ? PRIVACY_POLICY_VERSION_ANDROID
        : Platform.IsIOS() ? PRIVACY_POLICY_VERSION_IOS
        : Platform.IsWeb() ? PRIVACY_POLICY_VERSION_WEB
        : PRIVACY_POLICY_VERSION_DESKTOP; // The phone's layout on a computer, too.

    public bool IsPrivacyConsentRequired() => _requiresPrivacyConsent;
    public void SetIfPrivacyConsentIsRequired(bool requiresPrivacyConsent) => _requiresPrivacyConsent = requiresPrivacyConsent;

    public bool HasAppTrackingApproval() => _hasAppTrackingApproval;
    public void UpdateAppTrackingApproval(bool hasApproval) => _hasAppTrackingApproval = hasApproval;
}
