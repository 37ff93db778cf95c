using NVorbis;

namespace Engine.Audio;

/// <summary>A sound ready to play. Short ones are kept as samples, long ones are decoded while they play.</summary>
public sealed class SoundClip
{
    private const double LongestInMemory = 10;

    private readonly float[]? _samples;
    private readonly byte[]? _file;

    /// <param name="samples">Values from -1 to 1, the channels in turn.</param>
    public SoundClip(string name, float[] samples, int channels = 1, int rate = 48000)
    {
        (Name, Channels, Rate, _samples) = (name, channels, rate, samples);
        Length = samples.Length / (double)(channels * rate);
    }

    private SoundClip(string name, byte[] file, VorbisReader reader)
    {
        (Name, Channels, Rate, _file) = (name, reader.Channels, reader.SampleRate, file);
        Length = reader.TotalTime.TotalSeconds;
    }

    public string Name { get; }

    /// <summary>In seconds.</summary>
    public double Length { get; }
    public int Channels { get; }

    /// <summary>Samples of each channel in a second.</summary>
    public int Rate { get; }

    /// <summary>Reads an Ogg Vorbis file. Takes milliseconds for each second of a short sound: do it in the background.</summary>
    public static SoundClip Decode(string name, byte[] file)
    {
        using var reader = Open(name, file);
        if (reader.TotalTime.TotalSeconds > LongestInMemory)
            return new(name, file, reader);
        float[] samples = new float[reader.TotalSamples * reader.Channels];
        int count = 0;
        while (reader.ReadSamples(samples, count, samples.Length - count) is > 0 and int read)
            count += read;
        return new(name, samples[..count], reader.Channels, reader.SampleRate);
    }

    internal SampleReader Read() => _samples != null ? new MemoryReader(_samples, Channels) : new StreamReader(() => Open(Name, _file!));

    private static VorbisReader Open(string name, byte[] file)
    {
        try
        {
            return new VorbisReader(new MemoryStream(file), closeOnDispose: true);
        }
        catch (Exception failure)
        {
            throw new InvalidDataException($"\"{name}\" is no sound that can be read.", failure);
        }
    }

    private sealed class MemoryReader(float[] samples, int channels) : SampleReader
    {
        private int _next;

        public override int Read(Span<float> target)
        {
            int count = Math.Min(target.Length, samples.Length - _next);
            samples.AsSpan(_next, count).CopyTo(target);
            _next += count;
            return count;
        }

        public override void Seek(long frame) => _next = (int)Math.Clamp(frame * channels, 0, samples.Length);
    }

    /// <summary>
    /// Goes to a place by reading up to it, half a second for a long song. The library's own way reads for ever from some
    /// places, and fails near the end of some files.
    /// </summary>
    private sealed class StreamReader(Func<VorbisReader> open) : SampleReader
    {
        private VorbisReader _reader = open();

        public override int Read(Span<float> target)
        {
            try
            {
                return _reader.ReadSamples(target);
            }
            catch (InvalidDataException)
            {
                return 0; // A damaged file ends where the damage begins.
            }
        }

        public override void Seek(long frame)
        {
            if (frame < _reader.SamplePosition)
            {
                _reader.Dispose();
                _reader = open();
            }
            Span<float> skipped = new float[8192];
            while (frame > _reader.SamplePosition)
                if (Read(skipped[..(int)Math.Min((frame - _reader.SamplePosition) * _reader.Channels, skipped.Length)]) == 0)
                    return;
        }

        public override void Dispose() => _reader.Dispose();
    }
}
