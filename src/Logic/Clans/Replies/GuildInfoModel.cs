using Logic.Core;

namespace Logic.Clans;

/// <summary>No guild means that the player is in no clan.</summary>
public sealed class GuildInfoModel : Model
{
    [Saved, AllowNull] public GuildModel? guild;
    [Saved] public GuildMemberModel user = new();
    [Saved] public Dictionary<uint, GuildMemberModel> guildMembers = [];
    [Saved] public GuildRaidModel raid = new();
}
