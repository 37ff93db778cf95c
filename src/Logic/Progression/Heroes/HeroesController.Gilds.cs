using Logic.Core;
using Logic.Gameplay;
using Logic.Saves;

namespace Logic.Progression;

/// <summary>Gilds, which make single heroes stronger until the player transcends: counting them and moving them.</summary>
public sealed partial class HeroesController
{
    /// <summary>What it costs to take a gild off a hero and see who gets it.</summary>
    public const int HERO_SOULS_TO_GILD_RANDOM_HERO = 2;

    /// <summary>What it costs to bring one gild to the hero of one's choice.</summary>
    public const int HERO_SOULS_TO_GILD_SPECIFIC_HERO = 80;

    private long _totalCalculatedEpicLevels = Unknown;

    /// <summary>All gilds of all heroes. The sum is kept, as it is asked for in every frame.</summary>
    public long GetTotalEpicLevels()
    {
        if (_totalCalculatedEpicLevels < 0)
            _totalCalculatedEpicLevels = _model.heroes.Values.Sum(hero => hero.epicLevel);
        return _totalCalculatedEpicLevels;
    }

    public long GetTotalEpicLevelsMinus(HeroModel hero) => GetTotalEpicLevels() - hero.epicLevel;

    public void SetEpicLevel(uint heroId, long value) => SetEpicLevel(GetHero(heroId), value);

    public void SetEpicLevel(HeroModel hero, long value)
    {
        long before = hero.epicLevel;
        if (value == before)
            return;
        hero.epicLevel = value;
        _totalCalculatedEpicLevels = Unknown;
        if (!Controllers.isAscending)
        {
            HeroEvents.HeroEpicLevelChanged(hero, before, value);
            Controllers.attributes.Recalculate(hero);
        }
        if (value > before)
            Controllers.userDataController.LogGildedHero();
        else
            Controllers.userDataController.LogMovedHeroGilds();
    }

    public void AddEpicLevel(uint heroId, long numLevelsToAdd) => AddEpicLevel(GetHero(heroId), numLevelsToAdd);
    public void AddEpicLevel(HeroModel hero, long numLevelsToAdd) => SetEpicLevel(hero, hero.epicLevel + numLevelsToAdd);

    /// <param name="heroes">How many gilds each hero gets.</param>
    public void AddGildLevels(Dictionary<uint, int> heroes)
    {
        foreach ((uint heroId, int gilds) in heroes)
            AddEpicLevel(heroId, gilds);
    }

    public bool CanAddEpicLevel(HeroModel hero) => CanAddEpicLevels(hero, 1);
    public bool CanMoveAllEpicLevelsToHero(HeroModel hero) => CanAddEpicLevels(hero, GetTotalEpicLevelsMinus(hero));

    private bool CanAddEpicLevels(HeroModel hero, long numLevels) =>
        numLevels >= 1
        && GetTotalEpicLevelsMinus(hero) > 0
        && Save.heroSouls >= numLevels * HERO_SOULS_TO_GILD_SPECIFIC_HERO
        && GetHighestHeroSeen() >= hero.id;

    public bool CanRemoveEpicLevel(HeroModel hero) =>
        hero.epicLevel >= 1 && Save.heroSouls >= HERO_SOULS_TO_GILD_RANDOM_HERO;

    public BigNumber GetCostToMoveAllEpicLevelsToHero(HeroModel hero) =>
        (double)GetTotalEpicLevelsMinus(hero) * HERO_SOULS_TO_GILD_SPECIFIC_HERO;

    public uint GildSpecificHero(uint targetHeroId) => GildSpecificHero(GetHero(targetHeroId));

    /// <summary>Moves a gild of somebody else to the hero.</summary>
    /// <returns>The hero who gave it; 0, and nothing is paid, when nobody can or the souls don't suffice.</returns>
    public uint GildSpecificHero(HeroModel targetHero)
    {
        var donors = _model.heroes.Values
            .Where(hero => hero.epicLevel >= 1 && hero != targetHero)
            .ToDictionary(hero => hero.id, _ => 1u);
        if (donors.Count == 0 || !Controllers.heroSoulsController.DeductHeroSouls(HERO_SOULS_TO_GILD_SPECIFIC_HERO))
            return 0;
        uint donor = Save.epicRoller.WeightedChoice(donors);
        AddEpicLevel(donor, -1);
        AddEpicLevel(targetHero, 1);
        return donor;
    }

    public bool MoveAllGildsToHero(uint heroId) => MoveAllGildsToHero(GetHero(heroId));

    /// <returns>False, and nothing is paid, when the souls don't suffice.</returns>
    public bool MoveAllGildsToHero(HeroModel heroToGild)
    {
        long gilds = GetTotalEpicLevels();
        if (!Controllers.heroSoulsController.DeductHeroSouls(GetCostToMoveAllEpicLevelsToHero(heroToGild)))
            return false;
        foreach (var hero in _model.heroes.Values)
            SetEpicLevel(hero, 0);
        SetEpicLevel(heroToGild, gilds);
        return true;
    }

    /// <summary>Moves a gild of the hero to somebody else, whom nobody knows before.</summary>
    /// <returns>Who got it; null, and nothing is paid, when there is none or the souls don't suffice.</returns>
    public Dictionary<uint, int>? RerollHero(HeroModel rerollingHero, bool dispatchEventOnSuccess)
    {
        if (rerollingHero.epicLevel < 1 || !Controllers.heroSoulsController.DeductHeroSouls(HERO_SOULS_TO_GILD_RANDOM_HERO))
            return null;
        AddEpicLevel(rerollingHero, -1);
        var heroes = GetRandomGoldenHeroes(1, rerollingHero.id);
        AddGildLevels(heroes);
        if (dispatchEventOnSuccess)
            HeroEvents.EpicHeroesRerolled(rerollingHero, heroes);
        return heroes;
    }
}
