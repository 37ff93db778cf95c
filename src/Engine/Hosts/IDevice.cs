using Engine.Audio;
using Engine.Inputs;
using SkiaSharp;

namespace Engine.Hosts;

public enum PointerShape { Arrow, Hand, Text, Hidden }

/// <summary>What the machine around the game offers; the window and the headless host each have one.</summary>
public interface IDevice
{
    /// <summary>Size of the drawable area in real pixels.</summary>
    (int Width, int Height) PixelSize { get; }

    /// <summary>The part of the drawable area that no notch or rounded corner covers, from the bottom left.</summary>
    (float X, float Y, float Width, float Height) SafeArea => (0, 0, PixelSize.Width, PixelSize.Height);

    /// <summary>Size of the display that the window is on, in the units of <see cref="SetWindowSize"/>.</summary>
    (int Width, int Height) DisplaySize { get; }

    /// <summary>That of the free window: a maximised one and the full screen return to it.</summary>
    (int Width, int Height) WindowSize { get; }
    void SetWindowSize(int width, int height);

    bool IsFullScreen { get; set; }

    /// <summary>Also in full screen and while the window is minimised, if it will be so again afterwards.</summary>
    bool IsMaximized { get; }

    /// <summary>The screen stays on although nobody touches anything.</summary>
    bool KeepsAwake { get => false; set { } }

    /// <summary>What draws the frames.</summary>
    string GraphicsName => "Processor";

    string Clipboard { get; set; }

    /// <summary>The languages that the player's system speaks, the dearest first: "de-AT", "pt".</summary>
    IReadOnlyList<string> Languages => [];

    void SetPointer(PointerShape shape);

    /// <summary>Opens a web or mail address, or a folder, in the system's program for it. False when there is none.</summary>
    bool Open(string address);

    /// <summary>Begins to take typed text; an input method shows its list beside the rectangle (window pixels).</summary>
    void StartTextInput(float x, float y, float width, float height);
    void StopTextInput();

    IReadOnlyList<GamepadState> Gamepads { get; }

    /// <summary>Lets all game controllers that can tremble do so.</summary>
    /// <param name="strength">From 0 to 1.</param>
    void Rumble(float strength, float seconds) { }

    /// <summary>Voices for music and effects; silent where there is no window.</summary>
    IAudio Audio => new SilentAudio();

    /// <summary>Gives a pointer shape a picture of the game's own; x and y are its tip.</summary>
    void SetPointerPicture(PointerShape shape, SKImage picture, int x, int y) { }

    /// <summary>The window's sign in the taskbar.</summary>
    void SetIcon(SKImage picture) { }

    void Quit();
}
