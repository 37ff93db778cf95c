using Engine.Hosts;

namespace Gallery;

static class Photographer
{
    public static void Shoot(Exhibit exhibit, string file, Options options)
    {
        using var host = new HeadlessHost(options.Width, options.Height);
        host.Show(exhibit.Build(options.Language));
        exhibit.Play?.Invoke(host);
        host.Run(options.After);
        if (options.Frames > 1) FilmStrip.Save(host, file, options);
        else host.SavePng(file);
        Console.WriteLine($"{exhibit.Name}: {file}");
    }
}
