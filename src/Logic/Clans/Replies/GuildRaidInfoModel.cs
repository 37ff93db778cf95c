/*
 * Wraps a single saved raid, which starts as a blank GuildRaidModel.
 */
using Logic.Core;

namespace Logic.Clans;

public sealed class GuildRaidInfoModel : Model
{
    [Saved] public GuildRaidModel raid = new();
}
