using Engine.Layout;
using Engine.Scenes;
using Engine.Typography;
using Engine.Widgets;

namespace Client.Ui;

/// <summary>
/// Buttons that answer to pointing, pressing and refusal:
/// <c>Buttons.Primary("Buy", view.buyButton = new ButtonView(), "Hire")</c>. Give them a size, or they fit their text.
/// </summary>
public static class Buttons
{
    /// <summary>The one thing to press next; green.</summary>
    public static SceneObject Primary(string name, ButtonView view, string text = "") => WithText(name, "button-primary", view, text, Labels.Body());

    public static SceneObject Secondary(string name, ButtonView view, string text = "") => WithText(name, "button-secondary", view, text, Labels.Body());

    /// <summary>A small violet button with a sign instead of a text.</summary>
    public static SceneObject Sign(string name, ButtonView view, string sign, float size = 40)
    {
        var button = Make(name, "button-secondary", view, new SceneObject("Sign", Icons.Of(sign, size / 2)));
        button.Box.Size = new(size, size);
        return button;
    }

    /// <summary>Two lines: what one gets, and a coin with the price.</summary>
    public static SceneObject LevelUp(string name, LevelUpButtonView view, string currency = "coin")
    {
        var text = Labels.Small("", TextAlign.Center);
        var cost = Labels.Body();
        return Make(name, "button-primary", view, new SceneObject("Lines", new Column { Align = Align.Middle, Justify = Align.Middle })
        {
            Children =
            {
                (view.TextObject = new("Text", text)),
                new("Price", new Row { Spacing = 4, Align = Align.Middle })
                {
                    Children = { new("Currency", Icons.Of(currency, 18)), (view.CostText = new("Cost", cost)) },
                },
            },
        });
    }

    /// <summary>A button of any frame set around a face of your own. Its texts take the colour that the ground asks for.</summary>
    public static SceneObject Make(string name, string frame, ButtonView view, SceneObject face)
    {
        face.Name = face.Name.Length > 0 ? face.Name : "Face";
        var look = new ButtonLook(frame, face);
        return new SceneObject(name, Frames.Of(frame), new Button { Transition = Transition.None }, view, look, new Stack { Padding = new Edges(10, 6, 10, 10) })
        {
            Children = { face },
        };
    }

    private static SceneObject WithText(string name, string frame, ButtonView view, string text, Label label)
    {
        label.Text = text;
        label.Align = TextAlign.Center;
        return Make(name, frame, view, view.TextObject = new SceneObject("Text", label));
    }
}
