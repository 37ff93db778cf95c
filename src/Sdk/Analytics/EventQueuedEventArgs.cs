/*
 * Tells listeners of a newly queued event; QueueLength is counted when read, not when raised.
 */
namespace TallowmereSdk;

public class EventQueuedEventArgs(Event item) : EventArgs
{
    public Event Event => item;
    public Session Session => item.Session;
    public int QueueLength => Session.PendingEvents.Count;
}
