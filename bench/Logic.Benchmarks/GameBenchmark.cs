using BenchmarkDotNet.Attributes;
using Logic.Core;
using Simulation;

namespace Logic.Benchmarks;

/// <summary>Measures a running game, which <see cref="Prepare"/> brings to the point of interest.</summary>
public abstract class GameBenchmark
{
    private string _folder = "";

    [GlobalSetup]
    public void Start()
    {
        _folder = Directory.CreateTempSubdirectory("vellmoor-bench").FullName;
        Log.Write = _ => { };
        SimulatedGame.Create(1, _folder).Start();
        Prepare();
    }

    [GlobalCleanup]
    public void Clean() => Directory.Delete(_folder, recursive: true);

    protected abstract void Prepare();
}
