/*
 * Holds the state of the tooltip window: anchor, texts, wanted side and whether it is visible.
 * Requests arrive through the delegates of Tooltip and end in ShowAt or Hide, which change the
 * state and call Place. OnLateUpdate then hides the window after a tap elsewhere, rereads changing
 * texts and calls Place again, so the window follows a moving anchor or mouse. Hiding moves the
 * window to a parking position and doesn't deactivate it.
 */
using System.Numerics;
using Engine.Scenes;
using Engine.Widgets;
using Logic.Machine;

namespace Client.Ui;

/// <summary>The one tooltip window. It stands beside its anchor and inside the view, or follows the mouse when there is no anchor.</summary>
public sealed partial class TooltipView : Component
{
    /// <summary>
    /// A parked tooltip is over. A waiting one still counts as visible and returns once the mouse
    /// is back in the list.
    /// </summary>
    private static readonly Vector2 _parked = new(-50, -50), _waiting = new(-5, -5);

    /// <summary>Seconds between two looks at texts that may change, such as prices.</summary>
    private const float RereadInterval = 0.25f;

    private SceneObject? _anchor;
    private SceneObject? _counters;
    private TooltipHorizontalPosition _horizontalPosition;
    private TooltipVerticalPosition _verticalPosition;
    private Vector2 _tooltipPosition;
    private bool _isVisible;
    private Func<string>? _headerProvider;
    private Func<string>? _bodyProvider;
    private float _sinceRead;
    private int _lastFrameShown;

    /// <summary>
    /// Both labels must be set before the first Show, because Write uses them unchecked.
    /// TooltipTemplate.Build does so.
    /// </summary>
    public Label header = null!;
    public Label body = null!;

    public void Show(string headerText, string bodyText, SceneObject? anchor) =>
        ShowAt(headerText, bodyText, anchor, TooltipHorizontalPosition.Right, TooltipVerticalPosition.Match);

    /// <summary>Asks for the texts again while the tooltip is shown.</summary>
    public void ShowDynamic(Func<string>? headerProvider, Func<string>? bodyProvider, SceneObject? anchor)
    {
        // Show ends in ShowAt, which clears the providers. They are therefore stored afterwards;
        // the other way round the texts would never be read again.
        Show(headerProvider?.Invoke() ?? "", bodyProvider?.Invoke() ?? "", anchor);
        (_headerProvider, _bodyProvider, _sinceRead) = (headerProvider, bodyProvider, 0);
    }

    public void ShowAt(string headerText, string bodyText, SceneObject? anchor, TooltipHorizontalPosition horizontal, TooltipVerticalPosition vertical)
    {
        (_anchor, _horizontalPosition, _verticalPosition, _isVisible) = (anchor, horizontal, vertical, true);
        // Fixed texts must not be overwritten by the providers of the tooltip before.
        _headerProvider = _bodyProvider = null;
        // Searched for until one is found, then kept.
        _counters ??= Stage.FindAll<CountersBesideList>().FirstOrDefault()?.Object;
        _lastFrameShown = Time.Frame;
        Write(headerText, bodyText);
        Place();
    }

    public void Hide(SceneObject? targetAnchor)
    {
        // When the pointer moves from A to B, B may show its tooltip before A asks to hide. That
        // late request names A while the anchor is B, so it is ignored. Null on either side hides.
        if (targetAnchor != null && _anchor != null && targetAnchor != _anchor)
            return;
        _isVisible = false;
        Place();
    }

    protected override void OnStarted()
    {
        // The remembered position starts at zero, which differs from the parking position, so
        // Place really moves the window away.
        Hide(null);
        Tooltip.ShowTooltip += Show;
        Tooltip.ShowTooltipAt += ShowAt;
        Tooltip.ShowTooltipDynamic += ShowDynamic;
        Tooltip.Hide += Hide;
    }

    /// <summary>
    /// The delegates are static and outlive the view. A handler left in them would keep the
    /// destroyed view alive and call it.
    /// </summary>
    protected override void OnDestroyed()
    {
        Tooltip.ShowTooltip -= Show;
        Tooltip.ShowTooltipAt -= ShowAt;
        Tooltip.ShowTooltipDynamic -= ShowDynamic;
        Tooltip.Hide -= Hide;
        Tooltip.ShownFor = null;
    }

    protected override void OnLateUpdate()
    {
        if (_isVisible && IsTappedAway())
            Hide(null);
        // One provider is enough; Reread takes the other text as empty.
        if (_isVisible && (_headerProvider ?? _bodyProvider) != null)
            Reread();
        Place();
    }

    /// <summary>The tap that brought the tooltip doesn't count.</summary>
    private bool IsTappedAway() =>
        Platform.IsMobileDisplay() && Stage.Pointer.WentDown() && Time.Frame > _lastFrameShown && _anchor?.Get<KeepTooltipOpen>() == null;

    private void Reread()
    {
        // Unscaled time keeps prices fresh even if the game's time is slowed or stopped.
        _sinceRead += Time.UnscaledDelta;
        if (_sinceRead < RereadInterval)
            return;
        _sinceRead = 0;
        Write(_headerProvider?.Invoke() ?? "", _bodyProvider?.Invoke() ?? "");
    }

    private void Write(string headerText, string bodyText)
    {
        // An empty header is switched off, so that no blank line stands above the body.
        header.Object.Active = !string.IsNullOrEmpty(headerText);
        TextFuncs.SetText(header, ParchmentInk.Darken(headerText));
        TextFuncs.SetText(body, ParchmentInk.Darken(bodyText));
    }

    private void Place()
    {
        // An anchor that left the scene may not ask to hide any more. The tooltip stays hidden
        // even if the anchor returns, until the next Show.
        if (_isVisible && _anchor is { IsActiveInScene: false })
            _isVisible = false;
        Tooltip.ShownFor = _isVisible ? _anchor : null;
        var position = !_isVisible ? _parked : IsMouseInList() ? FindPosition() : _waiting;
        // Place runs in each late update; an unchanged position is not written again.
        if (position == _tooltipPosition)
            return;
        _tooltipPosition = position;
        Object.Position = new Vector3(position, 0);
    }
}
