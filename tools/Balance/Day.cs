namespace Balance;

/// <summary>When the player looks in: four times a day for half an hour, and the game rests in between.</summary>
internal static class Day
{
    public static readonly TimeSpan Session = TimeSpan.FromMinutes(30);

    /// <summary>After each session, the last time for a night.</summary>
    public static readonly TimeSpan[] Away = [Hours(3.5), Hours(3.5), Hours(3.5), Hours(11.5)];

    private static TimeSpan Hours(double hours) => TimeSpan.FromHours(hours);
}
