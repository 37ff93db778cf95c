using Engine.Graphics;

namespace Client.Ui;

public static partial class Sprites
{
    /// <summary>By the name of what the achievements of a group count.</summary>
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

    /// <summary>Null for a group without an icon.</summary>
    public static Picture? GetAchievementGroupIcon(string groupId) =>
        achievementGroupIcons.TryGetValue(groupId, out uint iconId) ? GetIcon(iconId) : null;
}
