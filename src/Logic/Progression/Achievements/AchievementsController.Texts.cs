/*
 * Builds the texts that describe achievements: names, descriptions, rewards and whole tooltips.
 * Content strings are localized and their "%1" is replaced by a shortened number in Fill, while
 * Colorize marks the rubies, the progress and the joke. GetAchievementTooltipText extends
 * GetTooltipText, which itself joins the description and the reward. Nothing here changes
 * achievement state; the earned ids come from the same dictionary that Earn fills.
 */
using Logic.Content;
using Logic.Core;
using Logic.Texts;

namespace Logic.Progression;

/// <summary>What the player reads about achievements.</summary>
public sealed partial class AchievementsController
{
    private const string RubyColor = "#00fff9";
    private const string ProgressColor = "#00F462";
    private const string FlavorColor = "#FFCC66";

    /// <summary>The earned achievements in the order in which they were earned.</summary>
    public List<AchievementData> GetAchievements() =>
        [.. _achievements.Keys.Select(id => StaticData.GetData<AchievementData>(id)).OfType<AchievementData>()];

    public int GetAchievementIconId(uint achievementId) => StaticData.GetData<AchievementData>(achievementId)?.iconId ?? 0;
    public int GetAchievementIconId(AchievementData achievementData) => achievementData.iconId;

    public string GetProcessedName(AchievementData achievementData) => Fill(achievementData.name, Shorten(achievementData.checkParams));

    /// <summary>
    /// The zone of this one check is inserted as written in the content, because Shorten would
    /// abbreviate it.
    /// </summary>
    public string GetProcessedDescription(AchievementData achievementData) => Fill(
        achievementData.description,
        achievementData.checkFunction == "transcendentHighestFinishedZone"
            ? achievementData.checkParams
            : Shorten(achievementData.checkParams));

    /// <summary>
    /// A reward function takes precedence: an achievement with both kinds of reward names only the
    /// one beside rubies. The result is empty when there is neither, and GetTooltipText relies on
    /// that to leave out the blank line.
    /// </summary>
    public string GetProcessedRewardText(AchievementData achievementData)
    {
        if (achievementData.rewardFunction.Length > 0)
            return RTexts.reward_s.Localize(GetRewardBesideRubies(achievementData));
        if (achievementData is not { desktopRewarded: true, premiumCurrency: > 0 })
            return "";
        string rubies = PTexts.plus_s_rubies.Localize(achievementData.premiumCurrency);
        return StringFuncs.Colorize(RTexts.reward_s.Localize(rubies), RubyColor);
    }

    /// <returns>Empty for achievements that bring rubies only.</returns>
    public string GetRewardBesideRubies(AchievementData achievementData) => achievementData.rewardFunction.Length > 0
        ? Fill(achievementData.rewardText, Shorten(achievementData.rewardParams))
        : "";

    public string GetTooltipText(AchievementData achievementData)
    {
        string reward = GetProcessedRewardText(achievementData);
        return GetProcessedDescription(achievementData) + (reward.Length > 0 ? "\n\n" + reward : "");
    }

    /// <summary>For the panel: with the progress and a joke.</summary>
    public string GetAchievementTooltipText(AchievementData achievementData)
    {
        string text = GetTooltipText(achievementData);
        // An earned achievement shows no progress, nor does the check for the highest finished
        // zone.
        if (achievementData.checkFunction != "highestFinishedZone" && !HasAchievement(achievementData.id))
            text += "\n" + StringFuncs.Colorize(DescribeProgress(achievementData), ProgressColor);
        // The joke is appended as it stands in the content, without Localize, so other languages
        // don't get it.
        if (LanguageManager.IsInEnglish() && achievementData.flavorText.Length > 0)
            text += "\n\n" + StringFuncs.Colorize(achievementData.flavorText, FlavorColor);
        return text;
    }

    private string DescribeProgress(AchievementData achievement)
    {
        var progress = GetAchievementProgress(achievement);
        // 50 of 200 gives 25. Nothing here limits the result to 100.
        var percent = progress / GetAchievementGoal(achievement) * 100;
        return $"{PTexts.progress_}{NumericFuncs.Shorten(progress)} ({NumericFuncs.Shorten(percent)}%)";
    }

    private static string Fill(string text, string value) => StringFuncs.Localize(text).Replace("%1", value);
    private static string Shorten(string number) => NumericFuncs.Shorten(new BigNumber(number));
}
