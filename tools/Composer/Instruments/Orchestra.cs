/*
 * Holds one ready-made player per name and hands it out by that name. Find returns the same object
 * each time, so all notes of an instrument share it. That works because the Sound methods keep
 * phases, filters and buffers in local variables, not in fields.
 */
namespace Composer.Instruments;

/// <summary>Every instrument that a score can name.</summary>
internal static class Orchestra
{
    /// <summary>
    /// The numbers of a partial are ratio, level and seconds. The marimba's second tone has 4 times
    /// the note's frequency and level 0.22, and takes 0.35 seconds to die away at c4, about 0.25 an
    /// octave higher. Sung partials leave the seconds out, as Sung doesn't read them.
    /// </summary>
    private static readonly Dictionary<string, Instrument> Players = new()
    {
        ["marimba"] = new Struck { Partials = [new(1, 1, 1.3), new(4, 0.22, 0.35), new(9.2, 0.05, 0.1)], Knock = 0.25, Attack = 0.002, Release = 0.15 },
        ["kalimba"] = new Struck { Partials = [new(1, 1, 2.4), new(2, 0.1, 1.2), new(5.42, 0.12, 0.25), new(8.9, 0.03, 0.1)], Knock = 0.2, Release = 0.3 },
        ["glass"] = new Struck { Partials = [new(1, 1, 2.6), new(2.01, 0.06, 1.4), new(2.76, 0.13, 0.6), new(5.4, 0.07, 0.4)], Knock = 0.04, Release = 0.35 },
        ["block"] = new Struck { Partials = [new(1, 1, 0.16), new(2.6, 0.35, 0.08), new(4.3, 0.1, 0.05)], Knock = 0.5, Release = 0.05 },
        ["tin"] = new Struck { Partials = [new(1, 0.7, 0.9), new(1.48, 0.6, 0.7), new(2.09, 0.5, 0.6), new(2.93, 0.4, 0.5), new(4.16, 0.25, 0.3), new(5.43, 0.15, 0.2)], Knock = 0.4 },
        ["drum"] = new Struck { Partials = [new(1, 1, 0.5), new(1.59, 0.4, 0.25), new(2.3, 0.2, 0.15)], Knock = 0.5, Attack = 0.002, Drop = 10 },
        ["bass"] = new Struck { Partials = [new(1, 1, 3), new(2, 0.45, 2), new(3, 0.16, 1.2), new(4, 0.06, 0.7)], Knock = 0.05, Attack = 0.012, Release = 0.2 },
        ["string"] = new Plucked { Release = 0.25 },
        ["flute"] = new Sung { Partials = [new(1, 1), new(2, 0.16), new(3, 0.07), new(4, 0.02)], Breath = 0.25, Vibrato = 0.2, Release = 0.15 },
        ["whistle"] = new Sung { Partials = [new(1, 1), new(2, 0.12), new(3, 0.1)], Attack = 0.012, Breath = 0.1, Release = 0.03 },
        ["harp"] = new Sung { Partials = [new(1, 1), new(1.003, 0.7), new(2, 0.1), new(3.01, 0.05)], Attack = 0.7, Release = 0.9 },
        ["puff"] = new Blown { Colour = 3, Width = 1.4 },
        ["whoosh"] = new Blown { Colour = 3, Width = 0.7, Peak = 0.55 },
        ["brush"] = new Blown { Colour = 14, Width = 1.2, Peak = 0.15 },
        ["shaker"] = new Blown { Colour = 26, Width = 0.8, Peak = 0.35 },
    };

    /// <summary>
    /// Names must match exactly, capitals included; an unknown one throws and lists the valid
    /// names.
    /// </summary>
    public static Instrument Find(string name) =>
        Players.TryGetValue(name, out var instrument) ? instrument : throw new FormatException($"There is no instrument \"{name}\", only {string.Join(", ", Players.Keys)}.");
}
