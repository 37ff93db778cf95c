/*
 * Sells an offer of the real server through the simulated store and checks what the player sees,
 * what is given and when the offer goes away. A test usually calls MakeOffer, opens the game and
 * waits until store and offer have both arrived, then moves on by fixed spans of game time. The
 * amounts in the offers differ on purpose, so that the rubies held at the end show which offer was
 * given. Server, machine folders and waiting come from ServiceTest.
 */
using Client.Panels;
using Client.Popups;
using Client.Screen;
using Client.Services;
using Client.Ui;
using Engine.Inputs;
using Engine.Widgets;
using Logic.Economy;
using Logic.Gameplay;
using Logic.Machine;
using Logic.Saves;

namespace Client.Tests.Services;

/// <summary>An offer of the real server, sold by the simulated store.</summary>
public sealed class OfferTests : ServiceTest
{
    [Fact]
    public void An_offer_shows_counts_down_sells_and_is_gone()
    {
        MakeOffer();
        OpenGame(arguments: "--simulate-services");
        // Store and offer arrive independently of each other, so both are waited for before the
        // door is clicked.
        WaitFor(() => Platform.IsStoreOpen() && UIFuncs.IsOfferButtonVisible());
        Game.Run(0.5f);
        Game.Click("BundleDoor");
        Game.Run(0.5f);
        Assert.NotNull(Game.FindText(TextFuncs.AsWritten("Starter <b>bundle")));
        Assert.NotNull(Game.FindText("500"));
        // The offer was made for 24 hours at 11:59 on the server, a little before the game's date,
        // so slightly less is left: the prefix takes 23:50 to 23:59.
        string timeLeft = Game.VisibleTexts().First(text => text.StartsWith("23:5"));
        // More than one second, so that a countdown in seconds must have changed its text.
        Game.Run(1.1f);
        Assert.DoesNotContain(timeLeft, Game.VisibleTexts());

        Game.Click("Buy");
        Game.Run(0.3f);
        Game.Click("Pay");
        // No time is run between the click and this line, so the popup is caught while it grows.
        // Half a second later the scale must be exactly 1.
        Assert.InRange(Popup.GetTopMostPopup()!.Object.LocalScale.X, 0.49f, 0.8f); // The goods spring into view.
        Game.Run(0.5f);
        Assert.Equal(1, Popup.GetTopMostPopup()!.Object.LocalScale.X);
        Assert.Equal(500, Controllers.rubiesController.GetCurrentRubies());
        // The first set is the one that must be contained; other texts may be on the screen as
        // well. The 500 and the 2 are the default goods of MakeOffer.
        Assert.Superset(new HashSet<string>(["Thank you for your purchase.", "500", "2"]), Game.VisibleTexts().ToHashSet());
        Game.Tap(Key.Return);
        Game.Run(0.5f);
        Assert.Null(Popup.GetTopMostPopup());
        Assert.False(UIFuncs.IsOfferButtonVisible());
        Assert.Null(Controllers.offersController.GetCurrentOffer());
    }

    /// <summary>
    /// The store still holds a paid receipt while the save no longer has the offer it belongs to,
    /// so the goods can't be looked up in the current offer at the next start.
    /// </summary>
    [Fact]
    public void An_offer_that_ran_out_while_it_was_paid_is_given_all_the_same()
    {
        MakeOffer();
        OpenGame(arguments: "--simulate-services");
        WaitFor(() => Platform.IsStoreOpen() && Controllers.offersController.HasActiveOffer());
        Platform.inAppPurchases.BeginPurchase("starter_bundle");
        Game.Run(0.3f);
        Game.Click("Pay, and tell the game after its next start");
        ((IStoreListener)Platform.inAppPurchases).OnPurchaseFailed("starter_bundle", PurchaseFailureReason.TimedOut);
        // The purchase was just reported as timed out. Now the offer goes too, and the save is
        // awaited so that the next start really finds neither.
        Controllers.offersController.ClearCurrentOffer();
        SaveManager.SaveAndWait();

        OpenGame(arguments: "--simulate-services");
        WaitFor(() => Controllers.rubiesController.GetCurrentRubies() > 0);
        Assert.Equal(500, Controllers.rubiesController.GetCurrentRubies());
        // A receipt that stayed here would be reported again at the next start.
        Assert.Empty(((SimulatedStore)Kits.Store).Receipts);
    }

    /// <summary>The next offer can be the same product to the store.</summary>
    [Fact]
    public void An_offer_closes_when_the_next_one_comes_and_is_given_when_it_was_paid_meanwhile()
    {
        MakeOffer();
        OpenGame(arguments: "--simulate-services");
        WaitFor(() => Platform.IsStoreOpen() && UIFuncs.IsOfferButtonVisible());
        Popup.ShowOfferPopup(fromUserClick: true);
        Game.Run(0.5f);
        Game.Click("Buy");
        // The same product with 5 rubies instead of 500, so the amount alone tells the two offers
        // apart.
        Server.Run("offer", "starter_bundle", "499", "48", "ruby=5");
        Controllers.offersController.ForceOffer(); // As when the time of the first one is over.
        WaitFor(() => Controllers.offersController.GetCurrentOffer()?.rewards["ruby"] == 5);
        // The popup of the first offer has closed by itself, though the store is still asking for
        // the money.
        Assert.Empty(Game.Stage.FindAll<OfferPopupView>());
        // This answers the purchase that was begun for the first offer, so 500 rubies are due and
        // not 5.
        Game.Click("Pay");
        Game.Run(0.5f);
        Assert.Equal(500, Controllers.rubiesController.GetCurrentRubies());
        Assert.NotNull(Game.FindText("Thank you for your purchase."));
    }

    /// <summary>
    /// Two purchases of one product: the first is paid but not yet told, the second belongs to a
    /// later offer and is canceled. The cancel must not make the game forget what the first one
    /// contained.
    /// </summary>
    [Fact]
    public void A_game_that_is_killed_after_a_canceled_purchase_gives_an_older_one_its_own_goods()
    {
        MakeOffer();
        OpenGame(arguments: "--simulate-services");
        WaitFor(() => Platform.IsStoreOpen() && Controllers.offersController.HasActiveOffer());
        Buy("Pay, and tell the game after its next start");
        ((IStoreListener)Platform.inAppPurchases).OnPurchaseFailed("starter_bundle", PurchaseFailureReason.TimedOut);
        Server.Run("offer", "starter_bundle", "499", "48", "ruby=5");
        Controllers.offersController.ForceOffer();
        WaitFor(() => Controllers.offersController.GetCurrentOffer()?.rewards["ruby"] == 5);
        Buy("Cancel");
        // Waits only for writes that are already under way. A save asked for here would put more
        // on the disk than a killed game leaves.
        SaveManager.WaitForDisk();
        // Copied while the game still runs, so nothing that is written on closing gets in. The
        // store's receipts lie in the same folder and come along.
        foreach (string file in Directory.GetFiles(FolderOf("laptop")))
            File.Copy(file, Path.Combine(FolderOf("killed"), Path.GetFileName(file)));

        // The machine "killed" starts from the copy. The current offer there has 5 rubies, so 500
        // can only come from what was noted for the older purchase.
        OpenGame("killed", "--simulate-services");
        WaitFor(() => Controllers.rubiesController.GetCurrentRubies() > 0);
        Assert.Equal(500, Controllers.rubiesController.GetCurrentRubies());

        void Buy(string answer)
        {
            Platform.inAppPurchases.BeginPurchase("starter_bundle");
            Game.Run(0.3f);
            Game.Click(answer);
        }
    }

    [Fact]
    public void Without_a_store_no_offer_shows()
    {
        MakeOffer();
        OpenGame();
        // Offer and artwork are both there, so a hidden button can only be due to the missing
        // store and not to slow loading.
        WaitFor(() => Controllers.offersController.HasActiveOffer() && UIFuncs.isOfferArtworkLoaded);
        Assert.False(UIFuncs.IsOfferButtonVisible());
        Assert.Null(Popup.ShowOfferPopup(fromUserClick: false));
    }

    [Fact]
    public void Of_more_offers_than_places_a_phone_shows_the_better_ones()
    {
        MakeOffer();
        OpenGame(arguments: ["--simulate-services", "--display", "phone"]);
        WaitFor(UIFuncs.IsOfferButtonVisible);
        Controllers.adController.EnableDebug();
        var hud = Game.Stage.FindAll<MobileHUDController>()[0];
        // The order counts: Shown goes through the places of the bubbles in turn and gives the
        // button that stands at each.
        Assert.Equal([hud.offerwallButton, hud.bundleButton], Shown());

        Controllers.rubiesController.AddRubies(1, RubiesOrigin.None); // Now there are videos for rubies.
        Assert.Equal([hud.eventAdsButton, hud.bundleButton], Shown());

        IEnumerable<ButtonView?> Shown()
        {
            Game.Run(0.1f);
            // Single throws when a place is empty or when two of these buttons share it, so the
            // comparison also proves that each place has exactly one. The short run before lets
            // the buttons move first.
            ButtonView?[] all = [hud.mainScreenAdsButton, hud.eventAdsButton, hud.offerwallButton, hud.bundleButton];
            return hud.bubblePositions.Select(place => all.Single(button => button!.Object.Position == place.Position));
        }
    }

    /// <summary>Each of those brings as many souls as a whole world.</summary>
    [Fact]
    public void A_thousand_hero_souls_are_not_offered_as_a_thousand_quick_ascensions() =>
        Assert.NotEqual(OfferRewardEntry.GetIcon(RubyItemIds.SOUL_PACK_1, 1000), OfferRewardEntry.GetIcon(RubyItemIds.HERO_SOUL_X_1, 1000));

    /// <summary>The offer shows mercenaries only in its picture.</summary>
    [Fact]
    public void Mercenaries_of_an_offer_are_confirmed_and_it_leaves_the_bundles_of_a_phone()
    {
        // Replaces the default goods, so mercenaries are the only thing that the confirmation can
        // list.
        MakeOffer("hireMerc=3");
        OpenGame(arguments: ["--simulate-services", "--display", "phone"]);
        WaitFor(() => Platform.IsStoreOpen() && UIFuncs.IsOfferButtonVisible());
        Popup.ShowRubyIAPPopup();
        Game.Run(0.3f);
        Assert.NotNull(Game.Stage.Find("OfferButton"));
        Platform.inAppPurchases.BeginPurchase("starter_bundle");
        Game.Run(0.3f);
        Game.Click("Pay");
        Game.Run(0.3f);
        Assert.NotNull(Game.FindText("Thank you for your purchase."));
        // A missing object or label makes the whole chain null, which fails here as a wrong amount
        // would.
        Assert.Equal("3", Game.Stage.Find("Reward")?.Find("Amount")?.Get<Label>()?.Text);
        Popup.GetTopMostPopup()!.Escape();
        Game.Run(0.3f);
        Assert.Null(Game.Stage.Find("OfferButton"));
    }

    /// <summary>
    /// Goods that are passed in replace the default ones as a whole, they are not added. The clock
    /// is moved first, because the offer's time counts from the moment the server makes it.
    /// </summary>
    private void MakeOffer(params string[] rewards)
    {
        // A little before the game's own date.
        Server.Clock.MoveTo(new(2026, 3, 1, 11, 59, 0, default));
        string[] goods = rewards.Length > 0 ? rewards : ["ruby=500", "1autoclicker=2"];
        // The tag in the name is there to be shown as typed: the first test looks for it through
        // TextFuncs.AsWritten.
        Server.Run(["offer", "starter_bundle", "499", "24", .. goods, "--name", "Starter <b>bundle", "--description", "All that a hero needs"]);
    }
}
