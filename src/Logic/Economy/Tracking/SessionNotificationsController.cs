using Logic.Gameplay;

namespace Logic.Economy;

/// <summary>Notices and prompts of a session. None is raised yet.</summary>
public sealed class SessionNotificationsController : BaseController
{
    public void Start(string version) { }
    public bool IsInitialized() => false;
    public void Update() { }
    public bool HasNotificationsToShow() => false;
    public void ClearNotifications() { }
    public void CheckHighestZoneFinished() { }
    public void LogForcedTranscension(long rubiesGiven) { }
    public void ScheduleMobileNotifications() { }

    public bool ShowCBR500() => false;
    public bool ShowCBR200() => false;
    public bool ShowPatchNotes() => false;
    public bool ShowForcedTranscension() => false;
    public long GetForcedTranscensionRubies() => 0;
    public bool PromptOtherGamePromos() => false;
    public bool PromptEmailSubscription() => false;
    public bool PromptOtherPlatforms() => false;
    public bool PromptOfferwallPromo() => false;
    public void ClearGamePromoPrompt() { }
    public void ClearEmailSubscriptionPrompt() { }
    public void ClearPromptOtherPlatforms() { }
    public void ClearPromptOfferwallPromo() { }
}
