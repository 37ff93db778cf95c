using Logic.Content;
using Logic.Core;
using Logic.Saves;

namespace Logic.Economy;

/// <summary>One of the four places for bonuses in a relic. Writing to it changes the relic.</summary>
internal readonly ref struct ItemBonus
{
    public const uint MAX = 4;

    /// <summary>The id of an <see cref="ItemBonusTypeData"/>, 0 when the place is empty.</summary>
    public readonly ref uint Type;

    /// <summary>The points of the relic's level that went into this bonus.</summary>
    public readonly ref uint Points;

    /// <summary>How many levels of its ancient the points are worth.</summary>
    public readonly ref BigNumber Level;

    private ItemBonus(ref uint type, ref uint points, ref BigNumber level)
    {
        Type = ref type;
        Points = ref points;
        Level = ref level;
    }

    /// <param name="place">From 1 to <see cref="MAX"/>.</param>
    public static ItemBonus Of(ItemModel item, uint place) => place switch
    {
        1 => new(ref item.bonusType1, ref item.bonus1Distribution, ref item.bonus1Level),
        2 => new(ref item.bonusType2, ref item.bonus2Distribution, ref item.bonus2Level),
        3 => new(ref item.bonusType3, ref item.bonus3Distribution, ref item.bonus3Level),
        4 => new(ref item.bonusType4, ref item.bonus4Distribution, ref item.bonus4Level),
        _ => throw new ArgumentOutOfRangeException(nameof(place)),
    };

    /// <summary>A bonus of an unknown type counts as none: a damaged save may hold any number.</summary>
    public bool IsEmpty => StaticData.GetData<ItemBonusTypeData>(Type) is null;

    public BigNumber LevelFor(uint points) => GetLevel(GetScaling(Type), points);

    public static string GetScaling(uint type) => StaticData.GetData<ItemBonusTypeData>(type)?.scaling ?? "";

    /// <summary>Levels of strong ancients take more and more points.</summary>
    private static BigNumber GetLevel(string scaling, uint points) => scaling switch
    {
        "linear" => (double)points,
        "quadratic" => Math.Sqrt(points) + 1,
        "cubic" => Math.Pow(points, 0.3333333333333333) + 1,
        _ => throw UnknownScaling(scaling),
    };

    public static ArgumentException UnknownScaling(string scaling) => new($"Unknown scaling type '{scaling}'");
}
