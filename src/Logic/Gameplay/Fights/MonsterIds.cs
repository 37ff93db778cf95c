namespace Logic.Gameplay;

/// <summary>The monsters that have rules of their own. All others only differ in what the content says.</summary>
public static class MonsterIds
{
    /// <summary>An ordinary monster, to estimate by.</summary>
    public const uint DEFAULT = 1;

    /// <summary>Clickables and dead mercenaries pay as if this monster had been killed.</summary>
    public const uint CLICKABLE_REFERENCE = 2;

    public const uint CHRISTMAS = 71;
    public const uint TREASURE_CHEST = 86;
    public const uint RARE_BOSS = 99;

    /// <summary>The monster that holds the relic of an ascension.</summary>
    public const uint BONUS_RELIC = 114;

    public const uint MINIGAME = 138;
    public const uint LUNAR_NEW_YEAR = 140;
}
