using Logic.Content;

namespace Logic.Tests;

/// <summary>Prices of their own for the tests of rules, so that the game's can be tuned, and heroes added, at any time.</summary>
internal static class HeroPrices
{
    private static readonly string[] _prices =
    [
        "5", "50", "250", "1000", "3980", "19955", "1e5", "4e5", "2e6", "1e7", "5e7", "2.5e8", "1.3e9", "7.9e9", "5e10",
        "3.2e11", "2e12", "1.3e13", "1e14", "1e15", "1e16", "1e17", "1e18", "1.6e19", "2.5e20", "6.3e21", "1e24", "1e27",
        "1e30", "3.2e33", "1e37", "3.2e40", "1e44", "1e48", "1e52", "1e56", "1e60", "1e64", "1e68", "1e72", "1e80", "1e160",
        "1e330", "1e680", "1e1400", "1e2400", "1e4000", "1e6000", "1e8000", "1e10000", "1e13000", "1e16000", "1e20000", "1e25000",
    ];

    /// <summary>To be called between loading the tables and starting a game.</summary>
    public static void Set()
    {
        foreach (var (hero, price) in StaticData.GetAllData<HeroData>().Zip(_prices))
            hero.baseCost = price;
    }
}
