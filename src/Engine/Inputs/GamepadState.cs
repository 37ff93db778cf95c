namespace Engine.Inputs;

/// <summary>A connected game controller as it is in this frame; buttons are bits in the order of their numbers.</summary>
public readonly record struct GamepadState(int Id, string Name, uint Buttons, float LeftX, float LeftY, float RightX, float RightY)
{
    public bool IsDown(int button) => (Buttons & (1u << button)) != 0;
}
