/*
 * Times writing and reading a very large save. Start installs a file platform on a temporary
 * folder, loads the tables, fills a model with a long history and hands it to the controllers,
 * from which the save text is taken. Save then writes the current state, and Read imports the text
 * kept from Start. Stop removes the folder.
 */
using BenchmarkDotNet.Attributes;
using Logic.Content;
using Logic.Core;
using Logic.Gameplay;
using Logic.Machine;
using Logic.Saves;

namespace Logic.Benchmarks;

/// <summary>The save of somebody who has played for years; the frame waits while it is written.</summary>
[MemoryDiagnoser, MinColumn]
public class SaveBenchmark
{
    /// <summary>
    /// Together with the next constant this makes 100 × 100 = 10,000 ascensions in the save.
    /// </summary>
    private const uint Transcensions = 100;
    private const uint AscensionsOfEach = 100;

    private readonly string _folder = Directory.CreateTempSubdirectory("vellmoor").FullName;
    private string _text = "";

    [GlobalSetup]
    public void Start()
    {
        Log.Write = _ => { };
        Platform.Install(new FileBridge(new LaunchArguments("--data", _folder), new HostServices()));
        ContentTables.Load();
        ServerTimeKeeper.synchronize(null, "", 0, useLocal: true, null, 0);
        var save = new UserDataModel();
        // A fixed seed, so that each run has the same history and a save of comparable size.
        var random = new System.Random(1);
        for (uint id = 1; id <= Transcensions; id++)
            save.stats.transcensions[id] = CreateTranscension(id, random);
        Controllers.Init(save, true, false);
        // Taken once, after Init has received the model, so that Read times the import alone.
        _text = SaveManager.GetSaveData();
    }

    [GlobalCleanup]
    public void Stop() => Directory.Delete(_folder, recursive: true);

    [Benchmark]
    public SaveDataResult Save() => SaveManager.Save(false);

    [Benchmark]
    public UserDataModel? Read() => SaveManager.Import(_text);

    private static TranscensionModel CreateTranscension(uint id, System.Random random)
    {
        var transcension = new TranscensionModel { id = id, numAscensions = AscensionsOfEach, heroSoulsGained = Amount(random) };
        for (uint ascension = 1; ascension <= AscensionsOfEach; ascension++)
        {
            // The end is derived from this start by adding a number that is not negative, so no
            // ascension ends before it begins.
            long start = random.NextInt64(1_600_000_000_000, 1_700_000_000_000);
            transcension.ascensions[ascension] = new AscensionModel
            {
                id = ascension,
                transcensionId = id,
                highestZoneEver = random.Next(100_000),
                startTime = start,
                endTime = start + random.Next(10_000_000),
                heroSoulsStart = Amount(random),
                heroSoulsEnd = Amount(random),
            };
        }
        return transcension;
    }

    /// <summary>
    /// A decimal text with 14 places, an "e" and an exponent from 0 to 4999, such as
    /// 3.50000000000000e1200.
    /// </summary>
    private static string Amount(System.Random random) => $"{1 + 9 * random.NextDouble():F14}e{random.Next(5000)}";
}
