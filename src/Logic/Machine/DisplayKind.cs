namespace Logic.Machine;

/// <summary>Which of the game's layouts, and with it some of its rules, the player gets.</summary>
public enum DisplayKind
{
    Desktop,
    Phone,
    Web,
}
