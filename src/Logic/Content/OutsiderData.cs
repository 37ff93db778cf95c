/*
 * Describes an outsider, whose cost and effect formulas are given by name. ContentTables loads
 * these rows without overrides.
 */
namespace Logic.Content;

/// <summary>A <c>maxLevel</c> of 0 means no limit.</summary>
public sealed class OutsiderData : Data
{
    public uint iconId;
    public double maxLevel;
    public string name = "";
    public string title = "";
    public string levelCostFormula = "";
    public string effectDescription = "";
    public string levelAmountFormula = "";
}
