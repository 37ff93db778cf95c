/*
 * Carries one member's saved state. GuildInfoModel holds one for the player and a map of them for
 * the clan; the texts stay null until filled.
 */
using Logic.Core;

namespace Logic.Clans;

public sealed class GuildMemberModel : Model
{
    [Saved] public bool isGuildRequest;
    [Saved] public long highestZone;
    [Saved] public long highestScoreEver;
    [Saved] public double lastRewardTimestamp;
    [Saved] public double lastBonusRewardTimestamp;
    [Saved] public uint chosenClass;
    [Saved] public uint classLevel;
    [Saved] public string? uid;
    [Saved] public string? nickname;
    [Saved] public string? guildName;
}
