namespace Client.Services;

/// <summary>Shows rewarded videos of whoever pays most.</summary>
public interface IVideoKit
{
    bool IsThere { get; }

    /// <summary>What becomes of the videos.</summary>
    event Action<VideoStep, VideoInfo>? Reported;

    /// <param name="userId">Null for a player who has not agreed to be known.</param>
    /// <param name="done">Gets whether there are videos, and whether the player lives where the law asks for consent.</param>
    void Initialize(string? userId, Action<bool, bool> done);

    void Load(string adUnit);

    /// <summary>Must end with <see cref="VideoStep.Hidden"/> or <see cref="VideoStep.DisplayFailed"/>: on phones the game waits for it.</summary>
    void Show(string adUnit);

    /// <param name="done">Gets what went wrong, or null.</param>
    void ShowPrivacyForm(Action<string?> done);
}
