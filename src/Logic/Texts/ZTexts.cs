/*
 * Holds the game's fixed phrases as static fields, each made by GameText.Add when the class is
 * initialised and never reassigned afterwards.
 */
namespace Logic.Texts;

public static class ZTexts
{
    public static readonly GameText ZERO_DAMAGE = GameText.Add("ZERO DAMAGE");
    public static readonly GameText zombie_auto_zararid = GameText.Add("Zombie Auto Zararid");
    public static readonly GameText zone_complete_excl = GameText.Add("Zone Complete!");
    public static readonly GameText zone_failed_excl = GameText.Add("Zone failed!");
    /// <summary>
    /// Two %s placeholders, so it takes two values in that order; zones_beaten_s takes one.
    /// </summary>
    public static readonly GameText zone_s_to_s = GameText.Add("Zone %s to %s");
    public static readonly GameText zones_beaten_s = GameText.Add("Zones beaten: %s");
    public static readonly GameText zig_then_zag = GameText.Add("Zig, then zag.");
    public static readonly GameText zone_left = GameText.Add("Previous Zone");
    public static readonly GameText zone_right = GameText.Add("Next Zone");
}
