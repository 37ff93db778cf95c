/*
 * Connects the buttons to their popups and actions, and shows each while its feature is on offer.
 * SetUpButtons runs from OnStarted and sets the callbacks, those of the offers included.
 * UpdateButtons runs from OnUpdate: some conditions are asked each time, the others only when
 * their flag is set in _updateFlags. So a new condition needs either an event or clock that sets a
 * flag, or a place among those asked each time.
 */
using Client.Popups;
using Client.Ui;
using Logic.Gameplay;

namespace Client.Screen;

/// <summary>Each button is there while the game has something behind it.</summary>
public sealed partial class MobileHUDController
{
    public ButtonView yulbrightPresent = null!;
    public ButtonView spikedNogButton = null!;
    public ButtonView clanButton = null!;
    public ButtonView relicsButton = null!;
    public ButtonView progressButton = null!;
    public ButtonView optionsButton = null!;
    public ButtonView gildedHeroGiftButton = null!;
    public ButtonView achievementsButton = null!;
    public ButtonView quickAscensionButton = null!;
    public ButtonView helpButton = null!;

    /// <summary>This button sees to its own presses.</summary>
    public ButtonView fasterRespawnButton = null!;

    private void SetUpButtons()
    {
        progressButton.SetCallback(OnProgressButtonClicked);
        optionsButton.SetCallback(() => Popup.ShowOptionsPopup());
        yulbrightPresent.SetCallback(() => Popup.ShowYulbrightPresentPopup());
        relicsButton.SetCallback(() => Popup.ShowItemsPopup());
        gildedHeroGiftButton.SetCallback(() => Controllers.heroesController.CollectEpicHeroGift(1));
        spikedNogButton.SetCallback(Popup.ShowSpikedNogPopup);
        clanButton.SetCallback(() => Popup.ShowClanPopup());
        achievementsButton.SetCallback(() => Popup.ShowAchievementPopup());
        quickAscensionButton.SetCallback(Popup.ShowAscensionPopup);
        helpButton.SetCallback(() => Popup.ShowHelpPopup());
        SetUpBubbles();
    }

    private void UpdateButtons()
    {
        // No flag stands for these six conditions, so they are asked in each frame that may draw.
        Show(gildedHeroGiftButton, Controllers.heroesController.CanCollectEpicHero());
        Show(relicsButton, Controllers.itemsController.CanSeeItemsInGame());
        Show(yulbrightPresent, Controllers.christmasGiftController.GetNumUnopenedYulbrightGifts() > 0);
        Show(fasterRespawnButton, FasterRespawnView.IsOffered);
        achievementAlert.Active = Controllers.achievementsController.HasUncollectedAchievements();
        clanAlert.Active = Controllers.clanRaidPoller.HasPendingRaidRewards();
        // This flag and the one for clans are set when the zone changes, since nothing else but a
        // full redraw asks for them.
        if (Has(UPDATE_PROGRESS_MODE_AVAILABILITY))
            Show(progressButton, Controllers.userDataController.CanAccessProgressMode());
        if (Has(UPDATE_PROGRESS_MODE_TOGGLED))
            progressButtonIcon.Picture = Controllers.settingsController.IsProgressModeEnabled() ? progressModeSprite : farmModeSprite;
        if (Has(UPDATE_CLAN_AVAILABILITY))
            Show(clanButton, Controllers.guildController.AreClansOffered());
        // Hero 20 levelling up sets this flag at once; otherwise the clock sets it every 0.2
        // seconds.
        if (Has(UPDATE_ASCENSION_BUTTON))
            Show(quickAscensionButton, Controllers.ascensionController.CanAscend());
        if (Has(UPDATE_SPIKED_NOG_BUTTON))
            Show(spikedNogButton, UIFuncs.IsSpikedNogButtonVisible());
        // Adding, salvaging or looking at an item can each change the answer, so all the item
        // events set this one flag.
        if (Has(UPDATE_NEW_ITEMS))
            itemAlert.Active = Controllers.itemsController.HasNewItem();
    }

    /// <summary>
    /// Another Show, which takes a FightModel, brings back the whole HUD after a raid. The
    /// parameters tell the two apart.
    /// </summary>
    private static void Show(ButtonView button, bool isOffered) => button.Object.Active = isOffered;

    /// <summary>
    /// The button's picture is not changed here. It follows once ProgressModeUpdated has set its
    /// flag, so it also fits when the mode is switched elsewhere.
    /// </summary>
    private void OnProgressButtonClicked()
    {
        Controllers.settingsController.ToggleProgressMode();
        UIButtonController.ShowProgressModeTooltip(progressButton.Object);
    }
}
