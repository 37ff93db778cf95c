/*
 * Checks which bosses are primal, how many hero souls they pay and how bought gold is worked out,
 * on the user data controller of a running game. The constructor starts the simulation, because
 * Player has no controller to return before that. IsNextPrimal changes the save so that the asked
 * zone is the next one, and numUses of the save's number generator shows whether an answer cost a
 * random draw. The remaining tests set save fields and compare results with fixed numbers or with
 * a formula worked out in the test.
 */
using Logic.Gameplay;

namespace Logic.Tests.Gameplay;

public sealed class PrimalBossTests : PlayedGameTest
{
    public PrimalBossTests() => Simulation.Start();

    private static UserDataController Player => Controllers.userDataController;

    private static bool IsNextPrimal(int zone)
    {
        Save.highestFinishedZone = zone - 1;
        return Player.IsPrimalLevel(zone);
    }

    [Fact]
    public void Some_bosses_are_always_primal()
    {
        // Fixed answers, yes as well as no, must leave the number generator alone, so its counter
        // is compared at the end.
        uint drawsBefore = Save.primalNumberGenerator.numUses;
        Assert.False(IsNextPrimal(95));
        Assert.False(IsNextPrimal(99));
        int[] always = [100, 110, 120, 130, 200, 300, 400, 500, 600, 700, 800, 900, 1000];
        Assert.All(always, zone => Assert.True(IsNextPrimal(zone)));
        Assert.Equal(drawsBefore, Save.primalNumberGenerator.numUses);
    }

    [Fact]
    public void The_others_are_drawn_once_and_only_when_they_are_next()
    {
        uint drawsBefore = Save.primalNumberGenerator.numUses;
        const int bosses = 1000;
        int primals = Enumerable.Range(0, bosses).Count(boss => IsNextPrimal(10_005 + 5 * boss));
        // 5 percent, more or less.
        Assert.InRange(primals, bosses * 0.02, bosses * 0.08);

        // This is still the last boss of the count, 10,005 + 5 * 999 = 15,000. Its draw has been
        // made, so asking again repeats the answer, and its neighbours give false without a draw.
        int next = Save.highestFinishedZone + 1;
        bool isPrimal = Player.IsPrimalLevel(next);
        Assert.Equal(isPrimal, Player.IsPrimalLevel(next));
        Assert.False(Player.IsPrimalLevel(next + 5));
        Assert.False(Player.IsPrimalLevel(next - 5));
        Assert.Equal(drawsBefore + bosses, Save.primalNumberGenerator.numUses);
        // With true as the second argument a boss that isn't next is drawn too, which adds one
        // use.
        Player.IsPrimalLevel(next + 5, true);
        Assert.Equal(drawsBefore + bosses + 1, Save.primalNumberGenerator.numUses);
    }

    [Theory]
    [InlineData(100, 25)]
    [InlineData(600, 23)]
    [InlineData(5000, 5)]
    public void Primals_get_rarer(int zone, double percent) => Assert.Equal(percent, Player.GetPrimalChance(zone));

    // Without ancient souls each boss is worth 2 percent more.
    [Theory]
    [InlineData(95, 0, 0)]
    [InlineData(100, 1, 1)]
    [InlineData(101, 0, 0)]
    [InlineData(105, 1, 20 + 1)]
    [InlineData(110, 1, 20 + 1)]
    [InlineData(200, 7, 29 + 7)]
    [InlineData(10_000, 2388, 2.13486336e18)]
    public void Primals_pay_more_further_on(int zone, double souls, double transcendentSouls)
    {
        Assert.Equal(souls, Player.GetPrimalHeroSoulRewards(zone).ToDouble());
        Save.transcendent = true;
        // One is added on both sides so that a zone without souls compares 1 with 1 instead of
        // dividing by zero. A ratio also keeps the tolerance relative, which 2.13e18 souls need.
        double ratio = (Player.GetPrimalHeroSoulRewards(zone) + 1).ToDouble() / (transcendentSouls + 1);
        Assert.Equal(1, ratio, 6);
    }

    [Fact]
    public void A_bosses_kill_hands_over_its_souls()
    {
        // Zone 200 has to be the next one to count as primal, and it is primal without a draw. Its
        // 7 souls are those of the table above.
        Save.highestFinishedZone = 199;
        Save.currentZoneHeight = 200;
        Player.KillMonster(new() { id = 1, level = 200, isBoss = true }, false);
        Assert.Equal((7, 7, 1), (Save.primalSouls, Save.titanDamage, Save.totalPrimalsKilled));
    }

    [Theory]
    [InlineData(0, 20, 0)]
    [InlineData(1000, 20, 20)]
    [InlineData(1000, 500, 46)]
    [InlineData(400, 1, 0)]
    public void The_cap_of_rewards_is_found_among_all_bosses(double sacrificed, long last, long uncapped)
    {
        // With 1000 souls sacrificed boss 20 is still below the cap, so the limit itself comes
        // back, while a limit of 500 ends at boss 46. If no boss is uncapped the answer is 0.
        Save.heroSoulsSacrificed = sacrificed;
        Assert.Equal(uncapped, Player.GetLastUncappedBossNumberBelow(last));
    }

    [Theory]
    [InlineData(-3)]
    [InlineData(500)]
    [InlineData(501)]
    [InlineData(2600)]
    public void Rewards_add_up(int bosses)
    {
        // Boss 1 is worth 1 and boss 6 is worth 2 to the power of 1.3, about 2.46. Math.Max turns
        // -3 into an empty range, whose sum is 0.
        double sum = Enumerable.Range(1, Math.Max(bosses, 0)).Sum(boss => Math.Pow((boss + 4) / 5.0, 1.3));
        Assert.Equal(sum, Player.GetBasePrimalRewardsUpToBoss(bosses).ToDouble(), sum * 1e-9);
        // The second call must not be changed by anything that the first one left behind.
        Assert.Equal(sum, Player.GetBasePrimalRewardsUpToBoss(bosses).ToDouble(), sum * 1e-9);
    }

    [Fact]
    public void A_bought_hour_is_worth_what_the_heroes_would_earn()
    {
        // Negative hours pay nothing, while zero hours with true as the second argument pay for a
        // single monster, the unit used below.
        Assert.Equal(0, Player.GetPurchaseGoldAmount(-1, false, false));
        var oneMonster = Player.GetPurchaseGoldAmount(0, true, false);
        Assert.Equal(1 + 9 * 0.01, oneMonster.ToDouble(), 9);
        // Someone without heroes counts as one damage per second: ten and a half for each monster.
        Assert.Equal(Math.Floor(3600 / 10.5), (Player.GetPurchaseGoldAmount(1, false, false) / oneMonster).ToDouble(), 6);
    }
}
