/*
 * Checks how the first size of the window is chosen from the preferences and the display, and that
 * phone and desktop windows remember their sizes apart. Both tests go through WindowSize.Choose,
 * which reads what SetInt or WindowSize.Save has stored before.
 */
using Client.App;
using Engine.Assets;
using Logic.Machine;

namespace Client.Tests.App;

public sealed class WindowTests : ClientTest
{
    /// <summary>
    /// Without a usable saved size it is 1136 x 640, doubled on 2560 x 1440. A height of 600 leaves
    /// 520, and 1136 * 520 / 640 = 923. A saved size as large as the display, or with a negative
    /// side, is ignored.
    /// </summary>
    [Theory]
    [InlineData(1920, 1080, 0, 0, 1136, 640)]
    [InlineData(2560, 1440, 0, 0, 2272, 1280)]
    [InlineData(1920, 1080, 1500, 900, 1500, 900)]
    [InlineData(1920, 1080, 1920, 1080, 1136, 640)]
    [InlineData(1920, 1080, 1500, -5, 1136, 640)]
    [InlineData(1280, 720, 0, 0, 1136, 640)]
    [InlineData(1024, 600, 0, 0, 923, 520)]
    [InlineData(1280, 600, 2000, 500, 923, 520)]
    public void A_window_starts_as_it_was_left_if_it_fits(int displayWidth, int displayHeight, int savedWidth, int savedHeight, int width, int height)
    {
        var preferences = new Preferences("", Assert.Fail);
        if (savedWidth != 0)
            preferences.SetInt("windowWidth", savedWidth);
        if (savedHeight != 0)
            preferences.SetInt("windowHeight", savedHeight);
        Assert.Equal((width, height), WindowSize.Choose(preferences, (displayWidth, displayHeight)));
    }

    [Fact]
    public void The_upright_window_of_a_phone_keeps_a_size_of_its_own()
    {
        string file = Path.Combine(Path.GetTempPath(), Path.GetRandomFileName());
        var preferences = new Preferences(file, Assert.Fail);
        WindowSize.Save(preferences, (1500, 900));
        Machine.Display = DisplayKind.Phone;
        // The desktop's 1500 x 900 is not taken over.
        Assert.Equal((540, 960), WindowSize.Choose(preferences, (1920, 1080)));
        WindowSize.Save(preferences, (450, 800));
        Assert.Equal((450, 800), WindowSize.Choose(preferences, (1920, 1080)));
        Machine.Display = DisplayKind.Desktop;
        Assert.Equal((1500, 900), WindowSize.Choose(preferences, (1920, 1080)));
        preferences.Dispose();
        File.Delete(file);
    }
}
