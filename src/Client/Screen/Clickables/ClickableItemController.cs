using Client.Ui;
using Engine.Animation;
using Engine.Scenes;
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

    public required Image image;
    public required Animator animator;

    /// <summary>Holds the open and the shut eyes.</summary>
    public required SceneObject face;
    public required Sprite open;
    public required Sprite shut;

    public void SetClickable(uint clickableId, Action<ClickableItemController> callback) =>
        SetClickable(Sprites.GetClickable(clickableId), callback, _floating.Contains(clickableId) ? Floats : Hops);

    public void SetClickable(ClickableLook look, Action<ClickableItemController> callback, string motion = Hops)
    {
        (image.Picture, open.Picture, shut.Picture) = (look.Body, look.Face, look.Blink);
        image.SetNativeSize();
        open.SetNativeSize();
        shut.SetNativeSize();
        Lay(0, 1);
        bool isAnimated = Controllers.settingsController.AreAnimatedMonstersEnabled();
        animator.Speed = isAnimated ? 1 : 0;
        // Whoever stands still does so with open eyes.
        animator.Play(motion, from: isAnimated ? 0 : 0.5f);
        _onClickCallback = callback;
    }

    /// <summary>Things lie about as they fell, also upside down, but look at the player from there.</summary>
    /// <param name="size">Below 0 for a thing that lies on its head.</param>
    public void Lay(float degrees, float size)
    {
        Object.LocalScale = new(size, size, 1);
        Object.Rotation = degrees;
        face.LocalScale = new(MathF.Sign(size), MathF.Sign(size), 1);
        face.LocalAngles = new(0, 0, -degrees);
    }

    /// <summary>A game controller clicks the thing.</summary>
    public void OnControllerClick() => _onClickCallback?.Invoke(this);

    public void ResetClickable() => _onClickCallback = null;

    protected override void OnStarted()
    {
        AddListener(UIEventType.LeftClick, _ => _onClickCallback?.Invoke(this));
        UIFuncs.ShowFingerCursorOnMouseOver(this);
    }
}
