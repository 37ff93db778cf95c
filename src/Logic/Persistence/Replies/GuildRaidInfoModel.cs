/*
 * Wraps one raid model, which exists from the start and so needs no null check on a new object.
 */
namespace Logic.Persistence;

public sealed class GuildRaidInfoModel : Model
{
    [Saved] public GuildRaidModel raid = new();
}
