using BenchmarkDotNet.Attributes;
using Logic.Persistence;

namespace Logic.Benchmarks;

/// <summary>
/// The game saves every 30 seconds between two frames, so the text of a player's longest history must be ready within
/// 16 ms.
/// </summary>
[MemoryDiagnoser]
public class SaveBenchmark
{
    private UserDataModel _save = null!;
    private string _json = "";

    [GlobalSetup]
    public void Setup()
    {
        Platform.Install(new FileBridge(new LaunchArguments(), new HostServices()));
        ServerTimeKeeper.synchronize(null, "", 1_767_225_600_000, useLocal: false, null, 0);
        ContentTables.Load();

        _save = new UserDataModel();
        for (uint id = 1; id <= 100; id++)
            _save.stats.transcensions[id] = MakeTranscension(id);
        _json = _save.ToJsonString();
    }

    [Benchmark]
    public string Write() => _save.ToJsonString();

    [Benchmark]
    public UserDataModel Read()
    {
        var save = new UserDataModel();
        save.SetValuesFromJsonString(_json, false);
        return save;
    }

    private static TranscensionModel MakeTranscension(uint id)
    {
        var transcension = new TranscensionModel { id = id, numAscensions = 100, heroSoulsGained = "1.23456789012345e300" };
        for (uint ascension = 1; ascension <= 100; ascension++)
        {
            transcension.ascensions[ascension] = new AscensionModel
            {
                id = ascension,
                transcensionId = id,
                highestZoneEver = 12345,
                startTime = 1_767_225_600_000,
                endTime = 1_767_225_700_000,
                heroSoulsStart = "1.23456789012345e300",
                heroSoulsEnd = "1.23456789012345e301",
            };
        }
        return transcension;
    }
}
