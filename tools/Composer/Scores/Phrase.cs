namespace Composer.Scores;

/// <summary>
/// A melody as text: "d5 . e5 - | g5+b5 . . a5!". The tones of a bar share it evenly; "." holds, "-" is a rest,
/// "+" joins a chord, "!" is loud, "?" is soft.
/// </summary>
internal sealed class Phrase
{
    /// <param name="At">In bars, as is the length.</param>
    public readonly record struct Beat(double At, double Lasts, string[] Tones, double Strength);

    private readonly List<Beat> _beats = [];

    public Phrase(IEnumerable<string> lines)
    {
        string[] bars = string.Join('|', lines).Split('|');
        Bars = bars.Length;
        for (int bar = 0; bar < Bars; bar++)
            ReadBar(bar, bars[bar].Split(' ', StringSplitOptions.RemoveEmptyEntries));
    }

    public int Bars { get; }
    public IReadOnlyList<Beat> Beats => _beats;

    private void ReadBar(int bar, string[] signs)
    {
        if (signs.Length == 0)
            throw new FormatException($"Bar {bar + 1} is empty.");
        double length = 1.0 / signs.Length;
        for (int i = 0; i < signs.Length; i++)
        {
            double at = bar + i * length;
            if (signs[i] == ".")
                Hold(at, length);
            else if (signs[i] != "-")
                _beats.Add(new(at, length, signs[i].TrimEnd('!', '?').Split('+'), Strength(signs[i][^1])));
        }
    }

    private void Hold(double at, double length)
    {
        // After a rest there is nothing to hold: the rest goes on.
        if (_beats.Count == 0 || _beats[^1] is var last && last.At + last.Lasts < at - 1e-9)
            return;
        _beats[^1] = last with { Lasts = last.Lasts + length };
    }

    private static double Strength(char sign) => sign switch { '!' => 1, '?' => 0.5, _ => 0.75 };
}
