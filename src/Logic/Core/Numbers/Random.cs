namespace Logic.Core;

/// <summary>
/// A generator whose draws come out the same after a save and a reload: it lives in the save. Each draw advances it
/// by one step.
/// </summary>
public sealed class Random : Model
{
    public const uint RAND_MAX = 2147483646;

    private const long Multiplier = 16807;
    private const long Modulus = RAND_MAX + 1L;

    private readonly record struct WeightedChanceStruct<T>(T obj, uint weight);

    /// <summary>0 until it is seeded.</summary>
    [Saved] public long seed;

    [Saved] public uint numUses;

    public bool IsSeeded => seed is >= 1 and <= RAND_MAX;

    /// <summary>A seed made of any number, a time for example: no generator accepts 0.</summary>
    public static uint SafeSeed(long value) => (uint)Math.Max(1, value % RAND_MAX);

    /// <exception cref="ArgumentException">The seed is not within 1 to <see cref="RAND_MAX"/>.</exception>
    public Random SRand(uint newSeed)
    {
        if (newSeed is 0 or > RAND_MAX)
            throw new ArgumentException("Seed out of range");

        seed = newSeed;
        return this;
    }

    /// <inheritdoc cref="SRand(uint)"/>
    public Random SRand(long newSeed) => SRand(unchecked((uint)(newSeed % Modulus)));

    /// <summary>From 1 to <see cref="RAND_MAX"/>.</summary>
    public long Rand()
    {
        if (seed == 0)
            throw new InvalidOperationException("Rand() called without a seed");

        numUses++;
        seed = seed * Multiplier % Modulus;
        return seed;
    }

    /// <summary>A draw above 0 and up to 1, which is included.</summary>
    public float RandFloat() => Rand() * (1f / (1L << 31));

    public bool Boolean(float chance) => RandFloat() < chance;

    public bool Boolean(double chance) => RandFloat() < chance;

    // All ranges include their ends.

    public float Range(float min, float max) => min + Rand() % (max - min + 1);

    public int Range(int min, int max) => min + (int)Rand() % (max - min + 1);

    public uint Range(uint min, uint max) => min + (uint)Rand() % (max - min + 1);

    public long Range(long min, long max) => min + Rand() % (max - min + 1);

    public int Integer(int min, int max) => (int)(min + Rand() % ((long)max - min + 1));

    /// <summary>Draws a key; its value is its weight.</summary>
    public T WeightedChoice<T>(IReadOnlyDictionary<T, uint> dictionary)
    {
        // Plain loops over a type of our own are compiled with the game; the same in LINQ cost the first draw twenty milliseconds.
        List<WeightedChanceStruct<T>> choices = [];
        uint sum = 0;
        foreach (var (key, weight) in dictionary)
        {
            if (weight == 0)
                continue;
            int heavier = choices.FindIndex(choice => choice.weight > weight);
            choices.Insert(heavier < 0 ? choices.Count : heavier, new(key, weight));
            sum += weight;
        }
        if (sum == 0)
            throw new ArgumentException("Sum of weightedChoice options does not add up to anything meaningful");

        // The target can be 0 as well as the sum, so the lightest choice has one chance more than its weight.
        long target = Rand() % (sum + 1);
        uint total = 0;
        foreach (var choice in choices)
        {
            total += choice.weight;
            if (total >= target)
                return choice.obj;
        }

        throw new ArgumentException("Argument passed to Random.weightedChoice is invalid");
    }
}
