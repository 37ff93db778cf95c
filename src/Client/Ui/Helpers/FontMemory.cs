using Engine.Scenes;
using Engine.Typography;

namespace Client.Ui;

/// <summary>Remembers the font that a text was designed with.</summary>
public sealed class FontMemory : Component
{
    public required Font originalFont { get; init; }

    /// <summary>In every language: for signs and decorative numbers.</summary>
    public bool alwaysUseOriginalFont { get; set; }
}
