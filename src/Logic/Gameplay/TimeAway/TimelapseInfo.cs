using Logic.Core;

namespace Logic.Gameplay;

/// <summary>What the heroes did while the game was away.</summary>
public sealed class TimelapseInfo
{
    public TimelapseType type;

    /// <summary>How long the heroes had.</summary>
    public float hours;

    /// <summary>The zone where the time ran out; it is not finished.</summary>
    public int currentZone;

    public int zonesBeaten;
    public int startingZone;

    /// <summary>Only for the return from a pause.</summary>
    public int monstersKilledInCurrentZone;

    public bool didPlayerProgress;
    public BigNumber goldGained;
    public BigNumber soulsGained;

    /// <summary>Only for the forecast of the next boss that is too strong.</summary>
    public BigNumber secondsOfProgression;
}
