namespace Composer.Instruments;

/// <summary>One of the pure tones that a sound consists of.</summary>
/// <param name="Ratio">The tone's frequency, as a multiple of the note's.</param>
/// <param name="Seconds">How long a struck tone takes to die away at c4; high notes are shorter.</param>
internal readonly record struct Partial(double Ratio, double Level, double Seconds = 0);
