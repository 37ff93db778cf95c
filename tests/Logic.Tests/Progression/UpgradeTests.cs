/*
 * Checks what hero upgrades do, when they can be bought and how they are described. The
 * constructor starts a new game and then turns the events that upgrades may raise into short texts
 * in one shared list, so a test can compare which events came and in what order. The tests act
 * through the upgrades controller and read the outcome from the heroes, the gold, the save and
 * that list.
 */
using Logic.Content;
using Logic.Core;
using Logic.Gameplay;
using Logic.Progression;
using Logic.Saves;

namespace Logic.Tests.Progression;

public sealed class UpgradeTests : LogicTest
{
    /// <summary>
    /// xUnit builds a new instance for each test and each row of a theory, so the list starts empty
    /// every time.
    /// </summary>
    private readonly List<string> _events = [];

    public UpgradeTests()
    {
        // The game has to start before the handlers are attached; otherwise events raised by the
        // start itself would end up in the list.
        Play(new());
        UpgradeEvents.HeroUpgraded += hero => _events.Add($"hero {hero.id}");
        UpgradeEvents.AllHeroesUpgraded += () => _events.Add("heroes");
        UpgradeEvents.UpgradePurchased += upgrade => _events.Add($"bought {upgrade.id}");
        UpgradeEvents.MultipleUpgradesPurchased += () => _events.Add("bought many");
        SkillEvents.SkillUnlocked += skill => _events.Add($"skill {skill.id}");
        UserDataEvents.CritDamageChanceChanged += () => _events.Add("chance");
        GameEvents.PlayerRequestedAscension += () => _events.Add("ascend");
        GameEvents.PlayerRequestedTranscension += () => _events.Add("transcend");
        AudioEvents.PlaySFX += sound => _events.Add($"sound {sound}");
    }

    private static UpgradesController Upgrades => Controllers.upgradesController;
    private static HeroesController Heroes => Controllers.heroesController;
    private static UserDataModel Save => Controllers.userDataController.GetUserDataModel();

    /// <summary>
    /// The seven values are, in order, the damage of hero 5, the multipliers for clicks, all DPS
    /// and gold, the click DPS percentage, the gain in critical chance and the gain in critical
    /// damage plus 1. Percentages become factors, so 25 gives 1.25. The hero percentage takes its
    /// hero from the first parameter, 5, whereas the click percentage reports the upgrade's own
    /// heroId, 2.
    /// </summary>
    [Theory]
    [InlineData("upgradeHeroPercent", "5, 25", "1.25 1 1 1 0 0 1", "hero 5")]
    [InlineData("upgradeClickPercent", "20", "1 1.2 1 1 0 0 1", "hero 2")]
    [InlineData("upgradeEveryonePercent", "20", "1 1 1.2 1 0 0 1", "heroes")]
    [InlineData("upgradeGoldFoundPercent", "12.5", "1 1 1 1.125 0 0 1", "")]
    [InlineData("upgradeClickDpsPercent", "0.5", "1 1 1 1 0.5 0 1", "")]
    [InlineData("upgradeCriticalChance", "3", "1 1 1 1 0 3 1", "chance")]
    [InlineData("upgradeCriticalDamage", "3", "1 1 1 1 0 0 4", "")]
    [InlineData("upgradeGetSkill", "3", "1 1 1 1 0 0 1", "skill 3")]
    [InlineData("upgradePerLevel", "3", "1 1 1 1 0 0 1", "")]
    public void Each_function_has_its_effect(string function, string parameters, string values, string events)
    {
        // Both critical values may start above zero, so they are noted first and only their growth
        // is compared.
        float criticalMultiplier = Save.criticalMultiplier;
        float criticalChance = Save.baseCriticalClickChance;
        Upgrades.InvokeUpgrade(new UpgradeData { heroId = 2, upgradeFunction = function, upgradeParams = parameters });

        // All seven values stand in one text, so an effect that changes a neighbour as well is
        // caught. The invariant format keeps the decimal point whatever the culture of the
        // machine.
        Assert.Equal(values, FormattableString.Invariant(
            $"{Heroes.GetHero(5).damageMultiplier} {Save.clickMultiplier} {Save.allDpsMultiplier} {Save.goldMultiplier} {Save.clickDpsPercent} {Save.baseCriticalClickChance - criticalChance} {Save.criticalMultiplier - criticalMultiplier + 1}"));
        Assert.Equal(events, string.Join(", ", _events));
        Assert.Equal(function == "upgradeGetSkill", Controllers.skillsController.IsSkillUnlocked(3));
    }

    [Fact]
    public void An_upgrade_is_bought_once_for_its_price_at_its_level()
    {
        var upgrade = Upgrades.GetUpgradesForHeroWithID(4)[0];
        var price = Upgrades.GetCost(upgrade);
        Assert.Equal(new BigNumber("1e4"), price);
        // Gold for almost three purchases, 29,999, shows that the first refusal is due to the
        // missing hero level and the last one to the upgrade being owned already. Only one price
        // is taken, which leaves 19,999.
        Controllers.goldController.SetGold(price * 3 - 1);
        Assert.False(Upgrades.PurchaseUpgrade(upgrade));

        Heroes.GetHero(4).level = upgrade.heroLevelRequired;
        Assert.True(Upgrades.PurchaseUpgrade(upgrade));
        Assert.False(Upgrades.PurchaseUpgrade(upgrade));
        Assert.Equal(price * 2 - 1, Controllers.goldController.GetCurrentGold());
        Assert.Equal(1, Save.totalUpgrades);
        Assert.Equal(["hero 4", $"bought {upgrade.id}", "sound 38"], _events);
    }

    /// <summary>Multiplied, a price of 1.76 billion would come out a trace higher.</summary>
    [Fact]
    public void Exactly_the_price_is_enough() => Assert.All(StaticData.GetAllData<UpgradeData>(), upgrade =>
    {
        // The gold is rounded to a whole number, so a cost that comes out even slightly above its
        // whole price would make the upgrade unaffordable here.
        Controllers.goldController.SetGold(Upgrades.GetCost(upgrade).Round());
        Assert.True(Upgrades.CanAffordUpgrade(upgrade));
    });

    [Theory]
    [InlineData(UpgradeData.ASCENSION_ID, "ascend")]
    [InlineData(UpgradeData.ASCENSION2_ID, "transcend")]
    public void Asking_to_start_over_costs_nothing(uint id, string request)
    {
        var upgrade = StaticData.GetData<UpgradeData>(id)!;
        var gold = Upgrades.GetCost(upgrade);
        Controllers.goldController.SetGold(gold);
        Heroes.GetHero(upgrade.heroId).level = upgrade.heroLevelRequired;

        // Level and gold are both sufficient, and the call returns true. Yet the upgrade only
        // raises its request: the gold stays, the upgrade does not count as owned, and no "bought"
        // event comes.
        Assert.True(Upgrades.PurchaseUpgrade(upgrade));

        Assert.Equal([request, "sound 38"], _events);
        Assert.Equal((gold, false), (Controllers.goldController.GetCurrentGold(), Upgrades.HasUpgrade(id)));
    }

    [Fact]
    public void The_first_heroes_spend_the_gold_first()
    {
        Heroes.GetHero(3).level = Heroes.GetHero(2).level = 1000;
        var second = Upgrades.GetUpgradesForHeroWithID(2);
        var third = Upgrades.GetUpgradesForHeroWithID(3);
        var forSecond = second.Select(Upgrades.GetCost).Aggregate((a, b) => a + b);
        // The gold covers every upgrade of hero 2 and just the first of hero 3. Any other order of
        // buying would leave one of hero 2 unbought or the first of hero 3 missing.
        Controllers.goldController.SetGold(forSecond + Upgrades.GetCost(third[0]));

        Upgrades.BuyAllAvailableUpgrades();
        Assert.All(second, upgrade => Assert.True(Upgrades.HasUpgrade(upgrade)));
        Assert.Equal([true, false], third[..2].Select(Upgrades.HasUpgrade));
        Assert.Equal(0, Controllers.goldController.GetCurrentGold());
        Assert.Equal("bought many", _events[^1]);

        // Later the purchase goes on where the gold ran out.
        Controllers.goldController.SetGold(Upgrades.GetCost(third[1]));
        Upgrades.BuyAllAvailableUpgrades();
        Assert.True(Upgrades.HasUpgrade(third[1]));
        // The first round bought those of hero 2 and one of hero 3, the second round one more;
        // owned upgrades are not counted again.
        Assert.Equal(second.Length + 2, Save.totalUpgrades);
    }

    [Fact]
    public void The_tooltip_tells_price_need_and_effect()
    {
        var upgrade = Upgrades.GetUpgradesForHeroWithID(2)[0];
        string hero = StaticData.GetData<HeroData>(2)!.name;
        // The short form drops price, required level, colours and description and keeps the bare
        // effect.
        Assert.Equal($"Increases {hero}'s DPS by 100%.", Upgrades.GetTooltip(upgrade, shorten: true));
        // Line breaks in this raw string are those of the source file, and the blank line before
        // the description is part of the expected text.
        Assert.Equal(
            $"""
            <color=#ffff00>Cost 500 Gold</color>
            <color=#FF3300>Requires hero level: 10
            </color>Increases <color=#00F462>{hero}</color>'s DPS by <color=#00F462>100</color>%.

            <color=#FFCC66>{upgrade.description}</color>
            """,
            Upgrades.GetTooltip(upgrade, shorten: false));
    }

    /// <summary>
    /// A "%s" left in the text would be a placeholder that no parameter has filled.
    /// </summary>
    [Fact]
    public void Every_upgrade_of_the_game_can_be_explained() =>
        Assert.All(StaticData.GetAllData<UpgradeData>(), upgrade => Assert.DoesNotContain("%s", Upgrades.GetTooltip(upgrade, false)));
}
