/*
 * Tells listeners which events failed, why, and how long the attempt took.
 */
namespace TallowmereSdk;

public class AnalyticsFailedEventArgs(IReadOnlyList<Event> events, Exception exception, TimeSpan duration) : AnalyticsSendingEventArgs(events)
{
    public Exception Exception => exception;
    public TimeSpan Duration => duration;
}
