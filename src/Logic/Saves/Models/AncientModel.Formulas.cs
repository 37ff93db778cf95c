/*
 * Turns the level of an ancient into an amount or a price through formulas looked up by name. The
 * shared table joins the general formulas with those of the ancients, and GetFormula puts one more
 * in front that needs the ancient itself. Several entries ask Controllers.outsidersController for
 * a bonus when they run, so that controller must exist by then and a result can change while the
 * level stays the same.
 */
using Logic.Content;
using Logic.Core;
using Logic.Gameplay;

namespace Logic.Saves;

public sealed partial class AncientModel
{
    /// <summary>
    /// GulpsoulValue takes the larger of two prices, which meet at level 121, where both are 1331:
    /// level 100 costs 1100 (against 1000), level 144 costs 1728 (against 1584). AscendGoldAmount
    /// clamps the level to 0 to 11 before the cast, so level 15 reads entry 11.
    /// </summary>
    private static readonly Dictionary<string, BNFormula> _formulas = GeneralFormulas.With(new()
    {
        ["Linear"] = (x, p) => x * GeneralFormulas.Number(p),
        ["Exponential"] = (x, p) => Math.Pow(GeneralFormulas.Number(p), x.ToDouble()),
        ["LumirenRewards"] = (x, _) => SharedLevelTables.PrimalSouls(x),
        ["QuadraticLumiren"] = (x, _) => SharedLevelTables.PrimalSoulsCost(x),
        ["IdleValue"] = (x, _) => Raise(SharedLevelTables.Idle(x), Controllers.outsidersController.GetIdleBonus()),
        // A level costs a soul, which raises the damage by ten percent as long as the player keeps it.
        ["GulpsoulValue"] = (x, _) => BigNumber.Max(11 * x, (x * BigNumber.Sqrt(x)).Ceiling()),
        ["RestwhistleValue"] = (x, _) => Raise(10 * x, Controllers.outsidersController.GetIdleBonus()),
        ["AscendGoldAmount"] = (x, _) => SharedLevelTables.ASCENT_GOLD_VALUES[(int)Math.Clamp(x.ToDouble(), 0, 11)],
        ["AscendGoldCost"] = (x, _) => x,
        ["DiminishingReturns"] = DiminishingReturns,
        ["FewfolkValue"] = (x, p) => Raise(DiminishingReturns(x, p), Controllers.outsidersController.GetFewfolkBonus()),
        ["OldroarValue"] = (x, p) => Raise(DiminishingReturns(x, p), Controllers.outsidersController.GetOldroarBonus()),
        ["MeekmakerValue"] = (x, p) => Raise(DiminishingReturns(x, p), Controllers.outsidersController.GetMeekmakerBonus()),
        ["TarryglassValue"] = (x, p) => Raise(DiminishingReturns(x, p), Controllers.outsidersController.GetTarryglassBonus()),
        ["ChestwinValue"] = (x, p) => Raise(DiminishingReturns(x, p), Controllers.outsidersController.GetChestwinBonus()),
    });

    private protected override Dictionary<string, BNFormula> formulas => _formulas;

    /// <summary>
    /// This formula can't stand in the static table, because it reads levelCostParams of this
    /// ancient when it runs and ignores the parameters passed to it. It is the sum 1 + 2 + ... + x
    /// times the number: level 4 with "2" gives 4 * 5 * 0.5 * 2 = 20.
    /// </summary>
    public override BNFormula? GetFormula(string formulaId) =>
        formulaId.Equals("LinearPartialSum", StringComparison.OrdinalIgnoreCase)
            ? (x, _) => x * (x + 1) * 0.5 * GeneralFormulas.Number(levelCostParams)
            : base.GetFormula(formulaId);

    /// <summary>The parameters "a,b" give a (1 - e^(b x)): the effect nears a, however high the level.</summary>
    private static BigNumber DiminishingReturns(BigNumber x, string parameters)
    {
        // Splits at the first comma; what follows it must be one number.
        int comma = parameters.IndexOf(',');
        if (comma < 0)
            throw new FormatException($"'{parameters}' must be two numbers with a comma between them.");
        double limit = GeneralFormulas.Number(parameters.AsSpan(0, comma));
        double pace = GeneralFormulas.Number(parameters.AsSpan(comma + 1));
        // The pace has to be negative for the value to near the limit. With "25,-0.01", level 100
        // gives 25 * (1 - e^-1), about 15.8, and level 0 gives 0.
        return limit * (1 - Math.Exp(pace * x.ToDouble()));
    }

    private static BigNumber Raise(BigNumber value, BigNumber percent) => value * percent.PercentIncreaseToMultiplier();
}
