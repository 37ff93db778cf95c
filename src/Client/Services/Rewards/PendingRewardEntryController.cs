/*
 * Runs one row in the list of waiting rewards. Init fills the widgets, which must be set by then,
 * and readies the button. A press passes the reward's id to PendingRewardsHandler; the outcome
 * comes back through PendingRewardsPopupView, which calls MarkClaimed or ResetClaimable.
 */
using System.Globalization;
using Client.Ui;
using Engine.Scenes;
using Engine.Widgets;
using Logic.Core;
using Logic.Gameplay;
using Logic.Texts;
using TallowmereSdk;

namespace Client.Services;

/// <summary>One reward that waits.</summary>
public sealed class PendingRewardEntryController : Component
{
    internal const float IconSize = 40;

    private long _rewardId;

    public Label label = null!;
    public Label message = null!;
    public Label pendingSince = null!;
    public Label claimedText = null!;
    public ButtonView claimButton = null!;
    public Image icon = null!;

    public void Init(PendingReward reward)
    {
        _rewardId = reward.Id;
        TextFuncs.SetText(label, string.Join(", ", reward.Rewards.Select(LabelForItem)));
        SetLine(message, reward.Message == null ? null : TextFuncs.AsWritten(reward.Message));
        // Both times are in UTC, so the time zone does not distort the age. Without a date the
        // line is hidden.
        SetLine(pendingSince, reward.CreatedAt is { } start ? PTexts.pending_since_s.Localize(FormatAgo(DateTime.UtcNow - start.ToUniversalTime())) : null);
        // The label names all rewards of the entry, but the icon stands for the first alone.
        icon.Picture = RewardIconSet.GetSprite(reward.Rewards.FirstOrDefault(), IconSize);
        icon.Object.Active = icon.Picture != null;
        claimButton.SetText(CTexts.claim).SetCallback(OnClaimClicked);
        TextFuncs.SetText(claimedText, CTexts.claimed);
        claimedText.Object.Active = false;
    }

    public void MarkClaimed()
    {
        claimButton.Hide();
        claimedText.Object.Active = true;
    }

    public void ResetClaimable()
    {
        claimButton.Object.Active = true;
        claimButton.Enable();
        claimedText.Object.Active = false;
    }

    /// <summary>
    /// Shows the largest whole unit, cut and not rounded: 47 hours count as 1 day. Under a minute
    /// gives "&lt;1", and so does a negative span, as when the player's clock runs behind.
    /// </summary>
    internal static string FormatAgo(TimeSpan span) =>
        span.TotalDays >= 1 ? (int)span.TotalDays + DTexts.d
        : span.TotalHours >= 1 ? (int)span.TotalHours + HTexts.h
        : span.TotalMinutes >= 1 ? (int)span.TotalMinutes + MTexts.m
        : "<1" + MTexts.m;

    private static void SetLine(Label line, string? text)
    {
        line.Object.Active = !string.IsNullOrEmpty(text);
        TextFuncs.SetText(line, text);
    }

    internal static string LabelForItem(RewardItem item)
    {
        // A skin that the game knows goes by its name in the game. An id that is no number or is
        // unknown falls through to the server's label.
        if (item.Type == RewardTypes.autoZararidSkin && uint.TryParse(item.RawValue, out uint skin)
            && Controllers.autoClickController.GetAutoclickerWithId(skin) is { } known)
            return known.name;
        string label = string.IsNullOrEmpty(item.DisplayLabel) ? item.Type : item.DisplayLabel, amount = item.RawValue ?? "";
        // Only a label that starts with the exact raw value can be split by that value's length:
        // "250 Rubies" with "250" leaves "Rubies". Any other label is shown whole.
        if (!label.StartsWith(amount + " ", StringComparison.Ordinal))
            return TextFuncs.FromServer(label);
        // The translation of "250 Rubies" stands under "%s Rubies", or there is only one of the word.
        string thing = label[(amount.Length + 1)..];
        // Shortened only now, because the cut above needs the length of the raw value. An amount
        // that is not a finite number stays as it came.
        if (double.TryParse(amount, CultureInfo.InvariantCulture, out double number) && double.IsFinite(number))
            amount = NumericFuncs.Shorten(number);
        return TextFuncs.AsWritten(Localizer.GetTranslation("%s " + thing, "%s " + Localizer.GetTranslation(thing)).Replace("%s", amount));
    }

    private void OnClaimClicked()
    {
        // Keeps a second press from starting another claim. ResetClaimable enables the button
        // again after a failure.
        claimButton.Disable();
        PendingRewardsHandler.Claim(_rewardId);
    }
}
