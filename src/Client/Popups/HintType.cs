namespace Client.Popups;

/// <summary>The moments at which the game explains itself.</summary>
public enum HintType
{
    BossFailed = 1,
    Ascension,
    GildedHero,
    Level100,
    PrimalBoss,
}
