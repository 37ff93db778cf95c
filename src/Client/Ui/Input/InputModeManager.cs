using Engine.Scenes;

namespace Client.Ui;

/// <summary>Whether the player holds a mouse or a game controller. So far always the mouse.</summary>
public sealed class InputModeManager : Component
{
    public enum InputMode
    {
        MouseKeyboard,
        Controller,
    }

    /// <summary>True for the controller.</summary>
    public static event Action<bool> OnInputModeChanged { add { } remove { } }

    public static InputMode CurrentMode => InputMode.MouseKeyboard;
    public static bool IsControllerMode => CurrentMode == InputMode.Controller;
    public static bool IsMouseKeyboardMode => CurrentMode == InputMode.MouseKeyboard;
}
