using Logic.Content;
using Logic.Core;
using Logic.Gameplay;
using Logic.Machine;
using Logic.Saves;
using Logic.Texts;

namespace Logic.Progression;

/// <summary>Buying levels of ancients, and giving all ancients back.</summary>
public sealed partial class AncientsController
{
    /// <summary>Part of the souls is lost unless a respec is free.</summary>
    private const double ShareGivenBack = 0.75;

    private static readonly BigNumber _priceNobodyCanPay = new("10e1e300");

    /// <summary>0 when the ancient has no highest level.</summary>
    public double GetMaxLevel(AncientModel ancient) => StaticData.GetData<AncientData>(ancient.id)?.maxLevel ?? 0;

    public double GetEffectiveMaxLevel(AncientModel ancient) =>
        IsUseless(ancient) ? ancient.level.ToDouble()
        : GetMaxLevel(ancient) is > 0 and var maxLevel ? maxLevel : double.PositiveInfinity;

    /// <summary>An old save may own a retired ancient, which does nothing after the first transcension.</summary>
    private bool IsUseless(AncientModel ancient) => Save.transcendent && IsAncientNontranscendent(ancient.id);

    /// <summary>The hero souls for the next level.</summary>
    public BigNumber GetUpgradeCost(AncientModel ancient) => GetCostUpToLevel(ancient, ancient.level + 1);

    /// <summary>The hero souls for all levels from the current one.</summary>
    public BigNumber GetCostUpToLevel(AncientModel ancient, BigNumber targetLevel)
    {
        string formula = ancient.levelCostFormula + "PartialSum";
        var price = ancient.Calc(targetLevel, formula, "") - ancient.Calc(ancient.level, formula, "");
        if (price < 0)
            price = _priceNobodyCanPay;
        price *= Controllers.outsidersController.GetAncientCostModifier();
        // The difference of 11 and 10 souls comes out a trace above 1, which must not cost 2.
        var whole = price.Round();
        return whole > 0 && price - whole < 0.001 ? whole : price.Ceiling();
    }

    public bool UpgradeAncient(uint ancientID) => UpgradeAncientNumTimes(GetAncientByID(ancientID), 1);

    /// <summary>Buys all levels, or as many as the ancient can still take.</summary>
    /// <returns>False, and nothing is bought, when the souls don't suffice or it can't go any higher.</returns>
    public bool UpgradeAncientNumTimes(AncientModel ancient, BigNumber numLevels)
    {
        if (GetMaxLevel(ancient) is > 0 and var maxLevel)
            numLevels = BigNumber.Min(numLevels, maxLevel - ancient.level);
        if (numLevels <= 0 || IsUseless(ancient))
            return false;
        var price = GetCostUpToLevel(ancient, ancient.level + numLevels);
        if (!Controllers.heroSoulsController.DeductHeroSouls(price))
            return false;

        ancient.spentHeroSouls += price;
        // Levels bought one by one add up to a trace less, and 449 of them would read +7274.99% instead of +7275%.
        ancient.level = (ancient.level + numLevels).Round();
        ApplyChange();
        AncientEvents.AncientLeveledUp(ancient);
        return true;
    }

    /// <summary>The levels that one press of the button buys: the higher the ancient, the more.</summary>
    /// <param name="levelScaleFlag">0 for the step that the player has chosen.</param>
    public BigNumber GetLevelPurchaseQuantity(AncientModel ancient, int levelScaleFlag)
    {
        var levelUps = Controllers.levelUpController;
        uint step = levelUps.GetAncientLevelIncrement(levelScaleFlag == 0 ? levelUps.GetCurrentAncientLevelScaleFlag() : levelScaleFlag);
        int digitsShown = Platform.IsDesktopDisplay() ? 4 : 3;
        return BigNumber.FromParts(1, Math.Max(0, ancient.level.numPower - digitsShown) + step);
    }

    public BigNumber GetRespecHeroSouls()
    {
        var spent = Controllers.heroSoulsController.GetTotalHeroSoulsSpent();
        return Save.freeRespecs > 0 ? spent : (spent * ShareGivenBack).Floor();
    }

    public string GetRespecTooltipText()
    {
        var text = Save.freeRespecs > 0
            ? UTexts.use_a_free_respec_to_destroy_all_your_ancients
            : DTexts.destroy_all_your_ancients_and_get_back_hero_souls;
        return text.Localize(NumericFuncs.Shorten(GetRespecHeroSouls()), Save.freeRespecs);
    }

    /// <summary>Gives up all ancients for the souls that they took, or most of them.</summary>
    public void RespecAncients()
    {
        // The damage waits until the ancients are gone: nobody ever has it with them and their souls together.
        Controllers.heroSoulsController.AddSouls(GetRespecHeroSouls(), recalculateDamage: false, dispatchEvent: true);
        if (Save.freeRespecs > 0)
            Save.freeRespecs--;

        ChangeOffer(3);
        _model.ancients.Clear();
        _purchasedOrder.Clear();
        _model.numPurchased = 0;
        _model.rerollSoulsSpent = 0;
        ApplyChange();
        AncientEvents.AncientRespeced();
    }

    /// <summary>Makes the rest of the game notice at once what ancients now do.</summary>
    private void ApplyChange()
    {
        FindAncientsForCalculations();
        Controllers.attributes.RecalculateAllDamage();
        Controllers.userDataController.UpdateCriticalHitMultiplier();
        Controllers.heroesController.RecalculateBaseCosts();
    }
}
