using Engine.Scenes;

namespace Client.Panels;

/// <summary>What stands behind a tab.</summary>
public class PanelController : Component
{
    /// <summary>Where a game controller enters the panel. Null for its first button.</summary>
    public virtual SceneObject? FirstStop => null;

    /// <summary>Called each time when the panel's tab is opened.</summary>
    public virtual void OnSelectPanel() { }
}
