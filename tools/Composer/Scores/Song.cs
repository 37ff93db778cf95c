using Composer.Instruments;

namespace Composer.Scores;

/// <summary>Phrases, who plays them, and in which order.</summary>
internal sealed record Song
{
    /// <summary>Nobody plays like a clock: seconds and share of strength by which players stray.</summary>
    private const double StrayTime = 0.007, StrayStrength = 0.12;

    /// <summary>Seconds before the first bar, for players who are early.</summary>
    private const double Upbeat = 0.05;

    /// <summary>Seconds in which the last tones ring out and the ear rests, before another song begins.</summary>
    private const double Rest = 4;

    /// <summary>Beats in a minute.</summary>
    public required double Tempo { get; init; }
    public int BeatsInBar { get; init; } = 4;
    public required Dictionary<string, Voice> Voices { get; init; }
    public required Dictionary<string, string[]> Phrases { get; init; }

    /// <summary>For each voice that plays the name of its phrase. Short phrases repeat until the longest ends.</summary>
    public required Dictionary<string, string>[] Sections { get; init; }

    /// <summary>In seconds.</summary>
    public double Length { get; private set; }

    public List<Note> Arrange()
    {
        var phrases = Phrases.ToDictionary(entry => entry.Key, entry => new Phrase(entry.Value));
        var notes = new List<Note>();
        var noise = new Noise(1);
        int bar = 0;
        foreach (var section in Sections)
        {
            int bars = section.Values.Max(name => phrases[name].Bars);
            foreach (var (voice, name) in section)
            {
                for (int start = 0; start < bars; start += phrases[name].Bars)
                    notes.AddRange(phrases[name].Beats.SelectMany(beat => Notes(Voices[voice], beat, bar + start, noise)));
            }
            bar += bars;
        }
        Length = Upbeat + bar * BarLength + Rest;
        return notes;
    }

    private double BarLength => BeatsInBar * 60 / Tempo;

    private IEnumerable<Note> Notes(Voice voice, Phrase.Beat beat, int bar, Noise noise) => beat.Tones.Select(tone => new Note
    {
        Play = voice.Play,
        Tone = tone,
        At = Upbeat + (bar + beat.At) * BarLength + noise.Next() * StrayTime,
        Lasts = beat.Lasts * BarLength,
        Volume = voice.Volume,
        Pan = voice.Pan,
        Room = voice.Room,
        Strength = beat.Strength * (1 + noise.Next() * StrayStrength),
    });
}
