/*
 * Builds the summoning popup: the text, the row of choices with a pointer above it, and the
 * buttons for accepting and rerolling. Build fills the fields of a SelectAncientPopupView but
 * leaves the holder of the choices empty. The view later calls BuildChoice for each ancient on
 * offer and adds the result to that holder.
 */
using Client.Ui;
using Engine.Animation;
using Engine.Layout;
using Engine.Scenes;
using Engine.Typography;
using Engine.Widgets;
using Logic.Machine;
using Logic.Saves;

namespace Client.Panels;

static class SelectAncientPopupTemplate
{
    internal static float PictureSize => Platform.IsMobileDisplay() ? 76 : 96;

    // The choices are narrow enough for a tooltip beside them in the smallest window.
    private const float ChoiceHeight = 142, Spacing = 8, ArrowSize = 36;

    private static float Width => PopupSizes.FitWidth(496);
    /// <summary>
    /// Four choices and the three gaps between them fill the width: at 496 this is (496 - 24) / 4 =
    /// 118.
    /// </summary>
    private static float ChoiceWidth => (Width - 3 * Spacing) / 4;

    /// <summary>
    /// The arrow moves from 0 to -6 in 0.4 seconds and back by 0.8. It ends where it starts, so the
    /// loop has no jump.
    /// </summary>
    private static readonly ClipSet _pointerClips = new()
    {
        new Clip("beckon", 0.8f, isLoop: true) { { "", Channel.Y, (0, 0), (0.4f, -6), (0.8f, 0) } },
    };

    public static SceneObject Build()
    {
        // The cost labels are needed at once, as arguments for Buttons.Priced. The other fields
        // are assigned inside the initializers below.
        var view = new SelectAncientPopupView { confirmCost = Labels.Body(), rerollCost = Labels.Body() };
        var ancients = BuildAncients(view);
        // A phone has no room beside the choices.
        var belowPopup = new SceneObject("Below") { Box = { IsFloating = true, Anchors = Anchors.BottomMiddle, Offset = new(0, -2 * PopupSizes.Padding) } };
        // Both objects join the popup in either case; the platform only decides which of them the
        // tooltips are placed by.
        view.tooltipTarget = Platform.IsMobileDisplay() ? belowPopup : ancients;
        return new("SummonAncient", view, new Column { Spacing = 12, Align = Align.Middle })
        {
            Box = { Width = Width },
            Children =
            {
                new("Text", view.text = Labels.Speech()) { Box = { Width = Width, Margin = new(0, 14, 0, 0) } },
                ancients,
                belowPopup,
                new("Buttons", new Row { Spacing = 16, Justify = Align.Middle })
                {
                    Box = { Height = Platform.IsMobileDisplay() ? Buttons.TouchSize : 52 },
                    Children =
                    {
                        WithWidth(Buttons.Priced("Accept", view.confirmButton = new ButtonView(), view.confirmCost, "hero-soul", isPrimary: true)),
                        WithWidth(Buttons.Priced("Reroll", view.rerollButton = new ButtonView(), view.rerollCost, "hero-soul")),
                    },
                },
            },
        };
    }

    /// <summary>
    /// The box is 142 + 36 = 178 high: the choices take the bottom 142, and the pointer gets the 36
    /// above. The animation sits on the child Arrow, so the view can move Pointer sideways without
    /// the two disturbing each other.
    /// </summary>
    private static SceneObject BuildAncients(SelectAncientPopupView view) => new("Ancients")
    {
        Box = { Size = new(Width, ChoiceHeight + ArrowSize) },
        Children =
        {
            (view.ancientsHolder = new("Holder", new Row { Spacing = Spacing, Justify = Align.Middle })
            {
                Box = { Anchors = Anchors.BottomEdge, Height = ChoiceHeight },
            }),
            (view.pointer = new("Pointer")
            {
                Box = { Anchors = Anchors.TopMiddle, Size = new(ArrowSize, ArrowSize) },
                Children = { new("Arrow", Icons.Of("tutorial-arrow", ArrowSize), new Animator(_pointerClips)) },
            }),
        },
    };

    /// <summary>
    /// The result is not attached to anything yet; the caller adds it through choice.Button.Object.
    /// Picture and Name are kept in the record, so that the view can dim the one and write the
    /// other later.
    /// </summary>
    internal static AncientChoice BuildChoice(AncientModel ancient)
    {
        var choice = new AncientChoice(new ButtonView(), new Sprite { Picture = Sprites.GetAncient(ancient).At(PictureSize) }, Labels.Body(align: TextAlign.Center));
        var button = Buttons.Make("Ancient", "button-secondary", choice.Button, new SceneObject("Face", new Column { Align = Align.Middle, Spacing = 2 })
        {
            Children = { new("Picture", choice.Picture), new("Name", choice.Name) },
        });
        button.Box.Size = new(ChoiceWidth, ChoiceHeight);
        return choice;
    }

    private static SceneObject WithWidth(SceneObject button)
    {
        button.Box.MinWidth = 150;
        return button;
    }
}
