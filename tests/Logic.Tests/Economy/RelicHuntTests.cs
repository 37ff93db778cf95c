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
        Save.highestFinishedZone = Save.highestFinishedZonePersist = 110;
        Controllers.userDataController.SetInstaClickKill();

        int zone = Controllers.itemsController.GetBonusItemZone();
        List<int> zonesWithBearer = [];
        for (int height = 96; height <= 104; height++)
        {
            ZoneEvents.ZoneSelected(height);
            Frame(1);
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
}
