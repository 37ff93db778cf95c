namespace Client.Ui;

/// <summary>
/// The half second, or longer, in which something new takes no press, because the player may still mean what was there before.
/// Of a frame that stalled little counts: nobody has seen anything in it, but clicked on.
/// </summary>
struct Rest
{
    private const float LongestFrame = 0.05f;

    /// <summary>The frame in which the rest begins counts, too.</summary>
    private const float Seconds = 0.5f + LongestFrame;

    /// <summary>Whoever lets a machine click may be asleep, and the game has to go on.</summary>
    private const float LongestSeconds = 3;

    /// <summary>Who clicks in a fight makes no longer pause.</summary>
    private const float LongestPause = 0.4f;

    private float _left, _lasted, _clicked;

    /// <param name="sinceClick">After a click right before it the rest lasts as long as others follow without a pause.</param>
    public static Rest Begin(double sinceClick = double.PositiveInfinity) => new() { _left = Seconds, _clicked = (float)-sinceClick };

    public readonly bool IsOver => _left <= 0;

    /// <summary>From 0 to 1.</summary>
    public readonly float Progress => 1 - _left / Seconds;

    /// <summary>Whoever still clicks as fast as in a fight hasn't seen it yet. After a pause the clicks mean it.</summary>
    public void Prolong()
    {
        if (_lasted >= LongestSeconds || _lasted - _clicked > LongestPause)
            return;
        _clicked = _lasted;
        _left = Math.Max(_left, LongestPause);
    }

    public void Pass(float seconds)
    {
        float passed = Math.Min(seconds, LongestFrame);
        _lasted += passed;
        _left = Math.Max(0, _left - passed);
    }
}
