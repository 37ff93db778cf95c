/*
 * Records when a simulated journey first reaches each hero, for drawing conclusions about its
 * pace. Write sets up a started game in a temporary folder, and Follow then plays the journey a
 * day at a time until the last hero is met or the days run out.
 */
using Logic.Core;
using Logic.Persistence;
using Simulation;

namespace Balance.LongRoad;

/// <summary>The days on which a journey met each hero, and how far it had come.</summary>
internal sealed class Chronicle
{
    public List<Entry> Heroes { get; } = [];
    public List<(double Day, double Zone)> Zones { get; } = [];

    public readonly record struct Entry(int Hero, double Day, int Zone, int Ascensions, int Transcensions);

    /// <param name="longestDays">Whoever has not met the last hero by then is stuck.</param>
    public static Chronicle Write(int longestDays)
    {
        string folder = Directory.CreateTempSubdirectory("vellmoor-balance").FullName;
        try
        {
            Log.Write = _ => { };
            // The journey's constructor reads heroes and monsters from the game's static
            // controllers, so a game has to be started before it.
            SimulatedGame.Create(1, folder).Start();
            return Follow(new Journey(), StaticData.GetCount<HeroData>(), longestDays);
        }
        finally
        {
            Directory.Delete(folder, recursive: true);
        }
    }

    private static Chronicle Follow(Journey journey, int lastHero, int longestDays)
    {
        var chronicle = new Chronicle();
        // A team that has hired nobody already has hero 1 in reach, so the entries begin with hero
        // 2.
        int met = 1;
        while (met < lastHero && journey.Days < longestDays)
        {
            journey.PlayDay();
            chronicle.Zones.Add((journey.Days, journey.HighestZoneEver));
            // A day can bring several heroes. Going from 5 to 8 adds entries for 6, 7 and 8, all
            // with the figures of that day's end.
            while (met < journey.NewestHero)
            {
                met++;
                chronicle.Heroes.Add(new Entry(
                    met, journey.Days, journey.HighestZoneEver, journey.Ascensions, journey.Transcensions));
            }
        }
        return chronicle;
    }
}
