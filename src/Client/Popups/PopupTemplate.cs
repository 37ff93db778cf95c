using Client.Ui;
using Engine.Layout;
using Engine.Scenes;
using Engine.Typography;
using Engine.Widgets;

namespace Client.Popups;

/// <summary>The frame that every popup stands in. It fits its content.</summary>
static class PopupTemplate
{
    private const float Padding = 28, CrossSize = 36, CrossReach = 12;

    /// <param name="fillsScreen">As large as the view; otherwise as large as its content.</param>
    public static PopupView Build(bool fillsScreen)
    {
        var view = new PopupView { group = new Group(), background = Frames.Panel() };
        new SceneObject("Popup", view, view.group, view.background, new Stack { Padding = Padding })
        {
            Box = { Anchors = fillsScreen ? Anchors.Fill : Anchors.Center },
            Children =
            {
                (view.ContentHolder = new("Content", new Stack())),
                (view.TitleRibbon = Ribbon.Build(view.Title = Labels.Title(align: TextAlign.Center))),
                Buttons.Sign("Close", view.CloseButton = new PopupButton { Popup = view }, "cross", CrossSize),
            },
        };
        view.TitleRibbon.Active = false;
        var cross = view.CloseButton.Object.Box;
        (cross.IsFloating, cross.Anchors, cross.Offset) = (true, Anchors.TopRight, fillsScreen ? default : new(CrossReach, CrossReach));
        var glyph = ControllerGlyphTemplate.Build(ControllerAction.Cancel);
        (glyph.Box.Anchors, glyph.Box.Offset) = (Anchors.BottomLeft, new(-8, -8));
        view.CloseButton.Object.Children.Add(glyph);
        return view;
    }
}
