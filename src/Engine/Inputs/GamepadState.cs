namespace Engine.Inputs;

/// <summary>What is printed on the four buttons at the right: letters, the same letters the other way round, or shapes.</summary>
public enum GamepadSigns { Unknown, Letters, TurnedLetters, Shapes }

/// <summary>A connected game controller as it is in this frame.</summary>
/// <param name="Buttons">Bits in the order of <see cref="GamepadButton"/>.</param>
public readonly record struct GamepadState(
    int Id, string Name, uint Buttons, float LeftX, float LeftY, float RightX, float RightY, GamepadSigns Signs = GamepadSigns.Unknown);
