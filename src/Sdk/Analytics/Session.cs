using System.Text.Json.Serialization;

namespace TallowmereSdk;

/// <summary>One stretch of play, the device it happens on, and what has happened but was not sent yet.</summary>
public class Session
{
    private readonly List<Event> _pendingEvents = [];

    public event EventHandler? EventPushed;

    public Guid Id { get; init; } = GuidV7.Generate();

    /// <summary>Oldest first.</summary>
    [JsonIgnore] public IReadOnlyList<Event> PendingEvents => _pendingEvents;

    [JsonIgnore] public bool IsDataCollected { get; set; }

    public long? UserId { get; set; }
    public string? OsName { get; set; }
    public string? OsVersion { get; set; }
    public string? DeviceModel { get; set; }
    public DeviceType? DeviceType { get; set; }
    public string? DeviceManufacturer { get; set; }
    public string? DeviceLocale { get; set; }
    public string? GameLocale { get; set; }

    /// <summary>Like "+05:30".</summary>
    public string? DeviceTimezone { get; set; }

    public int? DeviceRamMb { get; set; }
    public int? DeviceCpuCores { get; set; }
    public int? DeviceCpuMhz { get; set; }
    public int? DeviceVramMb { get; set; }
    public string? DeviceGpuName { get; set; }
    public GraphicsApi? GameGraphicsApi { get; set; }
    public int? ScreenWidth { get; set; }
    public int? ScreenHeight { get; set; }
    public int? ScreenDpi { get; set; }
    public int? ScreenCount { get; set; }
    public ConnectionType? ConnectionType { get; set; }
    public string? DeviceGaid { get; set; }
    public string? DeviceIdfa { get; set; }
    public string? DeviceIdfv { get; set; }
    public string? DeviceAndroidId { get; set; }
    public string? SteamId { get; set; }

    public Event PushEvent(string name, IReadOnlyDictionary<string, object?>? properties)
    {
        var item = new Event(this, name, Tallowmere.Clock.GetUtcNow().UtcDateTime, properties);
        _pendingEvents.Add(item);
        EventPushed?.Invoke(this, EventArgs.Empty);
        return item;
    }

    /// <summary>
    /// Failed events happened before everything that has been queued meanwhile, so they go back to the front.
    /// </summary>
    public void ReturnFailedEventsToQueue(IEnumerable<Event> events) => _pendingEvents.InsertRange(0, events);

    /// <summary>Takes all events out of the queue, in portions for one request each.</summary>
    public List<FlushBatch> CreateBatches(int maxEventsPerRequest)
    {
        List<FlushBatch> batches = [.. _pendingEvents.Chunk(maxEventsPerRequest).Select(events => new FlushBatch(events))];
        _pendingEvents.Clear();
        return batches;
    }
}
