/*
 * Drives the main loop and checks how elapsed time turns into update cycles, saves, delayed calls
 * and the catching up after a pause. The constructor records the length of each cycle in one list,
 * which a test clears before the stretch it wants to measure. Frame moves the clock, reports the
 * zone as ready and updates the game, while a direct call of Update does only the last. Pauses are
 * made by switching background mode on and off, and desktop, web and phone settle them
 * differently.
 */
using Logic.Core;
using Logic.Gameplay;
using Logic.Machine;

namespace Logic.Tests.Gameplay;

public sealed class GameLoopTests : PlayedGameTest
{
    private readonly List<float> _steps = [];

    public GameLoopTests()
    {
        GameEvents.UpdateCycleStarted += _steps.Add;
    }

    [Fact]
    public void Steps_take_the_whole_time_since_the_last_one()
    {
        Simulation.Start();
        Frame(0.02f);
        Assert.Empty(_steps);
        Frame(0.02f);
        // The first 0.02 s were too short for a cycle but are not lost: the next cycle gets both
        // frames, 0.04 s in one piece.
        Assert.Equal([0.04f], _steps);

        // As many monsters fall when few frames are drawn.
        Frame(0.1f);
        // The frame of 0.1 s is split into three cycles, which makes four in all, and 0.04 + 0.1
        // gives the 0.14 s without a remainder.
        Assert.Equal((4, 0.14f), (_steps.Count, _steps.Sum()));

        // A frame this long is not split, and the fifth cycle takes all of its 2.5 s.
        Game.Instance.Update(2.5f);
        Assert.Equal(2.5f, _steps[4]);
    }

    [Fact]
    public void The_game_is_saved_also_while_a_view_fails_in_every_step()
    {
        Simulation.Start();
        int saves = 0;
        GameEvents.GameSaved += () => saves++;
        GameEvents.UpdateCycleStarted += _ => throw new InvalidOperationException("A view fails.");
        // The frames add up to 40 s, enough to pass the half minute between saves.
        // Record.Exception catches what a frame throws, so that the next one can run.
        for (int i = 0; i < 1000; i++)
            Record.Exception(() => Frame());
        Assert.True(saves > 0);
    }

    [Fact]
    public void Delayed_calls_count_from_the_next_step()
    {
        Simulation.Start();
        var calls = new List<string>();
        Game.Instance.AddDelayedCall(() =>
        {
            calls.Add("first");
            Game.Instance.AddDelayedCall(() => calls.Add("second"), 0, 0);
        }, 0.05f, 0);
        Game.Instance.AddDelayedCall(() => calls.Add("removed"), 0.05f, 7);
        Game.Instance.AddDelayedCall(null, 0, 0);

        // Two frames make 0.08 s, more than the delay of 0.05 s, yet nothing has run: the first
        // frame only starts the count. The call runs in the third frame, and the one it adds,
        // though without delay, has to wait for the fourth. The null call must not disturb any of
        // them.
        Frame();
        Frame();
        Game.Instance.RemoveDelayedCall(7);
        Assert.Empty(calls);
        Frame();
        Assert.Equal(["first"], calls);
        Frame();
        Assert.Equal(["first", "second"], calls);
    }

    [Fact]
    public void Saves_every_half_minute()
    {
        Simulation.Start();
        int saves = 0;
        GameEvents.GameSaved += () => saves++;
        Simulation.Run(TimeSpan.FromSeconds(29));
        Assert.Equal(0, saves);
        // This makes 91 s in all, with saves due at 30, 60 and 90 s.
        Simulation.Run(TimeSpan.FromSeconds(62));
        Assert.Equal(3, saves);
    }

    [Fact]
    public void The_player_is_asked_for_an_address_once_and_not_too_early()
    {
        var questions = new List<int>();
        UIEvents.ShowEmailSubscriptionPrompt += () => questions.Add(Save.highestFinishedZonePersist);
        Simulation.Start();
        // Zone 80 is still too early and 81 is not. Once the prompt is marked as seen, another
        // import at 81 asks nothing.
        foreach (int zone in (int[])[80, 81])
        {
            Save.highestFinishedZonePersist = zone;
            Controllers.Import(Save);
            Frame();
        }
        Controllers.userDataController.MarkEmailSubscriptionPromptSeen();
        Controllers.Import(Save);
        Frame();
        Assert.Equal([81], questions);
    }

    [Fact]
    public void A_desktop_window_plays_on_in_the_background()
    {
        Simulation.Start();
        Simulation.Run(TimeSpan.FromSeconds(1));
        SettingsController.EnableBackgroundMode();
        _steps.Clear();
        Simulation.Run(TimeSpan.FromSeconds(4));
        Assert.Equal(4, _steps.Sum(), 1);

        SettingsController.DisableBackgroundMode();
        _steps.Clear();
        Frame();
        // The four seconds were already played in the background, so only the new frame's time is
        // left to play.
        Assert.Equal([0.04f], _steps);
        Assert.Equal(5000, Game.Instance.GetAFKCycles());
    }

    // The developer console leaps ahead this way.
    [Fact]
    public void A_clock_that_was_set_back_is_caught_up()
    {
        Simulation.Start();
        var clock = ServerTimeKeeper.instance;
        long minute = clock.timestamp - 60_000;
        clock.OverrideTimestamp(minute);
        // Going into the background and back while the clock is a minute slow makes the next frame
        // play the missing 60 s. The clock moves along with the cycles: the first one still ends
        // at the old time, and after the last it agrees with the unmodified clock.
        SettingsController.EnableBackgroundMode();
        SettingsController.DisableBackgroundMode();
        var times = new List<long>();
        GameEvents.UpdateCycleEnded += () => times.Add(clock.timestamp);

        Frame();

        Assert.Equal(60, _steps.Sum(), 0.1);
        Assert.Equal(minute, times[0]);
        Assert.Equal(clock.unmodifiedTimestamp, clock.timestamp);
        Assert.False(SettingsController.IsGameLogicInBackgroundMode());
    }

    [Fact]
    public void A_web_page_catches_up_over_several_frames()
    {
        Machine.Display = DisplayKind.Web;
        Simulation.Start();
        Simulation.Run(TimeSpan.FromSeconds(1));
        var notices = new List<string>();
        GameEvents.ShowCatchupNotice += () => notices.Add("show");
        GameEvents.HideCatchupNotice += () => notices.Add("hide");

        SettingsController.EnableBackgroundMode();
        Machine.Milliseconds += 1_800_000;
        SettingsController.DisableBackgroundMode();
        // From here on the frames add no time of their own, so all that is recorded belongs to the
        // pause of half an hour.
        _steps.Clear();
        Frame(0);
        // 5000 steps of 33 ms.
        Assert.Equal(165, _steps.Sum(), 0.5);
        Assert.Equal(["show"], notices);

        // At 165 s a frame, 1800 s need eleven frames: the one above and these ten. The notice
        // stays up until the rest is played.
        for (int frame = 0; frame < 10; frame++)
            Frame(0);
        Assert.Equal(1800, _steps.Sum(), 0.5);
        Assert.Equal(["show", "hide"], notices);
    }

    [Theory]
    [InlineData(239, false)]
    [InlineData(241, true)]
    public void A_phone_gets_a_long_pause_in_one_piece(int seconds, bool isPaid)
    {
        Machine.Display = DisplayKind.Phone;
        Simulation.Start();
        Frame();
        var timelapses = new List<TimelapseInfo>();
        GameEvents.TimelapsePerformed += timelapses.Add;

        SettingsController.EnableBackgroundMode();
        _steps.Clear();
        // The clock moves on but no cycle starts in the background. On the return a pause of 239 s
        // brings no timelapse and one of 241 s does, so the limit lies at about four minutes.
        Frame(seconds);
        Assert.Empty(_steps);
        SettingsController.DisableBackgroundMode();

        Assert.Equal(isPaid, timelapses.Count == 1);
    }

    [Fact]
    public void A_zone_waits_for_its_pictures()
    {
        Simulation.Start();
        var spawned = new List<MonsterModel>();
        MonsterEvents.ShowSpawnedMonster += spawned.Add;
        // Unlike Frame, this does not report the zone as ready, so no monster may be shown however
        // much time passes.
        Game.Instance.Update(1);
        Assert.Empty(spawned);
        Frame();
        Assert.Single(spawned);

        // They show all of its levels.
        ZoneEvents.ZoneSelected(2);
        // Both selections show their monster at once, with no frame in between to report the zone
        // as ready again.
        ZoneEvents.ZoneSelected(3);
        Assert.Equal(3, spawned.Count);
    }

    [Fact]
    public void A_web_page_pays_nothing_for_the_pause_of_a_special_fight()
    {
        Machine.Display = DisplayKind.Web;
        Simulation.Start();
        GameEvents.PlayMinigame();
        // This handler is the only check: a timelapse paid for the hour in the background fails
        // the test.
        GameEvents.TimelapsePerformed += _ => Assert.Fail("It was paid.");
        SettingsController.EnableBackgroundMode();
        Frame(3600);
        SettingsController.DisableBackgroundMode();
        Frame();
    }

    [Fact]
    public void Faster_respawns_are_spent_by_kills_alone()
    {
        Simulation.Start();
        Frame();
        Save.highestFinishedZone = 8;
        Controllers.fasterMonsterRespawnController.AddFasterRespawns(5);
        Controllers.fasterMonsterRespawnController.ToggleFasterRespawn();

        // Changing zones and working out gold or time in advance deal with monsters too, but must
        // leave all five respawns. Only the kill by the click below takes one.
        ZoneEvents.ZoneSelected(3);
        ZoneEvents.ZoneSelected(2);
        Controllers.userDataController.GetPurchaseGoldAmount(8, true, true);
        Controllers.timelapseController.GetSecondsToFinishZone(3, 1, true);
        Assert.Equal(5, Save.fasterMonsterRespawns);

        Controllers.userDataController.SetInstaClickKill();
        Click(1);
        Assert.Equal(4, Save.fasterMonsterRespawns);
    }
}
