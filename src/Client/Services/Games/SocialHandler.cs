/*
 * Keeps the one sign-in state that startup, the leaderboard and the search for old games share.
 * SignIn queues the callback and asks Kits.Games. The answer arrives in OnAuthenticationFinished,
 * or OnUpdate gives up after five seconds; both end in Finish, which sets the status and runs the
 * queue. Init has to run first, or there is no time-out and no score or achievement is heard.
 */
using Client.App;
using Engine.Scenes;
using Logic.Core;
using Logic.Gameplay;
using Logic.Machine;
using Logic.Saves;

namespace Client.Services;

/// <summary>Signs the player in to the phone's games service, and passes scores and achievements on to it.</summary>
public static class SocialHandler
{
    public enum AuthenticationStatus
    {
        Unknown,
        Pending,
        TimedOut,
        Authenticated,
        NotAuthenticated,
    }

    public const float TIME_OUT_SEC = 5;

    /// <summary>Ids that stand for nobody, even when the service calls that a success.</summary>
    private static readonly string[] _invalidUserIDs = ["1000", "Lerpz", "Unavailable Player Identification"];

    /// <summary>
    /// Several callers can wait for the same attempt.
    /// </summary>
    private static readonly Queue<Action> _onSignInComplete = [];
    private static float _elapsed;
    private static string _playerId = "";

    static SocialHandler() => FreshProcess.OnReset(Clear);

    public static AuthenticationStatus status { get; private set; }

    private static bool CanConnect => Kits.Games.IsThere && Platform.CanConnectToPlatformServices();
    /// <summary>
    /// The service's own word is not enough: an id must have been accepted, too.
    /// </summary>
    private static bool IsAuthenticated => Kits.Games.IsAuthenticated && _playerId.Length > 0;

    /// <summary>Listens for the whole run.</summary>
    public static void Init()
    {
        AchievementEvents.ReportAchievementProgress += OnReportAchievementProgress;
        GameEvents.ReportScore += OnReportScore;
        FrameCycle.Update += OnUpdate;
    }

    /// <param name="callback">Runs once, when it is settled.</param>
    public static void SignIn(Action? callback)
    {
        if (callback != null)
            _onSignInComplete.Enqueue(callback);
        // The callback is already queued and will be run by the attempt under way, so the service
        // isn't asked twice.
        if (status == AuthenticationStatus.Pending)
            return;
        // Settled on the spot, so the callback runs before SignIn returns.
        if (!CanConnect || Platform.IsDesktopDisplay())
            Finish(AuthenticationStatus.NotAuthenticated);
        else if (status == AuthenticationStatus.Authenticated)
            Finish(status);
        else
        {
            Print("Signing in...");
            _elapsed = 0;
            // Set before the request, as an immediate answer would otherwise be overwritten with
            // Pending and end in a time-out.
            status = AuthenticationStatus.Pending;
            Kits.Games.Authenticate(OnAuthenticationFinished);
        }
    }

    public static void ShowLeaderboard() => AuthenticateAndDisplay(() => Kits.Games.ShowLeaderboard());
    public static void ShowAchievements() => AuthenticateAndDisplay(() => Kits.Games.ShowAchievements());

    /// <summary>The answer counts even when it comes too late.</summary>
    private static void OnAuthenticationFinished(bool result, string message)
    {
        string id = Kits.Games.PlayerId;
        Print("Sign in message: " + message);
        if (!result || id.Length == 0 || _invalidUserIDs.Contains(id))
        {
            Print("Sign in failed.");
            Finish(AuthenticationStatus.NotAuthenticated);
            return;
        }
        Print("Sign in successful.");
        // Stored before TellCloud is registered, which reads it and may run right away.
        _playerId = id;
        // The save, which notes the id, may still be loading.
        Controllers.AddInitListener(TellCloud, true);
        Finish(AuthenticationStatus.Authenticated);
    }

    private static void TellCloud()
    {
        // Takes itself off the list, so that one sign-in is told once.
        Controllers.RemoveInitListener(TellCloud);
        CloudManager.SetUserPlatformId(_playerId);
        CloudManager.SetUserName(Kits.Games.PlayerName);
    }

    private static void OnUpdate()
    {
        if (status != AuthenticationStatus.Pending)
            return;
        // Unscaled time keeps the limit at five real seconds even if the game's time is slowed or
        // stopped.
        _elapsed += Stage.Current.Time.UnscaledDelta;
        if (IsAuthenticated)
            OnAuthenticationFinished(true, "Authenticated after polling for results");
        else if (_elapsed >= TIME_OUT_SEC)
        {
            Print("Sign in timed out");
            // The waiting callbacks run now. A late answer can still change the status to
            // Authenticated, but it doesn't run them a second time.
            Finish(AuthenticationStatus.TimedOut);
        }
    }

    private static void Finish(AuthenticationStatus outcome)
    {
        // Comes before the callbacks, which may read the status or call SignIn again.
        status = outcome;
        // Each callback leaves the queue before it runs, so a nested Finish can't run it twice.
        while (_onSignInComplete.TryDequeue(out var callback))
            callback();
    }

    private static void OnReportScore(string scoreBoard, long score)
    {
        Print($"Reporting score - {scoreBoard} -> {score}");
        // A score reported before the sign-in is only logged. It isn't kept for later.
        if (IsAuthenticated)
            Kits.Games.ReportScore(scoreBoard, score);
    }

    private static void OnReportAchievementProgress(string achievementId, double progress)
    {
        Print($"Reporting achievement progress - {achievementId} -> {progress}");
        if (IsAuthenticated)
            Kits.Games.ReportAchievementProgress(achievementId, progress);
    }

    private static void AuthenticateAndDisplay(Action displayCallback)
    {
        if (!CanConnect || IsAuthenticated)
        {
            displayCallback();
            return;
        }
        SignIn(() =>
        {
            // Runs whatever the outcome was; only the display depends on it.
            Controllers.userDataController.EnableGameServicesSynching();
            if (IsAuthenticated)
                displayCallback();
        });
    }

    private static void Print(string message) => Log.Write("SocialHandler:: " + message);

    /// <summary>
    /// Callbacks still waiting are dropped without being run, as they belong to the time before the
    /// reset.
    /// </summary>
    private static void Clear()
    {
        status = AuthenticationStatus.Unknown;
        _onSignInComplete.Clear();
        _elapsed = 0;
        _playerId = "";
    }
}
