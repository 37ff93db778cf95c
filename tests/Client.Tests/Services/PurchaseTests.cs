/*
 * Follows single purchases from the store's question to the goods in the save, also when they are
 * canceled, refused, left without an answer or cut off by the end of the game. Open starts a new
 * game on the same folder, so calling it again is a restart that knows only what is on the disk.
 * Answer begins the purchase of one ruby bundle and clicks a button of the simulated store. The
 * controllers are static, so the class shares the "Logic" collection, whose tests don't run side
 * by side.
 */
using Client.Panels;
using Client.Popups;
using Client.Services;
using Engine.Hosts;
using GameScenes;
using Logic.Core;
using Logic.Gameplay;
using Logic.Machine;

namespace Client.Tests.Services;

/// <summary>Buys from the simulated store, whose receipts survive the game.</summary>
[Collection("Logic")]
public sealed class PurchaseTests : IDisposable
{
    private const string Bundle = "rubiespack240";
    /// <summary>
    /// What Bundle brings; the two constants have to be changed together.
    /// </summary>
    private const int Rubies = 240;

    private readonly string _folder = Directory.CreateTempSubdirectory("purchases").FullName;
    private GameScene? _game;

    /// <summary>
    /// Reads the static controllers, so it follows the game that was opened last.
    /// </summary>
    private static double Held => Controllers.rubiesController.GetCurrentRubies();
    private static SimulatedStore Store => (SimulatedStore)Kits.Store;
    /// <summary>
    /// Needs a call of Open before it.
    /// </summary>
    private HeadlessHost Host => _game!.Host;

    [Fact]
    public void A_bundle_is_paid_once_and_given_once()
    {
        Open();
        Popup.ShowRubyIAPPopup();
        Host.Run(0.3f);
        Assert.Equal(6, Host.VisibleTexts().Count(text => text.StartsWith('$')));
        Answer("Pay");
        Assert.Equal(Rubies, Held);
        // The receipt is closed as soon as the goods are given. Left open, it would be reported at
        // the next start.
        Assert.Empty(Store.Receipts);
        Assert.Contains(Host.VisibleTexts(), text => text.Contains($"{Rubies}"));

        Open(); // From the disk.
        Assert.Equal(Rubies, Held);
    }

    [Fact]
    public void A_skin_comes_with_an_autoclicker()
    {
        Open();
        Popup.ShowAutoclickerSelectPopup();
        Host.Run(0.3f);
        Host.Click(Host.Stage.FindAll<AutoZararidPurchaseEntryController>().Find(tile => tile.skinId == AutoclickerSkinIds.UNICORN_AUTOZARARID_ID)!.Object);
        Host.Run(0.2f);
        Assert.Contains(Host.VisibleTexts(), text => text.Contains("$9.99"));
        Host.Click("Pay");
        Host.Run(0.2f);

        // Nothing asks for a save before this restart, so the purchase itself must have written
        // the goods.
        Open();
        Assert.True(Controllers.autoClickController.HasAutoclickerSkin(AutoclickerSkinIds.UNICORN_AUTOZARARID_ID));
        Assert.Equal(1, Controllers.autoClickController.GetTotalAutoclickers());
    }

    /// <summary>
    /// A null message stands for the player's own cancel, which shows nothing and raises
    /// IAPCanceled once. The others show the message and don't raise it.
    /// </summary>
    [Theory]
    [InlineData("Cancel", null)]
    [InlineData("Refuse the card", "Purchase failed. Please try again later.")]
    [InlineData("Answer nothing for 10 s", "Purchase failed. Please try again later.")]
    public void What_is_not_paid_is_not_given(string answer, string? message)
    {
        Open();
        var canceled = new List<string>();
        GameEvents.IAPCanceled += (itemId, price, currency, _) => canceled.Add($"{itemId} {price} {currency}");
        Answer(answer);
        // Longer than the 10 s of the silent answer, so that its time is over in this run.
        Host.Run(11);
        Assert.Equal(0, Held);
        // Without a message both sides are false and the line passes; with one, the text must be
        // on the screen.
        Assert.Equal(message != null, message != null && Host.FindText(message) != null);
        Assert.Equal(message == null ? [$"{Bundle} 4.99 USD"] : [], canceled);
    }

    [Fact]
    public void Whoever_paid_gets_the_goods_even_when_the_game_was_killed()
    {
        Open();
        Answer("Pay, and tell the game after its next start");
        Assert.Equal(0, Held);

        Open(); // The game hears of it now, and dies again: nobody closed the purchase.
        string receipts = Path.Combine(_folder, "simulated-store.json"), save = Path.Combine(_folder, "playerSaveData.txt");
        Assert.Equal(Rubies, Held);
        Assert.Equal("{}", File.ReadAllText(receipts));
        // The save keeps the transaction as a key, and by that key a repeated receipt is
        // recognized.
        string transaction = Controllers.userDataController.GetUserDataModel().purchaseHashes.Keys.Single();
        Assert.True(File.Exists(save));
        // Puts the closed receipt back under its old number, as if the store had never heard that
        // it was closed. Double braces insert a value here, single ones belong to the JSON.
        File.WriteAllText(receipts, $$"""{"{{transaction}}":"{{Bundle}}"}""");

        Open();
        Assert.Equal(Rubies, Held);
        // The known receipt is closed again, but its goods are not given twice: 240 stays 240.
        Assert.Equal("{}", File.ReadAllText(receipts));
    }

    /// <summary>
    /// The receipt names a product that the game can't match to any goods, so it is neither given
    /// nor closed.
    /// </summary>
    [Fact]
    public void A_purchase_that_nobody_knows_stays_open()
    {
        File.WriteAllText(Path.Combine(_folder, "simulated-store.json"), """{"7":"something from last year"}""");
        Open();
        Assert.Single(Store.Receipts);
    }

    [Fact]
    public void Without_network_the_player_is_told()
    {
        Open();
        // Only now, after the store has opened, so that the purchase itself fails and not the
        // opening.
        Store.IsOnline = false;
        Platform.inAppPurchases.BeginPurchase(Bundle);
        Host.Run(0.2f);
        Assert.NotNull(Host.FindText("Purchase failed. Please try again later."));
    }

    [Fact]
    public void Without_a_store_nothing_asks_for_money()
    {
        Open(isSimulated: false);
        Assert.Null(Popup.ShowRubyIAPPopup());
        // Unlike the shop, this prompt opens without a store too; it only tells that rubies are
        // lacking.
        Popup.ShowBuyRubiesPrompt();
        Host.Run(0.3f);
        Assert.NotNull(Host.FindText("You need more Rubies!"));
        Assert.Null(Popup.ShowOfferPopup(fromUserClick: false));
    }

    public void Dispose()
    {
        // The game goes first, as it may still use files in the folder. It is null when a test
        // fails before Open.
        _game?.Dispose();
        Directory.Delete(_folder, recursive: true);
    }

    /// <summary>What was not written before is lost, as if the game had been killed.</summary>
    private void Open(bool isSimulated = true)
    {
        _game?.Dispose();
        _game = new GameScene(folder: _folder, arguments: isSimulated ? ["--simulate-services"] : []);
        Host.Run(0.3f);
    }

    /// <summary>
    /// The first run lets the store's question appear, the second lets the game take in the answer.
    /// </summary>
    private void Answer(string answer)
    {
        Platform.inAppPurchases.BeginPurchase(Bundle);
        Host.Run(0.2f);
        Host.Click(answer);
        Host.Run(0.2f);
    }
}
