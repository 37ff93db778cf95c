namespace Logic.Content;

/// <summary>An item of the ruby shop.</summary>
public sealed class PremiumItemData : Data
{
    public int mobileDisplayOrder;
    public uint cost;
    public string name = "";
    public string internalName = "";
    public string mobileName = "";
    public string description = "";
}
