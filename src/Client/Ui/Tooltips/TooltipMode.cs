using Logic.Texts;

namespace Client.Ui;

/// <summary>Hints say how it is done with what the player holds.</summary>
public static class TooltipMode
{
    /// <param name="actions">The actions whose buttons are named in the controller's text.</param>
    public static string PickByMode(GameText keyboardText, GameText gamepadText, params ReadOnlySpan<ControllerAction> actions)
    {
        if (!InputModeManager.IsControllerMode)
            return keyboardText;
        object?[] names = new object?[actions.Length];
        for (int i = 0; i < names.Length; i++)
            names[i] = ControllerBindings.GetName(actions[i]);
        return gamepadText.Localize(names);
    }
}
