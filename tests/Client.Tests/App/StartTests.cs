using Client.App;
using Client.Screen;
using Engine.Assets;
using Logic.Gameplay;
using Logic.Persistence;

namespace Client.Tests.App;

public sealed class StartTests : ClientTest
{
    private readonly string _folder = Directory.CreateTempSubdirectory("vellmoor-test").FullName;
    private readonly AssetCatalogue _usual = GameAssets.Catalogue;

    private readonly Preferences _preferences;

    public StartTests() => _preferences = DevicePreferences.Open(_folder);

    public override void Dispose()
    {
        base.Dispose();
        _preferences.Dispose(); // They are written in the background.
        GameAssets.Catalogue = _usual;
        Directory.Delete(_folder, recursive: true);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Missing_pictures_are_reported_and_looked_for_again(bool areFoldersThere)
    {
        string[] folders = ["Art/Backgrounds", "Art/Monsters", "Art/Tiles", "Audio"];
        if (areFoldersThere)
            Array.ForEach(folders, folder => Directory.CreateDirectory(Path.Combine(_folder, folder)));
        GameAssets.Catalogue = GameAssets.Open(_folder);
        StartSequence.Begin(Host.Stage, GameScreenTemplate.Build);

        WaitFor(() => Host.FindText("Try again") != null);
        Assert.True(AddressablesDownloader.errorInitializing);
        Assert.NotNull(Host.FindText(areFoldersThere ? "There are no pictures and sounds." : _folder));
        Assert.Equal(0, ZoneAssets.GetLoadProgress());

        Directory.CreateDirectory(Path.Combine(_folder, "Art"));
        foreach (string folder in folders)
        {
            string path = Path.Combine(_folder, folder);
            if (areFoldersThere)
                Directory.Delete(path);
            Directory.CreateSymbolicLink(path, Path.Combine(AppContext.BaseDirectory, "content", folder));
        }
        Host.Click("Retry");
        WaitFor(() => Game.Instance.started);
        Host.Step();
        Assert.Null(Host.Stage.Find("Start"));
    }

    [Fact]
    public void A_zone_without_its_pictures_says_which_file_is_missing()
    {
        Machine.Content["zones.json"] = Machine.GetStaticDataJson("zones.json")!.Replace("\"background\": 1,", "\"background\": 77,");
        StartSequence.Begin(Host.Stage, GameScreenTemplate.Build);
        WaitFor(() => Host.FindText("A file of the game is missing: Assets/Backgrounds/bg0077.png") != null);
    }

    [Fact]
    public void Closing_the_window_saves_the_game_and_the_size_of_the_window()
    {
        Host.Device.PixelSize = (1400, 800);
        StartSequence.Begin(Host.Stage, GameScreenTemplate.Build);
        WaitFor(() => GameHandler.IsReady);
        Host.Loop.Quit();
        Assert.Equal("", Machine.Save); // The time away would be lost with a new date in the save.

        WaitFor(() => Game.Instance.started);
        Host.Device.SetWindowSize(1300, 700);
        Controllers.goldController.AddGold(4321);
        Host.Loop.Quit();

        Assert.Equal(4321, SaveManager.Import(Machine.Save)!.gold);
        Assert.Equal((1300, 700), WindowSize.Choose(DevicePreferences.Current, (1920, 1080)));
    }

    private void WaitFor(Func<bool> isDone)
    {
        var latest = DateTime.UtcNow.AddSeconds(60);
        while (!isDone())
        {
            Assert.True(DateTime.UtcNow < latest, Host.Describe());
            Host.Step(0);
            Thread.Sleep(1);
        }
    }
}
