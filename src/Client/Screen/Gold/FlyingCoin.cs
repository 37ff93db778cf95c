using Engine.Scenes;

namespace Client.Screen;

/// <summary>A collected coin on its way to the counter.</summary>
public sealed class FlyingCoin : Component
{
    /// <summary>What to do when the coin arrives. It is set once, so that it need not be made for each flight.</summary>
    internal Action? Arrived { get; set; }
}
