/*
 * Holds the label and portrait of one hunt log row.
 */
using Engine.Scenes;
using Engine.Widgets;

namespace Client.Clans;

public sealed class ClanHuntLogEntryController : Component
{
    public Label label = null!;
    public Image portrait = null!;
}
