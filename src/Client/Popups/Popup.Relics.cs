using Client.Ui;
using Logic.Gameplay;
using Logic.Saves;
using Logic.Texts;

namespace Client.Popups;

/// <summary>Relics that were found, bought or shall be made better.</summary>
public static partial class Popup
{
    private static readonly List<ItemModel> _ascensionItemsToShow = [];

    public static PopupView? ShowItemsPopup() => CreatePopup(PopupAssets.ItemsPopupPrefab?.Invoke(), PopupType.NearlyFullscreen)?.DisableBackground();

    public static PopupView? ShowItemUpgradePopup(ItemModel? relic) => relic == null ? null : CreatePopup(PopupAssets.UpgradeItemPopupPrefab?.Invoke(relic));

    /// <summary>Warns before the purchase when there is no room for all of the relics.</summary>
    /// <returns>Empty when there is room for all.</returns>
    internal static string DescribeRoomForRelics(int count)
    {
        int room = Controllers.itemsController.GetNumFreeSlots();
        return room < count ? TTexts.there_is_room_for_s_of_s_relics.Localize(room, count) : "";
    }

    /// <summary>All relics that were found since the last frame, in one popup.</summary>
    internal static void ShowAscensionItems()
    {
        if (_ascensionItemsToShow.Count == 0 || OpenPopups.MustWait || IsWriting)
            return;
        ItemModel[] relics = [.. _ascensionItemsToShow];
        _ascensionItemsToShow.Clear();
        ShowRelicsToOpen(relics, YTexts.youve_defeated_a_relic_ooze_and_found_a_new_relic)?.OpenedByItself();
    }

    private static void OnGetAscensionItem(ItemModel relic)
    {
        if (!Settings.IsHideRelicPopupsEnabled())
            _ascensionItemsToShow.Add(relic);
    }

    /// <summary>The popup's cross comes back when all relics are opened.</summary>
    private static PopupView? ShowRelicsToOpen(ItemModel[] relics, string? message) =>
        CreatePopup(PopupAssets.OpenPurchasedRelicsPopup?.Invoke(relics, message))?.HideCloseButton();
}
