using Client.Panels;
using Engine.Widgets;

namespace Client.Clans;

/// <summary>One of the screens of the clan panel.</summary>
public class ClanSubpanelController : PanelController
{
    /// <summary>The time of the news that the screen shows, by the clans' clock.</summary>
    public long lastRefresh { get; set; }

    /// <summary>The screen asks to be closed.</summary>
    public Action? RemoveFromDisplay { get; set; }

    /// <summary>Has the cursor when the screen opens, so that nobody plays the game with what they type. A phone's keyboard would cover the screen.</summary>
    public virtual TextField? FirstField => null;

    /// <summary>Asks the server for everything that the screen shows, and draws it anew.</summary>
    public virtual void Refresh() { }

    public virtual void DisableBackButton() { }
    public virtual void EnableBackButton() { }

    public void OnClosedByPlayer() => RemoveFromDisplay?.Invoke();
}
