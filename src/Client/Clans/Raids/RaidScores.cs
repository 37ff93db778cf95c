using Logic.Core;
using Logic.Gameplay;

namespace Client.Clans;

/// <summary>What the members did in a raid, the most first.</summary>
static class RaidScores
{
    private static readonly Comparer<BigNumber> _bySize = Comparer<BigNumber>.Create((a, b) => a > b ? 1 : a < b ? -1 : 0);

    /// <param name="scores">Texts of numbers by the members' ids.</param>
    /// <param name="addEntry">Makes the next row.</param>
    /// <param name="marksPlayer">Shows the player's own row on another ground.</param>
    /// <returns>All damage together.</returns>
    public static BigNumber Show(Dictionary<string, string> scores, Func<RaidDamageEntryController> addEntry, bool marksPlayer = false)
    {
        BigNumber total = 0;
        string player = Controllers.userDataController.GetUniqueId();
        foreach (var (uid, damage) in scores.Select(score => (score.Key, new BigNumber(score.Value))).OrderByDescending(score => score.Item2, _bySize))
        {
            total += damage;
            addEntry().Init(Controllers.guildController.GetGuildMemberNickname(uid), damage, marksPlayer && uid == player);
        }
        return total;
    }
}
