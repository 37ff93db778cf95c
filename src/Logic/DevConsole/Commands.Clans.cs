/*
 * Registers console commands that start clan fights, print health and damage tables, and shift the
 * clan clock. AddClans binds names to handlers, which read arguments through Read and report
 * through Print. Apart from the fights and the clock shift, the commands only calculate and print.
 */
using Logic.Clans;
using Logic.Core;
using Logic.Gameplay;

namespace Logic.DevConsole;

public static partial class Commands
{
    private static GuildController Clan => Controllers.guildController;

    private static void AddClans()
    {
        // Math.Max raises 0 or a negative argument to 1.
        Add("startImmortalFight", () => Clan.FightTestImmortal(Math.Max(1, Read(0, 1))));
        Add("startTitanFight", () => Clan.FightTestTitan());
        Add("testImmortalHealth", TestImmortalHealth);
        Add("testNewImmortalHealth", TestNewImmortalHealth);
        Add("listNewImmortalHealths", ListNewImmortalHealths);
        Add("immortalDamage", TestImmortalDamage);
        Add("clanWait", AdjustGuildTimestamp);
    }

    /// <summary>Shows where the doubling life of titans leaves what a double holds exactly.</summary>
    private static void TestImmortalHealth()
    {
        // Level 1 gives 2^0 * 1000 = 1000; at level 1014 the product, about 8.8e307, still fits a
        // double. Both sides are compared as text, so only differences that show in the printed
        // form count.
        for (int level = 1; level <= 1014; level++)
        {
            string exact = new BigNumber(Math.Pow(2, level - 1) * 1000).ToString();
            string reckoned = Controllers.monsterController.GetLegacyImmortalMaxHealth(level).ToString();
            if (reckoned == exact)
                continue;
            Print("Mismatch: " + level);
            Print("Old: " + exact);
            Print("New: " + reckoned);
        }
    }

    private static void TestNewImmortalHealth()
    {
        int level = Read<int>(0);
        Print($"Health for level {level} = {NumericFuncs.Shorten(Clan.GetNewRaidImmortalMaxHealth(level))}");
    }

    private static void ListNewImmortalHealths()
    {
        for (int level = 1; level < 60; level++)
        {
            var health = Clan.GetNewRaidImmortalMaxHealth(level);
            // Invariant formatting keeps the decimal point the same under any system language.
            Print(FormattableString.Invariant(
                $"{level}: {NumericFuncs.Shorten(health)} (base={health.numBase}, power={health.numPower})"));
        }
    }

    private static void TestImmortalDamage()
    {
        for (uint level = 1; level <= 50; level++)
            Print($"Dmg at level {level} = {Clan.GetNewImmortalDamagePerClick(level)}");
    }

    private static void AdjustGuildTimestamp()
    {
        // Read before the shift, because the clock gives the moved time afterwards. The argument
        // is in minutes, so 5 becomes 300,000 ms.
        long before = Clan.GetCurrentTime();
        Clan.AdjustGuildTimestamp(TimeFormatter.MinutesToMS(Read<long>(0)));
        Print($"Client times for clans adjusted from {DateTimeOffset.FromUnixTimeMilliseconds(before)} to "
            + DateTimeOffset.FromUnixTimeMilliseconds(Clan.GetCurrentTime()));
    }
}
