using Logic.Core;
using Logic.Gameplay;

namespace Client.Clans;

/// <summary>What the members did in a raid.</summary>
static class RaidScores
{
    private static readonly Comparer<BigNumber> _bySize = Comparer<BigNumber>.Create((a, b) => a > b ? 1 : a < b ? -1 : 0);

    /// <param name="scores">Texts of numbers by the members' ids.</param>
    /// <param name="addEntry">Makes the next row.</param>
    /// <param name="isRanking">The most stand first, and the player's own row has another ground.</param>
    /// <returns>All damage together.</returns>
    public static BigNumber Show(Dictionary<string, string> scores, Func<RaidDamageEntryController> addEntry, bool isRanking = false)
    {
        BigNumber total = 0;
        string player = Controllers.userDataController.GetUniqueId();
        var rows = scores.Select(score => (Uid: score.Key, Damage: new BigNumber(score.Value)));
        if (isRanking)
            rows = rows.OrderByDescending(row => row.Damage, _bySize);
        foreach (var (uid, damage) in rows)
        {
            total += damage;
            addEntry().Init(Controllers.guildController.GetGuildMemberNickname(uid), damage, isRanking && uid == player);
        }
        return total;
    }
}
