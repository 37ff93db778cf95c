/*
 * Plays a games service with one player, whose sign-in ends as `Answer` says. Reports are kept in
 * memory, and both pages show them in the same popup.
 */
using Client.Popups;
using Engine.Scenes;

namespace Client.Services;

/// <summary>Knows one player, and shows what was reported.</summary>
public sealed class SimulatedGames : IGamesKit
{
    /// <summary>
    /// Scores and achievements share this dictionary by id; a later report replaces the earlier
    /// one, even if it is lower.
    /// </summary>
    private readonly Dictionary<string, double> _reports = [];

    /// <summary>How the next sign-in ends; null for no answer at all.</summary>
    public bool? Answer { get; set; } = true;

    public string PlayerId { get; set; } = "simulated-player";

    public bool IsThere => true;
    public bool IsAuthenticated { get; private set; }
    public string PlayerName => "Pim";

    public void Authenticate(Action<bool, string> done)
    {
        // With null, `done` is not called at all. The answer is read here, so changing it before
        // the next frame has no effect on this sign-in.
        if (Answer is not { } isWelcome)
            return;
        Stage.Current.Tasks.NextFrame(() =>
        {
            IsAuthenticated = isWelcome;
            done(isWelcome, "simulated");
        });
    }

    public void ShowLeaderboard() => ShowReports();
    public void ShowAchievements() => ShowReports();
    public void ReportScore(string scoreBoard, long score) => _reports[scoreBoard] = score;
    public void ReportAchievementProgress(string achievementId, double progress) => _reports[achievementId] = progress;

    private void ShowReports() => Popup.ShowMessage("Simulated games service\n" + string.Join('\n', _reports.Select(report => $"{report.Key}: {report.Value}")));
}
