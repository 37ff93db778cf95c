/*
 * Builds the popup for one announcement as a column of header, picture, message and button. The
 * widgets are stored in an AnnouncementPopupView, which fills in the texts when it starts. The
 * picture comes from the head of the queue in AnnouncementHandler, not from the argument, so both
 * must be the same announcement. Without a picture its row is inactive and the message may take 18
 * lines instead of 9.
 */
using System.Numerics;
using Client.Ui;
using Engine.Graphics;
using Engine.Layout;
using Engine.Scenes;
using Engine.Typography;
using Engine.Widgets;
using TallowmereSdk;

namespace Client.Services;

static class AnnouncementPopupTemplate
{
    private const float LargestImageHeight = 220, ButtonHeight = 46;

    private static float Width => PopupSizes.FitWidth(420);

    public static SceneObject Build(Announcement announcement)
    {
        var art = AnnouncementHandler.GetAnnouncementSprite();
        var view = new AnnouncementPopupView { announcement = announcement, image = new Image { Picture = art } };
        var button = Buttons.Primary("Visit", view.button = new ButtonView());
        (button.Box.Height, button.Box.MinWidth) = (ButtonHeight, 160);
        return new("Announcement", view, new Column { Spacing = 14, Align = Align.Middle })
        {
            Children =
            {
                new("Header", view.header = Limit(Labels.Title(align: TextAlign.Center), 2)) { Box = { Width = Width } },
                new("Art", view.image) { Active = art != null, Box = { Size = Fit(art) } },
                new("Message", view.message = Limit(Labels.Speech(), art == null ? 18 : 9)) { Box = { Width = Width } },
                button,
            },
        };
    }

    /// <summary>However much there is to tell, the button stays within reach.</summary>
    private static Label Limit(Label text, int lines)
    {
        text.Style = text.Style with { MaxLines = lines, HasEllipsis = true };
        return text;
    }

    /// <summary>Shows the picture as large as it is meant to be, where there is room for it.</summary>
    private static Vector2 Fit(Picture? art)
    {
        if (art == null)
            return default;
        // The tighter of the two limits wins, and the 1 keeps small pictures from being enlarged.
        // With a Width of 420, a picture of 840 by 330 gets min(0.5, 0.67) and becomes 420 by 165.
        float scale = Math.Min(1, Math.Min(Width / art.Width, LargestImageHeight / art.Height));
        return new(art.Width * scale, art.Height * scale);
    }
}
