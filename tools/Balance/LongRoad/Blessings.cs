/*
 * Turns the souls and ancient souls of a player into the bonuses that a run works with. The
 * constructor does all the spending, first on outsiders and then on ancients, and the properties
 * only read the two dictionaries it filled. Damage, gold, discount, gilds and the two soul factors
 * are decimal logarithms, so adding them multiplies the factors; the other properties are plain
 * numbers. A new object is needed whenever the souls change.
 */
using Logic.Core;
using Logic.Persistence;

namespace Balance.LongRoad;

/// <summary>
/// What souls buy, by a plain rule: ancients are summoned in a fixed order while they are cheap, and share the souls
/// evenly. Half of the ancient souls go to the outsider who raises damage, the others share the rest.
/// </summary>
internal sealed class Blessings
{
    private const uint StrongestOutsider = 3;

    // For somebody who lets the heroes do the work.
    private static readonly uint[] _wanted = [5, 4, 16, 8, 9, 3, 13, 17, 30, 21, 14, 28, 11, 12, 18];
    private static readonly uint[] _outsiders = [1, 2, StrongestOutsider, 5, 6, 7, 8, 9, 10];

    /// <summary>
    /// The nth ancient summoned costs the nth price, whichever ancient it is, so there must be at
    /// least as many prices as wanted ancients.
    /// </summary>
    private static readonly int[] _summonPrices = [1, 2, 4, 8, 16, 35, 70, 125, 250, 500, 800, 1200, 1700, 2200, 2750];

    private readonly Dictionary<uint, BigNumber> _ancients = [];
    private readonly Dictionary<uint, BigNumber> _outsiderBonuses = [];
    private readonly double _unspentSouls;

    /// <param name="souls">All of this transcension, as a logarithm.</param>
    public Blessings(double souls, double ancientSouls)
    {
        // Outsiders come first because GetAncientBonus reads their bonuses. Of 100 ancient souls,
        // 50 go to the strongest and 50 / 8 = 6.25 to each of the others.
        foreach (uint id in _outsiders)
            _outsiderBonuses[id] = GetOutsiderBonus(id, ancientSouls / 2 / (id == StrongestOutsider ? 1 : _outsiders.Length - 1));

        int spent = 0;
        int summoned = 0;
        // Summons go on while three times their total price stays below the souls. With 100 souls
        // (a logarithm of 2) five are summoned for 31, as 3 * 31 = 93, but a sixth would make it 3
        // * 66 = 198.
        while (summoned < _wanted.Length && Math.Log10(3 * (spent + _summonPrices[summoned])) < souls)
            spent += _summonPrices[summoned++];
        // Dividing by one more than the number summoned leaves a share that no ancient gets.
        // Damage counts it at 10 percent for each soul.
        _unspentSouls = souls - Math.Log10(summoned + 1);
        foreach (uint id in _wanted[..summoned])
            _ancients[id] = GetAncientBonus(id, _unspentSouls);
    }

    public double Damage =>
        Logs.OfIncrease(Logs.ToNumber(_unspentSouls) * 10 + Get(16)) + Logs.OfIncrease(Get(5)) + Logs.OfIncrease(_outsiderBonuses[StrongestOutsider]);

    public double Gold
    {
        get
        {
            double chests = Math.Clamp(0.01 * (1 + Get(14).ToDouble() * 0.01), 0.01, 1);
            // The third term is the average over chests and ordinary monsters: a chest counts ten
            // times its bonus, the rest count once. Without any ancients that is 0.1 + 0.99 =
            // 1.09.
            return Logs.OfIncrease(Get(8)) + Logs.OfIncrease(Get(4))
                + Logs.Of(Get(9).PercentIncreaseToMultiplier() * 10 * chests + 1 - chests)
                + Math.Log10(1 + Get(12).ToDouble() * 0.09);
        }
    }

    /// <summary>How much cheaper heroes are.</summary>
    public double Discount => -Math.Log10(1 - Get(11).ToDouble() * 0.01);

    /// <summary>
    /// Four gilds without ancient 28 give 1 + 4 * 0.5 = 3, a logarithm of about 0.48.
    /// </summary>
    public double GetGilds(int gilds) => Logs.Of(1 + gilds * (0.5 + Get(28) * 0.01));

    public int StartingZone => Get(30).ToInt();
    public double BossSeconds => Get(17).ToDouble();
    public double BossLife => Get(18).ToDouble();
    public double FewerMonsters => Get(21).ToDouble();
    public double PrimalChance => Get(13).ToDouble();
    public double PrimalSouls => Logs.OfIncrease(Get(3));
    public double TranscendentPrimalSouls => Logs.OfIncrease(_outsiderBonuses[5]);

    private BigNumber Get(uint ancient) => _ancients.GetValueOrDefault(ancient);

    private BigNumber GetAncientBonus(uint id, double souls)
    {
        var ancient = new AncientModel { id = id, uid = id };
        // A discount on the price is counted as a larger budget: 50 percent off doubles the souls,
        // which adds 0.3 to the logarithm.
        double budget = souls + Logs.Of(1 / (1 - (_outsiderBonuses[2] * 0.01)));
        var level = FindLevel(target => Logs.Of(ancient.Calc(target, ancient.levelCostFormula + "PartialSum", "")), budget);
        if (level < 1)
            return 0;
        // The kind of formula decides which outsider strengthens the ancient. For the others, 0
        // finds no entry in the dictionary and the default value is used.
        uint outsider = ancient.levelAmountFormula switch
        {
            "LibAndSiy" or "NogardnitValue" => 1,
            "KumaValue" => 6,
            "AtmanValue" => 7,
            "BubosValue" => 8,
            "ChronosValue" => 9,
            "DoraValue" => 10,
            _ => 0,
        };
        return ancient.Calc(level, ancient.levelAmountFormula, ancient.levelAmountParams)
            * _outsiderBonuses.GetValueOrDefault(outsider).PercentIncreaseToMultiplier();
    }

    private static BigNumber GetOutsiderBonus(uint id, double ancientSouls)
    {
        var data = StaticData.GetData<OutsiderData>(id)!;
        var outsider = new OutsiderModel { id = id, uid = id };
        double level = 0;
        // Buys level by level until the next one costs more than is left, and drops the remainder.
        // If levels cost 1, 2 and 3, then 5 ancient souls pay for two. A maxLevel of 0 or less
        // means no limit.
        for (double left = ancientSouls; data.maxLevel <= 0 || level < data.maxLevel; level++)
        {
            left -= outsider.Calc(level + 1, data.levelCostFormula, "0").ToDouble();
            if (left < 0)
                break;
        }
        return outsider.Calc(level, data.levelAmountFormula, "0");
    }

    /// <summary>The highest level that the budget pays.</summary>
    private static BigNumber FindLevel(Func<BigNumber, double> price, double budget)
    {
        if (price(1) > budget)
            return 0;
        // Both bounds are logarithms of levels, so low = 0 is level 1, which the check above has
        // found affordable. The budget always pays for low, and doubling high finds a level it
        // does not pay for, unless the limit of 1e9 ends the search. The price must rise with the
        // level.
        double low = 0;
        double high = 1;
        while (high < 1e9 && price(Logs.ToNumber(high)) <= budget)
        {
            low = high;
            high *= 2;
        }
        for (int step = 0; step < 60; step++)
        {
            double middle = (low + high) / 2;
            if (price(Logs.ToNumber(middle)) <= budget)
                low = middle;
            else
                high = middle;
        }
        return Logs.ToNumber(low).Floor();
    }
}
