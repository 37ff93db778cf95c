using Engine.Assets;

namespace Client.App;

/// <summary>How large the window is when the game starts.</summary>
public static class WindowSize
{
    public const int Width = 1136;
    public const int Height = 640;

    private const string WINDOW_WIDTH = "windowWidth";
    private const string WINDOW_HEIGHT = "windowHeight";

    /// <summary>
    /// As it was when the game was left, if that fits into the display; otherwise as many times the usual size as fit, and
    /// on a small display as much of it as fits.
    /// </summary>
    public static (int Width, int Height) Choose(Preferences preferences, (int Width, int Height) display)
    {
        int width = preferences.GetInt(WINDOW_WIDTH, int.MaxValue), height = preferences.GetInt(WINDOW_HEIGHT, int.MaxValue);
        if (width > 0 && height > 0 && width < display.Width && height < display.Height)
            return (width, height);

        if (display.Width < Width || display.Height < Height)
        {
            double scale = Math.Min((double)display.Width / Width, (double)display.Height / Height);
            return ((int)(Width * scale), (int)(Height * scale));
        }
        int times = 1;
        while ((times + 1) * Width < display.Width && (times + 1) * Height < display.Height)
            times++;
        return (times * Width, times * Height);
    }

    public static void Save(Preferences preferences, (int Width, int Height) window)
    {
        preferences.SetInt(WINDOW_WIDTH, window.Width);
        preferences.SetInt(WINDOW_HEIGHT, window.Height);
        preferences.Flush();
    }
}
