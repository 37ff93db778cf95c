using Client.Ui;
using Engine.Inputs;
using Logic.Saves;

namespace Client.Tests.Gamepads;

public sealed class ControllerBindingTests : ClientTest
{
    /// <summary>From a save of another machine: one action on two buttons, and one on a button that there is not.</summary>
    [Fact]
    public void The_players_own_buttons_travel_with_the_save()
    {
        var save = new UserDataModel();
        Play(save);
        foreach (var (key, action, button) in new[] { ("Submit", 0, 3), ("Submit_1", 0, 6), ("Cancel", 1, 99) })
            save.controllerBindings[key] = new() { actionId = action, elementIdentifierId = button, elementType = 1 };
        UserDataStore_Vellmoor.Load();
        Assert.Equal(1u << (int)GamepadButton.North | 1u << (int)GamepadButton.Start, ControllerBindings.GetButtons(ControllerAction.Submit));
        Assert.Equal(1u << (int)GamepadButton.East, ControllerBindings.GetButtons(ControllerAction.Cancel));

        UserDataStore_Vellmoor.Save();
        Assert.Equal((3, 6, 1),
            (save.controllerBindings["Submit"].elementIdentifierId, save.controllerBindings["Submit_1"].elementIdentifierId, save.controllerBindings["Cancel"].elementIdentifierId));
        Assert.Equal("Click Monster", save.controllerBindings["Click Monster"].actionName);

        // Who goes on with another save has the same hands, also after the next start.
        save = Play(new UserDataModel());
        UserDataStore_Vellmoor.Load();
        Assert.True((ControllerBindings.GetButtons(ControllerAction.Submit) & 1u << (int)GamepadButton.Start) != 0);
        Assert.Equal(6, save.controllerBindings["Submit_1"].elementIdentifierId);
    }
}
