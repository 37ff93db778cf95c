/*
 * Checks how the picture fits screens of different shapes. On the desktop, AspectRatioMatcher puts
 * bars above and below; on the phone, MobileDisplayScaler chooses the size of the canvas, UIScaler
 * the size of elements, and MobilePanelSizer moves the panel together with the world. The size of
 * the device is set first, and results are read after a frame has run.
 */
using Client.Ui;
using Engine.Layout;
using Engine.Scenes;
using Engine.Widgets;
using Logic.Core;

namespace Client.Tests.Ui;

public sealed class ScalingTests : ClientTest
{
    [Theory]
    [InlineData(1920, 1080, 0, 1080)]
    [InlineData(1280, 1024, 152, 720)]
    [InlineData(2560, 1080, 0, 1080)]
    // A shape that is nearly right gets no blurred picture and no bar of one pixel.
    [InlineData(1136, 640, 0, 640)]
    public void Only_screens_that_are_too_tall_get_bars(int width, int height, int bar, int pictureHeight)
    {
        // Starts from a square, so that the size under test is a change that comes after Init.
        Host.Device.PixelSize = (1000, 1000);
        AspectRatioMatcher.Init();
        Host.Device.PixelSize = (width, height);
        using var picture = Host.Render();
        // For 1280x1024 the picture is 1280 x 9 / 16 = 720 high, which leaves (1024 - 720) / 2 =
        // 152 for each bar. For 1136x640 it would be 639, and that one pixel is let go.
        Assert.Equal((0, bar, width, pictureHeight), Host.Stage.Camera.PixelRect);
    }

    [Theory]
    [InlineData(360, 640, 480, 854, 1)]
    [InlineData(1080, 2340, 480, 1040, 1)]
    [InlineData(1536, 2048, 640, 854, 0.8f)]
    [InlineData(1920, 1080, 480, 854, 0.8f)] // Between two bars.
    public void The_picture_of_a_phone_is_always_upright_and_wide_enough(int width, int height, int pictureWidth, int pictureHeight, float elements)
    {
        Host.Device.PixelSize = (width, height);
        var land = new Image { Picture = UiPictures.Sign("outsiders-realm", 1136) };
        _ = new SceneObject("Land", land);
        Show(new MobileDisplayScaler { backgroundSprite = land }).Object.Children.Add(land.Object);
        var element = Host.Show(new SceneObject("Element", new UIScaler()) { Box = { Size = new(100, 50) } });
        Host.Step();

        var picture = Host.Stage.Camera.CanvasSize;
        // A screen of 1536x2048 keeps the height of 854 and gets a width of 854 x 1536 / 2048 =
        // 640.5, which MathF.Round takes to the even 640.
        Assert.Equal((pictureWidth, pictureHeight), ((int)MathF.Round(picture.X), (int)MathF.Round(picture.Y)));
        Assert.Equal(picture.Y, land.Object.Scale * land.Picture.Height, 1);
        Assert.Equal(100 * elements, element.Box.Width, 3);
    }

    [Fact]
    public void A_very_long_screen_uses_a_band_across_its_middle()
    {
        var anchors = MobileDisplayScaler.AnchorsFor(1000, 2400, (0, 0, 1000, 2300));
        // The band is 2180 - 220 = 1960 high, with its middle at 1200, the middle of the whole
        // screen and not of the usable area. The lower area in the next line, 200 to 1600 of 2000,
        // is used as it is.
        Assert.Equal(new Anchors(0, 220 / 2400f, 1, 2180 / 2400f), anchors);
        Assert.Equal(new Anchors(0, 0.1f, 1, 0.8f), MobileDisplayScaler.AnchorsFor(1000, 2000, (0, 200, 1000, 1400)));
    }

    [Fact]
    public void The_phone_panel_slides_in_and_turns_back_half_way()
    {
        var field = Host.Stage.Add(new SceneObject("Field"));
        var sizer = new MobilePanelSizer { worldElements = [field] };
        var panel = Host.Show(new SceneObject("Panel", sizer));
        float closed = panel.LocalPosition.Y;
        UIEvents.UIPanelSelected(1);
        Host.Run(0.1f, 0.05f);
        UIEvents.UIPanelClosed();
        Host.Step(0.01f);
        // The panel is back at once, while the field is still gliding home.
        Assert.Equal(closed, panel.LocalPosition.Y);
        Assert.InRange(field.Position.Y, 0.1f, 0.9f);
        Host.Run(0.3f);
        Assert.Equal(0, field.Position.Y);

        UIEvents.UIPanelSelected(1);
        Host.Run(0.3f);
        UIEvents.UIPanelSelected(2);
        Host.Step();
        // Changing from one panel to another leaves the field where it is; only the panel starts
        // again from near its closed place.
        Assert.Equal(1, field.Position.Y);
        Assert.True(panel.LocalPosition.Y < closed + 100);
        Host.Run(0.3f);
        Assert.Equal(closed + panel.Box.Height, panel.LocalPosition.Y, 2);
    }
}
