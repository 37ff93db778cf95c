using BenchmarkDotNet.Attributes;
using Logic.Core;
using Logic.Gameplay;
using Logic.Persistence;
using Simulation;

namespace Logic.Benchmarks;

/// <summary>Heroes for whom no boss is too strong walk for a week, more than 100,000 zones.</summary>
[MemoryDiagnoser]
public class WeekAwayBenchmark
{
    private string _folder = "";

    [GlobalSetup]
    public void Start()
    {
        _folder = Directory.CreateTempSubdirectory("vellmoor-bench").FullName;
        Log.Write = _ => { };
        SimulatedGame.Create(1, _folder).Start();
        HeroModel hero = Controllers.heroesController.GetHero(2);
        hero.level = 1;
        hero.upgradeDamageMultiplier = new BigNumber("1e50000");
        Controllers.heroesController.RecalculateDamageMultiplier(hero);
    }

    [GlobalCleanup]
    public void Clean() => Directory.Delete(_folder, recursive: true);

    [Benchmark]
    public int Walk()
    {
        UserDataModel save = Controllers.userDataController.GetUserDataModel();
        save.highestFinishedZone = save.lastPrimalLevelChecked = 0;
        return Controllers.timelapseController.DoTimelapse(7 * 24, true).zonesBeaten;
    }
}
