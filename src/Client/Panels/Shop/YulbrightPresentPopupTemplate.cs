/*
 * Builds the popup in which waiting Yulbright presents are opened. Build stacks a header, a stage
 * and a message; the stage holds the beam of light, the closed present and a grid of reward slots
 * made by BuildSlot. YulbrightPresentPopupView hides the slots at first, and after the click it
 * plays the beam and fills as many as there are kinds of gift. The length of the beam clip is the
 * view's OpeningSeconds, so light and rewards stay in step.
 */
using Client.Ui;
using Engine.Animation;
using Engine.Layout;
using Engine.Scenes;
using Engine.Typography;
using Engine.Widgets;
using Logic.Machine;

namespace Client.Panels;

static class YulbrightPresentPopupTemplate
{
    /// <summary>
    /// Matches the ten gift ids that YulbrightPresentReward can draw. The view stops showing
    /// rewards when the slots run out, so a new kind of gift needs a higher number here.
    /// </summary>
    private const int Kinds = 10;
    private const float PresentWidth = 150, StageHeight = 200, SlotWidth = 116;

    /// <summary>
    /// Each pair is a time and a value. The present swells to 1.03 and back within the first
    /// second, rocks between 1.1 and 1.48, then rests until 1.8. Both channels end on the value
    /// they began with, so the loop has no jump.
    /// </summary>
    private static readonly ClipSet _clips = new()
    {
        new Clip("wait", 1.8f, isLoop: true)
        {
            { "", Channel.Turn, (0, 0), (1.1f, 0), (1.18f, 6), (1.28f, -6), (1.38f, 4), (1.48f, 0) },
            { "", Channel.ScaleY, (0, 1), (0.5f, 1.03f), (1, 1) },
        },
    };

    /// <summary>The light shoots up and is gone before the gifts lie there: among them it would look like a thing of its own.</summary>
    private static readonly ClipSet _light = new()
    {
        new Clip("dark", 1) { { "", Channel.Alpha, (0, 0) } },
        { new Clip(ChestClips.PlayBeam, YulbrightPresentPopupView.OpeningSeconds)
            {
                { "", Channel.Alpha, (0, 0), (0.1f, 1), (0.35f, 0.9f), (YulbrightPresentPopupView.OpeningSeconds, 0) },
                { "", Channel.ScaleY, (0, 0.1f), (0.25f, 1.1f), (0.35f, 1) },
            },
            "dark"
        },
    };

    public static SceneObject Build()
    {
        // The spread runs the Select at once and stores ten separate slots, so the grid below
        // receives the very objects that the view later fills.
        var view = new YulbrightPresentPopupView
        {
            _tweens = new Tweens(),
            header = Labels.Title(align: TextAlign.Center),
            message = Labels.Speech(),
            beamEffect = new Animator(_light),
            presents = [.. Enumerable.Range(0, Kinds).Select(_ => BuildSlot())],
        };
        return new("Presents", view, view._tweens, new Column { Spacing = 12, Align = Align.Middle })
        {
            Box = { MinWidth = PopupSizes.FitWidth(420) },
            Children =
            {
                new("Header", view.header) { Box = { MaxWidth = PopupSizes.FitWidth(560) } },
                new("Stage", new Column { Align = Align.Middle, Justify = Align.Middle })
                {
                    // The beam and the present float, so while the rewards are hidden only this
                    // minimum keeps the stage open. Its 200 leaves 25 above and below the present
                    // of 150.
                    Box = { MinHeight = StageHeight, Grow = 1 },
                    Children =
                    {
                        new("Beam", Icons.Of("chest-beam", 200), view.beamEffect) { Box = { IsFloating = true, Anchors = Anchors.BottomMiddle, Height = StageHeight } },
                        (view.unopenedPresent = new("Present", Icons.Of("present", PresentWidth), new HitArea(), new Animator(_clips))
                        {
                            Box = { IsFloating = true, Anchors = Anchors.Center, Size = new(PresentWidth, PresentWidth) },
                        }),
                        new("Rewards", new Grid { Columns = Platform.IsMobileDisplay() ? 3 : 5, Spacing = 8, RowSpacing = 16, Cell = new(SlotWidth, 0) })
                        {
                            // Five columns of 116 with four gaps of 8 need 612, three columns on
                            // phones 364. Ten slots thus fill two rows, or four with a single slot
                            // in the last.
                            Children = { view.presents.Select(slot => slot.Object) },
                        },
                    },
                },
                new("Message", view.message),
            },
        };
    }

    private static YulbrightPresentReward BuildSlot()
    {
        var view = new YulbrightPresentReward { _rewardIcon = new Sprite { KeepsAspect = true }, _rewardText = Labels.Body(align: TextAlign.Center) };
        // The text is 116 wide and the icon 96, so the centred icon has 10 free on each side.
        new SceneObject("Reward", view, new Column { Spacing = 4, Align = Align.Middle })
        {
            Children = { new("Icon", view._rewardIcon) { Box = { Size = new(YulbrightPresentReward.IconWidth) } }, new("Text", view._rewardText) { Box = { Width = SlotWidth } } },
        };
        return view;
    }
}
