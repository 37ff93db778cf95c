using Album;
using Engine.Hosts;
using GameScenes;
using Logic.Core;
using Logic.Machine;
using Logic.Saves;

// Plays the game as a person does, with pointer and keys or with one thumb, and keeps a picture of each special moment and of every few minutes:
// dotnet run -c Release --project tools/Album -- FOLDER --minutes 60 --clicks 4 --language de-de --size 1136x640 --display phone --late
if (args is not [var folder, .. var rest] || folder.StartsWith('-'))
{
    Console.Error.WriteLine("Usage: FOLDER [--minutes 60] [--clicks 4] [--language de-de] [--size 1136x640] [--display phone] [--late]");
    return 2;
}
var arguments = new LaunchArguments(rest);
bool isPhone = arguments.Get("display") == "phone", isLate = arguments.Has("late");
float minutes = Read("minutes", 60);
int[] size = arguments.Get("size") is { Length: > 0 } wish ? [.. wish.Split('x').Select(int.Parse)] : isPhone ? [360, 640] : [1136, 640];

using var host = new HeadlessHost(size[0], size[1]);
using var game = new GameScene(MakeUp, host: host, arguments: rest);
if (isLate)
    LateGame.Play();
var camera = new Camera(host, folder);
Player player = isPhone ? new ThumbPlayer(host, camera, Read("clicks", 4)) : new MousePlayer(host, camera, Read("clicks", 4));
while (host.Stage.Time.RealNow < minutes * 60)
    player.Play();
return 0;

void MakeUp(UserDataModel save)
{
    if (isLate)
        LateGame.MakeUp(save);
    save.language = Localizer.ValidateLanguage(arguments.Get("language"));
}

float Read(string name, float standard) => float.TryParse(arguments.Get(name), out float value) ? value : standard;
