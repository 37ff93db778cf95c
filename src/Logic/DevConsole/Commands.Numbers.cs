/*
 * Registers commands that exercise BigNumber arithmetic, number shortening, weighted random choice
 * and the text tables. The health tests build a total by repeated addition and pass it to
 * CompareHealth, which works out the same total by multiplication and prints both. The rest stand
 * alone, and their output is meant to be read by eye.
 */
using System.Globalization;
using Logic.Core;
using Logic.Texts;

namespace Logic.DevConsole;

public static partial class Commands
{
    private static void AddNumbers()
    {
        Add("Health", Health);
        Add("Health2", TestHealth2);
        Add("Shorten", () => Print(NumericFuncs.ShortenForRaidDamageScore(1000000.146246)));
        // 10^5453 is far beyond the largest double, about 1.8e308, so Math.Pow returns infinity
        // here.
        Add("testPow", () => Print("Value: " + Math.Pow(10, 5453).ToString(CultureInfo.InvariantCulture)));
        // The result is near 10^523, which a BigNumber has to hold where a double would overflow.
        Add("calculate", () => Log.Write(new BigNumber(4.3).Pow(826)));
        Add("testProb", TestProb);
        Add("langDupes", FindLangDupes);
        Add("loadTranslation", LoadTranslation);
    }

    private static void Health()
    {
        for (int clicks = 518; clicks <= 530; clicks++)
            TestHealth(clicks);
    }

    private static void TestHealth2()
    {
        BigNumber total = 0;
        for (int i = 0; i < 530; i++)
        {
            total += 10;
            // Prints only the last steps, i = 451 to 529. The addition comes first, so the total
            // stands for i + 1 clicks: 4520 at i = 451.
            if (i > 450)
                Print($"i={i}, total = {total}");
        }
        CompareHealth(530, total);
    }

    /// <summary>Many additions and one multiplication must agree.</summary>
    private static void TestHealth(int clicks)
    {
        BigNumber total = 0;
        for (int i = 0; i < clicks; i++)
            total += 10;
        CompareHealth(clicks, total);
    }

    private static void CompareHealth(int clicks, BigNumber totalA)
    {
        // Must equal the 10 that the callers add per click, or the totals cannot match. For 518
        // clicks both should be 5180; if the additions lose digits and fall short, the result
        // prints False.
        BigNumber damage = 10;
        var totalB = damage * clicks;
        Print(new string('-', 30));
        Print($"total clicks = {clicks}");
        Print($"dmg = {damage}");
        Print($"totalA = {totalA}");
        Print($"totalB = {totalB}");
        Print($"totalA (shortened) = {NumericFuncs.Shorten(totalA)}");
        Print($"totalB (shortened) = {NumericFuncs.Shorten(totalB)}");
        Print($"Result = {totalA >= totalB}");
    }

    /// <summary>How many draws it takes to see each of 25 equally likely things.</summary>
    private static void TestProb()
    {
        const int Kinds = 25;
        // Seeded once, outside the loop, so the 100 trials share one generator and do not each
        // restart the same sequence.
        var random = new Random { seed = Rnd.ToUnisgnedInteger(0, 99999) };
        // Equal weights of 10 out of 250 give each kind a 4% chance.
        var weights = Enumerable.Range(1, Kinds).ToDictionary(kind => kind, _ => 10u);
        for (int trial = 0; trial < 100; trial++)
        {
            var seen = new HashSet<int>();
            // draw counts from 0, so a printed 24 means 25 draws, the least possible. A trial that
            // has not seen all kinds within 999 draws prints nothing.
            for (int draw = 0; draw < 999 && seen.Count < Kinds; draw++)
            {
                seen.Add(random.WeightedChoice(weights));
                if (seen.Count == Kinds)
                    Print($"got all: {draw}");
            }
        }
    }

    private static void FindLangDupes()
    {
        // Whitespace is shown as underscores, so texts that differ only in leading or trailing
        // blanks can be told apart.
        foreach (var group in GameText.FindLazyDupes().Values)
            foreach (string text in group)
                Print(string.Concat(text.Select(letter => char.IsWhiteSpace(letter) ? '_' : letter)));
    }

    private static void LoadTranslation()
    {
        Localizer.LoadJSONTranslation("fr_FR");
        Print("Translations loaded!");
    }
}
