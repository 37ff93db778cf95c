/*
 * Declares a click counter: the three numbers that tell who made a click, and the signatures for
 * adding, handing over and reading clicks. Each method throws NotImplementedException as soon as
 * it is called, so no click is counted and no time is kept here. Only the constants can be used
 * without an exception.
 */
using Logic.Persistence;

namespace Logic.Gameplay;

public sealed class ClickCounter : BaseController
{
    /// <summary>
    /// The three sources are compile-time constants: an assembly that uses them holds its own copy
    /// and must be rebuilt when a number changes.
    /// </summary>
    public const int USER_CLICK = 0;
    public const int CLICKSTORM_CLICK = 1;
    public const int AUTOZARARID_CLICK = 2;

    /// <summary>
    /// The source is a plain int, so the compiler also accepts numbers other than the three above.
    /// </summary>
    public bool Click(ZoneModel zone, int source, double numTimes) => throw new NotImplementedException();
    public bool AddUserClick(ZoneModel zone, double numTimes) => throw new NotImplementedException();
    public bool AddAutoclick(ZoneModel zone, double numTimes) => throw new NotImplementedException();
    public void Update(float deltaSeconds) => throw new NotImplementedException();
    public double ConsumeUpdateClicks() => throw new NotImplementedException();
    public void UpdateCritsPerSecond(long critsToAdd) => throw new NotImplementedException();
    public bool IsIdle() => throw new NotImplementedException();
    public void BreakIdle() => throw new NotImplementedException();
    public bool IsIdleClickIgnore() => throw new NotImplementedException();
    public double GetClicksPerSecond() => throw new NotImplementedException();
    public double GetUserClicksPerSecond() => throw new NotImplementedException();
    public double GetClickstormClicksPerSecond() => throw new NotImplementedException();
    public double GetAutoclickerClicksPerSecond() => throw new NotImplementedException();
    public double GetClicksSinceLastUpdate() => throw new NotImplementedException();
    public double GetCritsPerSecond() => throw new NotImplementedException();
    public long GetLastClickTime() => throw new NotImplementedException();
    public void SetlastClickTime(long time) => throw new NotImplementedException();
    public long GetLastClickTimeIgnoreIdle() => throw new NotImplementedException();
    public void SetlastClickTimeIgnoreIdle(long time) => throw new NotImplementedException();
}
