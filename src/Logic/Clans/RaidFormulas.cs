using Logic.Core;

namespace Logic.Clans;

/// <summary>The numbers of clan raids, by which the game and the clan server both reckon.</summary>
public static class RaidFormulas
{
    /// <summary>The most that a clan holds, members and requests to join together.</summary>
    public const int MemberLimit = 10;

    private const int ClicksInASecond = 35;
    private const int SecondsOfAFight = 15;

    public static BigNumber GetTitanLife(int level) => 1000 * new BigNumber(2).Pow(level - 1);

    /// <summary>What one click of a raid class does to an immortal.</summary>
    public static BigNumber GetClickDamage(int classLevel) => 10 * new BigNumber(3).Pow(classLevel - 1);

    /// <summary>
    /// A share of what a full clan does in a fight, each member with one class level for every three raid levels. The
    /// share grows within those three; the first raids are easier.
    /// </summary>
    public static BigNumber GetImmortalLife(int level)
    {
        int classLevel = (level + 2) / 3;
        int tenths = (level + 2) % 3 * 2 + Math.Min(classLevel, 3);
        return GetClickDamage(classLevel) * (tenths * MemberLimit * ClicksInASecond * SecondsOfAFight / 10);
    }

    /// <summary>What the members' damage has left of a raid monster's life. It can fall below 0.</summary>
    public static BigNumber GetLifeLeft(BigNumber life, IEnumerable<string> damages)
    {
        var left = damages.Aggregate(life, (left, damage) => left - new BigNumber(damage));
        // Sums are rounded, and leave out what is ten digits smaller. No such trace keeps a beaten monster alive.
        return left > life * 1e-9 ? left : BigNumber.Min(left, 0);
    }
}
