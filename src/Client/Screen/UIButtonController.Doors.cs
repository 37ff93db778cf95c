/*
 * Buttons are bound once to what they open, and their visibility is then polled. SetUpDoors
 * attaches the callbacks and tooltips; LookBehindDoors, meant to be called again and again, counts
 * down and at each look sets which buttons are active. A button field may be null, in which case
 * its setup and its visibility are both passed over.
 */
using Client.Popups;
using Client.Ui;
using Engine.Scenes;
using Logic.Core;
using Logic.Gameplay;
using Logic.Texts;

namespace Client.Screen;

/// <summary>
/// The buttons that open something. Each is there while the game has something behind it. Whether it has also hangs on
/// gold and on clocks that tell nobody, so they are asked again a few times a second.
/// </summary>
public sealed partial class UIButtonController
{
    /// <summary>
    /// At 60 frames a second this means a look about every twelve frames.
    /// </summary>
    private const float SecondsBetweenLooks = 0.2f;
    private const string PromiseColor = "#00F462";

    /// <summary>
    /// Starts at zero, so the first call of LookBehindDoors already looks.
    /// </summary>
    private float _untilLook;

    public ButtonView? SettingsButton;
    public ButtonView? ShopButton;
    public ButtonView? CommunityButton;
    public ButtonView? GildedHeroesGiftButton;
    public ButtonView? AscensionButton;
    public ButtonView? YulbrightPresentButton;
    public ButtonView? SpikedNogButton;
    public ButtonView? BundlesButton;

    /// <summary>This button sees to its own presses.</summary>
    public ButtonView? FasterMonsterSpawnButton;
    public SceneObject? ShopAttention;

    public void OnOptionsButtonClicked() => InputContext.FireAction(GameContext.GAME, () => Popup.ShowOptionsPopup());
    public void OnShopButtonClicked() => InputContext.FireAction(GameContext.GAME, () => Popup.ShowShopPopup());

    private void SetUpDoors()
    {
        // With a null button the whole call is skipped, so a layout may leave buttons out.
        // Controllers used inside the lambdas are read at the press, not here.
        SettingsButton?.SetCallback(OnOptionsButtonClicked);
        ShopButton?.SetCallback(OnShopButtonClicked);
        CommunityButton?.SetCallback(EngineFuncs.GotoDiscord);
        GildedHeroesGiftButton?.SetCallback(() => Controllers.heroesController.CollectEpicHeroGift(1));
        AscensionButton?.SetCallback(Popup.ShowAscensionPopup);
        YulbrightPresentButton?.SetCallback(() => Popup.ShowYulbrightPresentPopup());
        SpikedNogButton?.SetCallback(Popup.ShowSpikedNogPopup);
        BundlesButton?.SetCallback(() => Popup.ShowOfferPopup(fromUserClick: true));

        ShopButton?.Explain(() => STexts.shop, () => "");
        CommunityButton?.Explain(() => CTexts.community, () => "");
        // The clock of the spiked nog runs on while it is explained.
        SpikedNogButton?.Explain(() => Tooltip.ShowTooltipDynamic(() => STexts.spiked_nog, DescribeSpikedNog, SpikedNogButton.Object));
    }

    /// <summary>After an ascension or an import other things lie behind the doors.</summary>
    private void LookAtOnce() => _untilLook = 0;

    private void LookBehindDoors()
    {
        // Unscaled time keeps the looks coming at the same pace when the game's time scale
        // changes.
        _untilLook -= Time.UnscaledDelta;
        if (_untilLook > 0)
            return;
        // The wait is set anew rather than added to, so a long frame leads to one look and not to
        // several in a row.
        _untilLook = SecondsBetweenLooks;
        var player = Controllers.userDataController;
        // The popup's prefab is tested first, so the button stays hidden while there is nothing to
        // open and the player's data is not asked. The other popup buttons with a prefab test
        // follow the same order.
        bool hasShop = PopupAssets.StorePopupPrefab != null && player.CanAccessShop();
        Show(ShopButton, hasShop);
        // The mark depends on hasShop too, so it cannot be active while the shop button is not
        // offered.
        ShopAttention?.Active = hasShop && !player.HasSeenNewShopItems();
        Show(CommunityButton, EngineFuncs.HasCommunityPage);
        Show(GildedHeroesGiftButton, PopupAssets.OpenGildedHeroesPopupPrefab != null && Controllers.heroesController.CanCollectEpicHero());
        Show(AscensionButton, PopupAssets.AscensionPopupPrefab != null && Controllers.ascensionController.CanAscend());
        Show(YulbrightPresentButton, PopupAssets.YulbrightPresentPopupPrefab != null
            && Controllers.christmasGiftController.GetNumUnopenedYulbrightGifts() > 0 && !Game.Instance.currentZone.isMiniGameZone);
        Show(SpikedNogButton, UIFuncs.IsSpikedNogButtonVisible());
        // Only the visibility is handled here; SetUpDoors gives this button no callback.
        Show(FasterMonsterSpawnButton, FasterRespawnView.IsOffered);
        Show(BundlesButton, PopupAssets.OfferPopup != null && UIFuncs.IsOfferButtonVisible());
    }

    private static void Show(ButtonView? button, bool isOffered) => button?.Object.Active = isOffered;

    private static string DescribeSpikedNog()
    {
        // The count is read on each call, so a tooltip that asks again shows the current number.
        uint held = Controllers.userDataController.GetNumSpikedNog();
        string text = $"{CTexts.consuming_a_spiked_nog_grants_s_CPS.Localize(1, MiscTexts.x_1_hour)}\n\n{YTexts.you_currently_have_s_spiked_nog.Localize(held)}";
        // The invitation to click is added only when there is something to consume: with 0 held
        // the text ends after the count, with 3 a third paragraph follows.
        return held > 0 ? $"{text}\n\n{CTexts.click_to_consume.Colorize(PromiseColor)}" : text;
    }
}
