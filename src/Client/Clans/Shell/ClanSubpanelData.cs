using Logic.Gameplay;
using Logic.Machine;

namespace Client.Clans;

/// <param name="subpanelPrefab">Builds the screen when it is first shown; null where this display has none.</param>
public sealed record ClanSubpanelData(ClanSubpanelType id, ClanSubpanelSettings settings, Func<ClanSubpanelController>? subpanelPrefab = null)
{
    /// <summary>Whether the screen may stay below others. Desktop displays forget none.</summary>
    public bool CanShowPanel() => Platform.IsDesktopDisplay() || SuitsPlayer && !settings.AutoRemoveFromStack;

    private bool SuitsPlayer
    {
        get
        {
            var clan = Controllers.guildController;
            return id switch
            {
                ClanSubpanelType.ClansDisabled => true,
                ClanSubpanelType.CheckMembershipStatus => clan.IsPendingClanMember(),
                >= ClanSubpanelType.MainMenu and <= ClanSubpanelType.CreateClan => !clan.IsFullClanMember() && !clan.IsPendingClanMember(),
                _ => clan.IsFullClanMember(),
            };
        }
    }
}
