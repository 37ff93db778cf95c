/*
 * Plays the real game scene with a ControllerHand and checks what the game's state says
 * afterwards. Each test builds a GameScene, often with a prepared save, then lets the hand press,
 * choose and steer, and reads the outcome from the static Controllers, the stage or the host's
 * device. Choices are made by object name, so the object must be on the stage when the hand looks
 * for it. Most waits between steps give popups, panels or clan answers the time to arrive.
 */
using Client.Clans;
using Client.Panels;
using Client.Popups;
using Client.Screen;
using Client.Ui;
using Engine.Hosts;
using Engine.Inputs;
using Engine.Scenes;
using Engine.Widgets;
using GameScenes;
using Logic.Content;
using Logic.Core;
using Logic.Gameplay;
using Logic.Progression;
using Logic.Saves;

namespace Client.Tests.Gamepads;

public sealed class ControllerPlayTests : ClientTest
{
    [Fact]
    public void A_controller_alone_plays_the_whole_game()
    {
        // The town outlives the scene, as it is declared first and so disposed last. The clan and
        // the nickname exist before the save callback connects to it, so the game meets a clan
        // that can be found from its first look.
        using var town = new ClanTown();
        town.FoundClan();
        town.Do(ClanTown.Player, "changeNickname", ("newNickname", "Mina"));
        using var game = new GameScene(save =>
        {
            town.Connect();
            ClanTown.Settle(save);
            (save.heroSouls, save.primalSouls, save.gold, save.numAscensionsThisTranscension) = (100, 40, 1e30, 1);
            save.highestFinishedZone = save.highestFinishedZonePersist = save.pretranscendentHighestFinishedZone = 200;
        });
        var host = game.Host;
        var hand = new ControllerHand(host);
        // The relics are what the swap below needs in slots 1 and 6. Popups are closed afterwards
        // so that the hand begins on the main screen and not in a popup that would hold the
        // selection.
        Controllers.itemsController.BuyAscensionItems(6, false);
        Popup.CloseAllPopups();
        host.Run(0.5f);

        // The total is read before the press, so that a click counted earlier cannot pass for the
        // one West makes.
        double clicks = Controllers.userDataController.GetUserDataModel().totalClicks;
        hand.Press(GamepadButton.West);
        Assert.True(Controllers.userDataController.GetUserDataModel().totalClicks > clicks);

        var hero = host.Stage.FindAll<HeroEntryController>()[3];
        hand.Choose(hero.levelButton.Object);
        Assert.True(Controllers.heroesController.GetHero(hero.id).level > 0);

        OpenPanel<AncientsPanelController>();
        hand.Choose("SummonAncient");
        host.Run(0.5f);
        hand.Choose("Ancient");
        hand.Choose("Accept");
        host.Run(0.5f);
        Assert.Equal(1, Controllers.ancientsController.NumAncients());

        OpenPanel<ItemsPanel>();
        var relics = Controllers.itemsController;
        var (first, junk) = (relics.GetItemInSlot(1), relics.GetItemInSlot(6));
        // The first choice picks the relic up and the second puts it down on an occupied slot, so
        // the two must change places: what lay in 6 is now in 1, and the other way round.
        hand.Choose(Slot(6));
        hand.Choose(Slot(1));
        Assert.Equal((junk, first), (relics.GetItemInSlot(1), relics.GetItemInSlot(6)));

        OpenPanel<PanelController>("MercenariesPanel");
        hand.Choose("StartQuest");
        host.Run(0.3f);
        hand.Choose(host.Stage.FindAll<QuestButtonController>()[1].Object);
        hand.Choose("Okay");
        host.Run(0.3f);
        Assert.True(Controllers.mercenaryController.IsInMiddleOfQuest(Controllers.mercenaryController.GetMercenaries()[0]));

        OpenPanel<ClanPanelController>();
        Ask("FindClan");
        Ask("FindRandom");
        Ask("Join");
        Assert.NotNull(host.FindText("Night Owls"));
        // Ada makes the player master only after the join, since the screens in the list below
        // include those for handing the clan on. The list ends with Promote and its confirmation,
        // which gives the lead away again.
        town.Do("ada", "changeGuildMaster", ("newGuildMasterUid", ClanTown.Player));
        foreach (string screen in new[] { "Refresh", "ImmortalRaids", "LegacyRaids", "HuntLog", "ClanManagement", "AssignMaster", "ClanOptions", "ClanMessages", "ClanManagement", "Promote", "Button A" })
            Ask(screen);
        hand.Choose("Message"); // Whoever has handed the clan over is back among its members.
        Assert.True(host.Device.IsTakingText);
        hand.GoTo(host.Find("ClanOptions"));

        // The level is set directly instead of bought, on the hero that the ascension upgrade
        // names, so that the door can be chosen. The half second lets the scene take notice of it.
        Controllers.heroesController.GetHero(StaticData.GetData<UpgradeData>(UpgradesController.ASCENSION_ID)!.heroId).level = 1000;
        host.Run(0.5f);
        hand.Choose("AscensionDoor");
        host.Run(0.6f);
        hand.Choose("Button A"); // The junk pile must go first.
        host.Run(0.6f);
        hand.Choose("Yes");
        host.Run(0.5f);
        // The save began with one ascension in this transcension, and the one just made brings it
        // to 2.
        Assert.Equal(2, Controllers.userDataController.GetUserDataModel().numAscensionsThisTranscension);

        hand.Choose("Options");
        hand.Choose("Language");
        host.Run(0.3f);
        // The text is only a label inside the entry. The selection rests on the button around it,
        // so the search climbs from the label's parent to the nearest ButtonView.
        hand.Choose(host.FindText("Deutsch")!.Object.Parent!.GetInParents<ButtonView>()!.Object);
        host.Run(0.3f);
        Assert.Equal("de-de", Controllers.userDataController.GetLanguage());
        // The number of open popups is not assumed: East closes them until none is left, and only
        // then is Options opened again for quitting.
        while (Popup.GetNumOpenPopups() > 0)
            hand.Press(GamepadButton.East);
        hand.Choose("Options");
        hand.Choose("Quit");
        host.Run(0.3f);
        Assert.True(host.Device.HasQuit);

        // Turns the tabs with the right shoulder, nine times at most, until a panel of the type is
        // on the stage. The name is needed where the type is the shared base PanelController,
        // which other panels would match too. If nothing turns up the loop simply ends, and the
        // next choice fails for want of its object.
        void OpenPanel<T>(string? name = null) where T : PanelController
        {
            for (int i = 0; i < 9 && !host.Stage.FindAll<T>().Exists(panel => name == null || panel.Object.Name == name); i++)
                hand.Press(GamepadButton.RightShoulder);
            host.Run(0.2f);
            town.Wait(host);
        }

        // Waits for the town's answer before the half second for the screen, because the next name
        // can only be found once the answer has been shown.
        void Ask(string name)
        {
            hand.Choose(name);
            town.Wait(host);
            host.Run(0.5f);
        }

        SceneObject Slot(uint slot) => host.Stage.FindAll<ItemEntryController>().First(entry => entry.id == slot).Object;
    }

    /// <summary>
    /// Follows the switch between mouse and controller in both directions, so the order matters:
    /// each part starts in the mode in which the one before it ended.
    /// </summary>
    [Fact]
    public void Whatever_was_touched_last_counts()
    {
        using var game = new GameScene(save => save.gold = 1e6);
        var host = game.Host;
        var hand = new ControllerHand(host);
        Assert.Null(hand.Selected);
        // A slight push of 0.15 with no button pressed must not count as playing with the
        // controller, or a stick that does not rest exactly at zero would take over from the
        // mouse.
        host.Device.Pads.Add(new GamepadState(1, "Pad", 0, 0.15f, 0, 0, 0));
        host.Step();
        Assert.False(InputModeManager.IsControllerMode);

        // The controller begins with what the mouse has pointed at.
        var button = host.Stage.FindAll<HeroEntryController>()[0].levelButton.Object;
        host.MovePointer(button);
        host.Step();
        hand.Press(GamepadButton.North);
        Assert.True(InputModeManager.IsControllerMode);
        Assert.Equal((button, PointerShape.Hidden), (hand.Selected, host.Device.PointerShape));

        // The resting mouse has no say in which tooltip is shown.
        host.MovePointer(new SkiaSharp.SKPoint(800, 300));
        host.Step();
        host.Step();
        hand.Press(GamepadButton.Down);
        // Down has just led away from the button, so coming back selects it anew, and that is what
        // shows its tooltip although the mouse rests elsewhere.
        hand.GoTo(button);
        Assert.NotNull(Tooltip.ShownFor);
        hand.Press(GamepadButton.West);
        Assert.Null(Tooltip.ShownFor);

        // A turn of the wheel needs no movement before it.
        var list = button.GetInParents<Engine.Widgets.ScrollArea>()!;
        host.MovePointer(button);
        host.Step();
        host.Step();
        hand.Press(GamepadButton.North);
        // Read after North has brought controller mode back, so that the wheel alone accounts for
        // both changes: the end of that mode and the new scroll position.
        float before = list.Scrolled;
        host.TurnWheel(-1);
        host.Run(0.3f);
        Assert.False(InputModeManager.IsControllerMode);
        Assert.NotEqual(before, list.Scrolled);
        hand.Press(GamepadButton.North);

        // The press that ends the controller's turn already hits the monster.
        double clicks = Controllers.userDataController.GetUserDataModel().totalClicks;
        host.Click("HitArea");
        Assert.False(InputModeManager.IsControllerMode);
        host.Run(0.1f);
        Assert.True(Controllers.userDataController.GetUserDataModel().totalClicks > clicks);
        Assert.NotEqual(PointerShape.Hidden, host.Device.PointerShape);
    }

    [Fact]
    public void Where_no_mouse_is_it_begins_in_the_middle()
    {
        using var game = new GameScene();
        game.Host.Run(0.5f);
        var hand = new ControllerHand(game.Host);
        hand.Press(GamepadButton.North);
        // The expected object is worked out by the same search with the same autoclicker filter,
        // not named, so the test holds when the layout changes.
        Assert.Equal(Stops.FindNearest(game.Host.Stage, default, AutoclickerSelector.Allows), hand.Selected);
    }

    [Fact]
    public void Autoclickers_are_placed_and_taken_away()
    {
        // Three autoclickers are just enough: the one on the monster is taken back, then one goes
        // to a skill and two to heroes, which leaves 0 unassigned at the end.
        using var game = new GameScene(save => (save.gold, save.autoclickers) = (1e9, 3));
        var host = game.Host;
        var hand = new ControllerHand(host);
        var autoclickers = Controllers.autoClickController;
        hand.Press(GamepadButton.North);

        hand.Choose("AutoclickerTray");
        hand.Choose("PlaceOnMonster");
        // Choosing where to place does not place anything yet. It only begins the placing, in
        // which South adds an autoclicker to the selected target and West takes it back.
        Assert.Equal(0, autoclickers.NumAutoclickersOnMonster());
        hand.Press(GamepadButton.South);
        Assert.Equal(1, autoclickers.NumAutoclickersOnMonster());
        hand.Press(GamepadButton.West);
        Assert.Equal(0, autoclickers.NumAutoclickersOnMonster());

        hand.Press(GamepadButton.East);
        Controllers.skillsController.UnlockSkill(1);
        hand.Press(GamepadButton.East);
        hand.Choose("AutoclickerTray");
        hand.Choose("PlaceOnSkills");
        hand.Press(GamepadButton.South);
        Assert.True(autoclickers.HasAutoclickerForSkill(1));

        hand.Press(GamepadButton.East);
        hand.Choose("PlaceOnHeroes");
        hand.Press(GamepadButton.South);
        // Down moves on to another hero between the two placings, so that the last autoclicker
        // goes to a target of its own.
        hand.Press(GamepadButton.Down);
        hand.Press(GamepadButton.South);
        Assert.Equal(0, autoclickers.GetUnassignedAutoclickers());
        // With nothing left to place the mode ends by itself, and the selection has to return to
        // the tray, because the targets it stood on are no longer being offered.
        Assert.False(AutoclickerSelector.isActive);
        Assert.Equal("AutoclickerTray", hand.Selected!.Name);
    }

    [Fact]
    public void The_looks_of_autoclickers_are_chosen_and_gilds_bought()
    {
        using var game = new GameScene(MakeRich);
        var hand = new ControllerHand(game.Host);
        hand.Press(GamepadButton.North);
        // The skin is granted before the popup is built, so that pressing its tile makes it the
        // current one.
        Controllers.autoClickController.GrantAutoclickerSkin(4);
        Popup.ShowAutoclickerSelectPopup();
        game.Host.Run(0.5f);
        hand.Choose(game.Host.Stage.FindAll<AutoZararidPurchaseEntryController>().Single(tile => tile.skinId == 4).Object);
        Assert.Equal(4u, Controllers.autoClickController.GetCurrentAutoclickerSkinId());
        hand.Press(GamepadButton.East);

        Popup.ShowGildedHeroesPopup();
        game.Host.Run(0.5f);
        // The last three tiles are taken as the lowest row. Down must reach the buy button from
        // each of them, not just from the one that happens to stand above it.
        foreach (var lowest in game.Host.Stage.FindAll<GildedHeroEntryController>().TakeLast(3))
        {
            hand.GoTo(lowest.Object);
            hand.Press(GamepadButton.Down);
            Assert.Equal("BuyGilds", hand.Selected!.Name);
        }
    }

    [Fact]
    public void A_button_takes_the_place_of_another()
    {
        using var game = new GameScene();
        var hand = new ControllerHand(game.Host);
        hand.Press(GamepadButton.North);
        hand.Choose("Options");
        hand.Choose("ControllerBindings");
        var rows = game.Host.Stage.FindAll<ControlRemappingPopupView>()[0].rows.Children;
        // Hits the monster with the button that cancels until now: that must not close the popup.
        hand.Choose(rows[2].Children[1]);
        // East belonged to Cancel and now goes to the monster, so Cancel receives West in
        // exchange. The two presses of West that follow are therefore cancels, and they close
        // everything that is open.
        hand.Press(GamepadButton.East);
        hand.Press(GamepadButton.West);
        hand.Press(GamepadButton.West);
        Assert.Equal(0, Popup.GetNumOpenPopups());
        double clicks = Controllers.userDataController.GetUserDataModel().totalClicks;
        hand.Press(GamepadButton.East);
        Assert.True(Controllers.userDataController.GetUserDataModel().totalClicks > clicks);
        Assert.Equal((int)GamepadButton.West, Controllers.userDataController.GetUserDataModel().controllerBindings["Cancel"].elementIdentifierId);
    }

    [Fact]
    public void Triggers_travel_and_a_fallen_boss_is_felt()
    {
        // Zone 3 with 4 as the highest finished leaves room on both sides, so the left trigger can
        // go one zone down and the right one back up.
        using var game = new GameScene(save => (save.currentZoneHeight, save.highestFinishedZone) = (3, 4));
        var hand = new ControllerHand(game.Host);
        int zone = Game.Instance.currentZone.level;
        hand.Press(GamepadButton.LeftTrigger);
        Assert.Equal(zone - 1, Game.Instance.currentZone.level);
        hand.Press(GamepadButton.RightTrigger);
        Assert.Equal(zone, Game.Instance.currentZone.level);

        var boss = new MonsterModel { isBoss = true };
        MonsterEvents.ShowMonsterDeath(boss);
        // The first death is felt and the toggle silences the second, so exactly one rumble is
        // counted. This relies on a new save having the rumble switched on.
        Controllers.settingsController.ToggleControllerRumble();
        MonsterEvents.ShowMonsterDeath(boss);
        Assert.Equal(1, game.Host.Device.Rumbles);
    }

    [Fact]
    public void What_turns_up_beside_the_monster_is_caught()
    {
        using var game = new GameScene();
        var hand = new ControllerHand(game.Host);
        Controllers.clickablesController.SpawnClickable(8);
        game.Host.Run(0.1f);
        // Counted before the press and again in the assertion, so the pair (1, 0) shows both that
        // the item was there and that the right stick caught it.
        int shown = Shown();
        hand.Press(GamepadButton.RightStick);
        Assert.Equal((1, 0), (shown, Shown()));

        int Shown() => game.Host.Stage.FindAll<ClickableItemController>().Count;
    }

    [Fact]
    public void Every_button_of_every_tab_can_be_reached()
    {
        using var game = new GameScene(MakeRich);
        var hand = new ControllerHand(game.Host);
        Controllers.itemsController.BuyAscensionItems(6, false);
        Controllers.userDataController.GetUserDataModel().labelMakers = 1;
        Popup.CloseAllPopups();
        // Each round opens the next tab and is checked there. HeroesTab ends the loop only after
        // its own check, so it is the last tab looked at and not left out.
        do
        {
            hand.Press(GamepadButton.RightShoulder);
            var reached = new HashSet<SceneObject> { hand.Selected! };
            var next = new Queue<SceneObject>(reached);
            // A breadth-first search over the stops: from each one found, all directions are
            // asked, and a stop enters the queue only when it is new, so the search ends although
            // the ways run in circles. FindNext only answers, so the selection stays on the tab
            // that the loop's condition reads.
            while (next.TryDequeue(out var from))
                foreach (var direction in Enum.GetValues<Direction>())
                    if (Stops.FindNext(from, direction) is { } to && reached.Add(to))
                        next.Enqueue(to);
            // What is open but was not reached must be nothing. Comparing paths instead of objects
            // makes a failure name the buttons that no way leads to.
            Assert.Empty(game.Host.Stage.FindAll<IStop>().ConvertAll(stop => ((Component)stop).Object).Where(Stops.IsOpen).Except(reached).Select(item => item.Path));
        }
        while (hand.Selected!.Name != "HeroesTab");
    }

    [Fact]
    public void A_held_stick_stops_at_the_end_of_the_list()
    {
        using var game = new GameScene(MakeRich);
        var hand = new ControllerHand(game.Host);
        hand.Press(GamepadButton.North);
        hand.GoTo(game.Host.Stage.FindAll<HeroEntryController>()[1].levelButton.Object);
        // Two seconds are far more than the one step up to the first hero, so the repeated moves
        // run against the end of the list. They must stop there, while the fresh press below may
        // leave the list.
        hand.HoldFor(GamepadButton.Up, 2);
        Assert.Equal(game.Host.Stage.FindAll<HeroEntryController>()[0].levelButton.Object, hand.Selected);
        hand.Press(GamepadButton.Up);
        Assert.Null(hand.Selected!.GetInParents<ScrollArea>());
    }

    [Fact]
    public void The_cross_that_a_held_button_shows_is_found_at_the_left_of_the_row()
    {
        using var game = new GameScene(MakeRich);
        var host = game.Host;
        var hand = new ControllerHand(host);
        while (host.Stage.Find("MercenariesPanel") == null)
            hand.Press(GamepadButton.RightShoulder);
        host.Run(0.2f);
        hand.GoTo(host.Find("StartQuest"));
        hand.Press(GamepadButton.Left);
        var cross = host.Stage.FindAll<MercenaryEntryController>()[0].dismissButton.Object;
        // First North alone, which brings up the cross, then North and Left together to move onto
        // it. The pad is set by hand because ControllerHand.Press lets go of all buttons at the
        // end, and the cross is there only while North is held.
        foreach (uint arrow in new[] { 0u, 1u << (int)GamepadButton.Left })
        {
            host.Device.Pads[0] = new GamepadState(1, "Pad", 1u << (int)GamepadButton.North | arrow, 0, 0, 0, 0);
            host.Run(0.1f);
        }
        Assert.Equal(cross, hand.Selected);
    }

    [Fact]
    public void A_carried_relic_is_let_go_when_another_tab_is_opened()
    {
        using var game = new GameScene(MakeRich);
        var hand = new ControllerHand(game.Host);
        Controllers.itemsController.BuyAscensionItems(6, false);
        Popup.CloseAllPopups();
        while (game.Host.Stage.FindAll<ItemsPanel>().Count == 0)
            hand.Press(GamepadButton.RightShoulder);
        // Choosing a relic picks it up, as the next line confirms. It is still in hand when the
        // tab changes, which is the state that has to be cleaned up.
        hand.Choose(game.Host.Stage.FindAll<ItemEntryController>().First(entry => entry.id == 1).Object);
        Assert.True(ItemEntryController.isItemBeingDragged);
        hand.Press(GamepadButton.RightShoulder);
        Assert.False(ItemEntryController.isItemBeingDragged);
    }

    /// <summary>Whatever opens, closes, is sold or scrolls away meanwhile: <see cref="ControllerHand.Press"/> looks each time.</summary>
    [Fact]
    public void The_selection_is_never_lost()
    {
        using var game = new GameScene(MakeRich);
        var hand = new ControllerHand(game.Host);
        Controllers.itemsController.BuyAscensionItems(9, false);
        // The fixed seed gives the same row of presses in each run, so a failure can be repeated.
        var chance = new System.Random(1);
        // The presses may reach Quit, after which there is nothing more to play. Random.Next
        // leaves out its upper bound: hence the + 1 that lets Right take part, while the other
        // half draws from the buttons numbered below Up.
        for (int i = 0; i < 600 && !game.Host.Device.HasQuit; i++)
        {
            // Half of the presses move the selection.
            int button = chance.Next(2) == 0 ? chance.Next((int)GamepadButton.Up, (int)GamepadButton.Right + 1) : chance.Next((int)GamepadButton.Up);
            hand.Press((GamepadButton)button);
        }
    }

    private static void MakeRich(UserDataModel save)
    {
        (save.heroSouls, save.gold, save.rubies, save.numAscensionsThisTranscension, save.autoclickers) = (1000, 1e30, 5000, 1, 4);
        save.highestFinishedZone = save.highestFinishedZonePersist = 200;
    }
}
