using Engine.Scenes;
using Engine.Widgets;
using Logic.Core;
using Logic.Machine;
using Logic.Texts;

namespace Client.Ui;

/// <summary>
/// A button with a label, a click sound and something to do. Whether it is on, pointed at or selected is known to the
/// engine's <see cref="Button"/> on the same object.
/// </summary>
public class ButtonView : UIEventHandler
{
    private MobileButtonScaler? _scaler;
    private bool _hasFingerCursor;

    public SceneObject? TextObject;

    /// <summary>Shown while the button is off.</summary>
    public SceneObject? DisableOverlay;

    /// <summary>The button shrinks under the press on desktop displays, too.</summary>
    public bool scaleButtonOnPress;
    public bool hideButtonOnKidFriendlyMode;

    public Action? callback;

    /// <summary>0 plays nothing.</summary>
    public uint soundId = SoundIds.Click;

    private Button Button => Object.Get<Button>() ?? Object.Add(new Button { Transition = Transition.None });

    public virtual ButtonView SetText(string text)
    {
        TextFuncs.SetText(TextObject?.Get<Label>(), text);
        return this;
    }

    /// <summary>The text follows a change of the language by itself.</summary>
    public ButtonView SetText(GameText text)
    {
        TextFuncs.SetText(TextObject?.Get<Label>(), text);
        return this;
    }

    public ButtonView SetCallback(Action? action)
    {
        callback = action;
        return this;
    }

    public ButtonView SetClickSound(uint id)
    {
        soundId = id;
        return this;
    }

    public ButtonView Enable()
    {
        Button.Interactable = true;
        if (!_hasFingerCursor)
            UIFuncs.ShowFingerCursorOnMouseOver(this);
        _hasFingerCursor = true;
        Redraw();
        return this;
    }

    public ButtonView Disable()
    {
        Button.Interactable = false;
        if (_hasFingerCursor)
            UIFuncs.DisableFingerCursorOnMouseOver(this);
        _hasFingerCursor = false;
        Redraw();
        _scaler?.HandlePointerUp(false);
        return this;
    }

    public void Toggle(bool isEnabled)
    {
        if (isEnabled == Button.Interactable)
            return;
        if (isEnabled)
            Enable();
        else
            Disable();
    }

    /// <summary>
    /// For a button that spends, destroys or resets: it takes no press in its first half second, and fades in.
    /// </summary>
    public ButtonView Hesitate()
    {
        Object.Add(new Hesitation());
        return this;
    }

    public ButtonView Hide()
    {
        Disable();
        Object.Active = false;
        return this;
    }

    protected override void Init()
    {
        if (hideButtonOnKidFriendlyMode && Platform.IsKidFriendlyModeEnabled())
            Hide();
        base.Init();
        bool isMobile = Platform.IsMobileDisplay();
        if (isMobile && Object.Get<ButtonLook>() != null)
            Object.Box.GrowTo(Buttons.TouchSize);
        _scaler = new MobileButtonScaler(this);
        // Where nothing points, a button shows by its size alone that it is pressed.
        Button.Enabled = !isMobile;
        if (isMobile || scaleButtonOnPress)
        {
            AddListener(UIEventType.LeftButtonDown, _ =>
            {
                if (Button.Interactable)
                    _scaler.HandlePointerDown(scaleButtonOnPress);
            });
            AddListener(UIEventType.LeftButtonUp, _ => _scaler.HandlePointerUp(scaleButtonOnPress));
            AddListener(UIEventType.MouseExit, _ => _scaler.HandlePointerUp(scaleButtonOnPress));
        }
        AddListener(UIEventType.LeftClick, _ => HandleClick());
        // The button may have been switched off before it came onto the stage.
        if (Button.Interactable)
            Enable();
        else
            Disable();
    }

    private void HandleClick()
    {
        if (!Button.Interactable)
            return;
        if (soundId != 0)
            AudioEvents.PlaySFX(soundId);
        callback?.Invoke();
    }

    private void Redraw()
    {
        DisableOverlay?.Active = !Button.Interactable;
    }
}
