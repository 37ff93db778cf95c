/*
 * Opens what sells or promises something, in five languages, and lets TextFaults look for text
 * that can't be read. No server is needed: MakeUp writes the language, the progress and an offer
 * straight into the save with which the game starts. Check then lets the layout settle and
 * examines the top popup, or the panel when there is no popup.
 */
using Client.Panels;
using Client.Popups;
using Client.Tests.Panels;
using GameScenes;
using Logic.Core;
using Logic.Economy;
using Logic.Gameplay;
using Logic.Saves;

namespace Client.Tests.Services;

/// <summary>Whether all that is written about purchases and videos can be read.</summary>
[Collection("Logic")]
public sealed class StoreTextTests
{
    /// <summary>
    /// Long German words, Cyrillic, Arabic from right to left, and Japanese without spaces strain
    /// the layout in different ways.
    /// </summary>
    public static TheoryData<string> Languages => ["en-us", "de-de", "ru-ru", "ar-sa", "ja-jp"];

    [Theory]
    [MemberData(nameof(Languages))]
    public void Popups_can_be_read(string language)
    {
        using var game = new GameScene(save => MakeUp(save, language), arguments: "--simulate-services");
        game.Host.Run(0.5f);
        // Kept as delegates, so that each popup opens only when the one before is gone.
        Action[] openings =
        [
            () => Popup.ShowRubyIAPPopup(),
            Popup.ShowBuyRubiesPrompt,
            () => Popup.CreatePopup(PopupAssets.UnifiedRubyExperiencePopup!()),
            () => Popup.ShowOfferPopup(fromUserClick: false),
            () => Popup.ShowPermaRubyAdPrompt(),
            () => Popup.ShowBonusGoldAdPrompt(),
            () => Popup.ShowOfflineGoldAdPrompt(new BigNumber("1.5e250")),
            () => Popup.ShowExtendClickstormAdVideo(),
            () => Popup.ShowOfferwallPrompt("test"),
            () => Popup.ShowOfferwallPromoPopup(),
            () => Controllers.shopPurchaseController.ProcessInAppPurchaseReward("starter_bundle"),
        ];
        foreach (var open in openings)
        {
            Popup.CloseAllPopups();
            // Gives the closed popup time to leave, or Check could examine it in place of the new
            // one.
            game.Host.Run(0.1f);
            open();
            Check(game);
        }
    }

    [Theory]
    [MemberData(nameof(Languages))]
    public void The_shop_of_phones_can_be_read(string language)
    {
        // The shop is a panel and not a popup, so Check finds it by the name "Panel".
        using var game = PanelScene.Open(MobileShopPanelTemplate.Build, save => MakeUp(save, language));
        Check(game);
    }

    private static void MakeUp(UserDataModel save, string language)
    {
        save.language = language;
        // Far beyond what fits as plain digits, so that the notation for large amounts is on the
        // screen.
        save.gold = new BigNumber("1.5e250");
        save.highestFinishedZone = save.highestFinishedZonePersist = 140;
        // Starts at 1 and lasts for half the range of a long, so it doesn't run out during a test
        // and the sum of the two doesn't overflow.
        save.offers.currentOffer = new()
        {
            id = "1",
            sku = "starter_bundle",
            name = "Starter bundle",
            valueDescription = "All that a young hero needs, and a little more",
            price = 499,
            startTime = 1,
            duration = long.MaxValue / 2,
            rewards = { [IAPItemIds.RUBIES] = 500, [RubyItemIds.AUTOZARARID_2] = 3, [RubyItemIds.HERO_PACK_1] = 1, [RubyItemIds.RELICS_X_3] = 1 },
        };
    }

    private static void Check(GameScene game)
    {
        game.Host.Run(0.5f);
        // Without this line a popup that failed to open would pass, as there would be nothing to
        // find fault with.
        Assert.True(Popup.GetTopMostPopup() != null || game.Host.Find("Panel") != null);
        var faults = TextFaults.Find(game.Host, Popup.GetTopMostPopup()?.Object ?? game.Host.Find("Panel"));
        // Puts the faults into the message, one below the other, so that a failure names them
        // together.
        Assert.True(faults.Count == 0, string.Join('\n', faults));
    }
}
