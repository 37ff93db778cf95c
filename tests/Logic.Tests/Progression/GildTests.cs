/*
 * Checks how gilds, counted as epic levels on heroes, are earned by zones, dealt out at random,
 * moved for hero souls and restored after a purchase.
 */
using Logic.Gameplay;
using Logic.Progression;

namespace Logic.Tests.Progression;

public sealed class GildTests : LogicTest
{
    private static HeroesController Heroes => Controllers.heroesController;

    /// <summary>
    /// The first gift comes at zone 100 and another every ten zones: 125 gives three, for 100, 110
    /// and 120. Those up to receivedUpTo are left out, so 109 after 100 gives none.
    /// </summary>
    [Theory]
    [InlineData(99, 0u, 0)]
    [InlineData(100, 0u, 1)]
    [InlineData(125, 0u, 3)]
    [InlineData(109, 100u, 0)]
    [InlineData(110, 100u, 1)]
    public void Zones_earn_gilds(int zone, uint receivedUpTo, int gifts)
    {
        var save = Play(new() { highestFinishedZonePersist = zone, epicHeroReceivedUpTo = receivedUpTo });
        Assert.Equal((gifts, gifts > 0), (Heroes.GetNumberOfUncollectedEpicHeroes(), Heroes.CanCollectEpicHero()));
        Assert.Equal(gifts > 0, Heroes.CollectEpicHeroGift(gifts));
        Assert.Equal((gifts, 0), (Heroes.GetTotalEpicLevels(), Heroes.GetNumberOfUncollectedEpicHeroes()));
    }

    [Fact]
    public void Gilds_go_to_those_the_player_has_met()
    {
        var save = Play(new() { highestGold = 1e7 - 1 });
        var many = Heroes.GetRandomGoldenHeroes(2500, 0);
        Assert.Equal(Enumerable.Range(1, 10).Select(id => (uint)id), many.Keys);
        Assert.Equal((0, 2500), (many[1], many.Values.Sum()));
        // Nine heroes share 2500, and 9 * 277 leaves 7. Each gets 277, and at most the whole
        // remainder falls to one of them.
        Assert.All(many.Skip(1), hero => Assert.InRange(hero.Value, 277, 277 + 7));

        // The draw depends on the stored seed and moves it on, so putting it back must repeat the
        // same result.
        long seed = save.epicHeroSeed;
        var some = Heroes.GetRandomGoldenHeroes(100, exclude: 4);
        Assert.Equal((0, 100), (some[4], some.Values.Sum()));
        save.epicHeroSeed = seed;
        Assert.Equal(some, Heroes.GetRandomGoldenHeroes(100, exclude: 4));
    }

    [Fact]
    public void Gilds_are_moved_for_souls()
    {
        var save = Play(new() { heroSouls = 500, highestGold = 1e9 });
        Heroes.AddGildLevels(new() { [3] = 2, [5] = 1 });
        var target = Heroes.GetHero(5);

        Assert.True(Heroes.CanAddEpicLevel(target));
        // Takes one gild from hero 3 for 80 souls: 500 becomes 420. Moving the last one costs 80
        // again and leaves 340.
        Assert.Equal(3u, Heroes.GildSpecificHero(target));
        Assert.Equal((420, 2), (save.heroSouls, target.epicLevel));
        Assert.True(Heroes.MoveAllGildsToHero(target));
        Assert.Equal((340, 3), (save.heroSouls, target.epicLevel));

        // There is nobody left to take one from.
        Assert.False(Heroes.CanAddEpicLevel(target));
        Assert.Equal(0u, Heroes.GildSpecificHero(target));
        Assert.Null(Heroes.RerollHero(Heroes.GetHero(3), true));
        Assert.Equal(340, save.heroSouls);

        Assert.Equal(1, Heroes.RerollHero(target, true)!.Values.Sum());
        // A reroll costs 2 souls. The total stays 3 while the target drops to 2, so the gild went
        // to another hero.
        Assert.Equal((338, 2, 3), (save.heroSouls, target.epicLevel, Heroes.GetTotalEpicLevels()));
        Assert.False(Heroes.CanAddEpicLevel(Heroes.GetHero(54)));
    }

    [Fact]
    public void Purchased_gilds_come_back_step_by_step()
    {
        Play(new() { purchasedGilds = 50 });
        // Each call restores at most three: 16 * 3 + 2 = 50, and the eighteenth call finds nothing
        // left.
        Assert.Equal([.. Enumerable.Repeat(3.0, 16), 2, 0], Enumerable.Range(0, 18).Select(_ => Heroes.RestorePurchasedGilds()));
        Assert.Equal(50, Heroes.GetTotalEpicLevels());
    }
}
