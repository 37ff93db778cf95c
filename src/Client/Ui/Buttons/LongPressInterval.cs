namespace Client.Ui;

/// <summary>How fast a held button repeats once it has been held for a while; both in seconds.</summary>
public sealed class LongPressInterval(float interval, float totalDelayBeforeActivation)
{
    public float interval { get; } = interval;
    public float totalDelayBeforeActivation { get; } = totalDelayBeforeActivation;
}
