/*
 * The level of one outsider and the formulas that turn it into a bonus, with the last bonus cached
 * outside the save.
 */
using Logic.Content;
using Logic.Core;

namespace Logic.Saves;

public sealed class OutsiderModel : FormulaicDataModel
{
    /// <summary>
    /// The one formula added to the general ones grows with the square: level 3 gives 9 * 1000 =
    /// 9000.
    /// </summary>
    private static readonly Dictionary<string, BNFormula> _formulas = GeneralFormulas.With(new()
    {
        ["RovedidValue"] = (x, _) => x.Pow(2) * 1000,
    });

    [Saved] public uint id;
    [Saved] public uint uid;
    [Saved] public double level;
    [Saved] public double spentAncientSouls;

    /// <summary>The bonus at <see cref="cachedLevel"/>: every hero's damage asks for it.</summary>
    public BigNumber cachedBonus;

    /// <summary>
    /// No level is -1, so the first request can't match an empty cache.
    /// </summary>
    public double cachedLevel = -1;

    private protected override Dictionary<string, BNFormula> formulas => _formulas;
}
