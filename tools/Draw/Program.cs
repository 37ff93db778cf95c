using Draw;

// Turns sketches into the game's pictures, and shows pictures side by side.
//   draw                          all sketches
//   draw Ancients Relics/Ring0001 some of them
//   draw check                    tells which pictures are not what their sketch draws, cut, or hard to see
//   draw sheet Ancients           pictures of a folder, as out/Ancients.png
//   draw show Backgrounds/bg0012  one picture as large as it gets, as out/bg0012.png
const string Sketches = "content/Sketches", Art = "content/Art";
if (!Directory.Exists(Sketches))
{
    Console.Error.WriteLine($"There is no folder {Sketches}. Start from the project's root.");
    return 1;
}

if (args is ["check"])
{
    string[] found = ArtCheck.FindFaults("content");
    foreach (string fault in found)
        Console.WriteLine(fault);
    Console.WriteLine(found.Length == 0 ? "All pictures are well." : $"{found.Length} faults.");
    return found.Length == 0 ? 0 : 1;
}

if (args is ["sheet", .. var shown])
{
    string[] pictures = [.. shown.SelectMany(name => Find(Art, name, ".svg"))];
    if (pictures.Length == 0)
    {
        Console.Error.WriteLine("No such pictures. Name folders or files below content/Art, such as Ancients or Monsters/milestone-.");
        return 1;
    }
    string file = $"out/{shown[0].Replace('/', '-')}.png";
    ContactSheet.Save(pictures, file, columns: 6);
    Console.WriteLine(file);
    return 0;
}

if (args is ["show", var single])
{
    foreach (string picture in Find(Art, single, ".svg"))
        Console.WriteLine(ContactSheet.Show(picture));
    return 0;
}

int faults = 0;
foreach (string file in args.Length == 0 ? Find(Sketches, "", ".sketch") : args.SelectMany(name => Find(Sketches, name, ".sketch")))
{
    if (Path.GetRelativePath(Sketches, file).StartsWith("Parts"))
        continue;
    try
    {
        string picture = Sketch.Draw(file, "content"), target = Sketch.PictureOf(file, "content");
        Directory.CreateDirectory(Path.GetDirectoryName(target)!);
        if (!File.Exists(target) || File.ReadAllText(target) != picture)
        {
            File.WriteAllText(target, picture);
            Console.WriteLine($"{target} {picture.Length / 1000f:0.0} KB");
        }
    }
    catch (FormatException fault)
    {
        Console.Error.WriteLine(fault.Message);
        faults++;
    }
}
return faults == 0 ? 0 : 1;

// By folder or by how a name begins.
static IEnumerable<string> Find(string root, string name, string ending) =>
    Directory.EnumerateFiles(root, "*" + ending, SearchOption.AllDirectories)
        .Where(file => Path.GetRelativePath(root, file).StartsWith(name, StringComparison.Ordinal)).Order(StringComparer.Ordinal);
