/*
 * Opens the popups for accounts, cloud saves, rewards, announcements and clans. The methods pass
 * their arguments unchanged to the builders in PopupAssets and let CreatePopup frame what comes
 * back. The three for rewards and codes go through UnlessKidFriendly and answer null in kid
 * friendly mode.
 */
using Logic.Gameplay;
using Logic.Machine;
using TallowmereSdk;

namespace Client.Popups;

/// <summary>Accounts, cloud saves, rewards and clans.</summary>
public static partial class Popup
{
    public static PopupView? ShowTallowmereAccountPopup() => CreatePopup(PopupAssets.TallowmereAccountPopupPrefab?.Invoke());
    public static PopupView? ShowRewardsHubPopup() => UnlessKidFriendly(PopupAssets.RewardsHubPopupPrefab);
    public static PopupView? ShowPendingRewardsPopup() => UnlessKidFriendly(PopupAssets.PendingRewardsPopupPrefab);
    public static PopupView? ShowCodeRedemptionPopup() => UnlessKidFriendly(PopupAssets.RedeemCodePopupPrefab);

    public static PopupView? ShowCloudSavesPopup()
    {
        // The mobile template is optional: without it a phone gets the common one. Only a missing
        // builder is replaced; if the mobile builder answers null, nothing opens.
        var template = Platform.IsMobileDisplay() ? PopupAssets.CloudSavesPopupMobilePrefab : null;
        return CreatePopup((template ?? PopupAssets.CloudSavesPopupPrefab)?.Invoke());
    }

    /// <param name="callback">Gets the name that the player chose.</param>
    public static PopupView? ShowCloudSaveEnterNamePopup(Action<string> callback, string initialText) =>
        CreatePopup(PopupAssets.CloudSaveEnterNamePopup?.Invoke(callback, initialText));

    /// <summary>
    /// Marked as opened by itself, so that when it closes, NotifyPopupDestroying can let a popup
    /// below rest and a stray press doesn't answer that one.
    /// </summary>
    private static void OnShowAnnouncement(Announcement announcement) =>
        CreatePopup(PopupAssets.AnnouncementPopup?.Invoke(announcement))?.OpenedByItself();

    /// <param name="lastFight">The raid that the player comes from.</param>
    public static PopupView? ShowClanPopup(FightModel? lastFight = null) =>
        CreatePopup(PopupAssets.ClanPopupPrefab?.Invoke(lastFight), PopupType.Fullscreen)?.DisableBackground();

    /// <param name="scores">The members' names with their damage.</param>
    public static PopupView? ShowRaidDamage(string title, Dictionary<string, string> scores) =>
        CreatePopup(PopupAssets.RaidDamagePopupPrefab?.Invoke(title, scores));
}
