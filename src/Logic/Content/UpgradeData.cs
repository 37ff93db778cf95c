namespace Logic.Content;

/// <summary><c>attribute</c> is the price tier, 1 to 7.</summary>
public sealed class UpgradeData : Data
{
    /// <summary>The upgrade that stands for ascending; it is never bought.</summary>
    public const uint ASCENSION_ID = 106;

    /// <summary>The upgrade that stands for transcending; it is never bought.</summary>
    public const uint ASCENSION2_ID = 132;

    public string name = "";
    public string description = "";
    public uint heroLevelRequired;
    public bool isPercentage;
    public uint displayOrder;
    public uint amount;
    public uint iconId;
    public uint heroId;
    public string upgradeFunction = "";
    public string upgradeParams = "";
    public byte attribute;
    public uint upgradeRequired;
}
