/*
 * Uses the buttons of the phone display and checks where they lead: to services, shop, popups,
 * tooltips, settings and notices. xUnit creates a new instance for each case, so the constructor
 * gives each one its own game and Dispose ends it. A test clicks through the Host or calls the
 * logic directly, then runs simulated time until the views have followed. Controllers and Popup
 * are static, and classes of the "Logic" collection do not run beside each other.
 */
using Client.Panels;
using Client.Popups;
using Client.Services;
using Client.Ui;
using Engine.Hosts;
using GameScenes;
using Logic.Content;
using Logic.Core;
using Logic.Economy;
using Logic.Gameplay;
using Logic.Machine;

namespace Client.Tests.Screen;

/// <summary>What the buttons of a phone lead to, with all its services simulated.</summary>
[Collection("Logic")]
public sealed class PhoneDoorTests : IDisposable
{
    private const uint AscensionHero = 20;

    private readonly GameScene _game = new(
        save => (save.gold, save.heroSouls, save.highestFinishedZone, save.highestFinishedZonePersist, save.didClickOnShopTab) = (1e6, 10_000, 120, 120, true),
        arguments: ["--simulate-services", "--display", "phone"]);

    /// <summary>
    /// Closes whatever popups opened at the start, with half a second before for them to come and
    /// half a second after for them to go. Tests that count open popups need to begin with none.
    /// </summary>
    public PhoneDoorTests()
    {
        Host.Device.PixelSize = (360, 640);
        Host.Run(0.5f);
        Popup.CloseAllPopups();
        Host.Run(0.5f);
    }

    private HeadlessHost Host => _game.Host;

    [Theory]
    [InlineData("Leaderboard", "Simulated games service")]
    [InlineData("GamesService", "Simulated games service")]
    [InlineData("EarnRubies", "Would you like to watch an Ad")]
    [InlineData("PrivacyOptions", "Here the videos' maker would ask")]
    [InlineData("Recover", "No old cloud save was found")]
    public void The_menu_leads_to_the_services(string button, string expected)
    {
        OpenMenu();
        Host.Click(button);
        Host.Run(2);
        Assert.Contains(Host.VisibleTexts(), text => text.Contains(expected));
    }

    [Fact]
    public void The_shop_follows_the_game_and_leads_to_the_offer_wall()
    {
        Host.Click("ShopTab");
        Host.Run(0.6f);
        string before = Read();
        var player = Controllers.userDataController.GetUserDataModel();
        // Raises the zone from 120 to 5000 while the shop is open. No event is sent, so the row
        // has to notice by itself within 1.1 seconds.
        player.highestFinishedZonePersist = 5000;
        Host.Run(1.1f);
        Assert.NotEqual(before, Read());

        var offers = Host.Stage.Root.Find("Offers")!;
        // The button may lie outside the visible part of the list, so it is scrolled into view and
        // a step is run before the click.
        offers.GetInParents<Engine.Widgets.ScrollArea>()!.ScrollTo(offers);
        Host.Step();
        Host.Click(offers);
        Host.Run(0.6f);
        Assert.Equal(1, Popup.GetNumOpenPopups());

        // Expects exactly one row for this pack, so a shop that lists it twice fails as well.
        string Read() => Host.Stage.FindAll<ShopPurchaseOptionView>().Single(row => row.itemId == RubyItemIds.SOUL_PACK_1).DescriptionText!.Text;
    }

    [Fact]
    public void An_hourglass_turns_until_there_is_a_video()
    {
        // Has to come before the popup, so that it opens without a video and must show the
        // hourglass. Afterwards the open popup has to follow the change.
        Controllers.adController.SetVideoAdsAvailable(false);
        UIEvents.ShowWelcomePopup(new() { didPlayerProgress = true, goldGained = 100 });
        Host.Run(0.5f);
        Assert.NotNull(Host.Stage.Find("Hourglass"));
        Controllers.adController.SetVideoAdsAvailable(true);
        Host.Run(0.1f);
        Assert.Null(Host.Stage.Find("Hourglass"));
    }

    [Fact]
    public void What_a_button_explains_does_not_cover_a_popup_that_opens()
    {
        Host.Click("ProgressMode");
        Host.Run(0.2f);
        // Proves that there was a tooltip to take away; otherwise the last check could pass for
        // nothing.
        Assert.NotNull(Tooltip.ShownFor);
        Popup.ShowBossFailedHint();
        Host.Run(0.2f);
        Assert.Null(Tooltip.ShownFor);
    }

    [Fact]
    public void What_an_achievement_pays_is_told_above_its_popup()
    {
        Host.Click("ShopTab"); // Below the popup, it would keep other messages away.
        Host.Run(0.6f);
        Popup.ShowAchievementPopup();
        AchievementEvents.AchievementRewardCollected(StaticData.GetAllData<AchievementData>()[0]);
        Host.Run(0.3f);
        var text = Host.FindText("Rubies")!;
        // A higher order is drawn later, so the text lies over the popup instead of behind it.
        Assert.True(text.Order > PopupRootTemplate.Order);
    }

    [Fact]
    public void What_is_off_is_struck_through()
    {
        OpenMenu();
        Assert.False(IsStruck("Music"));
        Host.Click("Music");
        Assert.True(IsStruck("Music"));
        // These two are switched without their buttons while the menu is open. No step follows, so
        // the marks have to change at once.
        SoundSettingsPopupView.ToggleSettings(SoundSettingsPopupView.SoundType.All);
        Controllers.settingsController.ToggleVFX();
        Assert.True(IsStruck("Sound") && IsStruck("Effects"));

        // The mark exists while the setting is on, but inactive, so its state is read and not its
        // presence.
        bool IsStruck(string button) => Host.Find(button).Find("Off")!.Active;
    }

    [Fact]
    public void Thirty_taps_on_the_version_find_gold_once()
    {
        OpenMenu();
        var gold = Controllers.goldController.GetCurrentGold();
        var version = Host.Find("Version");
        version.GetInParents<Engine.Widgets.ScrollArea>()!.ScrollTo(version);
        Host.Step();
        // Seventy taps would be enough for two rewards of thirty taps each. A gain of exactly 1500
        // shows that only the first one pays.
        for (int tap = 0; tap < 70; tap++)
        {
            Host.Click(version);
            // The menu itself is one open popup. A second one was brought by the taps and is
            // closed, so that it does not cover the version.
            if (Popup.GetNumOpenPopups() > 1)
                Popup.GetTopMostPopup()!.TriggerClose();
            Host.Step(2);
        }
        Assert.Equal(gold + 1500, Controllers.goldController.GetCurrentGold());
    }

    [Fact]
    public void Punctual_monsters_can_be_switched_on_when_they_were_bought()
    {
        // Looking from the root also finds inactive objects: the button is there from the start
        // but stays hidden until respawns are bought.
        Assert.False(Host.Stage.Root.Find("FasterRespawn")!.Active);
        Controllers.fasterMonsterRespawnController.AddFasterRespawns(100_000);
        Host.Run(0.1f);
        Host.Click("FasterRespawn");
        Assert.True(Controllers.fasterMonsterRespawnController.FasterRespawnIsActive);
        // The 100,000 bought above read 100K in the plain notation and 1.000e5 after the toggle.
        Assert.Contains("100K", Host.VisibleTexts());
        Controllers.settingsController.ToggleShowScientificNotation();
        Host.Step();
        Assert.Contains("1.000e5", Host.VisibleTexts());
    }

    [Fact]
    public void A_skill_cools_down_while_the_player_reads_about_its_hero()
    {
        Controllers.skillsController.UnlockSkill(2);
        // Starts the cooldown before the popup opens, so that the popup has a remaining time to
        // show. The text is then read twice, two seconds apart, without opening the popup again.
        Controllers.skillsController.OnSkillClick(2, activateCooldown: true, -1);
        Popup.ShowHeroDetailPopup(Controllers.heroesController.GetHero(3));
        Host.Run(1);
        string before = Read();
        Host.Run(2);
        Assert.NotEqual(before, Read());

        string Read() => Host.VisibleTexts().Single(text => text.Contains("Cooldown remaining"));
    }

    [Fact]
    public void Rubies_buy_another_look_for_the_autoclickers()
    {
        Controllers.rubiesController.AddRubies(2000, RubiesOrigin.None);
        Popup.ShowAutoclickerSelectPopup();
        Host.Run(0.6f);
        // An active buy button marks a look that is not owned yet, so the first such tile is
        // taken.
        var tile = Host.Stage.FindAll<AutoZararidPurchaseEntryController>().First(tile => tile.buyButton!.Object.Active);
        Host.Click(tile.buyButton!.Object);
        Host.Run(0.6f);
        // The click on the tile only asks; the purchase needs this consent.
        Host.Agree();
        Host.Run(0.6f);
        Assert.True(Controllers.autoClickController.HasAutoclickerSkin(tile.skinId));
        Assert.False(tile.buyButton.Object.Active);
    }

    [Fact]
    public void All_gilds_move_to_one_hero()
    {
        var heroes = Controllers.heroesController;
        Controllers.goldController.AddGold(1e9); // Everybody is seen.
        // Heroes 2, 3 and 4 get one gild each. After the move hero 2, whose row is the first, has
        // to hold all 3 and hero 3 none.
        for (uint id = 2; id <= 4; id++)
            heroes.SetEpicLevel(id, 1);
        Popup.ShowGildedHeroesPopup();
        Host.Run(0.6f);
        Host.Click(Host.Stage.FindAll<GildedHeroEntryController>()[0].maxGildButton!.Object);
        Host.Run(0.6f);
        Host.Agree();
        Assert.Equal((3, 0), (heroes.GetHero(2).epicLevel, heroes.GetHero(3).epicLevel));
    }

    [Fact]
    public void The_ways_to_ascend_and_to_the_nog_follow_gold_and_clock()
    {
        var (ascension, nog) = (Host.Stage.Root.Find("Ascension")!, Host.Stage.Root.Find("SpikedNog")!);
        var player = Controllers.userDataController;
        Controllers.heroesController.GetHero(AscensionHero).level = 150;
        // Takes away all gold, so that level 150 alone does not show the way to ascend. The nog is
        // added and drunk, so its sign has to be there already.
        Controllers.goldController.AddGold(-Controllers.goldController.GetCurrentGold());
        player.AddSpikedNog(1);
        player.ConsumeSpikedNog();
        Host.Run(0.5f);
        Assert.Equal((false, true), (ascension.Active, nog.Active));

        Controllers.goldController.AddGold(new BigNumber("1e40"));
        Host.Run(0.5f);
        Assert.True(ascension.Active);
        // Puts the end just into the past instead of waiting for it; the sign has to go with the
        // clock, without an event.
        player.GetUserDataModel().spikedNogEndTime = ServerTimeKeeper.instance.timestamp - 1;
        Host.Run(0.5f);
        Assert.False(nog.Active);
    }

    [Fact]
    public void An_ascension_builds_no_second_panel_of_heroes()
    {
        int before = CountRows();
        // Starts the logic again on the same save, twice, as an ascension does. The rows have to
        // be used again and not built a second time.
        Controllers.Init(Controllers.userDataController.GetUserDataModel(), true, false);
        Host.Run(0.2f);
        Controllers.Init(Controllers.userDataController.GetUserDataModel(), true, false);
        Host.Run(0.2f);
        Assert.Equal(before, CountRows());

        // Counts inactive rows too, so a second panel that is merely hidden would be found.
        int CountRows() => Host.Find("MainPanel").GetAllInChildren<MobileHeroEntryController>(withInactive: true).Count();
    }

    [Fact]
    public void A_relic_is_only_explained_until_the_player_taps_away()
    {
        Controllers.itemsController.BuyAscensionItems(6, false);
        Popup.ShowItemsPopup();
        Host.Run(0.8f);
        var slot = Host.Stage.FindAll<ItemEntryController>().First(entry => entry.id == 1);
        Host.Click(slot.Object);
        Host.Run(0.1f);
        Assert.Same(slot.Object, Tooltip.ShownFor);
        // Any place outside the slot will do; this text lies in the same popup, which stays open.
        Host.Click(Host.FindText("Junk Pile")!.Object);
        Host.Run(0.1f);
        Assert.Null(Tooltip.ShownFor);
        // Refreshing the slot must not bring back the explanation that was tapped away.
        slot.UpdateItem();
        Assert.Null(Tooltip.ShownFor);
    }

    [Fact]
    public void The_phone_calls_for_a_player_who_left_until_he_is_back()
    {
        // The cast holds because the game was started with simulated services.
        var notices = (SimulatedNotices)Kits.Notices;
        Host.Loop.ChangePause(true);
        Assert.Equal("Get Your Gold!", notices.Scheduled[0].Title);
        // The numbers have to run 1, 2, 3 and so on in the order of the list, without gaps or
        // repeats. Coming back must withdraw every notice.
        Assert.Equal(Enumerable.Range(1, notices.Scheduled.Count), notices.Scheduled.Select(notice => notice.Number));
        Host.Loop.ChangePause(false);
        Assert.Empty(notices.Scheduled);
    }

    [Fact]
    public void A_raid_leaves_its_clock_on_the_screen()
    {
        GuildEvents.StartRaidFight(FightModel.GetTitanModel(1, isPurchasedFight: false, isTestFight: true));
        Host.Run(1);
        // The raid switches the HUD off as a whole, yet the timer has to remain visible in the
        // scene.
        Assert.False(Host.Stage.Root.Find("HUD")!.Active);
        Assert.True(Host.Stage.Root.Find("Timer")!.IsActiveInScene);
    }

    public void Dispose() => _game.Dispose();

    /// <summary>
    /// Leaves the menu open as a popup, with 0.6 seconds for it to arrive before its buttons are
    /// clicked.
    /// </summary>
    private void OpenMenu()
    {
        Host.Click("Options");
        Host.Run(0.6f);
    }
}
