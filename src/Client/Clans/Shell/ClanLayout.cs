using Client.Ui;
using Engine.Layout;
using Engine.Scenes;
using Engine.Typography;
using Engine.Widgets;
using Logic.Machine;

namespace Client.Clans;

/// <summary>What the clan screens have in common.</summary>
static class ClanLayout
{
    public const float EmblemSize = 26, SignSize = 24, ZoneWidth = 44;

    public static float RowHeight => Platform.IsMobileDisplay() ? Buttons.TouchSize : 34;
    public static float ButtonHeight => Platform.IsMobileDisplay() ? Buttons.TouchSize : 44;

    /// <summary>A screen of lines below each other that fills its place.</summary>
    public static T Screen<T>(string name, T view, params ReadOnlySpan<SceneObject> lines) where T : Component
    {
        var screen = new SceneObject(name, view, new Column { Spacing = Theme.Grid }) { Box = { Anchors = Anchors.Fill } };
        foreach (var line in lines)
            screen.Children.Add(line);
        return view;
    }

    /// <summary>A few things to decide, on a ground of their own in the middle of the place.</summary>
    public static T Form<T>(string name, T view, params ReadOnlySpan<SceneObject> lines) where T : Component
    {
        const float Width = 400;
        var form = new SceneObject("Form", Frames.Inner(), new Column { Padding = 24, Spacing = 12 })
        {
            Box = { Anchors = Anchors.TopMiddle, Width = Width, Margin = new Edges(0, 40, 0, 0) },
        };
        foreach (var line in lines)
            form.Children.Add(line);
        new SceneObject(name, view) { Box = { Anchors = Anchors.Fill }, Children = { form } };
        return view;
    }

    /// <summary>The cross in the corner of a form.</summary>
    public static SceneObject Close(ButtonView view)
    {
        var button = Sign("Close", view, "cross");
        button.Box.IsFloating = true;
        button.Box.Anchors = Anchors.TopRight;
        button.Box.Margin = new Edges(0, 8, 8, 0);
        return button;
    }

    /// <summary>A sign to press, without a ground.</summary>
    public static SceneObject Sign(string name, ButtonView view, string sign)
    {
        view.scaleButtonOnPress = true;
        float size = Platform.IsMobileDisplay() ? Buttons.TouchSize : SignSize;
        return new(name, new HitArea(), new Button { Transition = Transition.None }, view)
        {
            Box = { Size = new(size, size) },
            Children = { new("Sign", Icons.Of(sign, SignSize)) },
        };
    }

    public static SceneObject Primary(string name, ButtonView view) => WithHeight(Buttons.Primary(name, view), ButtonHeight);
    public static SceneObject Secondary(string name, ButtonView view) => WithHeight(Buttons.Secondary(name, view), ButtonHeight);

    /// <summary>A list that scrolls and takes the room that is left.</summary>
    /// <param name="entries">The parent of the entries.</param>
    public static SceneObject List(string name, out SceneObject entries, ScrollArea? area = null, ScrollBar? bar = null)
    {
        entries = new("Entries", new Column { Spacing = 4, Padding = new Edges(0, 2) });
        var list = ScrollLists.Build(name, area ?? new ScrollArea(), bar ?? new ScrollBar(ScrollZero.Start), entries);
        list.Box.Grow = 1;
        return list;
    }

    /// <summary>Names and messages of players are shown as they were typed, on one line that ends where there is no more room.</summary>
    public static Label Name(Label label)
    {
        label.Style = label.Style with { ReadsTags = false, HasEllipsis = true, MaxLines = 1 };
        return label;
    }

    /// <summary>Why something was not done, in red.</summary>
    public static Label Refusal()
    {
        var label = Labels.Small("", TextAlign.Center);
        label.Color = Theme.TextBad;
        return label;
    }

    /// <summary>Headings above a list: one at its left, one at its right.</summary>
    public static SceneObject Columns(Label left, Label right) => new("Columns", new Row { Padding = new Edges(12, 0, 30, 0), IsReversed = Fonts.IsRightToLeft })
    {
        Children = { new("Left", left) { Box = { Grow = 1 } }, new("Right", right) },
    };

    /// <summary>Gives the item an equal share of a row.</summary>
    public static SceneObject Share(SceneObject item)
    {
        item.Box.Grow = 1;
        return item;
    }

    /// <summary>Tells at the pointer what a button does, or why it is off.</summary>
    /// <param name="getText">Empty for nothing.</param>
    public static void Explain(ButtonView button, Func<string> getText) => button.Explain(() =>
    {
        if (getText() is { Length: > 0 } text)
            Tooltip.ShowTooltip("", text, button.Object);
    });

    /// <summary>The ground of a row, and the one of the player's own.</summary>
    public static (SceneObject Normal, SceneObject Own) RowGrounds() => (Ground("row"), Ground("row-hover"));

    private static SceneObject Ground(string frame) =>
        new("Ground", Frames.Of(frame)) { Box = { Anchors = Anchors.Fill, IsFloating = true } };

    private static SceneObject WithHeight(SceneObject item, float height)
    {
        item.Box.Height = height;
        return item;
    }
}
