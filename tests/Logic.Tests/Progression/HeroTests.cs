/*
 * Checks heroes from several sides: damage by level, the moment they appear, their return from a
 * save, the April fish and the gilds due to them. Play starts a game from a model, after which the
 * tests change heroes directly or through the controllers. Whoever sets a level by hand must call
 * RecalculateDamageMultiplier before reading the damage, and an epic level set by hand is followed
 * by a recalculation of the attributes.
 */
using Logic.Content;
using Logic.Core;
using Logic.Gameplay;
using Logic.Progression;
using Logic.Saves;

namespace Logic.Tests.Progression;

public sealed class HeroTests : LogicTest
{
    /// <summary>
    /// Looked up on each use, so after a second Play it refers to the heroes of the new game.
    /// </summary>
    private static HeroesController Heroes => Controllers.heroesController;

    // Worked out with sixty digits.
    [Theory]
    [InlineData(1, 1000, "0")]
    [InlineData(2, 1, "5")]
    [InlineData(2, 199, "995")]
    [InlineData(2, 200, "4000")]
    [InlineData(2, 1000000, "1.168754383971e24088")]
    [InlineData(5, 1000, "4.482558809911e25")]
    [InlineData(14, 1, "1.097796300000e7")]
    [InlineData(26, 300, "6.884173508235e22")]
    [InlineData(27, 1, "1.310417452274e16")]
    [InlineData(30, 725, "1.593882972886e36")]
    [InlineData(30, 750, "6.595377818840e36")]
    [InlineData(45, 1000, "7.375859194100e54")]
    [InlineData(46, 1000, "1.422542825349e106")]
    [InlineData(47, 8000, "6.652866532738e5152")]
    [InlineData(50, 9000, "4.024488918680e36926")]
    [InlineData(54, 10000, "3.434387798450e83721")]
    [InlineData(54, 1000000, "3.434387798450e202523")]
    public void Damage_grows_with_the_level_and_jumps_at_the_marks(uint id, long level, string damage)
    {
        // Hero 2 deals 5 per level, so level 199 gives 995, while the mark at 200 multiplies by 4:
        // 5 * 200 * 4 = 4000. For hero 30, going from 725 to 750 gives 4 * 750 / 725, about 4.14
        // times as much.
        Play(new());
        var hero = Heroes.GetHero(id);
        hero.level = level;
        Heroes.RecalculateDamageMultiplier(hero);
        if (damage == "0")
            Assert.Equal(0, Heroes.GetCurrentAttack(hero));
        else
            AssertNear(damage, Heroes.GetCurrentAttack(hero));
    }

    // What the list promises for the next mark must be what reaching it gives.
    [Theory]
    [InlineData(1, new float[] { 1, 1, 1, 1, 1 })]
    [InlineData(2, new float[] { 4, 4, 4, 10, 4 })]
    [InlineData(30, new float[] { 5, 5, 4, 10, 4 })]
    [InlineData(47, new[] { 4.5f, 4.5f, 4.5f, 4.5f, 4.5f })]
    public void Marks_are_announced_as_they_come(uint id, float[] factors)
    {
        Play(new());
        var hero = Heroes.GetHero(id);
        Assert.Equal(factors, new long[] { 525, 725, 750, 8000, 9000 }.Select(Reach));

        // Compares the multiplier one level below the mark with the one at it, so the ratio holds
        // the factor of this mark alone. The announced factor is asked for with the hero already
        // at the mark.
        float Reach(long mark)
        {
            hero.level = mark - 1;
            Heroes.RecalculateDamageMultiplier(hero);
            var before = hero.damageMultiplier;
            hero.level = mark;
            Heroes.RecalculateDamageMultiplier(hero);
            Assert.Equal((hero.damageMultiplier / before).ToFloat(), Heroes.GetNextMultiplierForHeroLevel(hero, mark), 4);
            return Heroes.GetNextMultiplierForHeroLevel(hero, mark);
        }
    }

    [Fact]
    public void A_hero_appears_for_good_once_there_is_more_gold_than_the_first_level_costs()
    {
        Play(new());
        var hero = Heroes.GetHero(3);
        // UpdateLock returns whether the hero is still locked. A balance equal to the cost of 250
        // isn't enough, 251 is, and later poverty doesn't lock the hero again.
        Assert.True(Heroes.UpdateLock(hero, 250));
        Assert.Equal(0u, Heroes.GetHighestHeroOwned());
        Assert.False(Heroes.UpdateLock(hero, 251));
        Assert.False(Heroes.UpdateLock(hero, 0));
        Assert.Equal(3u, Heroes.GetHighestHeroOwned());
    }

    [Fact]
    public void Heroes_come_back_from_a_save_as_they_were()
    {
        var save = Play(new());
        Controllers.goldController.SetGold(new BigNumber("1e60"));
        Heroes.LevelUpHero(Heroes.GetHero(1), 60);
        Heroes.LevelUpHero(Heroes.GetHero(30), 225);
        Controllers.upgradesController.BuyAllAvailableUpgrades();
        Heroes.UpdateLock(Heroes.GetHero(30), new BigNumber("1e60"));
        Heroes.GetHero(30).epicLevel = 3;
        // The epic level was set directly, so the attributes must be worked out again before the
        // damage is written down.
        Controllers.attributes.Recalculate();
        string[] before = Describe();

        var loaded = Play(SaveManager.Import(SaveManager.GetSaveData())!);

        Assert.NotSame(save, loaded);
        Assert.Equal(before, Describe());

        // Turns the state into text, which stays as it was when the second game replaces the
        // first. Locks, costs, upgrades and total damage are included, so values derived from the
        // save are compared as well.
        static string[] Describe() =>
        [
            .. Heroes.GetHeroesArray().Select(hero =>
                $"{hero.id} {hero.level} {hero.epicLevel} {hero.locked} {Heroes.GetCurrentAttack(hero)} {Heroes.GetCurrentCost(hero)}"),
            string.Join(' ', StaticData.GetAllIDs<UpgradeData>().Where(Controllers.upgradesController.HasUpgrade)),
            $"{Controllers.damageController.GetDPS()} {Controllers.damageController.GetClickDamage()}",
        ];
    }

    [Fact]
    public void A_save_starts_whatever_heroes_it_holds()
    {
        var save = new UserDataModel();
        // The save lacks a hero that the game has and holds one that it doesn't. Hero 7 is made
        // anew, locked and at level 0. Hero 200 still counts towards the total levels but adds no
        // damage, and only asking for it by id throws.
        save.heroCollection.heroes.Remove(7);
        save.heroCollection.heroes[200] = new HeroModel { id = 200, uid = 200, level = 10, locked = false };
        Play(save);

        Assert.Equal((0, true), (Heroes.GetHeroLevel(7), Heroes.GetHero(7).locked));
        Assert.Equal(10, Heroes.GetTotalHeroLevels());
        Assert.Equal(0, Controllers.damageController.GetDPS());
        Controllers.goldController.SetGold(new BigNumber("1e100"));
        Controllers.upgradesController.BuyAllAvailableUpgrades();
        var error = Assert.ThrowsAny<Exception>(() => Heroes.GetHero(200));
        Assert.Equal("Hero '200' does not exist in HeroesModel.", error.Message);
    }

    [Fact]
    public void Every_hero_gives_one_fish_in_April()
    {
        Play(new());
        var hero = Heroes.GetHero(2);
        // A range that ended two days ago, so today lies outside it.
        HolidayChecker.APRIL_FOOLS = new(DateTime.Now.AddDays(-2), DateTime.Now.AddDays(-2));
        Heroes.CheckOrangefishStatus();
        Assert.False(Heroes.HasHeroOrangeFishWaiting(hero));

        // The range spans a whole year and must match whatever today is, so the year 2000 itself
        // can't count.
        HolidayChecker.APRIL_FOOLS = new(new(2000, 1, 1), new(2000, 12, 31));
        Heroes.CheckOrangefishStatus();
        // A locked hero can't hand over its fish; the same claim succeeds once the lock is gone.
        Assert.False(Heroes.ClaimOrangefishRewarded(hero));
        hero.locked = false;
        Assert.True(Heroes.ClaimOrangefishRewarded(hero));
        // Another check on the same holiday must not give a second fish.
        Heroes.CheckOrangefishStatus();
        Assert.False(Heroes.ClaimOrangefishRewarded(hero));
        Assert.True(Heroes.HasHeroOrangeFishRewarded(hero));
        Assert.False(Heroes.HasHeroOrangeFishWaiting(Heroes.GetHero(46)));
    }

    [Theory]
    [InlineData(99, 0, 0)]
    [InlineData(100, 0, 1)]
    [InlineData(125, 0, 3)]
    [InlineData(109, 100, 0)]
    [InlineData(125, 110, 1)]
    public void Gilds_that_zones_have_earned_are_counted(int zone, uint receivedUpTo, int due)
    {
        var save = Play(new());
        // Set after the game has started, so the count has to come from the current values of the
        // save. With 110 already received, zone 125 leaves only the gift of zone 120.
        save.highestFinishedZonePersist = zone;
        save.epicHeroReceivedUpTo = receivedUpTo;
        Assert.Equal(due, Heroes.GetNumberOfUncollectedEpicHeroes());
    }
}
