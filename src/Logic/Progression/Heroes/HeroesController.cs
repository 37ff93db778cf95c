using Logic.Content;
using Logic.Core;
using Logic.Gameplay;
using Logic.Saves;

namespace Logic.Progression;

/// <summary>The heroes: who there are, what their levels cost and how much damage they do.</summary>
public sealed partial class HeroesController : BaseController
{
    /// <summary>The records by hero id, with gaps where there is no hero.</summary>
    private static HeroRecord?[]? _heroData;

    private readonly HeroesModel _model;

    /// <summary>The heroes of the model that the content knows, by id.</summary>
    private readonly HeroModel?[] _heroModels;

    private readonly HeroPriceCache _prices;

    static HeroesController() => FreshProcess.OnReset(() =>
    {
        _heroData = null;
        _mostRecentEpicHeroPurchases.Clear();
    });

    public HeroesController(HeroesModel model)
    {
        _model = model;
        _heroData ??= ReadRecords();
        _heroModels = new HeroModel?[_heroData.Length];
        _unlockCosts = new BigNumber[_heroData.Length];
        _prices = new HeroPriceCache(_heroData.Length);
        for (uint id = 0; id < _heroData.Length; id++)
        {
            if (_heroData[id] is null)
                continue;
            if (!_model.heroes.TryGetValue(id, out var hero))
                _model.heroes[id] = hero = GetNewHero(id);
            _heroModels[id] = hero;
        }
        RecalculateBaseCosts();
    }

    private static HeroRecord?[] ReadRecords()
    {
        var records = new HeroRecord?[StaticData.GetHighestID<HeroData>() + 1];
        foreach (var data in StaticData.GetAllData<HeroData>())
            records[data.id] = new HeroRecord(data);
        return records;
    }

    public static HeroModel GetNewHero(uint heroId) => new() { id = heroId, uid = heroId };

    public bool HasHeroWithId(uint uid) => uid < _heroModels.Length && _heroModels[uid] is not null;

    public HeroModel GetHero(uint uid) => HasHeroWithId(uid)
        ? _heroModels[uid]!
        : throw new ArgumentException($"Hero '{uid}' does not exist in HeroesModel.");

    public long GetHeroLevel(uint uid) => HasHeroWithId(uid) ? _heroModels[uid]!.level : 0;
    public bool HasHeroWithLevel(uint heroId, long level) => GetHero(heroId).level >= level;

    // The model may also hold heroes that only a save of another version knows.

    public Dictionary<uint, HeroModel> GetHeroes() => _model.heroes;
    public HeroModel[] GetHeroesArray() => [.. _model.heroes.Values];
    public int NumHeroes() => _model.heroes.Count;
    public long GetTotalHeroLevels() => _model.heroes.Values.Sum(hero => hero.level);

    /// <summary>The first hero whom the player could never afford, or the last of all.</summary>
    public uint GetHighestHeroSeen()
    {
        var highestGold = Controllers.goldController.GetHighestGold();
        uint seen = 0;
        foreach (var hero in _heroModels)
        {
            if (hero is null)
                continue;
            seen = hero.id;
            if (GetBaseCost(hero) > highestGold)
                break;
        }
        return seen;
    }

    /// <summary>The dearest hero who is no longer locked; 0 when all are.</summary>
    public uint GetHighestHeroOwned()
    {
        uint best = 0;
        BigNumber bestCost = 0;
        foreach (var hero in _heroModels)
        {
            if (hero is null || hero.locked || GetBaseCost(hero) <= bestCost)
                continue;
            best = hero.id;
            bestCost = GetBaseCost(hero);
        }
        return best;
    }

    public string GetHeroName(uint heroId) => FindRecord(heroId) is { } record ? StringFuncs.Localize(record.Data.name) : "";
    public string GetHeroName(HeroModel hero) => GetHeroName(hero.id);

    public string? GetHeroDescription(HeroModel hero) =>
        FindRecord(hero.id) is { } record ? StringFuncs.Localize(record.Data.description) : null;

    private static HeroRecord? FindRecord(uint heroId) => heroId < _heroData!.Length ? _heroData[heroId] : null;
}
