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
        (ControllerAction.ClickSpecial, GamepadButton.RightStick),
        (ControllerAction.PreviousTab, GamepadButton.LeftShoulder),
        (ControllerAction.NextTab, GamepadButton.RightShoulder),
        (ControllerAction.PreviousZone, GamepadButton.LeftTrigger),
        (ControllerAction.NextZone, GamepadButton.RightTrigger),
        (ControllerAction.Modifier, GamepadButton.North),
    ];

    /// <summary>The bindings in use, as an array, as each frame looks through them many times.</summary>
    private static (ControllerAction Action, GamepadButton Button)[] _all = _defaults;

    static ControllerBindings() => FreshProcess.OnReset(Reset);

    public static IReadOnlyList<(ControllerAction Action, GamepadButton Button)> All => _all;

    /// <summary>The player has changed them.</summary>
    public static bool AreChosen => _all != _defaults;

    public static void Reset() => _all = _defaults;

    /// <summary>Actions without a chosen button keep their own.</summary>
    public static void Replace(IReadOnlyCollection<(ControllerAction Action, GamepadButton Button)> chosen) =>
        _all = [.. _all.Where(old => chosen.All(binding => binding.Action != old.Action)), .. chosen];

    /// <summary>Whatever the button did before gets the one that is free now, so that no action is left without.</summary>
    public static void Rebind(ControllerAction action, GamepadButton button)
    {
        var free = _all.First(binding => binding.Action == action).Button;
        _all =
        [
            (action, button),
            .. from binding in _all
               where binding.Action != action
               select binding.Button == button ? (binding.Action, free) : binding,
        ];
    }

    /// <summary>All buttons of an action, as bits of <see cref="GamepadState.Buttons"/>.</summary>
    public static uint GetButtons(ControllerAction action)
    {
        uint buttons = 0;
        foreach (var binding in _all)
            if (binding.Action == action)
                buttons |= 1u << (int)binding.Button;
        return buttons;
    }

    /// <summary>What is printed on the button, in any language.</summary>
    public static string GetName(ControllerAction action)
    {
        foreach (var binding in _all)
            if (binding.Action == action)
                return ControllerButtonNames.Get(binding.Button, ControllerInput.Signs);
        return "?";
    }
}
