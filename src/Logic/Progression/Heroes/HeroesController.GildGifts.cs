using Logic.Core;
using Logic.Gameplay;

namespace Logic.Progression;

/// <summary>New gilds: zones give them, the shop sells them, and those bought come back after a transcension.</summary>
public sealed partial class HeroesController
{
    private const int FirstGildZone = 100;
    private const int ZonesBetweenGilds = 10;

    /// <summary>The clicking hero does no damage that a gild could raise.</summary>
    private const uint FirstHeroToGild = 2;

    private const uint LeastHeroesToGild = 5;

    /// <summary>From this number on, most gilds are dealt out evenly instead of drawn one by one.</summary>
    private const int ManyGilds = 1000;

    /// <summary>After a transcension, purchased gilds come back in this many steps.</summary>
    private const int StepsToRestore = 20;

    private static readonly Dictionary<uint, long> _mostRecentEpicHeroPurchases = [];

    /// <summary>All gilds ever bought.</summary>
    public double GetNumPurchasedGilds() => Save.purchasedGilds;

    /// <summary>The bought gilds that the heroes have in this transcension.</summary>
    public double GetNumExtraGildsAwarded() => Save.extraGildsAwarded;

    /// <summary>Draws who gets so many gilds, without giving them yet.</summary>
    /// <param name="exclude">This hero gets none; 0 for nobody.</param>
    public Dictionary<uint, int> GetRandomGoldenHeroes(double amount, uint exclude)
    {
        if (Save.epicHeroSeed <= 0)
        {
            Save.epicHeroSeed = Rnd.ToUnisgnedInteger(1, Random.RAND_MAX);
            Log.Write("seed init/reinit to " + Save.epicHeroSeed);
        }
        uint lastHero = Math.Max(GetHighestHeroSeen(), LeastHeroesToGild);
        int share = amount > ManyGilds ? (int)(amount / (lastHero - 1)) : 0;
        var gilds = new Dictionary<uint, int>();
        for (uint hero = 1; hero <= lastHero; hero++)
            gilds[hero] = hero < FirstHeroToGild ? 0 : share;

        var roller = new Random { seed = Save.epicHeroSeed };
        for (double left = amount - share * (lastHero - 1.0); left > 0; left--)
            gilds[DrawHero()]++;
        Save.epicHeroSeed = roller.seed;
        return gilds;

        uint DrawHero()
        {
            uint hero = roller.Range(FirstHeroToGild, lastHero);
            return hero == exclude ? DrawHero() : hero;
        }
    }

    /// <inheritdoc cref="GetRandomGoldenHeroes"/>
    public Dictionary<uint, int> GetRandomPurchasedGoldenHeroes(int amount)
    {
        var heroes = GetRandomGoldenHeroes(amount, 0);
        foreach ((uint hero, int gilds) in heroes)
        {
            if (gilds > 0)
                _mostRecentEpicHeroPurchases[hero] = _mostRecentEpicHeroPurchases.GetValueOrDefault(hero) + gilds;
        }
        return heroes;
    }

    public Dictionary<uint, long> GetLastEpicHeroPurchases() => new(_mostRecentEpicHeroPurchases);
    public void ClearEpicHeroPurchaseLog() => _mostRecentEpicHeroPurchases.Clear();

    public bool CanCollectEpicHero() => GetNumberOfUncollectedEpicHeroes() > 0;

    /// <summary>Zone 100 earns a gild and so does every tenth zone after it.</summary>
    public int GetNumberOfUncollectedEpicHeroes()
    {
        int zone = Save.highestFinishedZonePersist;
        return zone < FirstGildZone ? 0 : (int)Math.Max(0, (zone - ZoneOfLastGift) / ZonesBetweenGilds);
    }

    private static long ZoneOfLastGift =>
        Save.epicHeroReceivedUpTo < FirstGildZone ? FirstGildZone - ZonesBetweenGilds : Save.epicHeroReceivedUpTo;

    /// <returns>Whether there was a gild to collect.</returns>
    public bool CollectEpicHeroGift(int amount)
    {
        var heroes = ProcessEpicHeroGifts(amount);
        double restored = Save.transcendent ? RestorePurchasedGilds() : 0;
        if (heroes is null)
            return false;
        HeroEvents.EpicHeroesGiftsCollected(heroes, restored);
        return true;
    }

    /// <summary>Takes everything that zones have earned, quietly.</summary>
    public void OpenAllZoneGildedHeroes()
    {
        int gifts = GetNumberOfUncollectedEpicHeroes();
        ProcessEpicHeroGifts(gifts);
        for (int gift = 0; gift < gifts; gift++)
            RestorePurchasedGilds();
        Controllers.attributes.Recalculate();
    }

    private Dictionary<uint, int>? ProcessEpicHeroGifts(int amount)
    {
        if (!CanCollectEpicHero())
            return null;
        var heroes = GetRandomGoldenHeroes(amount, 0);
        AddGildLevels(heroes);
        Save.epicHeroReceivedUpTo = (uint)(ZoneOfLastGift + amount * ZonesBetweenGilds);
        return heroes;
    }

    /// <summary>A transcension takes all gilds, but those that were bought come back, some with each gift.</summary>
    /// <returns>How many came back.</returns>
    public double RestorePurchasedGilds()
    {
        double missing = Save.purchasedGilds - Save.extraGildsAwarded;
        if (missing <= 0)
            return 0;
        double restored = Math.Min(Math.Ceiling(Save.purchasedGilds / StepsToRestore), missing);
        Save.extraGildsAwarded += restored;
        AddGildLevels(GetRandomGoldenHeroes(restored, 0));
        return restored;
    }
}
