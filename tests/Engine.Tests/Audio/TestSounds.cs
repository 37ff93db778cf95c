/*
 * Synthesizes a mono Ogg Vorbis file in memory, so that audio tests need no sound files. Encode
 * computes the samples, queues the three header packets, then feeds the samples to the encoder
 * block by block. Both kinds of packet pass through one Ogg stream, from which WritePages appends
 * the finished pages to the result.
 */
using OggVorbisEncoder;

namespace Engine.Tests.Audio;

internal static class TestSounds
{
    private const int Rate = 22050;

    /// <summary>An Ogg Vorbis file with a quiet tone.</summary>
    public static byte[] Encode(double seconds)
    {
        float[] samples = Enumerable.Range(0, (int)(seconds * Rate)).Select(i => 0.1f * MathF.Sin(i * 0.1f)).ToArray();
        var info = VorbisInfo.InitVariableBitRate(1, Rate, 0.1f);
        var stream = new OggStream(1);
        var file = new MemoryStream();
        stream.PacketIn(HeaderPacketBuilder.BuildInfoPacket(info));
        stream.PacketIn(HeaderPacketBuilder.BuildCommentsPacket(new Comments()));
        stream.PacketIn(HeaderPacketBuilder.BuildBooksPacket(info));
        WritePages(true);
        var encoder = ProcessingState.Create(info);
        // The bound lies one block past the samples, so the last turn has a count of 0 or less and
        // ends the stream: 1000 samples give a block at 0 and the end at 1024.
        for (int i = 0; i < samples.Length + 1024; i += 1024)
        {
            int count = Math.Min(1024, samples.Length - i);
            if (count > 0)
                encoder.WriteData([samples], count, i);
            else
                encoder.WriteEndOfStream();
            while (encoder.PacketOut(out var packet))
            {
                stream.PacketIn(packet);
                WritePages(false);
            }
        }
        WritePages(true);
        return file.ToArray();

        void WritePages(bool all)
        {
            while (stream.PageOut(out var page, all))
            {
                file.Write(page.Header);
                file.Write(page.Body);
            }
        }
    }
}
