/*
 * Builds one chat message as a small name line above its text.
 */
using Client.Ui;
using Engine.Layout;
using Engine.Scenes;

namespace Client.Clans;

static class ClanMessageTemplate
{
    public static ClanMessageView Build()
    {
        var view = new ClanMessageView { nameField = ClanLayout.Name(Labels.Small()), messageField = Labels.Sentence() };
        // Players write this text, so tags in it are shown as typed. The changed style is a copy,
        // which leaves other labels as they are.
        view.messageField.Style = view.messageField.Style with { ReadsTags = false };
        new SceneObject("ChatMessage", view, new Column { Padding = new Edges(8, 2), Spacing = 1 })
        {
            Children = { new("Name", view.nameField), new("Text", view.messageField) },
        };
        return view;
    }
}
