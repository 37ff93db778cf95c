/*
 * Sends a player's requests as forms to the clan scripts and turns the answers into records.
 * Everything goes through AskText, which adds the fields that identify the player; Ask parses its
 * text into a model, and Try reduces that to the reason for a refusal.
 */
using Logic.Clans;
using Logic.Core;
using Server.Hosting;

namespace Server.Tests;

/// <summary>A player's way to the clan server. Answers are read into the game's own records.</summary>
public sealed class ClanPlayer(ServerHost server, Player player)
{
    public string Uid => player.Name;
    /// <summary>
    /// Follows from the name, so two objects for one name are the same player to the server unless
    /// a test sets another credential.
    /// </summary>
    public string Credential { get; init; } = "credential of " + player.Name;

    /// <summary>Seconds, as the game names the time of a request.</summary>
    public long Time => server.Clock.Now / 1000;

    public async Task<GuildInfoModel> GetInfo() => (await Ask<GuildInfoResponseModel>("getGuildInfo")).result;

    public async Task<GuildRaidModel> GetImmortal() =>
        (await Ask<GuildServerResponseModel<GuildRaidInfoModel>>("getNewRaid")).result.raid;

    public async Task<GuildRaidModel> GetTitan(string day = "today") =>
        (await Ask<GuildServerResponseModel<GuildRaidInfoModel>>("getRaid", ("day", day))).result.raid;

    /// <summary>
    /// Zeros ask for everything; passing the key of a prize already received as lastRaid leaves
    /// that one out.
    /// </summary>
    public async Task<GuildPrizeInfoModel> GetPrizes(double lastRaid = 0, double lastBonus = 0) =>
        (await Ask<GuildServerResponseModel<GuildPrizeInfoModel>>(
            "getNewRaidRewards", ("lastRaidChecked", lastRaid.ToString()), ("lastBonusChecked", lastBonus.ToString()))).result;

    /// <summary>Null when the request was granted, else the reason why not.</summary>
    public async Task<string?> Try(string script, params (string Name, string Value)[] fields)
    {
        // A refusal without a reason becomes an empty string, since null already means granted.
        var answer = await Ask<ServerResponseModel>(script, fields);
        return answer.success ? null : answer.reason ?? "";
    }

    /// <summary>
    /// Giving the same time and damage again repeats a report, as a game does that never got its
    /// answer.
    /// </summary>
    public Task<string?> Hit(string damage, int level = 1, bool isBonus = false, bool isPaid = false, long? time = null) => Try(
        "sendNewImmortalDamage", ("damageDone", damage), ("level", level.ToString()), ("isBonusFight", isBonus ? "true" : ""),
        ("purchasedFight", isPaid ? "1" : "0"), ("timestamp", (time ?? Time).ToString()));

    /// <summary>
    /// Without reached the titan counts as not beaten, as the level at the end equals the one at
    /// the start.
    /// </summary>
    public Task<string?> HitTitan(string damage, int level = 1, int? reached = null, long? time = null) => Try(
        "sendTitanDamage", ("damageDone", damage), ("levelStarted", level.ToString()),
        ("levelReached", (reached ?? level).ToString()), ("purchasedFight", "0"), ("timestamp", (time ?? Time).ToString()));

    public async Task<string> AskText(string script, params (string Name, string Value)[] fields)
    {
        (string, string)[] auth = [("uid", Uid), ("passwordHash", Credential), ("timestamp", Time.ToString()), ("day", "today")];
        // A field from the caller replaces the standard one of that name, so ("day", "yesterday")
        // goes out alone and not next to "today".
        var own = auth.Where(field => !fields.Any(other => other.Name == field.Item1));
        return (await player.PostForm($"/clans/{script}.php", [.. own, .. fields])).Text;
    }

    private async Task<T> Ask<T>(string script, params (string Name, string Value)[] fields) where T : Model, new() =>
        StringFuncs.ToModel<T>(await AskText(script, fields))!;
}
