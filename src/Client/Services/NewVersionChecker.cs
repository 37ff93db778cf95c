/*
 * Asks the server about every five minutes which build is current and compares the answer with the
 * running one. Each update starts a check when its time has come, then shows the message if a
 * difference was found and a prompt may appear. A difference ends the checks, and _popupShown
 * keeps the message from coming twice.
 */
using Client.Popups;
using Engine.Scenes;
using Logic.Core;
using Logic.Gameplay;
using Logic.Machine;
using Logic.Texts;

namespace Client.Services;

/// <summary>A page that stays open for days runs an old game. Tells the player once when there is a newer one to load.</summary>
public sealed class NewVersionChecker : Component
{
    private const long WAIT_TIME_MS = 300_000;

    private readonly DataLoader _loader = new();
    private string _currentBuild = "";
    private string _serverResponse = "";
    private long _nextCheckTime;
    private bool _newVersionAvailable;
    private bool _popupShown;

    protected override void OnStarted() => _currentBuild = Clean(Platform.GetBuildNumber());

    protected override void OnUpdate()
    {
        if (!Controllers.initialized || !Popup.initialized)
            return;
        if (!_newVersionAvailable && _nextCheckTime <= ServerTimeKeeper.instance.timestamp)
            Check();
        if (!_newVersionAvailable || _popupShown || !Popup.CanShowPrompt())
            return;
        _popupShown = true;
        Popup.ShowMessage(VTexts.version_1012_of_vellmoor_is_now_live.Localize(_serverResponse))?.OpenedByItself();
    }

    protected override void OnDestroyed() => _loader.Dispose();

    /// <summary>The address changes with each check, so that no cache answers.</summary>
    private void Check()
    {
        // No update can start a second load while this one runs. The answer and the failure both
        // set a real time again through WaitForNext.
        _nextCheckTime = long.MaxValue;
        long now = Funcs.GetCurrentUTCInMilliseconds();
        // Rounds down to a full five minutes: 1000000 becomes 900000.
        var parameters = new Dictionary<string, string?> { ["ts"] = (now - now % WAIT_TIME_MS).ToString() };
        _loader.Load("builds/active.txt", OnAnswer, _ => WaitForNext(), parameters, "GET", 0);
    }

    private void OnAnswer()
    {
        WaitForNext();
        if (_loader.hasErrorStatus)
            return;
        _serverResponse = Clean(_loader.data ?? "");
        // An empty text on either side counts as no news. Otherwise any difference counts, not
        // only a higher number.
        _newVersionAvailable = _serverResponse.Length > 0 && _currentBuild.Length > 0 && _serverResponse != _currentBuild;
    }

    private void WaitForNext() => _nextCheckTime = ServerTimeKeeper.instance.timestamp + WAIT_TIME_MS;

    private static string Clean(string text) => string.Concat(text.Where(letter => !char.IsWhiteSpace(letter))).ToLowerInvariant();
}
