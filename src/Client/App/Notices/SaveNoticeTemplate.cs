/*
 * Builds the canvas with the panel, text and button of a SaveNotice, and hands the view those
 * parts.
 */
using Client.Ui;
using Engine.Layout;
using Engine.Scenes;
using Engine.Typography;
using Engine.Widgets;
using Logic.Texts;

namespace Client.App;

internal static class SaveNoticeTemplate
{
    /// <summary>Above the start's own screen.</summary>
    private const int Order = 2000;

    public static SceneObject Build()
    {
        // The initializer below fills the view's three fields, so they are set before a caller can
        // add the result to the stage.
        var view = new SaveNotice();
        return new("SaveNotice", new Canvas { Order = Order }, view)
        {
            Children =
            {
                (view.panel = new("Panel", Frames.Panel(), new Column { Spacing = 20, Align = Align.Middle, Padding = new Edges(28, 28) })
                {
                    // Must start hidden: SaveNotice.Add shows a text only while the panel is
                    // inactive, so the first would otherwise wait behind an empty panel.
                    Active = false,
                    Box = { Anchors = Anchors.Center, Width = 520 },
                    Children =
                    {
                        new("Message", view.message = Labels.Sentence(align: TextAlign.Center)),
                        Buttons.Primary("CloseNotice", view.closeButton = new ButtonView(), CTexts.close),
                    },
                }),
            },
        };
    }
}
