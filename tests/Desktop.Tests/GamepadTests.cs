/*
 * Follows a virtual controller from plugging in to pulling out, through a real window and SDL.
 * Changes to the controller are made with OnFrame on the window's own thread, and Wait then asks
 * there until the device shows them. Rumble goes the other way: SDL calls Feel, which leaves the
 * strength in _rumble for the test.
 */
using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using Engine.Inputs;
using SDL;
using static SDL.SDL3;

namespace Desktop.Tests;

[Collection("Display")]
public sealed unsafe class GamepadTests
{
    /// <summary>
    /// Static because a native callback has no instance, and volatile because the window's thread
    /// writes it while the test's thread reads it.
    /// </summary>
    private static volatile int _rumble;

    /// <summary>The system itself pretends that a controller was plugged in.</summary>
    [Fact]
    public void A_controller_is_heard_from_when_it_is_plugged_in_until_it_is_pulled_out()
    {
        using var window = new OpenWindow();
        var id = window.OnFrame(() =>
        {
            var description = new SDL_VirtualJoystickDesc
            {
                version = (uint)sizeof(SDL_VirtualJoystickDesc),
                type = (ushort)SDL_JoystickType.SDL_JOYSTICK_TYPE_GAMEPAD,
                nbuttons = (ushort)SDL_GamepadButton.SDL_GAMEPAD_BUTTON_COUNT,
                naxes = (ushort)SDL_GamepadAxis.SDL_GAMEPAD_AXIS_COUNT,
                Rumble = &Feel,
            };
            return SDL_AttachVirtualJoystick(&description);
        });
        var device = window.Host.Device;
        window.Wait(() => device.Gamepads.Count == 1, "the controller: " + SDL_GetError());

        window.OnFrame(() =>
        {
            var pad = SDL_GetJoystickFromID(id);
            SDL_SetJoystickVirtualAxis(pad, (int)SDL_GamepadAxis.SDL_GAMEPAD_AXIS_LEFTX, short.MaxValue);
            return SDL_SetJoystickVirtualButton(pad, (int)SDL_GamepadButton.SDL_GAMEPAD_BUTTON_DPAD_UP, true);
        });
        window.Wait(() => device.Gamepads[0] is { Buttons: 1u << (int)GamepadButton.Up, LeftX: > 0.99f }, "the pressed button and the pushed stick");

        window.OnFrame(() =>
        {
            device.Rumble(0.5f, 0.1f);
            return SDL_SetJoystickVirtualAxis(SDL_GetJoystickFromID(id), (int)SDL_GamepadAxis.SDL_GAMEPAD_AXIS_RIGHT_TRIGGER, short.MaxValue);
        });
        // Half of 65535 is cut to 32767. No waiting is needed, as OnFrame returns after Rumble has
        // run.
        Assert.Equal(ushort.MaxValue / 2, _rumble);
        // The trigger is an axis in SDL but arrives as a button's bit. Up was never released, so
        // both bits are expected.
        window.Wait(() => device.Gamepads[0].Buttons == (1u << (int)GamepadButton.Up | 1u << (int)GamepadButton.RightTrigger), "the pulled trigger");

        window.OnFrame(() => SDL_DetachVirtualJoystick(id));
        window.Wait(() => device.Gamepads.Count == 0, "the controller's end");
    }

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    private static SDLBool Feel(nint userData, ushort low, ushort high)
    {
        _rumble = low;
        return true;
    }
}
