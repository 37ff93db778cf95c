using Client.Ui;
using Engine.Graphics;
using Engine.Widgets;

namespace Client.Screen;

/// <summary>Something on the field that rewards whoever clicks it.</summary>
public sealed class ClickableItemController : UIEventHandler
{
    private Action<ClickableItemController>? _onClickCallback;

    public Image image = null!;

    public void SetClickable(uint clickableId, Action<ClickableItemController> callback) => SetClickable(Sprites.GetClickable(clickableId), callback);

    public void SetClickable(Picture sprite, Action<ClickableItemController> callback)
    {
        image.Picture = sprite;
        image.SetNativeSize();
        _onClickCallback = callback;
    }

    /// <summary>The same from a game controller.</summary>
    public void OnControllerClick() => _onClickCallback?.Invoke(this);

    public void ResetClickable() => _onClickCallback = null;

    protected override void OnStarted()
    {
        AddListener(UIEventType.LeftClick, _ => _onClickCallback?.Invoke(this));
        UIFuncs.ShowFingerCursorOnMouseOver(this);
    }
}
