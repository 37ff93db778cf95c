/*
 * Exercises the history of runs that the statistics controller keeps in the save: its first
 * records, its upper limit, its printed report and what is taken from it on loading. Play builds
 * the controllers over a save and returns that same save, so the tests change it, call the
 * controller and read the outcome from it. Stats looks the controller up at each use and therefore
 * needs a Play before it.
 */
using Logic.Core;
using Logic.Gameplay;
using Logic.Saves;

namespace Logic.Tests.Gameplay;

public sealed class StatsTests : LogicTest
{
    private static StatsController Stats => Controllers.statsController;

    [Fact]
    public void A_new_save_opens_its_first_records()
    {
        var history = Play(new()).stats;
        Assert.Equal([0u], history.transcensions.Keys);
        Assert.Equal([0u], history.transcensions[0].ascensions.Keys);
        Assert.Equal(TestBridge.StartTime, history.currentAscension!.startTime);
    }

    [Fact]
    public void The_oldest_runs_are_forgotten()
    {
        var save = Play(new());
        for (int run = 0; run < 150; run++)
        {
            // Raised before the call so that each run has a number of its own. The first record is
            // 0, so 150 runs more make 0 to 150; of these the newest 100 stay, 51 to 150.
            save.numWorldResets++;
            Stats.StartNewAscension(save);
        }
        Assert.Equal((100, 51u), Describe(save.stats.currentTranscension!.ascensions));

        for (int run = 0; run < 150; run++)
        {
            save.numberOfTranscensions++;
            Stats.StartNewTranscension(save);
        }
        Assert.Equal((100, 51u), Describe(save.stats.transcensions));
    }

    [Fact]
    public void A_run_goes_on_after_a_reload()
    {
        Play(new());
        var save = Play(SaveManager.Import(SaveManager.GetSaveData())!);
        Machine.Milliseconds += 65_000;
        save.highestFinishedZone = 12;
        save.heroSouls = 30;
        Stats.UpdateStats();

        string log = "";
        // Keeps only the last message, so the report has to arrive as one text.
        Log.Write = text => log = $"{text}";
        Stats.ShowStats();
        Assert.Equal(
            """
            ---------------------
            [[[transcension #]]] 0
            duration 01:05
            hze 0
            hs gained 30
            <<<<ascension #>>> 0
            duration 01:05
            hze 12
            hs start 0
            hs end 30
            hs gained 30
            """,
            log);
    }

    [Fact]
    public void Lost_zone_records_come_from_the_history()
    {
        var save = Play(new()
        {
            transcendent = true,
            latestBuildLoaded = BuildInfo.BUILD,
            stats = new()
            {
                currentTranscension = new() { id = 3, startTime = 5 },
                currentAscension = new() { startTime = 5, heroSoulsEnd = "" },
                transcensions = new()
                {
                    [1] = new() { startTime = 2, highestZoneEver = 900 },
                    [2] = new() { startTime = 1, highestZoneEver = 400 },
                },
            },
        });
        // The record with the higher key began earlier, so going by the keys instead of the start
        // times would swap 400 and 900.
        Assert.Equal((400, 900), (save.pretranscendentHighestFinishedZone, save.transcendentHighestFinishedZone));
        Assert.Equal("0", save.stats.currentAscension!.heroSoulsEnd);
    }

    /// <summary>
    /// The lowest key shows which end was cut off. Min throws if there are no records.
    /// </summary>
    private static (int, uint) Describe<T>(Dictionary<uint, T> records) => (records.Count, records.Keys.Min());
}
