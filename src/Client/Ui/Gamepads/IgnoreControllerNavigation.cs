using Engine.Scenes;

namespace Client.Ui;

/// <summary>Game controllers have a button of their own for this, and pass it by.</summary>
public sealed class IgnoreControllerNavigation : Component;
