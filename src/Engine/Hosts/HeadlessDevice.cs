/*
 * Stands in for a real machine by holding plain values: a script sets what the engine will read,
 * such as the size, the languages or the gamepads. Requests from the engine have no outside effect
 * but leave a trace in a list, a count or a flag, which can be checked after a frame.
 */
using Engine.Audio;
using Engine.Inputs;

namespace Engine.Hosts;

/// <summary>A machine without screen, mouse or system, that remembers what it was asked for.</summary>
public sealed class HeadlessDevice : IDevice
{
    public (int Width, int Height) PixelSize { get; set; } = (1136, 640);
    public (int Width, int Height) DisplaySize { get; set; } = (1920, 1080);
    /// <summary>
    /// SetWindowSize writes PixelSize, so both sizes change together, and full screen leaves them
    /// as they are.
    /// </summary>
    public (int Width, int Height) WindowSize => PixelSize;
    public bool IsFullScreen { get; set; }
    public bool IsMaximized => false;
    public bool KeepsAwake { get; set; }
    public string Clipboard { get; set; } = "";
    public IReadOnlyList<string> Languages { get; set; } = ["en"];
    public PointerShape PointerShape { get; private set; }
    public List<string> Opened { get; } = [];
    public bool IsTakingText { get; private set; }
    public List<GamepadState> Pads { get; } = [];
    public IReadOnlyList<GamepadState> Gamepads => Pads;
    public int Rumbles { get; private set; }
    public IAudio Audio { get; set; } = new SilentAudio();
    public bool HasQuit { get; private set; }

    public void SetWindowSize(int width, int height) => PixelSize = (width, height);
    public void Rumble(float strength, float seconds) => Rumbles++;
    public void SetPointer(PointerShape shape) => PointerShape = shape;

    public bool Open(string address)
    {
        // Kept as given, without the test for a folder or scheme that AddressOpener makes.
        Opened.Add(address);
        return true;
    }

    public void StartTextInput(float x, float y, float width, float height) => IsTakingText = true;
    public void StopTextInput() => IsTakingText = false;
    public void Quit() => HasQuit = true;
}
