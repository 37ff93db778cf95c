using Engine.Inputs;

namespace Client.Ui;

/// <summary>What is printed on the buttons of the common kinds of game controllers. Others number them.</summary>
public static class ControllerButtonNames
{
    /// <summary>
    /// The buttons that can be given something to do: the cross moves the selection, and the one in the middle belongs
    /// to the system.
    /// </summary>
    private static readonly GamepadButton[] _buttons =
    [
        GamepadButton.South, GamepadButton.East, GamepadButton.West, GamepadButton.North,
        GamepadButton.LeftShoulder, GamepadButton.RightShoulder, GamepadButton.LeftTrigger, GamepadButton.RightTrigger,
        GamepadButton.Back, GamepadButton.Start, GamepadButton.LeftStick, GamepadButton.RightStick,
    ];

    private static readonly string[] _letters = ["A", "B", "X", "Y", "LB", "RB", "LT", "RT", "Back", "Start", "LS", "RS"];
    private static readonly string[] _turnedLetters = ["B", "A", "Y", "X", "L", "R", "ZL", "ZR", "−", "+", "LS", "RS"];
    private static readonly string[] _shapes = ["×", "○", "□", "△", "L1", "R1", "L2", "R2", "Select", "Start", "L3", "R3"];
    private static readonly string[] _numbers = ["1", "2", "3", "4", "5", "6", "7", "8", "9", "10", "11", "12"];

    public static bool Has(GamepadButton button) => _buttons.Contains(button);

    public static string Get(GamepadButton button, GamepadSigns signs)
    {
        int index = Array.IndexOf(_buttons, button);
        return index < 0 ? "?" : signs switch
        {
            GamepadSigns.Letters => _letters[index],
            GamepadSigns.TurnedLetters => _turnedLetters[index],
            GamepadSigns.Shapes => _shapes[index],
            _ => _numbers[index],
        };
    }
}
