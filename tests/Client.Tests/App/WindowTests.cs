using Client.App;
using Engine.Assets;

namespace Client.Tests.App;

public sealed class WindowTests
{
    [Theory]
    [InlineData(1920, 1080, 0, 0, 1136, 640)]
    [InlineData(2560, 1440, 0, 0, 2272, 1280)]
    [InlineData(1920, 1080, 1500, 900, 1500, 900)]
    [InlineData(1920, 1080, 1920, 1080, 1136, 640)]
    [InlineData(1920, 1080, 1500, -5, 1136, 640)]
    [InlineData(1024, 600, 0, 0, 1024, 576)]
    [InlineData(1280, 600, 2000, 500, 1065, 600)]
    public void A_window_starts_as_it_was_left_if_it_fits(int displayWidth, int displayHeight, int savedWidth, int savedHeight, int width, int height)
    {
        var preferences = new Preferences("", Assert.Fail);
        if (savedWidth != 0)
            preferences.SetInt("windowWidth", savedWidth);
        if (savedHeight != 0)
            preferences.SetInt("windowHeight", savedHeight);
        Assert.Equal((width, height), WindowSize.Choose(preferences, (displayWidth, displayHeight)));
    }
}
