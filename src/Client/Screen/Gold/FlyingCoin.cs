using Engine.Scenes;

namespace Client.Screen;

/// <summary>A collected coin on its way to the counter.</summary>
public sealed class FlyingCoin : Component
{
    /// <summary>Kept by its owner, so that it need not be made for each flight.</summary>
    internal Action? Arrived { get; set; }
}
