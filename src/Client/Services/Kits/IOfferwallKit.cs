namespace Client.Services;

/// <summary>
/// A page of offers by advertisers. Whoever fulfils one is credited, often minutes later; the game spends that balance and
/// pays rubies for it.
/// </summary>
public interface IOfferwallKit
{
    bool IsThere { get; }

    /// <summary>Without an id of the phone's games service nobody can be credited.</summary>
    bool NeedsPlayerId { get; }

    /// <summary>The page that was requested can be shown.</summary>
    bool IsContentReady { get; }

    event Action? ContentShown;
    event Action? ContentDismissed;

    /// <summary>There is nothing to show; the reason is for the log.</summary>
    event Action<string>? RequestFailed;

    void Connect(Action<bool> done);
    void SetUserId(string id, Action<bool> done);
    void RequestContent(string placement);
    void ShowContent();

    /// <param name="done">Gets null when that failed.</param>
    void GetBalance(Action<int?> done);

    /// <param name="done">Gets what is left, null when that failed.</param>
    void Spend(int amount, Action<int?> done);
}
