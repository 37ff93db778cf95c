namespace Client.Services;

public enum VideoStep
{
    Loaded,
    LoadFailed,
    Displayed,
    DisplayFailed,
    Clicked,
    RewardReceived,

    /// <summary>The video has left the screen.</summary>
    Hidden,
    RevenuePaid,
}
