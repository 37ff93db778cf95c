using System.Collections.Concurrent;
using System.Diagnostics;
using System.Globalization;
using Logic.Content;

namespace Balance;

/// <summary>
/// Plays two months without each single ancient and outsider, in processes of their own. Whoever gets further without
/// one has bought it for nothing.
/// </summary>
internal static class Trials
{
    /// <summary>Luck alone makes about so much of a difference.</summary>
    private const double Luck = 0.03;

    private static readonly int[] _seeds = [1, 2, 3];

    public static Aim Run()
    {
        double standard = PlayAll("");
        string[] trials =
        [
            .. StaticData.GetAllData<AncientData>().Where(ancient => !ancient.nonTranscendent).Select(ancient => $"--without-ancient {ancient.id}"),
            .. StaticData.GetAllIDs<OutsiderData>().Select(id => $"--without-outsider {id}"),
        ];
        var useless = new ConcurrentBag<string>();
        Parallel.ForEach(trials, new ParallelOptions { MaxDegreeOfParallelism = Environment.ProcessorCount }, trial =>
        {
            double change = PlayAll(trial) / standard - 1;
            Console.WriteLine($"{trial,-24} {change,8:+0.0 %;-0.0 %}");
            if (change >= Luck)
                useless.Add(trial[2..]);
        });
        return new("purchases that don't pay off in two months", "none",
            useless.IsEmpty ? "none" : $"better {string.Join(", ", useless)}", useless.IsEmpty);
    }

    /// <summary>How far a player comes, taken over all days so that one lucky evening doesn't decide.</summary>
    public static double GetScore(Diary diary) => diary.Days.Average(day => Math.Log(1 + day.Zone));

    private static double PlayAll(string options) => _seeds.Average(seed => Play($"--score --seed {seed} {options}"));

    private static double Play(string options)
    {
        var start = new ProcessStartInfo(Environment.ProcessPath!, options) { RedirectStandardOutput = true };
        using var process = Process.Start(start)!;
        string score = process.StandardOutput.ReadToEnd();
        process.WaitForExit();
        return double.Parse(score, CultureInfo.InvariantCulture);
    }
}
