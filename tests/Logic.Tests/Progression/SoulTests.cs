/*
 * Checks the sums behind hero souls, ancient souls and outsiders in games started from hand-made
 * saves. Play starts a game from a UserDataModel and returns the save that the controllers then
 * work on, so a test can set a field and see the effect at once through the static Controllers.
 * Results are compared both in what a controller returns and in what the save holds afterwards.
 */
using Logic.Content;
using Logic.Core;
using Logic.Gameplay;
using Logic.Progression;
using Logic.Saves;

namespace Logic.Tests.Progression;

/// <summary>Hero souls, ancient souls and the outsiders whom these pay.</summary>
public sealed class SoulTests : LogicTest
{
    private static HeroSoulsController HeroSouls => Controllers.heroSoulsController;
    private static AncientSoulsController AncientSouls => Controllers.ancientSoulsController;
    private static OutsidersController Outsiders => Controllers.outsidersController;

    [Fact]
    public void Hero_souls_are_whole_and_never_below_zero()
    {
        // AddSouls returns the new total, rounded: 10.5 stays 10 and 10.6 becomes 11. Taking 12
        // from 11 is refused with false by DeductHeroSouls but throws in AddSouls, and neither
        // touches the save.
        var save = Play(new() { heroSouls = 10 });
        Assert.Equal(10, HeroSouls.AddSouls(0.5, false, false));
        Assert.Equal(11, HeroSouls.AddSouls(0.6, false, false));
        Assert.False(HeroSouls.DeductHeroSouls(12));
        Assert.Throws<InvalidOperationException>(() => HeroSouls.AddSouls(-12, false, false));
        Assert.Equal(11, save.heroSouls);
        Assert.True(HeroSouls.DeductHeroSouls(11));
        Assert.Equal(0, save.heroSouls);
    }

    [Fact]
    public void What_souls_do_is_told_apart_from_what_Gulpsoul_adds()
    {
        var save = new UserDataModel { heroSouls = 2000 };
        save.ancients.ancients[16] = new() { id = 16, uid = 16, level = 10_000 };
        Play(save);
        Assert.Equal("+20,000% Damage (+10% each)\n+1,000K% Damage from Gulpsoul", HeroSouls.GetHeroSoulBonusText());
    }

    [Fact]
    public void A_bought_ascension_pays_by_the_last_zones()
    {
        var save = Play(new());
        Assert.Equal(7, HeroSouls.GetPurchaseAscensionHeroSouls(true));

        BigNumber last = 0;
        foreach (int zone in new[] { 300, 1000, 5000, 100_000, 300_000, 1_000_000 })
        {
            // Up to zone 1,000,000 a higher zone pays strictly more. With true the payment then
            // stands still, so 1,100,000 gives no more; with false it goes beyond that amount.
            save.highestFinishedZonePersist = zone;
            Assert.True(HeroSouls.GetPurchaseAscensionHeroSouls(true) > last, $"zone {zone}");
            last = HeroSouls.GetPurchaseAscensionHeroSouls(true);
        }
        save.highestFinishedZonePersist = 1_100_000;
        Assert.Equal(last, HeroSouls.GetPurchaseAscensionHeroSouls(true));
        Assert.True(HeroSouls.GetPurchaseAscensionHeroSouls(false) > last);
    }

    /// <summary>
    /// The rows fit five times the decimal logarithm of the souls, rounded down, less those already
    /// earned: 96 gives 9.9 and so 9, and 1e10 gives 50, which leaves -20 after 70. A negative
    /// worth is returned as it is.
    /// </summary>
    [Theory]
    [InlineData("0", 0, 0)]
    [InlineData("96", 0, 9)]
    [InlineData("999", 0, 14)]
    [InlineData("1000", 0, 15)]
    [InlineData("1e10", 50, 0)]
    [InlineData("1e10", 70, -20)]
    public void Sacrificed_souls_are_worth_ancient_souls(string souls, double earned, double worth)
    {
        // Half of them still wait for the ascension that comes first.
        var half = new BigNumber(souls) / 2;
        var save = Play(new() { heroSoulsSacrificed = half, primalSouls = half, ancientSoulsTotal = earned });
        Assert.Equal(worth, AncientSouls.GetTranscensionAncientSouls());
        if (worth <= 0)
            return;
        // So many more bring the next one.
        var more = HeroSouls.GetHeroSoulsToNextAncientSoul();
        // One soul short must change nothing and the exact number must add one, so heroSouls count
        // towards the worth as well.
        save.heroSouls = more - 1;
        Assert.Equal(worth, AncientSouls.GetTranscensionAncientSouls());
        save.heroSouls = more;
        Assert.Equal(worth + 1, AncientSouls.GetTranscensionAncientSouls());
    }

    [Fact]
    public void An_ascension_promises_only_what_its_own_souls_add()
    {
        var save = new UserDataModel { heroSouls = 1000, primalSouls = 13 };
        save.ancients.ancients[16] = new() { id = 16, uid = 16, level = 100 };
        Play(save);
        var before = HeroSouls.GetHeroSoulWorldDamageBonus();
        // The promise has to be read before the 13 primalSouls are added, because it is worked out
        // from the same save.
        var promised = HeroSouls.GetAscendHeroSoulWorldDamageBonus();
        save.heroSouls += save.primalSouls;
        Assert.Equal((HeroSouls.GetHeroSoulWorldDamageBonus() - before).Round(), promised);
    }

    [Fact]
    public void Outsiders_take_what_the_ancient_souls_pay_for()
    {
        var save = Play(new() { ancientSouls = 11, ancientSoulsTotal = 11 });
        int events = 0;
        OutsiderEvents.OutsiderLeveledUp += _ => events++;

        // 1 + 2 + 3 + 4 of the 11
        Assert.True(Outsiders.UpgradeOutsiderNumTimes(Outsiders.GetOutsider(1), 10));
        // The fifth level would cost 5 and one soul is left, so ten wanted levels end at four and
        // the call still returns true. Four levels at once raise a single event; the refused calls
        // below raise none.
        Assert.Equal((4, 1, 1), (Outsiders.GetOutsiderLevel(1), save.ancientSouls, events));
        Assert.False(Outsiders.UpgradeOutsider(1));
        Assert.False(Outsiders.UpgradeOutsiderNumTimes(Outsiders.GetOutsider(3), 0));
        Assert.Equal(1, events);

        Outsiders.RespecOutsiders();
        // The 10 spent souls come back to ancientSouls, while the total was not lowered by
        // spending and so must not grow.
        Assert.Equal((0, 11, 11), (Outsiders.GetOutsiderLevel(1), save.ancientSouls, save.ancientSoulsTotal));
    }

    [Fact]
    public void An_outsider_costs_whole_souls()
    {
        var save = Play(new());
        for (int level = 0; level < 1000; level++)
        {
            // The second argument is the level to reach, not a count: from level 3 to 13 the cost
            // is 4 + 5 + ... + 13 = 85, which is 10 * 3 + 55.
            Assert.Equal(10 * level + 55, Outsiders.GetUpgradeCostForLevel(Outsiders.GetOutsider(1), level + 10));
            save.ancientSouls = level + 1;
            Assert.True(Outsiders.UpgradeOutsider(1));
            Assert.Equal(0, save.ancientSouls);
        }
    }

    [Fact]
    public void No_outsider_goes_beyond_its_last_level()
    {
        StaticData.GetData<OutsiderData>(2)!.maxLevel = 5;
        var save = Play(new() { ancientSouls = 100, ancientSoulsTotal = 100 });
        // Nine levels are asked for, but only the five below the limit are given and paid.
        Assert.True(Outsiders.UpgradeOutsiderNumTimes(Outsiders.GetOutsider(2), 9));
        Assert.Equal((5, 95), (Outsiders.GetOutsiderLevel(2), save.ancientSouls));

        StaticData.GetData<OutsiderData>(2)!.maxLevel = 3;
        // Starting the same save again under a lower limit cuts the level from 5 to 3.
        Play(save);
        Assert.Equal(3, Outsiders.GetOutsiderLevel(2));
    }

    [Fact]
    public void An_outsider_raises_its_ancient_at_once()
    {
        Play(new() { heroSouls = 100, ancientSouls = 9, ancientSoulsTotal = 9 });
        Controllers.ancientsController.PurchaseAncient(5);
        var before = Controllers.ancientsController.GetIdleDpsPercent();
        for (int level = 1; level <= 2; level++)
        {
            Outsiders.UpgradeOutsider(1);
            // The value before is kept from outsider level 0, so the factors are 1.5 and then 2,
            // not 1.5 applied twice.
            Assert.Equal(before * (1 + 0.5 * level), Controllers.ancientsController.GetIdleDpsPercent());
        }
    }
}
