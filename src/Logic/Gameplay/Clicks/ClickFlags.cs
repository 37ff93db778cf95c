namespace Logic.Gameplay;

/// <summary>Which values of a click must be worked out again, as bits.</summary>
public static class ClickFlags
{
    public const int UPDATE_CRIT_CLICK_DAMAGE = 1;
    public const int UPDATE_CRIT_CHANCE = 2;
    public const int UPDATE_WILD_GOLD_BONUS = 4;
}
