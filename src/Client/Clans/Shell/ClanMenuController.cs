/*
 * Leads a phone's player from the clan menu to the screens behind it. A click asks the enclosing
 * ClanPanelController for the screen of that button's type, and OnUpdate keeps the marks for
 * waiting raid rewards current.
 */
using Client.Panels;
using Client.Ui;
using Logic.Gameplay;

namespace Client.Clans;

/// <summary>The phone's way to the screens of a member: one button for each.</summary>
public sealed class ClanMenuController : ClanSubpanelController
{
    /// <summary>
    /// Needs exactly one entry for ClanManagement, since Single in Refresh throws on none or two.
    /// </summary>
    public required (ClanSubpanelType Type, ButtonView Button)[] buttons;
    /// <summary>
    /// Needs both raid types as keys, or OnUpdate throws.
    /// </summary>
    public required Dictionary<ClanSubpanelType, TabAttentionComponent> attentions;

    /// <summary>Only the clan's master has something to manage.</summary>
    public override void Refresh() =>
        buttons.Single(entry => entry.Type == ClanSubpanelType.ClanManagement).Button.Object.Active = Controllers.guildController.IsPlayerGuildMaster();

    protected override void OnStarted()
    {
        // The panel is looked up at the click; if there is none above this object, nothing
        // happens.
        foreach (var (type, button) in buttons)
            button.SetText(ClanSubpanels.GetHeading(type)).SetCallback(() => Object.GetInParents<ClanPanelController>()?.ShowContentForTab((int)type));
    }

    protected override void OnUpdate()
    {
        attentions[ClanSubpanelType.ImmortalRaids].Object.Active = Controllers.clanRaidPoller.HasPendingImmortalRaidRewards();
        attentions[ClanSubpanelType.LegacyRaids].Object.Active = Controllers.clanRaidPoller.HasPendingLegacyRaidRewards();
    }
}
