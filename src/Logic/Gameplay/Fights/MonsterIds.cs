namespace Logic.Gameplay;

/// <summary>The monsters that have rules of their own. All others only differ in what the content says.</summary>
public static class MonsterIds
{
    /// <summary>An ordinary one, to estimate by.</summary>
    public const uint DEFAULT = 1;

    /// <summary>Clickables and dead mercenaries pay as if this one had been killed.</summary>
    public const uint CLICKABLE_REFERENCE = 2;

    public const uint CHRISTMAS = 71;
    public const uint TREASURE_CHEST = 86;
    public const uint RARE_BOSS = 99;

    /// <summary>Holds the relic of an ascension.</summary>
    public const uint BONUS_RELIC = 114;

    public const uint MINIGAME = 138;
    public const uint LUNAR_NEW_YEAR = 140;
}
