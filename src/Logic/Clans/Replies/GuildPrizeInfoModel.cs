/*
 * Holds two saved maps of finished raids and bonuses, empty at first.
 */
using Logic.Core;

namespace Logic.Clans;

public sealed class GuildPrizeInfoModel : Model
{
    [Saved] public Dictionary<double, long> completedRaids = [];
    [Saved] public Dictionary<double, long> completedBonuses = [];
}
