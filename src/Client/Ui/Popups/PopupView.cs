using Engine.Scenes;

namespace Client.Ui;

/// <summary>The frame around a popup's content.</summary>
public sealed class PopupView : Component;
