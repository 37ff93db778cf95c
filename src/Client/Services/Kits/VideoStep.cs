namespace Client.Services;

public enum VideoStep
{
    Loaded,
    LoadFailed,
    Displayed,
    DisplayFailed,
    Clicked,

    /// <summary>Must come before <see cref="Hidden"/>: afterwards nobody listens, and the reward is lost.</summary>
    RewardReceived,

    /// <summary>The video has left the screen.</summary>
    Hidden,
    RevenuePaid,
}
