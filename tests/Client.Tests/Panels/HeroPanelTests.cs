/*
 * Checks the hero list inside the side panel: which rows appear, what their buttons say and buy,
 * and what the list costs to keep up to date. Most tests call ShowPanel, which loads a save, sets
 * hero levels and builds the screen, and then change the game through Controllers or through input
 * on Host. The views follow in later frames, so a Step or Run stands between a change and the
 * check. Two tests open a full GameScene instead, because they prepare the save themselves.
 */
using Client.Panels;
using Client.Ui;
using Engine.Inputs;
using Engine.Scenes;
using Engine.Widgets;
using GameScenes;
using Logic.Content;
using Logic.Core;
using Logic.Gameplay;
using Logic.Machine;
using Logic.Saves;
using Logic.Tests;
using SkiaSharp;

namespace Client.Tests.Panels;

public sealed class HeroPanelTests : ClientTest
{
    [Theory]
    [InlineData(0, 1)]
    [InlineData(5, 1)] // Just as much as the first costs: not rich enough to meet the second.
    [InlineData(6, 2)]
    [InlineData(1201, 5)]
    public void The_list_ends_with_the_first_hero_who_is_too_dear(double gold, int shown)
    {
        ShowPanel(gold);
        Assert.Equal(shown, Host.Stage.FindAll<HeroEntryController>().Count);
    }

    [Theory]
    [InlineData(DisplayKind.Desktop)]
    [InlineData(DisplayKind.Phone)]
    public void A_hero_shows_its_face_as_soon_as_there_is_gold_for_it(DisplayKind display)
    {
        // Has to come before ShowPanel, which asks for the kind of display when it opens the
        // panel.
        Machine.Display = display;
        ShowPanel(5);
        var (hero, row) = (Controllers.heroesController.GetHero(1), Host.Stage.Find<BaseHeroEntryController>()!);
        Assert.Same(Sprites.GetUnknownHero(hero).At(row.portraitWidth), row.clickablePortrait.Picture);
        // The first hero costs 5, and at exactly 5 its face is still hidden. The sixth gold piece
        // reveals it in the row that is already there.
        Controllers.goldController.AddGold(1);
        Host.Run(0.5f);
        Assert.Same(Sprites.GetCurrentHeroPortrait(hero).At(row.portraitWidth), row.clickablePortrait.Picture);
    }

    // Level of the hero, chosen step and gold; then what stands on the button, and whether it can be pressed.
    [Theory]
    [InlineData(0, 0, 5, "HIRE", "5", true)]
    [InlineData(0, 0, 4, "HIRE", "5", false)]
    [InlineData(1, 0, 100, "LVL UP", "6", true)]
    [InlineData(1, 2, 25, "x25", "1,198", true)]
    [InlineData(13, 1, 1000, "x10", "658", true)]
    [InlineData(13, 4, 1000, "MAX", "MAX", true)]
    public void The_button_says_what_a_press_buys(int level, int step, double gold, string label, string price, bool isOn)
    {
        // The price is that of the whole step, even if the gold does not reach: with 25 gold the
        // button asks 1,198 and stays on. With 4 gold against a price of 5, not even one level can
        // be had and it goes off.
        ShowPanel(gold, (1, level));
        Host.Click($"Step_{step}");
        Host.Run(0.1f);
        Assert.Equal((label, price, isOn), ReadButton());
    }

    [Fact]
    public void Levels_round_up_to_the_step_for_who_wants_it()
    {
        ShowPanel(500, (1, 13)); // Enough for seven levels, but not for ten.
        Host.Tap(Key.T);
        Host.Run(0.1f);
        Assert.Equal(("x10", Theme.TextAlarm), (ReadButton().Label, GetPriceColor()));
        // The step stays the same but now means the next multiple of ten. From 13 that is level
        // 20, seven levels away, which 500 gold can pay, so the price loses its alarm colour.
        Controllers.settingsController.ToggleLevelToNth();
        Host.Run(0.1f);
        Assert.Equal(("To lvl 20", Theme.TextInk), (ReadButton().Label, GetPriceColor()));
        Assert.True(Host.Find("Step_1").Require<ButtonLook>().IsChosen);

        SKColorF GetPriceColor() => Host.Find("LevelUp").Require<LevelUpButtonView>().CostText!.Require<Label>().Color;
    }

    [Fact]
    public void Before_a_hero_is_hired_the_row_tells_what_souls_make_of_the_first_level()
    {
        using var game = new GameScene(save =>
        {
            HeroPrices.Set();
            (save.language, save.gold) = ("de-de", 100);
        });
        Assert.NotNull(game.Host.FindText("DPS: 5"));
        // Each soul adds a tenth: 900 of them make the factor 1 + 90 = 91, and 5 times 91 is 455.
        Controllers.heroSoulsController.AddSouls(900, recalculateDamage: true, dispatchEvent: true);
        game.Host.Run(0.1f);
        Assert.NotNull(game.Host.FindText("DPS: 455"));
    }

    /// <summary>Fingers are slower than frames.</summary>
    [Fact]
    public void A_press_of_any_length_hires_once()
    {
        using var game = new GameScene(save => save.gold = 100);
        game.Host.MovePointer(game.Host.Find("LevelUp"));
        game.Host.Press();
        // The press lasts over many frames, and 100 gold would pay for more than one level, so
        // buying once per frame would show up as a higher level.
        game.Host.Run(0.2f);
        game.Host.Release();
        game.Host.Step();
        Assert.Equal(1, Controllers.heroesController.GetHero(1).level);
    }

    [Fact]
    public void A_new_player_is_shown_what_to_press()
    {
        ShowPanel(100);
        Assert.True(Host.IsVisible(Host.Find("Arrow")));
        Host.Click("LevelUp");
        Host.Step();
        // Hiring costs 5 of the 100 gold.
        Assert.Equal((1, 95), (Controllers.heroesController.GetHeroLevel(1), Controllers.goldController.GetCurrentGold().ToDouble()));
        Assert.Contains(SoundIds.LevelUp, Sounds);
        Assert.NotNull(Host.FindText("LVL 1"));
        Host.Click("LevelUp");
        Host.Step();
        Assert.Null(Host.Stage.Find("TutorialArrow"));
    }

    [Fact]
    public void On_a_phone_a_held_button_buys_faster_and_faster_but_only_whole_steps()
    {
        Machine.Display = DisplayKind.Phone;
        ShowPanel(1e9);
        Host.MovePointer(Host.Find("LevelUp"));
        Host.Press();
        long[] levels = new long[3];
        for (int second = 0; second < levels.Length; second++)
        {
            Host.Run(1.3f);
            // The entry being filled is still zero, so the sum covers just the earlier gains and
            // each entry holds what its own 1.3 seconds brought. Totals of 10, 30 and 70 would
            // give 10, 20 and 40.
            levels[second] = Controllers.heroesController.GetHeroLevel(1) - levels.Sum();
        }
        Assert.True(levels[0] > 0 && levels[1] > levels[0] && levels[2] > levels[1], string.Join(", ", levels));
        // Let go before the gold is set, or the held button would go on spending it.
        Host.Release();
        Host.Step();

        LevelInputs.heroLevelInputs.SetKeyIndex(3);
        Controllers.goldController.SetGold(1000);
        Host.Run(0.1f);
        // On a phone a step that cannot be paid in full turns the button off, unlike on the
        // desktop, where x25 stays on with 25 gold.
        Assert.False(ReadButton().IsOn);
    }

    [Theory]
    [InlineData(DisplayKind.Desktop)]
    [InlineData(DisplayKind.Phone)]
    public void Presents_come_to_who_plays_into_their_day(DisplayKind display)
    {
        Machine.Display = display;
        HolidayChecker.APRIL_FOOLS = new(new(2000, 12, 31), new(2000, 1, 1)); // No day at all.
        ShowPanel(10);
        Assert.False(HasPresent());
        // Covers the year from its first day to its last, so the result does not hang on the day
        // the test runs. The panel stays open meanwhile and has to notice the change by itself.
        HolidayChecker.APRIL_FOOLS = new(new(2000, 1, 1), new(2000, 12, 31));
        Controllers.goldController.AddGold(1);
        Host.Run(0.5f);
        Assert.True(HasPresent());

        static bool HasPresent() => Controllers.heroesController.HasHeroOrangeFishWaiting(Controllers.heroesController.GetHero(1));
    }

    [Fact]
    public void Upgrades_open_one_after_the_other()
    {
        ShowPanel(40, (1, 10));
        // Fetched once, so that the later checks look at the same buttons, even after another save
        // has been loaded beneath them.
        var upgrades = Host.Find("HeroEntry_0").GetAllInChildren<UpgradeButtonView>();
        // Level 10 is enough to show the first upgrade, but 40 gold does not buy it; 60 does. The
        // second appears once the first is bought.
        Assert.Equal([true, false, false], Looks().Take(3).Select(look => look.IsShown));
        Assert.False(Looks()[0].IsForSale);

        Controllers.goldController.SetGold(60);
        Host.Run(0.1f);
        Assert.True(Looks()[0].IsForSale);
        Host.Click(upgrades[0].Object);
        Host.Run(0.1f);
        Assert.True(Controllers.upgradesController.HasUpgrade(1));
        Assert.Equal([(true, false, true), (true, false, false), (false, false, false)], Looks().Take(3));

        // Another game: nothing is bought any more.
        Play(new UserDataModel { gold = 60 });
        Host.Run(0.1f);
        Assert.False(Looks()[0].IsShown);

        // Glow and checkmark count only while the button itself is shown, so a hidden one reads as
        // false three times, whatever state its parts were left in.
        List<(bool IsShown, bool IsForSale, bool IsBought)> Looks() =>
            [.. upgrades.Select(look => (look.spriteGroup.Active, look.spriteGroup.Active && look.glow!.Active, look.spriteGroup.Active && look.checkmark.Enabled))];
    }

    [Fact]
    public void Rows_fold_and_the_list_moves_up()
    {
        ShowPanel(1e6, (1, 5));
        float before = Host.AreaOf(Host.Find("HeroEntry_1")).Top;
        Assert.Null(Host.Stage.Find("Minimize"));
        // No release follows, so Shift stays down for the rest of the test. The fold buttons are
        // not on the stage without it.
        Host.Send(new InputEvent(InputKind.KeyPressed, Key: Key.LeftShift));
        Host.Run(0.1f);
        Host.Click("Minimize");
        Host.Run(0.1f);
        Assert.Equal(before - 40, Host.AreaOf(Host.Find("HeroEntry_1")).Top);
        Host.Click("Maximize");
        Host.Run(0.1f);
        Assert.Equal(before, Host.AreaOf(Host.Find("HeroEntry_1")).Top);
    }

    /// <summary>What is drawn in the first frame after a jump is what is drawn in the next.</summary>
    [Fact]
    public void Rows_are_complete_in_the_frame_in_which_the_list_jumps_to_them()
    {
        ShowPanel(1e300, [.. Enumerable.Range(1, 54).Select(id => ((uint)id, 100L))]);
        var bar = Host.AreaOf(Host.Find("Scroll bar"));
        // Jumps to the end, the middle, the start and back to the end, so rows are needed anew in
        // both directions.
        foreach (float part in (float[])[0.99f, 0.5f, 0.01f, 0.99f])
        {
            foreach (uint id in StaticData.GetAllIDs<HeroData>())
            {
                var hero = Controllers.heroesController.GetHero(id);
                // The level is written straight to the field, so the event with the old and new
                // level has to be raised by hand. It leaves rows out of sight with something to
                // catch up on before the jump.
                hero.level += 11;
                HeroEvents.HeroLeveledUp(hero, hero.level - 11, hero.level);
            }
            Host.MovePointer(new SkiaSharp.SKPoint(bar.MidX, bar.Top + bar.Height * part));
            Host.Press();
            Host.Release();
            // A step of zero seconds moves no animation on, so a difference between the two
            // descriptions can only come from a row that was finished a frame late.
            Host.Step(0);
            string atOnce = Host.Describe();
            Host.Step(0);
            Assert.Equal(Host.Describe(), atOnce);
        }
    }

    [Fact]
    public void The_tooltip_tells_of_the_next_leaps()
    {
        ShowPanel(1e6);
        // From level 190 the next leaps are at 200, with a factor of four, and at 225. Both must
        // be named.
        Controllers.heroesController.GetHero(30).level = 190;
        string text = HeroTooltipText.GetBody(Controllers.heroesController.GetHero(30));
        Assert.Contains("4x</color> Damage at Level 200\n", text);
        Assert.Contains("Damage at Level 225", text);
        Assert.Matches(@"Current Level: \n   DPS: [^ ]+    \(\d+\.\d\d% of Total DPS\)", text);
    }

    [Fact]
    public void Ticking_gold_lays_out_no_list_and_rest_makes_no_garbage()
    {
        ShowPanel(1e300, [.. Enumerable.Range(1, 54).Select(id => ((uint)id, 100L))]);
        // Lets the first layout settle, so that the counter read next contains none of the work of
        // opening the panel.
        Host.Run(3);
        int rebuilds = Host.Stage.Layout.Rebuilds;
        for (int frame = 0; frame < 3600; frame++)
        {
            // Gold changes in each of the 3600 frames, which may alter texts but must not make the
            // layout rebuild.
            Controllers.goldController.AddGold(1e290);
            Host.Step();
        }
        Assert.Equal(rebuilds, Host.Stage.Layout.Rebuilds);

        // Measured while nothing is changed: a second at rest may allocate nothing at all.
        Assert.Equal(0, Garbage.Of(() => Host.Run(1)));
    }

    /// <summary>
    /// Builds the side panel on a fresh save in which the given gold is also the highest ever held.
    /// The levels are set after Play, because they go into the heroes of the game just loaded, and
    /// before the panel is built, so that it opens with them.
    /// </summary>
    private void ShowPanel(double gold, params (uint Id, long Level)[] heroes)
    {
        Sprites.Init();
        Play(new UserDataModel { gold = gold, highestGold = gold });
        foreach (var (id, level) in heroes)
            Controllers.heroesController.GetHero(id).level = level;
        Show(new InputChecker());
        Host.Show(new SceneObject("Screen") { Box = { Anchors = Engine.Layout.Anchors.Fill }, Children = { SidePanelTemplate.Build() } });
        // On a mobile display the hero list is not open from the start.
        if (Platform.IsMobileDisplay())
            Host.Stage.Find<MainPanelController>()!.ShowPanel(0);
        Host.Run(0.5f);
    }

    /// <summary>
    /// Reads what the player sees on the button instead of asking the controllers, so a view that
    /// was not refreshed is caught.
    /// </summary>
    private (string Label, string Price, bool IsOn) ReadButton()
    {
        var button = Host.Find("LevelUp");
        var view = button.Require<LevelUpButtonView>();
        return (view.TextObject!.Require<Label>().Text, view.CostText!.Require<Label>().Text, button.Require<Button>().Interactable);
    }
}
