using Engine.Scenes;

namespace Client.Ui;

/// <summary>On a phone a tap anywhere hides the tooltip, but not that of an object with this mark.</summary>
public sealed class KeepTooltipOpen : Component;
