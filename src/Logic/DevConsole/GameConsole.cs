/*
 * Keeps the table of commands and runs what is typed against it. ProcessInput splits a line into
 * pieces, and ProcessCommand records each in the history, sets commandArguments and calls the
 * callback found under the first word. Output goes through the replaceable delegates Print and
 * Warning, which do nothing until somebody sets them. All state is static: Begin sets it up on
 * first use and again on each reset, after which commands, history and listeners have to be
 * supplied anew.
 */
using System.Diagnostics.CodeAnalysis;
using System.Text;
using Logic.Core;

namespace Logic.DevConsole;

/// <summary>Runs typed lines: each is one or more commands, separated by semicolons. Whoever shows the console listens to its outputs.</summary>
public static class GameConsole
{
    private const int NameWidth = 30;
    private const int NamesInRow = 5;

    /// <summary>
    /// Keyed by the name in lower case, which makes typed names independent of case. The entry
    /// itself keeps the case it was registered with.
    /// </summary>
    private static readonly Dictionary<string, ConsoleCommand> _registeredCommands = [];
    private static ConsoleHistory _history = null!;
    private static Action _onHide = null!;
    private static Action _onShow = null!;
    private static Action _onClear = null!;
    private static Action<string> _onPrint = null!;
    private static Action<string> _onWarning = null!;

    static GameConsole()
    {
        FreshProcess.OnReset(Begin);
        Begin();
    }

    public static bool active { get; private set; }

    /// <summary>The words after the name of the command that runs.</summary>
    public static string[] commandArguments { get; private set; } = [];

    [AllowNull]
    public static Action Hide { get => _onHide; set => _onHide = value ?? OnHide; }

    [AllowNull]
    public static Action Show { get => _onShow; set => _onShow = value ?? OnShow; }

    [AllowNull]
    public static Action Clear { get => _onClear; set => _onClear = value ?? OnClear; }

    [AllowNull]
    public static Action<string> Print { get => _onPrint; set => _onPrint = value ?? OnPrint; }

    [AllowNull]
    public static Action<string> Warning { get => _onWarning; set => _onWarning = value ?? OnPrint; }

    /// <summary>Goes on with the lines of earlier starts.</summary>
    public static void UseHistory(ConsoleHistory history) => _history = history;

    public static void RegisterCommand(string command, Action callback, string helpText)
    {
        string key = command.ToLowerInvariant();
        if (_registeredCommands.TryGetValue(key, out var existing))
        {
            // Only help and clear are entered as not overridable, by Begin. For any other name the
            // last registration wins.
            if (!existing.canOverride)
            {
                Log.Write($"[GameConsole] WARNING: cannot override default command \"{command}\"!");
                return;
            }
            Log.Write($"[GameConsole] WARNING: command \"{command}\" already registered! Overriding...");
        }
        _registeredCommands[key] = new ConsoleCommand(command, callback, canOverride: true, helpText);
    }

    public static void UnregisterCommand(string command) => _registeredCommands.Remove(command);

    public static string[] GetRegisteredCommands() => [.. _registeredCommands.Values.Select(entry => entry.command)];

    public static void PrintHelp()
    {
        var help = new StringBuilder("Local commands:\n");
        string[] keys = SortKeys(_registeredCommands.Keys);
        for (int i = 0; i < keys.Length; i++)
        {
            help.Append(keys[i].PadRight(NameWidth));
            // Ends the row after its fifth name, at i = 4, 9, 14 and so on.
            if (i % NamesInRow == NamesInRow - 1)
                help.Append('\n');
        }
        Print(help.Append('\n').ToString());
    }

    /// <summary>After a command that fails, the rest of the line is dropped.</summary>
    public static void ProcessInput(string input)
    {
        try
        {
            // Dropping the space after a semicolon keeps it from becoming an empty first word:
            // "unlock 50; nextZone" gives "unlock 50" and "nextZone".
            foreach (string piece in input.Replace("; ", ";").Split(';'))
            {
                Print("--> " + piece);
                ProcessCommand(piece);
                Print("");
            }
        }
        catch (Exception failure)
        {
            Warning("ERROR: " + failure.Message);
            Warning(failure.StackTrace ?? "");
        }
    }

    /// <summary>
    /// The history index grows towards newer lines, so going up to an older line means moving the
    /// index down.
    /// </summary>
    public static string GoUpInHistory() => _history.GetCommandAtIndex(_history.MoveIndexDown());

    public static string GoDownInHistory() => _history.GetCommandAtIndex(_history.MoveIndexUp());

    public static void Toggle()
    {
        if (active)
            Hide();
        else
            Show();
    }

    private static void ProcessCommand(string piece)
    {
        string[] words = piece.Split(' ');
        // Pushed before the callback runs, so a command that fails or isn't found can still be
        // recalled. Each piece of a line becomes an entry of its own.
        _history.Push(piece);
        commandArguments = words[1..];
        if (_registeredCommands.TryGetValue(words[0].ToLowerInvariant(), out var command))
        {
            command.callback();
            return;
        }
        Print($"Command {words[0]} Not Found, type 'help' for a list of registered commands");
        string[] similar = SortKeys(_registeredCommands.Keys.Where(key => key.Contains(piece.ToLowerInvariant())));
        if (similar.Length > 0)
            Print("Did you mean:   " + string.Join("   ", similar));
    }

    /// <summary>
    /// The invariant culture keeps the order of names the same whatever language the machine is set
    /// to.
    /// </summary>
    private static string[] SortKeys(IEnumerable<string> keys) => [.. keys.Order(StringComparer.InvariantCulture)];

    private static void Begin()
    {
        _registeredCommands.Clear();
        _registeredCommands["help"] = new ConsoleCommand("help", PrintHelp, canOverride: false, "");
        // The lambda looks Clear up when the command runs. Passing Clear itself would hold on to
        // whatever delegate was set at this moment, and miss a listener that comes later.
        _registeredCommands["clear"] = new ConsoleCommand("clear", () => Clear(), canOverride: false, "");
        // Until UseHistory brings another history, lines are remembered in memory only, as this
        // store does nothing.
        _history = new ConsoleHistory("", _ => { });
        commandArguments = [];
        active = false;
        // The setters turn null into the default methods, so the delegates can be called without a
        // null check from here on.
        Hide = Show = Clear = null;
        Print = Warning = null;
    }

    /// <summary>
    /// OnHide and OnShow are what changes active, and Toggle decides by it. A listener assigned
    /// with = replaces them and leaves active as it was; one added with += keeps them.
    /// </summary>
    private static void OnHide() => active = false;
    private static void OnShow() => active = true;
    private static void OnClear() { }
    private static void OnPrint(string text) { }
}
