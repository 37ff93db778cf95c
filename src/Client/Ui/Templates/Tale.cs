/*
 * Puts the picture of a hero and a parchment with the caller's label side by side in a row.
 */
using Engine.Layout;
using Engine.Scenes;
using Engine.Typography;
using Engine.Widgets;

namespace Client.Ui;

/// <summary>Something that the first hero tells the player, written on parchment.</summary>
public static class Tale
{
    private const uint Teller = 1;
    private const float PictureSize = 112, Gap = 12, Edge = 20;

    /// <summary>
    /// Off mobile displays FitWidth returns 1000 as it is: 1000 - 112 - 12 - 40 = 836, so the cap
    /// of 330 decides. On a phone the room inside the popup replaces the 1000 and can make the text
    /// narrower.
    /// </summary>
    private static float TextWidth => Math.Min(330, PopupSizes.FitWidth(1000) - PictureSize - Gap - 2 * Edge);

    /// <param name="text">Takes the colour of ink.</param>
    public static SceneObject Build(Label text)
    {
        // Changes the caller's own label: colour and alignment are overwritten, the rest of its
        // style stays.
        text.Color = Theme.TextInk;
        text.Style = text.Style with { Align = TextAlign.Start };
        return new("Tale", new Row { Spacing = Gap, Align = Align.Middle })
        {
            Children =
            {
                new("Teller", new Sprite { Picture = Sprites.GetHero(Teller, false, false).At(PictureSize) }) { Box = { Size = new(PictureSize, PictureSize) } },
                new("Parchment", Frames.Tooltip(), new Stack { Padding = new Edges(Edge, 16, Edge, 18) })
                {
                    Children = { new("Text", text) { Box = { Width = TextWidth } } },
                },
            },
        };
    }
}
