using Logic.DevConsole;
using Logic.Gameplay;
using Logic.Persistence;

namespace Logic.Tests.DevConsole;

public sealed class CommandsTests : LogicTest
{
    private readonly List<string> _printed = [];
    private readonly UserDataModel _save = new() { gold = 50, autoclickers = 7 };

    public CommandsTests()
    {
        Play(_save);
        Commands.Init();
        GameConsole.Print += _printed.Add;
        GameConsole.Warning += _printed.Add;
    }

    [Fact]
    public void Resources_are_added_and_0_empties_them()
    {
        GameConsole.ProcessInput("add gold 100");
        Assert.Equal(150, Controllers.goldController.GetCurrentGold());
        GameConsole.ProcessInput("add gold 0;add Gold 5;add gold;addAutoclickers 3");
        Assert.Equal(0, Controllers.goldController.GetCurrentGold());
        Assert.Equal(3, _save.autoclickers);
        Assert.Contains("Need to specify a resource and an amount", _printed);
        Assert.Contains("add gold` 2", _printed);
    }

    /// <summary>Whatever is typed, the game goes on, and its save can be read.</summary>
    [Fact]
    public void Every_command_survives_good_missing_and_senseless_values()
    {
        string[] endings = ["", " 1", " 3 2", " -7", " 4294967296", " x y", " 1e30 1"];
        string[] goneTo = ["crashandburn", "rwait", "testquickascension", "delete"];
        foreach (string command in GameConsole.GetRegisteredCommands().Where(name => !goneTo.Contains(name.ToLowerInvariant())))
        {
            foreach (string ending in endings)
                GameConsole.ProcessInput(command + ending);
            Assert.True(SaveManager.Import(SaveManager.GetSaveData()) != null, command);
        }
    }
}
