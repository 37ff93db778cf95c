namespace Logic.Content;

/// <summary>Base values are numbers written as texts, since some exceed a double.</summary>
public sealed class HeroData : Data
{
    public uint assetId;
    public string name = "";
    public string description = "";
    public string baseAttack = "";
    public string baseClickDamage = "";
    public string baseCost = "";
    public string costFormula = "";
    public string attackFormula = "";
    public string goldPerSecondFormula = "";
    public string clickDamageFormula = "";
    public string baseGoldPerSecond = "";
}
