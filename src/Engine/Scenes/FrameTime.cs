namespace Engine.Scenes;

/// <summary>What time it is in this frame. The same for everyone who asks within one frame.</summary>
public sealed class FrameTime
{
    /// <summary>Seconds since the last frame, at the pace of <see cref="Scale"/>.</summary>
    public float Delta { get; private set; }

    /// <summary>Seconds since the last frame on the player's clock.</summary>
    public float UnscaledDelta { get; private set; }

    /// <summary>How fast the game's time runs: 1 as usual, 0 stands still.</summary>
    public float Scale { get; set; } = 1;

    /// <summary>Number of this frame; the first is 1.</summary>
    public int Frame { get; private set; }

    /// <summary>Seconds of game time since the start.</summary>
    public double Now { get; private set; }

    /// <summary>Seconds on the player's clock since the start.</summary>
    public double RealNow { get; private set; }

    internal void Advance(float seconds)
    {
        UnscaledDelta = seconds;
        Delta = seconds * Scale;
        Now += Delta;
        RealNow += seconds;
        Frame++;
    }
}
