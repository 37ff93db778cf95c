/*
 * Checks how ancients are offered, summoned, levelled and given back, by clicking and typing in
 * the ancients panel and reading the save and the controllers. Most tests open the panel alone
 * with a prepared save, while those about the tab's mark and the phone's layout build a GameScene.
 * What a click changes appears in the panel only after the host has stepped or run, so each change
 * is followed by one before the next look. GetSave and GetLevel read the current model afresh, as
 * an import can replace it.
 */
using Client.Panels;
using Client.Popups;
using Client.Ui;
using Engine.Inputs;
using Engine.Widgets;
using GameScenes;
using Logic.Core;
using Logic.Gameplay;
using Logic.Saves;

namespace Client.Tests.Panels;

public sealed class AncientPanelTests : ClientTest
{
    [Fact]
    public void An_ancient_is_chosen_summoned_and_levelled()
    {
        using var game = PanelScene.Open(AncientsPanelTemplate.Build, save => save.heroSouls = 100);
        var host = game.Host;
        Assert.Null(host.Stage.Find("Respec"));
        host.Click("SummonAncient");
        host.Run(0.5f);
        var offer = Controllers.ancientsController.GetAncientsToChooseFrom();
        // Counts the offered ancients whose names can be found on the stage, so an offer that is
        // made but not shown fails as well. Accept must be missing until one of them is picked.
        Assert.Equal(4, offer.Values.Count(ancient => host.FindText(Controllers.ancientsController.GetAncientName(ancient)) != null));
        Assert.Null(host.Stage.Find("Accept"));

        host.Click("Ancient");
        host.Step();
        host.Tap(Key.Return);
        host.Run(0.5f);
        Assert.Equal(0, Popup.GetNumOpenPopups());
        var row = Assert.Single(host.Stage.FindAll<AncientEntryController>());
        // The click by name is expected to pick the first of those offered, so the first key of
        // the offer must be the only ancient owned, at level 1.
        Assert.Equal((offer.Keys.First(), 1), (Assert.Single(GetSave().ancients.ancients).Key, GetLevel()));

        host.Click(row.levelUpButton.Object);
        host.Step();
        Assert.Equal(2, GetLevel());
        Assert.NotNull(host.FindText("LVL 2"));
        Assert.NotNull(host.Stage.Find("Respec"));
    }

    [Fact]
    public void The_tab_calls_until_it_was_opened()
    {
        using var game = new GameScene(save => save.heroSouls = 10);
        Assert.NotNull(FindMark());
        game.Host.Click("AncientsTab");
        game.Host.Run(0.5f);
        Assert.Null(FindMark());

        // Looks only for marks that are active in the scene: the component may stay on its tab,
        // and a hidden one counts as gone.
        TabAttentionComponent? FindMark() =>
            game.Host.Stage.FindAll<TabAttentionComponent>().Find(mark => mark.tabButtonType == TabButtonType.AncientsTab && mark.Object.IsActiveInScene);
    }

    [Fact]
    public void Who_is_rich_summons_all_and_gets_most_of_it_back()
    {
        using var game = PanelScene.Open(AncientsPanelTemplate.Build, save => save.heroSouls = 1e9);
        game.Host.Click("SummonAll");
        game.Host.Run(0.2f);
        Assert.True(Controllers.ancientsController.HasAllAncients());
        game.Host.Press(); // The second half of a double click.
        game.Host.Release();
        game.Host.Step();
        // Just 0.2 seconds after the summons, neither the late click nor this submit may spend
        // souls on a row that has only now appeared. All levels must still be 1.
        game.Host.Stage.Selection.Select(game.Host.Stage.FindAll<AncientEntryController>()[0].levelUpButton.Object);
        game.Host.Stage.Selection.Submit(); // As a controller does it.
        Assert.All(GetSave().ancients.ancients.Values, ancient => Assert.Equal(1, ancient.level));
        game.Host.Run(0.5f);
        Assert.Null(game.Host.Stage.Find("Summon"));

        // Both amounts are read before the respec, because afterwards there are no ancients left
        // to reckon a refund from.
        var refund = Controllers.ancientsController.GetRespecHeroSouls();
        var before = Controllers.heroSoulsController.GetCurrentHeroSouls();
        // Scrolls as far down as the list goes, since Respec has to be in view to be clicked.
        game.Host.Stage.FindAll<ScrollArea>()[0].Scrolled = float.MaxValue;
        game.Host.Run(0.1f);
        game.Host.Click("Respec");
        game.Host.Step();
        game.Host.Agree();
        game.Host.Run(0.1f);
        Assert.Equal((before + refund).ToString(), Controllers.heroSoulsController.GetCurrentHeroSouls().ToString());
        Assert.Empty(game.Host.Stage.FindAll<AncientEntryController>());
        Assert.Null(game.Host.Stage.Find("LevelScale"));
    }

    [Fact]
    public void A_phone_offers_an_order_while_there_is_something_to_order()
    {
        using var game = new GameScene(save => save.heroSouls = 1e9, () => AncientsPanelTemplate.BuildForPhone().Object, arguments: ["--display", "phone"]);
        // The ancients are bought through the controller, not the panel, so the panel has to
        // notice by itself that there is something to sort, and after the respec that there is
        // not.
        Controllers.ancientsController.PurchaseAllRemainingAncients();
        game.Host.Run(0.1f);
        Assert.NotNull(game.Host.FindText("Sort by unlock order"));
        Controllers.ancientsController.RespecAncients();
        game.Host.Run(0.1f);
        Assert.Null(game.Host.FindText("Sort by unlock order"));
    }

    [Fact]
    public void Another_game_has_steps_of_its_own()
    {
        using var game = PanelScene.Open(AncientsPanelTemplate.Build, save => Own(save, 1e6));
        // The steps grow with the level owned: 1e6 gives x100 and 1e7 gives x1000. After the
        // import the button must show the step of the new save and not keep the old one.
        Assert.Equal("x100", GetStep());
        var other = new UserDataModel();
        Own(other, 1e7);
        Controllers.Import(other);
        game.Host.Run(0.1f);
        Assert.Equal("x1000", GetStep());

        static void Own(UserDataModel save, BigNumber level) => save.ancients.ancients[8] = new() { id = 8, uid = 8, level = level };
        string GetStep() => game.Host.Stage.FindAll<AncientEntryController>()[0].levelUpButton.TextObject!.Require<Label>().Text;
    }

    [Fact]
    public void A_step_that_takes_more_souls_than_there_are_is_red_in_every_row()
    {
        using var game = PanelScene.Open(AncientsPanelTemplate.Build, save =>
        {
            save.heroSouls = 50;
            // Ids 3 to 19 make 17 rows, more than are in view at once. The step is chosen at the
            // top and the colours are read at the end, so rows that scroll in later are checked
            // too.
            for (uint id = 3; id < 20; id++)
                save.ancients.ancients[id] = new() { id = id, uid = id, level = 1 };
        });
        game.Host.Click("Step_2");
        game.Host.Run(0.1f);
        game.Host.Stage.FindAll<ScrollArea>()[0].Scrolled = float.MaxValue;
        game.Host.Run(0.1f);
        var offers = game.Host.Stage.FindAll<AncientEntryController>().Select(row => row.levelUpButton)
            .Where(button => game.Host.IsVisible(button.Object) && button.Object.Require<Button>().Interactable).ToList();
        // Assert.All passes on an empty list, so without this line the test would prove nothing if
        // no button were in view.
        Assert.NotEmpty(offers);
        Assert.All(offers, offer => Assert.Equal(Theme.TextAlarm, offer.CostText!.Require<Label>().Color));
    }

    [Fact]
    public void With_V_held_the_number_of_levels_is_typed()
    {
        using var game = PanelScene.Open(AncientsPanelTemplate.Build, save => save.heroSouls = 1e9);
        var host = game.Host;
        Controllers.ancientsController.PurchaseAncient(8);
        host.Run(0.1f);
        // No release is sent yet, so V counts as held while the button offers ENTER and is
        // clicked. It is let go before the number is typed.
        host.Send(new InputEvent(InputKind.KeyPressed, Key: Key.V));
        host.Run(0.1f);
        var button = host.Stage.FindAll<AncientEntryController>()[0].levelUpButton;
        Assert.Equal("ENTER", button.TextObject!.Require<Label>().Text);
        host.Click(button.Object);
        host.Run(0.2f);
        host.Send(new InputEvent(InputKind.KeyReleased, Key: Key.V));
        host.Run(0.1f);
        host.Type("1.5e3");
        host.Tap(Key.Return);
        host.Run(0.1f);
        // The ancient had level 1 from its purchase and the typed 1.5e3 adds 1500, which makes
        // 1501.
        Assert.Equal((1501, 0), (GetLevel(), Popup.GetNumOpenPopups()));
    }

    /// <summary>
    /// It is the value that must be whole, not the spelling: 1.5e3 is 1500 and counts, 1.5 does
    /// not. Empty, zero, negative and malformed input gives null, which the cast to int? keeps as
    /// null.
    /// </summary>
    [Theory]
    [InlineData("1000", 1000)]
    [InlineData("1.5e3", 1500)]
    [InlineData("1.0e3", 1000)]
    [InlineData("", null)]
    [InlineData("0", null)]
    [InlineData("1.5", null)]
    [InlineData("1e", null)]
    [InlineData("e3", null)]
    [InlineData("1.e3", null)]
    [InlineData("1e3.0", null)]
    [InlineData("1e2e3", null)]
    [InlineData("1..5e3", null)]
    [InlineData("-5", null)]
    [InlineData("abc", null)]
    public void Only_whole_numbers_are_levels(string typed, int? levels) =>
        Assert.Equal(levels, (int?)EnterLevelPopupView.ReadLevels(typed)?.ToDouble());

    private static UserDataModel GetSave() => Controllers.userDataController.GetUserDataModel();
    /// <summary>
    /// Single throws unless exactly one ancient is owned, so this serves only tests that own just
    /// one.
    /// </summary>
    private static int GetLevel() => (int)GetSave().ancients.ancients.Values.Single().level.ToDouble();
}
