using System.Globalization;
using Logic.Saves;

namespace Logic.Gameplay;

/// <summary>
/// Rewards of the player's account that were claimed and have not been paid yet. The server answers a repeated claim
/// like the first one, so none is lost with an answer, and none is paid twice.
/// </summary>
public sealed partial class UserDataController
{
    private const string OpenClaimsKey = "openClaims";

    public long[] GetOpenClaims() =>
        [.. _userData.settings.GetValueOrDefault(OpenClaimsKey, "").Split(',', StringSplitOptions.RemoveEmptyEntries)
            .Select(id => long.Parse(id, CultureInfo.InvariantCulture))];

    /// <summary>The account that made the claim, which alone can repeat it. Null for a claim of an older build.</summary>
    public string? GetClaimant(long rewardId) => _userData.settings.GetValueOrDefault(GetClaimantKey(rewardId));

    public void OpenClaim(long rewardId, string? claimant)
    {
        SetOpenClaims(GetOpenClaims().Append(rewardId).Distinct());
        if (claimant is not null)
            _userData.settings[GetClaimantKey(rewardId)] = claimant;
    }

    /// <summary>
    /// Gives the open claims to the save that takes this one's place. The server pays them only to the same game.
    /// </summary>
    public void HandOverClaims(UserDataModel successor)
    {
        if (successor.uniqueId != _userData.uniqueId)
            return;
        var player = new UserDataController(successor);
        foreach (long id in GetOpenClaims())
            player.OpenClaim(id, GetClaimant(id));
    }

    /// <summary>False when the claim was closed before: then it is paid already.</summary>
    public bool CloseClaim(long rewardId)
    {
        long[] claims = GetOpenClaims();
        SetOpenClaims(claims.Where(id => id != rewardId));
        _userData.settings.Remove(GetClaimantKey(rewardId));
        return claims.Contains(rewardId);
    }

    private void SetOpenClaims(IEnumerable<long> ids) => _userData.settings[OpenClaimsKey] = string.Join(',', ids);

    /// <summary>Older builds read <see cref="OpenClaimsKey"/> as numbers, so the claimant has a key of its own.</summary>
    private static string GetClaimantKey(long rewardId) => $"{OpenClaimsKey}.{rewardId}";
}
