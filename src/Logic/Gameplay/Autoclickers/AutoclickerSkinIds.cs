/*
 * Gives names to the fixed numbers that stand for looks in a save, so a changed number would give
 * old saves another look.
 */
namespace Logic.Gameplay;

/// <summary>The looks of an autoclicker as the save stores them.</summary>
public static class AutoclickerSkinIds
{
    public const uint RANDOM_AUTOZARARID_ID = 0;
    public const uint DEFAULT_AUTOZARARID_ID = 1;
    public const uint HALLOWEEN_AUTOZARARID_ID = 2;
    public const uint THANKSGIVING_AUTOZARARID_ID = 3;
    public const uint YULBRIGHT_PRESENT_AUTOZARARID_ID = 4;
    public const uint YULBRIGHT_PURCHASABLE_AUTOZARARID_ID = 5;
    public const uint WEMBLE_AND_PLIMSY_AUTOZARARID_ID = 6;
    public const uint UNICORN_AUTOZARARID_ID = 7;
    public const uint WHELPLING_AUTOZARARID_ID = 8;
    public const uint GALLOW_AUTOZARARID_ID = 9;
    /// <summary>
    /// Shares 4 with YULBRIGHT_PRESENT_AUTOZARARID_ID, as the next shares 5; the number alone
    /// cannot tell them apart.
    /// </summary>
    public const uint SNOWMAN_AUTOZARARID_ID = 4;
    public const uint REINDEER_AUTOZARARID_ID = 5;
}
