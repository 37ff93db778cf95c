/*
 * Tells how a clan's name was judged; Unknown is the default value.
 */
namespace Logic.Clans;

public enum ClanNameResults
{
    Unknown,
    Valid,
    Empty,
    TooLong,
}
