namespace Logic.DevConsole;

/// <summary>The lines typed so far, the oldest first, kept from one start of the game to the next.</summary>
public sealed class ConsoleHistory
{
    public const string HISTORY_KEY = "ConsoleHistory";
    public const string SEPARATOR = ";;;";
    public const int CAPACITY = 25;

    private readonly List<string> _commands;
    private readonly Action<string> _store;
    private int _index = -1;

    /// <param name="stored">What was last given to <paramref name="store"/>, or nothing.</param>
    public ConsoleHistory(string stored, Action<string> store)
    {
        _commands = [.. stored.Split(SEPARATOR)];
        _store = store;
    }

    public int size => _commands.Count;

    public void Push(string? command)
    {
        if (string.IsNullOrEmpty(command))
            return;
        _commands.Remove(command);
        _commands.Add(command);
        if (_commands.Count > CAPACITY)
            _commands.RemoveRange(0, _commands.Count - CAPACITY);
        _index = _commands.Count;
        _store(string.Join(SEPARATOR, _commands));
    }

    /// <summary>One line newer, at most one past the newest.</summary>
    public int MoveIndexUp() => MoveIndex(1);

    /// <summary>One line older.</summary>
    public int MoveIndexDown() => MoveIndex(-1);

    public string GetCommandAtIndex(int index) => index >= 0 && index < _commands.Count ? _commands[index] : "";

    private int MoveIndex(int step)
    {
        if (_index < 0)
            _index = _commands.Count;
        return _index = Math.Clamp(_index + step, 0, _commands.Count);
    }
}
