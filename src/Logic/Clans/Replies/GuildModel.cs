/*
 * Carries a clan's joining rule, raid levels and members. GuildInfoModel holds null instead for a
 * player without one.
 */
using Logic.Core;

namespace Logic.Clans;

public sealed class GuildModel : Model
{
    [Saved] public bool autoJoin;
    [Saved] public bool newRaidLocked;
    [Saved] public long currentRaidLevel;
    [Saved] public long currentNewRaidLevel;
    [Saved] public string? name;
    [Saved] public string? guildMasterUid;
    [Saved] public Dictionary<string, string> memberUids = [];
}
