/*
 * Reports faults in the table of zones. Check first compares the whole list of ids with the
 * expected order, then tests each zone: the monsters it names, its boss and sub-boss, its name,
 * its frames and its chances.
 */
using Logic.Content;

namespace ContentCheck.Rules;

internal static class ZoneRules
{
    private const string Table = "zones";
    private const int Lands = 11;

    // The raid and the mini-game.
    private const int SpecialZones = 2;

    public static void Check(Findings findings)
    {
        var zones = StaticData.GetAllData<ZoneData>();
        // SequenceEqual compares count, values and order, so a gap, an extra zone or two swapped
        // records all fail. The expected ids are 1 to 13.
        findings.Require(zones.Select(zone => zone.id).SequenceEqual(ContentRules.Range(1, Lands + SpecialZones)), "StaticData/zones.json",
            $"the lands are zones 1 to {Lands}, the raid is {Lands + 1}, the mini-game {Lands + 2}, in this order.");

        foreach (var zone in zones)
        {
            void Require(bool isRight, string advice) => findings.Require(isRight, Table, zone.id, advice);

            foreach (string monster in zone.monsterIds.Split(','))
            {
                // TryParse alone would accept " 2" or "02". Writing the number back and comparing
                // it with the text rejects both, so "1, 2" fails because of its space.
                bool isNumber = uint.TryParse(monster, out uint id) && monster == $"{id}";
                Require(isNumber, $"monsterIds \"{zone.monsterIds}\" must be ids with commas between them, as in \"1,2,3\".");
                // Only a proper number is looked up; otherwise id would not be what the text says.
                if (isNumber)
                    findings.RequireExisting<MonsterData>(id, Table, zone.id, "monsterIds");
            }
            findings.RequireExisting<MonsterData>(zone.bossId, Table, zone.id, "bossId");
            // The lands must have a sub-boss, so 0 is looked up there as well and reported. A
            // special zone may leave it at 0.
            if (zone.id <= Lands || zone.subBossId != 0)
                findings.RequireExisting<MonsterData>(zone.subBossId, Table, zone.id, "subBossId");

            Require(zone.name.Length > 0, "name must not be empty.");
            Require(zone.framesTotal > 0, "framesTotal must be at least 1.");
            Require(zone.bossTileChance is >= 0 and <= 1 && zone.subBossTileChance is >= 0 and <= 1, "chances run from 0 to 1.");
        }
    }
}
