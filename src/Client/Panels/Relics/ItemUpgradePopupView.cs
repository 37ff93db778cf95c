/*
 * Fills the upgrade popup for one relic and carries out the upgrade when the player agrees. Setup
 * needs the labels, buttons and entry to be assigned already. It keeps the relic and its upgrade
 * data, so that OnConfirmClick asks for the very upgrade that was shown.
 */
using Client.Popups;
using Client.Ui;
using Engine.Scenes;
using Engine.Widgets;
using Logic.Core;
using Logic.Economy;
using Logic.Gameplay;
using Logic.Saves;
using Logic.Texts;

namespace Client.Panels;

/// <summary>Asks whether a relic shall be made better, and shows what becomes of it.</summary>
public sealed class ItemUpgradePopupView : Component
{
    private ItemModel _itemModel = null!;
    private ItemUpgradeData _upgradeData;

    public Label headerText = null!;
    public Label currentLevelText = null!;
    public Label currentStatsText = null!;
    public Label upgradedLevelText = null!;
    public Label upgradedStatsText = null!;
    public ButtonView okayButton = null!;
    public ButtonView cancelButton = null!;
    public ItemEntryController entry = null!;

    public void Setup(ItemModel itemModel, ItemUpgradeData upgradeData)
    {
        (_itemModel, _upgradeData) = (itemModel, upgradeData);
        var relics = Controllers.itemsController;
        // An entry shows a slot and not a relic, so the relic's uid is first turned into the slot
        // it lies in.
        entry.SetId((uint)relics.GetSlotFromItem(itemModel.uid));
        // The entry is only a picture here and should not react to the pointer.
        entry.DisableUIEvents();

        // A raise of 1 has a wording of its own; a raise of 5, say, puts the number into the text.
        string levels = upgradeData.levelsRaised == 1 ? TTexts.to_next_level : MiscTexts.s_levels.Localize(upgradeData.levelsRaised);
        TextFuncs.SetText(headerText, UTexts.upgrade_s_s_for_s_forge_cores.Localize(relics.GenerateItemName(itemModel), levels, upgradeData.upgradeCost));
        TextFuncs.SetText(currentLevelText, relics.GetLevelText(itemModel).TrimEnd());
        TextFuncs.SetText(currentStatsText, relics.GetStatsText(itemModel));
        TextFuncs.SetText(upgradedLevelText, upgradeData.newLevelText.TrimEnd());
        TextFuncs.SetText(upgradedStatsText, upgradeData.newStatsText.TrimEnd());
        okayButton.SetText(YTexts.yes).SetCallback(OnConfirmClick).Hesitate();
        cancelButton.SetText(NTexts.no).SetCallback(() => Popup.ClosePopup(this));
    }

    private void OnConfirmClick()
    {
        if (Controllers.itemsController.Upgrade(_itemModel, _upgradeData))
            AudioEvents.PlaySFX(SoundIds.Deal);
        else
            Popup.ShowMessage(YTexts.you_do_not_have_enough_forge_cores_to_upgrade_this_relic);
        // Closes this popup by reference, because the message may just have opened on top of it.
        Popup.ClosePopup(this);
    }
}
