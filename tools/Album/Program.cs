using Album;
using Engine.Hosts;
using GameScenes;
using Logic.Core;
using Logic.Persistence;

// Plays the game as a person does, with pointer and keys alone, and keeps a picture of each special moment and of every few minutes:
// dotnet run -c Release --project tools/Album -- FOLDER --minutes 60 --clicks 4 --language de-de --size 1136x640
if (args is not [var folder, .. var rest] || folder.StartsWith('-'))
{
    Console.Error.WriteLine("Usage: FOLDER [--minutes 60] [--clicks 4] [--language de-de] [--size 1136x640]");
    return 2;
}
var arguments = new LaunchArguments(rest);
float minutes = Read("minutes", 60);
int[] size = arguments.Get("size") is { Length: > 0 } wish ? [.. wish.Split('x').Select(int.Parse)] : [1136, 640];

using var host = new HeadlessHost(size[0], size[1]);
using var game = new GameScene(save => save.language = Localizer.ValidateLanguage(arguments.Get("language")), host: host);
var camera = new Camera(host, folder);
var player = new Player(host, camera, Read("clicks", 4));
while (host.Stage.Time.RealNow < minutes * 60)
    player.Play();
return 0;

float Read(string name, float standard) => float.TryParse(arguments.Get(name), out float value) ? value : standard;
