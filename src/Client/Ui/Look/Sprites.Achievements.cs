using Engine.Graphics;
using Logic.Content;
using Logic.Gameplay;

namespace Client.Ui;

public static partial class Sprites
{
    /// <summary>The icons by the name of what the achievements of a group count.</summary>
    private static readonly Dictionary<string, uint> achievementGroupIcons = new()
    {
        ["gold"] = 99,
        ["highestFinishedZone"] = 88,
        ["maxDps"] = 120,
        ["mostClicksPerSecond"] = 124,
        ["mostCritsPerSecond"] = 64,
        ["numWorldResets"] = 84,
        ["totalBossKills"] = 106,
        ["totalClicks"] = 92,
        ["totalGold"] = 96,
        ["totalHeroLevels"] = 116,
        ["totalKills"] = 102,
        ["totalUpgrades"] = 112,
        ["treasureChestsKilled"] = 62,
        ["totalRelicsReceived"] = 120,
        ["totalMercenariesBuried"] = 102,
        ["totalMercenariesRevived"] = 120,
        ["goldQuestsCompleted"] = 62,
        ["relicQuestsCompleted"] = 62,
        ["rubyQuestsCompleted"] = 62,
        ["skillQuestsCompleted"] = 62,
        ["heroSoulQuestsCompleted"] = 62,
        ["total5MinuteQuests"] = 62,
        ["rushwickBuried"] = 102,
        ["highestMercenaryLevelEver"] = 116,
        ["rarestMercenaryEver"] = 120,
        ["mercenaryCount"] = 112,
        ["numberOfTranscensions"] = 198,
        ["transcendentHighestFinishedZone"] = 198,
        ["ancientSoulsTotal"] = 198,
        ["tallowmereLogin"] = 152,
    };

    private static readonly Lazy<Drawing> _rim = new(() => LoadDrawing("Ui/achievement-rim.svg"));
    private static readonly string[] _metals = ["bronze", "silver", "gold"];

    /// <summary>The steps of a group share an icon. Its rim tells how far each of them is.</summary>
    private static readonly (string Ending, Func<Drawing, Drawing> Change)[] _achievementLooks =
        [.. _metals.Select(metal => ("_" + metal, (Func<Drawing, Drawing>)(icon => icon.Under(_rim.Value.With(shown: [metal])))))];

    public static Picture GetAchievementIcon(uint achievementId) => GetAchievementIcon(Record<AchievementData>(achievementId));

    public static Picture GetAchievementIcon(AchievementData achievementData) =>
        icons[$"Icon{achievementData.iconId:0000}_{_metals[GetRank(achievementData)]}"];

    /// <summary>The rank of an achievement in its group, in the order of the metals.</summary>
    private static int GetRank(AchievementData achievementData)
    {
        var group = Controllers.achievementsController.GetAchievementGroupByFunction(achievementData.checkFunction)!;
        int last = group.numAchievementsInGroup - 1;
        // The first step is bronze, the last one gold, and so is a group's only one.
        return last == 0 ? 2 : (2 * group.GetIndexInGroup(achievementData.id) + last / 2) / last;
    }

    /// <summary>Null for a group without an icon.</summary>
    public static Picture? GetAchievementGroupIcon(string groupId) =>
        achievementGroupIcons.TryGetValue(groupId, out uint iconId) ? GetIcon(iconId) : null;
}
