using Logic.DevConsole;

namespace Client.DevConsole;

/// <summary>Goes through the commands that begin with what was typed, one at each press of the tab key.</summary>
internal sealed class NameCompletion
{
    private string? _searched;
    private int _index;

    /// <summary>The next search begins anew.</summary>
    public void End() => _searched = null;

    public string Next(string typed)
    {
        if (_searched == null)
            (_searched, _index) = (typed, -1);
        string[] names = [.. GameConsole.GetRegisteredCommands()
            .Where(name => name.StartsWith(_searched, StringComparison.OrdinalIgnoreCase)).Order(StringComparer.InvariantCulture)];
        if (names.Length == 0)
            return typed;
        _index = (_index + 1) % names.Length;
        return names[_index];
    }
}
