using System.Text;

namespace Desktop;

/// <summary>
/// What the program writes to its terminal or log. A full disk or a closed terminal refuses it, which must not end the game.
/// </summary>
sealed class Messages(TextWriter output) : TextWriter
{
    public override Encoding Encoding => output.Encoding;

    /// <summary>For the whole program. Without any output, as on Windows, nothing changes.</summary>
    public static void GoOnWithoutReader()
    {
        if (Console.Error != Null)
            Console.SetError(new Messages(Console.Error));
        if (Console.Out != Null)
            Console.SetOut(new Messages(Console.Out));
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
