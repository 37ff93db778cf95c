/*
 * Queues events on the current session and sends them in batches in the background. SendEvent puts
 * an event on the session, opening one if there is none, and puts the session on the pending list.
 * Then it either restarts the short wait or, when a request is full, flushes at once. The
 * scheduler's Flushed event also leads to FlushAsync, which sends the waiting sessions or, if
 * there are none, a heartbeat when one is due. The outcome decides whether the next wait is an
 * ordinary one or a retry.
 */
using System.Globalization;

namespace TallowmereSdk;

/// <summary>
/// Gathers what happens in the game and sends it in portions. Nobody waits for that, and nothing is asked of the caller
/// but a name.
/// </summary>
public class TallowmereAnalyticsService : IDisposable
{
    private readonly int _maxEventsPerRequest;
    private readonly PendingSessionsList _pendingSessions;
    private readonly FlushScheduler _scheduler;
    private readonly FlushingService _flushingService;
    private readonly IDataCollector _dataCollector;
    private readonly CollectionContext _collectionContext;
    /// <summary>
    /// True from the start of a flush to its end, so that a second flush returns instead of sending
    /// alongside the first.
    /// </summary>
    private bool _isSending;
    private bool _isDisposed;

    /// <summary>
    /// Needs config.Analytics to be set. The fields are filled before OpenSession, because that
    /// already sends an event through them: with _maxEventsPerRequest still 0, its first event
    /// would count as a full request.
    /// </summary>
    internal TallowmereAnalyticsService(TallowmereConfig config, IStorageDriver defaultStorage)
    {
        var analytics = config.Analytics!;
        _maxEventsPerRequest = analytics.MaxEventsPerRequest;
        _collectionContext = new()
        {
            GameLocale = Tallowmere.Locale,
            DeviceGaid = analytics.DeviceGaid,
            DeviceIdfa = analytics.DeviceIdfa,
            DeviceIdfv = analytics.DeviceIdfv,
            DeviceAndroidId = analytics.DeviceAndroidId,
            SteamId = analytics.SteamId?.ToString(CultureInfo.InvariantCulture),
        };
        _dataCollector = analytics.DataCollector ?? new EngineDataCollector(config.Host.Device, config.Host.Clock);
        _pendingSessions = new(analytics.StorageDriver ?? defaultStorage);
        _flushingService = new(config.GetServiceUrl("/v2/events"), _maxEventsPerRequest);
        _scheduler = new(config.Host.Clock, analytics.FlushDebounceInterval, analytics.HeartbeatInterval);
        _scheduler.Flushed += (_, _) => _ = FlushAsync();

        _pendingSessions.Restore();
        OpenSession();
        Tallowmere.LocaleChanged += OnLocaleChanged;
        _scheduler.Schedule(true);

        // The very first batch takes longer than a frame to write, so that is done here for nothing.
        _ = Task.Run(() => Json.Write(new EventBatch(default, [new(new(), "", default)], new())));
    }

    public event EventHandler<EventQueuedEventArgs>? EventQueued;
    public event EventHandler<RetryScheduledEventArgs>? RetryScheduled;

    /// <summary>
    /// This event and the two after it keep no handlers here; they pass them on to the flushing
    /// service, which knows when a request starts and how it ends.
    /// </summary>
    public event EventHandler<AnalyticsSendingEventArgs>? AnalyticsSending
    {
        add => _flushingService.EventsSending += value;
        remove => _flushingService.EventsSending -= value;
    }

    public event EventHandler<AnalyticsSentEventArgs>? AnalyticsSent
    {
        add => _flushingService.EventsSent += value;
        remove => _flushingService.EventsSent -= value;
    }

    public event EventHandler<AnalyticsFailedEventArgs>? AnalyticsFailed
    {
        add => _flushingService.EventsFailed += value;
        remove => _flushingService.EventsFailed -= value;
    }

    /// <summary>Null after <see cref="EndSessionAsync"/>, until something happens again.</summary>
    public Session? CurrentSession { get; private set; }

    /// <summary>
    /// With a limit of 10, the ninth pending event only restarts the wait, while the tenth flushes
    /// at once unless an earlier attempt has failed.
    /// </summary>
    public void SendEvent(string name, IReadOnlyDictionary<string, object?>? properties = null)
    {
        var session = CurrentSession ?? OpenSession();
        var item = session.PushEvent(name, properties);
        // Done for each event, since a flush empties the list and the session has to get back in
        // to be sent again.
        _pendingSessions.Add(session);
        EventQueued?.Invoke(this, new(item));

        // Each event begins the short wait anew, also while the server can't be reached. A full request goes at once, or with
        // the next try.
        if (session.PendingEvents.Count < _maxEventsPerRequest)
            _scheduler.Schedule(true);
        else if (_scheduler.FailedAttempts == 0)
            _ = FlushAsync();
    }

    /// <param name="properties">A map, or an object whose properties are meant.</param>
    public void SendEvent(string name, object? properties) => SendEvent(name, PropertiesHelper.GetPropertiesDictionary(properties));

    public void SendEvent(string name, Action<PropertyBagBuilder> fill)
    {
        var builder = new PropertyBagBuilder();
        fill(builder);
        SendEvent(name, builder.Build());
    }

    /// <summary>
    /// Returns at once after Dispose or while another flush runs. Events that arrive during a flush
    /// aren't lost by that: they stay on the session, and ScheduleNext sees them afterwards.
    /// </summary>
    public async Task FlushAsync()
    {
        if (_isDisposed || _isSending)
            return;
        _isSending = true;
        try
        {
            // Saved before the list is emptied, so that the events are still in storage if the
            // program ends during the request.
            _pendingSessions.Save();
            var sessions = _pendingSessions.DequeueAll();
            if (sessions.Count > 0)
                await SendAsync(sessions);
            else if (_scheduler.IsHeartbeatDue && CurrentSession != null)
                await SendHeartbeatAsync(CurrentSession);
            else
                ScheduleNext();
        }
        finally
        {
            // Also reached when sending throws; otherwise the flag would stay set and block later
            // flushes.
            _isSending = false;
        }
    }

    /// <summary>
    /// Clears the schedule twice, because SendEvent and the flush each plan a next run. The session
    /// stays current until the flush is over, so an event sent meanwhile still joins it.
    /// </summary>
    public async Task EndSessionAsync()
    {
        _scheduler.Clear();
        if (CurrentSession == null)
            return;
        SendEvent("session_ended");
        await FlushAsync();
        _scheduler.Clear();
        CurrentSession = null;
    }

    /// <summary>
    /// Sends nothing itself, and FlushAsync does nothing from here on. Await EndSessionAsync first
    /// if the last events should go out.
    /// </summary>
    public void Dispose()
    {
        _isDisposed = true;
        _scheduler.Clear();
        // The event is static and would otherwise keep this object reachable and its handler
        // running.
        Tallowmere.LocaleChanged -= OnLocaleChanged;
    }

    /// <summary>
    /// CurrentSession is assigned before SendEvent is called, which would otherwise find no session
    /// and come back here without end.
    /// </summary>
    private Session OpenSession()
    {
        var session = CurrentSession = new();
        SendEvent("session_started");
        _dataCollector.Collect(session, _collectionContext);
        session.IsDataCollected = true;
        _pendingSessions.Save();
        return session;
    }

    private async Task SendAsync(IReadOnlyList<Session> sessions)
    {
        var batches = await _flushingService.FlushAsync(sessions);
        // Only batches that ask for a retry go back on the list. If one of three does, its session
        // alone is queued again, and the whole round counts as a failed one for the scheduler.
        List<FlushBatch> unsent = [.. batches.Where(batch => batch.ShouldRetry)];
        if (unsent.Count == 0)
        {
            _scheduler.RecordCommunication();
            ScheduleNext();
        }
        else
        {
            foreach (var batch in unsent)
                _pendingSessions.Add(batch.Session);
            _scheduler.ScheduleRetry();
            RetryScheduled?.Invoke(this, new(unsent, _scheduler.RetryTime));
        }
        _pendingSessions.Save();
    }

    /// <summary>
    /// A failed heartbeat carries no events, so nothing is put back on the list and RetryScheduled
    /// isn't raised.
    /// </summary>
    private async Task SendHeartbeatAsync(Session session)
    {
        if (await _flushingService.SendHeartbeatAsync(session))
        {
            _scheduler.RecordCommunication();
            ScheduleNext();
        }
        else
        {
            _scheduler.ScheduleRetry();
        }
    }

    /// <summary>
    /// Without a session the comparison with null gives false, the same as for a session with no
    /// pending events.
    /// </summary>
    private void ScheduleNext() => _scheduler.Schedule(CurrentSession?.PendingEvents.Count > 0);

    private void OnLocaleChanged(object? sender, EventArgs e)
    {
        // Updated before the event is sent, since SendEvent may open a new session whose data is
        // collected from this context.
        _collectionContext.GameLocale = Tallowmere.Locale;
        SendEvent("locale_changed", new Dictionary<string, object?> { ["locale"] = Tallowmere.Locale });
    }
}
