namespace Composer.Instruments;

/// <summary>Random numbers from -1 to 1 that are the same at every run and on every machine.</summary>
internal sealed class Noise(uint seed)
{
    private uint _state = seed * 2654435761 + 1;

    public float Next()
    {
        _state ^= _state << 13;
        _state ^= _state >> 17;
        _state ^= _state << 5;
        return _state / (float)(uint.MaxValue / 2) - 1;
    }
}
