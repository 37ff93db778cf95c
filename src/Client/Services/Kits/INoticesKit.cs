namespace Client.Services;

/// <summary>What the phone tells the player while the game is closed.</summary>
public interface INoticesKit
{
    bool IsThere { get; }

    /// <param name="channel">The player can silence each channel of a game.</param>
    /// <returns>False when the phone refuses.</returns>
    bool Initialize(string channel, string name, string description);

    /// <param name="icon">Empty for the game's own.</param>
    /// <param name="number">How many notices there are by then, for the mark on the game's icon.</param>
    void Schedule(string channel, string title, string text, DateTime time, string icon, int number);

    /// <summary>Cancels all notices, also those that are shown already.</summary>
    void CancelAll();
}
