using Client.Ui;
using Engine.Layout;
using Engine.Scenes;
using Engine.Widgets;

namespace Client.Panels;

/// <summary>A heading, a few sentences and two buttons: the shape of most notices.</summary>
static class Notices
{
    private static float Width => PopupSizes.FitWidth(460);

    /// <param name="first">Green: the one to press next.</param>
    /// <param name="address">Where to write to. It may be empty.</param>
    public static SceneObject Build(string name, Component view, Label? header, Label message, ButtonView first, ButtonView second, string address = "")
    {
        var notice = new SceneObject(name, view, new Column { Spacing = 20, Align = Align.Middle });
        if (header != null)
            notice.Children.Add(new("Header", header) { Box = { MaxWidth = Width } });
        notice.Children.Add(new("Message", message) { Box = { Width = Width } });
        if (address.Length > 0)
            notice.Children.Add(new("Address", Labels.Speech(address)));
        notice.Children.Add(new("Buttons", new Row { Spacing = 16 })
        {
            Children = { Buttons.Large("First", first, isGreen: true), Buttons.Large("Second", second) },
        });
        return notice;
    }
}
