using System.Globalization;
using SkiaSharp;

namespace Draw;

/// <summary>
/// A line of a sketch, sorted by how its words look: <c>blob red 12 40,50 80,20! turn=15 both</c> is a kind, a name,
/// a number, two points (the second a sharp corner), an option and a flag. 60x40 are two numbers.
/// </summary>
internal sealed class Stroke
{
    private readonly Dictionary<string, string> _options = [];
    private readonly HashSet<string> _flags = [];

    public Stroke(string line)
    {
        string[] words = line.Split(' ', StringSplitOptions.RemoveEmptyEntries | StringSplitOptions.TrimEntries);
        Kind = words[0];
        foreach (string word in words.Skip(1))
        {
            if (word.Split('=') is [var option, var value])
                _options[option] = value;
            else if (word.Contains(','))
                Points.Add(new Knot(ReadPoint(word.TrimEnd('!')), word.EndsWith('!')));
            else if (ReadNumbers(word) is { } numbers)
                Numbers.AddRange(numbers);
            else if (Name == "")
                Name = word;
            else
                _flags.Add(word);
        }
    }

    public string Kind { get; }

    /// <summary>The first word that is nothing else: of most lines the colour.</summary>
    public string Name { get; } = "";

    public List<float> Numbers { get; } = [];
    public List<Knot> Points { get; } = [];
    public IReadOnlyDictionary<string, string> Options => _options;

    public bool Has(string flag) => _flags.Contains(flag) || Name == flag;

    public SKPoint Point(int index) =>
        index < Points.Count ? Points[index].Place : throw new FormatException($"\"{Kind}\" needs {index + 1} points, written as 12,34.");

    public float Number(int index, float otherwise = float.NaN)
    {
        if (index < Numbers.Count)
            return Numbers[index];
        return float.IsNaN(otherwise) ? throw new FormatException($"\"{Kind}\" needs {index + 1} numbers.") : otherwise;
    }

    public string Option(string name, string otherwise) => _options.GetValueOrDefault(name, otherwise);

    public float Option(string name, float otherwise)
    {
        if (!_options.TryGetValue(name, out string? text))
            return otherwise;
        return TryRead(text, out float number) ? number : throw new FormatException($"{name}={text} should be a number.");
    }

    public SKPoint Option(string name, SKPoint otherwise) => _options.TryGetValue(name, out string? text) ? ReadPoint(text) : otherwise;

    private static float[]? ReadNumbers(string word)
    {
        string[] parts = word.Split('x');
        float[] numbers = new float[parts.Length];
        for (int i = 0; i < parts.Length; i++)
        {
            if (!TryRead(parts[i], out numbers[i]))
                return null;
        }
        return numbers;
    }

    private static SKPoint ReadPoint(string text) =>
        text.Split(',') is [var x, var y] && TryRead(x, out float left) && TryRead(y, out float top)
            ? new(left, top)
            : throw new FormatException($"\"{text}\" is no point; write it as 12,34.");

    private static bool TryRead(string text, out float number) =>
        float.TryParse(text, NumberStyles.Float, CultureInfo.InvariantCulture, out number);
}
