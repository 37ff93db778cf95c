using Engine.Inputs;
using Logic.Core;

namespace Client.Ui;

/// <summary>The one table of buttons and what they do. A player's own choice from the save takes the place of these.</summary>
public static class ControllerBindings
{
    private static readonly (ControllerAction Action, GamepadButton Button)[] _defaults =
    [
        (ControllerAction.Submit, GamepadButton.South),
        (ControllerAction.Cancel, GamepadButton.East),
        (ControllerAction.ClickMonster, GamepadButton.West),
        (ControllerAction.PreviousTab, GamepadButton.LeftShoulder),
        (ControllerAction.NextTab, GamepadButton.RightShoulder),
        (ControllerAction.Modifier, GamepadButton.North),
    ];

    static ControllerBindings() => FreshProcess.OnReset(Reset);

    public static IReadOnlyList<(ControllerAction Action, GamepadButton Button)> All { get; private set; } = _defaults;

    public static void Reset() => All = _defaults;

    /// <summary>Actions that are not among them keep their buttons.</summary>
    public static void Replace(IReadOnlyCollection<(ControllerAction Action, GamepadButton Button)> chosen) =>
        All = [.. All.Where(old => chosen.All(binding => binding.Action != old.Action)), .. chosen];

    /// <summary>All buttons of an action, as bits of <see cref="GamepadState.Buttons"/>.</summary>
    public static uint GetButtons(ControllerAction action)
    {
        uint buttons = 0;
        foreach (var binding in All)
            if (binding.Action == action)
                buttons |= 1u << (int)binding.Button;
        return buttons;
    }

    /// <summary>What is printed on the button, in any language.</summary>
    public static string GetName(ControllerAction action)
    {
        int index = Array.FindIndex([.. All], binding => binding.Action == action);
        return index < 0 ? "?" : GetName(All[index].Button, ControllerInput.Signs);
    }

    private static string GetName(GamepadButton button, GamepadSigns signs)
    {
        string[] names = signs switch
        {
            GamepadSigns.Letters => ["A", "B", "X", "Y", "LB", "RB"],
            GamepadSigns.TurnedLetters => ["B", "A", "Y", "X", "L", "R"],
            GamepadSigns.Shapes => ["×", "○", "□", "△", "L1", "R1"],
            _ => ["1", "2", "3", "4", "5", "6"],
        };
        return button switch
        {
            <= GamepadButton.North => names[(int)button],
            GamepadButton.LeftShoulder => names[4],
            GamepadButton.RightShoulder => names[5],
            _ => button.ToString(),
        };
    }
}
