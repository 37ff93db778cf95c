/*
 * Switches a help button between two icons and shows its tooltip, driven by pointer events that
 * OnStarted wires once for the kind of display. On a desktop display entering shows the tooltip
 * and leaving hides it; elsewhere a press only switches the icon and a click shows the tooltip.
 * Both icon objects have to be set before the view starts, because OnStarted touches them at once.
 */
using Engine.Scenes;
using Logic.Machine;

namespace Client.Ui;

/// <summary>A question mark that explains something: when it is pointed at, and on a phone when it is tapped.</summary>
public sealed class HelpButtonView : UIEventHandler
{
    private TooltipHorizontalPosition _tooltipHorizontalPosition = TooltipHorizontalPosition.Center;
    private TooltipVerticalPosition _tooltipVerticalPosition = TooltipVerticalPosition.Center;
    private Action? _mouseOverAction;
    private Action? _mouseOutAction;
    private Func<string>? _tooltipHeaderTextDelegate;
    private Func<string>? _tooltipBodyTextDelegate;

    public SceneObject _mouseOutView = null!;
    public SceneObject _mouseOverView = null!;

    /// <summary>Where the explanation stands; beside the button when left out.</summary>
    public SceneObject? _tooltipTarget;

    /// <summary>
    /// The delegates are kept and called at each showing, so the texts may change between two
    /// showings.
    /// </summary>
    public void SetTooltipCallbacks(Func<string>? bodyText, Func<string>? headerText) =>
        (_tooltipBodyTextDelegate, _tooltipHeaderTextDelegate) = (bodyText, headerText);

    /// <summary>Only phones ask where the tooltip shall stand.</summary>
    public void SetHorizontalTooltipPosition(TooltipHorizontalPosition position) => _tooltipHorizontalPosition = position;

    /// <inheritdoc cref="SetHorizontalTooltipPosition"/>
    public void SetTooltipVerticalPosition(TooltipVerticalPosition position) => _tooltipVerticalPosition = position;

    public void SetMouseOverCallback(Action? action) => _mouseOverAction = action;
    public void SetMouseOutCallback(Action? action) => _mouseOutAction = action;

    protected override void OnStarted()
    {
        ShowLook(isPointedAt: false);
        if (Platform.IsDesktopDisplay())
        {
            IsWorthReading = true;
            AddListener(UIEventType.MouseEnter, _ => ShowHelp());
            AddListener(UIEventType.MouseExit, _ => HideHelp());
            return;
        }
        AddListener(UIEventType.LeftButtonDown, _ => ShowLook(isPointedAt: true));
        AddListener(UIEventType.LeftButtonUp, _ => ShowLook(isPointedAt: false));
        // Covers a pointer that leaves while it is pressed, so that the icon doesn't depend on the
        // release alone.
        AddListener(UIEventType.MouseExit, _ => ShowLook(isPointedAt: false));
        AddListener(UIEventType.LeftClick, _ => ShowHelp());
    }

    private void ShowHelp()
    {
        bool isDesktop = Platform.IsDesktopDisplay();
        if (isDesktop)
            ShowLook(isPointedAt: true);
        // Runs before the texts are asked for, and even when no tooltip follows.
        _mouseOverAction?.Invoke();
        string header = _tooltipHeaderTextDelegate?.Invoke() ?? "", body = _tooltipBodyTextDelegate?.Invoke() ?? "";
        // The body decides: a missing delegate or a null result counts as empty, and then a header
        // alone shows nothing.
        if (body.Length == 0)
            return;
        var target = _tooltipTarget ?? Object;
        if (isDesktop)
            Tooltip.ShowTooltip(header, body, target);
        else
            Tooltip.ShowTooltipAt(header, body, target, _tooltipHorizontalPosition, _tooltipVerticalPosition);
    }

    /// <summary>
    /// Wired for desktop displays only, so the mouse-out callback doesn't run on others.
    /// </summary>
    private void HideHelp()
    {
        ShowLook(isPointedAt: false);
        _mouseOutAction?.Invoke();
        // Names the target that ShowHelp used, provided that _tooltipTarget hasn't changed in
        // between.
        if (_tooltipBodyTextDelegate != null)
            Tooltip.Hide(_tooltipTarget ?? Object);
    }

    private void ShowLook(bool isPointedAt) => (_mouseOverView.Active, _mouseOutView.Active) = (isPointedAt, !isPointedAt);
}
