/*
 * Connects the game to the maker's services, then starts the videos and informs AppsFlyerHandler
 * whether or not there was a connection. Connect hands over the player's id, language, version and
 * storefront once, and afterwards events keep id and language up to date. Later steps such as
 * StartCoupons look at Tallowmere.IsInitialized and do nothing without it.
 */
using Client.App;
using Logic.Core;
using Logic.Gameplay;
using Logic.Machine;
using TallowmereSdk;

namespace Client.Services;

/// <summary>Brings up the client of the maker's services. Without an address for them the game plays on its own.</summary>
sealed class StartTallowmereSDK : StartupProcedure
{
    private const string GameSlug = "vellmoor-1";

    private static UserDataController Player => Controllers.userDataController;

    protected override void OnStart()
    {
        finished = true;
        // The check of IsInitialized also keeps Connect from adding its event handlers a second
        // time when the start is repeated.
        if (!Tallowmere.IsInitialized && URLs.TALLOWMERE_SDK_URL.Length > 0)
            Connect();
        ServiceSteps.StartVideos();
        AppsFlyerHandler.OnTallowmereSdkInitialized();
    }

    private static void Connect()
    {
        Tallowmere.Initialize(new()
        {
            GameSlug = GameSlug,
            Endpoint = URLs.TALLOWMERE_SDK_URL,
            Host = SdkHost.Create(DevicePreferences.Folder),
            Locale = Localizer.ValidateLanguage(Player.GetLanguage()),
            GameVersion = Platform.GetVersion(),
            UserUid = Player.GetUniqueId(),
            GameStorefront = GetStorefront(),
            // The player was asked in the step before.
            Analytics = new() { Enabled = Player.HasAcceptedPrivacyPolicy() },
        });
        // The handlers are added only after Initialize, because they write to the locale and
        // configuration of a client that must already be there.
        GameEvents.LanguageChanged += _ => Tallowmere.Locale = Localizer.ValidateLanguage(Player.GetLanguage());
        GameEvents.GameReset += NamePlayer;
        GameEvents.GameImported += NamePlayer;
        HostEvents.Paused += CloudBackupService.OnAppPaused;
        HostEvents.Quitting += CloudBackupService.OnQuitting;
        CloudBackupService.Init();
    }

    /// <summary>
    /// After a reset or an import the player may have another id; without this the client would go
    /// on under the previous one.
    /// </summary>
    private static void NamePlayer() => Tallowmere.Config.UserUid = Player.GetUniqueId();

    /// <summary>
    /// The order decides. The web is asked first, and Amazon before Android: an Amazon app runs on
    /// Android too and would otherwise be counted as Google Play. Null means that no known
    /// storefront fits.
    /// </summary>
    private static GameStorefront? GetStorefront()
    {
        if (Platform.IsWeb())
        {
            // A host site that isn't listed counts as the maker's own web version.
            return Platform.GetHostSite() switch
            {
                HostSites.VESKARA => GameStorefront.Veskara,
                HostSites.TINDLEWOOD => GameStorefront.Tindlewood,
                HostSites.QUORBIT => GameStorefront.Quorbit,
                HostSites.MICROSOFT_STORE => GameStorefront.Microsoft,
                _ => GameStorefront.TallowmereWeb,
            };
        }
        return Platform.IsSteamVersion() ? GameStorefront.Steam
            : Platform.bridge.IsAmazonApp() ? GameStorefront.AmazonAppstore
            : Platform.IsIOS() ? GameStorefront.AppStore
            : Platform.IsAndroid() ? GameStorefront.GooglePlay
            : null;
    }
}
