/*
 * Checks an email address, sends it to the subscription server and records the outcome. Only one
 * request runs at a time, guarded by a static field that is set before loading and cleared when
 * the answer or an error has been dealt with. Results reach the interface through GameEvents, and
 * an accepted address is stored in the save.
 */
using System.Net.Mail;
using Logic.Core;
using Logic.Machine;
using Logic.Saves;

namespace Logic.Gameplay;

/// <summary>The newsletter.</summary>
public sealed partial class UserDataController
{
    private const string Refusal = "Email is not valid";
    private const int SubscriptionTimeoutMS = 30_000;

    /// <summary>
    /// Static, so the pending address outlasts the controller that sent it and is seen by its
    /// successor.
    /// </summary>
    private static string? _emailOnItsWay;

    public bool HasRespondedToEmailPrompt() => _userData.respondedToEmailSequelPrompt;
    public bool HasSeenSecondEmailPrompt() => _userData.hasSeenSecondEmailPrompt;

    /// <summary>
    /// Both prompts are marked together. Once both are, it returns without saving again.
    /// </summary>
    public void MarkEmailSubscriptionPromptSeen()
    {
        if (_userData is { respondedToEmailSequelPrompt: true, hasSeenSecondEmailPrompt: true })
            return;
        _userData.respondedToEmailSequelPrompt = _userData.hasSeenSecondEmailPrompt = true;
        SaveManager.Save(false);
    }

    public string GetSubscribedEmail() => _userData.subscribedEmail ??= "";

    /// <summary>
    /// Wants exactly one @ with text on both sides and no dot at the end. The parsed address must
    /// equal the input, so one with a leading space fails: it parses after trimming but no longer
    /// matches. Null and empty give false.
    /// </summary>
    public bool IsValidEmail(string? email) =>
        !string.IsNullOrEmpty(email)
        && !email.EndsWith('.')
        && email.Split('@') is [{ Length: > 0 }, { Length: > 0 }]
        && MailAddress.TryCreate(email.Trim(), out var address)
        && address.Address == email;

    /// <summary>An address is on its way to the server. No other can be sent meanwhile.</summary>
    public bool IsSubscribing => _emailOnItsWay != null;

    /// <summary>What the player wants to be subscribed: the address that is on its way, or else the one that the server has.</summary>
    public string GetWantedEmail() => _emailOnItsWay ?? GetSubscribedEmail();

    /// <returns>Whether a request was sent.</returns>
    public bool SendEmailSubscriptionRequestToServer(string? email)
    {
        // Also turns down the address already subscribed, which would change nothing.
        if (IsSubscribing || !IsValidEmail(email) || email == _userData.subscribedEmail)
            return false;

        // Set before loading starts, so that Finish, however soon it comes, clears it afterwards.
        _emailOnItsWay = email;
        var loader = new DataLoader();
        var form = new Dictionary<string, string?>
        {
            ["email"] = email,
            ["uid"] = _userData.uniqueId ?? "",
            ["mobile_signup_all"] = "1",
        };
        loader.Load(URLs.EMAIL_SUBSCRIPTION_URL, OnAnswer, OnError, form, "POST", SubscriptionTimeoutMS);
        return true;

        void OnAnswer()
        {
            Log.Write(loader.data ?? "");
            // The player may have ascended meanwhile.
            var player = Controllers.userDataController;
            // The refusal text is compared before the error status, so a refusal that carries an
            // error status is still reported as rejected rather than failed.
            if (loader.data == Refusal)
                GameEvents.EmailSubmissionRejected();
            else if (loader.hasErrorStatus)
                GameEvents.EmailSubmissionFailed();
            else
                player.OnSubscribed(email!);
            Finish();
        }

        void OnError(Exception? error)
        {
            GameEvents.EmailSubmissionFailed();
            Finish();
        }

        // Both outcomes end here. Until then IsSubscribing stays true and further requests are
        // turned down.
        void Finish()
        {
            loader.Dispose();
            ClearEmailLoaderStatus();
        }
    }

    private void OnSubscribed(string email)
    {
        // Must be read before the new address is stored, or no subscription would count as the
        // first.
        bool isFirst = GetSubscribedEmail().Length == 0;
        _userData.subscribedEmail = email;
        GameEvents.EmailSubmissionAccepted();
        if (isFirst)
            GameEvents.FirstEmailRegistered();
    }

    public void ClearEmailLoaderStatus() => _emailOnItsWay = null;
}
