using Logic.Core;
using Logic.Machine;
using Logic.Texts;

namespace Logic.Gameplay;

/// <summary>Which zone is played, and the special fights that lie on top of the player's own zone for a while.</summary>
public sealed partial class Game
{
    private const float SecondsAfterSpecialFight = 2.5f;
    private const int MINIGAME_LEVEL = 21;

    private readonly Stack<ZoneModel> _zones = new();
    private int _lastZoneFailed;
    private int _previousHighestZonePersist;
    private int _fightOverCall;

    public ZoneModel currentZone => _zones.Peek();

    /// <summary>The zone that the player returns to after a special fight; the current one at all other times.</summary>
    private ZoneModel _ownZone => _zones.Last();

    private void OnZoneSelected(int zoneLevel) => ChangeZone(zoneLevel);

    private void ChangeZone(int level)
    {
        var zones = Controllers.zoneController;
        if (!currentZone.isNormalZone)
        {
            // The player enters the chosen zone when the fight is over.
            zones.GetZoneByHeight(level, _ownZone);
            Controllers.userDataController.GetUserDataModel().currentZoneHeight = level;
            return;
        }
        // A boss starts anew when his zone is chosen once more.
        if (level == currentZone.level && !zones.IsBossZone(currentZone))
            return;
        _lastZoneFailed = -1;

        // Those of the current zone may still be loading.
        bool hasSamePictures = CanUpdateZone() && zones.GetZoneIdForLevel(currentZone.level) == zones.GetZoneIdForLevel(level);
        zones.SetCurZoneByHeight(level, currentZone);
        RestartMonster();
        if (!hasSamePictures)
            return;
        _isZoneReady = true;
        FightNewMonster();
    }

    private void OnZoneFailed(ZoneModel zone)
    {
        if (!zone.isNormalZone)
        {
            if (zone.isRaidZone)
                Controllers.autoClickController.DetachAllMonsterAutoclickers();
            QueueFightOver();
            return;
        }

        int height = zone.height;
        if (Controllers.settingsController.IsProgressModeEnabled())
        {
            Controllers.settingsController.DisableProgressMode();
            ChangeZone(zone.level - 1);
        }
        else
        {
            RestartMonster();
            FightNewMonster();
        }

        if (height == _lastZoneFailed)
            return;
        _lastZoneFailed = height;
        Platform.ShowNotification(ZTexts.zone_failed_excl, YTexts.you_failed_to_defeat_the_boss_at_zone_s.Localize(height));
    }

    private void OnZoneFinished(ZoneModel zone)
    {
        if (UpdatePrevHighestZonePersist())
            Controllers.guildController.SetClanNeedsUpdating();
    }

    /// <returns>Whether the player has never been this far before.</returns>
    private bool UpdatePrevHighestZonePersist()
    {
        int highest = Controllers.userDataController.GetHighestFinishedZonePersist();
        if (highest <= _previousHighestZonePersist)
            return false;
        _previousHighestZonePersist = highest;
        return true;
    }

    private void StartRaidFight(FightModel fight)
    {
        // A second click must not end the fight that the first one has begun.
        if (currentZone.isRaidZone)
            return;
        if (!currentZone.isNormalZone)
            EndSpecialFight();
        Controllers.zoneController.MakeRaidFightZone(fight, SetNewZone());
        RestartMonster();
        FightNewMonster();
    }

    private void StartMinigameFight()
    {
        if (!currentZone.isNormalZone)
            EndSpecialFight();
        Controllers.zoneController.StartMiniGameFight(MINIGAME_LEVEL, SetNewZone());
        RestartMonster();
        FightNewMonster();
        MinigameEvents.MinigameStarted();
    }

    private ZoneModel SetNewZone()
    {
        _zones.Push(new ZoneModel());
        return currentZone;
    }

    private void QueueFightOver()
    {
        // The fight's time may run out when it is already won.
        if (_fightOverCall == 0)
            _fightOverCall = AddDelayedCall(EndSpecialFight, SecondsAfterSpecialFight, 0);
    }

    /// <summary>To be called before a save that may be the last: a fight that is won or lost counts while its end is still shown.</summary>
    public void FinishDecidedFight()
    {
        if (_fightOverCall != 0)
            EndSpecialFight();
    }

    /// <summary>Every special fight ends here, once, whatever has brought it to its end.</summary>
    private void EndSpecialFight()
    {
        var zone = currentZone;
        RestorePreFightSettings(zone.fightModel);
        if (zone.isRaidZone)
            Controllers.guildController.FinishRaid(zone.fightModel);
        else
            MinigameEvents.MinigameEnded();
        ReturnToNormalZone();
        SaveNow();
    }

    /// <summary>
    /// The fight leaves no trace in the idle state and the two skills that it interrupted. One that was used meanwhile
    /// goes on to its own end.
    /// </summary>
    private static void RestorePreFightSettings(FightModel fight)
    {
        Controllers.clickCounter.SetlastClickTime(fight.lastClickTime);
        Controllers.clickCounter.SetlastClickTimeIgnoreIdle(fight.lastClickTimeIgnoreIdle);
        var skills = Controllers.skillsController;
        skills.SetClickstormEnd(Math.Max(fight.clickstormEnd, skills.GetClickstormEnd()));
        skills.SetWildGoldEnd(Math.Max(fight.wildGoldEnd, skills.GetWildGoldEnd()));
    }

    private void ReturnToNormalZone()
    {
        ResetToNormalZone();
        Controllers.zoneController.SetCurZone(currentZone);
        RestartMonster(); // The player may have chosen another land during the fight, whose pictures still load.
    }

    private void ResetToNormalZone()
    {
        RemoveDelayedCall(_fightOverCall);
        _fightOverCall = 0;
        while (!currentZone.isNormalZone)
            _zones.Pop();
        UpdateSkillAvailability();
    }

    private void UpdateSkillAvailability()
    {
        if (!Controllers.initialized)
            return;
        if (currentZone.isNormalZone)
            Controllers.skillsController.EnableSkillActivation();
        else
            Controllers.skillsController.DisableSkillActivation();
    }
}
