/*
 * Starts the sign-in during startup and shows its outcome in the status line. OnStart is finished
 * at once on a desktop or without a games service. Otherwise Update waits for an outcome, leaves
 * its text standing for half a second and then sets finished. Giving up here doesn't cancel the
 * sign-in, which SocialHandler carries on.
 */
using Client.App;
using Logic.Machine;
using Logic.Texts;
using static Client.Services.SocialHandler;

namespace Client.Services;

/// <summary>Signs in while the game starts, and tells how it went. It never keeps the player waiting for long.</summary>
sealed class SignInProcedure : StartupProcedure
{
    /// <summary>
    /// Shorter than SocialHandler.TIME_OUT_SEC, so a silent service normally ends the wait here
    /// while the status is still Pending.
    /// </summary>
    private const float MAX_WAIT_TIME = 3.5f;
    private const float POST_AUTHENTICATION_DELAY = 0.5f;

    private float _waitTime;
    /// <summary>
    /// Counts only from the moment the outcome is shown, unlike _waitTime, which counts from the
    /// first Update.
    /// </summary>
    private float _elapsed;
    private bool _isOutcomeShown;

    protected override void OnStart()
    {
        if (!Kits.Games.IsThere || Platform.IsDesktopDisplay())
        {
            finished = true;
            return;
        }
        Log("Waiting for signin...");
        Show(STexts.signing_in_to_play_store, STexts.signing_in_to_game_center, STexts.signing_in);
        // Needs no callback, as ShowOutcome reads the status in each Update.
        SignIn(null);
    }

    public override void Update()
    {
        _waitTime += FrameSeconds;
        if (!_isOutcomeShown)
            ShowOutcome();
        // Asked again because ShowOutcome may just have set it. The delay then begins in the same
        // frame.
        if (!_isOutcomeShown)
            return;
        _elapsed += FrameSeconds;
        if (_elapsed < POST_AUTHENTICATION_DELAY)
            return;
        StartupEvents.SetStatus("");
        finished = true;
    }

    private void ShowOutcome()
    {
        // Set in advance and taken back in the last branch, where nothing is settled yet.
        _isOutcomeShown = true;
        if (status == AuthenticationStatus.Authenticated)
            Show(LTexts.logged_in_to_play_store, LTexts.logged_in_to_game_center, LTexts.logged_in);
        else if (status == AuthenticationStatus.NotAuthenticated)
            Show(CTexts.could_not_sign_in_to_play_store, CTexts.could_not_sign_in_to_game_center, CTexts.could_not_sign_in);
        else if (status == AuthenticationStatus.TimedOut || _waitTime >= MAX_WAIT_TIME)
            Show(STexts.signing_in_to_play_store_timed_out, STexts.signing_in_to_game_center_timed_out, STexts.signing_in_timed_out);
        else
            _isOutcomeShown = false;
    }

    private static void Show(GameText onAndroid, GameText onIOS, GameText elsewhere) =>
        StartupEvents.SetStatus(Platform.IsAndroid() ? onAndroid : Platform.IsIOS() ? onIOS : elsewhere);
}
