using Logic.Core;
using Logic.Machine;
using Logic.Progression;
using Logic.Saves;

namespace Logic.Gameplay;

/// <summary>Clicks gather between two logic steps and land together.</summary>
public sealed partial class Game
{
    private static readonly uint[] _hitSounds = [SoundIds.Hit1, SoundIds.Hit2, SoundIds.Hit3];

    /// <summary>Which of the values below are out of date.</summary>
    private int _clickFlags = ~0;

    private double _critChance;
    private BigNumber _normalClickDamage;
    private BigNumber _critClickDamage;

    /// <summary>The share of a monster's gold that each click brings while the skill runs.</summary>
    private BigNumber _wildGoldMonsterBonus;

    private BigNumber _wildGoldBossBonus;

    private void ProcessClicksPerFrame()
    {
        UpdateClickVars();
        double clicks = Controllers.clickCounter.ConsumeUpdateClicks();
        if (clicks <= 0)
            return;

        // The zone decides, as the monster of a fight that is over stays until the land after it is loaded.
        var monster = _currentMonster;
        if (currentZone.isRaidZone)
            ClickRaidMonster(monster, clicks);
        else if (currentZone.isMiniGameZone)
            ClickMinigameTarget(clicks);
        else
            ClickMonster(monster, clicks);
    }

    private void UpdateClickVars()
    {
        // Asking for the damage may set flags.
        _normalClickDamage = Controllers.damageController.GetClickDamage();

        var skills = Controllers.skillsController;
        var player = Controllers.userDataController;
        if ((_clickFlags & ClickFlags.UPDATE_CRIT_CHANCE) != 0)
        {
            double percent = player.GetBaseCriticalClickChance() + skills.GetSkillBonus(SkillType.CriticalClickChance);
            _critChance = Math.Clamp(percent / 100, 0, 1);
        }
        if ((_clickFlags & ClickFlags.UPDATE_CRIT_CLICK_DAMAGE) != 0)
            _critClickDamage = _normalClickDamage * player.GetTotalCriticalMultiplier();
        // At the moment when its end is told the skill still works.
        if ((_clickFlags & ClickFlags.UPDATE_WILD_GOLD_BONUS) != 0 || _wildGoldMonsterBonus > 0)
        {
            _wildGoldMonsterBonus = skills.GetWildGoldBonus(false, true);
            _wildGoldBossBonus = skills.GetWildGoldBonus(true, true);
        }
        _clickFlags = 0;
    }

    /// <summary>The clan's damage counts here, not the heroes'.</summary>
    private void ClickRaidMonster(MonsterModel monster, double clicks)
    {
        var fight = currentZone.fightModel;
        var damage = fight.isTestFight ? 0.3 * monster.curMaxLife
            : monster.isTitan ? Controllers.guildController.GetTitanDamage()
            : Controllers.guildController.GetNewImmortalClickDamageForRaid(fight);
        fight.totalClicks += clicks;
        fight.damageDone = fight.totalClicks * damage;
        Controllers.monsterController.ApplyClickDamage(monster, currentZone, damage * clicks);
        ShowHit(monster, damage, false);
    }

    private void ClickMinigameTarget(double clicks)
    {
        for (int click = 0; click < clicks; click++)
            Controllers.minigameLootController.Click();
        PlayHit();
    }

    private void ClickMonster(MonsterModel monster, double clicks)
    {
        // One click is critical or not; of many the expected share is.
        bool isCritical = Rnd.ToBoolean(_critChance);
        double criticalClicks = clicks == 1 ? (isCritical ? 1 : 0) : clicks * _critChance;

        var normalDamage = _normalClickDamage;
        var criticalDamage = _critClickDamage;
        if (Controllers.userDataController.CanInstaClickKill())
            normalDamage = criticalDamage = monster.curLife;

        Controllers.comboer.IncrementClick(ServerTimeKeeper.instance.timestamp, clicks);
        PayWildGold(monster, clicks);
        var damage = normalDamage * (clicks - criticalClicks) + criticalDamage * criticalClicks;
        Controllers.monsterController.ApplyClickDamage(monster, currentZone, damage);
        CountClicks((long)clicks, (long)criticalClicks);
        ShowHit(monster, isCritical ? criticalDamage : normalDamage, isCritical);
    }

    private void PayWildGold(MonsterModel monster, double clicks)
    {
        var share = monster.isBoss ? _wildGoldBossBonus : _wildGoldMonsterBonus;
        // The monster of a special fight stays for a moment after it, and holds the gold of its own level.
        if (share <= 0 || Controllers.monsterController.IsSpecialMonster(monster) || Controllers.clickCounter.IsIdle())
            return;
        var gold = (share * Controllers.userDataController.GetMonsterReward(monster)).Ceiling();
        if (clicks > 1)
            Controllers.goldController.AddGold(gold * (clicks - 1));
        Controllers.goldController.SpawnGoldCoinToCollect(gold);
    }

    private static void CountClicks(long clicks, long criticalClicks)
    {
        var counter = Controllers.clickCounter;
        var player = Controllers.userDataController;
        counter.UpdateCritsPerSecond(criticalClicks);
        player.UpdateMostClicksPerSecond(counter.GetClicksPerSecond());
        player.UpdateMostCritsPerSecond(counter.GetCritsPerSecond());
        player.AddClicks(clicks);
        player.AddCritClicks(criticalClicks);
        Controllers.achievementsController.CheckAchievements(AchievementFlags.CLICKS | AchievementFlags.CRITS);
    }

    /// <summary>A dead monster shows its death instead.</summary>
    private void ShowHit(MonsterModel monster, BigNumber damage, bool isCritical)
    {
        if (monster.curLife <= 0)
            return;
        bool isSeen = _state == GameState.Normal && !SettingsController.IsGameLogicInBackgroundMode();
        if (isSeen && Controllers.settingsController.IsFloatingDamageTextEnabled())
            MonsterEvents.ShowMonsterDamage(damage, isCritical);
        PlayHit();
    }

    private void PlayHit()
    {
        if (_state != GameState.Normal)
            return;
        AudioEvents.PlaySFX(_hitSounds[Rnd.ToInteger(_hitSounds.Length)]);
        if (Controllers.settingsController.CanShowAnimatedMonsters())
            MonsterEvents.PlayMonsterHit();
    }

    private void OnClickDamageUpdated(BigNumber clickDamage) => _clickFlags |= ClickFlags.UPDATE_CRIT_CLICK_DAMAGE;

    /// <summary>Relics raise the ancients behind both values, and announce it by this event alone.</summary>
    private void OnCritClickDamageChanged() => _clickFlags |= ClickFlags.UPDATE_CRIT_CLICK_DAMAGE | ClickFlags.UPDATE_WILD_GOLD_BONUS;

    private void OnCritChanceChanged() => _clickFlags |= ClickFlags.UPDATE_CRIT_CHANCE;
    private void OnAncientChanged(AncientModel ancient) => _clickFlags = ~0;
    private void OnAncientsRespeced() => _clickFlags = ~0;

    private void OnSkillActivationStatusChanged(SkillData skill, bool isActive)
    {
        if (skill.type == SkillType.WildGold)
            _clickFlags |= ClickFlags.UPDATE_WILD_GOLD_BONUS;
    }
}
