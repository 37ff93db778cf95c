/*
 * Keeps title, time and number of each notice in a list that can be read back, and logs the full
 * text at once instead of waiting for its time.
 */
using System.Globalization;
using Logic.Core;

namespace Client.Services;

/// <summary>Writes into the log what a phone would show, and when.</summary>
public sealed class SimulatedNotices : INoticesKit
{
    private readonly List<(string Title, DateTime Time, int Number)> _scheduled = [];

    public IReadOnlyList<(string Title, DateTime Time, int Number)> Scheduled => _scheduled;

    /// <summary>Off: the phone refuses.</summary>
    public bool IsAllowed { get; set; } = true;

    public bool IsThere => true;

    /// <summary>
    /// Only the answer depends on `IsAllowed`; `Schedule` does not look at it.
    /// </summary>
    public bool Initialize(string channel, string name, string description) => IsAllowed;

    public void Schedule(string channel, string title, string text, DateTime time, string icon, int number)
    {
        _scheduled.Add((title, time, number));
        // The invariant culture keeps the date's form the same on each machine.
        Log.Write(string.Create(CultureInfo.InvariantCulture, $"Simulated notice {number} at {time:yyyy-MM-dd HH:mm}: {title} - {text}"));
    }

    public void CancelAll() => _scheduled.Clear();
}
