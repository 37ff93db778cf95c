/*
 * Plays the gild popups in a running GameScene and checks how gilds are unpacked, moved, priced
 * and described. Each test opens its own scene, in most cases with a save whose hero 3 already
 * holds gilds. Input goes in through game.Host, and the outcome is read from the stage or from the
 * static Controllers, which belong to the running game. After a popup is opened or clicked, the
 * host has to run for a moment before its objects can be looked up.
 */
using Client.Panels;
using Client.Popups;
using Engine.Inputs;
using Engine.Widgets;
using GameScenes;
using Logic.Core;
using Logic.Gameplay;

namespace Client.Tests.Panels;

public sealed class GildTests : ClientTest
{
    /// <summary>
    /// The first number is the gilds bought at once, the second the chests they come in: one and
    /// two gilds get a chest each, while five share three.
    /// </summary>
    [Theory]
    [InlineData(1, 1)]
    [InlineData(2, 2)]
    [InlineData(5, 3)]
    public void New_gilds_are_unpacked_before_the_popup_can_be_closed(int gilds, int chests)
    {
        using var game = new GameScene();
        HeroEvents.EpicHeroesPurchased(new() { [3] = gilds });
        game.Host.Run(0.3f);
        Assert.Equal(chests, game.Host.Stage.FindAll<GildedHeroChestLogic>().Count);
        for (int chest = 1; chest <= chests; chest++)
        {
            // Asked before each chest, so a Close button that appears while one is still shut
            // fails the test.
            Assert.Null(game.Host.Stage.Find("Close"));
            game.Host.Click($"Chest{chest}");
            game.Host.Click($"Chest{chest}"); // Plays again, but counts once.
            game.Host.Run(1.1f);
        }
        game.Host.Click("GetMore");
        game.Host.Run(0.1f);
        Assert.NotEmpty(game.Host.Stage.FindAll<GildedHeroEntryController>());
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void The_return_key_opens_one_chest_after_the_other_and_then_closes_the_popup(bool areRelics)
    {
        using var game = new GameScene(save => save.numAscensionsThisTranscension = 3);
        if (areRelics)
            Controllers.itemsController.BuyAscensionItems(2, true);
        else
            HeroEvents.EpicHeroesPurchased(new() { [3] = 2 });
        game.Host.Run(1);
        // Two presses open the two chests or relics and the third closes the popup, so a popup
        // must still be on top before each of them.
        for (int press = 0; press < 3; press++)
        {
            Assert.NotNull(Popup.GetTopMostPopup());
            game.Host.Tap(Key.Return);
            game.Host.Run(1.1f);
        }
        Assert.Null(Popup.GetTopMostPopup());
    }

    [Fact]
    public void Gilds_move_by_the_key_that_is_held()
    {
        using var game = new GameScene(save =>
        {
            (save.heroSouls, save.highestGold) = (1000, 1e300);
            save.heroCollection.heroes[3] = new() { id = 3, epicLevel = 4 };
        });
        Popup.ShowGildedHeroesPopup();
        game.Host.Run(0.3f);
        // Hero 3 starts with four gilds. Shift brings one of them to hero 2, giving (1, 3), and Q
        // brings the remaining three, giving (4, 0).
        ClickHolding(2, Key.LeftShift);
        Assert.Equal((1, 3), Count());
        ClickHolding(2, Key.Q);
        Assert.Equal((4, 0), Count());

        void ClickHolding(uint hero, Key key)
        {
            // The key goes down one frame before the click, so that it already counts as held when
            // the row is pressed, and comes up only afterwards.
            game.Host.Send(new InputEvent(InputKind.KeyPressed, Key: key));
            game.Host.Step();
            // The rows begin with hero 2, so hero 2 is row 0.
            game.Host.Click(game.Host.Stage.FindAll<GildedHeroEntryController>()[(int)hero - 2].Object);
            game.Host.Send(new InputEvent(InputKind.KeyReleased, Key: key));
            game.Host.Run(0.1f);
        }
    }

    [Fact]
    public void On_a_phone_no_row_offers_what_souls_do_not_suffice_for_any_more()
    {
        using var game = new GameScene(
            save =>
            {
                (save.heroSouls, save.highestGold) = (100, 1e300);
                save.heroCollection.heroes[3] = new() { id = 3, epicLevel = 4 };
            },
            arguments: ["--display", "phone"]);
        Popup.ShowGildedHeroesPopup();
        game.Host.Run(0.3f);
        var rows = game.Host.Stage.FindAll<GildedHeroEntryController>();
        // Row 2 belongs to hero 4, which is not part of the move. Its button must go off merely
        // because the souls were spent elsewhere: at 80 a gild, 100 souls pay for one move and
        // leave 20.
        Assert.True(rows[2].gildButton!.Object.Require<Button>().Interactable);
        game.Host.Click(rows[0].gildButton!.Object);
        game.Host.Agree();
        game.Host.Run(0.3f);
        Assert.Equal((1, 3), Count());
        Assert.False(rows[2].gildButton!.Object.Require<Button>().Interactable);
    }

    /// <summary>A click with the key held spends them without a question.</summary>
    [Fact]
    public void What_it_costs_to_move_all_gilds_is_told_before()
    {
        using var game = new GameScene(save =>
        {
            save.highestGold = 1e300;
            save.heroCollection.heroes[3] = new() { id = 3, epicLevel = 50 };
        });
        Popup.ShowGildedHeroesPopup();
        game.Host.Run(0.3f);
        game.Host.MovePointer(game.Host.Stage.FindAll<GildedHeroEntryController>()[0].Object);
        game.Host.Run(0.3f);
        // Fifty gilds at 80 souls each make 4,000.
        Assert.NotNull(game.Host.FindText("all gilds from other heroes. (4,000 Hero Souls)"));
    }

    [Fact]
    public void The_bonus_of_many_gilds_is_told_in_full()
    {
        using var game = new GameScene(save =>
        {
            save.highestGold = 1e300;
            save.heroCollection.heroes[3] = new() { id = 3, epicLevel = 3860 };
        });
        Popup.ShowGildedHeroesPopup();
        game.Host.Run(0.3f);
        // Each gild adds 50%, so 3860 of them make 193,000%, written as 193K%, while the count
        // itself is not shortened.
        Assert.NotNull(game.Host.FindText("3860x Gilded (+193K%)"));
    }

    /// <summary>
    /// Gilds of hero 2, then of hero 3. Moving between the two keeps the sum at four.
    /// </summary>
    private static (long, long) Count() => (Controllers.heroesController.GetHero(2).epicLevel, Controllers.heroesController.GetHero(3).epicLevel);
}
