/*
 * Describes the screens as data and gives each its heading. ShowPanelContent uses a type's number
 * as the index into All, so a new type needs its entry at the same position as in the enum. The
 * settings decide what UpdateDisplay shows around a screen and whether ShowPanelContent keeps the
 * stack beneath it; the builder runs when GetOrBuild first needs the screen. GetHeading is asked
 * by UpdateHeader whenever the stack changes.
 */
using Logic.Gameplay;
using Logic.Machine;
using Logic.Texts;

namespace Client.Clans;

/// <summary>Every screen of the clan panel: its template, what stands around it, and its heading.</summary>
static class ClanSubpanels
{
    /// <summary>
    /// Static initializers run from top to bottom, so these four have to stay above All, or its
    /// entries would copy settings with every flag false. Not being stackable, a screen with these
    /// settings clears the stack when it opens.
    /// </summary>
    private static readonly ClanSubpanelSettings _member = new() { ShowHeader = true, ShowTabs = true, ShowRefreshButton = true };
    /// <summary>
    /// Stackable, so that a screen can open over it: ImmortalDamageScores on ImmortalRaids gives a
    /// stack of two, and closing it leads back to the raid. Opening ClanOptions instead leaves a
    /// stack of one.
    /// </summary>
    private static readonly ClanSubpanelSettings _raid = _member with { IsStackable = true };
    /// <summary>
    /// Has no refresh button, unlike the raid screens that it can lie on.
    /// </summary>
    private static readonly ClanSubpanelSettings _onTop = new() { ShowHeader = true, ShowTabs = true, IsStackable = true };
    /// <summary>
    /// Without tabs, so GetOrBuild puts these screens into subPanelHolder.
    /// </summary>
    private static readonly ClanSubpanelSettings _joining = new() { ShowHeader = true, IsStackable = true };

    /// <summary>One screen for each type, in the order of their numbers.</summary>
    public static ClanSubpanelData[] All { get; } =
    [
        new(ClanSubpanelType.ClansDisabled, default),
        new(ClanSubpanelType.ClanMessages, _member, ClanChatTemplate.BuildForDisplay),
        new(ClanSubpanelType.ImmortalRaids, _raid, ClanImmortalRaidTemplate.Build),
        new(ClanSubpanelType.LegacyRaids, _raid, ClanLegacyRaidsTemplate.Build),
        new(ClanSubpanelType.ClanManagement, _raid, ClanManagementTemplate.Build),
        new(ClanSubpanelType.ClanOptions, _member, ClanOptionsTemplate.Build),
        new(ClanSubpanelType.MainMenu, _joining with { ShowRefreshButton = true, CanCloseClanUI = true }, ClanSelectTemplate.Build),
        new(ClanSubpanelType.ChangeNickname, _joining with { CanCloseClanUI = true }, ClanNicknameTemplate.Build),
        new(ClanSubpanelType.FindClan, _joining, FindClanTemplate.Build),
        new(ClanSubpanelType.ClanSearchResults, _joining, ClanFoundTemplate.Build),
        new(ClanSubpanelType.CreateClan, _joining, CreateClanTemplate.Build),
        new(ClanSubpanelType.CheckMembershipStatus, new() { ShowHeader = true, ShowRefreshButton = true, CanCloseClanUI = true }, ClanRequestTemplate.Build),
        new(ClanSubpanelType.ClanRoster, _member, ClanChatTemplate.BuildRoster),
        new(ClanSubpanelType.MobileMenu, new() { ShowHeader = true, ShowRefreshButton = true, CanCloseClanUI = true, IsStackable = true }, ClanMenuTemplate.Build),
        new(ClanSubpanelType.AssignClanMaster, _onTop, AssignClanMasterTemplate.Build),
        new(ClanSubpanelType.ImmortalDamageScores, _onTop, ClanRaidDamageScoresTemplate.Build),
        new(ClanSubpanelType.ImmortalBonusDamageScores, _onTop, ClanRaidDamageScoresTemplate.Build),
        new(ClanSubpanelType.TodaysTitanDamageScores, _onTop, ClanRaidDamageScoresTemplate.Build),
        new(ClanSubpanelType.YesterdaysTitanDamageScores, _onTop, ClanRaidDamageScoresTemplate.Build),
        new(ClanSubpanelType.TitanHuntLog, _onTop, ClanHuntLogTemplate.Build),
    ];

    /// <summary>The heading can be a name that somebody chose.</summary>
    public static string GetHeading(ClanSubpanelType? type)
    {
        // A phone shows the clan's name above its menu and the desktop above the message board, as
        // each is the starting screen there.
        bool isMobile = Platform.IsMobileDisplay();
        // An empty stack gives a null type, which ends in the last arm with the general heading.
        // So do the search results on the desktop, and on a phone while no found clan has a name.
        return type switch
        {
            ClanSubpanelType.ClanMessages => isMobile ? MTexts.message_board : Controllers.guildController.GetGuildName(),
            ClanSubpanelType.ImmortalRaids => isMobile ? ITexts.immortal_raids : ITexts.immortals,
            ClanSubpanelType.LegacyRaids => LTexts.legacy_raids,
            ClanSubpanelType.ClanManagement => MTexts.manage,
            ClanSubpanelType.ClanOptions => OTexts.options,
            ClanSubpanelType.ClanSearchResults when isMobile => Controllers.guildController.GetFoundGuildInfo()?.guild?.name ?? CTexts.clans,
            ClanSubpanelType.ClanRoster => CTexts.clan_members,
            ClanSubpanelType.MobileMenu => Controllers.guildController.GetGuildName(),
            ClanSubpanelType.AssignClanMaster => ATexts.assign_clan_master,
            ClanSubpanelType.ImmortalDamageScores => TTexts.todays_raid,
            ClanSubpanelType.ImmortalBonusDamageScores => TTexts.todays_bonus_raid,
            ClanSubpanelType.TitanHuntLog => HTexts.hunt_log,
            _ => CTexts.clans,
        };
    }
}
