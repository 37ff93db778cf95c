using Engine.Assets;
using Logic.Machine;

namespace Client.App;

/// <summary>How large the window is when the game starts.</summary>
public static class WindowSize
{
    private const string WINDOW_WIDTH = "windowWidth";
    private const string WINDOW_HEIGHT = "windowHeight";
    private const string WINDOW_MAXIMIZED = "windowMaximized";

    /// <summary>The upright window of the phone layout has a size of its own.</summary>
    private const string PHONE_WINDOW_WIDTH = "phoneWindowWidth";
    private const string PHONE_WINDOW_HEIGHT = "phoneWindowHeight";
    private const string PHONE_WINDOW_MAXIMIZED = "phoneWindowMaximized";

    /// <summary>What the title bar and the system's panels may need of the display's height.</summary>
    private const int TakenHeight = 80;

    /// <summary>The size on a display that is large enough.</summary>
    public static (int Width, int Height) Usual => Platform.IsMobileDisplay() ? (540, 960) : (1136, 640);

    private static (string Width, string Height, string Maximized) Keys => Platform.IsMobileDisplay()
        ? (PHONE_WINDOW_WIDTH, PHONE_WINDOW_HEIGHT, PHONE_WINDOW_MAXIMIZED)
        : (WINDOW_WIDTH, WINDOW_HEIGHT, WINDOW_MAXIMIZED);

    /// <summary>
    /// The size that the window had when the game was left, if that fits into the display; otherwise as many times the
    /// usual size as fit, and on a small display as much of it as fits.
    /// </summary>
    public static (int Width, int Height) Choose(Preferences preferences, (int Width, int Height) display)
    {
        int width = preferences.GetInt(Keys.Width, int.MaxValue), height = preferences.GetInt(Keys.Height, int.MaxValue);
        if (width > 0 && height > 0 && width < display.Width && height < display.Height)
            return (width, height);
        (width, height) = Usual;
        display.Height -= TakenHeight;

        if (display.Width < width || display.Height < height)
        {
            double scale = Math.Min((double)display.Width / width, (double)display.Height / height);
            return ((int)(width * scale), (int)(height * scale));
        }
        int times = 1;
        while ((times + 1) * width < display.Width && (times + 1) * height < display.Height)
            times++;
        return (times * width, times * height);
    }

    public static bool IsMaximized(Preferences preferences) => preferences.GetInt(Keys.Maximized) == 1;

    public static void Save(Preferences preferences, (int Width, int Height) window, bool isMaximized = false)
    {
        preferences.SetInt(Keys.Width, window.Width);
        preferences.SetInt(Keys.Height, window.Height);
        preferences.SetInt(Keys.Maximized, isMaximized ? 1 : 0);
        preferences.Flush();
    }
}
