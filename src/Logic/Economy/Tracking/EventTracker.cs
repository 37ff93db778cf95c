using System.Globalization;
using Logic.Core;
using Logic.Gameplay;
using Logic.Machine;
using Logic.Saves;

namespace Logic.Economy;

/// <summary>
/// Turns moments of play into named milestones. They wait here until a service fetches them. Most are told once for each
/// save, because after every start the save itself says what is past.
/// </summary>
public sealed partial class EventTracker
{
    private readonly List<EventEntry> _entries = [];

    public EventTracker()
    {
        SubscribeToMilestones();
        CountUniqueDays();
        Controllers.AddInitListener(OnControllersInitialized, true);
    }

    private static UserDataModel Save => Controllers.userDataController.GetUserDataModel();
    private static long Now => ServerTimeKeeper.instance.timestamp;

    /// <summary>The attribution service hears of purchases by itself.</summary>
    public static bool DoesExternalAPIHandleReportingPurchases() => true;

    /// <summary>The attribution service hears by itself what advertisements earn.</summary>
    public static bool DoesExternalAPILogAdRevenue() => true;

    public int numEventsEntries => _entries.Count;

    /// <summary>The oldest first.</summary>
    public EventEntry[] GetEventEntries() => [.. _entries];

    public void ClearEventEntries() => _entries.Clear();

    public void LogEvent(string? eventName, Dictionary<string, string>? values)
    {
        if (!string.IsNullOrEmpty(eventName))
            _entries.Add(new(eventName, values));
    }

    private void Report(string milestone) => LogEvent(milestone, null);

    private void ReportOnce(ref bool isPast, string milestone)
    {
        if (isPast)
            return;
        isPast = true;
        Report(milestone);
    }

    /// <summary>Reports a count if it is one of the round ones.</summary>
    private void ReportCount(string milestone, double count, params ReadOnlySpan<double> counts)
    {
        if (counts.Contains(count))
            Report(milestone + count.ToString(CultureInfo.InvariantCulture));
    }

    private void ReportAmount(string milestone, double dollars) =>
        LogEvent(milestone, new() { ["amount"] = dollars.ToString("0.00", CultureInfo.InvariantCulture) });

    private void ReportError(string milestone, string source, string error) =>
        LogEvent(milestone, new() { ["source"] = source, ["error"] = error });

    /// <summary>Days change at noon, UTC.</summary>
    private void CountUniqueDays()
    {
        var save = Save;
        if (save.lastUniqueDayPlayed <= 0)
        {
            save.numUniqueDaysPlayed = 1;
            save.lastUniqueDayPlayed = save.creationTimestamp;
        }
        else if (GetDay(save.lastUniqueDayPlayed) < GetDay(Now))
        {
            save.lastUniqueDayPlayed = Now;
            save.numUniqueDaysPlayed++;
            ReportCount("playedDay", save.numUniqueDaysPlayed, 2, 3, 5, 7);
        }
        if (TimeFormatter.MSToDays(Now - save.creationTimestamp) >= 7)
            ReportOnce(ref save.returnedAfterSevenDays, "returnedAfter7Days");
    }

    private static float GetDay(long timestamp) => MathF.Round(TimeFormatter.MSToDays(timestamp));

    /// <summary>The device's worth, asked of the offers server.</summary>
    public void RecordDeviceValue()
    {
        if (!Controllers.userDataController.HasAcceptedPrivacyPolicy())
            return;
        var loader = new DataLoader();
        Dictionary<string, string?> parameters = new() { ["device"] = StringFuncs.SerializeJson(Platform.GetDeviceInfo()) };
        loader.Load(
            URLs.GET_DEVICE_VALUE_URL,
            () => SubmitDeviceValue(loader.ResponseToModel<DeviceValueServerResponseModel>()?.data.value ?? 0),
            null,
            parameters,
            "GET",
            0);
    }

    public void SubmitDeviceValue(double value)
    {
        string milestone = value switch
        {
            > 400 => "highValueDevice",
            > 200 => "midDeviceValue",
            _ => "lowDeviceValue",
        };
        LogEvent(milestone, new() { ["value"] = value.ToString(CultureInfo.InvariantCulture) });
    }
}
