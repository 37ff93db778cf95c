/*
 * Advertises one of two other games and opens its page on request. Build picks the game and its
 * address, stores whose turn is next, lays out the notice with a creature's portrait, and lets
 * Setup fill in the texts and buttons. Without a reward the two games take turns through the
 * number kept in the player's data.
 */
using Client.Popups;
using Client.Ui;
using Engine.Scenes;
using Engine.Widgets;
using Logic.Core;
using Logic.Gameplay;
using Logic.Machine;
using Logic.Texts;

namespace Client.Panels;

/// <summary>Another game of the maker's, one after the other.</summary>
public sealed class PromoPopupView : Component
{
    private const float GuestWidth = 150;

    public Label header = null!;
    public Label message = null!;
    public ButtonView visitButton = null!;
    public ButtonView closeButton = null!;

    /// <param name="comesWithReward">For a totem that the player has found.</param>
    /// <returns>Null where the game to be shown has no page.</returns>
    public static SceneObject? Build(bool comesWithReward)
    {
        var player = Controllers.userDataController;
        // A stored 0 picks Grubhollow and writes 1; the next call reads 1, picks Gallowmarch and
        // writes 0. A call with a reward picks Gallowmarch and leaves the turn untouched.
        bool isGrubhollow = !comesWithReward && player.GetLastPromoSeen() == 0;
        string address = isGrubhollow ? GrubhollowAddress : URLs.GALLOWMARCH_URL;
        // Returns before the turn is stored, so a popup that isn't shown doesn't use it up.
        if (Platform.IsKidFriendlyModeEnabled() || address.Length == 0)
            return null;
        if (!comesWithReward)
            player.SetLastPromoSeen(isGrubhollow ? 1u : 0);
        var view = new PromoPopupView();
        var popup = Notices.Build("Promotion", view, view.header = Labels.Title(), view.message = Labels.Speech(),
            view.visitButton = new ButtonView(), view.closeButton = new ButtonView());
        // One of the creatures that the two games lend each other.
        var monsters = Controllers.monsterController;
        uint id = isGrubhollow ? monsters.GetRandomGrubhollowMonster() : monsters.GetRandomPromoPartnerMonster();
        // If there is no portrait for the creature, the sprite stays without a picture and the
        // popup is still shown.
        var guest = new SceneObject("Guest", new Sprite { Picture = Sprites.GetTitanPortrait(id)?.At(GuestWidth) });
        popup.Children.Add(guest);
        // Notices.Build has already added header, message and buttons, so index 1 moves the
        // portrait between header and message.
        guest.SiblingIndex = 1;
        if (isGrubhollow)
            view.Setup(ATexts.announcement, $"{CTexts.check_out_grubhollow}\n\n{ITexts.idle_your_way_through_the_mines}",
                address, CTexts.check_it_out, player.MarkGrubhollowSiteViewed);
        else
            view.Setup(CTexts.check_gallowmarch_on_steam, GallowmarchText, address, PTexts.play_now_excl, player.MarkRivenholdSiteViewed);
        return popup;
    }

    /// <summary>
    /// A desktop display gets the website. On a mobile display, Android gets its own address and
    /// everything else the iOS one.
    /// </summary>
    private static string GrubhollowAddress =>
        !Platform.IsMobileDisplay() ? URLs.GRUBHOLLOW_URL
        : Platform.IsAndroid() ? URLs.GRUBHOLLOW_ANDROID_URL
        : URLs.GRUBHOLLOW_IOS_URL;

    private static string GallowmarchText => Platform.IsMobileDisplay()
        ? GTexts.go_visit_gallowmarch_and_play_the_demo
        : YTexts.you_have_received_10_rubies_keep_playing_to_find_more_orange_fish_totems_daily;

    private void Setup(string headerText, string body, string url, string buttonText, Action callback)
    {
        TextFuncs.SetText(header, headerText);
        TextFuncs.SetText(message, body);
        closeButton.SetText(CTexts.close).SetCallback(() => Popup.ClosePopup(this));
        // The visit is reported to the player's data first, then the page opens, and the popup
        // closes last.
        visitButton.SetText(buttonText).SetCallback(() =>
        {
            callback();
            Stage.Device.Open(url);
            Popup.ClosePopup(this);
        });
    }
}
