/*
 * Shows one kind of gift from the opened presents as a picture with a line of text. SetGift asks
 * GetLook for both by gift id and writes them into the widgets that YulbrightPresentPopupTemplate
 * created. Sign fetches ordinary pictures by name, Helper those of autoclicker skins by id.
 */
using Client.Ui;
using Engine.Graphics;
using Engine.Scenes;
using Engine.Widgets;
using Logic.Economy;
using Logic.Gameplay;
using Logic.Texts;

namespace Client.Panels;

/// <summary>Something that was in the presents.</summary>
public sealed class YulbrightPresentReward : Component
{
    /// <summary>
    /// The template sizes the icon's box with this number too, so the pictures are requested at the
    /// size at which they are laid out.
    /// </summary>
    internal const float IconWidth = 96;

    public Image _rewardIcon = null!;
    public Label _rewardText = null!;

    /// <param name="giftId">One of those that <see cref="ChristmasGiftController"/> names.</param>
    public void SetGift(string giftId, uint amount)
    {
        // The pattern fails on null and otherwise unpacks the pair. For an id that GetLook does
        // not know, the picture and text stay as they were.
        if (GetLook(giftId, amount) is not var (icon, text))
            return;
        _rewardIcon.Picture = icon;
        TextFuncs.SetText(_rewardText, text);
    }

    /// <summary>
    /// The amount goes only into the text of countable gifts: 5 rubies still use the picture
    /// "rubies-3", while the text gets the 5. The three skins ignore the amount and show just their
    /// name. A new gift id needs a line here, or it falls through to null.
    /// </summary>
    private static (Picture Icon, string Text)? GetLook(string giftId, uint amount) => giftId switch
    {
        ChristmasGiftController.GIFT_SPIKEDNOG => (Sign("gift-spikedNog"), PTexts.plus_s_spiked_nog.Localize(amount)),
        ChristmasGiftController.GIFT_PLIMSYCOINS => (Sign("gift-plimsyCoins"), PTexts.plus_s_plimsy_coins.Localize(amount)),
        ChristmasGiftController.GIFT_CANDYCANES => (Sign("gift-candyCanes"), PTexts.plus_s_candy_canes.Localize(amount)),
        ChristmasGiftController.GIFT_FORGECOALS => (Sign("gift-forgeCoals"), PTexts.plus_s_forge_coals.Localize(amount)),
        ChristmasGiftController.GIFT_LABELMAKERS => (Sign("gift-labelMakers"), PTexts.plus_s_label_makers.Localize(amount)),
        ChristmasGiftController.GIFT_RUBIES => (Sign("rubies-3"), PTexts.plus_s_rubies.Localize(amount)),
        ChristmasGiftController.GIFT_RELICS => (Sign("tab-relics"), PTexts.plus_s_relics.Localize(amount)),
        ChristmasGiftController.GIFT_TURKEYSKIN => (Helper(AutoclickerSkinIds.THANKSGIVING_AUTOZARARID_ID), TTexts.turkey_auto_zararid),
        ChristmasGiftController.GIFT_ZOMBIESKIN => (Helper(AutoclickerSkinIds.HALLOWEEN_AUTOZARARID_ID), ZTexts.zombie_auto_zararid),
        ChristmasGiftController.GIFT_EVENTSKIN => (Helper(AutoclickerSkinIds.SNOWMAN_AUTOZARARID_ID), STexts.snowman_auto_zararid),
        _ => null,
    };

    private static Picture Sign(string name) => UiPictures.Sign(name, IconWidth);
    private static Picture Helper(uint skinId) => AutoclickerAssets.GetPicture(skinId, IconWidth);
}
