using Client.Ui;
using Engine.Layout;
using Engine.Scenes;
using Engine.Widgets;
using Logic.Machine;

namespace Client.Panels;

/// <summary>How the panels behind the tabs are divided: a head beside the gold, and a list that fills the rest.</summary>
static class PanelParts
{
    private const float Edge = 16, EdgeOnPhone = 8;

    public static float HeadHeight => Platform.IsMobileDisplay() ? 88 : 60;

    /// <summary>Stands right of the gold, such as the steps of purchases. On a phone, left of the cross and below the ribbon.</summary>
    public static SceneObject AtHead(this SceneObject item)
    {
        bool isPhone = Platform.IsMobileDisplay();
        item.Box.Anchors = isPhone ? Anchors.TopLeft : Anchors.TopRight;
        item.Box.Height = isPhone ? Buttons.TouchSize : 32;
        item.Box.Margin = isPhone ? new Edges(20, HeadHeight - Buttons.TouchSize - 5, 0, 0) : new Edges(0, 20, 24, 0);
        return item;
    }

    /// <param name="above">The height of what stands between the head and the item.</param>
    public static SceneObject BelowHead(this SceneObject item, float above = 0)
    {
        if (Platform.IsMobileDisplay())
            return item.OnPhone(above: HeadHeight + above);
        item.Box.Anchors = Anchors.Fill;
        item.Box.Margin = new Edges(Edge, HeadHeight + above, Edge, Edge);
        return item;
    }

    /// <summary>Fills the panel of the phone, where everything else stands elsewhere.</summary>
    /// <param name="above">The height of what stands over the item.</param>
    public static SceneObject OnPhone(this SceneObject item, float above = 0)
    {
        item.Box.Anchors = Anchors.Fill;
        item.Box.Margin = new Edges(EdgeOnPhone, EdgeOnPhone + above, EdgeOnPhone, EdgeOnPhone);
        return item;
    }

    /// <param name="arrangement">How the entries stand; one below the other when left out.</param>
    public static SceneObject BuildList(string name, ListModel model, Func<EntryController> entry, LayoutGroup? arrangement = null)
    {
        var scrollbar = new ScrollBar(ScrollZero.Start);
        var entries = new SceneObject("Entries",
            model,
            new EntryListContentController { entryPrefab = entry, scrollbar = scrollbar },
            arrangement ?? new Column { Spacing = EntryRows.Spacing, Padding = new Edges(0, 2) });
        return ScrollLists.Build(name, new ScrollArea(), scrollbar, entries);
    }
}
