/*
 * Couples a portion of events with the outcome of sending it. FlushingService marks it once it is
 * tried, and then reads ShouldRetry to decide whether the events go back to their session.
 */
namespace TallowmereSdk;

/// <summary>Events of one session that travel in one request.</summary>
public class FlushBatch
{
    public FlushBatch(IReadOnlyList<Event> events)
    {
        // Session reads the first event, so an empty batch could not name its session.
        if (events.Count == 0)
            throw new ArgumentException("The events list cannot be empty.", nameof(events));
        // Compared by reference: two Session objects with the same Id count as different.
        if (events.Any(item => item.Session != events[0].Session))
            throw new ArgumentException("All events must belong to the same session.", nameof(events));
        Events = events;
    }

    public Session Session => Events[0].Session;
    public IReadOnlyList<Event> Events { get; }
    public BatchStatus Status { get; private set; }
    public bool ShouldRetry { get; private set; }

    public void MarkAsSent() => (Status, ShouldRetry) = (BatchStatus.Sent, false);
    public void MarkAsFailedAndRetry() => (Status, ShouldRetry) = (BatchStatus.Failed, true);
    public void MarkAsFailedAndSkip() => (Status, ShouldRetry) = (BatchStatus.Failed, false);
}
