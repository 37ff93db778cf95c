using Logic.Core;
using Logic.Machine;

namespace Logic.Gameplay;

/// <summary>
/// Takes in the clicks on the monster, whoever makes them, and keeps them until the next logic step.
/// Clicks also decide whether the player is idle.
/// </summary>
public sealed class ClickCounter : BaseController
{
    public const int USER_CLICK = 0;
    public const int CLICKSTORM_CLICK = 1;
    public const int AUTOZARARID_CLICK = 2;

    private const int ClickstormClicksPerSecond = 20;
    private const int ClicksPerSecond = 40;

    /// <summary>So many clicks of the player count in a second, however fast the autoclickers are.</summary>
    private const int UserClicksPerSecond = 10;

    private const long MSUntilIdle = 60_000;
    private const long MSUntilClickIsIgnored = 300_000;

    // The last clicks outlive an ascension.
    private static long _lastClickTime;
    private static long _lastClickTimeIgnoreIdle;

    // Counted in the current second.
    private float _curTime;
    private double _userClicksPerSecond;
    private double _clickstormClicksPerSecond;
    private double _autoclickerClicksPerSecond;
    private double _clicksPerSecond;
    private double _critsPerSecond;

    private double _clicksSinceLastUpdate;

    static ClickCounter() => FreshProcess.OnReset(ForgetLastClicks);

    /// <summary>Whoever begins another game is idle.</summary>
    internal static void ForgetLastClicks() => _lastClickTime = _lastClickTimeIgnoreIdle = 0;

    public bool AddUserClick(ZoneModel zone, double numTimes) => Click(zone, USER_CLICK, numTimes);
    public bool AddAutoclick(ZoneModel zone, double numTimes) => Click(zone, AUTOZARARID_CLICK, numTimes);

    /// <returns>Whether the clicks count.</returns>
    public bool Click(ZoneModel zone, int source, double numTimes)
    {
        bool isOver = zone.frozen && zone.isRaidZone;
        if (numTimes < 1 || isOver || !HasRoomFor(source))
            return false;

        BreakIdle();
        _clicksSinceLastUpdate += numTimes;
        _clicksPerSecond += numTimes;
        switch (source)
        {
            case USER_CLICK:
                _userClicksPerSecond += numTimes;
                MonsterClickEvents.UserClick();
                break;
            case CLICKSTORM_CLICK:
                _clickstormClicksPerSecond += numTimes;
                MonsterClickEvents.ClickeStormClick();
                break;
            case AUTOZARARID_CLICK:
                _autoclickerClicksPerSecond += numTimes;
                MonsterClickEvents.AutoZararidClick();
                break;
        }
        return true;
    }

    private bool HasRoomFor(int source) => source switch
    {
        AUTOZARARID_CLICK => true,
        CLICKSTORM_CLICK => _clickstormClicksPerSecond <= ClickstormClicksPerSecond,
        _ => _clicksPerSecond <= ClicksPerSecond || _userClicksPerSecond <= UserClicksPerSecond,
    };

    public void Update(float deltaSeconds)
    {
        _curTime += deltaSeconds;
        if (_curTime < 1)
            return;
        _curTime = 0;
        _userClicksPerSecond = _clickstormClicksPerSecond = _autoclickerClicksPerSecond = 0;
        _clicksPerSecond = _critsPerSecond = 0;
    }

    /// <summary>Hands over the clicks that have not landed yet.</summary>
    public double ConsumeUpdateClicks()
    {
        double clicks = _clicksSinceLastUpdate;
        _clicksSinceLastUpdate = 0;
        return clicks;
    }

    public void UpdateCritsPerSecond(long critsToAdd) => _critsPerSecond += critsToAdd;

    public bool IsIdle() => _lastClickTime + MSUntilIdle < ServerTimeKeeper.instance.timestamp;

    public void BreakIdle()
    {
        if (!IsIdleClickIgnore())
            _lastClickTime = ServerTimeKeeper.instance.timestamp;
        _lastClickTimeIgnoreIdle = ServerTimeKeeper.instance.timestamp;
    }

    /// <summary>With an ancient that rewards being idle, a single click after a long rest does not end the idle state.</summary>
    public bool IsIdleClickIgnore()
    {
        bool hasRested = ServerTimeKeeper.instance.timestamp - _lastClickTimeIgnoreIdle >= MSUntilClickIsIgnored;
        return hasRested && IsIdlenessRewarded();
    }

    /// <summary>The player has an ancient that rewards being idle.</summary>
    internal static bool IsIdlenessRewarded()
    {
        var ancients = Controllers.ancientsController;
        return ancients.GetIdleDpsPercent() > 0
            || ancients.GetIdleGoldPercent() > 0
            || ancients.GetIdleUnassignedAutoclickerBonusPercent() > 0;
    }

    public double GetClicksPerSecond() => _clicksPerSecond;
    public double GetUserClicksPerSecond() => _userClicksPerSecond;
    public double GetClickstormClicksPerSecond() => _clickstormClicksPerSecond;
    public double GetAutoclickerClicksPerSecond() => _autoclickerClicksPerSecond;
    public double GetClicksSinceLastUpdate() => _clicksSinceLastUpdate;
    public double GetCritsPerSecond() => _critsPerSecond;

    public long GetLastClickTime() => _lastClickTime;
    public void SetlastClickTime(long time) => _lastClickTime = time;
    public long GetLastClickTimeIgnoreIdle() => _lastClickTimeIgnoreIdle;
    public void SetlastClickTimeIgnoreIdle(long time) => _lastClickTimeIgnoreIdle = time;
}
