namespace Logic.Persistence;

/// <summary>A generator whose draws come out the same after a save and a reload.</summary>
public sealed class Random : Model
{
    public const uint RAND_MAX = 2147483646;

    [Saved] public long seed;
    [Saved] public uint numUses;

    public Random SRand(uint newSeed)
    {
        if (newSeed is 0 or > RAND_MAX)
            throw new ArgumentException("Seed out of range");
        seed = newSeed;
        return this;
    }

    public Random SRand(long newSeed) => SRand((uint)(newSeed % (RAND_MAX + 1L)));
}
