/*
 * Checks the records and supplies in a player's save, from builds, zones and kills to cooldowns,
 * relics and consumables. Each test describes a save, lets Play set up the controllers around it,
 * calls the user data controller and then compares its answers with the fields of the save. The
 * loop does not run, so time passes only where a test adds milliseconds.
 */
using Logic.Core;
using Logic.Gameplay;
using Logic.Machine;

namespace Logic.Tests.Gameplay;

public sealed class PlayerRecordTests : LogicTest
{
    private static UserDataController Player => Controllers.userDataController;

    [Theory]
    [InlineData(0, 0, (int)BuildInfo.BUILD)]
    [InlineData(1, 0, (int)BuildInfo.BUILD - 1)]
    [InlineData(1, 90, 90)]
    public void The_first_build_of_a_player_is_remembered(long previousLogin, int known, int earliest)
    {
        // A previous login of 0 means a new player, who gets the present build. For a returning
        // player without a known build it is one less than the present one, and a known build such
        // as 90 is kept.
        var save = Play(new() { prevLoginTimestamp = previousLogin, earliestVersion = known, latestBuildLoaded = 116 });
        Assert.Equal((previousLogin == 0, earliest), (Player.IsNewPlayer(), save.earliestVersion));
    }

    [Fact]
    public void A_finished_zone_counts_for_ascension_era_and_lifetime()
    {
        Machine.IOS = true;
        var save = Play(new());
        List<string> told = [];
        GameEvents.TrackEvent += (name, facts) => told.Add($"{name} {facts["highest_zone"]}");
        GameEvents.ReportScore += (board, score) => told.Add($"{board} {score}");

        Assert.Equal(1, Player.UpdateHighestFinishedZone(1));
        Player.UpdateHighestFinishedZone(1);
        // Zone 2 comes 3 s after the first score and is not reported, zone 3 comes 6 s after it
        // and is. The record itself moves on with each new zone, but finishing zone 1 again tells
        // nothing.
        Machine.Milliseconds += 3000;
        Player.UpdateHighestFinishedZone(2);
        Machine.Milliseconds += 3000;
        Player.UpdateHighestFinishedZone(3);
        Assert.Equal(["step_020_finished_first_zone 1", "highest_zone 1", "highest_zone 3"], told);

        // Resetting the zone and setting transcendent by hand begins a new era. Zone 2 then counts
        // for that era, while the earlier era and the lifetime keep their 3.
        save.highestFinishedZone = 0;
        save.transcendent = true;
        Assert.Equal(2, Player.UpdateHighestFinishedZone(2));
        Assert.Equal((3, 2, 3), (
            save.pretranscendentHighestFinishedZone, save.transcendentHighestFinishedZone, save.highestFinishedZonePersist));
    }

    [Theory]
    [InlineData(37, 86, 0, 1)]
    [InlineData(35, 1, 1, 0)]
    public void Kills_are_counted_by_kind(int zone, uint monster, int bosses, int chests)
    {
        var save = Play(new() { currentZoneHeight = zone });
        uint draws = Controllers.zoneController.rareSpawnRandom.numUses;
        Player.KillMonster(new() { id = monster, level = zone }, true);
        Assert.Equal((1, bosses, chests), (save.totalKills, save.totalBossKills, save.treasureChestsKilled));
        // Each kind of kill takes exactly one number from the generator for rare spawns. More or
        // fewer would shift the spawns that follow.
        Assert.Equal(draws + 1, Controllers.zoneController.rareSpawnRandom.numUses);
    }

    /// <summary>
    /// On the desktop the shop opens at zone 9 even without rubies, and progress mode is still
    /// closed there. On the phone both are closed at 9, and open in the case with zone 10 and one
    /// ruby.
    /// </summary>
    [Theory]
    [InlineData(DisplayKind.Desktop, 8, 0, false, false)]
    [InlineData(DisplayKind.Desktop, 9, 0, true, false)]
    [InlineData(DisplayKind.Desktop, 100, 0, true, true)]
    [InlineData(DisplayKind.Phone, 9, 0, false, false)]
    [InlineData(DisplayKind.Phone, 10, 1, true, true)]
    public void The_shop_and_progress_mode_open_on_the_way(DisplayKind display, int zone, double rubies, bool shop, bool progressMode)
    {
        Machine.Display = display;
        Play(new() { highestFinishedZone = zone, rubies = rubies });
        Assert.Equal((shop, progressMode), (Player.CanAccessShop(), Player.CanAccessProgressMode()));
    }

    [Fact]
    public void Another_language_brings_its_texts_and_numbers()
    {
        Game.LoadStaticData();
        Play(new());
        List<string> told = [];
        GameEvents.LanguageChanged += told.Add;
        Player.SetLanguage("de-de");
        // Setting the language that is already in use is not announced again.
        Player.SetLanguage("de-de");
        Assert.Equal(["de-de"], told);
        // German numbers separate the thousands with a dot.
        Assert.Equal("1.234", 1234.ToString("N0", Player.GetPlayerCultureInfo()));
    }

    [Fact]
    public void Stronger_critical_clicks_add_up()
    {
        Play(new());
        int changes = 0;
        DamageEvents.CritClickDamageChanged += () => changes++;
        Player.UpgradeCriticalDamage("2.5");
        // The 2.5 is added to the 10 that a new player has, not multiplied with it.
        Assert.Equal((12.5, 1), (Player.GetTotalCriticalMultiplier(), changes));
    }

    [Fact]
    public void Cooldowns_can_be_shortened_without_the_dark_ritual()
    {
        var save = Play(new() { skillCooldowns = new() { [1] = 10_000_000, [SkillsController.DARK_RITUAL] = 10_000_000 } });
        Player.RefreshCooldowns(0.5f, true);
        // The 0.5 counts as hours, so 1,800,000 ms come off the first cooldown. The flag passed as
        // true leaves the dark ritual's as it was.
        Assert.Equal([8_200_000, 10_000_000], save.skillCooldowns.Values);
    }

    [Fact]
    public void Relic_counts_never_fall_below_zero()
    {
        var save = Play(new() { totalRelicsReceived = 3, relicsReceivedThisTranscension = 3 });
        // Taking 5 from 3 has to stop at 0. The total is unsigned, where a result of -2 would turn
        // into a huge number.
        Player.AdjustTotalRelicsReceived(-5);
        Player.AdjustRelicsReceivedThisTranscension(-5);
        Assert.Equal((0u, 0), (save.totalRelicsReceived, save.relicsReceivedThisTranscension));
    }

    [Fact]
    public void Nogs_add_up_while_they_last()
    {
        const long hour = 3_600_000;
        var save = Play(new() { spikedNog = 3 });
        long start = ServerTimeKeeper.instance.timestamp;
        Player.ConsumeSpikedNog();
        Machine.Milliseconds += 600_000;
        Player.ConsumeSpikedNog();
        // Each nog adds an hour to the end already reached, not to the time it is taken. The
        // second, ten minutes in, therefore moves the end from one hour after the start to two.
        Assert.Equal((2u, start + 2 * hour), (Player.GetSpikeNogStacks(), Player.GetSpikeNogEndTime()));

        Machine.Milliseconds += 2 * hour;
        Assert.Equal(0u, Player.GetSpikeNogStacks());
        // The earlier stacks have run out, so the last nog starts again at 1. The next call finds
        // none left and returns false without counting as used.
        Assert.True(Player.ConsumeSpikedNog());
        Assert.False(Player.ConsumeSpikedNog());
        Assert.Equal((1u, 3u), (Player.GetSpikeNogStacks(), save.spikedNogUsed));
    }

    [Fact]
    public void Nobody_spends_more_than_there_is()
    {
        var save = Play(new() { labelMakers = 2, candyCanes = 2 });
        // A refused request takes nothing, so both label makers are still there to be used below.
        // Spending exactly what is left is allowed.
        Assert.False(Player.UseLabelMakers(3));
        Assert.False(Player.ConsumeCandyCanes(3));
        Assert.True(Player.UseLabelMakers(2));
        Assert.True(Player.ConsumeCandyCanes(1));
        Assert.Equal((0u, 1u), (save.labelMakers, save.candyCanes));
    }
}
