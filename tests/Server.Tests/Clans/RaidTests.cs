/*
 * Tests the two raids of a clan, the immortal and the titan: how damage counts, when a raid is
 * won, who is paid and how the level changes from day to day. Members report through Hit and
 * HitTitan, and GetImmortal, GetTitan and GetPrizes show the outcome. Days pass only when a test
 * moves the clock, and a report counts for the day and the level it names.
 */
namespace Server.Tests;

public sealed class RaidTests : ClanTest
{
    [Fact]
    public async Task Members_beat_an_immortal_with_their_best_fights_and_are_paid_once()
    {
        var clan = await NewClan("ada", "bob", "cat");
        await clan[0].Hit("1990");
        // Only the best fight counts: ada stays at 1990, and with bob's 3259 the sum is 5249, just
        // too little. Were the 1000 added, the immortal would already be dead.
        await clan[0].Hit("1000");
        await clan[1].Hit("3259");
        var raid = await clan[1].GetImmortal();
        Assert.Equal(("1990", false), (raid.scores["ada"], raid.isSuccessful));
        Assert.Empty((await clan[0].GetPrizes()).completedRaids);

        // Together that is the immortal's life, but a little less when it is reckoned with rounded numbers.
        await clan[1].Hit("3260");
        Assert.True((await clan[1].GetImmortal()).isSuccessful);
        var prize = Assert.Single((await clan[0].GetPrizes()).completedRaids);
        Assert.Equal(1, prize.Value);
        // The key of the prize tells the server what ada already has, so it is not paid again.
        Assert.Empty((await clan[0].GetPrizes(lastRaid: prize.Key)).completedRaids);

        // Cat comes a second after the raid is over, and checks in.
        Server.Clock.Advance(TimeSpan.FromSeconds(1));
        Assert.Empty((await clan[2].GetPrizes()).completedRaids);
        // A fight without damage is enough to take part, even after the win, and from then on cat
        // is paid too.
        await clan[2].Hit("0");
        Assert.Single((await clan[2].GetPrizes()).completedRaids);
        // Cat's late fight must not change the key of the raid, or ada would be paid a second
        // time.
        Assert.Empty((await clan[0].GetPrizes(lastRaid: prize.Key)).completedRaids);
        GoToNextDay();
        // Bob has not fetched his prize until now; it waits for him past the end of the day.
        Assert.Single((await clan[1].GetPrizes()).completedRaids);
    }

    [Fact]
    public async Task Nobody_pays_to_fight_an_immortal_that_the_others_have_killed()
    {
        var clan = await NewClan("ada", "bob");
        await clan[0].Hit("1000");
        await clan[1].Hit("1000");
        // Kept, because a report is recognized as a repeat by its time.
        long time = clan[0].Time;
        Assert.Null(await clan[0].Hit("5000", isPaid: true, time: time));
        Assert.Null(await clan[0].Hit("5000", isPaid: true, time: time)); // The answer was lost.
        // With ada's 5000 and bob's 1000 the immortal is dead, so a new paid fight is refused,
        // while the repeat above was granted. The next line repeats bob's damage but not his time,
        // and counts as new.
        Assert.Equal("This immortal is not here any more.", await clan[1].Hit("3000", isPaid: true));
        Assert.Equal("This immortal is not here any more.", await clan[1].Hit("1000", isPaid: true, time: time + 10));
    }

    [Fact]
    public async Task The_bonus_fight_is_open_once_bought_and_pays_by_itself()
    {
        var clan = await NewClan("ada", "bob");
        // There is no bonus fight to buy while the immortal lives, and none to fight, even after
        // the win, until it is bought.
        Assert.NotNull(await clan[0].Try("requestBonusFight"));
        await clan[0].Hit("6000");
        Assert.NotNull(await clan[0].Hit("6000", isBonus: true));
        Assert.NotNull(await clan[1].Try("requestBonusFight"));
        Assert.Null(await clan[0].Try("requestBonusFight"));
        // It can be bought once; a second purchase is refused.
        Assert.NotNull(await clan[0].Try("requestBonusFight"));

        await clan[0].Hit("6000", isBonus: true);
        var raid = await clan[0].GetImmortal();
        Assert.True(raid.isBonusAvailable && raid.isBonusSuccessful);
        // The bonus is paid only to those who fought in it, so bob gets nothing.
        Assert.Single((await clan[0].GetPrizes()).completedBonuses);
        Assert.Empty((await clan[1].GetPrizes()).completedBonuses);
    }

    [Fact]
    public async Task A_win_raises_the_next_immortal_unless_locked_and_each_lost_day_lowers_it()
    {
        var ada = (await NewClan("ada"))[0];
        // Fights or skips today's raid, moves on and returns the new level. The level is read
        // first because a hit that names another one is refused.
        async Task<int> GoOn(bool isWon, int days = 1)
        {
            var raid = await ada.GetImmortal();
            if (isWon)
                await ada.Hit("1e50", raid.level);
            GoToNextDay(days);
            return (await ada.GetImmortal()).level;
        }

        Assert.Equal(2, await GoOn(isWon: true));
        Assert.Equal(3, await GoOn(isWon: true));
        await ada.Try("requestNewRaidLock", ("isLocked", "true"));
        Assert.Equal(3, await GoOn(isWon: true));
        Assert.Equal(2, await GoOn(isWon: false));
        // Still locked, the win keeps level 2 for the next day, and the day after that passes
        // without a fight and lowers it to 1. The last line shows that five lost days do not go
        // below 1.
        Assert.Equal(1, await GoOn(isWon: true, days: 2));
        Assert.Equal(1, await GoOn(isWon: false, days: 5));
    }

    [Fact]
    public async Task Damage_on_a_titan_adds_up_and_a_repeated_report_counts_once()
    {
        var clan = await NewClan("ada", "bob");
        long time = clan[0].Time;
        Assert.Null(await clan[0].HitTitan("400", time: time));
        // Same time, same report: the 400 counts once, and with the 100 from another time ada has
        // 500. Unlike with the immortal, fights are added up.
        Assert.Null(await clan[0].HitTitan("400", time: time));
        Assert.Null(await clan[0].HitTitan("100", time: time + 4000));
        Assert.Null(await clan[1].HitTitan("7000", reached: 4));
        var titan = await clan[0].GetTitan();
        Assert.Equal(("500", "7000", true), (titan.scores["ada"], titan.scores["bob"], titan.isSuccessful));

        GoToNextDay();
        // Bob started at level 1 and reached 4, so today's titan has level 4, while yesterday's is
        // still kept with its own level and scores.
        Assert.Equal(4, (await clan[0].GetTitan()).level);
        var yesterday = await clan[0].GetTitan("yesterday");
        Assert.Equal((1, 2), (yesterday.level, yesterday.scores.Count));
        Assert.Contains("\"bob\"", await clan[0].AskText("getTitanHealth", ("day", "yesterday")));
        // The titan fell, but what the game reports is rounded.
        Assert.Null(await clan[1].HitTitan("7999.9999", level: 4, reached: 5));
        Assert.True((await clan[0].GetTitan()).isSuccessful);
        GoToNextDay(2);
        // The win leads to level 5 on the first day; nobody fights then, so the second day is back
        // at 4.
        Assert.Equal(4, (await clan[0].GetTitan()).level);
    }

    [Fact]
    public async Task A_false_report_spoils_nothing_once_its_author_has_left()
    {
        var clan = await NewClan("ada", "eve");
        // No titan falls by nothing, whatever level eve names.
        await clan[1].HitTitan("1", reached: 1_000_000);
        GoToNextDay();
        Assert.Equal(1, (await clan[0].GetTitan()).level);

        await clan[0].HitTitan("1e9");
        // Far beyond what a double can hold. The level below stays well under the million that eve
        // names, so it is bounded by more than her word.
        await clan[1].HitTitan("1e5000", reached: 1_000_000);
        GoToNextDay();
        Assert.InRange((await clan[0].GetTitan()).level, 10_000, 20_000);
        Assert.Null(await clan[0].Try("kickGuildMember", ("uidToKick", "eve")));
        GoToNextDay();
        // Without eve the level is reckoned anew from what is left, so it falls from over 10,000
        // to 20 and not just by one for the day without a fight.
        Assert.Equal(20, (await clan[0].GetTitan()).level);

        // A day on which the strong rest changes next to nothing.
        await clan[0].HitTitan("1", 20);
        GoToNextDay();
        Assert.Equal(19, (await clan[0].GetTitan()).level);
    }

    [Fact]
    public async Task Reports_count_until_midnight_and_not_after()
    {
        var ada = (await NewClan("ada"))[0];
        var midnight = new DateTimeOffset(Server.Clock.Time.Date, TimeSpan.Zero).AddDays(1);
        Server.Clock.MoveTo(midnight.AddMinutes(-1));
        // Taken a minute before midnight and sent again after it, as by a game whose report
        // arrives late.
        long time = ada.Time;
        Assert.Null(await ada.HitTitan("10"));
        Assert.Null(await ada.Hit("10"));

        Server.Clock.MoveTo(midnight.AddSeconds(1));
        Assert.Equal("The day of this raid is over.", await ada.HitTitan("10", time: time));
        Assert.Equal("The day of this raid is over.", await ada.Hit("10", time: time));
        // A time more than eleven days ahead is refused without words; a little over an hour ahead
        // is accepted in the titan test above.
        Assert.Equal("", await ada.HitTitan("10", time: time + 1_000_000));
        // Refused reports leave no trace, so both raids of the new day are empty.
        Assert.Empty((await ada.GetTitan()).scores);
        Assert.Empty((await ada.GetImmortal()).scores);
    }

    [Fact]
    public async Task Whoever_did_the_most_damage_comes_first()
    {
        var clan = await NewClan("ada", "bob", "cat", "dan");
        // As text "9000" would come before "10000", so this order holds only if damages are
        // compared as numbers. Cat's zero is listed too.
        string[] damages = ["9000", "1e300", "0", "10000"], expected = ["bob", "dan", "ada", "cat"];
        foreach (var (player, damage) in clan.Zip(damages))
        {
            await player.Hit(damage);
            await player.HitTitan(damage);
        }
        // Possible only because bob's 1e300 has already beaten the immortal.
        await clan[0].Try("requestBonusFight");
        foreach (var (player, damage) in clan.Zip(damages))
            await player.Hit(damage, isBonus: true);

        var immortal = await clan[0].GetImmortal();
        Assert.Equal(expected, immortal.scores.Keys);
        Assert.Equal(expected, immortal.bonusScores.Keys);
        Assert.Equal(expected, (await clan[0].GetTitan()).scores.Keys);
    }

    [Theory]
    [InlineData("-5", 1)]
    [InlineData("NaN", 1)]
    [InlineData("Infinity", 1)]
    [InlineData("1e1e999", 1)]
    [InlineData("", 1)]
    [InlineData("5", 2)]
    public async Task What_is_no_damage_or_for_another_level_is_refused(string damage, int level)
    {
        var ada = (await NewClan("ada"))[0];
        // Not empty also means not null: these are refused with a reason, which players outside a
        // clan do not get.
        Assert.NotEmpty((await ada.Hit(damage, level))!);
        Assert.NotEmpty((await ada.HitTitan(damage, level))!);
        Assert.Empty((await ada.GetImmortal()).scores);
        // A proper report is still accepted afterwards, so the refused ones have not spoiled the
        // raid.
        Assert.Null(await ada.Hit("1e300"));
    }

    [Fact]
    public async Task Raids_are_closed_to_others_without_a_word()
    {
        await NewClan("ada");
        var eve = NewClanPlayer("eve");
        // Eve has no clan. The damage is sent along so that sendTitanDamage is not refused merely
        // for lacking it.
        foreach (string script in (string[])["getRaid", "getTitanHealth", "getNewRaid", "getNewRaidRewards", "requestBonusFight", "sendTitanDamage"])
            Assert.Equal("", await eve.Try(script, ("damageDone", "5")));
    }
}
