using BenchmarkDotNet.Attributes;
using Logic.Core;
using Logic.Gameplay;

namespace Logic.Benchmarks;

/// <summary>Heroes for whom no boss is too strong walk for a week, more than 100,000 zones.</summary>
[MemoryDiagnoser]
public class WeekAwayBenchmark : GameBenchmark
{
    protected override void Prepare()
    {
        var hero = Controllers.heroesController.GetHero(2);
        hero.level = 1;
        hero.upgradeDamageMultiplier = new BigNumber("1e50000");
        Controllers.heroesController.RecalculateDamageMultiplier(hero);
    }

    [Benchmark]
    public int Walk()
    {
        var save = Controllers.userDataController.GetUserDataModel();
        save.highestFinishedZone = save.lastPrimalLevelChecked = 0;
        return Controllers.timelapseController.DoTimelapse(7 * 24, true).zonesBeaten;
    }
}
