/*
 * Writes a log line when the analytics service reports an event queued, a retry, a sending, a
 * success or a failure. FollowDelivery attaches the handlers once the controllers are up, and
 * LeaveDelivery detaches them on Stop. Both are called only if the service is there at that
 * moment.
 */
using Logic.Core;
using TallowmereSdk;

namespace Client.Services;

/// <summary>The log tells whether events arrive at the server. What they say stays out of it.</summary>
public static partial class AnalyticsHandler
{
    private static void FollowDelivery(TallowmereAnalyticsService service)
    {
        service.EventQueued += Analytics_EventQueued;
        service.RetryScheduled += Analytics_RetryScheduled;
        service.AnalyticsFailed += Analytics_AnalyticsFailed;
        service.AnalyticsSending += Analytics_AnalyticsSending;
        service.AnalyticsSent += Analytics_AnalyticsSent;
    }

    private static void LeaveDelivery(TallowmereAnalyticsService service)
    {
        // Takes off the same five methods that FollowDelivery put on. A handler added there needs
        // its line here too, or it would log twice after a new start.
        service.EventQueued -= Analytics_EventQueued;
        service.RetryScheduled -= Analytics_RetryScheduled;
        service.AnalyticsFailed -= Analytics_AnalyticsFailed;
        service.AnalyticsSending -= Analytics_AnalyticsSending;
        service.AnalyticsSent -= Analytics_AnalyticsSent;
    }

    private static void Analytics_EventQueued(object? sender, EventQueuedEventArgs e) => Log.Write("Event queued");
    private static void Analytics_RetryScheduled(object? sender, RetryScheduledEventArgs e) => Log.Write("Retry scheduled");
    private static void Analytics_AnalyticsSending(object? sender, AnalyticsSendingEventArgs e) => Log.Write("Analytics sending");
    private static void Analytics_AnalyticsSent(object? sender, AnalyticsSentEventArgs e) => Log.Write("Analytics sent");

    /// <summary>
    /// A failure gives two entries: a readable line with the message, then the exception itself.
    /// </summary>
    private static void Analytics_AnalyticsFailed(object? sender, AnalyticsFailedEventArgs e)
    {
        Log.WriteError("Analytics failed. Reason: " + e.Exception.Message);
        Log.WriteError(e.Exception);
    }
}
