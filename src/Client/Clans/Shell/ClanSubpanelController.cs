using Client.Panels;

namespace Client.Clans;

/// <summary>One of the screens of the clan panel.</summary>
public class ClanSubpanelController : PanelController
{
    /// <summary>Up to which news it is drawn, by the clans' clock.</summary>
    public long lastRefresh { get; set; }

    /// <summary>The screen asks to be closed.</summary>
    public Action? RemoveFromDisplay { get; set; }

    /// <summary>Asks the server for everything it shows, and draws it anew.</summary>
    public virtual void Refresh() { }

    public virtual void DisableBackButton() { }
    public virtual void EnableBackButton() { }

    public void OnClosedByPlayer() => RemoveFromDisplay?.Invoke();
}
