/*
 * Carries out a time lapse and books its results. HandleTimeLapse lets Walk spend the hours on
 * whole zones, then Reward books kills, souls and the new position, and the seconds left over are
 * turned into gold and kills in the last zone. Gold is collected first and added once at the end.
 * The steps share the faster respawns and the default monster, so their order matters.
 */
using Logic.Core;

namespace Logic.Gameplay;

public sealed partial class TimelapseController
{
    private TimelapseInfo HandleTimeLapse(TimelapseType type, float hours, int startingZone, float currentZoneProgress, bool staysInZone = false)
    {
        var player = Controllers.userDataController;
        // A clock that was set back is no time away.
        hours = Math.Max(hours, 0);
        // Must come before Walk, which measures the advertisement's bonus from this timestamp;
        // from 0 the bonus would seem to last for decades.
        if (player.GetPrevLoginTimestamp() <= 0)
            player.UpdatePrevLoginTime();

        // Read before Reward adds souls, so that the difference further down is the gain.
        var soulsBefore = player.GetCurrentPrimalSouls();
        var walk = Walk(type, hours, startingZone, currentZoneProgress, staysInZone);
        Reward(walk, startingZone);
        // The rest is priced before SpendRest uses up the faster respawns, because the price
        // counts them too.
        var gold = walk.Gold * UserDataController.GetMeanIdleGoldFactor() + GetGoldOfRest(walk, isPurchase: type == TimelapseType.ShopPurchase);
        // The price of a monster doubles at once while an advertisement's bonus runs, but only its own hours count here.
        if (Controllers.goldController.IsAdBonusActive())
            gold /= UserDataController.AD_BONUS_MULTIPLIER;
        long killsOfRest = SpendRest(walk);

        // Bought hours do not move the server clock, so cooldowns and quests have to be shortened
        // by hand.
        if (type == TimelapseType.ShopPurchase)
        {
            Controllers.skillsController.ReduceCooldowns(hours);
            Controllers.mercenaryController.ReduceMercenaryQuestTime(hours);
        }
        if (gold > 0)
            Controllers.goldController.AddGold(gold);

        var souls = player.GetCurrentPrimalSouls() - soulsBefore;
        return new TimelapseInfo
        {
            type = type,
            hours = hours,
            goldGained = gold,
            soulsGained = souls,
            startingZone = startingZone,
            currentZone = walk.Zone,
            zonesBeaten = walk.Zone - startingZone,
            monstersKilledInCurrentZone = type == TimelapseType.ReturnFromPause ? (int)Math.Min(killsOfRest, int.MaxValue) : 0,
            didPlayerProgress = walk.Zone > startingZone || souls > 0 || gold > 0,
        };
    }

    private ZoneWalk Walk(TimelapseType type, float hours, int startingZone, float currentZoneProgress, bool staysInZone)
    {
        var dps = GetIdleDps();
        // Autoclickers count only here: 10 clicks per second at 50 damage add 500 to the heroes'
        // damage per second.
        if (type == TimelapseType.ReturnFromPause)
            dps += Controllers.damageController.GetClickDamage() * Controllers.autoClickController.GetAutoClicksPerSecond();
        // Counted from the start of the absence, and negative if the bonus had ended before it.
        long adBonusMS = Controllers.goldController.GetAdBonusEndTime() - Controllers.userDataController.GetPrevLoginTimestamp();

        var walk = new ZoneWalk(this, dps, hours * TimeFormatter.SECONDS_IN_HOUR, adBonusMS / 1000.0, staysInZone);
        walk.Run(startingZone, currentZoneProgress);
        return walk;
    }

    private static void Reward(ZoneWalk walk, int startingZone)
    {
        Controllers.userDataController.AddTotalKills(walk.Kills);
        Controllers.userDataController.AddPrimalRewards(walk.Souls, walk.PrimalKills);

        int bonusItemZone = Controllers.itemsController.GetBonusItemZone();
        // The last zone is unfinished and does not count: from 100 to 103, an item in zone 102 is
        // given, one in 103 is not.
        if (startingZone <= bonusItemZone && bonusItemZone < walk.Zone)
            Controllers.itemsController.OnGetAscensionItem();

        // A walk from 100 to 103 completes zone 102, the last one beaten.
        if (walk.Zone > startingZone)
            PlacePlayer(walk.Zone - 1);
        else if (walk.HasStayed)
            PlacePlayer(startingZone);
    }

    private static void PlacePlayer(int height)
    {
        var zones = Controllers.zoneController;
        var zone = zones.GetZoneByHeight(height, new ZoneModel());
        // A special fight hides the player's own zone.
        bool isInView = Game.Instance.currentZone.isNormalZone;
        if (isInView)
            zones.SetCurZone(zone);
        zones.CompleteZone(zone);
        if (isInView)
            zones.SetCurZone(zone);
    }

    private static BigNumber GetGoldOfRest(ZoneWalk walk, bool isPurchase)
    {
        var gold = Controllers.userDataController.GetPurchaseGoldAmount(
            walk.SecondsLeft / TimeFormatter.SECONDS_IN_HOUR, isPurchase, true);
        // Weighs the doubling by its share of the rest: 900 bonus seconds in 3,600 give a factor
        // of 1.25, and a longer bonus stops at 2. Without seconds left the division is skipped.
        if (walk.AdBonusSecondsLeft > 0 && walk.SecondsLeft > 0)
            gold *= 1 + Math.Min(walk.AdBonusSecondsLeft / walk.SecondsLeft, 1);
        return gold;
    }

    /// <returns>How many monsters of the last zone fell in the time that did not suffice to finish it.</returns>
    private long SpendRest(ZoneWalk walk)
    {
        // The monster is shared with the pricing methods, which change its level, so it is set
        // right before use.
        _defaultMonster.level = walk.Zone;
        (long kills, int fastKills) = CountKills(_defaultMonster, walk.SecondsLeft / TimeFormatter.SECONDS_IN_HOUR, true);
        Controllers.fasterMonsterRespawnController.UseFasterRespawn(fastKills);
        Controllers.userDataController.AddTotalKills(kills);
        return kills;
    }
}
