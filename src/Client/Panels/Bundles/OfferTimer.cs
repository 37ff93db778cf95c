/*
 * Keeps a label showing the seconds left of the current offer. Refresh runs when the component is
 * enabled and on each update, but touches the label only when the number of seconds has changed.
 * The formatter can be exchanged by the owner, and a background, if there is one, can be resized
 * along with the text.
 */
using Client.Ui;
using Engine.Scenes;
using Engine.Widgets;
using Logic.Core;
using Logic.Gameplay;
using Logic.Texts;

namespace Client.Panels;

/// <summary>How long the present offer still stands.</summary>
public sealed class OfferTimer : Component
{
    /// <summary>
    /// How much wider the background is than the text, measured once in OnCreated before any
    /// resizing.
    /// </summary>
    private float _sizeDiff;
    private long _secondsRemaining;
    private Func<long, string> _timeFormatter = TimeFormatter.FormatTime;

    public Label timer = null!;
    public Image? background;

    /// <summary>The background grows and shrinks with the text.</summary>
    public bool resizeBackground;

    /// <summary>The time left as a sentence, for popups.</summary>
    public static string FormatOfferSecondsRemaining(long seconds) => ETexts.ends_in_s.Localize(TimeFormatter.FormatTime(seconds));

    /// <summary>
    /// Does not redraw by itself: a new formatter shows from the next change of the seconds.
    /// </summary>
    public void SetTimeFormatterFunction(Func<long, string> formatter) => _timeFormatter = formatter;

    protected override void OnCreated()
    {
        if (background != null)
            _sizeDiff = background.Object.Box.Width - timer.Object.Box.Width;
    }

    protected override void OnEnabled() => Refresh();
    protected override void OnUpdate() => Refresh();

    private void Refresh()
    {
        // The controllers may not be set up yet when the first updates come; the label then keeps
        // its text until they are.
        if (!Controllers.initialized)
            return;
        long seconds = Controllers.offersController.GetSecondsUntilCurrentOfferExpires();
        if (seconds == _secondsRemaining)
            return;
        _secondsRemaining = seconds;
        TextFuncs.SetText(timer, _timeFormatter(seconds));
        if (background == null || !resizeBackground)
            return;
        // The label has to take its new width first, as the background's is derived from it. With
        // a background of 120 around a text of 100 the difference is 20, so a text of 130 gives
        // 150.
        EngineFuncs.AutoWidth(timer);
        background.Object.Box.Width = timer.Object.Box.Width + _sizeDiff;
    }
}
