/*
 * Swaps between two looks of a cross, one at rest and one pointed at, and runs a callback on a
 * click. Init prepares the scaler that the press listeners of OnStarted use; both look objects
 * must be assigned before OnStarted.
 */
using Engine.Scenes;
using Logic.Machine;

namespace Client.Ui;

/// <summary>A small cross that takes something away.</summary>
public sealed class CloseButtonController : UIEventHandler
{
    private MobileButtonScaler _scaler = null!;
    private Action? _callback;

    public SceneObject _mouseOverObject = null!;
    public SceneObject _mouseOutObject = null!;

    public void SetCallback(Action? callback) => _callback = callback;

    protected override void Init()
    {
        base.Init();
        _scaler = new MobileButtonScaler(this);
        UIFuncs.ShowFingerCursorOnMouseOver(this);
    }

    protected override void OnStarted()
    {
        ShowLook(isPointedAt: false);
        AddListener(UIEventType.LeftClick, _ => _callback?.Invoke());
        AddListener(UIEventType.LeftButtonDown, _ => _scaler.HandlePointerDown(false));
        AddListener(UIEventType.LeftButtonUp, _ => _scaler.HandlePointerUp(false));
        // Other displays get no hover listeners and keep the look of rest set above.
        if (!Platform.IsDesktopDisplay())
            return;
        AddListener(UIEventType.MouseEnter, _ => ShowLook(isPointedAt: true));
        AddListener(UIEventType.MouseExit, _ => ShowLook(isPointedAt: false));
    }

    /// <summary>
    /// Sets both objects at once, so exactly one look is active.
    /// </summary>
    private void ShowLook(bool isPointedAt) => (_mouseOverObject.Active, _mouseOutObject.Active) = (isPointedAt, !isPointedAt);
}
