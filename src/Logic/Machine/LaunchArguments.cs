namespace Logic.Machine;

/// <summary>What the program was started with: <c>--display phone --debug</c> has "display" with a value and "debug".</summary>
public sealed class LaunchArguments(params string[] args)
{
    private const string Prefix = "--";

    public bool Has(string name) => args.Contains(Prefix + name);

    /// <summary>Finds the first word that would otherwise be ignored.</summary>
    /// <param name="flags">Arguments that stand alone.</param>
    /// <param name="values">Arguments that are followed by a value.</param>
    /// <exception cref="ArgumentException">Its message is meant for the player.</exception>
    public void Check(string[] flags, string[] values)
    {
        for (int i = 0; i < args.Length; i++)
        {
            string name = args[i].StartsWith(Prefix, StringComparison.Ordinal) ? args[i][Prefix.Length..] : "";
            if (flags.Contains(name))
                continue;
            if (!values.Contains(name))
                throw new ArgumentException($"There is no option \"{args[i]}\". --help lists those that there are.");
            if (Get(name).Length == 0)
                throw new ArgumentException($"{args[i]} needs a value. --help tells which.");
            i++;
        }
    }

    /// <summary>The value that follows the argument, empty when there is none.</summary>
    public string Get(string name)
    {
        int value = Array.IndexOf(args, Prefix + name) + 1;
        bool hasValue = value > 0 && value < args.Length && !args[value].StartsWith(Prefix, StringComparison.Ordinal);
        return hasValue ? args[value] : "";
    }
}
