/*
 * Checks the shipped content tables against what the rules rely on: ids without gaps, references
 * that lead to an existing row, and lists that are long enough. Each test reads whole tables
 * through StaticData and compares their ids. AllExist does this for references, and Range supplies
 * the ids that must be there.
 */
using Logic.Core;
using Logic.Persistence;

namespace Logic.Tests.Persistence;

/// <summary>What the rules take for granted about the game's content. New content must keep to it.</summary>
public sealed class ContentTests : LogicTest
{
    /// <summary>
    /// Collects the ids without a row, so that a failure names each missing one once.
    /// </summary>
    private static void AllExist<T>(IEnumerable<uint> ids) where T : Data =>
        Assert.Empty(ids.Where(id => !StaticData.Exists<T>(id)).Distinct());

    /// <summary>
    /// Both ends are included: Range(1, 13) gives 13 ids.
    /// </summary>
    private static IEnumerable<uint> Range(int first, int last) => Enumerable.Range(first, last - first + 1).Select(i => (uint)i);

    [Fact]
    public void Heroes_are_numbered_without_gaps_and_cost_more_and_more()
    {
        HeroData[] heroes = StaticData.GetAllData<HeroData>();
        Assert.Equal(Range(1, heroes.Length), heroes.Select(hero => hero.id));
        Assert.InRange(heroes.Length, 54, 256);
        // Pairs each hero with the next; equal costs fail too.
        Assert.True(heroes.Zip(heroes.Skip(1)).All(pair =>
            new BigNumber(pair.First.baseCost) < new BigNumber(pair.Second.baseCost)));
    }

    [Fact]
    public void Upgrades_fit_their_heroes()
    {
        UpgradeData[] upgrades = StaticData.GetAllData<UpgradeData>();
        Assert.All(upgrades, upgrade => Assert.InRange(upgrade.attribute, 1, 7));
        // Holds both ways: no hero is without an upgrade, and no upgrade belongs to an unknown
        // hero.
        Assert.Equal(StaticData.GetAllIDs<HeroData>(), upgrades.Select(upgrade => upgrade.heroId).Distinct().Order());
        // An upgradeRequired of 0 means that none is required.
        AllExist<UpgradeData>(upgrades.Select(upgrade => upgrade.upgradeRequired).Where(id => id != 0));
        // Within one hero, no two upgrades may need the same level, or the distinct levels would
        // be fewer than the upgrades.
        Assert.All(upgrades.GroupBy(upgrade => upgrade.heroId), chain =>
            Assert.Equal(chain.Count(), chain.DistinctBy(upgrade => upgrade.heroLevelRequired).Count()));

        Assert.Equal("finalUpgrade", StaticData.GetData<UpgradeData>(UpgradeData.ASCENSION_ID)!.upgradeFunction);
        Assert.Equal("finalUpgrade2", StaticData.GetData<UpgradeData>(UpgradeData.ASCENSION2_ID)!.upgradeFunction);
        // The order counts here, not just the set: sorted by upgradeParams, the sixth teacher must
        // be hero 16.
        uint[] teachers = upgrades.Where(upgrade => upgrade.upgradeFunction == "upgradeGetSkill")
            .OrderBy(upgrade => upgrade.upgradeParams).Select(upgrade => upgrade.heroId).ToArray();
        Assert.Equal([1u, 3u, 10u, 14u, 23u, 16u, 21u, 18u, 24u], teachers);
    }

    [Fact]
    public void Zones_and_monsters_are_complete()
    {
        ZoneData[] zones = StaticData.GetAllData<ZoneData>();
        Assert.Equal(Range(1, 13), zones.Select(zone => zone.id));
        Assert.All(zones, zone => Assert.True(zone.framesTotal > 0));
        // uint.Parse throws on an empty entry, so a stray comma in monsterIds fails as well.
        AllExist<MonsterData>(zones.SelectMany(zone => zone.monsterIds.Split(',').Select(uint.Parse).Append(zone.bossId)));
        AllExist<MonsterData>(zones.Select(zone => zone.subBossId).Where(id => id != 0));
        AllExist<MonsterData>([
            1, 2, 71, 86, 99, .. Range(100, 110), 114, .. Range(116, 130), .. Range(134, 138), 140, 141, .. Range(142, 145)]);
        // Unlike subBossId, an id of 0 is not let through here: each monster needs an image and a
        // sound, and each sound its asset.
        AllExist<AssetData>(StaticData.GetAllData<MonsterData>().Select(monster => monster.assetId));
        AllExist<SoundEffectData>(StaticData.GetAllData<MonsterData>().Select(monster => monster.dieSoundId));
        AllExist<AssetData>(StaticData.GetAllData<SoundEffectData>().Select(sound => sound.assetId));
        AllExist<AssetData>(StaticData.GetAllData<HeroData>().Select(hero => hero.assetId));
    }

    [Fact]
    public void Ancients_outsiders_and_relics_are_complete()
    {
        AllExist<AncientData>(Range(3, 32));
        AllExist<OutsiderData>(Range(1, 10));
        AllExist<ItemBonusTypeData>(Range(1, 28));
        AllExist<AncientData>(StaticData.GetAllData<ItemBonusTypeData>().Select(bonus => bonus.ancientId));
        AllExist<ItemImageData>([1]);
        foreach (string type in (string[])["sword", "amulet", "ring", "helm", "gloves"])
        {
            // Both bounds are inclusive. Images for 1 to 3 and 5 to 8 would fail at rarity 4.
            for (uint rarity = 1; rarity <= 8; rarity++)
                Assert.NotNull(StaticData.GetData<ItemImageData>(image =>
                    image.itemType == type && image.minRarity <= rarity && rarity <= image.maxRarity));
        }
    }

    [Fact]
    public void Mercenaries_have_enough_names()
    {
        Assert.Equal(Range(1, 100), MercenaryNames.maleNames.Keys.Select(key => (uint)key));
        Assert.Equal(Range(1, 100), MercenaryNames.femaleNames.Keys.Select(key => (uint)key));
        // Union drops duplicates within a list as well as between the two, so 200 means that all
        // names differ.
        Assert.Equal(200, MercenaryNames.maleNames.Values.Union(MercenaryNames.femaleNames.Values).Count());
    }
}
