/*
 * Empties the queues of the given sessions into batches and posts them in order, raising events
 * around each request. A batch that should be retried ends the run, and it returns to its session
 * together with all batches not yet tried. Heartbeats take the same route to the server, but with
 * no events and without raising any.
 */
using System.Diagnostics;

namespace TallowmereSdk;

/// <summary>Sends the events of sessions, one request after the other.</summary>
internal sealed class FlushingService(string url, int maxEventsPerRequest)
{
    public event EventHandler<AnalyticsSendingEventArgs>? EventsSending;
    public event EventHandler<AnalyticsSentEventArgs>? EventsSent;
    public event EventHandler<AnalyticsFailedEventArgs>? EventsFailed;

    /// <summary>Sends until the server can't be reached. What was not sent is back in its session afterwards.</summary>
    public async Task<IReadOnlyList<FlushBatch>> FlushAsync(IReadOnlyList<Session> sessions)
    {
        // This clears the sessions' queues, so from here on the batches hold the events. With 45
        // events and a limit of 20, a session gives batches of 20, 20 and 5.
        List<FlushBatch> batches = [.. sessions.SelectMany(session => session.CreateBatches(maxEventsPerRequest))];
        foreach (var batch in batches)
        {
            await SendBatchAsync(batch);
            // Later batches would likely meet the same trouble, and sending them first would break
            // the order. A batch marked to be skipped does not stop the loop.
            if (batch.ShouldRetry)
                break;
        }
        if (batches.Any(batch => batch.ShouldRetry))
            ReturnUnsent(batches);
        return batches;
    }

    /// <summary>
    /// Reports failure by its result instead of throwing; there are no events to give back.
    /// </summary>
    public async Task<bool> SendHeartbeatAsync(Session session)
    {
        try
        {
            await SendCoreAsync(session, []);
            return true;
        }
        catch (Exception failure)
        {
            Tallowmere.Log($"Failed to send analytics heartbeat: {failure}");
            return false;
        }
    }

    private static void ReturnUnsent(List<FlushBatch> batches)
    {
        // Batches behind the one that stopped the run were never tried, and must be marked or
        // their events would be lost.
        foreach (var batch in batches)
            if (batch.Status == BatchStatus.Pending)
                batch.MarkAsFailedAndRetry();
        // Returned in one go per session, because each return inserts at the front: batch by
        // batch, the later events would land before the earlier ones.
        foreach (var unsent in batches.Where(batch => batch.ShouldRetry).GroupBy(batch => batch.Session))
            unsent.Key.ReturnFailedEventsToQueue(unsent.SelectMany(batch => batch.Events));
    }

    private async Task SendBatchAsync(FlushBatch batch)
    {
        // Nothing is sent and no event is raised here, but the batch is kept for a later flush.
        if (!batch.Session.IsDataCollected || !Tallowmere.IsOnline)
        {
            batch.MarkAsFailedAndRetry();
            return;
        }

        EventsSending?.Invoke(this, new(batch.Events));
        var watch = Stopwatch.StartNew();
        try
        {
            var response = await SendCoreAsync(batch.Session, batch.Events);
            EventsSent?.Invoke(this, new(batch.Events, response));
            batch.MarkAsSent();
        }
        catch (Exception failure)
        {
            // Network failures are not logged here; listeners learn of them through EventsFailed.
            if (failure is not TallowmereNetworkException)
                Tallowmere.Log(failure.ToString());
            // Only a network failure that rules out a retry drops the events. Any other exception
            // keeps them.
            if (failure is TallowmereNetworkException { ShouldRetry: false })
                batch.MarkAsFailedAndSkip();
            else
                batch.MarkAsFailedAndRetry();
            EventsFailed?.Invoke(this, new(batch.Events, failure, watch.Elapsed));
        }
    }

    private Task<TallowmereResponse> SendCoreAsync(Session session, IReadOnlyList<Event> events) =>
        TallowmereHttpClient.SendJsonAsync("POST", url, new EventBatch(Tallowmere.Clock.GetUtcNow(), events, session));
}
