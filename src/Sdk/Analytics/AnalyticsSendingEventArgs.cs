/*
 * The list must not be empty, because Session is read from its first event.
 */
namespace TallowmereSdk;

public class AnalyticsSendingEventArgs(IReadOnlyList<Event> events) : EventArgs
{
    public IReadOnlyList<Event> Events => events;
    public Session Session => events[0].Session;
}
