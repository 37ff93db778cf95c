using Logic.Core;
using Logic.Texts;

namespace Server.Clans;

internal static class RaidDamage
{
    private const int SecondsInDay = 86_400;

    /// <summary>
    /// The damage that a game reports. Any amount is believed, as long as it is one, from today and for the player's clan.
    /// </summary>
    public static BigNumber Read(ClanRequest request)
    {
        // A game repeats its report, with its first time, until it hears an answer.
        long day = request.ReadNumber("timestamp") / SecondsInDay;
        if (day < request.Today)
            throw new ClanRefusal(TTexts.the_day_of_this_raid_is_over);
        // Reports are remembered until their day is over, so there is none from far ahead.
        if (day > request.Today + 1)
            throw new ClanRefusal();
        // Nobody takes a blow along to the next clan. A game that didn't know its player's clan names none.
        if (request.Read("guildName") is { Length: > 0 } clan && clan != Clan.OfMember(request).Name)
            throw new ClanRefusal();
        try
        {
            var damage = new BigNumber(request.Read("damageDone"));
            if (double.IsFinite(damage.numBase) && double.IsFinite(damage.numPower) && damage >= 0)
                return damage;
        }
        catch (FormatException)
        {
            // Refused below, like any other text that is no amount.
        }
        throw new ClanRefusal(TTexts.the_clan_server_could_not_read_the_damage);
    }
}
