/*
 * Registers commands that list monsters by zone and look for unused or shared ones. The handlers
 * only read static data and monsterController, and print. MonstersOf, ReadIds and NameOf at the
 * end turn a zone's comma-separated id text and boss ids into numbers and names for them.
 */
using System.Globalization;
using Logic.Content;
using Logic.Gameplay;

namespace Logic.DevConsole;

public static partial class Commands
{
    private static void AddMonsters()
    {
        Add("monsters", PrintMonsters);
        Add("monstersNotInUse", PrintMonstersNotInUse);
        Add("monsterOverlap", CheckZoneMonsterOverlap);
        Add("CountMonstersTo50", CountMonstersTo50);
    }

    private static void PrintMonsters()
    {
        var monsters = Controllers.monsterController;
        foreach (var zone in StaticData.GetAllData<ZoneData>())
        {
            // Zones 12 and 13 are left out of this listing only; the overlap check still includes
            // them.
            if (zone.id is 12 or 13)
                continue;
            Print($"Monsters in {zone.name}:");
            foreach (uint id in ReadIds(zone.monsterIds))
                Print("  " + NameOf(id));
            Print($"  {NameOf(zone.bossId)} (boss)");
            Print($"  {NameOf(zone.subBossId)} (sub boss)");
        }
        Print("Global monsters");
        foreach (uint id in monsters.GetGlobalMonsters())
            Print("  " + NameOf(id));
        Print("Titans:");
        foreach (uint id in monsters.GetTitans())
            Print("  " + NameOf(id));
        Print("Lunar New Year monster:\n  " + monsters.GetMonsterName(monsters.GetLunarNewYearMonsterId()));
        Print("Christmas monster:\n  " + monsters.GetMonsterName(monsters.GetChristmasMonsterId()));
    }

    private static void PrintMonstersNotInUse()
    {
        foreach (var (id, name) in Controllers.monsterController.GetAllMonstersNotInUse())
            Print($"{id} => {name}");
    }

    private static void CheckZoneMonsterOverlap()
    {
        // Flattens the zones into one run of ids and groups equal ones. With zones holding 3, 5
        // and 5, 7, the group for 5 has a count of 2 and is the only one printed.
        foreach (var group in StaticData.GetAllData<ZoneData>().SelectMany(MonstersOf).GroupBy(id => id))
            if (group.Count() > 1)
                Print($" >> monsterId={group.Key}, numZones={group.Count()} :: {NameOf(group.Key)}");
    }

    private static void CountMonstersTo50()
    {
        // The set drops repeats, so a monster met in several zones counts once, and it lists ids
        // in ascending order.
        var met = new SortedSet<uint>();
        // Samples one level in five: 5, 10 and so on up to 50. Two levels that lead to the same
        // zone add nothing twice.
        for (int level = 5; level <= 50; level += 5)
            met.UnionWith(MonstersOf(StaticData.GetData<ZoneData>((uint)Controllers.zoneController.GetZoneIdForLevel(level))!));
        Print($"Total monsters to zone 50: {met.Count}");
        foreach (uint id in met)
            Print($" >> monster id = {id}, monster = {NameOf(id)}");
    }

    /// <summary>The zones of raids have no second boss.</summary>
    private static IEnumerable<uint> MonstersOf(ZoneData zone) => ReadIds(zone.monsterIds).Append(zone.bossId).Append(zone.subBossId).Where(id => id != 0);
    /// <summary>
    /// "4,17" gives 4 and 17. Parsing happens as the result is enumerated, and an empty text or a
    /// stray comma makes uint.Parse throw.
    /// </summary>
    private static IEnumerable<uint> ReadIds(string ids) => ids.Split(',').Select(id => uint.Parse(id, CultureInfo.InvariantCulture));
    /// <summary>
    /// The id must have monster data: the "!" only quiets the compiler, and a null result would
    /// throw here.
    /// </summary>
    private static string NameOf(uint monsterId) => StaticData.GetData<MonsterData>(monsterId)!.name;
}
