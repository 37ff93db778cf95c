namespace Logic.Content;

/// <summary>A <c>nonTranscendent</c> ancient is retired: nobody can summon it any more.</summary>
public sealed class AncientData : Data
{
    public int iconId;
    public double maxLevel;
    public bool nonTranscendent;
    public string name = "";
    public string paramName = "";
    public string flavorText = "";
    public string itemSuffix = "";
    public string levelCostParams = "";
    public string levelCostFormula = "";
    public string levelAmountParams = "";
    public string effectDescription = "";
    public string levelAmountFormula = "";
}
