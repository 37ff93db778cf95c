using Logic.Clans;
using Logic.Gameplay;

namespace Client.Clans;

/// <summary>The immortal's page: first the choice of a class, from then on the fight.</summary>
public sealed class ClanImmortalRaidPanelController : ClanSubpanelController
{
    public ClanClassSelectionController classSelectionPanel = null!;
    public ClanFightImmortalsPanelController fightImmortalPanel = null!;

    private static GuildController Clan => Controllers.guildController;

    public override void Refresh()
    {
        classSelectionPanel.Object.Active = fightImmortalPanel.Object.Active = false;
        Clan.LoadGuildInfo(_ => Clan.UpdatePlayerExtended(_ => ShowPanel()));
    }

    protected override void OnCreated() => classSelectionPanel.Object.Active = fightImmortalPanel.Object.Active = false;

    protected override void OnUpdate() => Controllers.clanRaidPoller.ClearPendingImmortalRaidRewards();

    /// <summary>Whoever has gone to another page waits for that one's answers, which this one's next question would take away.</summary>
    private void ShowPanel()
    {
        if (!IsActive)
            return;
        bool hasClass = Clan.GetUserClanRaidClassId() != GuildController.NO_CLASS_ID;
        (classSelectionPanel.Object.Active, fightImmortalPanel.Object.Active) = (!hasClass, hasClass);
        if (hasClass)
            fightImmortalPanel.Refresh();
    }
}
