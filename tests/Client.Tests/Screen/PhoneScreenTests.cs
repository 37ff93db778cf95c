/*
 * Plays the phone display with taps, long presses and drags, and checks that panels, messages,
 * lists and clickables share the small screen. Play gives a game with a million gold at 360 by 640
 * pixels; tests that need another save build their own GameScene. After a tab is clicked,
 * simulated time has to run until the panel stands still, or positions are read halfway. What was
 * bought is checked through Controllers, and places on the screen through Position and AreaOf.
 */
using Client.Panels;
using Client.Popups;
using Client.Screen;
using Client.Ui;
using Engine.Inputs;
using Engine.Widgets;
using GameScenes;
using Logic.Content;
using Logic.Core;
using Logic.Economy;
using Logic.Gameplay;
using static Client.Panels.SoundSettingsPopupView;

namespace Client.Tests.Screen;

/// <summary>The game as one finger plays it.</summary>
[Collection("Logic")]
public sealed class PhoneScreenTests
{
    [Fact]
    public void A_finger_opens_the_heroes_hires_one_and_closes_them_again()
    {
        using var game = Play();
        var fight = game.Host.Find("Fight");
        game.Host.Run(0.2f);
        Assert.True(IsCalling());
        game.Host.Click("HeroesTab");
        game.Host.Run(0.5f);
        Assert.Equal(1, fight.Position.Y, 3); // Makes room for the panel.

        // Raises the number of levels that one purchase brings. The hero must then have exactly
        // that many, and more than 1 proves that this click did something.
        game.Host.Click("Step");
        game.Host.Run(0.1f);
        game.Host.Click(game.Host.Find("HeroEntry_0").Find("LevelUp")!);
        Assert.Equal(Controllers.levelUpController.GetHeroLevelIncrement(), Controllers.heroesController.GetHero(1).level);
        Assert.True(Controllers.heroesController.GetHero(1).level > 1);

        game.Host.Click("ClosePanel");
        game.Host.Run(0.5f);
        Assert.Equal(0, fight.Position.Y, 3);
        Assert.False(IsCalling());

        // The pattern takes a missing mark and a hidden one alike as not calling.
        bool IsCalling() => game.Host.Find("HeroesTab").Find("News") is { IsActiveInScene: true };
    }

    [Fact]
    public void The_step_button_says_what_the_rows_sell_after_a_controller_changed_it()
    {
        using var game = Play();
        game.Host.Click("HeroesTab");
        game.Host.Run(0.5f);
        // Pushes the right stick fully to the right, which changes the step without a tap on its
        // button. The label has to follow to x10.
        game.Host.Device.Pads.Add(new GamepadState(1, "Pad", 0, 0, 0, RightX: 1, 0));
        game.Host.Run(0.1f);
        Assert.Equal(10u, Controllers.levelUpController.GetHeroLevelIncrement());
        Assert.Equal("x10", game.Host.Find("Step").GetInChildren<Label>()!.Text);
    }

    [Fact]
    public void A_new_row_of_an_open_list_has_the_same_buttons_as_all_others()
    {
        using var game = new GameScene(save => (save.heroSouls, save.primalSouls, save.numAscensionsThisTranscension) = (100, 100, 1), arguments: ["--display", "phone"]);
        game.Host.Click("AncientsTab");
        game.Host.Run(0.5f);
        Assert.Null(game.Host.Stage.Find("Step")); // There are no levels to buy yet.
        // Buys the ancient while the list is already open, so the row and the step button have to
        // appear without the panel being opened again.
        Controllers.ancientsController.PurchaseAncient(4);
        game.Host.Run(0.5f);
        Assert.NotNull(game.Host.Stage.Find("Step"));
        // Skips rows that are not shown, then checks that the button of the new one has the width
        // of 128 that goes with the step button.
        Assert.Equal(128, game.Host.Stage.FindAll<AncientEntryController>().Find(row => row.Object.IsActiveInScene)!.levelUpButton.Object.Box.Width);
    }

    [Fact]
    public void A_raid_takes_the_room_of_the_panel()
    {
        using var game = Play();
        game.Host.Click("HeroesTab");
        game.Host.Run(0.5f);
        var titan = FightModel.GetTitanModel(1, isPurchasedFight: false, isTestFight: true);
        GuildEvents.StartRaidFight(titan);
        game.Host.Run(0.5f);
        // At 0 the fight stands where it does without a panel, and at 1 it has made room for one.
        // The tab is not tapped again, so the end of the raid alone has to bring the panel's room
        // back.
        Assert.Equal(0, game.Host.Find("Fight").Position.Y, 3);

        GuildEvents.RaidFightEnded(titan);
        game.Host.Run(0.5f);
        Assert.Equal(1, game.Host.Find("Fight").Position.Y, 3);
    }

    [Fact]
    public void Messages_name_things_as_phones_do_and_large_ones_stay_off_the_monster()
    {
        using var game = Play();
        game.Host.Click("HeroesTab");
        game.Host.Run(0.5f);
        // The data calls this upgrade Clickstorm, while the message on a phone has to say
        // Tapstorm.
        UpgradeEvents.UpgradePurchased(StaticData.GetAllData<UpgradeData>().First(upgrade => upgrade.name == "Clickstorm"));
        AchievementEvents.AchievementUnlocked(StaticData.GetAllData<AchievementData>().First());
        game.Host.Run(0.5f);
        Assert.NotNull(game.Host.FindText("Gained Tapstorm"));
        var message = game.Host.FindText("ACHIEVEMENT")!;
        // Screen positions grow downwards, so this puts the whole message above the zone's line
        // and thereby off the monster.
        Assert.True(game.Host.AreaOf(message.Object).Bottom <= game.Host.AreaOf(game.Host.Find("ZoneInfo")).Top);
    }

    [Fact]
    public void A_message_makes_way_for_a_panel_that_opens()
    {
        using var game = Play();
        AchievementEvents.AchievementUnlocked(StaticData.GetAllData<AchievementData>().First());
        game.Host.Run(0.5f);
        Assert.NotNull(game.Host.FindText("ACHIEVEMENT"));
        game.Host.Click("HeroesTab");
        game.Host.Run(0.5f);
        // The message may have gone by now, which is fine. If it is still there, it must not touch
        // the panel.
        if (game.Host.FindText("ACHIEVEMENT") is { } message)
            Assert.False(game.Host.AreaOf(message.Object).IntersectsWith(game.Host.AreaOf(game.Host.Find("MainPanel").Find("Panel")!)));
    }

    [Fact]
    public void What_a_quest_brought_stands_above_the_panel_and_off_the_tooltip()
    {
        using var game = new GameScene(save => (save.numWorldResets, save.numAscensionsThisTranscension) = (1, 1), arguments: ["--display", "phone"]);
        var (host, mercenaries) = (game.Host, Controllers.mercenaryController);
        var lower = mercenaries.AddRandomMercenary();
        lower.timeToDie = 1_000_000;
        mercenaries.StartQuest(lower, MercenaryController.REWARD_TYPE_GOLD, 0, 1, 3600, 1);
        // Moves the start back by 3,600,000, a thousand times the 3600 given to StartQuest, so
        // that the quest is over and its reward can be collected at once.
        lower.lastQuestStartTime -= 3_600_000;
        host.Click("MercenariesTab");
        host.Run(3);
        host.Click("Collect");
        host.Run(0.5f);
        // Exactly one visible text may end in " Gold". The hidden ones are left out, since their
        // labels can hold old words.
        var message = Assert.Single(host.Stage.FindAll<FieldText>(), text => text.label.IsActive && text.label.Text.EndsWith(" Gold"));
        foreach (string other in new[] { "Tooltip", "Panel" })
            Assert.False(host.AreaOf(message.Object).IntersectsWith(host.AreaOf(host.Find(other))));
    }

    [Fact]
    public void A_finger_that_stays_on_a_button_buys_on_until_it_scrolls_the_list()
    {
        using var game = Play();
        var host = game.Host;
        host.Click("HeroesTab");
        host.Run(0.5f);
        host.MovePointer(host.Find("HeroEntry_0").Find("LevelUp")!);
        host.Press();
        host.Run(2);
        long level = Controllers.heroesController.GetHero(1).level;
        // Allows for the pace of repeated buying, but asks for more than the one level that a
        // single tap would bring.
        Assert.InRange(level, 3, 12);
        // The finger moves to another row without being lifted, which turns the press into
        // scrolling. Two more seconds of holding must then buy nothing on either side of the
        // release.
        host.MovePointer(host.Find("HeroEntry_2"));
        host.Run(2);
        host.Release();
        host.Step();
        Assert.Equal(level, Controllers.heroesController.GetHero(1).level);
    }

    [Fact]
    public void A_tap_on_a_hero_opens_the_place_where_its_upgrades_are_bought()
    {
        using var game = Play();
        var hero = Controllers.heroesController.GetHero(1);
        // Gives the hero the levels that its first upgrade asks for, so that it can be bought in
        // the popup.
        Controllers.heroesController.LevelUpHero(hero, 30);
        var upgrade = Controllers.upgradesController.GetUpgradesForHeroWithID(1).First();
        game.Host.Click("HeroesTab");
        game.Host.Run(0.5f);
        // Taps the row on its title, or on its name if it has no title, and so keeps off the
        // button that would buy levels.
        game.Host.Click(game.Host.Find("HeroEntry_0").Find("Title") ?? game.Host.Find("HeroEntry_0").Find("Name")!);
        game.Host.Run(0.5f);
        game.Host.Click(Popup.GetTopMostPopup()!.Object.GetInChildren<UpgradeEntryController>()!.purchaseButton.Object);
        Assert.True(Controllers.upgradesController.HasUpgrade(upgrade));
    }

    [Fact]
    public void An_autoclicker_that_comes_back_to_a_skill_at_once_is_seen()
    {
        using var game = new GameScene(save => save.autoclickers = 1, arguments: ["--display", "phone"]);
        game.Host.Device.PixelSize = (360, 640);
        Controllers.skillsController.UnlockSkill(2);
        game.Host.Run(0.1f);
        game.Host.Click("SkillsTab");
        game.Host.Run(0.6f);
        Controllers.autoClickController.AddAutoclickerToSkill(2);
        game.Host.Run(0.6f);
        game.Host.Click("Remove");
        // The save has one autoclicker, so this succeeds only if the removal has freed it. No time
        // runs in between: the old picture may still be leaving when the new one comes, and in the
        // end exactly one has to be seen.
        Assert.True(Controllers.autoClickController.AddAutoclickerToSkill(2));
        game.Host.Run(0.6f);
        Assert.Single(game.Host.Stage.FindAll<Autoclicker>());
    }

    [Fact]
    public void A_phone_without_videos_says_so_above_the_skills()
    {
        using var game = Play();
        game.Host.Click("SkillsTab");
        game.Host.Run(0.6f);
        // Play does not ask for simulated services, so there is no video to offer here.
        Assert.NotNull(game.Host.FindText("Sorry, ads are not available to play on this device."));
    }

    [Fact]
    public void Sounds_keep_their_own_setting_while_all_are_off()
    {
        using var game = Play();
        Popup.ShowSoundSettingsPopup();
        game.Host.Run(0.5f);
        // All sounds go off, and the click with them. The click's own setting is then switched off
        // as well, before all sounds return. After that the click has to stay silent while the
        // monster is heard again.
        ToggleSettings(SoundType.All);
        Assert.False(AreSoundsEnabled(SoundType.Click));
        ToggleSettings(SoundType.Click);
        ToggleSettings(SoundType.All);
        Assert.False(AreSoundsEnabled(SoundType.Click));
        Assert.True(AreSoundsEnabled(SoundType.Monster));
    }

    /// <summary>
    /// Covers a panel that was never opened, one that is open, and one that was opened and closed
    /// again by the same tab.
    /// </summary>
    [Theory]
    [InlineData]
    [InlineData("HeroesTab")]
    [InlineData("HeroesTab", "HeroesTab")]
    public void Nothing_to_tap_hides_the_monsters_life_or_lies_below_a_panel(params string[] presses)
    {
        using var game = Play();
        Spawn();
        foreach (string tab in presses)
        {
            game.Host.Click(tab);
            game.Host.Run(0.5f);
            // Spawns again after each tap, so that things already lying there and new ones are
            // both tested against the changed layout.
            Spawn();
        }
        Controllers.clickablesController.SpawnFloater();
        game.Host.Run(1); // Now the floater is at its highest.
        var life = game.Host.AreaOf(game.Host.Find("MonsterInfo").Find("Life")!);
        float end = game.Host.AreaOf(game.Host.Find("HeroesTab")).Top;
        // Half its height is added at the top, so the whole thing has to lie below the life bar.
        // At the bottom only its middle must stay above the tabs, or above the panel that begins
        // there.
        foreach (var thing in game.Host.Find("Clickables").Children.Append(game.Host.Find("Floater")))
            Assert.InRange(game.Host.AreaOf(thing).MidY, life.Bottom + game.Host.AreaOf(thing).Height / 2, end);

        void Spawn()
        {
            // Fifty at a time make it likely that a place which is wrong only now and then is
            // found.
            for (int i = 0; i < 50; i++)
                ClickableEvents.SpawnClickable(1);
        }
    }

    private static GameScene Play()
    {
        var game = new GameScene(save => save.gold = 1e6, arguments: ["--display", "phone"]);
        // The size changes after the start, so a little time has to run before anything is clicked
        // or measured in the new layout.
        game.Host.Device.PixelSize = (360, 640);
        game.Host.Run(0.1f);
        return game;
    }
}
