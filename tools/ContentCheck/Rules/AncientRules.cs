/*
 * Checks ancients and outsiders: that the ids the game asks for exist, that texts show the amount,
 * and that the named formulas give usable values. The public Check tests each table as a whole and
 * hands each record to the private overload for its type. Those overloads first look up the
 * formulas through a model of the game and calculate with them only if they were found. Amounts of
 * ancients are sampled at a few levels, not proven for all.
 */
using Logic.Content;
using Logic.Core;
using Logic.Saves;

namespace ContentCheck.Rules;

/// <summary>What souls buy. Each effect has its fixed id; its formulas must exist and stay in bounds.</summary>
internal static class AncientRules
{
    // The price list of summons has no more.
    private const int MostAncients = 34;

    /// <summary>Ancients that take a percentage off something: at 100 nothing would be left.</summary>
    private static readonly uint[] _reductions = [11, 20];

    /// <summary>A boss has the life of ten monsters, and this ancient takes some of these ten away.</summary>
    private const uint BossLife = 18;

    /// <summary>
    /// Sample levels from the first to a million; a formula that fails only between or beyond them
    /// is not noticed.
    /// </summary>
    private static readonly double[] _levels = [1, 10, 1000, 1e6];

    public static void Check(Findings findings)
    {
        var ancients = StaticData.GetAllData<AncientData>();
        foreach (uint id in ContentRules.Range(3, 32))
            findings.Require(StaticData.Exists<AncientData>(id), "ancients", id, "the game asks for the effect of this ancient; add it.");
        // Only ancients that are not nonTranscendent count here: 8 are too few, 9 to 34 pass.
        findings.Require(ancients.Count(ancient => !ancient.nonTranscendent) is > 8 and <= MostAncients, "StaticData/ancients.json",
            $"between 9 and {MostAncients} ancients can be summoned; the others are nonTranscendent.");
        findings.Require(StaticData.GetData<AncientData>(16)?.name == "Gulpsoul", "ancients", 16, "a text of the game calls this one Gulpsoul.");
        foreach (var ancient in ancients)
            Check(findings, ancient);

        foreach (uint id in ContentRules.Range(1, 10))
            findings.Require(StaticData.Exists<OutsiderData>(id), "outsiders", id, "the game asks for the effect of this outsider; add it.");
        foreach (var outsider in StaticData.GetAllData<OutsiderData>())
            Check(findings, outsider);
    }

    private static void Check(Findings findings, AncientData ancient)
    {
        void Require(bool isRight, string advice) => findings.Require(isRight, "ancients", ancient.id, advice);

        Require(ancient.name.Length > 0 && ancient.flavorText.Length > 0, "name and flavorText must not be empty.");
        // Only the text before the first space is searched: "+%1% Gold" passes, "Gold +%1%"
        // doesn't.
        Require(ancient.effectDescription.Split(' ')[0].Contains("%1"), "effectDescription must begin with the amount, as in \"+%1% Gold\".");
        // A percent sign right after the placeholder would present the tenths as percent.
        Require(ancient.id != BossLife || !ancient.effectDescription.Contains("%1%"), "its amount is tenths of a boss's life, not percent.");

        // The model carries only the id; formulas and their parameters are handed to it from the
        // record.
        var model = new AncientModel { id = ancient.id };
        // The cost is looked up by the name of its sum: Linear needs a formula called
        // LinearPartialSum. A cost formula without such a sum therefore counts as missing.
        bool hasFormulas = model.GetFormula(ancient.levelAmountFormula) != null
            && model.GetFormula(ancient.levelCostFormula + "PartialSum") != null;
        Require(hasFormulas, $"there is no amount formula \"{ancient.levelAmountFormula}\" or no sum of the cost formula "
            + $"\"{ancient.levelCostFormula}\"; costs can be one, Linear, Polynomial1_5, Quadratic and Exponential.");
        // The rules below calculate with the amount formula, so they can't run without it.
        if (!hasFormulas)
            return;

        Require(ancient.levelCostFormula != "Exponential" || ancient.levelCostParams == "2", "an Exponential cost needs the levelCostParams 2.");
        BigNumber GetAmount(double level) => model.Calc(level, ancient.levelAmountFormula, ancient.levelAmountParams);
        Require(GetAmount(0) == 0, "without a level the effect must be 0.");
        Require(_levels.All(level => GetAmount(level) > 0), "every level must have an effect above 0.");
        // Holds for the two reductions only. An amount of 99.9 passes at a sampled level, 100 is a
        // fault.
        Require(!_reductions.Contains(ancient.id) || _levels.All(level => GetAmount(level) < 100), "the effect must stay below 100 at any level.");
    }

    private static void Check(Findings findings, OutsiderData outsider)
    {
        void Require(bool isRight, string advice) => findings.Require(isRight, "outsiders", outsider.id, advice);

        Require(outsider.name.Length > 0 && outsider.title.Length > 0, "name and title must not be empty.");
        Require(outsider.effectDescription.Contains("%1"), "effectDescription must hold the amount as %1.");

        var model = new OutsiderModel { id = outsider.id };
        // Unlike for ancients, the cost formula is looked up by its plain name, without a sum.
        bool hasFormulas = model.GetFormula(outsider.levelAmountFormula) != null && model.GetFormula(outsider.levelCostFormula) != null;
        Require(hasFormulas, $"there is no formula \"{outsider.levelAmountFormula}\" or \"{outsider.levelCostFormula}\" for outsiders.");
        if (!hasFormulas)
            return;

        Require(model.Calc(1, outsider.levelCostFormula, "0") > 0, "the first level must cost something, or it can't be bought.");
        const uint cheaperAncients = 2;
        // Other outsiders pass at once. For this one a maxLevel of 0 fails before anything is
        // calculated; otherwise the discount is tested at maxLevel itself.
        Require(outsider.id != cheaperAncients || outsider.maxLevel > 0 && model.Calc(outsider.maxLevel, outsider.levelAmountFormula, "0") < 100,
            "needs a maxLevel at which the discount is below 100 %.");
    }
}
