/*
 * Tests spending rubies and receiving what they buy: shop offers, timelapses, presents, relic
 * chests and autoclicker skins. OpenShop starts a game, sets the rubies and opens the shop; Buy
 * clicks an offer and agrees to the question that follows. Offers are addressed by their position
 * in the shop, so changing the order of the offers means changing the indexes here. Results are
 * read from the controllers and compared with what the popups show.
 */
using Client.Panels;
using Client.Popups;
using Client.Ui;
using GameScenes;
using Logic.Core;
using Logic.Economy;
using Logic.Gameplay;
using Logic.Machine;
using Logic.Saves;

namespace Client.Tests.Popups;

public sealed class ShopTests : ClientTest
{
    [Fact]
    public void What_is_bought_is_paid_once_and_there()
    {
        using var game = OpenShop(rubies: 3000);
        Assert.NotNull(game.Host.FindText("*      ")); // The price of a timelapse depends on its length.
        // The first autoclicker costs 1000 of the 3000 rubies. The next one is then offered for
        // 1,500.
        Buy(game, 1);
        Assert.Equal((2000, 1), (Controllers.rubiesController.GetCurrentRubies(), Controllers.autoClickController.GetTotalAutoclickers()));
        // Each one makes the next dearer.
        Assert.NotNull(game.Host.FindText("1,500"));
        Assert.NotNull(game.Host.FindText("Thank you!"));

        Buy(game, 3);
        // Offer 3 costs 500, which leaves 1500 of 2000. A second charge would show here.
        Assert.Equal(1500, Controllers.rubiesController.GetCurrentRubies());
        game.Host.Agree();
        game.Host.Run(0.3f);
        // The offer can not be bought again right away, so its button is hidden.
        Assert.False(game.Host.Stage.FindAll<ShopPurchaseOptionView>()[3].BuyButton.Object.Active);
    }

    [Fact]
    public void Too_few_rubies_buy_nothing()
    {
        // One ruby short of the 500 that offer 3 costs.
        using var game = OpenShop(rubies: 499);
        game.Host.Click(game.Host.Stage.FindAll<ShopPurchaseOptionView>()[3].BuyButton.Object);
        game.Host.Run(0.3f);
        Assert.NotNull(game.Host.FindText("You need more Rubies!"));
        Assert.Equal(499, Controllers.rubiesController.GetCurrentRubies());
    }

    [Fact]
    public void What_rubies_do_not_suffice_for_is_grey_outside_of_the_shop_too()
    {
        using var game = new GameScene(save => save.numAscensionsThisTranscension = 1);
        var mercenaries = Controllers.mercenaryController;
        // Fills all places first, so that dismissing one later frees a place while the ascension
        // popup is open.
        while (mercenaries.CanHireMercenary())
            mercenaries.AddRandomMercenary();
        game.Host.Click("MercenariesTab");
        Popup.ShowAscensionPopup();
        game.Host.Run(0.5f);
        Assert.Equal([true], AreTooDear());
        // Brings the rubies to exactly 450, whatever was there before: the amount added is the
        // difference.
        Controllers.rubiesController.AddRubies(450 - Controllers.rubiesController.GetCurrentRubies(), RubiesOrigin.None);
        mercenaries.DismissMercenary(mercenaries.GetMercenaries()[0]);
        game.Host.Run(0.2f);
        // With a free place a second price appears. One is above 450 and one is not; sorting puts
        // true first, so their order on the stage does not matter.
        Assert.Equal([true, false], AreTooDear().OrderDescending());

        // Searches the stage at each call, as the number of prices changes during the test.
        IEnumerable<bool> AreTooDear() => game.Host.Stage.FindAll<RubyPriceLook>().Select(price => price.Object.Require<ButtonLook>().IsTooDear);
    }

    [Fact]
    public void The_timelapse_is_chosen_by_its_length()
    {
        using var game = OpenShop(rubies: 200);
        game.Host.Click(game.Host.Stage.FindAll<ShopPurchaseOptionView>()[0].BuyButton.Object);
        game.Host.Run(0.3f);
        string bought = "";
        // Collects item and price of each purchase, so a second one would lengthen the text. The
        // listener is added before the length is chosen.
        GameEvents.PurchasedItemWithRubies += (item, _, price) => bought += $"{item} {price};";
        // The second length is the one of 24, and its price of 200 takes all the rubies.
        game.Host.Click(game.Host.Stage.FindAll<TimelapsePurchaseEntry>()[1].button.Object);
        game.Host.Run(0.3f);
        game.Host.Agree();
        game.Host.Run(0.3f);
        Assert.Equal("timelapse24 200;", bought);
    }

    [Fact]
    public void Presents_are_opened_together_and_are_the_players_before_they_show()
    {
        using var game = new GameScene(save => save.unopenedYulbrightPresents = 60);
        Popup.ShowYulbrightPresentPopup();
        game.Host.Run(0.3f);
        game.Host.Click("Present");
        // Stops at the first frame that shows the result, after at most 60. The presents must be
        // used up and the rubies credited by then, not at the end of the show.
        for (int frame = 0; frame < 60 && game.Host.FindText("60 Yulbright Presents Opened!") == null; frame++)
            game.Host.Step();
        Assert.NotNull(game.Host.FindText("60 Yulbright Presents Opened!"));
        Assert.Equal(0u, Controllers.christmasGiftController.GetNumUnopenedYulbrightGifts());
        Assert.True(Controllers.rubiesController.GetCurrentRubies() > 0);
    }

    /// <summary>The last chest brings the cross back.</summary>
    [Fact]
    public void Bought_relics_wait_in_chests()
    {
        // Three ascensions are set before the purchase of relics, which yields three chests below.
        using var game = OpenShop(rubies: 400, save => save.numAscensionsThisTranscension = 3);
        Buy(game, 5);
        var chests = game.Host.Stage.FindAll<RelicChestLogic>();
        Assert.Equal(3, chests.Count);
        foreach (var chest in chests)
        {
            // Checked before each chest is opened: as long as one is closed, the popup has no
            // cross, so no relic is left behind unseen.
            Assert.False(Popup.GetTopMostPopup()!.CloseButton.Object.Active);
            game.Host.Click(chest.Object);
            game.Host.Run(1.1f);
            Assert.True(chest.itemView.Object.Active);
        }
        Assert.True(Popup.GetTopMostPopup()!.CloseButton.Object.Active);
    }

    /// <summary>
    /// There is room for 200 relics. With 198 owned, two of the three bought get a chest and one
    /// becomes Forge Cores; with 200 owned all three do, and no line about received relics appears.
    /// </summary>
    [Theory]
    [InlineData(198, "There is room for 2 of 3 Relics. The rest becomes Forge Cores.", "You have received 2 Relics!")]
    [InlineData(200, "There is room for 0 of 3 Relics. The rest becomes Forge Cores.", null)]
    public void Relics_without_a_place_become_forge_cores_and_the_player_knows(int owned, string warning, string? received)
    {
        using var game = OpenShop(1000);
        var relics = Controllers.itemsController;
        relics.BuyAscensionItems(owned, false);
        game.Host.Run(0.3f);
        game.Host.Click(game.Host.Stage.FindAll<ShopPurchaseOptionView>()[5].BuyButton.Object);
        game.Host.Run(0.7f);
        Assert.Contains(game.Host.VisibleTexts(), text => text.Contains(warning));
        // The warning stands in the question itself, so the player reads it before paying.
        game.Host.Click("Button A");
        game.Host.Run(0.3f);

        // Built from the controller after the purchase, as the number of cores is not fixed by the
        // test.
        string cores = $"What found no room became {relics.GetTotalSalvagePoints()} Forge Cores.";
        Assert.Contains(received == null ? cores : $"{received}\n{cores}", game.Host.VisibleTexts());
        Assert.Equal(200 - owned, game.Host.Stage.FindAll<RelicChestLogic>().Count);
        // Without chests there is nothing to wait for, so the cross is there at once.
        Assert.Equal(owned == 200, Popup.GetTopMostPopup()!.CloseButton.Object.Active);
    }

    [Fact]
    public void An_owned_skin_is_chosen_with_a_click()
    {
        using var game = new GameScene(save => save.autoclickers = 1);
        // Skin 5 is granted and skin 4 is not, so the two clicks below try an owned and a missing
        // one.
        Controllers.autoClickController.GrantAutoclickerSkin(5);
        Popup.ShowAutoclickerSelectPopup();
        game.Host.Run(0.3f);
        var tiles = game.Host.Stage.FindAll<AutoZararidPurchaseEntryController>();
        game.Host.Click(tiles.Find(tile => tile.skinId == 5)!.Object);
        // The click on the missing skin comes last. If it changed the choice, the check below
        // would see 4 instead of 5.
        game.Host.Click(tiles.Find(tile => tile.skinId == 4)!.Object);
        Assert.Equal(5u, Controllers.autoClickController.GetCurrentAutoclickerSkinId());
        Assert.Equal([5u], tiles.Where(tile => tile.checkmarkIcon.Object.Active).Select(tile => tile.skinId));
    }

    [Fact]
    public void Skins_from_shops_that_are_not_there_stay_hidden()
    {
        using var game = new GameScene();
        // Moves the clock 365 days ahead, in milliseconds, before the popup is opened. Whatever is
        // missing from the list is then not missing because of its date.
        ServerTimeKeeper.instance.OverrideTimestamp(GameScene.StartTime + 31_536_000_000); // All of them are out by then.
        Popup.ShowAutoclickerSelectPopup();
        Assert.Equal([1u, 4u, 0u], game.Host.Stage.FindAll<AutoZararidPurchaseEntryController>().Select(tile => tile.skinId));
    }

    /// <summary>
    /// The caller owns the returned scene and has to dispose it. The optional makeUp runs after the
    /// defaults and can overrule them.
    /// </summary>
    private static GameScene OpenShop(double rubies, Action<UserDataModel>? makeUp = null)
    {
        var game = new GameScene(save =>
        {
            save.highestFinishedZone = save.highestFinishedZonePersist = 20;
            makeUp?.Invoke(save);
        });
        game.Host.Run(0.1f);
        // Rubies are written into the running game's model after its first frames and before the
        // shop opens, so the shop starts with exactly this amount.
        Controllers.userDataController.GetUserDataModel().rubies = rubies;
        Popup.ShowShopPopup();
        game.Host.Run(0.3f);
        return game;
    }

    /// <summary>
    /// Expects the shop to be open, and takes the offer's position counted from 0. The pause before
    /// agreeing gives the question time to appear and accept a yes.
    /// </summary>
    private static void Buy(GameScene game, int index)
    {
        game.Host.Click(game.Host.Stage.FindAll<ShopPurchaseOptionView>()[index].BuyButton.Object);
        game.Host.Run(0.3f);
        game.Host.Agree();
        game.Host.Run(0.3f);
    }
}
