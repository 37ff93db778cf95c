/*
 * Joins a relic bonus's id to its content record and to the formulas that the record may name.
 * Properties look the record up on each read, so changing the id changes them all at once. Calc,
 * inherited from FormulaicDataModel, runs a formula from the shared map below.
 */
using Logic.Core;

namespace Logic.Content;

/// <summary>A kind of relic bonus. Without a record it has no effect.</summary>
public sealed class ItemBonusTypeModel : FormulaicDataModel
{
    private static readonly Dictionary<string, BNFormula> _formulas = GeneralFormulas.With(new()
    {
        ["LumirenRewards"] = (x, _) => SharedLevelTables.PrimalSouls(x),
        ["QuadraticLumiren"] = (x, _) => SharedLevelTables.PrimalSoulsCost(x),
        ["IdleValue"] = (x, _) => SharedLevelTables.Idle(x < 100 ? x.ToInt() : x),
        ["AscentGoldAmount"] = (x, _) => AscentGold(x),
    });

    public uint id;

    public uint maxLevel => data?.maxLevel ?? 0;
    public uint ancientId => data?.ancientId ?? 0;
    public string? name => data?.name;
    public string? scaling => data?.scaling;
    public string? effectDescription => data?.effectDescription;
    public string? levelAmountFormula => data?.levelAmountFormula;

    private protected override Dictionary<string, BNFormula> formulas => _formulas;

    /// <summary>
    /// Null for an unknown id, which turns the properties above into 0 or null.
    /// </summary>
    private ItemBonusTypeData? data => StaticData.GetData<ItemBonusTypeData>(id);

    /// <summary>
    /// Reads the table up to level 11, with negative levels counted as 0, then adds 400000000 a
    /// level: level 13 gives 1600000000.
    /// </summary>
    private static BigNumber AscentGold(BigNumber level)
    {
        int[] values = SharedLevelTables.ASCENT_GOLD_VALUES;
        return level <= 11 ? values[Math.Max(0, level.ToInt())] : values[^1] + 400000000 * (level - 11);
    }
}
