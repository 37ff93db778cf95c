/*
 * Assembles the scrolling window for the patch notes. Build makes the content column, hands it to
 * the view and the scroll list alike, and passes BuildBlock as the maker of each paragraph.
 */
using Client.Ui;
using Engine.Layout;
using Engine.Scenes;
using Engine.Widgets;

namespace Client.Panels;

static class PatchNotesPopupTemplate
{
    private const float Height = 380;

    private static float Width => PopupSizes.FitWidth(560);

    public static SceneObject Build()
    {
        var view = new PatchnotesPopupView
        {
            ScrollContent = new("Notes", new Column { Padding = new Edges(14, 14), Spacing = 24 }),
            PatchNotesPrefab = BuildBlock,
        };
        var list = ScrollLists.Build("PatchNotes", new ScrollArea(), new ScrollBar(ScrollZero.Start), view.ScrollContent);
        list.Add(view);
        list.Box.Size = new(Width, Height);
        return list;
    }

    private static Label BuildBlock()
    {
        // The label needs a scene object of its own, because the view adds text.Object to the
        // column.
        var text = Labels.Sentence();
        new SceneObject("Block", text);
        return text;
    }
}
