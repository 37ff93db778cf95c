/*
 * Checks that titan damage which could not be reported is noted in the machine's preferences and
 * sent later, by a game of the save that dealt it. HitTitan finishes a fight with a given damage,
 * Server.Faults cuts the connection until it is cleared, Wait gives the game time to try again,
 * and LoadScores asks the server what it has counted.
 */
using Logic.Clans;
using Logic.Gameplay;
using Server.Hosting;

namespace Logic.Tests.Clans;

public sealed class DamageReportTests : ClanServerTest
{
    [Fact]
    public void A_blow_outlives_the_game_and_stays_with_its_save()
    {
        Found(Ada, Bob);
        TurnTo(Ada);
        Server.Faults.Add("", Faults.CutConnection);
        HitTitan(400);
        Assert.DoesNotContain(Ada.passwordHash!, Machine.Preferences[DamageReports.PreferenceKey]);

        Reopen(Bob);
        Server.Faults.Clear();
        Wait(TimeSpan.FromMinutes(2));
        // Bob's game runs on the same machine with the connection restored, yet it must not send
        // Ada's blow.
        Assert.Empty(LoadScores());
        Reopen(Ada);
        Wait(TimeSpan.FromMinutes(2));
        Assert.Equal("400", LoadScores()["ada"]);
        Assert.Empty(Machine.Preferences[DamageReports.PreferenceKey]);
    }

    /// <summary>It is noon for the server; the game's machine believes that the day is over, or that it has yet to begin.</summary>
    [Theory]
    [InlineData(13)]
    [InlineData(-13)]
    public void A_wrong_clock_loses_no_blow(int hoursAhead)
    {
        Found(Ada);
        Server.Faults.Add("", Faults.CutConnection);
        HitTitan(400);
        Reopen(Ada, TimeSpan.FromHours(hoursAhead));
        // Passes with the connection still cut, so the note has to outlast this minute under the
        // wrong clock too.
        Wait(TimeSpan.FromMinutes(1));
        Server.Faults.Clear();
        Wait(TimeSpan.FromMinutes(15));
        Wait(TimeSpan.FromMinutes(1));
        Assert.Equal("400", LoadScores()["ada"]);

        Reopen(Ada, TimeSpan.FromHours(hoursAhead));
        HitTitan(100);
        // The 400 from before and the 100 struck under the wrong clock add up, so both count for
        // the server's same day.
        Assert.Equal("500", LoadScores()["ada"]);
        Assert.Equal(1, Clan.GetNumRaidsLeftToday());
        Assert.Empty(Refusals);
    }

    /// <summary>
    /// The cases go from broken JSON to an entry without a form and one whose date, 9e99, exceeds
    /// any 64-bit integer.
    /// </summary>
    [Theory]
    [InlineData("{")]
    [InlineData("5")]
    [InlineData("null")]
    [InlineData("[null]")]
    [InlineData("""[{"Target":"sendTitanDamage.php","RaidEndDate":9999999999999}]""")]
    [InlineData("""[{"Target":"sendTitanDamage.php","Form":{"uid":5},"RaidEndDate":9e99}]""")]
    public void Notes_that_nobody_can_read_count_as_none(string notes)
    {
        Machine.Preferences[DamageReports.PreferenceKey] = notes;
        Found(Ada);
        HitTitan(400);
        Wait(TimeSpan.FromMinutes(2));
        Assert.Equal("400", LoadScores()["ada"]);
    }

    private void HitTitan(double damage)
    {
        var fight = FightModel.GetTitanModel(1, isPurchasedFight: false, isTestFight: false);
        fight.damageDone = damage;
        Do(() => Clan.FinishRaid(fight));
    }

    private Dictionary<string, string> LoadScores()
    {
        Assert.True(Ask(Clan.LoadTodaysLegacyRaidInfo));
        return Clan.GetTodaysLegacyRaidTotalDamage()!;
    }
}
