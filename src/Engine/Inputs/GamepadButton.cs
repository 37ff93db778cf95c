namespace Engine.Inputs;

/// <summary>The buttons by their place, whatever is printed on them: of the four at the right, South is the lowest.</summary>
public enum GamepadButton
{
    South, East, West, North,
    Back, Guide, Start,
    LeftStick, RightStick, LeftShoulder, RightShoulder,
    Up, Down, Left, Right,

    /// <summary>The triggers count as pressed from beyond the middle of their way. Numbers before these belong to buttons that few have.</summary>
    LeftTrigger = 30, RightTrigger,
}
