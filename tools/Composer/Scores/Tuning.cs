namespace Composer.Scores;

/// <summary>Names of tones: letter, sharp, octave. a4 is 440 Hz, c4 the middle of a piano.</summary>
internal static class Tuning
{
    /// <summary>What a part for drums and brushes writes: the instrument as it is.</summary>
    public const string Untuned = "x";

    public static double Frequency(string tone)
    {
        if (tone == Untuned)
            return Frequency("c4");
        int step = tone.Length < 2 ? -1 : "c d ef g a b".IndexOf(tone[0]);
        if (step < 0 || tone[0] == ' ' || !int.TryParse(tone[1..].TrimStart('#'), out int octave))
            throw new FormatException($"\"{tone}\" is no tone.");
        if (tone[1] == '#')
            step++;
        return 440 * Math.Pow(2, (step - 9) / 12.0 + octave - 4);
    }
}
