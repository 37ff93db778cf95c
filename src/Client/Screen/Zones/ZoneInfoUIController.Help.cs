/*
 * Writes the header and the body of the help button's tooltip. OnStarted hands both methods to the
 * button, so the texts are worked out for the current zone when they are asked for. The body takes
 * its figures from the next boss zone and uses uncapped values, choosing a wording that names the
 * limit when a value lies beyond it.
 */
using Logic.Core;
using Logic.Gameplay;
using Logic.Texts;

namespace Client.Screen;

/// <summary>What the present range of five hundred zones does to the fights in it.</summary>
public sealed partial class ZoneInfoUIController
{
    private const int RangeSize = 500;
    private const int Warning = 0xFF0000;

    private static string GetZoneInfoHeader()
    {
        // Whole-number division drops the remainder: height 1234 gives 2 * 500 = 1000, and the
        // header then names zones 1000 to 1499.
        int start = Game.Instance.currentZone.height / RangeSize * RangeSize;
        return ZTexts.zone_s_to_s.Localize(start, start + RangeSize - 1);
    }

    private static string GetZoneInfoBody()
    {
        var player = Controllers.userDataController;
        // This is the first boss height strictly above the current one. If the modulus were 5,
        // height 1234 would give 1235, and 1235 itself would give 1240.
        int boss = (Game.Instance.currentZone.height / ZoneController.BOSS_ZONE_MODULUS + 1) * ZoneController.BOSS_ZONE_MODULUS;
        int monsters = Controllers.zoneController.GetUncappedZoneMonsterRequirement(boss);
        // The chest chance comes as a fraction and is made a percentage here, while the primal
        // chance below is compared with 100 as it comes.
        double chests = player.GetTreasureChestChance(boss) * 100;
        float health = Controllers.monsterController.GetUncappedBossHpMultiplier(boss);
        double primal = player.GetUncappedPrimalChance(boss);
        // The blank line belongs to the warning, so no gap is left when there is none.
        string warning = player.UseOldMonsterLifeFormula()
            ? TextManager.Colorize(MTexts.monsters_are_stronger_now_that_youve_passed_zone_s.Localize(player.GetLifeFormulaZoneThreshold()), Warning) + "\n\n"
            : "";
        return $"{TTexts.the_current_zone_range_has_the_following_effects}\n\n"
            + warning
            + $"{NTexts.normal_zone}\n"
            + $"{Effect(monsters < 2 ? MiscTexts.s_monster_per_zone_minimum_2 : MiscTexts.s_monsters_per_zone, monsters)}\n"
            + $"{Effect(chests > 100 ? MiscTexts.s_treasure_chest_chance_maximum_100 : MiscTexts.s_treasure_chest_chance, chests)}\n\n"
            + $"{BTexts.boss_zone}\n"
            + $"{Effect(health < 5 ? BTexts.boss_health_s_minimum_5x : BTexts.boss_health_s, health)}\n"
            + $"{Effect(BTexts.boss_timer_s, Controllers.zoneController.GetBossZoneTime(boss))}\n"
            + Effect(primal > 100 ? PTexts.primal_chance_s_maximum_100 : PTexts.primal_chance_s, primal);
    }

    private static string Effect(GameText text, double value) =>
        TextManager.Colorize(text.Localize(NumericFuncs.Shorten(value)), UIColorCodes.ITEM_DETAILED_STATS);
}
