using Engine.Inputs;
using Engine.Scenes;
using Engine.Widgets;
using Logic.Core;
using Logic.Persistence;

namespace Client.Ui;

/// <summary>A button with a label, a click sound and something to do.</summary>
public class ButtonView : UIEventHandler, ISubmitTarget
{
    private MobileButtonScaler? _scaler;
    private bool _isMouseOverView;
    private bool _enabled = true;
    private bool _hasFingerCursor;
    private bool _isMobile;

    public SceneObject? TextObject;

    /// <summary>Shown while the button is off.</summary>
    public SceneObject? DisableOverlay;

    /// <summary>Shrinks under the press on desktop displays, too.</summary>
    public bool scaleButtonOnPress;
    public bool hideButtonOnKidFriendlyMode;

    public Action? callback;

    /// <summary>0 plays nothing.</summary>
    public uint soundId = SoundIds.Click;

    public ButtonView SetText(string text)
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
        _enabled = true;
        if (!_hasFingerCursor)
            UIFuncs.ShowFingerCursorOnMouseOver(this);
        _hasFingerCursor = true;
        Redraw();
        return this;
    }

    public ButtonView Disable()
    {
        _enabled = false;
        if (_hasFingerCursor)
            UIFuncs.DisableFingerCursorOnMouseOver(this);
        _hasFingerCursor = false;
        Redraw();
        _scaler?.HandlePointerUp(false);
        return this;
    }

    public void Toggle(bool isEnabled)
    {
        if (isEnabled == _enabled)
            return;
        if (isEnabled)
            Enable();
        else
            Disable();
    }

    public ButtonView Hide()
    {
        Disable();
        Object.Active = false;
        return this;
    }

    /// <summary>The return key while the button is selected.</summary>
    public void Submitted() => HandleClick();

    protected override void Init()
    {
        if (hideButtonOnKidFriendlyMode && Platform.IsKidFriendlyModeEnabled())
            Hide();
        base.Init();
        _isMobile = Platform.IsMobileDisplay();
        _scaler = new MobileButtonScaler(this);
        if (!_isMobile)
        {
            AddListener(UIEventType.MouseEnter, _ => _isMouseOverView = true);
            AddListener(UIEventType.MouseExit, _ => _isMouseOverView = false);
        }
        if (_isMobile || scaleButtonOnPress)
        {
            AddListener(UIEventType.LeftButtonDown, _ =>
            {
                if (_enabled)
                    _scaler.HandlePointerDown(scaleButtonOnPress);
            });
            AddListener(UIEventType.LeftButtonUp, _ => _scaler.HandlePointerUp(scaleButtonOnPress));
            AddListener(UIEventType.MouseExit, _ => _scaler.HandlePointerUp(scaleButtonOnPress));
        }
        AddListener(UIEventType.LeftClick, _ => HandleClick());
        // Its maker may have switched it off before it came onto the stage.
        if (_enabled)
            Enable();
        else
            Disable();
    }

    protected override void Teardown()
    {
        base.Teardown();
        if (_isMouseOverView)
            UIFuncs.HideFingerCursor();
    }

    private void HandleClick()
    {
        if (!_enabled)
            return;
        if (soundId != 0)
            AudioEvents.PlaySFX(soundId);
        callback?.Invoke();
    }

    private void Redraw()
    {
        if (Object.Get<Button>() is { } button)
        {
            button.Enabled = !_isMobile;
            button.Interactable = _enabled;
        }
        if (DisableOverlay != null)
            DisableOverlay.Active = !_enabled;
    }
}
