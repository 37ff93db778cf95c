/*
 * Saves two separate maps from a number to a long, for raids and for bonuses.
 */
namespace Logic.Persistence;

public sealed class GuildPrizeInfoModel : Model
{
    [Saved] public Dictionary<double, long> completedRaids = [];
    [Saved] public Dictionary<double, long> completedBonuses = [];
}
