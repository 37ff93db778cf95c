/*
 * Keeps the open notices of a session as bits of one number, with the rubies that belong to the
 * forced transcension. LogForcedTranscension stores the amount and sets the bit; from then on each
 * Update raises NewNotificationsAvailable, provided Start has been called. A client then asks
 * ShowForcedTranscension, reads the rubies and calls ClearNotifications to stop the event.
 */
using Logic.Core;
using Logic.Gameplay;

namespace Logic.Economy;

/// <summary>Notices and prompts of a session. The only one yet tells of a forced transcension.</summary>
public sealed class SessionNotificationsController : BaseController
{
    /// <summary>
    /// A single bit, so that other notices could share the number: 0 | 8 gives 8, and 8 &amp; 8 is
    /// not 0.
    /// </summary>
    private const int SHOW_FORCED_TRANSCENSION = 8;

    private int _notificationFlags;
    private bool _started;
    private long _forcedTranscensionRubies;

    public void Start(string version) => _started = true;
    public bool IsInitialized() => _started;

    /// <summary>Tells of open notices in every frame, until the client has shown and cleared them.</summary>
    public void Update()
    {
        if (_started && HasNotificationsToShow())
            UIEvents.NewNotificationsAvailable();
    }

    public bool HasNotificationsToShow() => _notificationFlags != 0;
    /// <summary>
    /// Drops the bits but not the rubies, which stay readable until the next forced transcension
    /// overwrites them.
    /// </summary>
    public void ClearNotifications() => _notificationFlags = 0;
    public void CheckHighestZoneFinished() { }

    public void LogForcedTranscension(long rubiesGiven)
    {
        _forcedTranscensionRubies = rubiesGiven;
        _notificationFlags |= SHOW_FORCED_TRANSCENSION;
    }

    public void ScheduleMobileNotifications() { }

    public bool ShowCBR500() => false;
    public bool ShowCBR200() => false;
    public bool ShowPatchNotes() => false;
    public bool ShowForcedTranscension() => (_notificationFlags & SHOW_FORCED_TRANSCENSION) != 0;
    public long GetForcedTranscensionRubies() => _forcedTranscensionRubies;
    public bool PromptOtherGamePromos() => false;
    public bool PromptEmailSubscription() => false;
    public bool PromptOtherPlatforms() => false;
    public bool PromptOfferwallPromo() => false;
    public void ClearGamePromoPrompt() { }
    public void ClearEmailSubscriptionPrompt() { }
    public void ClearPromptOtherPlatforms() { }
    public void ClearPromptOfferwallPromo() { }
}
