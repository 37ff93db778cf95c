/*
 * Keeps promotion state in the player's save through plain reads and writes that raise no event.
 * Both site visits and SetLastPromoSeen write lastPromoSeen, so whichever runs last decides its
 * value. Only SetLastPromoSeen stamps the time along with it.
 */
namespace Logic.Gameplay;

/// <summary>Which promotions, sales and gifts the player has had.</summary>
public sealed partial class UserDataController
{
    public uint GetPlimsyCoins() => _userData.persistentVars.plimsyCoins;
    public uint GetHalloweenSalesBuys() => _userData.persistentVars.halloweenSaleBuys;
    public uint GetChristmasSalesBuys() => _userData.persistentVars.christmasSaleBuys;

    public uint GetLastPromoSeen() => _userData.lastPromoSeen;

    /// <summary>
    /// Overwrites the timestamp with Now, so a caller that wants another time must call
    /// SetLastPromoTimestamp afterwards.
    /// </summary>
    public void SetLastPromoSeen(uint lastPromoSeen)
    {
        _userData.lastPromoSeen = lastPromoSeen;
        _userData.lastPromoTimestamp = Now;
    }

    public long GetLastPromoTimestamp() => _userData.lastPromoTimestamp;
    public void SetLastPromoTimestamp(long timestamp) => _userData.lastPromoTimestamp = timestamp;

    // The two sister games take turns: after a visit to one the other is promoted.

    public bool HasViewedGrubhollowSite() => _userData.hasViewedGrubhollowSite;

    /// <summary>
    /// Leaves 1 in lastPromoSeen, where a visit to the other site leaves 0. The timestamp stays as
    /// it was.
    /// </summary>
    public void MarkGrubhollowSiteViewed()
    {
        _userData.hasViewedGrubhollowSite = true;
        _userData.lastPromoSeen = 1;
    }

    public bool HasViewedRivenholdSite() => _userData.hasViewedRivenholdSite;

    public void MarkRivenholdSiteViewed()
    {
        _userData.hasViewedRivenholdSite = true;
        _userData.lastPromoSeen = 0;
    }

    public bool HasReceivedComeBackRubies() => _userData.cbr;
    public void MarkComeBackRubiesReceived() => _userData.cbr = true;

    /// <summary>
    /// A missing date reads as an empty string, so callers needn't check for null.
    /// </summary>
    public string GetLastPromoClickableClaimedYmd() => _userData.lastPromoClickableClaimedYmd ?? "";
    public void SetLastPromoClickableClaimedYmd(string ymd) => _userData.lastPromoClickableClaimedYmd = ymd;

    public long GetLastPurchaseTime() => _userData.lastPurchaseTime;
}
