using Logic.Core;
using Logic.Persistence;

namespace Logic.Progression;

/// <summary>
/// Gilds, which make single heroes stronger for good. Those of a save count; none can be earned or moved yet.
/// </summary>
public sealed partial class HeroesController
{
    public const int HERO_SOULS_TO_GILD_RANDOM_HERO = 2;
    public const int HERO_SOULS_TO_GILD_SPECIFIC_HERO = 80;

    private const int FirstGildZone = 100;
    private const int ZonesBetweenGilds = 10;

    /// <summary>Asked in every frame.</summary>
    public long GetTotalEpicLevels()
    {
        long total = 0;
        foreach (var hero in _model.heroes.Values)
            total += hero.epicLevel;
        return total;
    }

    public long GetTotalEpicLevelsMinus(HeroModel hero) => GetTotalEpicLevels() - hero.epicLevel;
    public double GetNumPurchasedGilds() => Save.purchasedGilds;
    public double GetNumExtraGildsAwarded() => Save.extraGildsAwarded;

    public void SetEpicLevel(HeroModel hero, long value) { }
    public void SetEpicLevel(uint heroId, long value) { }
    public void AddEpicLevel(HeroModel hero, long numLevelsToAdd) { }
    public void AddEpicLevel(uint heroId, long numLevelsToAdd) { }
    public void AddGildLevels(Dictionary<uint, int> heroes) { }

    public bool CanAddEpicLevel(HeroModel hero) => false;
    public bool CanMoveAllEpicLevelsToHero(HeroModel hero) => false;
    public bool CanRemoveEpicLevel(HeroModel hero) => false;
    public BigNumber GetCostToMoveAllEpicLevelsToHero(HeroModel hero) => 0;
    public uint GildSpecificHero(HeroModel targetHero) => 0;
    public uint GildSpecificHero(uint targetHeroId) => 0;
    public bool MoveAllGildsToHero(HeroModel heroToGild) => false;
    public bool MoveAllGildsToHero(uint heroId) => false;
    public Dictionary<uint, int>? RerollHero(HeroModel rerollingHero, bool dispatchEventOnSuccess) => null;

    public Dictionary<uint, int> GetRandomGoldenHeroes(double amount, uint exclude) => [];
    public Dictionary<uint, int> GetRandomPurchasedGoldenHeroes(int amount) => [];
    public Dictionary<uint, long> GetLastEpicHeroPurchases() => [];
    public void ClearEpicHeroPurchaseLog() { }

    public bool CanCollectEpicHero() => false;

    /// <summary>Zone 100 earns a gild and so does every tenth zone after it.</summary>
    public int GetNumberOfUncollectedEpicHeroes()
    {
        int zone = Save.highestFinishedZonePersist;
        long receivedUpTo = Math.Max(FirstGildZone - ZonesBetweenGilds, Save.epicHeroReceivedUpTo);
        return zone < FirstGildZone ? 0 : (int)Math.Max(0, (zone - receivedUpTo) / ZonesBetweenGilds);
    }

    public bool CollectEpicHeroGift(int amount) => false;
    public void OpenAllZoneGildedHeroes() { }
    public double RestorePurchasedGilds() => 0;
}
