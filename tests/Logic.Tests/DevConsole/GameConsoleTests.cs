/*
 * Checks the console itself, apart from the game's commands: how a line is split and run, how
 * unknown names are answered, and how the history is kept. Output and warnings go into separate
 * lists, so tests can tell a failure from an answer. Commands are registered with small actions
 * that record their call.
 */
using Logic.DevConsole;

namespace Logic.Tests.DevConsole;

public sealed class GameConsoleTests : LogicTest
{
    private readonly List<string> _printed = [];
    private readonly List<string> _warnings = [];

    public GameConsoleTests()
    {
        GameConsole.Print += _printed.Add;
        GameConsole.Warning += _warnings.Add;
    }

    [Fact]
    public void A_line_runs_its_commands_until_one_fails()
    {
        var ran = new List<string>();
        // Joining with a bar makes empty arguments visible: two spaces between a and b give
        // "a||b".
        GameConsole.RegisterCommand("Say", () => ran.Add(string.Join('|', GameConsole.commandArguments)), "");
        GameConsole.RegisterCommand("fail", () => throw new InvalidOperationException("no luck"), "");

        // Names ignore case, and the space after a semicolon is skipped. The exception becomes a
        // warning instead of reaching the caller, and the rest of the line, "say never", is
        // dropped.
        GameConsole.ProcessInput("SAY a  b; say;fail;say never");

        Assert.Equal(["a||b", ""], ran);
        Assert.Equal("ERROR: no luck", _warnings[0]);
        Assert.Equal(2, _warnings.Count);
    }

    [Fact]
    public void An_unknown_name_gets_suggestions_and_the_default_commands_stay()
    {
        GameConsole.RegisterCommand("goldPurchase", () => { }, "");
        GameConsole.RegisterCommand("gold", () => { }, "");
        // A name already taken by a default command is not replaced, so this action must not run
        // when help is typed below.
        GameConsole.RegisterCommand("Help", () => Assert.Fail("help was replaced"), "");

        GameConsole.ProcessInput("Gol");
        // Suggestions come in alphabetical order and in lower case, whatever the order and case of
        // registration.
        Assert.Equal(["--> Gol", "Command Gol Not Found, type 'help' for a list of registered commands", "Did you mean:   gold   goldpurchase", ""], _printed);

        _printed.Clear();
        GameConsole.ProcessInput("gol 5");
        Assert.Equal(3, _printed.Count);

        GameConsole.ProcessInput("help");
        Assert.Contains("Local commands:\n" + "clear".PadRight(30) + "gold".PadRight(30) + "goldpurchase".PadRight(30) + "help".PadRight(30) + "\n", _printed);
    }

    [Fact]
    public void History_keeps_25_lines_once_each_and_walks_both_ways()
    {
        string stored = "";
        GameConsole.UseHistory(new ConsoleHistory("", text => stored = text));
        GameConsole.ProcessInput("first");
        Assert.Equal("first", GameConsole.GoUpInHistory());
        // Going up past the oldest line gives an empty text.
        Assert.Equal("", GameConsole.GoUpInHistory());

        // With "first" these are 27 lines, so "first" and "line0" fall out and line1 to line25
        // remain. Typing line5 again moves it to the end instead of storing it twice, which keeps
        // the count at 25.
        for (int i = 0; i < 26; i++)
            GameConsole.ProcessInput("line" + i);
        GameConsole.ProcessInput("line5");

        Assert.Equal(ConsoleHistory.CAPACITY, stored.Split(ConsoleHistory.SEPARATOR).Length);
        Assert.StartsWith("line1;;;", stored);
        // A new input sets the position back to the newest line, so walking up starts at line5 and
        // goes on to line25.
        Assert.Equal("line5", GameConsole.GoUpInHistory());
        Assert.Equal("line25", GameConsole.GoUpInHistory());
        Assert.Equal("line5", GameConsole.GoDownInHistory());
        Assert.Equal("", GameConsole.GoDownInHistory());
    }
}
