/*
 * Plays the simulation to check how the one relic of an ascension is won, by hand or while the
 * game is closed. The first test walks through the zones around the bearer and clicks. The second
 * reopens the game after an hour with a hero strong enough to pass the bearer.
 */
using Logic.Core;
using Logic.Gameplay;
using Logic.Tests.Gameplay;

namespace Logic.Tests.Economy;

public sealed class RelicHuntTests : PlayedGameTest
{
    [Fact]
    public void The_relics_bearer_stands_in_one_zone_and_gives_it_once()
    {
        HolidayChecker.IS_ENABLED = false;
        Simulation.Start();
        Frame(1);
        Save.numAscensionsThisTranscension = 1;
        // Zones up to 110 count as finished, so each zone of the loop can be selected directly.
        Save.highestFinishedZone = Save.highestFinishedZonePersist = 110;
        Controllers.userDataController.SetInstaClickKill();

        // Read before the hunt, because the zone is reported as -1 once the relic has been given.
        int zone = Controllers.itemsController.GetBonusItemZone();
        List<int> zonesWithBearer = [];
        for (int height = 96; height <= 104; height++)
        {
            ZoneEvents.ZoneSelected(height);
            Frame(1);
            // The monster is noted before the clicks, since they kill it and others follow.
            if (Game.Instance.currentMonster.id == MonsterIds.BONUS_RELIC)
                zonesWithBearer.Add(height);
            for (int i = 0; i < 5; i++)
            {
                Click(1);
                Frame(1);
            }
        }
        Assert.Equal([zone], zonesWithBearer);
        Assert.Single(Save.items.items);
    }

    /// <summary>
    /// With -1 the zone below the bearer was the last one finished, for example 100 for a bearer in
    /// 101, so progress leads through it. With 0 the bearer's zone is already behind the player and
    /// brings nothing.
    /// </summary>
    [Theory]
    [InlineData(-1, 1)]
    [InlineData(0, 0)]
    public void Who_is_carried_past_the_bearer_gets_the_relic(int lastZoneFromBearer, int relics)
    {
        Simulation.Start();
        Save.numAscensionsThisTranscension = 1;
        Save.highestFinishedZone = Save.highestFinishedZonePersist = 110;
        Save.highestFinishedZone = Controllers.itemsController.GetBonusItemZone() + lastZoneFromBearer;
        var hero = Controllers.heroesController.GetHero(2);
        (hero.level, hero.upgradeDamageMultiplier) = (1, 1e60);
        // The level and multiplier were set directly, so the hero's damage has to be recalculated
        // before the game is reopened.
        Controllers.heroesController.RecalculateDamageMultiplier(hero);
        Reopen(TimeSpan.FromHours(1));
        Assert.Equal(relics, Save.items.items.Count);
    }
}
