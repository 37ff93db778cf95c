/*
 * Checks that the mercenaries' two name lists are complete and free of repeats.
 */
using Logic.Economy;

namespace ContentCheck.Rules;

internal static class MercenaryRules
{
    private const int Names = 100;

    public static void Check(Findings findings)
    {
        foreach (var names in (Dictionary<int, string>[])[MercenaryNames.maleNames, MercenaryNames.femaleNames])
        {
            // Keys must run from 1 to 100 in this order; a gap fails even with 100 names.
            findings.Require(names.Keys.SequenceEqual(Enumerable.Range(1, Names)), "../src/Logic/Economy/Mercenaries/MercenaryNames.cs",
                $"there are {names.Count} names for men or women; there must be {Names} of each.");
        }
        // The union drops repeats within and across both lists.
        findings.Require(MercenaryNames.maleNames.Values.Union(MercenaryNames.femaleNames.Values).Count() == 2 * Names,
            "../src/Logic/Economy/Mercenaries/MercenaryNames.cs", "a name is there twice; give each mercenary another one.");
    }
}
