using Gallery;

// Renders any registered view into a picture, on machines without a display too.
//   dotnet run --project tools/Gallery -- list
//   dotnet run --project tools/Gallery -- popup-hint hint.png --size 1136x640 --language de-de --after 0.5
//   dotnet run --project tools/Gallery -- check de-de,th-th --size 800x450
//   dotnet run --project tools/Gallery -- fight strip.png --frames 12 --every 0.033 --area 600,200,380,380

EnginePages.Register(Exhibits.All);
ClientPages.Register(Exhibits.All);

if (args is ["list"] or [])
{
    foreach (var exhibit in Exhibits.All.Values)
        Console.WriteLine($"{exhibit.Name,-16} {exhibit.Summary}");
    return 0;
}
if (args is ["all", var folder, .. var shared])
{
    var options = Options.Parse(shared);
    foreach (var exhibit in Exhibits.All.Values.Where(exhibit => exhibit.IsOn(options.Display)))
        Photographer.Shoot(exhibit, Path.Combine(folder, exhibit.Name + ".png"), options);
    return 0;
}
if (args is ["check", var languages, .. var way])
    return Proofreader.Check(languages.Split(','), Options.Parse(way)) ? 0 : 1;
if (args is not [var name, var file, .. var rest] || Exhibits.All.Find(name) is not { } chosen)
{
    Console.Error.WriteLine("Usage: list | all FOLDER | check LANGUAGE,... | NAME FILE.png [--size 1136x640] [--language de-de] [--after SECONDS] [--frames 12 --every 0.05 --area LEFT,TOP,WIDTH,HEIGHT]");
    return 2;
}
Photographer.Shoot(chosen, file, Options.Parse(rest));
return 0;
