/*
 * Plays the weekly immortal raid against a real clan server: which fights count, what they cost,
 * who is paid, and what becomes of a fight whose report fails. Fight starts a fight through the
 * clan controller, catches it from the StartRaidFight event in _fight, sets its damage and
 * finishes it. LoadState then loads the raid from the server and returns the state the game
 * derives from it. Tests load the raid after the player takes the turn and before the first fight.
 */
using Logic.Clans;
using Logic.Content;
using Logic.Core;
using Logic.Gameplay;
using Logic.Saves;
using Server.Hosting;

namespace Logic.Tests.Clans;

public sealed class ImmortalRaidTests : ClanServerTest
{
    private FightModel? _fight;

    /// <summary>
    /// Reopen renews the listeners of the base class but not this one, so a test that reopens the
    /// game has to subscribe again before it calls Fight.
    /// </summary>
    public ImmortalRaidTests() => GuildEvents.StartRaidFight += fight => _fight = fight;

    [Fact]
    public void The_best_fights_count_and_each_member_is_paid_once()
    {
        Found(Ada, Bob);
        Assert.Equal(ImmortalRaidState.Fight, LoadState());
        Fight(3000);
        Assert.Equal(ImmortalRaidState.RetryFight, LoadState());
        Server.Faults.Add("sendNewImmortalDamage", Faults.Answer(200, """{"success":false,"reason":"No."}"""), times: 1);
        Fight(1000);
        Assert.Equal(5000, Bob.rubies); // Nothing is paid for a fight that doesn't count.
        Fight(1000);
        // A member's best fight counts, not the sum: 5250 - 3000 = 2250, and the later 1000
        // changes nothing.
        Assert.Equal(2250, Clan.GetCurrentNewImmortalHealthRemaining(includePlayer: true));
        // The retry cost 100 rubies, taken once although the refused attempt came first.
        Assert.Equal(4900, Bob.rubies);

        TurnTo(Ada);
        LoadState();
        // Exactly what Bob's 3000 left of 5250, so the immortal falls and a bonus fight is on
        // offer.
        Fight(2250);
        Assert.Equal(ImmortalRaidState.PurchaseBonusFight, LoadState());
        Server.Faults.Add("requestBonusFight", Faults.CutConnection, times: 1);
        Assert.False(Ask(Clan.SendBonusFightRequest));
        // Of her 5000, founding the clan took 500. The failed request took nothing; the one that
        // succeeds takes another 500.
        Assert.Equal(4500, Ada.rubies);
        Assert.True(Ask(Clan.SendBonusFightRequest));
        Assert.Equal(4000, Ada.rubies);
        Assert.Equal(ImmortalRaidState.BonusFight, LoadState());
        Fight(5250, isBonus: true);
        Assert.Equal(ImmortalRaidState.Completed, LoadState());

        for (int i = 0; i < 2; i++)
        {
            Assert.True(Ask(Clan.LoadNewRaidResultsForLastWeek));
            // The results are loaded twice, and the pending reward stays at 200 rather than
            // growing to 400.
            Assert.Equal((200, 200), (Ada.pendingImmortalSouls, Ada.pendingRaidRubies));
        }
        // The server hears up to when she is paid. By then the rubies must stand in the save.
        Assert.Equal(200, SaveManager.Load(new UserDataModel()).pendingRaidRubies);
        Clan.CollectPendingRaidRewards();
        // 4000 + 200 = 4200 rubies.
        Assert.Equal((200, 4200), (Ada.immortalSouls, Ada.rubies));

        TurnTo(Bob);
        // Bob did not fight the bonus himself; he checks in for it, and is then paid the same as
        // Ada.
        Assert.Equal(ImmortalRaidState.CheckInBonus, LoadState());
        Assert.True(Ask(Clan.CheckInForNewImmortalRaid));
        Assert.Equal(ImmortalRaidState.Completed, LoadState());
        Assert.True(Ask(Clan.LoadNewRaidResultsForLastWeek));
        Assert.Equal((200, 200), (Bob.pendingImmortalSouls, Bob.pendingRaidRubies));
    }

    [Fact]
    public async Task A_fight_is_reported_when_the_server_is_there_again()
    {
        Found(Ada);
        LoadState();
        Server.Faults.Add("sendNewImmortalDamage", Faults.ClanMaintenance, times: 1);
        Fight(700);
        // The server knows nothing of the fight, but the player can't fight again for free.
        Assert.Equal(ImmortalRaidState.RetryFight, LoadState());
        Assert.Empty(Refusals);
        Server.Faults.Add("getGuildInfo", Faults.Answer(200, """{"success":true}"""), times: 1);
        Ask(Clan.LoadGuildInfo); // Says nothing of the player, so the fight is not forgotten.

        await Server.DisposeAsync();
        // The minute passes while there is no server, so the report has to survive that as well.
        Wait(TimeSpan.FromMinutes(1));
        await StartServer();
        // The restarted server listens at another address, which the running game has to be told
        // before it can report.
        Deployment.Current.Servers["clans"] = Server.Address;
        Wait(TimeSpan.FromMinutes(1));

        TurnTo(Bob);
        Ask(done => Clan.RequestToAutoJoinGuild("Owls", done));
        Ask(Clan.LoadGuildInfo);
        LoadState();
        // Read in Bob's game, which never saw the fight, so the 700 must have come from the
        // server.
        Assert.Equal("700", Clan.GetImmortalDamageScores()!["ada"]);
    }

    /// <summary>
    /// Bob leaves by himself or is thrown out; the last case also lets a minute pass before his
    /// game has loaded the new clan.
    /// </summary>
    [Theory]
    [InlineData(false, false)]
    [InlineData(true, false)]
    [InlineData(false, true)]
    public void A_blow_that_could_not_be_reported_stays_out_of_the_next_clan(bool isThrownOut, bool isReportedAtOnce)
    {
        Found(Ada, Bob);
        LoadState();
        Server.Faults.Add("sendNewImmortalDamage", Faults.CutConnection, times: 1);
        Fight(700);
        if (isThrownOut)
        {
            TurnTo(Ada);
            Assert.True(Ask(done => Clan.KickMember("bob", done)));
            TurnTo(Bob);
        }
        else
            Assert.True(Ask(Clan.LeaveClan));
        Do(() => Clan.CreateGuild("Ravens", null));
        if (isReportedAtOnce)
            Wait(TimeSpan.FromMinutes(1)); // The game doesn't know the new clan yet.
        Assert.True(Ask(Clan.LoadGuildInfo));
        // Had the 700 followed him into the new clan, his free fight would be gone and the state
        // would be RetryFight.
        Assert.Equal(ImmortalRaidState.Fight, LoadState());
    }

    [Fact]
    public void An_immortal_is_beaten_before_the_server_has_confirmed_it()
    {
        Found(Ada);
        LoadState();
        Server.Faults.Add("sendNewImmortalDamage", Faults.CutConnection, times: 1);
        Fight(5250);
        // The report was cut off, so the game has to count its own unconfirmed 5250 against the
        // life of 5250.
        Assert.Equal(ImmortalRaidState.PurchaseBonusFight, LoadState());
    }

    [Fact]
    public void A_life_of_one_is_shown_as_one()
    {
        Found(Ada);
        LoadState();
        // Changes the game's own scores in place: 1 + 5248 = 5249, which leaves 1 of 5250.
        var scores = Clan.GetImmortalDamageScores()!;
        (scores["ada"], scores["bob"]) = ("1", "5248");
        Assert.EndsWith("\n1 / 5,250", Clan.GetFormattedCurrentLifeText());
    }

    [Fact]
    public void A_class_costs_immortal_souls()
    {
        TurnTo(Ada);
        Ada.immortalSouls = 2699;
        Assert.True(Clan.AttemptRaidClassUpgrade());
        // The first upgrade leaves one soul too few for the second. Both cost 2700 together, so
        // one more soul makes it possible and leaves 0.
        Assert.False(Clan.AttemptRaidClassUpgrade());
        Ada.immortalSouls++;
        Assert.True(Clan.AttemptRaidClassUpgrade());
        Assert.Equal((0, 3u), (Ada.immortalSouls, Ada.newClanRaidClassLevel));

        Clan.SelectRaidClass(GuildController.MAGE_CLASS_ID);
        var fight = FightModel.GetNewImmortalFightModel(1, false, false, false);
        Assert.Equal(90, Clan.GetNewImmortalClickDamageForRaid(fight));
        fight.weakness = GuildController.MAGE_CLASS_ID;
        // An immortal weak to the player's class takes a quarter more: 90 × 1.25 = 112.5.
        Assert.Equal(112.5, Clan.GetNewImmortalClickDamageForRaid(fight));
    }

    private void Fight(double damage, bool isBonus = false)
    {
        // Cleared so that a fight which doesn't start fails the test here, instead of finishing
        // the previous one again.
        _fight = null;
        if (isBonus)
            Clan.FightBonusImmortal(useRubiesToRetryIfNeeded: true);
        else
            Clan.FightImmortal(useRubiesToRetryIfNeeded: true);
        _fight!.damageDone = damage;
        Do(() => Clan.FinishRaid(_fight));
    }

    private ImmortalRaidState LoadState()
    {
        Assert.True(Ask(Clan.LoadNewRaidInfo));
        return Clan.GetImmortalRaidState();
    }
}
