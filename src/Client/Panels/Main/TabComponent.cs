using Client.Ui;
using Engine.Scenes;

namespace Client.Panels;

/// <summary>Belongs to one of the tabs.</summary>
public class TabComponent : Component
{
    public TabButtonType tabButtonType;
}
