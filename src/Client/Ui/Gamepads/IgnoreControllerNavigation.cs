using Engine.Scenes;

namespace Client.Ui;

/// <summary>Game controllers pass this by: they have a button of their own for it, or there is nothing to see yet.</summary>
public sealed class IgnoreControllerNavigation : Component;
