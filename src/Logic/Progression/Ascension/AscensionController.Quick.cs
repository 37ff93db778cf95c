/*
 * Pays the hero souls of ascensions while the world stays: the ascension counters go up, the souls
 * are added and the achievements for resets are checked. BuyQuickAscension goes through
 * QuickAscend with the zone cap on, then adds the amount and the souls to a log. That log is
 * static, so it outlasts this controller, which is replaced when a world changes, and grows until
 * it is cleared.
 */
using Logic.Core;
using Logic.Gameplay;

namespace Logic.Progression;

/// <summary>Ascensions that only pay: the world goes on.</summary>
public sealed partial class AscensionController
{
    private static int _numQuickAscensionsPurchased;
    private static BigNumber _numHeroSoulsFromPurchasedQuickAscensions;

    static AscensionController() => FreshProcess.OnReset(ClearLog);

    /// <returns>The hero souls.</returns>
    public BigNumber QuickAscend(bool isZoneCapped, int numTimesToApply)
    {
        if (numTimesToApply <= 0)
            return 0;
        _userDataModel.numAscensionsThisTranscension += numTimesToApply;
        _userDataModel.numWorldResets += numTimesToApply;
        // One ascension is reckoned once and multiplied: at the least payout of 7 souls, 3 of them
        // pay 21.
        var souls = Controllers.heroSoulsController.GetPurchaseAscensionHeroSouls(isZoneCapped) * numTimesToApply;
        Controllers.heroSoulsController.AddSouls(souls, recalculateDamage: true, dispatchEvent: true);
        UserDataEvents.HeroSoulsEarnedFromQuickAscension(souls);
        Controllers.achievementsController.CheckAchievements(AchievementFlags.RESETS);
        return souls;
    }

    /// <inheritdoc cref="QuickAscend"/>
    public BigNumber BuyQuickAscension(int amount)
    {
        var souls = QuickAscend(isZoneCapped: true, amount);
        _numQuickAscensionsPurchased += amount;
        _numHeroSoulsFromPurchasedQuickAscensions += souls;
        return souls;
    }

    public int GetNumQuickAscensionsRecentlyPurchased() => _numQuickAscensionsPurchased;
    public BigNumber GetNumHeroSoulsFromRecentQuickAscensionPurchases() => _numHeroSoulsFromPurchasedQuickAscensions;
    public void ClearQuickAscensionPurchaseLog() => ClearLog();

    private static void ClearLog()
    {
        _numQuickAscensionsPurchased = 0;
        _numHeroSoulsFromPurchasedQuickAscensions = 0;
    }
}
