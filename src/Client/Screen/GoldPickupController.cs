using Engine.Scenes;

namespace Client.Screen;

/// <summary>One coin on the play field.</summary>
public sealed class GoldPickupController : Component;
