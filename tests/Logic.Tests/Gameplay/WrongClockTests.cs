/*
 * Checks that the dates in a save keep their meaning when the machine's date turns out to have
 * been wrong. The constructor starts a game; a test then sets timers going, reopens the game on a
 * shifted date or restarts it, and compares what is left of them. Results are measured against
 * Now, because the absolute dates have to move along with the corrected clock.
 */
using Logic.Core;
using Logic.Economy;
using Logic.Gameplay;
using Logic.Machine;
using Logic.Saves;

namespace Logic.Tests.Gameplay;

/// <summary>Games that were played while the machine had a wrong date, and are opened again with the right one.</summary>
public sealed class WrongClockTests : PlayedGameTest
{
    private const uint Powersurge = 2;
    private const uint AncientOfPowersurge = 24;
    private const int Minute = 60_000;
    private const int Hour = 60 * Minute;

    public WrongClockTests() => Simulation.Start();

    /// <summary>
    /// Reads the clock at each use, so after a Reopen it already gives the new date.
    /// </summary>
    private static long Now => ServerTimeKeeper.instance.timestamp;

    [Theory]
    [InlineData(1)]
    [InlineData(100)]
    [InlineData(10_000)]
    public void A_date_that_was_days_ahead_holds_nothing_up(int days)
    {
        long duration = CastPowersurge(ancientLevel: 5);
        Controllers.skillsController.OnSkillClick(SkillsController.CLICKSTORM_SKILL, true, -1);
        var mercenary = Controllers.mercenaryController.HireMercenary();
        mercenary.timeToDie = 1_000_000;
        Controllers.mercenaryController.StartQuest(mercenary, MercenaryController.REWARD_TYPE_GOLD, 0, 1, 300, 1);
        Save.mercenaries.startRecruitTime = Save.lastMiniGameStartTime = Save.offers.lastOfferTime = Now;

        // Ten seconds go by before the game is closed. They are used up for every timer below,
        // whatever the date does.
        Machine.Milliseconds += 10_000;
        Reopen(TimeSpan.FromDays(-days));

        // Clickstorm lasts 30 seconds, of which 20 are left.
        Assert.Equal((Now + duration - 10_000, Now + 20_000), (Save.skillDpsMultiplierEnd, Save.skillClickstormEnd));
        Assert.Equal(10 * Minute - 10_000, Controllers.skillsController.GetSkillCooldown(Powersurge));
        // Dates in the past keep their distance too: what began ten seconds before the end began
        // ten seconds ago.
        Assert.Equal((Now - 10_000, Now - 10_000, Now - 10_000),
            (Save.mercenaries.startRecruitTime, Save.lastMiniGameStartTime, Save.offers.lastOfferTime));
        mercenary = Assert.Single(Controllers.mercenaryController.GetMercenaries());
        // Together with the ten seconds from before, this makes up the 300 seconds of the quest.
        Machine.Milliseconds += 5 * Minute - 10_000;
        Assert.True(Controllers.mercenaryController.HasFinishedQuest(mercenary));
    }

    [Fact]
    public void What_the_player_was_given_stays()
    {
        Controllers.skillsController.OnExtendClickstormSkill(300);
        Save.spikedNog = 2;
        Controllers.userDataController.ConsumeSpikedNog();
        Controllers.userDataController.ConsumeSpikedNog();
        Controllers.goldController.StartAdBonus();
        Controllers.goldController.StartAdBonus();
        Reopen(TimeSpan.Zero);
        // Each gift was used twice and adds up: 300 seconds of clickstorm, two hours of spiked
        // nog, and two advertisement bonuses of four hours.
        Assert.Equal((5 * Minute, 2 * Hour, 8 * Hour), Left());

        // A date that was a year ahead makes none of it longer.
        Reopen(TimeSpan.FromDays(-365));
        Assert.Equal((5 * Minute, 2 * Hour, 8 * Hour), Left());

        static (long, long, long) Left() =>
            (Save.skillClickstormEnd - Now, Save.spikedNogEndTime - Now, Controllers.goldController.GetTimeUntilAdBonusExpires());
    }

    [Fact]
    public void A_date_that_is_set_right_during_the_game_costs_no_time_away()
    {
        // The real date, to compare with. The game's clock is set twelve hours ahead of it below.
        long date = DateTimeOffset.UtcNow.ToUnixTimeMilliseconds();
        ServerTimeKeeper.synchronize(null, "", 0, useLocal: true, null, 0);
        Machine.Milliseconds += 12 * Hour;
        CastPowersurge(ancientLevel: 1);
        SaveManager.Save(false);
        // The time of leaving is written by the right date. Twelve hours too late, it would
        // swallow the player's next time away.
        Assert.InRange(Save.prevLoginTimestamp, date, date + Minute);

        // The skill was cast on the wrong date all the same.
        Restart();
        ServerTimeKeeper.synchronize(null, "", 0, useLocal: true, null, 0);
        Simulation.Start();
        Assert.InRange(Save.skillDpsMultiplierEnd - Now, 30_000, 40_000);
    }

    [Fact]
    public void Skills_that_last_for_months_survive_a_start()
    {
        // Sixty days are 5,184,000,000 milliseconds, too many for an int, hence the 60L.
        Assert.True(CastPowersurge(ancientLevel: 1e7) > 60L * 24 * Hour);
        long end = Save.skillDpsMultiplierEnd;
        Reopen(TimeSpan.FromMinutes(1));
        // An end months ahead can be genuine. Its distance alone must not make it pass for the
        // product of a wrong date.
        Assert.Equal(end, Save.skillDpsMultiplierEnd);
    }

    [Fact]
    public void A_start_with_the_date_of_2000_leaves_the_past_alone()
    {
        long created = Save.creationTimestamp;
        // For this one start the creation lies some 26 years in the future. The second start goes
        // back the same way, so any change made in between would show.
        Reopen(TimeSpan.FromDays(-26 * 365));
        Reopen(TimeSpan.FromDays(26 * 365));
        Assert.Equal(created, Save.creationTimestamp);
    }

    /// <returns>How long it lasts.</returns>
    private static long CastPowersurge(BigNumber ancientLevel)
    {
        Save.heroSouls = 10;
        Controllers.ancientsController.PurchaseAncient(AncientOfPowersurge);
        // Written over the purchased level, because ten souls would not buy millions. The purchase
        // comes first so that there is an entry to change.
        Save.ancients.ancients[AncientOfPowersurge].level = ancientLevel;
        Controllers.skillsController.UnlockSkill(Powersurge);
        Controllers.skillsController.OnSkillClick(Powersurge, true, -1);
        return Controllers.skillsController.GetSkillDurationInMilliseconds(Powersurge);
    }
}
