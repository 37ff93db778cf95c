using System.Globalization;

namespace Gallery;

/// <summary>How a picture is taken.</summary>
public sealed record Options(int Width = 1136, int Height = 640, string Language = "en", float After = 0)
{
    public static Options Parse(ReadOnlySpan<string> args)
    {
        var options = new Options();
        for (int i = 0; i + 1 < args.Length; i += 2)
        {
            string value = args[i + 1];
            options = args[i] switch
            {
                "--size" => options with { Width = int.Parse(value.Split('x')[0]), Height = int.Parse(value.Split('x')[1]) },
                "--language" => options with { Language = value },
                "--after" => options with { After = float.Parse(value, CultureInfo.InvariantCulture) },
                _ => throw new ArgumentException($"Unknown option {args[i]}."),
            };
        }
        return options;
    }
}
