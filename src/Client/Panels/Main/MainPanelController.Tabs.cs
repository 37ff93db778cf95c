using Client.Ui;
using Engine.Layout;
using Logic.Gameplay;
using Logic.Machine;
using Logic.Progression;

namespace Client.Panels;

/// <summary>Which tabs there are so far, and which have news. Asked ten times a second instead of following every event.</summary>
public sealed partial class MainPanelController
{
    private const float SecondsBetweenUpdates = 0.1f;

    private TabAttentionComponent[] _exclamationMarks = [];
    private bool _updateTabs;
    private float _delay;

    /// <summary>From the left to the first tab, from above, and from each to the next.</summary>
    public (float First, float Top, float Distance) tabPlaces = (20, 6, 47);

    protected override void OnUpdate()
    {
        if (!_updateTabs)
            return;
        _delay += Time.Delta;
        if (_delay > SecondsBetweenUpdates)
            UpdateTabs();
    }

    private void BeginTabUpdates()
    {
        _updateTabs = true;
        UpdateTabs();
    }

    private void UpdateTabs()
    {
        _delay = 0;
        bool isKidFriendly = Platform.IsKidFriendlyModeEnabled();
        foreach (var tab in _tabs.Values)
            tab.Object.Active = !(isKidFriendly && tab.hidePanelOnKidFriendlyMode) && (IsOffered(tab.tabButtonType) ?? tab.Object.Active);
        Arrange();
        foreach (var mark in _exclamationMarks)
            mark.Object.Active = HasNews(mark.tabButtonType) ?? mark.Object.Active;
        UpdateStepButton();
    }

    private void UpdateStepButton() => levelQuantityToggle?.Object.Active =
        _currentPanel != null && LevelScalePanelController.SellsLevels(_tabs[_currentPanelId].tabButtonType);

    /// <summary>Puts the tabs side by side, without gaps for those that are still to come.</summary>
    private void Arrange()
    {
        float left = tabPlaces.First;
        foreach (var tab in _tabs.Values)
        {
            if (!tab.Object.Active)
                continue;
            tab.Object.Box.Margin = new Edges(left, tabPlaces.Top, 0, 0);
            left += tabPlaces.Distance;
        }
    }

    /// <returns>Null for tabs that are there from the beginning.</returns>
    private static bool? IsOffered(TabButtonType tab) => tab switch
    {
        TabButtonType.ShopTab => Controllers.userDataController.CanAccessShop(),
        TabButtonType.AncientsTab => Controllers.ancientsController.CanSeeAncientsInGame(),
        TabButtonType.RelicsTab => Controllers.itemsController.CanSeeItemsInGame(),
        TabButtonType.ClansTab => Controllers.guildController.AreClansOffered(),
        TabButtonType.MercenariesTab => Controllers.mercenaryController.CanSeeMercenariesInGame(),
        TabButtonType.OutsidersTab => Controllers.outsidersController.CanSeeOutsidersTabInGame(),
        _ => null,
    };

    /// <returns>Null for tabs that somebody else looks after.</returns>
    private bool? HasNews(TabButtonType tab)
    {
        var player = Controllers.userDataController;
        bool? hasNews = tab switch
        {
            TabButtonType.HeroesTab => _currentPanelId != 0 && player.GetNumWorldResets() == 0 && CanHireFirstHero(),
            TabButtonType.SkillsTab => player.HasNewSkill(),
            TabButtonType.AncientsTab => !player.DidClickOnAncientsTab(),
            TabButtonType.RelicsTab => Controllers.itemsController.HasNewItem(),
            TabButtonType.ClansTab => Controllers.clanRaidPoller.HasPendingRaidRewards() && Controllers.settingsController.AreClanTabRewardNotificationsEnabled(),
            TabButtonType.MercenariesTab => !player.DidClickOnMercenaryTab() || Controllers.mercenaryController.CheckUpdate(),
            TabButtonType.OutsidersTab => !player.DidClickOnTranscendenceTab(),
            _ => null,
        };
        return hasNews == true ? IsOffered(tab) ?? true : hasNews;
    }

    /// <summary>On a phone the arrow that shows new players how to hire lies behind the closed tab.</summary>
    private static bool CanHireFirstHero()
    {
        var hero = Controllers.heroesController.GetHero(HeroRecord.ClickingHero);
        return hero.level == 0 && Controllers.heroesController.CanAfford(hero);
    }
}
