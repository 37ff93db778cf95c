/*
 * Runs the checks in two stages and gathers their results in one Findings. The raw files come
 * first; if they have no faults, the tables are loaded, the game's controllers are started with a
 * new user model, and the remaining rules run.
 */
using ContentCheck.Rules;
using Logic.Content;
using Logic.Gameplay;
using Logic.Saves;

namespace ContentCheck;

/// <summary>Everything that the game takes for granted about its content.</summary>
public static class ContentRules
{
    public static Findings Check()
    {
        var findings = new Findings();
        FileRules.Check(findings);
        // The later rules work on loaded tables, so faults there show only once the files are in
        // order.
        if (findings.Faults.Count > 0)
            return findings;

        ContentTables.Load();
        findings.Require(Controllers.Init(new UserDataModel(), dispatchInitializationEvent: false, isAscending: false), "StaticData",
            "the game does not start with these tables; its log tells why.");
        HeroRules.Check(findings);
        UpgradeRules.Check(findings);
        MonsterRules.Check(findings);
        ZoneRules.Check(findings);
        AncientRules.Check(findings);
        RelicRules.Check(findings);
        AchievementRules.Check(findings);
        MercenaryRules.Check(findings);
        ShopRules.Check(findings);
        SoundRules.Check(findings);
        PictureRules.Check(findings);
        return findings;
    }

    /// <summary>
    /// Both ends count: 3 and 32 give 30 ids.
    /// </summary>
    internal static IEnumerable<uint> Range(int first, int last) => Enumerable.Range(first, last - first + 1).Select(id => (uint)id);
}
