/*
 * Collects what to tell or ask the player and keeps it as bits in two fields, one for notices and
 * one for prompts. Init checks whether a browser player can still reach the promotion zone, Start
 * supplies the version, and the first Update after Start runs the startup checks once. From then
 * on Update raises an event in every frame for each field that isn't empty, until the bits have
 * been cleared. Notices are cleared all at once, prompts one by one.
 */
using Logic.Core;
using Logic.Gameplay;
using Logic.Machine;

namespace Logic.Economy;

/// <summary>
/// What the player should be told or asked early in a session: notices and prompts. They stand as bits until whoever
/// shows them clears them.
/// </summary>
public sealed partial class SessionNotificationsController : BaseController
{
    /// <summary>
    /// Each value is a single bit, so that several can stand in one field; a new one must be a
    /// power of two that its group doesn't use yet.
    /// </summary>
    private const int SHOW_CBR_500 = 1;
    private const int SHOW_CBR_200 = 2;
    private const int SHOW_PATCH_NOTES = 4;
    private const int SHOW_FORCED_TRANSCENSION = 8;

    private const int PROMPT_OTHER_GAME_PROMOS = 1;
    private const int PROMPT_EMAIL_SUBSCRIPTION = 2;
    private const int PROMPT_OTHER_PLATFORMS_PROMOS = 4;
    private const int PROMPT_OFFERWALL_PROMO = 16;

    /// <summary>From this zone on, players in the browser are told where else the game can be had.</summary>
    private const int PromoZone = 100;

    // The two sister games that can be promoted.
    private const bool GRUBHOLLOW_PROMO_ENABLED = true;
    private const bool RIVENHOLD_PROMO_ENABLED = false;

    private int _notificationFlags;
    private int _userPromptFlags;
    private bool _started;
    private bool _startupChecksRun;
    private bool _canPromoteOtherPlatforms;
    private long _forcedTranscensionRubies;
    private string _version = "";

    private static UserDataController Player => Controllers.userDataController;
    private static long Now => ServerTimeKeeper.instance.timestamp;

    /// <summary>
    /// Only somebody who starts below zone 100 and then reaches it gets the prompt; a player who is
    /// already there, or transcendent, doesn't.
    /// </summary>
    public override void Init() => _canPromoteOtherPlatforms =
        Platform.IsWebDisplay() && !Player.IsTranscendent() && Player.GetHighestFinishedZonePersist() < PromoZone;

    /// <summary>
    /// Update does nothing before this call, as the patch notes check needs the version given here.
    /// </summary>
    public void Start(string version)
    {
        _version = version;
        _started = true;
    }

    public bool IsInitialized() => _started;

    /// <summary>Reminds the client of everything that it has not shown yet. Runs with every frame.</summary>
    public void Update()
    {
        if (!_started)
            return;
        if (!_startupChecksRun)
        {
            // Set before the checks, so that they don't run again in the next frame even if they
            // throw.
            _startupChecksRun = true;
            RunStartup();
        }
        if (_notificationFlags != 0)
            UIEvents.NewNotificationsAvailable();
        if (_userPromptFlags != 0)
            UIEvents.NewPromptsAvailable();
    }

    public bool HasNotificationsToShow() => _notificationFlags != 0;
    public bool ShowCBR500() => _notificationFlags.HasAnyFlags(SHOW_CBR_500);
    public bool ShowCBR200() => _notificationFlags.HasAnyFlags(SHOW_CBR_200);
    public bool ShowPatchNotes() => _notificationFlags.HasAnyFlags(SHOW_PATCH_NOTES);
    public bool ShowForcedTranscension() => _notificationFlags.HasAnyFlags(SHOW_FORCED_TRANSCENSION);
    /// <summary>
    /// Drops all notices together, so the queries must be read before. The rubies of a forced
    /// transcension stay readable.
    /// </summary>
    public void ClearNotifications() => _notificationFlags = 0;

    public bool PromptOtherGamePromos() => _userPromptFlags.HasAnyFlags(PROMPT_OTHER_GAME_PROMOS);
    public bool PromptEmailSubscription() => _userPromptFlags.HasAnyFlags(PROMPT_EMAIL_SUBSCRIPTION);
    public bool PromptOtherPlatforms() => _userPromptFlags.HasAnyFlags(PROMPT_OTHER_PLATFORMS_PROMOS);
    public bool PromptOfferwallPromo() => _userPromptFlags.HasAnyFlags(PROMPT_OFFERWALL_PROMO);
    /// <summary>
    /// Takes out this one bit and leaves the others: 3 becomes 2.
    /// </summary>
    public void ClearGamePromoPrompt() => _userPromptFlags &= ~PROMPT_OTHER_GAME_PROMOS;
    public void ClearEmailSubscriptionPrompt() => _userPromptFlags &= ~PROMPT_EMAIL_SUBSCRIPTION;
    public void ClearPromptOtherPlatforms() => _userPromptFlags &= ~PROMPT_OTHER_PLATFORMS_PROMOS;
    public void ClearPromptOfferwallPromo() => _userPromptFlags &= ~PROMPT_OFFERWALL_PROMO;

    /// <summary>The player has finished a zone for the first time ever.</summary>
    public void CheckHighestZoneFinished()
    {
        if (!_canPromoteOtherPlatforms || Player.GetHighestFinishedZonePersist() < PromoZone)
            return;
        // Switched off here, so that later zones don't bring the prompt back after it was cleared.
        _canPromoteOtherPlatforms = false;
        _userPromptFlags |= PROMPT_OTHER_PLATFORMS_PROMOS;
    }

    /// <summary>
    /// May come before Start; the bit then waits for the first Update after it. A second call
    /// replaces the amount.
    /// </summary>
    public void LogForcedTranscension(long rubiesGiven)
    {
        _forcedTranscensionRubies = rubiesGiven;
        _notificationFlags |= SHOW_FORCED_TRANSCENSION;
    }

    public long GetForcedTranscensionRubies() => _forcedTranscensionRubies;

    /// <summary>
    /// On the desktop only the email prompt is considered. Elsewhere promos come first and then the
    /// patch notes. The seen version is stored here just for new players; for others a different
    /// version only sets the bit.
    /// </summary>
    private void RunStartup()
    {
        if (Platform.IsDesktopDisplay())
        {
            PromptForEmail();
            return;
        }
        if (!Player.HasReceivedComeBackRubies())
            Player.MarkComeBackRubiesReceived();
        HandleMobilePromos();
        // To somebody who begins today, everything is new.
        if (Player.IsNewPlayer())
            Player.SetLastPatchNotesNumberSeen(_version);
        else if (Player.GetLastPatchNotesNumberSeen() != _version)
            _notificationFlags |= SHOW_PATCH_NOTES;
    }

    private void PromptForEmail()
    {
        // Zone 80 itself isn't enough, 81 is; a transcendent player counts as far enough in any
        // zone.
        bool isFarEnough = Player.GetHighestFinishedZonePersist() > 80 || Player.IsTranscendent();
        if (isFarEnough
            && !Controllers.ascensionController.WasTranscensionForced()
            && string.IsNullOrEmpty(Player.GetSubscribedEmail())
            && !Player.HasRespondedToEmailPrompt())
        {
            _userPromptFlags |= PROMPT_EMAIL_SUBSCRIPTION;
        }
    }

    private void HandleMobilePromos()
    {
        bool isAnyPromoted = CanPromoteGrubhollow || CanPromoteRivenhold;
        bool isDue = Player.GetLastPromoTimestamp() + TimeFormatter.DaysToMS(7) < Now
            && Player.GetCreationTimestamp() + TimeFormatter.DaysToMS(3) < Now
            && Player.GetHighestFinishedZonePersist() > 25;
        // The email prompt is considered only when no promo is tried, so the two never come from
        // the same startup. A promo turn that ends without a prompt doesn't fall back to it.
        if (isAnyPromoted && isDue)
            PromoteOtherGame();
        else
            PromptForEmail();

        // Doesn't depend on the choice above, so this bit can stand beside one of the others.
        if (Controllers.adController.CanShowOfferwallExplanationPopup() && Controllers.numTimesInitialized == 1)
            _userPromptFlags |= PROMPT_OFFERWALL_PROMO;
    }

    private static bool CanPromoteGrubhollow => GRUBHOLLOW_PROMO_ENABLED && !Player.HasViewedGrubhollowSite();
    private static bool CanPromoteRivenhold => RIVENHOLD_PROMO_ENABLED && !Player.HasViewedRivenholdSite();

    /// <summary>The two sister games take turns.</summary>
    private void PromoteOtherGame()
    {
        // Stored even when no prompt follows, so the next try is more than seven days away in
        // either case.
        Player.SetLastPromoTimestamp(Now);
        uint turn = Player.GetLastPromoSeen();
        // Turn 0 is Grubhollow, any other value Rivenhold. When the site of the game in turn was
        // viewed, this call only hands the turn on and raises no prompt; the other game gets its
        // chance at the next due time.
        bool wasViewed = turn == 0 ? Player.HasViewedGrubhollowSite() : Player.HasViewedRivenholdSite();
        if (wasViewed)
            Player.SetLastPromoSeen(turn == 0 ? 1u : 0);
        else if (turn == 0 ? CanPromoteGrubhollow : CanPromoteRivenhold)
            _userPromptFlags |= PROMPT_OTHER_GAME_PROMOS;
    }
}
