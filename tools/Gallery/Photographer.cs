/*
 * Turns an exhibit into a picture. Shoot opens it on a headless host, lets options.After seconds
 * pass and writes one PNG, or a film strip for more than one frame. Open builds the view directly
 * when the exhibit has no Save action, and otherwise inside a game; the exhibit's own Play action
 * runs last, on the finished scene.
 */
using Engine.Hosts;
using GameScenes;
using Logic.Core;
using Logic.Saves;

namespace Gallery;

static class Photographer
{
    public static void Shoot(Exhibit exhibit, string file, Options options)
    {
        using var host = new HeadlessHost(options.Width, options.Height);
        // Declared after the host, so the game is disposed before the host it runs on; using
        // accepts a null here.
        using var game = Open(exhibit, options, host);
        host.Run(options.After);
        if (options.Frames > 1)
            FilmStrip.Save(host, file, options);
        else
            host.SavePng(file);
        Console.WriteLine($"{exhibit.Name}: {file}");
    }

    /// <summary>Shows the view and acts on it as it asks for. Without a running game the answer is null.</summary>
    public static GameScene? Open(Exhibit exhibit, Options options, HeadlessHost host)
    {
        var game = exhibit.Save == null ? null : Play(exhibit, exhibit.Save, options, host);
        if (game == null)
            host.Show(exhibit.Build(options.Language));
        else
            host.Device.PixelSize = (options.Width, options.Height); // The game chose a size for its window.
        exhibit.Play?.Invoke(host);
        return game;
    }

    private static GameScene Play(Exhibit exhibit, Action<UserDataModel> makeUp, Options options, HeadlessHost host) => new(
        save =>
        {
            // Set before makeUp runs, so an exhibit that writes the language itself wins.
            save.language = Localizer.ValidateLanguage(options.Language);
            makeUp(save);
        },
        () => exhibit.Build(options.Language),
        host,
        arguments: ["--display", options.Display.Length > 0 ? options.Display : exhibit.Display]);
}
