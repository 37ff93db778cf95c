namespace Draw;

/// <summary>What nobody notices in a folder of 600 pictures.</summary>
internal static class ArtCheck
{
    /// <summary>Folders of pictures that stand before the lands, where nothing but ink sets them off.</summary>
    private static readonly string[] _inTheOpen = ["Monsters", "Clickables"];

    /// <summary>Pictures of one thing with air around it, by folder or by how their names begin.</summary>
    private static readonly string[] _figures =
    [
        .. _inTheOpen, "Ancients", "Helpers", "Heroes", "Mercenaries", "Outsiders", "Relics",
        "Ui/shop-", "Ui/gift-", "Ui/rubies-", "Ui/bundle-", "Ui/purple-", "Ui/emblem-",
    ];

    /// <param name="content">The folder with the sketches and the art.</param>
    /// <returns>Faults as compiler messages; none if all is well.</returns>
    public static string[] FindFaults(string content) =>
    [
        .. Files(content, "Sketches", "").Where(file => file.EndsWith(".sketch") && !file.Contains("Parts")).AsParallel().AsOrdered().SelectMany(file => CheckSketch(file, content)),
        .. _figures.SelectMany(name => Files(content, "Art", name)).AsParallel().AsOrdered().SelectMany(CheckFigure),
    ];

    private static IEnumerable<string> CheckSketch(string file, string content)
    {
        string picture = Sketch.PictureOf(file, content);
        if (!File.Exists(picture) || File.ReadAllText(picture) != Sketch.Draw(file, content))
            yield return $"{file}(1,1): error ART: {picture} is not what this draws; run tools/Draw.";
    }

    private static IEnumerable<string> CheckFigure(string file)
    {
        string folder = Path.GetFileName(Path.GetDirectoryName(file)!);
        var figure = new FigureCheck(file);
        // Heroes are busts that run off the lower edge.
        if (figure.IsCut(isBust: folder == "Heroes"))
            yield return $"{file}(1,1): error ART: it is cut at the edge; leave some units free.";
        if (figure.FindContrastOfShutEyes() is { } contrast and < FigureCheck.LeastContrast)
            yield return $"{file}(1,1): error ART: shut eyes stand out only {contrast:0.0} : 1; give them a line that is seen, or lids.";
        if (_inTheOpen.Contains(folder))
            foreach (string line in figure.FindPaleLines())
                yield return $"{file}(1,1): error ART: the light stroke {line} has no ink and is lost before a light land.";
    }

    private static IEnumerable<string> Files(string content, string kind, string name)
    {
        string root = Path.Combine(content, kind);
        return Directory.EnumerateFiles(root, "*", SearchOption.AllDirectories)
            .Where(file => Path.GetRelativePath(root, file).StartsWith(name, StringComparison.Ordinal)).Order(StringComparer.Ordinal);
    }
}
