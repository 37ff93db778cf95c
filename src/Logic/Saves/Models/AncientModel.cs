/*
 * The saved state of one ancient, with its fixed properties read from StaticData by id rather than
 * stored in the save. The id must therefore be set before any of those properties is read.
 */
using Logic.Content;
using Logic.Core;

namespace Logic.Saves;

public sealed partial class AncientModel : FormulaicDataModel
{
    [Saved] public uint id;
    [Saved] public uint uid;
    [Saved] public bool locked = true;
    [Saved] public long purchaseTime;
    [Saved] public BigNumber level;
    [Saved] public BigNumber spentHeroSouls;

    public BigNumber cachedAncientValue;
    /// <summary>
    /// Neither cache field is saved. The start at -1 matches no real level, so a fresh cache can't
    /// pass for one of level 0.
    /// </summary>
    public BigNumber cachedAncientEffectiveLevel = -1;

    public int iconId => data.iconId;
    public bool nonTranscendent => data.nonTranscendent;
    public string name => data.name;
    public string paramName => data.paramName;
    public string flavorText => data.flavorText;
    public string levelCostParams => data.levelCostParams;
    public string levelCostFormula => data.levelCostFormula;
    public string effectDescription => data.effectDescription;
    public string levelAmountFormula => data.levelAmountFormula;
    public string levelAmountParams => data.levelAmountParams;

    /// <summary>
    /// Looked up anew at each access; an id without static data throws.
    /// </summary>
    private AncientData data =>
        StaticData.GetData<AncientData>(id) ?? throw new KeyNotFoundException($"There is no ancient {id}.");
}
