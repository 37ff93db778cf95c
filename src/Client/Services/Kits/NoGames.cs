/*
 * Fills the place of the games service while none is connected: signing in fails before
 * `Authenticate` returns, and showing or reporting does nothing.
 */
namespace Client.Services;

sealed class NoGames : IGamesKit
{
    public bool IsThere => false;
    public bool IsAuthenticated => false;
    public string PlayerId => "";
    public string PlayerName => "";

    public void Authenticate(Action<bool, string> done) => done(false, "There is no games service.");
    public void ShowLeaderboard() { }
    public void ShowAchievements() { }
    public void ReportScore(string scoreBoard, long score) { }
    public void ReportAchievementProgress(string achievementId, double progress) { }
}
