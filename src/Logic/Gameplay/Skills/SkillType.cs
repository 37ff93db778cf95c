/*
 * Kinds of skills, whose numeric values double as skill ids because ids are cast to this enum:
 * FreeClicks is 1 and Reload 9, so reordering would change what a saved id means.
 */
namespace Logic.Gameplay;

public enum SkillType
{
    Unassigned,
    FreeClicks,
    DpsMultiplier,
    CriticalClickChance,
    GoldBonus,
    Double,
    WildGold,
    ClickMultiplier,
    DarkRitual,
    Reload,
}
