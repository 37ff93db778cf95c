/*
 * Lists the members' damage in one raid, the highest first, under a line with the total. GetScores
 * picks the raid by the type of the screen, and ShowImmortalDamage draws it with rows from a cache
 * that exists from OnCreated until OnDestroyed.
 */
using Client.Ui;
using Engine.Scenes;
using Engine.Widgets;
using Logic.Core;
using Logic.Gameplay;
using Logic.Texts;

namespace Client.Clans;

/// <summary>The scores of a raid on phones. Other displays have a popup for them.</summary>
public sealed class ClanRaidDamageScoresPanelController : ClanSubpanelController
{
    private PrefabCache<RaidDamageEntryController> _cache = null!;

    public Label header = null!;
    public SceneObject entryHolder = null!;

    /// <summary>
    /// Static, because ClanPanelController also uses it for the popup. Null, as for a type without
    /// scores, means an empty list here and no popup there.
    /// </summary>
    public static Dictionary<string, string>? GetScores(ClanSubpanelType type) => type switch
    {
        ClanSubpanelType.ImmortalDamageScores => Controllers.guildController.GetImmortalDamageScores(),
        ClanSubpanelType.ImmortalBonusDamageScores => Controllers.guildController.GetImmortalBonusDamageScores(),
        ClanSubpanelType.TodaysTitanDamageScores => Controllers.guildController.GetTodaysLegacyRaidTotalDamage(),
        ClanSubpanelType.YesterdaysTitanDamageScores => Controllers.guildController.GetYesterdaysLegacyRaidTotalDamage(),
        _ => null,
    };

    public void ShowImmortalDamage(ClanSubpanelType type)
    {
        // The rows of the last raid go back first, or the new ones would join them.
        _cache.StowAll();
        var total = RaidScores.Show(GetScores(type) ?? [], () => _cache.Get(entryHolder), isRanking: true);
        TextFuncs.SetText(header, TTexts.total_damage_s.Localize(NumericFuncs.Shorten(total)));
    }

    protected override void OnCreated() => _cache = new PrefabCache<RaidDamageEntryController>(Object, RaidDamageEntryTemplate.Build);
    protected override void OnDestroyed() => _cache.Dispose();
}
