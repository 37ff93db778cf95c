/*
 * Plays raids on a clan's titan against a test server and checks who may fight, what the titan
 * loses and what is paid. A usual round goes through Fight: it loads the state, starts a fight,
 * sets the damage by hand and finishes the raid, which reports the damage to the server. The fight
 * arrives through the StartRaidFight event and is kept in _fight, so a fight must be started
 * before it can be finished. LoadState has to come before a state is judged, since it fetches the
 * raid info and then the titan's health. Found, TurnTo, Wait, Ask and Do set the players, the time
 * and the requests around this.
 */
using Logic.Clans;
using Logic.Core;
using Logic.Economy;
using Logic.Gameplay;
using Logic.Saves;
using Server.Hosting;

namespace Logic.Tests.Clans;

public sealed class TitanRaidTests : ClanServerTest
{
    private FightModel? _fight;

    /// <summary>
    /// The game hands out the fight by this event and not as a return value, so the handler must be
    /// in place before FightTitan is called.
    /// </summary>
    public TitanRaidTests() => GuildEvents.StartRaidFight += fight => _fight = fight;

    [Fact]
    public void Everybodys_damage_adds_up_and_each_is_paid_once()
    {
        Found(Ada, Bob);
        // All damage together is the titan's life, but a little less when it is reckoned with rounded numbers.
        Fight(614);
        Assert.Equal(LegacyRaidState.PurchaseRefight, LoadState());

        // Bob struck the 614, so 1000 - 614 = 386 is left for Ada.
        TurnTo(Ada);
        Assert.Equal(LegacyRaidState.Fight, LoadState());
        AssertNear("386", Clan.GetCurrentLegacyImmortalHealthRemaining());
        // The server heard of the damage, but the game doesn't know and says it again.
        Server.Faults.Add("sendTitanDamage", Faults.LostAnswer, times: 1);
        Fight(150);
        // Time for the game to repeat its report. The repeated blow must not count again: 386 -
        // 150 = 236 is left, where a second count would leave 86.
        Wait(TimeSpan.FromMinutes(1));
        LoadState();
        AssertNear("236", Clan.GetCurrentLegacyImmortalHealthRemaining());

        // Ada has had her fight of this hour, so she needs another one to strike the last 236.
        Clan.GetAnotherRaid();
        Fight(236);
        Assert.Equal(LegacyRaidState.CollectRewards, LoadState());
        // A first titan is worth 10: 5 percent of it, and half of the share of 386 in 1000.
        Assert.Equal(3, Clan.CollectTodaysLegacyRaidRewards().heroSouls);
        Assert.Equal(0, Clan.CollectTodaysLegacyRaidRewards().heroSouls);
        Assert.Equal(3, Ada.heroSouls);
        Assert.Equal(3, SaveManager.Load(new UserDataModel()).heroSouls);
        Assert.Equal(LegacyRaidState.WaitForNextRaid, Clan.GetTodaysLegacyRaidState());

        Wait(TimeSpan.FromDays(1));
        TurnTo(Bob);
        Assert.Equal(LegacyRaidState.CollectRewards, Clan.GetYesterdaysLegacyRaidState());
        // Bob's part is 5 percent of 10 and half of the share of 614 in 1000: 0.5 + 3.07 = 3.57,
        // rounded up to 4. Ada's 2.43 became 3 in the same way.
        Assert.Equal(4, Clan.CollectYesterdaysLegacyRaidRewards().heroSouls);
        Assert.Equal(0, Clan.CollectYesterdaysLegacyRaidRewards().heroSouls);
        LoadState();
        Assert.Equal(2, Clan.GetTodaysLegacyRaidInfo()!.level);
    }

    [Fact]
    public void A_fight_into_the_next_day_costs_nothing_of_it()
    {
        Found(Ada);
        // The raid day turns between 11.9 and 12.1 hours after the start: the fight begins before
        // that and ends after it.
        Wait(TimeSpan.FromHours(11.9));
        LoadState();
        Clan.FightTitan(false);
        Wait(TimeSpan.FromHours(0.2));
        int reports = CountReports();
        Do(() => Clan.FinishRaid(_fight!));

        // The late fight is not reported at all, so the new day still has its three fights and its
        // titan can be fought at once.
        Assert.Equal(reports, CountReports());
        Assert.Equal(3, Clan.GetNumRaidsLeftToday());
        Assert.Equal(LegacyRaidState.Fight, LoadState());
    }

    [Fact]
    public void There_are_three_fights_a_day_one_an_hour_and_more_for_rubies()
    {
        Found(Ada);
        for (int i = 0; i < 3; i++)
        {
            Assert.Equal(LegacyRaidState.Fight, LoadState());
            Fight(1);
            Assert.Equal(LegacyRaidState.PurchaseRefight, LoadState());
            // An hour and a minute is enough to be given the next fight, but after the third one
            // the day's fights are used up and only rubies help.
            Wait(TimeSpan.FromMinutes(61));
        }
        Assert.Equal(LegacyRaidState.PurchaseRefight, LoadState());
        Assert.Equal(Clan.GetTomorrowsRaidStartTime(), Clan.GetNextRaidTimestamp());

        // Cleared so that the check below can't pass with the fight of an earlier round.
        _fight = null;
        Do(() => Clan.FightTitan(useRubiesIfNeeded: true));
        Assert.True(_fight!.isPurchasedFight);
        Assert.Equal(4400, Ada.rubies);
    }

    /// <summary>The server answered before midnight, and the game hears it after.</summary>
    [Fact]
    public void A_titan_that_was_paid_is_none_of_the_next_days()
    {
        Found(Ada);
        Fight(1000);
        LoadState();
        // Ada did all 1000 alone: 0.5 + 5 = 5.5, rounded up to 6.
        Assert.Equal(6, Clan.CollectTodaysLegacyRaidRewards().heroSouls);
        Server.Clock.Hold();
        // Stops 100 ms before the next raid day. The handler below then moves the machine's clock
        // on by 200 ms when a load finishes, so the game takes in the answer on the other side of
        // midnight.
        Wait(TimeSpan.FromMilliseconds(Clan.GetTomorrowsRaidStartTime() - Server.Clock.Now - 100));
        GuildEvents.LoadFinished += () => Machine.Milliseconds += 200;
        Assert.Equal(LegacyRaidState.WaitForNextRaid, LoadState());
    }

    [Fact]
    public void Who_hears_an_answer_the_next_day_asks_anew()
    {
        Found(Ada);
        Server.Clock.Hold();
        int questions = 0;
        GuildEvents.RefreshGuildInfo += () => questions++;
        GuildEvents.LoadFinished += LayPhoneAside;
        Assert.True(Ask(Clan.LoadLegacyImmortalHealth));
        // The answer belongs to a day that is over, so the game asks for the guild once more.
        Assert.Equal(1, questions);
        Assert.InRange(Clan.GetCurrentTime() - Server.Clock.Now, -1000, 1000);

        void LayPhoneAside()
        {
            // It must take itself off first: a second call would move the time by another 20
            // hours.
            GuildEvents.LoadFinished -= LayPhoneAside;
            // 72,000,000 ms are the 20 hours that the server's clock also moves. Both go on alike,
            // so the game's idea of the server's time must stay within a second.
            Machine.Milliseconds += 72_000_000;
            Server.Clock.Advance(TimeSpan.FromHours(20));
        }
    }

    /// <summary>
    /// The two cases differ in whether the server heard the blow before the connection failed.
    /// Ada's 400 in 1000 give 0.5 + 2 = 2.5, rounded up to 3, in both. Reckoned as 800, they would
    /// give 4.5 and be paid as 5.
    /// </summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_blow_without_an_answer_counts_once_for_the_reward(bool hasArrived)
    {
        Found(Ada, Bob);
        Fight(600);
        TurnTo(Ada);
        Server.Faults.Add("sendTitanDamage", hasArrived ? Faults.LostAnswer : Faults.CutConnection, times: 1);
        Fight(400);
        if (!hasArrived)
        {
            TurnTo(Bob); // To the server the titan still lives.
            Clan.GetAnotherRaid();
            // Without Ada's 400 the server has 1000 - 600 = 400 left, so 450 is enough to kill.
            Fight(450);
            TurnTo(Ada);
        }
        LoadState();
        Assert.Equal(3, Clan.CollectTodaysLegacyRaidRewards().heroSouls);
    }

    [Fact]
    public void Damage_arrives_also_when_the_phone_is_laid_aside_right_after_the_fight()
    {
        Found(Ada);
        using var arrival = new ManualResetEventSlim();
        bool hasArrived = false;
        // Used as a probe and not as a fault: it signals that the request has come and passes it
        // on unchanged.
        Server.Faults.Add("sendTitanDamage", (context, next) =>
        {
            arrival.Set();
            return next(context);
        }, times: 1);
        LoadState();
        Clan.FightTitan(false);
        Do(() =>
        {
            Clan.FinishRaid(_fight!);
            // Blocks inside the same step as FinishRaid, so the request has to leave without help
            // from a later frame. The ten seconds only bound the wait when it never comes.
            hasArrived = arrival.Wait(TimeSpan.FromSeconds(10)); // No frame follows.
        });
        Assert.True(hasArrived);
    }

    [Fact]
    public void A_bought_fight_is_not_sold_again_when_the_clock_is_put_back()
    {
        Found(Ada);
        Fight(1);
        Assert.True(Controllers.shopPurchaseController.PurchaseItem(RubyItemIds.TITAN_FIGHT, save: true));
        // Puts the guild's time back by a second after the purchase. The bought fight must still
        // be there, and it must be used up by a single fight.
        Clan.AdjustGuildTimestamp(-1000);
        Assert.Equal(LegacyRaidState.Fight, LoadState());
        Fight(1);
        Assert.Equal(LegacyRaidState.PurchaseRefight, LoadState());
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void No_fight_is_sold_that_the_player_can_not_fight_any_more(bool hasLeft)
    {
        Found(Ada, Bob);
        Wait(TimeSpan.FromHours(11.8));
        Fight(1);
        if (hasLeft)
            Assert.True(Ask(Clan.LeaveClan));
        else
            Wait(TimeSpan.FromMinutes(10));
        Assert.False(Controllers.shopPurchaseController.PurchaseItem(RubyItemIds.TITAN_FIGHT, save: true));
        Assert.Equal(5000, Bob.rubies);
    }

    private int CountReports() => Machine.Requests.Count(request => request.Url.EndsWith("sendTitanDamage.php"));

    /// <summary>
    /// Plays one whole fight with the given damage. _fight is cleared first, so if no fight is
    /// started the test breaks here and does not go on with the last one.
    /// </summary>
    private void Fight(double damage)
    {
        LoadState();
        _fight = null;
        Clan.FightTitan(false);
        _fight!.damageDone = damage;
        Do(() => Clan.FinishRaid(_fight));
    }

    /// <summary>
    /// Both questions must be answered before the state is read, as it is reckoned from what they
    /// brought.
    /// </summary>
    private LegacyRaidState LoadState()
    {
        Assert.True(Ask(Clan.LoadTodaysLegacyRaidInfo));
        Assert.True(Ask(Clan.LoadLegacyImmortalHealth));
        return Clan.GetTodaysLegacyRaidState();
    }
}
