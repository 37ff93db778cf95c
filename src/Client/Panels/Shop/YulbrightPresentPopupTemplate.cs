using Client.Ui;
using Engine.Animation;
using Engine.Layout;
using Engine.Scenes;
using Engine.Typography;
using Engine.Widgets;
using Logic.Persistence;

namespace Client.Panels;

static class YulbrightPresentPopupTemplate
{
    private const int Kinds = 10;
    private const float PresentWidth = 150, SlotWidth = 116;

    private static float Width => PopupSizes.FitWidth(620);
    private static float Height => Platform.IsMobileDisplay() ? 420 : 290;

    private static readonly ClipSet _clips = new()
    {
        new Clip("wait", 1.8f, isLoop: true)
        {
            { "", Channel.Turn, (0, 0), (1.1f, 0), (1.18f, 6), (1.28f, -6), (1.38f, 4), (1.48f, 0) },
            { "", Channel.ScaleY, (0, 1), (0.5f, 1.03f), (1, 1) },
        },
    };

    /// <summary>The light shoots up and is gone with the present: over nothing it would look like a thing of its own.</summary>
    private static readonly ClipSet _light = new()
    {
        new Clip("dark", 1) { { "", Channel.Alpha, (0, 0) } },
        { new Clip(ChestClips.PlayBeam, 0.9f)
            {
                { "", Channel.Alpha, (0, 0), (0.15f, 0), (0.25f, 1), (0.6f, 0.9f), (0.9f, 0) },
                { "", Channel.ScaleY, (0, 0.1f), (0.15f, 0.1f), (0.4f, 1.1f), (0.6f, 1) },
            },
            "dark"
        },
    };

    public static SceneObject Build()
    {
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
            Box = { Width = Width },
            Children =
            {
                new("Header", view.header) { Box = { Width = Width - 60 } },
                new("Stage")
                {
                    Box = { Size = new(Width, Height) },
                    Children =
                    {
                        new("Beam", Icons.Of("chest-beam", 200), view.beamEffect) { Box = { Anchors = Anchors.BottomMiddle, Height = Height } },
                        (view.unopenedPresent = new("Present", Icons.Of("present", PresentWidth), new HitArea(), new Animator(_clips))
                        {
                            Box = { Anchors = Anchors.Center, Size = new(PresentWidth, PresentWidth) },
                        }),
                        new("Rewards", new Grid { Columns = Platform.IsMobileDisplay() ? 3 : 5, Spacing = 8, Cell = new(SlotWidth, 130) })
                        {
                            Box = { Anchors = Anchors.Center },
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
        new SceneObject("Reward", view, new Column { Spacing = 4, Align = Align.Middle })
        {
            Children = { new("Icon", view._rewardIcon) { Box = { Size = new(72, 72) } }, new("Text", view._rewardText) { Box = { Width = SlotWidth } } },
        };
        return view;
    }
}
