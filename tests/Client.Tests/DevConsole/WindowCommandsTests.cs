/*
 * Feeds lines straight to GameConsole.ProcessInput, without the console's input field, and checks
 * what comes back through the Print event, the screen, the clipboard or the save. One test
 * compares exact answers, one runs nearly all registered commands with good and bad arguments, and
 * one covers commands that replace the running game. The last two also export the save and import
 * it again, to show that it can still be read.
 */
using GameScenes;
using Logic.DevConsole;
using Logic.Gameplay;
using Logic.Saves;

namespace Client.Tests.DevConsole;

public sealed class WindowCommandsTests : ClientTest
{
    [Fact]
    public void Commands_answer()
    {
        using var game = new GameScene(host: Host);
        var printed = new List<string>();
        GameConsole.Print += printed.Add;
        (string Line, string Answer)[] cases =
        [
            ("deckCursor 2", "deckCursor=2 (0=hidden 1=visible 2=transparent)"),
            ("deckCursor x", "deckCursor=2 (0=hidden 1=visible 2=transparent)"),
            ("cloudbackup NOW", "Cloud backup: disabled | pending=False | cloudSaveId=0 | accountId=0"),
            ("forceOffer", "Need to specify a bundle sku."),
            ("forceOffer nonsense", "Invalid offer name, try again. e.g. ForceOffer early_game_bundle"),
            ("forceOffer early_game_bundle", "Offerearly_game_bundleforced."),
            ("csv", "Results copied to clipboard"),
        ];
        // The order matters: "deckCursor x" has no usable number, so it must still report the 2
        // set by the case before it.
        foreach (var (line, answer) in cases)
        {
            // Drops the previous case's output, because the comparison expects exactly the echoed
            // line, the answer and an empty line.
            printed.Clear();
            GameConsole.ProcessInput(line);
            Assert.Equal(["--> " + line, answer, ""], printed);
        }

        // The semicolon separates two commands in one line.
        GameConsole.ProcessInput("closeAllPopups;announcement");
        Host.Run(0.5f);
        Assert.NotNull(Host.FindText("Oh rapture!"));
        GameConsole.ProcessInput("getMonsterData");
        Assert.Contains("\"monster_name\":\"Dandy Lion\"", Host.Device.Clipboard);
    }

    /// <summary>Whatever is typed, the window lives on, and its save can be read.</summary>
    [Fact]
    public void Every_command_survives_good_missing_and_senseless_values()
    {
        using var game = new GameScene(host: Host);
        // Covers no argument, one, two, a negative, 4294967296 (one more than a uint can hold),
        // words, and a number far beyond the integer types.
        string[] endings = ["", " 1", " 3 2", " -7", " 4294967296", " x y", " 1e30 1"];
        // These are kept out of the loop; the first three run in the test below, each in a game of
        // its own.
        string[] triedAlone = ["delete", "rWait", "crashAndBurn", "testQuickAscension"];
        foreach (string command in GameConsole.GetRegisteredCommands().Except(triedAlone))
        {
            foreach (string ending in endings)
            {
                GameConsole.ProcessInput(command + ending);
                // A frame runs after each line, so trouble that only shows up in the next update
                // is met here too.
                Host.Step();
            }
            Assert.True(SaveManager.Import(SaveManager.GetSaveData()) != null, command);
        }
    }

    /// <summary>
    /// The 77 gold marks the old game, so any other amount afterwards shows that it was replaced.
    /// The zone check allows one less than the given number: 500 needs a highest finished zone of
    /// at least 499, and 1 needs at least 0.
    /// </summary>
    [Theory]
    [InlineData("delete", 1)]
    [InlineData("rWait 0.1", 500)]
    [InlineData("crashAndBurn", 1)]
    public void Commands_that_end_a_game_begin_another(string line, int highestZone)
    {
        using var game = new GameScene(save => save.gold = 77, host: Host);
        GameConsole.ProcessInput(line);
        Host.Run(9);
        Assert.NotEqual(77, Controllers.goldController.GetCurrentGold());
        Assert.True(Controllers.userDataController.GetHighestFinishedZone() >= highestZone - 1);
        Assert.NotNull(SaveManager.Import(SaveManager.GetSaveData()));
    }
}
