namespace Client.Services;

/// <summary>The phone's games service: who plays, leaderboards and achievements. It answers on the main thread, as all kits do.</summary>
public interface IGamesKit
{
    bool IsThere { get; }
    bool IsAuthenticated { get; }
    string PlayerId { get; }
    string PlayerName { get; }

    /// <param name="done">Gets whether it went well, and a message for the log.</param>
    void Authenticate(Action<bool, string> done);

    void ShowLeaderboard();
    void ShowAchievements();
    void ReportScore(string scoreBoard, long score);
    void ReportAchievementProgress(string achievementId, double progress);
}
