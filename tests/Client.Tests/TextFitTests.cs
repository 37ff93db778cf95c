using Engine.Hosts;
using GameScenes;

namespace Client.Tests;

/// <summary>Whether the longest texts and numbers can be read, in the languages that need most room and in windows of any shape.</summary>
public sealed class TextFitTests
{
    private static readonly (int Width, int Height)[] _windows = [(1136, 640), (800, 450), (1920, 1080), (1280, 1024)];

    public static MatrixTheoryData<string, bool> Games => new(["en-us", "de-de", "ru-ru", "ar-sa", "ja-jp"], [false, true]);

    [Theory]
    [MemberData(nameof(Games))]
    public void Every_text_of_the_screen_can_be_read(string language, bool isLate)
    {
        using var game = new GameScene(save =>
        {
            save.language = language;
            if (isLate)
                LateGame.MakeUp(save);
        });
        if (isLate)
            LateGame.Play();
        game.Host.Run(3);
        var faults =
            from window in _windows
            from fault in FindFaults(game.Host, window)
            select $"{window.Width}x{window.Height}: {fault}";
        Assert.True(!faults.Any(), string.Join('\n', faults));
    }

    private static List<string> FindFaults(HeadlessHost host, (int Width, int Height) window)
    {
        host.Device.PixelSize = window;
        host.Step();
        return TextFaults.Find(host);
    }
}
