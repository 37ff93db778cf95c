namespace Client.Ui;

/// <summary>
/// The half second in which something new takes no press, because the player may still mean what was there before.
/// Of a frame that stalled little counts: nobody has seen anything in it, but clicked on.
/// </summary>
struct Rest
{
    private const float LongestFrame = 0.05f;

    /// <summary>The frame in which the rest begins counts, too.</summary>
    private const float Seconds = 0.5f + LongestFrame;

    private float _left;

    public static Rest Begin() => new() { _left = Seconds };

    public readonly bool IsOver => _left <= 0;

    /// <summary>From 0 to 1.</summary>
    public readonly float Progress => 1 - _left / Seconds;

    public void Pass(float seconds) => _left = Math.Max(0, _left - Math.Min(seconds, LongestFrame));
}
