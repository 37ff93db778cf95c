/*
 * Checks the ancients: which are offered, what they and their levels cost, what they do, and what
 * a respec returns. Tests start a save with Play, often set levels or souls directly, and then act
 * through AncientsController or LevelUpController. Prices are checked by comparing the save's
 * souls before and after, partly with worked sums and partly with long random runs, whose fixed
 * seed makes a failure repeatable. Effects are checked by comparing damage and prices before and
 * after a change.
 */
using Logic.Content;
using Logic.Core;
using Logic.Gameplay;
using Logic.Machine;
using Logic.Progression;
using Logic.Saves;

namespace Logic.Tests.Progression;

public sealed class AncientTests : LogicTest
{
    private static AncientsController Ancients => Controllers.ancientsController;
    private static HeroSoulsController Souls => Controllers.heroSoulsController;

    [Theory]
    [InlineData(0, new uint[] { 29, 32, 19, 4 })]
    [InlineData(1, new uint[] { 29, 5, 19, 4 })]
    public void Beginners_are_offered_the_most_useful(long autoclickers, uint[] offer)
    {
        Play(new() { autoclickers = autoclickers, heroSouls = 1 });
        Assert.Equal(offer, Offer);
        Assert.True(Ancients.PurchaseAncient(offer[1]));
        Assert.Equal(0, Souls.GetCurrentHeroSouls());
        Assert.DoesNotContain(offer[1], Offer);
        // The one soul is spent. Too few souls give false, whereas asking for an ancient that is
        // already owned throws.
        Assert.False(Ancients.PurchaseAncient(offer[0]));
        Assert.Throws<InvalidOperationException>(() => Ancients.PurchaseAncient(offer[1]));
    }

    [Fact]
    public void An_offer_stays_until_it_is_changed()
    {
        var save = Play(new() { heroSouls = 1e9, transcendent = true, latestBuildLoaded = BuildInfo.BUILD, creationTimestamp = 77, numberOfTranscensions = 2 });
        uint[] offer = Offer;
        // Saves and loads the game: the offer must come out the same from what the save holds.
        Play(SaveManager.Import(SaveManager.GetSaveData())!);
        Assert.Equal(offer, Offer);
        Assert.Equal(4, offer.Length);

        Assert.True(Ancients.RerollAncients());
        // With enough ancients left, a new offer repeats none of the old one.
        Assert.Empty(offer.Intersect(Offer));
        Assert.Equal((1, 1e9 - 1), (Ancients.GetRerollAncientsCost(), Souls.GetCurrentHeroSouls()));
        Assert.Equal(1, Souls.GetTotalHeroSoulsSpent());
    }

    [Fact]
    public void The_last_ones_are_all_on_offer()
    {
        Play(new() { heroSouls = 1e9, transcendent = true, latestBuildLoaded = BuildInfo.BUILD });
        // Leaves five that can still be bought. Nontranscendent ones are passed over because they
        // are not for sale in a transcendent game.
        foreach (uint id in StaticData.GetAllIDs<AncientData>().Where(id => !Ancients.IsAncientNontranscendent(id)).SkipLast(5))
            Ancients.PurchaseAncient(id);
        uint[] offer = Offer;
        Assert.True(Ancients.RerollAncients());
        // Four of the five were on offer, so the fifth is the only one that can be new.
        Assert.Single(Offer.Except(offer));

        Ancients.PurchaseAncient(Offer[0]);
        Assert.Equal((4, 4u), (Offer.Length, Ancients.GetNumAncientsRemaining()));
        // All four that remain are on offer already. There is nothing to exchange, and the reroll
        // is refused.
        Assert.False(Ancients.RerollAncients());

        var price = Ancients.GetPriceOfAllAncients();
        var before = Souls.GetCurrentHeroSouls();
        Assert.True(Ancients.PurchaseAllRemainingAncients());
        Assert.Equal((before - price).ToLong(), Souls.GetCurrentHeroSouls().ToLong());
        Assert.True(Ancients.HasAllAncients());
        Assert.Empty(Offer);
    }

    /// <summary>An old save owns retired ones as well.</summary>
    [Fact]
    public void Owning_more_than_there_are_leaves_none()
    {
        var save = new UserDataModel { heroSouls = 1e9 };
        // Puts the ancients into the save directly, past the purchase, which would refuse some of
        // them.
        foreach (uint id in StaticData.GetAllIDs<AncientData>())
            save.ancients.ancients[id] = new() { id = id, uid = id, level = 1 };
        Play(save);
        Assert.Equal(0u, Ancients.GetNumAncientsRemaining());
        Assert.False(Ancients.RerollAncients());

        // And they keep nobody from the last one.
        save.ancients.ancients.Remove(32);
        Assert.Equal(1u, Ancients.GetNumAncientsRemaining());
        Assert.True(Ancients.PurchaseAllRemainingAncients());
        Assert.True(Ancients.Has(32));

        Assert.True(Ancients.UpgradeAncient(3));
        save.transcendent = true; // From now on this one does nothing.
        Assert.False(Ancients.UpgradeAncient(3));
    }

    [Fact]
    public void Whatever_is_bought_is_paid_exactly_and_kept()
    {
        // Buys random numbers of levels with random means and checks each time that the souls
        // paid, the souls noted as spent and the levels gained agree.
        var save = Play(new() { heroSouls = 1e12 });
        Ancients.PurchaseAllRemainingAncients();
        uint[] ids = [.. save.ancients.ancients.Keys];
        var random = new System.Random(1);
        for (int purchase = 0; purchase < 100_000; purchase++)
        {
            var ancient = Ancients.GetAncient(ids[random.Next(ids.Length)]);
            // Adds anything from 1 to 1e40 souls now and then, so that both plenty and shortage
            // occur.
            if (purchase % 100 == 0)
                Souls.AddSouls(new BigNumber(Math.Pow(10, random.NextDouble() * 40)), false, false);
            (var level, var souls, var spent) = (ancient.level, save.heroSouls, ancient.spentHeroSouls);
            var wanted = new BigNumber(Math.Pow(10, random.NextDouble() * 12)).Floor();
            // Must be asked before the purchase, which changes the level that the price starts
            // from.
            var price = Ancients.GetCostUpToLevel(ancient, level + wanted);

            bool hasBought = Controllers.levelUpController.LevelUpAncient(ancient, wanted, ignoreNthLevelSetting: true);

            var bought = ancient.level - level;
            // Reads as hasBought == (bought > 0): success is reported exactly when the level has
            // grown.
            Assert.True(save.heroSouls >= 0 && bought >= 0 && hasBought == bought > 0, $"{bought} levels of {ancient.id} for {souls}");
            // The tolerance follows the size of the balances, not of the price: a small difference
            // of two huge numbers has lost its last digits.
            AssertSame(souls - save.heroSouls, ancient.spentHeroSouls - spent, souls + spent);
            // So few levels make no difference to a high one.
            if (price <= souls && wanted >= level * 1e-4)
                AssertSame(wanted, bought, ancient.level);
        }

        // Of numbers this large only the leading digits are kept.
        static void AssertSame(BigNumber expected, BigNumber actual, BigNumber scale) =>
            Assert.True(expected - actual <= scale * 1e-9 && actual - expected <= scale * 1e-9, $"{actual} instead of {expected}");
    }

    [Theory]
    [InlineData(8, 0, 20_099)] // 2 souls, then 3, and so on up to 200.
    [InlineData(16, 0, 199)]
    [InlineData(16, 150, 199)] // However cheap levels are, none is free.
    public void Levels_cost_no_more_one_by_one_than_together(uint id, double thrift, double souls)
    {
        // Thrift is the level of outsider 2, which lowers prices. The ancient is bought before
        // counting starts, so the sum covers the 199 steps from level 1 to 200. For ancient 8 that
        // is 2 + 3 + ... + 200 = 20,099; for 16 it is one soul each.
        var save = Play(new() { heroSouls = 1e6 });
        save.outsiders.outsiders[2].level = thrift;
        Ancients.PurchaseAncient(id);
        var before = save.heroSouls;
        while (Ancients.GetAncient(id).level < 200)
            Assert.True(Ancients.UpgradeAncient(id));
        Assert.Equal(souls, (before - save.heroSouls).ToDouble(), 0.001);
    }

    /// <summary>Souls for a few steps, more or less one: there the rounding of prices decides.</summary>
    [Fact]
    public void A_lit_button_buys_at_every_level_what_the_souls_pay_for()
    {
        var save = Play(new() { heroSouls = 1e12 });
        Ancients.PurchaseAllRemainingAncients();
        save.outsiders.outsiders[2].level = 20;
        uint[] ids = [.. save.ancients.ancients.Keys];
        var random = new System.Random(1);
        int lit = 0;
        for (int purchase = 0; purchase < 100_000; purchase++)
        {
            var ancient = Ancients.GetAncient(ids[random.Next(ids.Length)]);
            var level = ancient.level = new BigNumber(Math.Pow(10, random.NextDouble() * 15)).Floor();
            // A power of ten from a ten-thousandth of the level's own power upwards: for a level
            // of 3e9, a step of 1e5, 1e6, 1e7 or 1e8.
            var step = BigNumber.FromParts(1, Math.Max(0, level.numPower - 4) + random.Next(4));
            // The price of a random part of the step, give or take one soul. Next leaves out its
            // upper bound, so it adds -1, 0 or 1, and Max keeps the result from falling below
            // zero.
            var souls = save.heroSouls = BigNumber.Max(
                0, Ancients.GetCostUpToLevel(ancient, level + (step * random.NextDouble()).Ceiling()) + random.Next(-1, 2));
            // Asked before buying, since the purchase changes both the souls and the level that
            // the answer depends on.
            bool isLit = Controllers.levelUpController.CanLevelUpAncient(ancient, step);

            bool hasBought = Controllers.levelUpController.LevelUpAncient(ancient, step, ignoreNthLevelSetting: false);

            // The button must be lit exactly when the purchase succeeds, and the level must grow
            // exactly then.
            Assert.True(isLit == hasBought && save.heroSouls >= 0 && ancient.level > level == hasBought,
                $"{ancient.id} at {level}, x{step}, {souls} souls: {(isLit ? "lit" : "grey")}, now at {ancient.level}");
            lit += isLit ? 1 : 0;
        }
        // If the button were hardly ever lit, the checks above would prove little.
        Assert.InRange(lit, 10_000, 100_000);
    }

    [Fact]
    public void A_typed_quantity_that_once_froze_the_game()
    {
        var save = Play(new() { heroSouls = 50_884_800 });
        save.ancients.ancients[4] = new() { id = 4, uid = 4, level = 500 };
        // Starts the game again, so that it takes up the ancient that was put into the save.
        Play(save);
        Assert.True(Controllers.levelUpController.LevelUpAncient(Ancients.GetAncient(4), 9800, ignoreNthLevelSetting: true));
        // 500 + 9800 levels are the most that can come out; the souls may pay for somewhat fewer.
        Assert.InRange(Ancients.GetAncient(4).level.ToDouble(), 10_000, 10_300);
    }

    /// <summary>
    /// At level 1e6 the smallest step is a ten-thousandth, 100 levels. A smaller request buys
    /// nothing and is not rounded up.
    /// </summary>
    [Theory]
    [InlineData(0, false)]
    [InlineData(99, false)]
    [InlineData(100, true)]
    public void A_high_ancient_grows_by_its_smallest_step_or_more(double levels, bool grows)
    {
        Play(new() { heroSouls = 1e30 });
        Ancients.PurchaseAncient(5);
        Ancients.GetAncient(5).level = 1e6;
        Assert.Equal(grows, Controllers.levelUpController.LevelUpAncient(Ancients.GetAncient(5), levels, ignoreNthLevelSetting: true));
        Assert.Equal(1e6 + (grows ? levels : 0), Ancients.GetAncient(5).level);
    }

    [Fact]
    public void No_level_beyond_the_last_is_sold()
    {
        StaticData.GetData<AncientData>(5)!.maxLevel = 12;
        Play(new() { heroSouls = 1000 });
        Ancients.PurchaseAncient(5);
        var ancient = Ancients.GetAncient(5);
        // Asks for 20 levels, but only 11 are left up to the maximum of 12, and buying those still
        // counts as success.
        Assert.True(Ancients.UpgradeAncientNumTimes(ancient, 20));
        // Levels 2 to 12 cost 2 + 3 + ... + 12 = 77 souls. The 1 added back is the price of the
        // ancient itself.
        Assert.Equal((12, 1000 - 77), (ancient.level, Souls.GetCurrentHeroSouls() + 1));
        Assert.False(Ancients.UpgradeAncientNumTimes(ancient, 1));
    }

    [Fact]
    public void What_an_ancient_does_counts_at_once()
    {
        Play(new() { heroSouls = 1e6 });
        // Gives the party a hero with damage and gilding, so that a changed bonus shows in the
        // figures.
        Controllers.heroesController.GetHero(3).level = 10;
        Controllers.heroesController.SetEpicLevel(3, 5);
        Controllers.attributes.Recalculate();
        var before = Measure();
        foreach (uint id in new uint[] { 16, 28, 5, 19, 15, 11 })
        {
            Check(() => Ancients.PurchaseAncient(id));
            Check(() => Ancients.UpgradeAncientNumTimes(Ancients.GetAncient(id), 50));
        }
        Check(Ancients.RespecAncients);
        Assert.Equal(before.Crits, Measure().Crits);

        static void Check(Action change)
        {
            // The change must move at least one figure, and a full recalculation afterwards must
            // move none: whatever the purchase left stale would show up there.
            var before = Measure();
            change();
            var after = Measure();
            Assert.NotEqual(before, after);
            Controllers.attributes.Recalculate();
            Controllers.userDataController.UpdateCriticalHitMultiplier();
            Assert.Equal(after, Measure());
        }

        static (BigNumber Dps, BigNumber Clicks, BigNumber Crits, BigNumber Price) Measure() => (
            Controllers.damageController.GetDPS(),
            Controllers.damageController.GetClickDamage(),
            Controllers.userDataController.GetTotalCriticalMultiplier(),
            Controllers.heroesController.GetCurrentCost(Controllers.heroesController.GetHero(3)));
    }

    /// <summary>A soul that the player keeps makes heroes stronger as well.</summary>
    [Theory]
    [InlineData(20)]
    [InlineData(99)]
    public void The_ancient_of_damage_is_worth_the_souls_that_it_takes(int souls)
    {
        Play(new() { heroSouls = souls });
        Controllers.heroesController.GetHero(3).level = 10;
        Controllers.attributes.Recalculate();
        var before = Controllers.damageController.GetDPS();
        Ancients.PurchaseAncient(16);
        // At one soul per level, this spends all that is left, so the bonus of unspent souls is
        // gone and the ancient alone has to make up for it.
        Ancients.UpgradeAncientNumTimes(Ancients.GetAncient(16), souls - 1);
        Assert.True(Controllers.damageController.GetDPS() > before);
    }

    [Fact]
    public void A_respec_gives_the_souls_back_but_not_for_free_twice()
    {
        var save = Play(new() { heroSouls = 1000, freeRespecs = 1 });
        Ancients.PurchaseAncient(5);
        Ancients.UpgradeAncientNumTimes(Ancients.GetAncient(5), 10);
        Ancients.RerollAncients();
        Ancients.RespecAncients();
        // All 1000 souls are back, whatever the ancient, its levels and the new offer took.
        Assert.Equal((1000, 0, 0), (save.heroSouls, save.freeRespecs, Ancients.NumAncients()));

        Ancients.PurchaseAncient(5);
        Ancients.PurchaseAncient(8);
        Ancients.RespecAncients();
        // No free respec is left, so this one keeps a soul.
        Assert.Equal(1000 - 1, save.heroSouls);
    }

    [Fact]
    public void A_respec_is_no_record_of_damage_that_nobody_had()
    {
        var save = Play(new() { heroSouls = 1e6, freeRespecs = 1 });
        Ancients.PurchaseAncient(28);
        Ancients.UpgradeAncientNumTimes(Ancients.GetAncient(28), 100);
        var hero = Controllers.heroesController.GetHero(2);
        (hero.level, hero.epicLevel) = (100, 10);
        Controllers.attributes.Recalculate();
        var before = save.maxDps;
        Ancients.RespecAncients();
        // The record may rise to the damage that the hero really has after the respec, but not to
        // a passing value from the middle of it, when returned souls and ancients could count
        // together.
        Assert.Equal(BigNumber.Max(before, Controllers.attributes.GetCurrentAttackUnmodified()), save.maxDps);
    }

    /// <summary>Added up with rounded numbers, they would soon be a little more or less.</summary>
    [Fact]
    public void Levels_bought_one_by_one_are_whole()
    {
        var save = new UserDataModel { heroSouls = 1e6 };
        save.ancients.ancients[15] = new() { id = 15, uid = 15, level = 448.9999999999 }; // As older games have left it.
        Play(save);
        // Loading rounds the level to the nearest whole number; rounding down would cost the
        // player a level.
        Assert.Equal(449, Ancients.GetAncient(15).level);

        Ancients.PurchaseAncient(19);
        for (int level = 2; level <= 500; level++)
        {
            Ancients.UpgradeAncient(19);
            // Compared exactly at each step, so that a drift shows at the level where it begins.
            Assert.Equal(level, Ancients.GetAncient(19).level);
        }
    }

    /// <summary>The sum of rounded numbers can be a little less, and so can a whole number itself that is rounded down.</summary>
    [Theory]
    [InlineData(40_017)]
    [InlineData(424_123)]
    public void A_free_respec_keeps_no_soul(int spent)
    {
        var save = new UserDataModel { freeRespecs = 1 };
        save.ancients.ancients[5] = new() { id = 5, uid = 5, spentHeroSouls = 3 };
        save.ancients.ancients[16] = new() { id = 16, uid = 16, spentHeroSouls = spent };
        Play(save);
        // Both amounts are put into the save directly. 40,017 + 3 must give exactly 40,020, not
        // 40,019.
        Assert.Equal(spent + 3, Ancients.GetRespecHeroSouls());
    }

    [Fact]
    public void Texts_tell_what_a_level_costs_and_does()
    {
        Play(new());
        var ancient = Ancients.GetAncient(19);
        ancient.level = 1;
        // Accepts the percentage with or without decimals.
        Assert.Equal("+25.00% Click damage", Ancients.GetProcessedEffectDescription(ancient).Replace("+25%", "+25.00%"));
        Assert.Equal(
            """
            Cost for lvl 2: 2, bonus becomes +50%
            Cost for lvl 3: 3, bonus becomes +75%
            Cost for lvl 4: 4, bonus becomes +100%
            Cost for lvl 5: 5, bonus becomes +125%
            Maximum level: None

            """,
            Ancients.GetUpgradeDescription(ancient));
        // Describing the levels ahead must leave the ancient at its own level.
        Assert.Equal(1, ancient.level);
    }

    [Fact]
    public void Seconds_of_the_next_levels_are_in_the_players_language()
    {
        Play(new());
        Localizer.RegisterLocalizationFile("ru-ru", Platform.GetTranslationFilePath("ru_RU"));
        Localizer.LoadJSONTranslation("ru-ru");
        var ancient = Ancients.GetAncient(22);
        ancient.level = 1;
        // The unit of seconds must come from the loaded translation.
        Assert.Contains("+6 с\n", Ancients.GetUpgradeDescription(ancient));
    }

    /// <summary>The difference of two effects, which comes out a trace too small.</summary>
    [Theory]
    [InlineData(10, 42, 1, "+25% ")]
    [InlineData(24, 11, 1, "+3s Powersurge duration")]
    [InlineData(15, 1_000_000, 3, "+60% Critical Click damage")]
    [InlineData(29, 80, 3, "+0.07% Damage per combo click")]
    public void A_relic_is_said_to_add_what_its_levels_add(uint id, int level, int levelsOfRelic, string effect)
    {
        Play(new());
        // The level includes the relic's share, so the text is the effect at 43 levels less that
        // at 42 in the first case. A trace below 25 must not be cut to 24.
        AncientModel ancient = new() { id = id, level = level + levelsOfRelic };
        Assert.StartsWith(effect, Ancients.GetProcessedEffectDescriptionForItem(ancient, levelsOfRelic, 0));
    }

    /// <summary>
    /// Makes a new array at each use, so an offer kept by a test stays as it was when the game's
    /// offer changes.
    /// </summary>
    private static uint[] Offer => [.. Ancients.GetAncientsToChooseFrom().Keys];
}
