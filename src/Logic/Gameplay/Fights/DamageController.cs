/*
 * Works out damage per second and per click only when they are asked for. The Recalculate methods
 * merely raise a flag; GetDPS and GetClickDamage compare that flag, and the combo they last used,
 * with the present state and return the kept value if nothing differs. Otherwise they start from
 * the totals in attributes and add the bonuses of skills, ancients and combo. A new value is
 * stored before its event goes out.
 */
using Logic.Core;
using Logic.Machine;

namespace Logic.Gameplay;

/// <summary>
/// The damage that reaches the monster: each second by the heroes, and with each click. Both are kept until something
/// that they depend on changes, and every new value is announced.
/// </summary>
public sealed class DamageController : BaseController
{
    private const long MSBetweenMobileUpdates = 250;

    private BigNumber _dps;
    private bool _updateDPS;
    private bool _idleStatus;
    private bool _comboStatusForDPS;
    private double _dpsClickComboCount;

    private BigNumber _clickDamage;
    private bool _updateClickDamage;
    private double _clickComboCount;
    private long _prevClickDamageTime;

    public override void Init() => RecalculateAllDamage();

    public void RecalculateAllDamage()
    {
        RecalculateDPS();
        RecalculateClickDamage();
    }

    public void RecalculateDPS() => _updateDPS = true;
    public void RecalculateClickDamage() => _updateClickDamage = true;

    public bool IsDPSDamageDirty() => _updateDPS;
    public bool IsClickDamageDirty() => _updateClickDamage;

    public BigNumber GetDPS()
    {
        bool isIdle = Controllers.clickCounter.IsIdle();
        bool isComboing = Controllers.comboer.IsClickComboing();
        double combo = Controllers.comboer.clickCombo;
        // Idleness and combo change with time and clicks without a call to RecalculateDPS, so they
        // are compared here.
        if (!_updateDPS && isIdle == _idleStatus && isComboing == _comboStatusForDPS && combo == _dpsClickComboCount)
            return _dps;

        _idleStatus = isIdle;
        _comboStatusForDPS = isComboing;
        _dpsClickComboCount = combo;
        _dps = Controllers.attributes.GetCurrentAttack();
        // Idleness wins over a combo; the two bonuses are never multiplied together.
        if (isIdle)
            _dps *= GetIdleFactor();
        else if (isComboing)
            _dps *= 1 + Controllers.comboer.GetDpsBonus();
        _updateDPS = false;
        DamageEvents.DPSUpdated(_dps);
        return _dps;
    }

    /// <summary>By how much heroes fight better when they are left alone.</summary>
    internal static BigNumber GetIdleFactor()
    {
        var ancients = Controllers.ancientsController;
        var autoclickers = Controllers.autoClickController;
        var autoclickerPercent = ancients.GetIdleUnassignedAutoclickerBonusPercent()
            * autoclickers.GetUnassignedAutoclickerMultiplier(autoclickers.GetUnassignedAutoclickers());
        // The raises multiply: factors of 2 and 1.5 make 3, not 2.5.
        return ancients.GetIdleDpsPercent().PercentIncreaseToMultiplier() * autoclickerPercent.PercentIncreaseToMultiplier();
    }

    public BigNumber GetClickDamage()
    {
        double combo = Controllers.comboer.clickCombo;
        if (!_updateClickDamage && combo == _clickComboCount)
            return _clickDamage;

        _clickComboCount = combo;
        // A phone may put the work off. The flag then stays up, so a later call tries again even
        // though the combo count is already noted.
        _updateClickDamage = !TryUpdateClickDamage();
        DamageEvents.ClickDamageUpdated(_clickDamage);
        DamageEvents.CritClickDamageChanged();
        return _clickDamage;
    }

    /// <summary>Every click of a combo changes the damage; a phone saves itself most of the work.</summary>
    private bool TryUpdateClickDamage()
    {
        if (Platform.IsMobileDisplay())
        {
            long now = ServerTimeKeeper.instance.timestamp;
            // Up to and including 250 ms after the last calculation the old damage stays.
            if (now - _prevClickDamageTime <= MSBetweenMobileUpdates)
                return false;
            _prevClickDamageTime = now;
        }
        _clickDamage = CalculateClickDamage();
        return true;
    }

    public BigNumber CalculateClickDamage()
    {
        var attributes = Controllers.attributes;
        // A percentage of the heroes' damage: 5 percent of 1,000 adds 50. It comes from
        // GetCurrentAttack, not GetDPS, so the idle factor stays out and the combo is not counted
        // twice.
        var shareOfDps = attributes.GetCurrentAttack() * Controllers.userDataController.GetClickDpsPercent() / 100;
        var damage = (attributes.GetCurrentClickDamage() + shareOfDps)
            * (1 + Controllers.skillsController.GetSkillBonus(SkillType.ClickMultiplier))
            * Controllers.ancientsController.GetClickDamagePercent().PercentIncreaseToMultiplier();
        return Controllers.comboer.IsClickComboing() ? damage * (1 + Controllers.comboer.GetDpsBonus()) : damage;
    }
}
