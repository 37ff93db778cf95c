/*
 * Checks how relics are made, equipped, upgraded and salvaged. The constructor plays an empty
 * save, and the tests act on its ItemsController. Find adds simple relics whose whole level lies
 * in one bonus, so that sums over the equipment slots can be worked out by hand. Others let the
 * controller generate relics and check rules that must hold for whatever chance brings.
 */
using Logic.Economy;
using Logic.Gameplay;
using Logic.Saves;

namespace Logic.Tests.Economy;

public sealed class RelicTests : LogicTest
{
    private const uint BossTimer = 3;
    private const uint Laziness = 1;

    private readonly UserDataModel _save;

    public RelicTests() => _save = Play(new());

    private static ItemsController Items => Controllers.itemsController;

    /// <summary>
    /// AddItem assigns the uid and the slot, so the returned relic can be moved or deleted by its
    /// uid.
    /// </summary>
    private static ItemModel Find(uint level = 1, uint rarity = 1)
    {
        var item = new ItemModel { level = level, rarity = rarity, type = "ring", bonusType1 = Laziness, bonus1Distribution = level, bonus1Level = (double)level };
        Items.AddItem(item);
        return item;
    }

    /// <summary>
    /// In these rows the highest level is the zone divided by 25, rounded up and at least 1: zone
    /// 25 gives 1, 26 gives 2 and 1000 gives 40. With persist the level may fall to three quarters
    /// of that, 30 for zone 1000.
    /// </summary>
    [Theory]
    [InlineData(false, 0, 1, 1)]
    [InlineData(false, 25, 1, 1)]
    [InlineData(false, 26, 2, 2)]
    [InlineData(true, 100, 3, 4)]
    [InlineData(true, 1000, 30, 40)]
    public void Every_relic_shares_out_its_level(bool persist, int zone, uint lowest, uint highest)
    {
        _save.highestFinishedZone = _save.highestFinishedZonePersist = zone;
        for (int i = 0; i < 200; i++)
        {
            var item = Items.GetNextAscensionItem(persist);
            Assert.InRange(item.level, lowest, highest);

            uint[] places = [.. new uint[] { 1, 2, 3, 4 }.Where(place => Items.GetBonusType(item, place) != 0)];
            uint[] points = [.. places.Select(place => Items.GetDistribution(item, place))];
            // Each bonus needs at least one point, so a relic of level 2 has two bonuses at most,
            // and none has more than four.
            Assert.InRange(places.Length, 1, (int)Math.Min(item.level, 4));
            Assert.Equal(places.Length, places.Select(place => Items.GetBonusType(item, place)).Distinct().Count());
            // Points are shared out without remainder and in descending order, such as 2, 1, 1 for
            // level 4. Aggregate does the adding because LINQ has no Sum for uint.
            Assert.Equal(item.level, points.Aggregate((a, b) => a + b));
            Assert.Equal(points.OrderDescending(), points);
            Assert.DoesNotContain(0u, points);
        }
    }

    [Fact]
    public void A_reload_brings_the_same_relics_again()
    {
        _save.highestFinishedZonePersist = 500;
        // Saved before the first relic is generated, so both games start from the same random
        // state.
        string saved = _save.ToJsonString();
        var found = Items.GetNextAscensionItem(true);

        var reloaded = new UserDataModel();
        reloaded.SetValuesFromJsonString(saved, false);
        Play(reloaded);
        var again = Items.GetNextAscensionItem(true);
        // The image is not part of what must repeat. It is copied, and the name is then generated
        // again, before the two relics are compared as a whole.
        again.imageId = found.imageId;
        Items.GenerateItemName(again);
        Assert.Equal(found.ToJsonString(), again.ToJsonString());
    }

    [Fact]
    public void Only_equipped_relics_have_an_effect()
    {
        ItemModel[] found = [.. Enumerable.Range(0, 5).Select(_ => Find(level: 2))];
        Assert.Equal([1, 2, 3, 4, 5], found.Select(item => Items.GetSlotFromItem(item.uid)));
        // The relic in slot 5 does not count, which leaves four of level 2.
        Assert.Equal(8, Items.GetAncientLevelsForBonusType(Laziness));

        found[4].bonus1Level = 10;
        // Moving to an occupied slot swaps the two relics. The equipped ones now add up to 2 + 10
        // + 2 + 2 = 16.
        Items.MoveItem(found[4].uid, 2);
        Assert.Equal(found[1], Items.GetItemInSlot(5));
        Assert.Equal(16, Items.GetAncientLevelsForBonusType(Laziness));

        Items.DeleteItem(found[4].uid);
        // Slot 2 stays empty after the deletion, as the relic in slot 5 does not move up by
        // itself, so 6 remain.
        Assert.Equal(6, Items.GetAncientLevelsForBonusType(Laziness));
        Assert.Equal(10, Items.GetTotalSalvagePoints());
    }

    [Fact]
    public void A_relic_without_room_becomes_salvage_points()
    {
        for (int i = 0; i < ItemsController.MAX_SLOTS; i++)
            Find();
        // The relic that finds the 200 slots full keeps uid 0 and turns into 66 points at once,
        // but still counts as received.
        Assert.Equal(0u, Find(level: 3, rarity: 7).uid);
        Assert.Equal((200, 66, 201u), (Items.GetLength(), Items.GetTotalSalvagePoints(), _save.totalRelicsReceived));
    }

    [Theory]
    [InlineData(1, "1 2 4 8 16")]
    [InlineData(2, "2 3 6 11 21")]
    [InlineData(3, "2 4 7 13 26")]
    [InlineData(4, "2 4 8 16 32")]
    public void Upgrades_raise_every_bonus_and_get_dearer(uint bonuses, string costs)
    {
        var item = new ItemModel { level = bonuses, rarity = 1, type = "ring" };
        for (uint place = 1; place <= bonuses; place++)
        {
            // The bonus writes through to the relic, so setting its type and points here changes
            // the item itself.
            var bonus = ItemBonus.Of(item, place);
            (bonus.Type, bonus.Points) = (BossTimer + place - 1, 1);
        }
        Items.AddItem(item);
        Items.AddSalvagePoints(1000);

        List<long> paid = [];
        for (int i = 0; i < 5; i++)
        {
            // Fetched anew for each round, because the cost rises with every upgrade.
            var next = Items.GetUpgradeData(item);
            paid.Add(next.upgradeCost);
            Assert.True(Items.Upgrade(item, next));
        }
        Assert.Equal(costs, string.Join(' ', paid));
        // Each upgrade adds one point to every bonus, so five of them take each from 1 to 6 and
        // the level to six times the number of bonuses.
        Assert.Equal((6 * bonuses, 6u), (item.level, Items.GetDistribution(item, bonuses)));
        // The effect does not grow in step with the points: 6 points give 1 + √6.
        AssertNear("3.449489742783178", Items.GetAncientLevelsForBonusType(BossTimer));

        Items.DeductSalvagePoints(Items.GetTotalSalvagePoints());
        Assert.False(Items.Upgrade(item, Items.GetUpgradeData(item)));
        Assert.Equal(5u, item.upgradeCount);
    }

    /// <summary>
    /// The zone stays the same until its relic is taken, is then -1, and is drawn again by
    /// OnAscend. Over 50 ascensions both 99 and 101 must turn up, and no other zone.
    /// </summary>
    [Fact]
    public void One_zone_of_each_ascension_but_the_first_holds_a_relic()
    {
        Assert.Equal(-1, Items.GetBonusItemZone());
        _save.numAscensionsThisTranscension = 1;
        HashSet<int> zones = [];
        for (int i = 0; i < 50; i++)
        {
            int zone = Items.GetBonusItemZone();
            Assert.Equal(zone, Items.GetBonusItemZone());
            zones.Add(zone);
            Items.OnGetAscensionItem();
            Assert.Equal(-1, Items.GetBonusItemZone());
            Items.OnAscend();
        }
        Assert.Equal([99, 101], zones.Order());
    }

    [Fact]
    public void An_ascension_salvages_only_relics_that_find_no_equipment_slot()
    {
        ItemModel[] found = [.. Enumerable.Range(0, 6).Select(_ => Find())];
        // Deleting brings 5 points and frees slot 2. On ascending, the fifth relic moves into it
        // and the sixth is salvaged for another 5, which makes 10.
        Items.DeleteItem(found[1].uid);
        Items.OnAscend();
        Assert.Equal(4, Items.GetLength());
        Assert.Equal(found[4], Items.GetItemInSlot(2));
        Assert.Equal(10, Items.GetTotalSalvagePoints());
    }

    /// <summary>
    /// A Laziness level costs one point, so level 3 gives 3 although the relic is of level 5. For
    /// the boss timer, level 3 corresponds to 6 points.
    /// </summary>
    [Theory]
    [InlineData(BossTimer, 3, 6, 6)]
    [InlineData(Laziness, 3, 5, 3)]
    public void Relics_of_old_saves_get_points(uint bonusType, int bonusLevel, uint level, uint points)
    {
        var item = new ItemModel { level = level, bonusType1 = bonusType, bonus1Level = bonusLevel };
        Items.MigrateItem(item);
        Assert.Equal(points, item.bonus1Distribution);
    }
}
