/*
 * Checks the way of a click from the click counter to damage, gold and statistics, and the combo
 * that clicks build up. Clicks are first gathered by the counter and take effect together when the
 * game runs its next step, which the tests trigger with Frame, Click or an update of the game. The
 * constructor runs one step before it listens for damage, and each application of damage then adds
 * one entry to the list. Tests that change fields of the save directly raise the matching event
 * themselves.
 */
using Logic.Core;
using Logic.Gameplay;
using Logic.Machine;
using Logic.Saves;

namespace Logic.Tests.Gameplay;

public sealed class ClickTests : PlayedGameTest
{
    private static readonly ZoneModel _zone = new();

    private readonly List<BigNumber> _damage = [];

    public ClickTests()
    {
        Simulation.Start();
        Frame();
        MonsterEvents.ClickDamageApplied += _damage.Add;
    }

    private static ClickCounter Counter => Controllers.clickCounter;
    private static MonsterModel Monster => Game.Instance.currentMonster;

    /// <summary>
    /// Gives the monster enough life to outlast the clicks of a test, since a kill would change the
    /// damage shown and the monster.
    /// </summary>
    private static void MakeSturdy() => Monster.curLife = Monster.curMaxLife = 1e9;

    /// <summary>
    /// Autoclicks do not use up the allowance for the player's own clicks. After 50 of them 11 of
    /// 15 user clicks are still accepted, which makes 61 waiting clicks, and consuming them empties
    /// the counter.
    /// </summary>
    [Fact]
    public void The_player_gets_through_however_fast_autoclickers_are()
    {
        Assert.True(Counter.AddAutoclick(_zone, 50));
        Assert.Equal(11, Enumerable.Range(0, 15).Count(_ => Counter.AddUserClick(_zone, 1)));
        Assert.Equal(61, Counter.ConsumeUpdateClicks());
        Assert.Equal(0, Counter.ConsumeUpdateClicks());

        // The allowance fills up again with time: after 1.7 seconds 41 of 50 clicks get through.
        Counter.Update(1.7f);
        Assert.Equal(41, Enumerable.Range(0, 50).Count(_ => Counter.AddUserClick(_zone, 1)));
    }

    [Fact]
    public void A_decided_raid_fight_takes_no_more_clicks()
    {
        var raid = new ZoneModel { frozen = true };
        raid.SetFightModel(FightModel.GetTitanModel(1, false, false));
        Assert.False(Counter.AddUserClick(raid, 1));
        // Being frozen is not enough for a refusal: without a fight model the zone still takes
        // clicks.
        Assert.True(Counter.AddUserClick(new ZoneModel { frozen = true }, 1));
        // This zone is not frozen, so the amount is the reason: less than one whole click is
        // refused.
        Assert.False(Counter.AddUserClick(_zone, 0.9));
    }

    [Fact]
    public void Clicks_of_one_step_land_together()
    {
        MakeSturdy();
        Save.baseCriticalClickChance = 25;
        UserDataEvents.CritDamageChanceChanged();

        Counter.AddAutoclick(_zone, 4);
        Frame();
        Counter.AddAutoclick(_zone, 2);
        Frame();

        // A critical click is worth ten. Of four one is critical, of two a half.
        Assert.Equal([3 + 10, 1.5 + 5], _damage.Select(damage => damage.ToDouble()));
        // The half critical click of the second step adds to the damage but not to the count, so 1
        // remains.
        Assert.Equal((6, 1), (Save.totalClicks, Save.totalCrits));
    }

    [Fact]
    public void A_single_click_is_critical_or_not()
    {
        MakeSturdy();
        Save.baseCriticalClickChance = 25;
        UserDataEvents.CritDamageChanceChanged();
        var shown = new List<(double, bool)>();
        MonsterEvents.ShowMonsterDamage += (damage, isCritical) => shown.Add((damage.ToDouble(), isCritical));

        // The 200th click earns an achievement, which makes all others stronger.
        Click(190);

        // Exactly two kinds of hit may occur: 1 when normal and 10 when critical.
        Assert.Equal([(1, false), (10, true)], shown.Distinct().Order());
        // A chance of 25 percent makes 47.5 of 190 clicks critical on average. The range reaches
        // more than three standard deviations, of about 6 each, to either side.
        Assert.InRange(Save.totalCrits, 28, 68);
        Assert.Equal(Save.totalCrits, shown.Count(hit => hit.Item2));
    }

    [Fact]
    public void Wild_gold_pays_for_each_click()
    {
        MakeSturdy();
        var coins = new List<BigNumber>();
        GoldEvents.GoldCoinSpawned += coins.Add;
        Monster.level = 100;
        var reward = Controllers.monsterController.GetGoldReward(Monster);
        Save.skillWildGold = 1;
        Save.skillWildGoldEnd = ServerTimeKeeper.instance.timestamp + 60_000;
        AncientEvents.AncientLeveledUp(new AncientModel());

        Counter.AddAutoclick(_zone, 5);
        Frame();

        // Five clicks spawn a single coin, worth one percent of the monster's reward. The other
        // four are paid straight into the gold of the save, so together all five are paid.
        Assert.Equal(0.01, (Assert.Single(coins) / reward).ToDouble(), 6);
        Assert.Equal(4, (Save.gold / coins[0]).ToDouble(), 6);
    }

    [Fact]
    public void A_relic_for_clicks_works_for_as_long_as_it_is_worn()
    {
        MakeSturdy();
        // With a chance of 100 percent each click is critical, so the three damages can be
        // compared without luck.
        Save.baseCriticalClickChance = 100;
        UserDataEvents.CritDamageChanceChanged();
        (Save.skillWildGold, Save.skillWildGoldEnd) = (1, ServerTimeKeeper.instance.timestamp + 60_000);
        AncientEvents.AncientLeveledUp(new AncientModel());
        var coins = new List<BigNumber>();
        GoldEvents.GoldCoinSpawned += coins.Add;
        Monster.level = 100;
        Click(1);

        const uint criticalDamage = 15, wildGold = 20;
        ItemModel relic = new() { level = 20, rarity = 1, type = "ring", bonusType1 = criticalDamage, bonus1Level = 10, bonusType2 = wildGold, bonus2Level = 10 };
        Controllers.itemsController.AddItem(relic);
        Click(1);
        Controllers.itemsController.DeleteItem(relic.uid);
        Click(1);

        Assert.True(_damage[1] > _damage[0] && coins[1] > coins[0]);
        // The first and the third click must match exactly: deleting the relic has to take back
        // both of its bonuses.
        Assert.Equal((_damage[0], coins[0]), (_damage[2], coins[2]));
    }

    [Fact]
    public void A_killing_click_shows_no_damage()
    {
        bool isShown = false;
        MonsterEvents.ShowMonsterDamage += (_, _) => isShown = true;
        MonsterEvents.PlayMonsterHit += () => isShown = true;
        Controllers.userDataController.SetInstaClickKill();
        Click(1);
        Assert.True(Controllers.monsterController.IsDead(Monster));
        Assert.False(isShown);
    }

    [Fact]
    public void A_monster_left_behind_does_not_fall_for_the_boss_of_another_land()
    {
        Save.highestFinishedZone = 9;
        Controllers.userDataController.SetInstaClickKill();
        ZoneEvents.ZoneSelected(10);
        // The click is still counted as one click, but it must neither kill the old monster nor
        // finish zone 10.
        Counter.AddUserClick(_zone, 1);
        Game.Instance.Update(0.04f); // The land is still loading.
        Assert.Equal((1, 0, 9), (Save.totalClicks, Save.totalKills, Save.highestFinishedZone));

        Click(1);
        Assert.Equal((1, 10), (Save.totalKills, Save.highestFinishedZone));
    }

    [Fact]
    public void Idle_means_a_minute_without_clicks()
    {
        Assert.True(Counter.IsIdle());
        Counter.AddUserClick(_zone, 1);
        Machine.Milliseconds += 60_000;
        // After exactly 60,000 milliseconds the player is not idle yet; one more makes him so.
        Assert.False(Counter.IsIdle());
        Machine.Milliseconds += 1;
        Assert.True(Counter.IsIdle());

        Counter.AddUserClick(_zone, 1);
        // Importing a save forgets the last click, so the player counts as idle at once.
        Controllers.Import(new UserDataModel());
        Assert.True(Counter.IsIdle());
    }

    /// <summary>
    /// The last click came at 1000 milliseconds, and the combo of 100 falls to 0 between 280 and
    /// 300 seconds after it, by 5 for each whole second. At 297 seconds 3 × 5 = 15 are left. At
    /// 280.9 it is still 100, where a smooth decline would give 95.5.
    /// </summary>
    [Theory]
    [InlineData(280.9, 100)]
    [InlineData(290, 50)]
    [InlineData(297, 15)]
    [InlineData(299, 5)]
    [InlineData(300, 0)]
    public void A_combos_decay_takes_twenty_seconds(double seconds, double combo)
    {
        var comboer = new Comboer();
        comboer.IncrementClick(1000, 100);
        comboer.Update(1000 + (long)(seconds * 1000));
        Assert.Equal(combo, comboer.clickCombo, 3);
    }
}
