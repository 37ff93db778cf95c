using System.Text.RegularExpressions;
using Logic.Content;
using Logic.Core;
using Logic.Saves;
using Logic.Texts;

namespace Logic.Progression;

/// <summary>What the player reads about ancients.</summary>
public sealed partial class AncientsController
{
    public string GetAncientName(AncientModel ancient) =>
        StaticData.GetData<AncientData>(ancient.id) is { } data ? StringFuncs.Localize(data.name) : "";

    public int GetAncientIconId(AncientModel ancient) => ancient.iconId;
    public string GetFlavorText(AncientModel ancient) => ancient.flavorText;

    public string PrettyEffectDisplay(AncientModel ancient) => GetAncientBonusAmount(ancient).ToFixed(2);

    public string GetProcessedEffectDescription(AncientModel ancient) => DescribeEffect(ancient, PrettyEffectDisplay(ancient));

    public string GetNextLevelEffectDescription(AncientModel ancient)
    {
        var level = ancient.level;
        ancient.level += 1;
        string text = GetProcessedEffectDescription(ancient);
        ancient.level = level;
        return text;
    }

    /// <summary>The first word of the description: "+%1%".</summary>
    public string GetPercentageText(AncientModel ancient) => ancient.effectDescription.Split(' ')[0];

    /// <summary>The same with its number. Seconds read as in the translated description: "+6 с".</summary>
    public string GetProcessedPercentageText(AncientModel ancient)
    {
        string text = GetPercentageText(ancient);
        if (text == "+%1s")
            text = Seconds().Match(StringFuncs.Localize(ancient.effectDescription)).Value;
        return text.Replace("%1", PrettyEffectDisplay(ancient));
    }

    /// <summary>What the next four levels of an ancient of level 1 cost and do.</summary>
    public string GetUpgradeDescription(AncientModel ancient)
    {
        var level = ancient.level;
        string text = "";
        for (int next = 2; next <= 5; next++)
        {
            var price = GetUpgradeCost(ancient);
            ancient.level += 1;
            text += CTexts.cost_for_lvl_s_s_bonus_becomes_s_n.Localize(next, price, GetProcessedPercentageText(ancient));
        }
        ancient.level = level;

        double maxLevel = GetMaxLevel(ancient);
        return text + MTexts.maximum_level_ + (maxLevel > 0 ? NumberText.Of(maxLevel) : NTexts.none) + "\n";
    }

    public string GetAncientBonusForItemLevels(uint ancientId, BigNumber currentItemLevels, BigNumber addedItemLevels) =>
        GetProcessedEffectDescriptionForItem(GetAncientByID(ancientId), currentItemLevels, addedItemLevels);

    /// <summary>What a relic adds to the effect.</summary>
    /// <param name="currentItemLevels">The relic's levels that count already.</param>
    /// <param name="addedItemLevels">The relic's levels that would count.</param>
    public string GetProcessedEffectDescriptionForItem(AncientModel ancient, BigNumber currentItemLevels, BigNumber addedItemLevels)
    {
        var level = GetEffectiveLevel(ancient);
        var share = GetBonusAmountForLevel(ancient, level + addedItemLevels)
            - GetBonusAmountForLevel(ancient, level - currentItemLevels);
        // The difference of 1075 and 1050 comes out a trace below 25, which would read 24.99.
        var withoutTrace = (share * 1000).Round() / 1000;
        return DescribeEffect(ancient, withoutTrace.ToFixed(2));
    }

    private static string DescribeEffect(AncientModel ancient, string amount) =>
        StringFuncs.Localize(ancient.effectDescription).Replace("%1", amount);

    [GeneratedRegex(@"\+%1\s?\w+")]
    private static partial Regex Seconds();
}
