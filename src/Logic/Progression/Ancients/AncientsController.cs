using Logic.Core;
using Logic.Gameplay;
using Logic.Saves;

namespace Logic.Progression;

/// <summary>
/// Ancients, summoned and raised with hero souls. Each makes one thing better until the player transcends.
/// </summary>
public sealed partial class AncientsController : BaseController
{
    private const uint HeroWhoTalksAboutAncients = 20;

    private static AncientTable? _table;

    private readonly AncientTable _ancients = _table ??= new AncientTable();
    private readonly AncientsModel _model;
    private readonly List<AncientModel> _purchasedOrder;

    static AncientsController() => FreshProcess.OnReset(() => _table = null);

    public AncientsController(AncientsModel ancientsModel)
    {
        _model = ancientsModel;
        _purchasedOrder = [.. _model.ancients.Values.OrderBy(ancient => ancient.purchaseTime).ThenBy(ancient => ancient.id)];
        _ancientsForCalculations = new AncientModel[_ancients.Length];
        FindAncientsForCalculations();
    }

    private static UserDataModel Save => Controllers.userDataController.GetUserDataModel();

    public override void Init()
    {
        // In old saves levels that were bought one by one are a trace less than whole.
        foreach (var ancient in _model.ancients.Values)
            ancient.level = BigNumber.Min(ancient.level, GetEffectiveMaxLevel(ancient)).Round();
    }

    public bool CanSeeAncientsInGame() =>
        NumAncients() > 0
        || Controllers.heroesController.GetHeroLevel(HeroWhoTalksAboutAncients) > 0
        || Controllers.heroSoulsController.GetCurrentHeroSouls() > 0
        || Controllers.heroSoulsController.GetAscensionHeroSouls() > 0;

    public bool Has(uint id) => _model.ancients.ContainsKey(id);
    public bool HasAncient(uint id) => Has(id);

    public bool HasAncientWithLevel(uint id, BigNumber level) =>
        _model.ancients.TryGetValue(id, out var ancient) && ancient.level >= level;

    /// <returns>The player's own, or one of level 0 to look at.</returns>
    public AncientModel GetAncientByID(uint id) =>
        _model.ancients.TryGetValue(id, out var ancient) ? ancient : new() { id = id, uid = id };

    public AncientModel GetAncient(uint id) => GetAncientByID(id);

    public int NumAncients() => _model.ancients.Count;

    /// <summary>The number of ancients, without the retired ones.</summary>
    public uint GetTotalAncientsInGame() => _ancients.SummonableCount;

    /// <summary>Those that can still be summoned. An old save may own retired ones, which don't count.</summary>
    public uint GetNumAncientsRemaining() => (uint)GetSummonable().Length;

    public bool HasAllAncients() => GetNumAncientsRemaining() == 0;
    public bool IsAncientNontranscendent(uint ancientId) => _ancients.IsRetired(ancientId);

    public BigNumber GetTotalAncientLevels()
    {
        BigNumber levels = 0;
        foreach (var ancient in _model.ancients.Values)
            levels += ancient.level;
        return levels;
    }

    /// <returns>0 beyond the last one.</returns>
    public uint GetAncientIdAtIndex(uint index, bool sortByName)
    {
        var ancients = sortByName ? _ancients.ByName : _ancients.All;
        return index < ancients.Length ? ancients[index].id : 0;
    }

    /// <param name="order">From 1.</param>
    public AncientModel? GetAncientByOrderOfPurchase(int order) => _purchasedOrder.ElementAtOrDefault(order - 1);

    public uint GetAncientIDByOrderOfPurchase(int order) => GetAncientByOrderOfPurchase(order)?.id ?? 0;

    public void MinimizeAncient(AncientModel ancient) => MinimizeAncient(ancient.id);

    public void MinimizeAncient(uint id)
    {
        Save.ancientEntrySizes[id] = 1;
        AncientEvents.MinimizeAncientEntry(GetAncientByID(id));
    }

    public void MaximizeAncient(AncientModel ancient) => MaximizeAncient(ancient.id);

    public void MaximizeAncient(uint id)
    {
        Save.ancientEntrySizes.Remove(id);
        AncientEvents.MaximizeAncientEntry(GetAncientByID(id));
    }

    public bool IsMinimized(uint id) => Save.ancientEntrySizes.ContainsKey(id);
    public bool IsMinimized(AncientModel ancient) => IsMinimized(ancient.id);
    public bool IsMaximized(uint id) => !IsMinimized(id);
    public bool IsMaximized(AncientModel ancient) => !IsMinimized(ancient.id);

    /// <summary>Ancients once had a highest level. Gives the level that one at its end goes on from; -1 for those without an end.</summary>
    public BigNumber GetNewLevelForOldCap(uint ancientId) => ancientId switch
    {
        11 => 71,
        12 => 43,
        13 => 32,
        14 => 54,
        18 => 1000,
        20 => 800,
        21 => 99,
        >= 22 and <= 27 => 30,
        31 => 21,
        _ => -1,
    };

    public void AddArtificiallyRaisedAncient(uint ancientId) => _model.artificiallyRaisedAncients[ancientId] = ancientId;
}
