using Engine.Layout;
using Engine.Scenes;
using Engine.Typography;
using Engine.Widgets;
using Logic.Machine;
using SkiaSharp;

namespace Client.Ui;

/// <summary>
/// Buttons that answer to pointing, pressing and refusal:
/// <c>Buttons.Primary("Buy", view.buyButton = new ButtonView(), "Hire")</c>. Give them a size, or they fit their text.
/// </summary>
public static class Buttons
{
    /// <summary>What a thumb needs on the narrowest phones. There no button of a frame is smaller.</summary>
    public const float TouchSize = 59;

    /// <summary>A green button for the one thing to press next.</summary>
    public static SceneObject Primary(string name, ButtonView view, string text = "") =>
        WithText(name, "button-primary", view, text, Theme.TextInk);

    public static SceneObject Secondary(string name, ButtonView view, string text = "") =>
        WithText(name, "button-secondary", view, text, Theme.Text);

    /// <summary>A large button for the decisions of a popup.</summary>
    /// <param name="isGreen">Whether this is the button to press next.</param>
    public static SceneObject Large(string name, ButtonView view, bool isGreen = false)
    {
        var button = isGreen ? Primary(name, view) : Secondary(name, view);
        (button.Box.MinWidth, button.Box.Height) = (150, 46);
        return button;
    }

    /// <summary>A small violet button with a sign instead of a text.</summary>
    public static SceneObject Sign(string name, ButtonView view, string sign, float size = 40)
    {
        if (Platform.IsMobileDisplay())
            size = Math.Max(size, TouchSize);
        var button = Make(name, "button-secondary", view, new SceneObject("Sign", Icons.Of(sign, size / 2)));
        button.Box.Size = new(size, size);
        // Small buttons have no room for the usual edge.
        button.Require<Stack>().Padding = new Edges(size * 0.2f, size * 0.15f, size * 0.2f, size * 0.25f);
        return button;
    }

    /// <summary>A button of two lines: what one gets, and a coin with the price.</summary>
    public static SceneObject LevelUp(string name, LevelUpButtonView view, string currency = "coin")
    {
        var cost = Labels.Body();
        var button = Priced(name, view, cost, currency, isPrimary: true);
        view.CostText = cost.Object;
        return button;
    }

    /// <summary>A button of two lines for anything else that has a price.</summary>
    public static SceneObject Priced(string name, ButtonView view, Label cost, string currency, bool isPrimary = false)
    {
        var text = Labels.Small("", TextAlign.Center);
        text.Color = cost.Color = isPrimary ? Theme.TextInk : Theme.Text;
        return Make(name, isPrimary ? "button-primary" : "button-secondary", view, new SceneObject("Lines", new Column { Align = Align.Middle, Justify = Align.Middle })
        {
            Children =
            {
                (view.TextObject = new("Text", text)),
                new("Price", new Row { Spacing = 4, Align = Align.Middle })
                {
                    Children = { new("Currency", Icons.Of(currency, 18)), new("Cost", cost) },
                },
            },
        });
    }

    /// <summary>A box to tick with its text beside it.</summary>
    public static SceneObject Checkbox(string name, CheckboxButtonView view, string text = "")
    {
        const float BoxSize = 28;
        return new(name, view, new HitArea(), new Button { Transition = Transition.None }, new Row { Spacing = 8, Align = Align.Middle })
        {
            Box = { MinWidth = Platform.IsMobileDisplay() ? TouchSize : 0, MinHeight = Platform.IsMobileDisplay() ? TouchSize : 0 },
            Children =
            {
                new("Box", Frames.Of("check-box"))
                {
                    Box = { Width = BoxSize, Height = BoxSize },
                    Children = { (view._check = new("Check", Icons.Of("check", BoxSize - 6))) },
                },
                new("Text", view._label = Labels.Body(text)),
            },
        };
    }

    /// <summary>A button of any frame set around a face of your own. Its texts take the colour that the ground asks for.</summary>
    public static SceneObject Make(string name, string frame, ButtonView view, SceneObject face)
    {
        // The lip at the bottom does not count for the middle.
        var inside = new Stack { Padding = new Edges(10, 6, 10, 10) };
        return new(name, Frames.Of(frame), new Button { Transition = Transition.None }, view, new ButtonLook(frame, face), inside) { Children = { face } };
    }

    private static SceneObject WithText(string name, string frame, ButtonView view, string text, SKColor color)
    {
        var label = Labels.Body(text, TextAlign.Center);
        label.Color = color;
        return Make(name, frame, view, view.TextObject = new SceneObject("Text", label));
    }
}
