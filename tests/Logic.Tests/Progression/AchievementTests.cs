/*
 * Checks how achievements are earned, paid and reported, on a small table of three instead of the
 * shipped one. A test starts a save with Play, changes a statistic, and calls CheckAchievements
 * and Update; the results show in the save and in _events, where the constructor's handlers note
 * unlocking and payment in the order in which they happen. Whether rubies are paid at once or wait
 * to be collected depends on the display and on desktopRewarded.
 */
using Logic.Content;
using Logic.Core;
using Logic.Gameplay;
using Logic.Machine;
using Logic.Progression;

namespace Logic.Tests.Progression;

public sealed class AchievementTests : LogicTest
{
    private readonly List<string> _events = [];

    public AchievementTests()
    {
        // Achievements 2 and 4 share a statistic, with goals of 10 and 1000, and are listed in
        // reverse to show that groups do not depend on the table's order. Only 4 has
        // desktopRewarded; 7 pays souls instead of rubies.
        StaticData.BuildTable<AchievementData>(
            """
            [
              {"id": 4, "checkFunction": "totalKills", "checkParams": "1e3", "premiumCurrency": 50, "desktopRewarded": true, "name": "%1 kills", "description": "Defeat %1."},
              {"id": 2, "checkFunction": "totalKills", "checkParams": "10", "premiumCurrency": 5, "name": "", "description": ""},
              {"id": 7, "checkFunction": "tallowmereLogin", "checkParams": "1", "name": "", "description": "", "rewardFunction": "addSouls", "rewardParams": "3"}
            ]
            """,
            false, null, false);
        AchievementEvents.AchievementUnlocked += achievement => _events.Add("unlocked " + achievement.id);
        AchievementEvents.AchievementRewardCollected += achievement => _events.Add("paid " + achievement.id);
    }

    private static AchievementsController Achievements => Controllers.achievementsController;

    [Fact]
    public void On_the_desktop_rubies_come_at_once()
    {
        var save = Play(new());
        Achievements.Update();
        save.totalKills = 2000;
        // The kills suffice by now, but a check for gold does not look at them.
        Achievements.CheckAchievements(AchievementFlags.GOLD);
        Achievements.Update();
        Assert.Empty(_events);

        Achievements.CheckAchievements(AchievementFlags.KILLS);
        Achievements.Update();
        Achievements.Update();

        // Achievement 2 is unlocked without payment, as it lacks desktopRewarded, and does not
        // count as uncollected here either.
        Assert.Equal(["paid 4", "unlocked 4", "unlocked 2"], _events);
        Assert.Equal((50, false), (save.rubies, Achievements.HasUncollectedAchievements()));
        Assert.Equal([4u], save.collectedAchievements.Keys);
    }

    [Fact]
    public void On_a_phone_the_player_collects_them()
    {
        Machine.Display = DisplayKind.Phone;
        var save = Play(new() { totalKills = 20 });
        Achievements.Update();
        Assert.Equal((0, true, true), (save.rubies, Achievements.HasUncollectedAchievements(), Achievements.IsAchievementRewardAvailable(2)));
        Assert.Equal(2u, Achievements.GetAchievementGroup(1)!.GetNextAchievementWithAvailableReward());

        // The first call pays and returns the 5 rubies; the second finds nothing left and returns
        // 0.
        Assert.Equal([5, 0], [Achievements.CollectAchievementReward(2), Achievements.CollectAchievementReward(2)]);
        Achievements.Update();
        Assert.Equal((5, false, true), (save.rubies, Achievements.HasUncollectedAchievements(), Achievements.HasClaimedAchievementReward(2)));
        Assert.Equal(["unlocked 2", "paid 2"], _events);
    }

    [Fact]
    public void Rubies_that_a_phone_has_left_waiting_are_paid_on_the_desktop()
    {
        var save = Play(new() { achievements = new() { [2] = true }, collectedAchievements = new() { [2] = false } });
        // The second round shows that the waiting 5 rubies are paid once, not again with each
        // check.
        for (int i = 0; i < 2; i++)
        {
            Achievements.CheckAchievements();
            Achievements.Update();
        }
        Assert.Equal((5, false), (save.rubies, Achievements.HasUncollectedAchievements()));
    }

    [Fact]
    public void A_cleared_one_is_earned_again()
    {
        var save = Play(new() { hasLoggedIntoTallowmereAccount = true });
        Achievements.Update();
        Assert.Equal(3, save.heroSouls);
        // Clearing also resets the login it was earned by, but takes no souls back: the second
        // login adds 3 to the 3 already there.
        Achievements.ClearAchievement(7);
        Assert.False(save.hasLoggedIntoTallowmereAccount);
        Controllers.userDataController.SetTallowmereAccountLogin();
        Achievements.Update();
        Assert.Equal(6, save.heroSouls);
    }

    [Fact]
    public void Achievements_for_one_statistic_belong_together()
    {
        Play(new() { totalKills = 20 });
        Achievements.Update();
        var group = Achievements.GetAchievementGroupByFunction("totalKills")!;
        Assert.Equal((1u, 2u, 4u, 4u), (group.id, group.GetFirstAchievementId(), group.GetFinalAchievementId(), group.GetLastUnearnedAchievementId()));
        // One of the group's two achievements is earned. The tooltip below measures differently:
        // 20 of 1000 kills are 2%.
        Assert.Equal(0.5, Achievements.GetAchievementProgressByPercentage("totalKills"));
        Assert.Null(Achievements.GetAchievementGroup(0));
        Assert.Null(Achievements.GetAchievementGroup(3));
        Assert.Equal(
            "Defeat 1,000.\n\n<color=#00fff9>Reward: +50 Rubies</color>\n<color=#00F462>Progress: 20 (2%)</color>",
            Achievements.GetAchievementTooltipText(StaticData.GetData<AchievementData>(4)!));
    }

    [Fact]
    public void Progress_reaches_the_game_service_in_percent()
    {
        Machine.IOS = true;
        Play(new() { highestGold = 5e14, highestFinishedZonePersist = 250, numWorldResets = 1 });
        var reports = new Dictionary<string, double>();
        // Add throws on a key that is already there, so an achievement reported twice fails the
        // test.
        AchievementEvents.ReportAchievementProgress += reports.Add;
        Achievements.ReportAchievements();
        // One without any progress is reported as 0, not left out.
        Assert.Equal(new() { ["zone_lord"] = 100, ["frenzied"] = 0, ["loaded"] = 50, ["restarter"] = 100 }, reports);
    }
}
