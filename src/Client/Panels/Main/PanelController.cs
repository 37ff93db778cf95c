using Engine.Scenes;

namespace Client.Panels;

/// <summary>What stands behind a tab.</summary>
public class PanelController : Component
{
    /// <summary>Called each time when its tab is opened.</summary>
    public virtual void OnSelectPanel() { }
}
