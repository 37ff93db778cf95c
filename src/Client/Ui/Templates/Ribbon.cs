using Engine.Layout;
using Engine.Scenes;
using Engine.Widgets;

namespace Client.Ui;

/// <summary>A heading on a ribbon that lies over the upper edge of a popup.</summary>
public static class Ribbon
{
    private const float Height = 46, Tails = 44;

    /// <param name="padding">What the popup keeps free above the thing that the ribbon hangs on.</param>
    public static SceneObject Build(Label heading, float padding = 0) => new("Ribbon", Frames.Of("ribbon"), new Stack { Padding = new Edges(Tails, 8, Tails, 14) })
    {
        Box = { IsFloating = true, Anchors = Anchors.TopMiddle, Offset = new(0, Height / 2 + padding), MinWidth = 220, Height = Height },
        Children = { new("Heading", heading) },
    };

    /// <summary>Writes a long heading so small that its ribbon stays between the corners of the popup, where the cross is.</summary>
    public static void KeepOnOneLine(Label heading, float popupWidth) =>
        TextFuncs.FitWidth(heading, Theme.TitleSize, popupWidth - 2 * (Buttons.TouchSize + Tails));
}
