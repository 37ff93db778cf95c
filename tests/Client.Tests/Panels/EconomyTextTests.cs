/*
 * Opens panels and popups in five languages with a save full of long numbers and lets TextFaults
 * look for text that cannot be read. MakeUp prepares the save before the scene is built, and Check
 * waits, picks what is on top and fails with the list of faults. The tests share the static
 * Controllers and Popup, and xUnit does not run tests of one collection side by side.
 */
using Client.Panels;
using Client.Popups;
using GameScenes;
using Logic.Core;
using Logic.Economy;
using Logic.Gameplay;
using Logic.Saves;

namespace Client.Tests.Panels;

/// <summary>Whether all that is written about relics, mercenaries and the shop can be read.</summary>
[Collection("Logic")]
public sealed class EconomyTextTests
{
    public static TheoryData<string> Languages => ["en-us", "de-de", "ru-ru", "ar-sa", "ja-jp"];

    [Theory]
    [MemberData(nameof(Languages))]
    public void Panels_can_be_read(string language)
    {
        using (var game = PanelScene.Open(RelicsPanelTemplate.Build, save => MakeUp(save, language)))
        {
            Controllers.itemsController.BuyAscensionItems(9, false);
            Check(game);
        }
        using (var game = PanelScene.Open(MercenariesPanelTemplate.Build, save => MakeUp(save, language)))
        {
            var mercenaries = Controllers.mercenaryController;
            // A new mercenary is sent out for each kind of reward, so that each kind is written in
            // some row. The last one then gets a result, which puts its row into another state for
            // the same check.
            for (int reward = MercenaryController.REWARD_TYPE_GOLD; reward <= MercenaryController.REWARD_TYPE_SKILLS; reward++)
                mercenaries.StartQuest(mercenaries.AddRandomMercenary(), reward, 1.2f, 40, 28_800, 1);
            mercenaries.GetMercenaries()[^1].questResult = 1;
            game.Host.Run(4);
            Check(game);
        }
    }

    [Theory]
    [MemberData(nameof(Languages))]
    public void Popups_can_be_read(string language)
    {
        using var game = new GameScene(save => MakeUp(save, language));
        var relics = Controllers.itemsController;
        relics.BuyAscensionItems(3, true);
        // Kept as delegates so that each popup opens only after the one before it was closed, and
        // Check finds it on top.
        Action[] openings =
        [
            () => Popup.ShowItemUpgradePopup(relics.GetItemInSlot(1)),
            () => Popup.ShowMercQuestChoicePopup(Controllers.mercenaryController.GetMercenaries()[0]),
            () => Popup.ShowShopPopup(),
            () => Popup.ShowTimelapsePurchasePopup(),
            () => Popup.ShowAutoclickerSelectPopup(),
            () => Popup.ShowYulbrightPresentPopup(),
        ];
        Check(game);
        foreach (var open in openings)
        {
            Popup.CloseAllPopups();
            game.Host.Run(0.1f);
            open();
            Check(game);
        }
        // Relies on the present popup being the last in the list above and therefore still open.
        game.Host.Click("Present");
        game.Host.Run(1);
        Check(game);
    }

    private static void MakeUp(UserDataModel save, string language)
    {
        save.language = language;
        save.gold = new BigNumber("1.5e250");
        save.rubies = 1_234_567;
        save.autoclickers = 12;
        save.numAscensionsThisTranscension = 3;
        save.highestFinishedZone = save.highestFinishedZonePersist = 140;
        save.unopenedYulbrightPresents = 4000;
        save.labelMakers = save.candyCanes = 2;
        save.items.salvagePoints = 123_456;
    }

    private static void Check(GameScene game)
    {
        game.Host.Run(0.5f);
        // The topmost popup is examined if there is one, otherwise the panel, so a popup left open
        // would hide the panel from the check.
        var faults = TextFaults.Find(game.Host, Popup.GetTopMostPopup()?.Object ?? game.Host.Find("Panel"));
        Assert.True(faults.Count == 0, string.Join('\n', faults));
    }
}
