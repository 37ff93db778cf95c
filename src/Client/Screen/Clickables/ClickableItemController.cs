using Client.Ui;
using Engine.Animation;
using Engine.Graphics;
using Engine.Widgets;
using Logic.Gameplay;

namespace Client.Screen;

/// <summary>Something on the field that rewards whoever clicks it.</summary>
public sealed class ClickableItemController : UIEventHandler
{
    internal const string Hops = "hops", Floats = "floats";

    /// <summary>Winged sweets and hearts, the fish and the lantern.</summary>
    private static readonly uint[] _floating = [1, 8, 10, 11];

    private Action<ClickableItemController>? _onClickCallback;

    public Image image = null!;
    public Animator animator = null!;

    public void SetClickable(uint clickableId, Action<ClickableItemController> callback)
    {
        SetClickable(Sprites.GetClickable(clickableId), callback);
        if (_floating.Contains(clickableId))
            animator.Play(Floats);
    }

    public void SetClickable(Picture sprite, Action<ClickableItemController> callback)
    {
        animator.Play(Hops);
        animator.Speed = Controllers.settingsController.AreAnimatedMonstersEnabled() ? 1 : 0;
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
