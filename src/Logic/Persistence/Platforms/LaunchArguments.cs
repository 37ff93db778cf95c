namespace Logic.Persistence;

/// <summary>What the program was started with: <c>--display phone --debug</c> has "display" with a value and "debug".</summary>
public sealed class LaunchArguments(params string[] args)
{
    private const string Prefix = "--";

    public bool Has(string name) => args.Contains(Prefix + name);

    /// <summary>The value that follows the argument, empty when there is none.</summary>
    public string Get(string name)
    {
        int value = Array.IndexOf(args, Prefix + name) + 1;
        bool hasValue = value > 0 && value < args.Length && !args[value].StartsWith(Prefix, StringComparison.Ordinal);
        return hasValue ? args[value] : "";
    }
}
