/*
 * Builds the scene branch in which achievements are announced. Build makes the AchievementNotice
 * component together with the three objects it works on and hands it BuildNotice as its template,
 * so that notices can be made later, on demand. The message board and the monster's controller are
 * passed through unchanged.
 */
using Client.Ui;
using Engine.Animation;
using Engine.Layout;
using Engine.Scenes;
using Engine.Widgets;

namespace Client.Screen;

static class AchievementNoticeTemplate
{
    /// <summary>
    /// WidestText is an upper limit: on a narrow field the text gets what icon and padding leave.
    /// With 360 of free width that is 360 - 32 - 3 * 12 = 292, where the third padding covers the
    /// gap of 10 in the row.
    /// </summary>
    private const float IconSize = 32, Padding = 12, WidestText = 330;

    /// <summary>The icon lands when the plate does.</summary>
    private static readonly ClipSet _arrival = new()
    {
        new Clip("arrive", 0.6f)
        {
            { "", Channel.Scale, (0, 0), (0.18f, 0), (0.32f, 1.35f), (0.44f, 0.94f), (0.56f, 1) },
            { "", Channel.Turn, (0.18f, -30), (0.36f, 8), (0.5f, 0) },
        },
    };

    public static SceneObject Build(MessageBoard board, MonsterAvatarController monster)
    {
        var notice = new AchievementNotice { template = BuildNotice, board = board, monster = monster };
        return new("Achievements", notice)
        {
            Children =
            {
                (notice.origin = new("Origin") { LocalPosition = FieldPlaces.At(FieldPlan.Current.Achievement) }),
                (notice.holder = new("Shown", new Canvas { Order = FieldPlaces.MessageOrder })),
                (notice.cacheHolder = new("Idle")),
            },
        };
    }

    private static FieldText BuildNotice()
    {
        var text = new FieldText { label = Labels.Body(), icon = new Sprite(), WaitsForItsPlace = true };
        // The new object needs no variable, as the returned FieldText is one of its components.
        new SceneObject("Achievement", text, new Sprite { Picture = UiPictures.Frame("panel-small") }, new Row { Padding = new Edges(Padding, 8), Spacing = 10, Align = Align.Middle })
        {
            // The notice stands above its place, where neither the pointer nor the monster hides it.
            Box = { Pivot = new(0.5f, 0) },
            Children =
            {
                new("Icon", text.icon, new Animator(_arrival), new Replay()) { Box = { Size = new(IconSize, IconSize) } },
                new("Text", text.label) { Box = { MaxWidth = Math.Min(WidestText, FieldPlan.Current.Free.Width - IconSize - 3 * Padding) } },
            },
        };
        return text;
    }
}
