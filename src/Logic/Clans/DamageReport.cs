using Logic.Core;
using Logic.Gameplay;
using Logic.Machine;
using Logic.Texts;

namespace Logic.Clans;

/// <summary>
/// What a player did to a raid monster, on its way to the clan server. It is always sent with its first time, by which the
/// server counts it once.
/// </summary>
/// <param name="form">The request's form without the player's credential, since it is written down.</param>
internal sealed class DamageReport(string target, Dictionary<string, string?> form, long raidEndDate)
{
    private const int TimeoutMS = 20_000;
    private const int PauseMS = 60_000;

    private readonly GuildDataLoader _loader = new();
    private GuildServerResult? _callback;
    private bool _isUnderWay;
    private long? _triedAt;

    public string Target => target;
    public Dictionary<string, string?> Form => form;
    public long RaidEndDate => raidEndDate;

    public string? Uid => form.GetValueOrDefault("uid");

    /// <summary>The clan that the player fought for. Null when the game did not know it at the end of the fight.</summary>
    public string? Clan => form.GetValueOrDefault("guildName");

    public string Damage => form.GetValueOrDefault("damageDone") ?? "0";
    public bool IsPurchased => form.GetValueOrDefault("purchasedFight") == "1";
    public bool IsBonusFight => form.GetValueOrDefault("isBonusFight") == "true";

    /// <summary>
    /// A minute after the last try at the earliest, and only while the save is played in which the fight was fought.
    /// </summary>
    public bool IsDue =>
        !_isUnderWay
        && Uid == Controllers.userDataController.GetUniqueId()
        && !(Platform.GetMillisecondsSinceAppStarted() - _triedAt < PauseMS);

    /// <param name="callback">Hears how this try went.</param>
    public void Try(GuildServerResult? callback = null)
    {
        _callback = callback;
        _isUnderWay = true;
        _triedAt = Platform.GetMillisecondsSinceAppStarted();
        var signed = new Dictionary<string, string?>(form) { ["passwordHash"] = Controllers.userDataController.GetPasswordHash() };
        _loader.Load(URLs.GUILD_URL + target, OnAnswer, _ => Finish(false), signed, "POST", TimeoutMS);
    }

    private void OnAnswer()
    {
        var answer = _loader.ReadAnswer<ServerResponseModel>();
        string reason = answer?.reason ?? "";
        // The server has not looked at the report.
        if (answer is null || _loader.hasErrorStatus || reason == STexts.sorry_clans_are_currently_under_maintenance_right_now.GetUntranslatedText())
        {
            Finish(false);
            return;
        }
        DamageReports.Remove(this);
        if (answer.success)
            Controllers.guildController.PayForFight(this);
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
