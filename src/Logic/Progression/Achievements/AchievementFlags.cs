/*
 * Gives each family of statistics a bit of its own, so one int can name several: GOLD | KILLS is
 * 3. The statistics table tags each entry with one of them.
 */
namespace Logic.Progression;

/// <summary>The families of statistics that achievements watch, as bits.</summary>
public static class AchievementFlags
{
    public const int GOLD = 1;
    public const int KILLS = 2;
    public const int CLICKS = 4;
    public const int UPGRADES = 8;
    public const int HEROES = 16;
    public const int DAMAGE = 32;
    public const int CRITS = 64;
    public const int RESETS = 128;
    public const int QUESTS = 256;
    public const int MERCENARIES = 512;
    public const int ZONES = 1024;
    public const int ANCIENT_SOULS = 2048;
    public const int RELICS = 4096;
    public const int ACCOUNT = 8192;
    /// <summary>
    /// Bit 30 is the highest that keeps an int positive, far from the families above; no entry of
    /// the statistics table carries it.
    /// </summary>
    public const int UPDATE_COLLECTED = 1 << 30;
}
