/*
 * Compares a measured time with a wanted one and keeps both as text beside the verdict.
 */
namespace Balance;

/// <summary>How the game should pace itself, and how it does.</summary>
internal sealed record Aim(string What, string Wanted, string Measured, bool IsReached)
{
    /// <summary>
    /// Without a measurement the comparison is false, so the aim is missed. The limit itself still
    /// counts as reached.
    /// </summary>
    public static Aim AtMost(string what, TimeSpan limit, TimeSpan? measured) =>
        new(what, $"at most {Format(limit)}", Format(measured), measured <= limit);

    public static Aim Between(string what, TimeSpan from, TimeSpan to, TimeSpan? measured) =>
        new(what, $"{Format(from)} to {Format(to)}", Format(measured), measured >= from && measured <= to);

    /// <summary>
    /// Days begin at 2, so 36 hours read "36.0 hours".
    /// </summary>
    private static string Format(TimeSpan? time) => time switch
    {
        null => "never",
        { TotalDays: >= 2 } => $"{time.Value.TotalDays:0.0} days",
        { TotalHours: >= 1 } => $"{time.Value.TotalHours:0.0} hours",
        _ => $"{time.Value.TotalMinutes:0.0} minutes",
    };
}
