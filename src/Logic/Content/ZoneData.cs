/*
 * Describes a zone: its monsters, its bosses and its backgrounds by season and display. Keys
 * missing from a row leave the defaults here, and the monster list must be split before its ids
 * can be looked up.
 */
namespace Logic.Content;

/// <summary><c>monsterIds</c> are separated by commas without blanks.</summary>
public sealed class ZoneData : Data
{
    public string monsterIds = "";
    public string name = "";
    public uint tile;
    public uint background;
    public uint christmasBackground;
    public uint halloweenBackground;
    public uint mobileBackground;
    public uint mobileChristmasBackground;
    public uint mobileHalloweenBackground;
    public uint bossId;
    public uint subBossId;
    public uint bossTileId;
    public uint subBossTileId;
    public float bossTileChance;
    public float subBossTileChance;
    public int framesTotal;
}
