using System.Text;

namespace Logic.Core;

/// <summary>
/// What a program writes to its terminal or log. A full disk or a closed terminal refuses it, which must end neither the
/// game nor the server.
/// </summary>
public sealed class ConsoleOutput(TextWriter output) : TextWriter
{
    public override Encoding Encoding => output.Encoding;

    /// <summary>For the whole program. Without any output, as on Windows, nothing changes.</summary>
    public static void IgnoreFailures()
    {
        if (Console.Error != Null)
            Console.SetError(new ConsoleOutput(Console.Error));
        if (Console.Out != Null)
            Console.SetOut(new ConsoleOutput(Console.Out));
    }

    public override void Write(char value) => Write(value.ToString());

    public override void Write(string? value)
    {
        try
        {
            output.Write(value);
        }
        catch (Exception failure) when (failure is IOException or UnauthorizedAccessException)
        {
            // There is no other place to tell it.
        }
    }
}
