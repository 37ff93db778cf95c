/*
 * Opens the popups that offer a reward for a video, and the one that promotes the offerwall. Most
 * of the public methods only pair a reward with the name of the place that asked, and pass both to
 * ShowAdPrompt. After a video OnAdShown reports the result, either as a plain message or inside
 * the next offer.
 */
using Logic.Core;
using Logic.Economy;
using Logic.Gameplay;

namespace Client.Popups;

/// <summary>Offers to watch a video for a reward. Where there are none, or no network, nothing opens.</summary>
public static partial class Popup
{
    /// <summary>
    /// The amount travels with the prompt, since this offer doubles a sum that the caller knows.
    /// </summary>
    public static PopupView? ShowOfflineGoldAdPrompt(BigNumber goldAmount) =>
        ShowAdPrompt(new(AdRewardType.DoubleOfflineGold, "offlineProgress") { GoldAmount = goldAmount });

    public static PopupView? ShowBonusGoldAdPrompt() => ShowAdPrompt(new(AdRewardType.BonusGold, "goldSkill"));
    public static PopupView? ShowPermaRubyAdPrompt() => ShowAdPrompt(new(AdRewardType.PermaRubies, "shop"));
    public static PopupView? ShowEventRubyAdPrompt() => ShowAdPrompt(new(AdRewardType.EventRubies, "dailyRubiesAdButton"));
    public static PopupView? ShowMainScreenRubyAdPrompt() => ShowAdPrompt(new(AdRewardType.MainScreenRubies, "hourlyRubiesAdButton"));
    public static PopupView? ShowExtendClickstormAdVideo() => ShowAdPrompt(new(AdRewardType.ExtendClickstorm, "extendTapstorm"));
    public static PopupView? ShowOfferwallPrompt(string source) => ShowAdPrompt(new(AdRewardType.OfferwallRubies, source));
    public static PopupView? ShowOfferwallPromoPopup() => UnlessKidFriendly(PopupAssets.OfferwallPromoPopupPrefab);

    /// <summary>
    /// If no prefab is set, the prompt is not built and CreatePopup receives null.
    /// </summary>
    private static PopupView? ShowAdPrompt(AdPrompt prompt) => CreatePopup(PopupAssets.AdPromptPopupPrefab?.Invoke(prompt));

    /// <summary>More bonus time can be had: the message comes together with the next offer.</summary>
    private static void OnAdShown(AdRewardType rewardType, string message)
    {
        // Only bonus gold leads to another offer, and only while its time can still be extended.
        // Once it cannot, the message appears alone.
        if (rewardType == AdRewardType.BonusGold && Controllers.goldController.CanExtendAdBonusTime())
            ShowAdPrompt(new(AdRewardType.BonusGold, "goldSkill") { PrecedingMessage = message });
        else
            ShowMessage(message);
    }
}
