using System.Text.Json;
using Logic.Core;
using Logic.Machine;

namespace Logic.Clans;

/// <summary>
/// The reports that the clan server has not answered. They outlive the game among the device's preferences, and are sent
/// again until the day of their raid ends.
/// </summary>
internal static class DamageReports
{
    public const string PreferenceKey = "raidReports";

    private static List<DamageReport>? _unanswered;

    static DamageReports() => FreshProcess.OnReset(() => _unanswered = null);

    private static List<DamageReport> Unanswered => _unanswered ??= Read();

    public static IEnumerable<DamageReport> GetUnanswered(long now) => Unanswered.Where(report => now < report.RaidEndDate);

    /// <param name="callback">Hears how the first try went.</param>
    public static void Send(DamageReport report, GuildServerResult? callback)
    {
        Unanswered.Add(report);
        Write();
        report.Try(callback);
    }

    /// <summary>Sends again what is due.</summary>
    /// <param name="isTimeCertain">Whether the clock can be trusted. Otherwise a day that seems to be over may not be.</param>
    public static void Update(long now, bool isTimeCertain)
    {
        if (Unanswered.Count == 0)
            return;
        if (isTimeCertain && Unanswered.RemoveAll(report => now >= report.RaidEndDate) > 0)
            Write();
        foreach (var report in GetUnanswered(now).Where(report => report.IsDue).ToArray())
            report.Try();
    }

    public static void Remove(DamageReport report)
    {
        Unanswered.Remove(report);
        Write();
    }

    /// <summary>Whoever has left a clan, or was thrown out, takes no blow along to the next one.</summary>
    public static void ForgetOtherClans(string? uid, string? clan)
    {
        if (Unanswered.RemoveAll(report => report.Uid == uid && report.Clan is not null && report.Clan != clan) > 0)
            Write();
    }

    private static void Write() => Platform.SetPreference(PreferenceKey, Unanswered.Count == 0 ? "" : JsonSerializer.Serialize(
        Unanswered.Select(report => new Note(report.Target, report.Form, report.RaidEndDate))));

    private static List<DamageReport> Read()
    {
        string notes = Platform.GetPreference(PreferenceKey);
        try
        {
            var read = notes.Length == 0 ? null : JsonSerializer.Deserialize<Note?[]>(notes);
            return [.. from note in read ?? [] where note is { Target: not null, Form: not null } select new DamageReport(note.Target, note.Form, note.RaidEndDate)];
        }
        catch (JsonException failure)
        {
            Log.WriteError($"The notes about raid fights can't be read: {failure.Message}");
            return [];
        }
    }

    private sealed record Note(string Target, Dictionary<string, string?> Form, long RaidEndDate);
}
