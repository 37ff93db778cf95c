/*
 * Maps formula names from the content tables to functions of a level. With copies this shared map
 * and adds a model's own formulas, which FormulaicDataModel then finds by name and runs. The
 * formulas here ignore the parameter text; Number is there for those that must read figures out of
 * it.
 */
using System.Globalization;
using Logic.Core;

namespace Logic.Content;

/// <summary>
/// The formulas that the content tables may name for ancients, outsiders and relic bonuses alike. Case does not matter.
/// "...PartialSum" is the sum over the levels 1 to x of the formula without that ending.
/// </summary>
internal static class GeneralFormulas
{
    /// <summary>
    /// Percent5 nears 100 without passing it: level 1 gives 5, level 2 gives 9.75. Exponential
    /// gives 50 at level 1 and 125 at level 2. QuadraticPartialSum at level 3 gives 3 * 4 * 7 / 6 =
    /// 14, which is 1 + 4 + 9.
    /// </summary>
    private static readonly Dictionary<string, BNFormula> _all = new(StringComparer.OrdinalIgnoreCase)
    {
        ["one"] = (_, _) => 1,
        ["onepartialsum"] = (x, _) => x,
        ["Linear01"] = Times(0.01),
        ["Linear05"] = Times(0.05),
        ["Linear0_10"] = Times(0.1),
        ["Linear0_125"] = Times(0.125),
        ["Linear0_25"] = Times(0.25),
        ["Linear1"] = (x, _) => x,
        ["Linear2"] = Times(2),
        ["Linear3"] = Times(3),
        ["Linear5"] = Times(5),
        ["Linear10"] = Times(10),
        ["Linear11"] = Times(11),
        ["Linear12_5"] = Times(12.5),
        ["Linear15"] = Times(15),
        ["Linear20"] = Times(20),
        ["Linear25"] = Times(25),
        ["Linear30"] = Times(30),
        ["Linear35"] = Times(35),
        ["Linear40"] = Times(40),
        ["Linear45"] = Times(45),
        ["Linear50"] = Times(50),
        ["Linear75"] = Times(75),
        ["Linear100"] = Times(100),
        ["LinearEzPz"] = (x, _) => (x / 3).Ceiling(),
        ["Linear10th"] = (x, _) => (x * 0.1).Ceiling(),
        ["Percent5"] = (x, _) => (1 - new BigNumber(0.95).Pow(x.ToInt())) * 100,
        ["Exponential"] = (x, _) => (new BigNumber(1.5).Pow(x.ToInt()) - 1) * 100,
        ["ExponentialPartialSum"] = (x, _) => new BigNumber(2).Pow((x + 1).ToInt()) - 2,
        ["Cubic"] = (x, _) => x.Pow(3).Round(),
        ["Quadratic"] = (x, _) => x.Pow(2),
        ["QuadraticPartialSum"] = (x, _) => x * (x + 1) * (2 * x + 1) / 6,
        ["Polynomial1_5"] = (x, _) => (x * BigNumber.Sqrt(x)).Ceiling(),
        ["Polynomial1_5PartialSum"] = (x, _) => SumOfPolynomial1_5(x + 1),
    };

    /// <summary>The general formulas and some more; one of the same name is replaced.</summary>
    public static Dictionary<string, BNFormula> With(Dictionary<string, BNFormula> more)
    {
        // The copy keeps additions out of the shared map, and passing the comparer on keeps
        // lookups blind to case.
        var formulas = new Dictionary<string, BNFormula>(_all, _all.Comparer);
        foreach ((string id, var formula) in more)
            formulas[id] = formula;
        return formulas;
    }

    /// <summary>
    /// The invariant culture reads "0.5" alike on every machine; exponents are allowed, thousands
    /// separators are not, and text that is no number throws.
    /// </summary>
    public static double Number(ReadOnlySpan<char> text) =>
        double.Parse(text, NumberStyles.Float, CultureInfo.InvariantCulture);

    private static BNFormula Times(double factor) => (x, _) => x * factor;

    /// <summary>
    /// Estimates the sum in closed form, so the cost does not grow with the level. It expects the
    /// level plus one: level 4 arrives as 5, gives about 17.05 and is rounded up to 18.
    /// </summary>
    private static BigNumber SumOfPolynomial1_5(BigNumber y)
    {
        var root = BigNumber.Sqrt(y);
        var y1_5 = y * root;
        return (0.4 * y * y1_5 - 0.5 * y1_5 + 0.125 * root - 0.00052 / y1_5).Ceiling();
    }
}
