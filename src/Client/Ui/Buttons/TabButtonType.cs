namespace Client.Ui;

/// <summary>The tabs of the main panel by what they hold.</summary>
public enum TabButtonType
{
    HeroesTab,
    SkillsTab,
    ShopTab,
    AchievementsTab,
    StatsTab,
    AncientsTab,
    RelicsTab,
    ClansTab,
    MercenariesTab,
    OutsidersTab,
    ImmortalsRaidTab,
    LegacyRaidTab,
}
