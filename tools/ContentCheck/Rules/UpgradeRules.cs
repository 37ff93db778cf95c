/*
 * Reports faults in the upgrades of heroes. The public Check passes every upgrade to the private
 * Check, which tests one record by itself, and passes each hero's upgrades to CheckChain, which
 * tests them as a set. After that it tests what spans the table: one teacher for each skill, and
 * the two upgrades that end a world.
 */
using System.Globalization;
using Logic.Content;

namespace ContentCheck.Rules;

internal static class UpgradeRules
{
    private const string Table = "upgrades";

    // Developers level this hero up to 200 and expect the ascension.
    private const uint AscensionHero = 20;
    private const uint HighestAscensionLevel = 200;

    /// <summary>The hero who teaches skill 1, 2 and so on.</summary>
    private static readonly uint[] _teachers = [1, 3, 10, 14, 23, 16, 21, 18, 24];

    public static void Check(Findings findings)
    {
        var upgrades = StaticData.GetAllData<UpgradeData>();
        foreach (var upgrade in upgrades)
            Check(findings, upgrade);

        // The loop runs over heroes instead of grouping upgrades, so a hero without any gets an
        // empty chain and is reported for it.
        foreach (uint hero in StaticData.GetAllIDs<HeroData>())
            CheckChain(findings, hero, [.. upgrades.Where(upgrade => upgrade.heroId == hero)]);

        for (int skill = 1; skill <= _teachers.Length; skill++)
        {
            // The parameter is compared as text, so "3" is a lesson in skill 3 but "03" is not.
            UpgradeData[] lessons = [.. upgrades.Where(upgrade =>
                upgrade.upgradeFunction == "upgradeGetSkill" && upgrade.upgradeParams == $"{skill}")];
            // The length is tested before the first lesson is read, since there may be none. Skill
            // ids start at 1: skill 3 belongs to hero 10.
            findings.Require(lessons.Length == 1 && lessons[0].heroId == _teachers[skill - 1], "StaticData/upgrades.json",
                $"skill {skill} must be taught by one upgrade (upgradeGetSkill) of hero {_teachers[skill - 1]}.");
        }

        var ascension = StaticData.GetData<UpgradeData>(UpgradeData.ASCENSION_ID);
        // If the record is absent, the pattern fails on null, so existence needs no test of its
        // own.
        findings.Require(
            ascension is { upgradeFunction: "finalUpgrade", heroId: AscensionHero, heroLevelRequired: <= HighestAscensionLevel },
            Table, UpgradeData.ASCENSION_ID,
            $"must be the finalUpgrade of hero {AscensionHero}, from level {HighestAscensionLevel} at the latest.");
        // MaxBy keeps the first of several equal levels, so this also fails if an upgrade earlier
        // in the table needs the same level as the ascension.
        findings.Require(upgrades.Where(upgrade => upgrade.heroId == AscensionHero).MaxBy(upgrade => upgrade.heroLevelRequired) == ascension,
            Table, UpgradeData.ASCENSION_ID, "must be the last upgrade of its hero.");
        findings.Require(StaticData.GetData<UpgradeData>(UpgradeData.ASCENSION2_ID)?.upgradeFunction == "finalUpgrade2",
            Table, UpgradeData.ASCENSION2_ID, "must be the finalUpgrade2.");
    }

    private static void Check(Findings findings, UpgradeData upgrade)
    {
        void Require(bool isRight, string advice) => findings.Require(isRight, Table, upgrade.id, advice);

        findings.RequireExisting<HeroData>(upgrade.heroId, Table, upgrade.id, "heroId");
        // With 0 the upgrade asks for no other one first; any other value must be the id of an
        // upgrade.
        if (upgrade.upgradeRequired != 0)
            findings.RequireExisting<UpgradeData>(upgrade.upgradeRequired, Table, upgrade.id, "upgradeRequired");
        Require(upgrade.attribute is >= 1 and <= 7, $"attribute {upgrade.attribute} is no price; use 1 to 7.");
        Require(upgrade.heroLevelRequired > 0, "heroLevelRequired must be above 0.");
        Require(upgrade.name.Length > 0 && upgrade.description.Length > 0, "name and description must not be empty.");

        // Split returns at least one element whatever the text, so the last one can be read
        // without a test.
        string[] parameters = upgrade.upgradeParams.Split(',');
        // The amount is the last parameter: in "5,100" it is 100. The invariant culture reads
        // "0.5" alike on every machine. Zero and negative amounts count as no number here, so the
        // cases below need no test of the sign.
        bool isNumber = double.TryParse(parameters[^1], NumberStyles.Float, CultureInfo.InvariantCulture, out double amount) && amount > 0;
        // 2.5 is a number but not whole; 25 is both.
        bool isWhole = isNumber && amount == Math.Floor(amount);
        switch (upgrade.upgradeFunction)
        {
            // The first parameter has to repeat the upgrade's own heroId, so a record copied from
            // another hero is caught: hero 5 needs "5,100", not "4,100".
            case "upgradeHeroPercent":
                Require(parameters.Length == 2 && isNumber && parameters[0] == $"{upgrade.heroId}",
                    $"upgradeParams must be \"{upgrade.heroId},100\" for 100 % more damage.");
                break;
            case "upgradeClickPercent" or "upgradeEveryonePercent" or "upgradeGetSkill":
                Require(parameters.Length == 1 && isWhole, "upgradeParams must be a whole number above 0.");
                break;
            case "upgradeGoldFoundPercent" or "upgradeClickDpsPercent" or "upgradeCriticalChance" or "upgradeCriticalDamage":
                Require(parameters.Length == 1 && isNumber, "upgradeParams must be a number above 0.");
                break;
            // These two kinds are tied to their ids, and their parameters are not tested.
            case "finalUpgrade" or "finalUpgrade2":
                Require(upgrade.id is UpgradeData.ASCENSION_ID or UpgradeData.ASCENSION2_ID, "only upgrades 106 and 132 end a world.");
                break;
            default:
                Require(false, $"the game does not know the upgradeFunction \"{upgrade.upgradeFunction}\".");
                break;
        }
    }

    /// <summary>
    /// The findings stand at the hero, since each of these faults lies in the set and not in one
    /// upgrade.
    /// </summary>
    private static void CheckChain(Findings findings, uint hero, UpgradeData[] chain)
    {
        findings.Require(chain.Length is >= 4 and <= 7, "heroes", hero, $"has {chain.Length} upgrades; give every hero four to seven.");
        // Fewer distinct levels than upgrades means that at least two are equal: levels 10, 25, 25
        // and 50 give 3 for a chain of 4.
        findings.Require(chain.DistinctBy(upgrade => upgrade.heroLevelRequired).Count() == chain.Length, "heroes", hero,
            "two of its upgrades need the same level; their order would be a matter of luck.");
        findings.Require(chain.DistinctBy(upgrade => upgrade.iconId).Count() == chain.Length, "heroes", hero,
            "two of its upgrades have the same icon.");
    }
}
