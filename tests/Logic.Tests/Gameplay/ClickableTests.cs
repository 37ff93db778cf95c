/*
 * Plays the treasure, floater, promotion and mini-game clickables through their controller and
 * checks what they announce, pay and save. The constructor starts the game and turns four events
 * into words in one shared list, so a test can read the order as well as the number of events.
 * Step calls the clickables' own update with a zone built here, without running a frame of the
 * game, and adds nothing to the machine's clock. A test that needs time to pass adds milliseconds
 * itself.
 */
using Logic.Core;
using Logic.Gameplay;
using Logic.Saves;

namespace Logic.Tests.Gameplay;

public sealed class ClickableTests : PlayedGameTest
{
    private readonly ZoneModel _zone = new();
    private readonly List<string> _events = [];

    public ClickableTests()
    {
        Simulation.Start();
        ClickableEvents.SpawnClickable += _ => _events.Add("clickable");
        ClickableEvents.RemoveAllClickables += () => _events.Add("cleared");
        ClickableEvents.FloaterSpawned += () => _events.Add("floater");
        ClickableEvents.FloaterRemoved += () => _events.Add("floater gone");
    }

    private static ClickablesController Clickables => Controllers.clickablesController;

    private void Step(int times)
    {
        for (int i = 0; i < times; i++)
            Clickables.Update(_zone);
    }

    [Theory]
    [InlineData(34, 0)]
    [InlineData(35, 1)]
    public void One_treasure_at_a_time_comes_from_zone_35_on(int zone, int treasures)
    {
        // Zones 34 and 35 lie on either side of the first zone with treasures. Nobody clicks
        // during the 200,000 updates, so a count of exactly one shows that a waiting treasure
        // keeps the next one away.
        Save.currentZoneHeight = zone;
        Step(200_000);
        Assert.Equal(treasures, _events.Count);
    }

    [Fact]
    public void A_click_pays_gold_always_and_rubies_often()
    {
        var rubies = new List<long>();
        ClickableEvents.ClickableRewardedRubies += rubies.Add;
        int rewards = 0;
        ClickableEvents.ClickableRewardGranted += gold => rewards += gold > 0 ? 1 : 0;

        // With nothing on the field a click returns false. Had it paid, the rewards below would
        // come to 2001.
        Assert.False(Clickables.HandleClickableClicked());
        for (int i = 0; i < 2000; i++)
        {
            Clickables.SpawnRandomClickable();
            Assert.True(Clickables.HandleClickableClicked());
        }

        Assert.Equal(2000, rewards);
        // The bounds allow 42.5 to 51.5 percent of the 2000 clicks to bring rubies.
        Assert.InRange(rubies.Count, 850, 1030);
        Assert.Equal([10L, 20, 25], [.. rubies.Distinct().Order()]);
        // Nothing is spent here, so the announced amounts alone must make up the balance.
        Assert.Equal(rubies.Sum(), Save.rubies);
        Assert.Equal(rubies.Count, Save.rubyClickablesThisAscension);
    }

    [Fact]
    public void The_floater_drifts_away_or_casts_a_skill()
    {
        Clickables.SpawnFloater();
        // The floater outlasts 1749 updates and goes with the 1750th. Its life is counted in
        // updates, since the clock stands still here.
        Step(1749);
        Assert.True(Clickables.IsFloaterActive);
        Step(1);
        Assert.False(Clickables.IsFloaterActive);
        Assert.Equal(["floater", "floater gone"], _events);

        SkillData? cast = null;
        SkillEvents.SkillActivatedByClickable += skill => cast = skill;
        Clickables.SpawnFloater();
        // Each pass first checks that the clicks before it cast nothing, so the skill can come
        // only with the fiftieth click.
        for (int click = 0; click < 50; click++)
        {
            Assert.Null(cast);
            Clickables.HandleFloaterClicked();
        }
        Assert.InRange(cast!.Value.id, 1u, 8u);
        Assert.False(Clickables.IsFloaterActive);
    }

    [Fact]
    public void A_feeding_frenzy_gathers_pace_and_leaves()
    {
        Clickables.StartFeedingFrenzy(5);
        var seconds = new List<int>();
        // Three updates run in each second before the clock moves on. The gaps between the five
        // treasures shrink from 5 seconds to 3, 2 and 1, and the field is cleared 8 seconds after
        // the last.
        for (int second = 0; second < 40; second++, Machine.Milliseconds += 1000)
        {
            int before = _events.Count;
            Step(3);
            if (_events.Count > before)
                seconds.Add(second);
        }
        Assert.Equal(["clickable", "clickable", "clickable", "clickable", "clickable", "cleared"], _events);
        Assert.Equal([0, 5, 8, 10, 11, 19], seconds);
    }

    [Fact]
    public void A_forced_promotion_pays_on_any_day_and_once()
    {
        Machine.Save = "";
        Clickables.DebugForceSpawnPromoClickable();
        Assert.True(Clickables.HandlePromoClickableClicked());
        Assert.False(Clickables.HandlePromoClickableClicked());
        Assert.Equal((10, "2026-1-1"), (Save.rubies, Save.lastPromoClickableClaimedYmd));
        Assert.NotEmpty(Machine.Save);
    }

    [Fact]
    public void Another_save_finds_an_empty_field()
    {
        Clickables.SpawnClickable(8);
        Clickables.SpawnFloater();
        // The import announces that the floater is gone but sends no "cleared" for the treasure.
        // The refused click shows that the treasure went all the same.
        Controllers.Import(new UserDataModel());
        Assert.Equal(["clickable", "floater", "floater gone"], _events);
        Assert.False(Clickables.HandleClickableClicked());
    }

    [Fact]
    public void The_mini_game_invites_every_eight_hours_in_winter()
    {
        ClickableEvents.SpawnMinigameClickable += () => _events.Add("invitation");
        HolidayChecker.IS_ENABLED = true;
        HolidayChecker.SetChristmas(DateTime.Now, DateTime.Now);
        Step(1);
        Save.highestFinishedZonePersist = 6;
        Step(2);
        Assert.Equal(["invitation"], _events);

        Assert.True(Clickables.HandleMiniGameClickableClicked());
        Assert.True(Game.Instance.currentZone.isMiniGameZone);
        Assert.False(Clickables.HandleMiniGameClickableClicked());
        // These are eight hours in milliseconds. A step at exactly eight hours invites nobody and
        // one a millisecond later does, so the wait has to be exceeded, not just reached.
        Machine.Milliseconds += 28_800_000;
        Step(1);
        Assert.Equal(["invitation"], _events);
        Machine.Milliseconds++;
        Step(1);
        Assert.Equal(["invitation", "invitation"], _events);
    }

    [Fact]
    public void One_mini_game_click_in_ten_shakes_a_present_loose()
    {
        for (int i = 0; i < 10_000; i++)
            Controllers.minigameLootController.Click();
        // One click in ten gives about 1000 presents, and the bounds leave a tenth either way for
        // chance.
        Assert.InRange(Save.unopenedYulbrightPresents, 900u, 1100u);
    }
}
