/*
 * Reads named colours from a text file and hands them out as tones, a colour with its shade. A
 * name with a "-" at its end asks for the darker variant, which is worked out at each call and not
 * stored.
 */
using SkiaSharp;

namespace Draw;

/// <summary>The named colours of all sketches, each with its shade.</summary>
internal sealed class Palette
{
    private readonly Dictionary<string, Tone> _tones = [];

    public Palette(string file)
    {
        foreach (string line in File.ReadLines(file))
        {
            // Just lines of exactly three words count; blank lines, comments and lines with more
            // or fewer words are passed over without a message.
            if (line.Split(' ', StringSplitOptions.RemoveEmptyEntries) is [var name, var color, var shade] && !name.StartsWith('#'))
                Add(name, color, shade);
        }
    }

    public Tone this[string name]
    {
        get
        {
            if (_tones.TryGetValue(name, out var tone))
                return tone;
            // The shade becomes the colour, and its own shade is mixed with "ink", so the file has
            // to name that colour. An entry whose full name ends in "-" was found above and goes
            // first.
            if (name.EndsWith('-') && _tones.TryGetValue(name[..^1], out tone))
                return new(tone.Shade, Mix(tone.Shade, _tones["ink"].Color));
            throw new FormatException($"there is no colour \"{name}\"; colors.txt names them all.");
        }
    }

    /// <summary>
    /// A name that is there already is replaced, so the last entry counts.
    /// </summary>
    public void Add(string name, string color, string shade) => _tones[name] = new(color, shade);

    /// <summary>The shade of a shade lies a quarter of the way to the ink.</summary>
    private static string Mix(string first, string second)
    {
        var from = SKColor.Parse(first);
        var to = SKColor.Parse(second);
        // Whole numbers, rounded down: 200 and 40 give 640 / 4 = 160.
        static int Between(byte from, byte to) => (3 * from + to) / 4;
        return $"#{Between(from.Red, to.Red):X2}{Between(from.Green, to.Green):X2}{Between(from.Blue, to.Blue):X2}";
    }
}
