using Engine.Inputs;
using Engine.Scenes;
using Engine.Widgets;
using Logic.Core;
using Logic.Gameplay;

namespace Client.Ui;

/// <summary>Whether the player holds a mouse or a game controller: whatever was touched last. Stands first on the stage.</summary>
public sealed class InputModeManager : Component
{
    /// <summary>Screen pixels in a frame. A mouse moves a little whenever somebody leans on its table.</summary>
    private const float LeastMovement = 1;

    private static InputModeManager? _instance;

    private InputMode _mode;
    private int _controllers;

    static InputModeManager() => FreshProcess.OnReset(() =>
    {
        _instance = null;
        OnInputModeChanged = null;
        deckCursorMode = 0;
    });

    /// <summary>What becomes of the pointer while a controller is in use, for devices with a trackpad: 0 hidden, 1 visible, 2 transparent.</summary>
    public static int deckCursorMode { get; set; }

    public enum InputMode
    {
        MouseKeyboard,
        Controller,
    }

    /// <summary>Carries true for the controller, false for the mouse.</summary>
    public static event Action<bool>? OnInputModeChanged;

    /// <summary>A press of a mouse or key already counts as such in the frame in which it ends the controller's turn.</summary>
    public static InputMode CurrentMode =>
        _instance is { _mode: InputMode.Controller } manager && !manager.IsOtherPressed ? InputMode.Controller : InputMode.MouseKeyboard;

    public static bool IsControllerMode => CurrentMode == InputMode.Controller;
    public static bool IsMouseKeyboardMode => CurrentMode == InputMode.MouseKeyboard;

    private bool IsOtherPressed =>
        Stage.Keyboard.WentAnyDown || Stage.Pointer.WentDown() || Stage.Pointer.WentDown(PointerButton.Right) || Stage.Pointer.WentDown(PointerButton.Middle);

    protected override void OnCreated() => _instance = this;

    protected override void OnUpdate()
    {
        var controllers = Stage.Device.Gamepads;
        ControllerInput.Read(controllers, Time.UnscaledDelta);
        if (controllers.Count < _controllers && Controllers.initialized)
            UserDataStore_Vellmoor.Save();
        _controllers = controllers.Count;
        if (IsOtherPressed)
            Switch(InputMode.MouseKeyboard);
        else if (ControllerInput.IsTouched)
            Switch(InputMode.Controller);
        else if (Stage.Pointer.HasScrolled || MathF.Max(MathF.Abs(Stage.Pointer.Moved.X), MathF.Abs(Stage.Pointer.Moved.Y)) > LeastMovement)
            Switch(InputMode.MouseKeyboard);
    }

    private void Switch(InputMode mode)
    {
        if (mode == _mode)
            return;
        _mode = mode;
        Log.Write(mode == InputMode.Controller ? "[InputModeManager] Switched to Controller mode" : "[InputModeManager] Switched to Mouse/Keyboard mode");
        if (mode == InputMode.Controller)
            Stage.Pointer.Rest();
        else if (!IsOtherPressed && Stage.Selection.Current?.Get<TextField>() == null)
            Stage.Selection.Select(null); // What was pressed or typed into stays selected.
        OnInputModeChanged?.Invoke(mode == InputMode.Controller);
    }
}
