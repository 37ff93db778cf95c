using Logic.Core;
using Logic.Persistence;
using Logic.Texts;

namespace Logic.Clans;

/// <summary>
/// What a player did to a raid monster, on its way to the clan server. Without an answer it is sent again until the day
/// of the raid ends, always with its first time, by which the server counts it once.
/// </summary>
internal sealed class DamageReport(string target, Dictionary<string, string?> form, long raidEndDate)
{
    private const int TimeoutMS = 20_000;
    private const int PauseMS = 60_000;

    private static readonly List<DamageReport> _unanswered = [];

    private readonly GuildDataLoader _loader = new();
    private GuildServerResult? _callback;
    private bool _isUnderWay;
    private long _triedAt;

    static DamageReport() => FreshProcess.OnReset(_unanswered.Clear);

    public string Target => target;
    public string? Uid => form["uid"];
    public string Damage => form["damageDone"]!;
    public bool IsBonusFight => form.GetValueOrDefault("isBonusFight") == "true";

    public static IEnumerable<DamageReport> GetUnanswered(long now) => _unanswered.Where(report => now < report.RaidEndDate);

    /// <summary>Sends again what is due.</summary>
    public static void Update(long now)
    {
        if (_unanswered.Count == 0)
            return;
        _unanswered.RemoveAll(report => now >= report.RaidEndDate);
        foreach (var report in _unanswered.ToArray())
        {
            if (!report._isUnderWay && now - report._triedAt >= PauseMS)
                report.Try(now);
        }
    }

    /// <param name="callback">Hears how the first try went.</param>
    public void Send(long now, GuildServerResult? callback)
    {
        _callback = callback;
        _unanswered.Add(this);
        Try(now);
    }

    private long RaidEndDate => raidEndDate;

    private void Try(long now)
    {
        _isUnderWay = true;
        _triedAt = now;
        _loader.Load(URLs.GUILD_URL + target, OnAnswer, _ => Finish(false), form, "POST", TimeoutMS);
    }

    private void OnAnswer()
    {
        var answer = _loader.ReadAnswer<ServerResponseModel>();
        string reason = answer?.reason ?? "";
        // Then the server has not looked at it.
        if (answer is null || _loader.hasErrorStatus || reason == STexts.sorry_clans_are_currently_under_maintenance_right_now.GetUntranslatedText())
        {
            Finish(false);
            return;
        }
        _unanswered.Remove(this);
        if (reason.Length > 0)
            GuildEvents.ShowServerResponseError(reason);
        Finish(answer.success);
    }

    private void Finish(bool success)
    {
        _isUnderWay = false;
        if (_callback is null && success)
            GuildEvents.RefreshGuildInfo();
        var callback = _callback;
        _callback = null;
        callback?.Invoke(success);
    }
}
