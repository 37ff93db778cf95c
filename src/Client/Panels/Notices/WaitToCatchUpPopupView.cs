/*
 * Runs the catch-up cover from the first notice to a short pause after the end. Show resets the
 * timers and reveals it, OnUpdate turns the hourglass and moves the meter, and Finish only sets a
 * flag. OnUpdate sees that flag and hides the cover after 1.5 seconds.
 */
using Client.Ui;
using Engine.Scenes;
using Engine.Widgets;
using Logic.Core;
using Logic.Gameplay;
using Logic.Machine;
using Logic.Texts;

namespace Client.Panels;

/// <summary>Covers the game while it plays in fast motion what it missed in the background.</summary>
public sealed class WaitToCatchUpPopupView : Component
{
    private const float LongestFrame = 0.0333f, SecondsAtTheEnd = 1.5f, DegreesPerSecond = 360;

    private bool _isActive;
    private bool _isFinished;
    private float _totalTime;
    private float _waitTime;

    public Label message = null!;
    public Label message2 = null!;
    public Label speedMessage = null!;
    public FramedBar meter = null!;
    public SceneObject hourGlass = null!;
    public SceneObject elements = null!;

    protected override void OnCreated()
    {
        GameEvents.ShowCatchupNotice += Show;
        GameEvents.HideCatchupNotice += Finish;
        elements.Active = false;
    }

    protected override void OnDestroyed()
    {
        GameEvents.ShowCatchupNotice -= Show;
        GameEvents.HideCatchupNotice -= Finish;
    }

    protected override void OnUpdate()
    {
        if (!_isActive || !Game.Instance.started)
            return;
        // A long frame counts as 0.0333 seconds at most, so the hourglass turns by about 12
        // degrees per update and doesn't jump.
        _totalTime += Math.Min(Time.Delta, LongestFrame);
        hourGlass.Rotation = -_totalTime * DegreesPerSecond;
        var clock = ServerTimeKeeper.instance;
        double real = clock.unmodifiedTimestamp, missed = real - Game.Instance.pauseTimestamp;
        // The share of missed time already played. Paused at 1000 with real time 1600, 600 seconds
        // were missed; a game clock at 1450 is 150 behind, giving 1 - 150 / 600 = 0.75.
        meter.Value = (float)(1 - (real - clock.timestamp) / missed);
        if (!_isFinished)
            return;
        // Uses the uncapped frame time, so the closing pause lasts 1.5 real seconds even at a low
        // frame rate.
        _waitTime += Time.Delta;
        if (_waitTime < SecondsAtTheEnd)
            return;
        _isActive = elements.Active = false;
        Tooltip.Hide(null);
    }

    private void Show()
    {
        (_totalTime, _waitTime, _isFinished) = (0, 0, false);
        _isActive = elements.Active = true;
        TextFuncs.SetText(message, YTexts.youve_been_gone_for_a_while_please_wait_while_we_catch_up_to_where_you_should_be);
        TextFuncs.SetText(message2, TTexts.todays_browsers_slow_down_apps_in_out_of_focused_tabs);
        TextFuncs.SetText(speedMessage, $"cc {Game.Instance.GetAFKCycles()}");
    }

    private void Finish() => _isFinished = true;
}
