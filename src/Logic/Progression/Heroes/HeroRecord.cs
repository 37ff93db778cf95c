using System.Globalization;
using Logic.Content;
using Logic.Core;

namespace Logic.Progression;

/// <summary>What the content says about a hero, its numbers ready to use.</summary>
internal sealed class HeroRecord
{
    /// <summary>The hero who makes clicks stronger and does no damage alone.</summary>
    public const uint ClickingHero = 1;

    private const uint FirstLateHero = 27;

    /// <summary>Brings the damage of the late heroes, one after the other, in line with the life of their monsters.</summary>
    private static readonly string[] _lateHeroFactors =
    [
        "5e-4", "5e-6", "5e-8", "5e-10", "5e-12", "5e-14", "5e-16", "5e-18", "5e-20", "5e-22", "5e-24", "5e-26",
        "5e-28", "5e-30", "5e-69", "5e-148", "5e-315", "5e-660", "5e-1363", "5e-2312", "5e951", "5e951", "5e16237",
        "5e26699", "5e40600", "5e44339", "5e50612", "5e57546",
    ];

    public HeroRecord(HeroData data)
    {
        Data = data;
        BaseCost = new BigNumber(data.baseCost);
        BaseClickDamage = new BigNumber(data.baseClickDamage);
        BaseGoldPerSecond = double.Parse(data.baseGoldPerSecond, CultureInfo.InvariantCulture);
        BaseAttack = data.id == ClickingHero ? 0 : GetBaseAttack(data.id, BaseCost);
    }

    public HeroData Data { get; }

    public BigNumber BaseCost { get; }

    /// <summary>Damage per second of one level.</summary>
    public BigNumber BaseAttack { get; }

    public BigNumber BaseClickDamage { get; }
    public double BaseGoldPerSecond { get; }

    /// <summary>A tenth of the cost, and less of it with every hero.</summary>
    private static BigNumber GetBaseAttack(uint id, BigNumber baseCost)
    {
        var attack = (baseCost / 10 * Math.Pow(1 - 0.0188 * Math.Min(id, 14), id)).Ceiling();
        uint lateHero = id - FirstLateHero;
        return id >= FirstLateHero && lateHero < _lateHeroFactors.Length
            ? attack * new BigNumber(_lateHeroFactors[lateHero])
            : attack;
    }
}
