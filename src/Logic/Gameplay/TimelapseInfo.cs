using Logic.Core;

namespace Logic.Gameplay;

/// <summary>What a span of time that nobody played has brought.</summary>
public sealed class TimelapseInfo
{
    public TimelapseType type;

    /// <summary>The zone reached, not yet finished.</summary>
    public int currentZone;

    public int zonesBeaten;
    public int startingZone;
    public int monstersKilledInCurrentZone;
    public bool didPlayerProgress;
    public BigNumber goldGained;
    public BigNumber soulsGained;
    public BigNumber secondsOfProgression;
}
