/*
 * Takes a zone from entry to its end. SetCurZone resets the ZoneModel, prepares a normal or a
 * special fight and then announces it. From then on Update runs the boss timer and calls Fail at
 * zero, while IncrProgress counts kills. Neither finishes the zone: that is left to the caller,
 * through IsCompleted and CompleteZone. Progress and time live in the ZoneModel, while the
 * controller remembers the highest zone visited and the drawn kill goal.
 */
using Logic.Content;
using Logic.Core;
using Logic.Texts;

namespace Logic.Gameplay;

/// <summary>The places to fight in: entering them, the kills they ask for, the timers of their bosses, their end.</summary>
public sealed partial class ZoneController : BaseController
{
    /// <summary>
    /// GetZoneIdForLevel gives 1 to 11 for positive levels, so these two ids can't clash with a
    /// normal zone.
    /// </summary>
    private const uint RaidZoneId = 12;
    private const uint MiniGameZoneId = 13;
    private const int ZoneThatShowsHeroDps = 50;

    private int _highestZoneVisited;

    /// <summary>The highest zone entered since the game was started or ascended.</summary>
    public int GetHighestZoneVisited() => _highestZoneVisited;

    /// <param name="zone">Filled and returned; a new one if there is none.</param>
    public ZoneModel GetZoneByHeight(int height, ZoneModel? zone)
    {
        zone ??= new ZoneModel();
        // Height 23 gives floor((23 + 9) / 10) = 3 and so id 4, the zone of levels 21 to 30. Reset
        // comes after the level is set because the fight time depends on it.
        zone.id = (uint)GetZoneIdForLevel(height);
        zone.height = zone.level = height;
        Reset(zone);
        return zone;
    }

    public void SetCurZoneByHeight(int height, ZoneModel? zone) => SetCurZone(GetZoneByHeight(height, zone));

    /// <inheritdoc cref="GetZoneByHeight"/>
    public ZoneModel StartMiniGameFight(int level, ZoneModel? zone)
    {
        zone ??= new ZoneModel();
        zone.SetFightModel(FightModel.GetMinigameFightModel(level));
        zone.height = zone.level = level;
        zone.id = MiniGameZoneId;
        SetCurZone(zone);
        Controllers.userDataController.RecordMinigameStartTime();
        return zone;
    }

    /// <inheritdoc cref="GetZoneByHeight"/>
    public ZoneModel MakeRaidFightZone(FightModel fight, ZoneModel? zone)
    {
        zone ??= new ZoneModel();
        zone.SetFightModel(fight);
        zone.id = RaidZoneId;
        zone.level = fight.curLevel;
        SetCurZone(zone);
        return zone;
    }

    public void SetCurZone(ZoneModel zone)
    {
        // Reset has to come first, as EnterNormalZone may then fill the progress again.
        Reset(zone);
        if (IsSpecialZone(zone))
            PrepareSpecialFight(zone);
        else
            EnterNormalZone(zone);
        ZoneEvents.ZoneChanged(zone);
    }

    public void Reset(ZoneModel zone)
    {
        zone.progress = 0;
        zone.timeLeft = GetFightTime(zone);
    }

    public void Update(ZoneModel zone, float timeElapsed)
    {
        if (zone.frozen || zone.timeLeft <= 0 || !(IsBossZone(zone) || IsSpecialZone(zone)))
            return;

        // Stopping at exactly 0 makes the test below reliable: 0.01 seconds left and a step of
        // 0.016 give 0, not -0.006. Fail then refills a normal boss's time, while a special fight
        // stays at 0 and frozen, so later updates don't fail it again.
        zone.timeLeft = Math.Max(zone.timeLeft - timeElapsed, 0);
        ZoneEvents.ZoneTimerUpdated(zone);
        if (zone.timeLeft == 0)
            Fail(zone);
    }

    public void Fail(ZoneModel zone)
    {
        // Listeners are told before the reset and so still see the progress of the lost fight.
        ZoneEvents.ZoneFailed(zone);
        if (IsSpecialZone(zone))
        {
            zone.frozen = true;
            return;
        }
        Reset(zone);
        Controllers.adController.SignalEventAds();
    }

    public void IncrProgress(ZoneModel zone, int count)
    {
        zone.progress += count;
        ZoneEvents.ZoneProgressUpdated(zone);
    }

    /// <summary>
    /// Asking for the goal of a zone without a boss may draw it at random; it then holds until
    /// CompleteZone forgets it. Kills beyond the goal count as completed too.
    /// </summary>
    public bool IsCompleted(ZoneModel zone) => zone.progress >= GetProgressGoal(zone);

    public void CompleteZone(ZoneModel zone)
    {
        var player = Controllers.userDataController;
        // Read before the update, which may raise it; the comparison further down needs the old
        // record.
        int previousHighest = player.GetHighestFinishedZone();
        player.UpdateHighestFinishedZone(zone.level);
        ForgetMonsterRequirement();

        ZoneEvents.ZoneFinished(zone);
        Reset(zone);

        var save = player.GetUserDataModel();
        if (save.shouldAutoSetHeroDpsDisplay && zone.height >= ZoneThatShowsHeroDps)
        {
            save.shouldAutoSetHeroDpsDisplay = false;
            save.shouldShowHeroDps = true;
            UserDataEvents.ShowHeroDPSToggled(true);
        }

        if (previousHighest < zone.level)
        {
            ZoneEvents.NewHighestZoneFinished(zone);
            AudioEvents.PlaySFX(SoundIds.Discovery);
        }
        // A transcended player's record has already risen to this zone, so only the others get this far.
        if (save.transcendentHighestFinishedZone < zone.level && IsRoundNumber(zone.level))
            ZoneEvents.ZoneChunkFirstTime(zone);
    }

    /// <summary>The zone's name in the player's language.</summary>
    public string GetZoneName(ZoneModel zone) =>
        StaticData.GetData<ZoneData>(zone.id) is { name.Length: > 0 } data ? StringFuncs.Localize(data.name) : "";

    /// <summary>The headline above the monster.</summary>
    public string GetFullName(ZoneModel zone) =>
        zone.isRaidZone ? ITexts.immortal_battle_excl
        : zone.isMiniGameZone ? CTexts.click_to_collect_presents_excl
        : $"{GetZoneName(zone)} {LTexts.lvl} {zone.level}";

    /// <summary>Which of the zone's background pictures is shown, from 1.</summary>
    public int GetZoneTile(ZoneModel zone)
    {
        int tiles = StaticData.GetData<ZoneData>(zone.id)?.framesTotal ?? 0;
        // With 4 pictures, level 10 gives 10 % 4 + 1 = 3 and level 12 gives 1. Without a count the
        // number just grows with the level.
        return (tiles == 0 ? zone.level : zone.level % tiles) + 1;
    }

    private void EnterNormalZone(ZoneModel zone)
    {
        var player = Controllers.userDataController;
        player.GetUserDataModel().currentZoneHeight = zone.height;
        // A zone finished before starts with its goal reached, so IsCompleted is true at once.
        if (player.GetHighestFinishedZone() >= zone.height)
            zone.progress = GetProgressGoal(zone);
        _highestZoneVisited = Math.Max(_highestZoneVisited, zone.height);
    }

    /// <summary>Skills that would decide the fight rest until it is over.</summary>
    private static void PrepareSpecialFight(ZoneModel zone)
    {
        Controllers.skillsController.Interrupt(SkillsController.CLICKSTORM_SKILL);
        if (zone.isMiniGameZone)
            Controllers.skillsController.Interrupt(SkillsController.GOLDENCLICKS_SKILL);
        if (!zone.isNewImmortalZone)
            return;

        var autoclickers = Controllers.autoClickController;
        // The autoclickers are detached first and then put on the immortal; the call in the loop's
        // condition does the work, and false ends it.
        autoclickers.DetachAllMonsterAutoclickers();
        while (autoclickers.AddAutoclickerToMonster(zone))
        {
        }
    }

    /// <summary>Zones worth a mention: every 10th at first, ever fewer later.</summary>
    private static bool IsRoundNumber(int level) => level % level switch
    {
        < 1000 => 10,
        < 10_000 => 100,
        < 100_000 => 1000,
        < 1_000_000 => 10_000,
        _ => 50_000,
    } == 0;
}
