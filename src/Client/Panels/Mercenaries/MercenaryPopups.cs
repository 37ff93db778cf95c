/*
 * Gives PopupAssets the method that builds the quest choice popup.
 */
using Client.Popups;

namespace Client.Panels;

static class MercenaryPopups
{
    public static void Register() => PopupAssets.MercQuestChoicePopupPrefab = QuestChoicePopupTemplate.Build;
}
