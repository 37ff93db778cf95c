namespace Logic.DevConsole;

/// <param name="command">The name as it was registered, letter case kept.</param>
/// <param name="canOverride">Whether a later command may take this one's name.</param>
public sealed class ConsoleCommand(string command, Action callback, bool canOverride, string helpText)
{
    public string command { get; } = command;
    public Action callback { get; } = callback;
    public bool canOverride { get; } = canOverride;
    public string helpText { get; } = helpText;
}
