namespace Client.Clans;

/// <summary>The screens of the clan panel. Its tabs have these numbers as their ids.</summary>
public enum ClanSubpanelType
{
    ClansDisabled,
    ClanMessages,
    ImmortalRaids,
    LegacyRaids,
    ClanManagement,
    ClanOptions,
    MainMenu,
    ChangeNickname,
    FindClan,
    ClanSearchResults,
    CreateClan,
    CheckMembershipStatus,
    ClanRoster,
    MobileMenu,
    AssignClanMaster,
    ImmortalDamageScores,
    ImmortalBonusDamageScores,
    TodaysTitanDamageScores,
    YesterdaysTitanDamageScores,
    TitanHuntLog,
}
