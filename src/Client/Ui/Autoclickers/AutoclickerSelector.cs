namespace Client.Ui;

/// <summary>Placing autoclickers with a game controller. That is not possible yet.</summary>
public static class AutoclickerSelector
{
    /// <summary>The next confirmed button gets an autoclicker instead of being pressed.</summary>
    public static bool isPlacingAutoclicker => false;

    public static bool isActive => false;
}
