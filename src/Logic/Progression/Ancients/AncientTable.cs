using Logic.Content;

namespace Logic.Progression;

/// <summary>The ancients of the content, in the forms in which the rules ask for them.</summary>
internal sealed class AncientTable
{
    private readonly bool[] _retired;
    private readonly uint[] _relicBonusTypes;

    public AncientTable()
    {
        All = StaticData.GetAllData<AncientData>();
        ByName = [.. All.OrderBy(ancient => ancient.name.ToLowerInvariant(), StringComparer.Ordinal)];
        _retired = new bool[StaticData.GetHighestID<AncientData>() + 1];
        _relicBonusTypes = new uint[_retired.Length];
        foreach (var ancient in All)
            _retired[ancient.id] = ancient.nonTranscendent;
        foreach (var bonus in StaticData.GetAllData<ItemBonusTypeData>())
            _relicBonusTypes[bonus.ancientId] = bonus.id;
        SummonableCount = (uint)All.Count(ancient => !ancient.nonTranscendent);
    }

    public AncientData[] All { get; }
    public AncientData[] ByName { get; }
    public uint SummonableCount { get; }

    /// <summary>One more than the highest id.</summary>
    public int Length => _retired.Length;

    /// <summary>Nobody can summon the ancient any more.</summary>
    public bool IsRetired(uint id) => id < _retired.Length && _retired[id];

    /// <summary>The kind of relic bonus that raises the ancient; 0 for none.</summary>
    public uint GetRelicBonusType(uint id) => id < _relicBonusTypes.Length && !_retired[id] ? _relicBonusTypes[id] : 0;
}
