using Client.Ui;
using Engine.Layout;
using Engine.Scenes;
using Engine.Widgets;
using Logic.Machine;

namespace Client.Panels;

/// <summary>What the rows of the panels have in common: the portrait at the left, the button that buys at the right.</summary>
public static class EntryRows
{
    public const float Width = 436, Height = 80, MinimizedHeight = 40;

    /// <summary>The distance between two rows of a list.</summary>
    public const float Spacing = 6;

    /// <summary>The width of the column between portrait and button.</summary>
    public const float TextWidth = 212;

    internal const float FoldingSize = 24;

    internal static readonly (float Left, float Top, float Width, float Height)
        PortraitArea = (8, 8, 64, 64),
        TextArea = (82, 5, TextWidth, 68);

    /// <summary>The place of the button that buys, as high as a thumb needs it.</summary>
    internal static (float Left, float Top, float Width, float Height) PurchaseArea =>
        Platform.IsMobileDisplay() ? (300, 9, LevelUpButtonView.Width, 62) : (300, 14, LevelUpButtonView.Width, 52);

    /// <summary>As many places as show below the first row.</summary>
    private const int FreePlaces = 5;

    /// <param name="inFront">What lies over the picture.</param>
    public static SceneObject Portrait(Image picture, params SceneObject[] inFront)
    {
        Image ground = Frames.Of("portrait-ground"), frame = Frames.Of("portrait-frame");
        ground.IsHitTarget = frame.IsHitTarget = false;
        return new("Portrait")
        {
            Box = { Area = PortraitArea },
            Children =
            {
                new("Ground", ground) { Box = { Anchors = Anchors.Fill } },
                new("Picture", picture) { Box = { Anchors = Anchors.Fill, Margin = 5 } },
                new("Frame", frame) { Box = { Anchors = Anchors.Fill } },
                inFront,
            },
        };
    }

    /// <summary>A line for the name, and below it what the hero, ancient or outsider does.</summary>
    public static SceneObject About(SceneObject description, params SceneObject[] title) => new("About", new Column { Spacing = 2, Justify = Align.Middle })
    {
        Box = { Area = TextArea },
        Children = { new("Title", new Row { Spacing = 4, Align = Align.Middle }) { Children = { title } }, description },
    };

    /// <summary>The arrow in the corner of the portrait that folds the row.</summary>
    public static SceneObject MinimizeButton() => new("Minimize", Icons.Of("arrow-left", FoldingSize), new HitArea())
    {
        Box = { Anchors = Anchors.TopLeft, Pivot = new(0.5f, 0.5f), Offset = new(FoldingSize / 2, -FoldingSize / 2) },
        Rotation = -90,
    };

    /// <summary>The row in a single line.</summary>
    public static SceneObject Minimized(Image portrait, Label name, Label level, out SceneObject maximizeButton)
    {
        portrait.KeepsAspect = true;
        return new("Minimized", new Row { Padding = new Edges(10, 4, 14, 4), Spacing = Theme.Grid, Align = Align.Middle })
        {
            Box = { Anchors = Anchors.Fill },
            Children =
            {
                new("Portrait", portrait) { Box = { Size = new(30, 30) } },
                new("Name", name) { Box = { Grow = 1 } },
                new("Level", level),
                (maximizeButton = new("Maximize", Icons.Of("arrow-left", FoldingSize), new HitArea()) { Rotation = 90 }),
            },
        };
    }

    /// <summary>Where the next entries will stand, as long as the list is short. Nobody can scroll below its end.</summary>
    public static SceneObject BuildFreePlaces() => new("FreePlaces", new Column { Spacing = Spacing })
    {
        Box = { Anchors = Anchors.BottomEdge, Pivot = new(0.5f, 1), IsFloating = true },
        Children = { Enumerable.Range(0, FreePlaces).Select(BuildFreePlace) },
    };

    public static void SetupFoldingButton(SceneObject button, Action fold)
    {
        button.GetOrAdd<UIEventHandler>().AddListener(UIEventType.LeftClick, _ => fold());
        UIFuncs.ShowFingerCursorOnMouseOver(button);
    }

    private static SceneObject BuildFreePlace(int index)
    {
        Image row = Frames.Of("row"), portrait = Frames.Of("portrait-frame");
        row.IsHitTarget = portrait.IsHitTarget = false;
        row.Alpha = portrait.Alpha = 0.4f - index * 0.07f;
        return new("FreePlace", row)
        {
            Box = { Height = Height },
            Children = { new("Portrait", portrait) { Box = { Area = PortraitArea } } },
        };
    }
}
