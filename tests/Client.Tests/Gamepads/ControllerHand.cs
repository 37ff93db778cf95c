/*
 * Plays through a simulated pad: each input replaces the pad state in the host's device and then
 * runs the host, so that the game sees the press and the release as separate events. Choosing a
 * target steers to it one press at a time, reads the selection afresh after each, and ends with
 * South. Press asserts that something is still selected, while HoldFor does not check it.
 */
using Engine.Hosts;
using Engine.Inputs;
using Engine.Scenes;

namespace Client.Tests.Gamepads;

/// <summary>Plays with a game controller and nothing else, and watches that the selection is never lost.</summary>
sealed class ControllerHand(HeadlessHost host)
{
    /// <summary>
    /// The check comes before the press, so the sixtieth entry of the way fails the test and at
    /// most 59 presses are made.
    /// </summary>
    private const int MostSteps = 60;

    public SceneObject? Selected => host.Stage.Selection.Current;

    /// <summary>As long as it takes to get through a list.</summary>
    public void HoldFor(GamepadButton button, float seconds)
    {
        Hold(1u << (int)button);
        host.Run(seconds);
        Hold(0);
        host.Run(0.1f);
    }

    public void Press(GamepadButton button, GamepadButton? held = null)
    {
        uint holding = held == null ? 0 : 1u << (int)held;
        Hold(holding | 1u << (int)button);
        host.Run(0.05f);
        Hold(0);
        host.Run(0.1f);
        Assert.True(Selected != null, $"Nothing is selected after {button}:\n{host.Describe()}");
    }

    /// <summary>Goes where the thing is to be seen, as a player would, and presses it.</summary>
    public void Choose(SceneObject target)
    {
        GoTo(target);
        Press(GamepadButton.South);
    }

    public void Choose(string name) => Choose(host.Find(name));

    public void GoTo(SceneObject target)
    {
        var way = new List<string>();
        var visited = new HashSet<(SceneObject?, GamepadButton)>();
        while (Selected != target)
        {
            way.Add(Selected?.Name ?? "nothing");
            Assert.True(way.Count < MostSteps, $"No way leads to {target.Path}. It went: {string.Join(", ", way)}");
            var from = host.AreaOf(Selected!);
            var to = host.AreaOf(target);
            float right = to.MidX - from.MidX, down = to.MidY - from.MidY;
            GamepadButton sideways = right > 0 ? GamepadButton.Right : GamepadButton.Left, upright = down > 0 ? GamepadButton.Down : GamepadButton.Up;
            GamepadButton[] wishes = MathF.Abs(right) > MathF.Abs(down) ? [sideways, upright] : [upright, sideways];
            // HashSet.Add is false for a pair already tried, so a button that led nowhere from
            // this selection is passed over for the next one, and the hand gets out of dead ends
            // instead of pushing on.
            var next = Array.Find([.. wishes, GamepadButton.Up, GamepadButton.Down, GamepadButton.Left, GamepadButton.Right], button => visited.Add((Selected, button)));
            Press(next);
        }
    }

    private void Hold(uint buttons)
    {
        host.Device.Pads.Clear();
        host.Device.Pads.Add(new GamepadState(1, "Pad", buttons, 0, 0, 0, 0, GamepadSigns.Letters));
    }
}
