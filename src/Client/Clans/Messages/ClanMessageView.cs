using Engine.Scenes;
using Engine.Widgets;

namespace Client.Clans;

public sealed class ClanMessageView : Component
{
    /// <summary>Tells who has written the message, and how long ago.</summary>
    public Label nameField = null!;
    public Label messageField = null!;
}
