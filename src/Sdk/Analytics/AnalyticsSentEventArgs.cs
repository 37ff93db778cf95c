/*
 * Pairs the sent events with the server's response, which also supplies the duration.
 */
namespace TallowmereSdk;

public class AnalyticsSentEventArgs(IReadOnlyList<Event> events, TallowmereResponse response) : AnalyticsSendingEventArgs(events)
{
    public TallowmereResponse Response => response;
    public TimeSpan Duration => response.Duration;
}
