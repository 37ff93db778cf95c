using System.Numerics;
using Client.Ui;
using Engine.Layout;
using Engine.Scenes;
using Engine.Typography;
using Engine.Widgets;
using Logic.Machine;

namespace Client.Popups;

/// <summary>The frame that every popup stands in. It fits its content.</summary>
static class PopupTemplate
{
    private const float RoomForRibbon = 30;

    /// <summary>A tablet shows more at both sides.</summary>
    private static readonly Anchors _fromTopToBottom = new(0.5f, 0, 0.5f, 1);

    private static float CrossSize => Platform.IsMobileDisplay() ? Buttons.TouchSize : 36;

    /// <param name="fillsScreen">As large as the view; otherwise as large as its content.</param>
    public static PopupView Build(bool fillsScreen)
    {
        var view = new PopupView { group = new Group(), background = Frames.Panel() };
        new SceneObject("Popup", view, view.group, view.background, new Stack { Padding = fillsScreen ? 0 : PopupSizes.Padding })
        {
            Box = { Anchors = fillsScreen ? _fromTopToBottom : Anchors.Center, Margin = fillsScreen ? new Edges(0, RoomForRibbon, 0, 0) : 0 },
            Children =
            {
                (view.ContentHolder = new("Content", new Stack())),
                (view.TitleRibbon = Ribbon.Build(view.Title = Labels.Title(align: TextAlign.Center))),
                Buttons.Sign("Close", view.CloseButton = new PopupButton { Popup = view }, "cross", CrossSize),
            },
        };
        if (fillsScreen)
            view.Object.Box.Width = MobileDisplayScaler.Width;
        view.TitleRibbon.Active = false;
        var cross = view.CloseButton.Object.Box;
        (cross.IsFloating, cross.Anchors, cross.Offset) = (true, Anchors.TopRight, CrossReach(fillsScreen));
        var glyph = ControllerGlyphTemplate.Build(ControllerAction.Cancel);
        (glyph.Box.Anchors, glyph.Box.Offset) = (Anchors.BottomLeft, new(-8, -8));
        view.CloseButton.Object.Children.Add(glyph);
        return view;
    }

    /// <summary>How far the cross stands out of the corner. A thumb needs it so large that it would lie on the first line: only its foot reaches into the frame.</summary>
    private static Vector2 CrossReach(bool fillsScreen) =>
        fillsScreen ? new(0, RoomForRibbon) : Platform.IsMobileDisplay() ? new(4, CrossSize - 16) : new(12, 12);
}
