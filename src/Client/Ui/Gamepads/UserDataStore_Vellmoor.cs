/*
 * Copies the controller table of ControllerBindings to and from the entries in the player's save.
 * Load puts valid entries into the table, or fills an empty save from a table that was changed;
 * Save writes the whole table anew. Rebind changes only the table, so Save has to follow it for
 * the choice to be kept.
 */
using System.Globalization;
using System.Text.RegularExpressions;
using Engine.Inputs;
using Logic.Core;
using Logic.Gameplay;

namespace Client.Ui;

/// <summary>Keeps the buttons of the game controller in the save, so that they travel with it.</summary>
public static partial class UserDataStore_Vellmoor
{
    private const int ButtonElement = 1;

    public static void ResetToDefaults()
    {
        // Both go back together: if only the save were cleared, the next Load would find it empty
        // and write the chosen buttons into it again.
        Controllers.userDataController.GetUserDataModel().controllerBindings.Clear();
        ControllerBindings.Reset();
        Print("Reset to default bindings.");
    }

    /// <summary>A button that doesn't exist here is passed over. A save without any buttons takes over those in use.</summary>
    public static void Load()
    {
        var saved = Controllers.userDataController.GetUserDataModel().controllerBindings.Values;
        if (saved.Count == 0)
        {
            if (ControllerBindings.AreChosen)
                Save();
            return;
        }
        // Replace checks nothing itself, so unusable entries are dropped here. Their actions keep
        // the button they have in the table now.
        ControllerBindings.Replace(
        [
            .. from binding in saved
               where binding.elementType == ButtonElement
                   && Enum.IsDefined((ControllerAction)binding.actionId)
                   && ControllerButtonNames.Has((GamepadButton)binding.elementIdentifierId)
               select ((ControllerAction)binding.actionId, (GamepadButton)binding.elementIdentifierId),
        ]);
        Print("Loaded controller bindings.");
    }

    public static void Save()
    {
        var saved = Controllers.userDataController.GetUserDataModel().controllerBindings;
        saved.Clear();
        foreach (var (action, button) in ControllerBindings.All)
        {
            string name = Capitals().Replace(action.ToString(), " "), key = name;
            // An action with two buttons needs two keys: "Click Monster", then "Click Monster_1".
            for (int i = 1; saved.ContainsKey(key); i++)
                key = string.Create(CultureInfo.InvariantCulture, $"{name}_{i}");
            saved[key] = new() { actionId = (int)action, actionName = name, elementIdentifierId = (int)button, elementType = ButtonElement };
        }
        Print("Saved controller bindings.");
    }

    private static void Print(string message) => Log.Write("[UserDataStore_Vellmoor] " + message);

    /// <summary>Saves spell "Click Monster".</summary>
    [GeneratedRegex("(?<=[a-z])(?=[A-Z])")]
    private static partial Regex Capitals();
}
