using BenchmarkDotNet.Attributes;
using Logic.Content;
using Logic.Core;
using Logic.Economy;
using Logic.Gameplay;

namespace Logic.Benchmarks;

/// <summary>
/// One frame with one logic step, late in the game: 50 heroes hired, all ancients summoned, autoclickers on monster and
/// heroes, relics equipped, five mercenaries out.
/// </summary>
[MemoryDiagnoser]
public class LogicStepBenchmark : GameBenchmark
{
    protected override void Prepare()
    {
        Controllers.heroSoulsController.AddSouls(1e12, true, true);
        Controllers.ancientsController.PurchaseAllRemainingAncients();
        foreach (uint ancient in StaticData.GetAllIDs<AncientData>().Where(Controllers.ancientsController.Has))
            Controllers.ancientsController.UpgradeAncientNumTimes(Controllers.ancientsController.GetAncient(ancient), 10);

        Controllers.goldController.SetGold(new BigNumber("1e30000"));
        foreach (var hero in Controllers.heroesController.GetHeroesArray().Take(50))
            Controllers.heroesController.LevelUpHero(hero, 100);
        // From now on the heroes' autoclickers find nothing that they can pay.
        Controllers.goldController.SetGold(0);

        Game.Instance.UpdateZoneReady(true);
        Game.Instance.Update(1);
        // A monster that outlives the measurement.
        var monster = Game.Instance.currentMonster;
        monster.curLife = monster.curMaxLife = new BigNumber("1e100000");

        var autoclickers = Controllers.autoClickController;
        autoclickers.AddAutoclickers(56);
        autoclickers.AddAutoclickerToMonster(Game.Instance.currentZone, 5);
        for (uint hero = 1; hero <= 50; hero++)
            autoclickers.AddAutoclickerToHero(hero);
        autoclickers.AddAutoclickerToHeroUpgradesPurchaseButton();

        Controllers.userDataController.GetUserDataModel().numAscensionsThisTranscension = 1;
        Controllers.itemsController.BuyAscensionItems(4, false);
        for (int i = 0; i < MercenaryController.MAX_MERCENARIES; i++)
        {
            var mercenary = Controllers.mercenaryController.HireMercenary();
            Controllers.mercenaryController.StartQuest(mercenary, Controllers.mercenaryController.GetAvailableQuests()[^1]);
        }
    }

    [Benchmark]
    public void Step()
    {
        // The save comes every thirty seconds and has its own benchmark.
        GameEvents.GameSaved();
        Game.Instance.Update(0.04f);
    }
}
