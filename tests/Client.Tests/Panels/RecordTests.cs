/*
 * Checks the statistics page, the exported history table and the achievement rows against game
 * states that the tests set up. A page is opened with PanelScene.Open, whose callback fills the
 * save; the test then changes the state through Controllers and lets the host run, because the
 * labels are compared only after time has passed. The two phone tests show a single group row on
 * the inherited Host instead, and set Machine.Display before Sprites.Init, Play and the template.
 * The time zone test changes the whole process and has to put it back.
 */
using Client.Panels;
using Client.Popups;
using Client.Ui;
using Engine.Widgets;
using Logic.Content;
using Logic.Gameplay;
using Logic.Machine;
using Logic.Progression;
using Logic.Saves;

namespace Client.Tests.Panels;

/// <summary>Statistics, histories and achievements.</summary>
public sealed class RecordTests : ClientTest
{
    [Fact]
    public void Histories_are_in_order_and_their_fields_hold_no_commas()
    {
        Play(new UserDataModel());
        var stats = new StatsModel();
        // The ids go in out of order, so the sorted rows can't come from the order of insertion.
        // With a start at 5000 ms, id 7 ends at 7000 and lasts 00:02, id 10 lasts 00:05, and id 2
        // ends before it starts and is shown as 00:00, not as a negative time.
        foreach (uint id in (uint[])[10, 2, 7])
            stats.transcensions[id] = new() { id = id, startTime = 5000, endTime = id * 1000, highestZoneEver = 1234, numAscensions = 3, heroSoulsGained = "12345" };
        var rows = StatsTable.GetTranscensions(stats);
        // On the page the number is grouped with a comma; in the CSV that comma would split the
        // field, so the export has to give 12345.
        Assert.Equal("12,345", rows[0].HeroSouls);
        Assert.Equal(
            "Transcension #,Duration H:M:S,HZE,HS Gained,Ascensions\n2,00:00,1234,12345,3\n7,00:02,1234,12345,3\n10,00:05,1234,12345,3\n",
            StatsTable.CreateCSV(rows, isTranscensions: true));
    }

    [Fact]
    public void Statistics_follow_the_game_and_another_save()
    {
        using var game = PanelScene.Open(StatsPanelTemplate.Build, save => save.gold = 5);
        // A save without a world reset has no button for the history of ascensions; the second
        // half of the test clicks the same button once a save has resets.
        Assert.Null(game.Host.Stage.Find("Ascensions"));
        Assert.DoesNotContain("Hero Souls", game.Host.VisibleTexts());
        var save = Controllers.userDataController.GetUserDataModel();
        (save.totalClicks, save.totalUpgrades, save.titanDamage) = (77, 1_234_567, 1_234_567);
        game.Host.Run(0.7f);
        string[] lines = [.. game.Host.Stage.FindAll<StatsEntry>().SelectMany(entry => entry._stats.Object.GetAllInChildren<Label>()).Select(line => line.Text)];
        // Superset takes the expected lines first and lets the page hold others besides them.
        Assert.Superset(new HashSet<string> { "Clicks: 77", "Immortal Damage: 1,234K", "Upgrades Purchased: 1234567" }, lines.ToHashSet());

        // The second save replaces the first while the page stays open. It keeps the build number
        // of the first, so the two don't differ in that.
        Play(new UserDataModel { latestBuildLoaded = Controllers.userDataController.GetUserDataModel().latestBuildLoaded, numWorldResets = 3, heroSouls = 9 });
        game.Host.Run(0.2f);
        var headings = game.Host.Stage.FindAll<StatsEntry>().Select(entry => entry._header!.Text).ToList();
        Assert.Contains("Hero Souls", headings);
        // Fails if a heading occurs twice, as it would if the sections of the first save stayed
        // beside the new ones.
        Assert.Equal(headings.Distinct(), headings);
        game.Host.Click("Ascensions");
        game.Host.Run(0.2f);
        Assert.NotNull(game.Host.FindText("Ascension #"));
    }

    [Fact]
    public void The_first_soul_changes_lines_but_no_section_of_an_open_page()
    {
        using var game = PanelScene.Open(StatsPanelTemplate.Build, _ => { });
        Controllers.heroSoulsController.AddSouls(1, recalculateDamage: true, dispatchEvent: true);
        game.Host.Run(0.7f);
        Assert.NotNull(game.Host.FindText("Hero Souls when you Ascend"));
        // Compares whole headings, so the line found above, which merely begins with the same
        // words, doesn't count as a section.
        Assert.DoesNotContain("Hero Souls", game.Host.Stage.FindAll<StatsEntry>().Select(entry => entry._header!.Text));
    }

    [Fact]
    public void The_last_fight_is_dated_by_the_players_own_clock()
    {
        string? usual = Environment.GetEnvironmentVariable("TZ");
        Environment.SetEnvironmentVariable("TZ", "Asia/Tokyo");
        // .NET remembers the local zone, so a new TZ has no effect until the cache is cleared; the
        // finally block needs the same for the way back.
        TimeZoneInfo.ClearCachedData();
        try
        {
            // 20:07:08 UTC is 05:07:08 on the next day in Tokyo, so a page that forgot to convert
            // would show a wrong day as well as a wrong hour.
            var fight = new DateTimeOffset(2030, 5, 6, 20, 7, 8, TimeSpan.Zero);
            using var game = PanelScene.Open(StatsPanelTemplate.Build, save => save.newImmortalResults.lastTimeDamageSent = fight.ToUnixTimeMilliseconds());
            Assert.Contains(game.Host.Stage.FindAll<Label>(), line => line.Text == $"Last Time Immortal Fought: {fight.LocalDateTime:G}");
        }
        finally
        {
            // If TZ was not set before, usual is null, and setting null removes the variable
            // again.
            Environment.SetEnvironmentVariable("TZ", usual);
            TimeZoneInfo.ClearCachedData();
        }
    }

    [Fact]
    public void A_long_history_opens_without_a_pause()
    {
        using var game = PanelScene.Open(StatsPanelTemplate.Build, save =>
        {
            for (uint id = 1; id <= 100; id++)
                save.stats.transcensions[id] = new() { id = id };
        });
        // If the list were arranged anew for each of its rows, it would take seconds.
        long before = game.Host.Stage.Layout.Rebuilds;
        Popup.ShowStatsTablePopup(StatTableType.Transcension);
        game.Host.Step();
        // At least one rebuild shows that the table was laid out within this step; one for each
        // row would make about 100.
        Assert.InRange(game.Host.Stage.Layout.Rebuilds - before, 1, 5);
    }

    [Fact]
    public void An_earned_achievement_gets_its_colours_and_loses_its_price()
    {
        using var game = PanelScene.Open(AchievementsPanelTemplate.Build, _ => { });
        var row = game.Host.Stage.FindAll<AchievementEntryController>().Single(entry => entry.id == 1);
        Assert.Equal((AchievementEntryController.REWARD_GRAY, true), (row.icon.Color, row.rewardBadge!.Active));
        string before = game.Host.Stage.FindAll<AchievementsHeaderController>()[0].progressText!.Text;
        // Writing the kills into the save earns nothing by itself; CheckAchievements compares them
        // with the goals, and the open row follows while the host runs.
        Controllers.userDataController.GetUserDataModel().totalKills = 1e4;
        Controllers.achievementsController.CheckAchievements();
        game.Host.Run(0.5f);
        Assert.Equal((SkiaSharp.SKColors.White, false), (row.icon.Color, row.rewardBadge!.Active));
        Assert.NotEqual(before, game.Host.Stage.FindAll<AchievementsHeaderController>()[0].progressText!.Text);
    }

    [Fact]
    public void Whoever_earned_all_that_can_be_earned_without_an_account_has_all()
    {
        // Achievements for logging in to an account are left out of the save, and the header must
        // still come to 100%.
        using var game = PanelScene.Open(AchievementsPanelTemplate.Build, save => save.achievements = StaticData.GetAllData<AchievementData>()
            .Where(achievement => achievement.checkFunction != AchievementsController.AccountLogin).ToDictionary(achievement => achievement.id, _ => true));
        Assert.Equal("100%", game.Host.Stage.FindAll<AchievementsHeaderController>()[0].percentageText!.Text);
        // Only rows that are active in the scene are checked, so an unearned login achievement
        // passes if its row is hidden and fails if it is shown.
        Assert.All(game.Host.Stage.FindAll<AchievementEntryController>().Where(row => row.Object.IsActiveInScene),
            row => Assert.True(Controllers.achievementsController.HasAchievement(row.id)));
    }

    [Fact]
    public void A_phone_says_which_achievements_pay_hero_souls()
    {
        Machine.Display = DisplayKind.Phone;
        Sprites.Init();
        Play(new UserDataModel());
        var row = AchievementGroupEntryTemplate.Build();
        row.SetId(Controllers.achievementsController.GetAchievementGroupByFunction("numWorldResets")!.id);
        Host.Show(row.Object);
        Assert.NotNull(Host.FindText("Hero Souls"));
    }

    /// <summary>Three steps, of which two are earned: their rubies are taken one after the other.</summary>
    [Fact]
    public void On_a_phone_rewards_wait_to_be_claimed_step_by_step()
    {
        Machine.Display = DisplayKind.Phone;
        Sprites.Init();
        Play(new UserDataModel { totalKills = 1e4 });
        Controllers.achievementsController.CheckAchievements();
        Controllers.achievementsController.Update();
        var group = Controllers.achievementsController.GetAchievementGroupByFunction("totalKills")!;
        int earned = group.GetNumAchievementsInGroupObtained();
        // With at least two steps earned there is a second claim to wait for, and with one left
        // over the progress bar has something to show at the end.
        Assert.InRange(earned, 2, group.numAchievementsInGroup - 1);

        var row = AchievementGroupEntryTemplate.Build();
        row.SetId(group.id);
        Host.Show(row.Object);
        for (int claimed = 0; claimed < earned; claimed++)
        {
            // With two steps earned this sees 0 stars, then 1, both times without the bar; after
            // the loop there are 2 stars and the bar is back.
            Assert.Equal((claimed, false), (CountStars(), row.progressBar.Active));
            Host.Click("Claim");
            Host.Run(0.1f);
        }
        Assert.Equal((earned, true), (CountStars(), row.progressBar.Active));
        Assert.Null(Host.Stage.Find("Claim"));

        // Earned and unearned stars are both images in the holder, so they are told apart by their
        // picture.
        int CountStars() => row.starHolder.GetAllInChildren<Image>().Count(star => star.Picture == row.starSprite);
    }
}
