namespace Logic.Content;

/// <summary>A relic bonus raises the effect of one ancient; <c>scaling</c> is "linear", "quadratic" or "cubic".</summary>
public sealed class ItemBonusTypeData : Data
{
    public uint maxLevel;
    public uint ancientId;
    public string name = "";
    public string scaling = "";
    public string effectDescription = "";
    public string levelAmountFormula = "";
}
