/*
 * Runs developer commands through the console as if typed, and checks their answers and what they
 * do to the save. The constructor brings a save into play, registers the commands and gathers both
 * output channels in one list. Beyond single answers, a sweep feeds almost all registered commands
 * with senseless values and checks that the save still survives export and import.
 */
using Logic.DevConsole;
using Logic.Gameplay;
using Logic.Saves;

namespace Logic.Tests.DevConsole;

public sealed class CommandsTests : LogicTest
{
    private readonly List<string> _printed = [];
    private readonly UserDataModel _save;

    public CommandsTests()
    {
        Play(_save = new() { gold = 50, autoclickers = 7 });
        Commands.Init();
        // Output and warnings share one list, so a test can compare answers in order without
        // knowing which channel they came through.
        GameConsole.Print += _printed.Add;
        GameConsole.Warning += _printed.Add;
    }

    [Fact]
    public void Resources_are_added_and_0_empties_them()
    {
        GameConsole.ProcessInput("add gold 100");
        Assert.Equal(150, Controllers.goldController.GetCurrentGold());
        // An amount of 0 empties the resource. "Gold" with a capital is not recognised, so the 5
        // is not added, and a missing amount gets a usage hint. None of this stops the line, for
        // the last command still runs; it replaces the 7 autoclickers by 3.
        GameConsole.ProcessInput("add gold 0;add Gold 5;add gold;addAutoclickers 3");
        Assert.Equal(0, Controllers.goldController.GetCurrentGold());
        Assert.Equal(3, _save.autoclickers);
        Assert.Contains("Need to specify a resource and an amount", _printed);
        Assert.Contains("add gold` 2", _printed);
    }

    /// <summary>
    /// Amounts are checked before they are used: a huge count would create items almost without
    /// end, and NaN or a number too large for a double cannot be reckoned with. Gold is a
    /// BigNumber, so 1e5000 is a valid amount there.
    /// </summary>
    [Theory]
    [InlineData("isPrimal 1", "False would reward 0 Hero Souls")]
    [InlineData("killMerc 0", "No mercenary found in that slot...")]
    [InlineData("upgradeAncientTo 5")]
    [InlineData("upgradeAncientTo 1e10 99", "ERROR: We don't have Ancient '99'")]
    [InlineData("purchaseAncient 99", "ERROR: There is no ancient 99.")]
    [InlineData("addItem 0", "added random item")]
    [InlineData("goto -7", "ERROR: There is no zone -7.")]
    [InlineData("addItem 2000000000", "ERROR: At most 1000 at once.")]
    [InlineData("add item 1e400", "ERROR: At most 1000 at once.")]
    [InlineData("doWait 1e400", "ERROR: 1e400 is nothing to reckon with.")]
    [InlineData("add gold NaN", "ERROR: NaN is nothing to reckon with.")]
    [InlineData("add gold 1e5000", "Added 1e5000 gold")]
    [InlineData("probe", "{\"heropack1\":2}")]
    [InlineData("setOfferwallAvailable maybe", "Wrong usage on second argument. Try 'false' or  'true'")]
    [InlineData("monsterOverlap", " >> monsterId=116, numZones=2 :: Crumb the Unswept")]
    [InlineData("testImmortalFight", "Command testImmortalFight Not Found, type 'help' for a list of registered commands")]
    public void Commands_answer(string line, params string[] answers)
    {
        // The probe command prints this record, so it must be filled before the line runs.
        _save.purchaseRecord["heropack1"] = 2;
        GameConsole.ProcessInput(line);
        // The first printed line repeats the input and is skipped. Without expected answers, the
        // line after it has to be empty.
        Assert.Equal(answers, _printed.Skip(1).Take(answers.Length));
        Assert.True(answers.Length > 0 || _printed[1] == "");
    }

    /// <summary>Whatever is typed, the game goes on, and its save can be read.</summary>
    [Fact]
    public void Every_command_survives_good_missing_and_senseless_values()
    {
        // These stand for a missing value, too few or too many, a negative one, one beyond a uint,
        // words, and numbers that are huge or not finite.
        string[] endings = ["", " 1", " 3 2", " -7", " 4294967296", " x y", " 1e30 1", " 2000000000 2000000000", " Infinity NaN"];
        // Names are compared in lower case, so the entries here must be written that way.
        string[] goneTo = ["crashandburn", "rwait", "testquickascension", "delete"];
        foreach (string command in GameConsole.GetRegisteredCommands().Where(name => !goneTo.Contains(name.ToLowerInvariant())))
        {
            foreach (string ending in endings)
                GameConsole.ProcessInput(command + ending);
            // The save carries over from one command to the next, so later ones run on whatever
            // earlier ones left. The name is passed along to tell which command spoiled it.
            Assert.True(SaveManager.Import(SaveManager.GetSaveData()) != null, command);
        }
    }
}
