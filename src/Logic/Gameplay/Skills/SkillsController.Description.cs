/*
 * Builds the text that describes a skill from its localized description, a duration line and a
 * cooldown line. The two lines show the time left while it is running and the full length
 * otherwise. All values are worked out at the moment of the call, so a text on display must be
 * requested again to count down.
 */
using Logic.Core;
using Logic.Texts;

namespace Logic.Gameplay;

public sealed partial class SkillsController
{
    /// <summary>What the skill does, how long it lasts and when it is ready, in the player's language.</summary>
    public string GetSkillDescription(uint id)
    {
        var skill = GetSkillData(id);
        string text = StringFuncs.Localize(skill.description);
        if (skill.type == SkillType.WildGold)
        {
            // The localized text holds the literal 0.1%, the share for a boss without any bonus:
            // 0.001 * 100. If the ancients double it, 0.2% takes its place. Passing false gives
            // the value even while the skill isn't running.
            text = text
                .Replace("0.1%", ToShortText(GetWildGoldBonus(true, false) * 100) + "%")
                .Replace("%1", ToShortText(Controllers.ancientsController.GetGoldenClicksPercent().PercentIncreaseToMultiplier()));
        }

        // Skills that act at once, such as Reload, have a duration of 0 and get no line for it.
        string duration = GetSkillDurationInSeconds(id) > 0 ? GetDurationText(id) + "\n" : "";
        return $"{text}\n\n{duration}{GetCooldownText(id)}";
    }

    private string GetDurationText(uint id)
    {
        // For an interrupted skill this is zero or less, so the full duration is shown.
        long left = GetSkillEndTime(id) - Now;
        if (left > 0)
            return TTexts.time_remaining_s.Localize(FormatTime(left));

        uint seconds = GetSkillDurationInSeconds(id);
        // Up to a minute stays in seconds with two decimals, so 60 gives 60.00, while 61 is split
        // into larger units.
        return DTexts.duration_s.Localize(seconds <= 60 ? $"{seconds:0.00}{STexts.s}" : FormatTime(seconds * 1000L));
    }

    private string GetCooldownText(uint id)
    {
        // A locked skill has the end time 0, which makes this negative and shows the full
        // cooldown.
        long left = GetSkillCooldownEndTime(id) - Now;
        return left > 0
            ? CTexts.cooldown_remaining_s.Localize(FormatTime(left))
            : CTexts.cooldown_s.Localize(FormatTime(GetSkillCooldownDuration(id)));
    }

    /// <summary>
    /// Cuts off parts of a second, so 1999 counts as 1. The value mustn't be negative, as the cast
    /// to uint would turn it into a huge time.
    /// </summary>
    private static string FormatTime(long milliseconds) =>
        TimeFormatter.FormatTimeDescriptive((uint)(milliseconds / 1000), DTexts.d, HTexts.h, MTexts.m, STexts.s);

    /// <summary>The usual short numbers are whole, which would make nothing of a tenth of a percent.</summary>
    private static string ToShortText(BigNumber value) =>
        value < 10 ? NumberText.Of(NumericFuncs.Round(value.ToDouble(), 2)) : NumericFuncs.Shorten(value);
}
