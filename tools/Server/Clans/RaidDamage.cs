using Logic.Core;

namespace Server.Clans;

internal static class RaidDamage
{
    /// <summary>The damage that a game reports. Any amount is believed, as long as it is one.</summary>
    public static BigNumber Read(ClanRequest request)
    {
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
        throw new ClanRefusal("The clan server could not read the damage.");
    }
}
