/*
 * Encodes channels as Ogg Vorbis: samples go into the processing state, come out as packets, and
 * the stream gathers these into pages for the file. The order is fixed: headers, then audio in
 * chunks, then the end mark, after which the last packets are fetched.
 */
using Composer.Instruments;
using OggVorbisEncoder;

namespace Composer.Mixing;

internal static class OggFile
{
    private const int Chunk = 4096;

    /// <summary>So many samples go into the first half block, which no player ever hears.</summary>
    private const int Unheard = 1024;

    /// <param name="quality">0 to 1.</param>
    public static void Write(string file, float[][] channels, float quality)
    {
        var info = VorbisInfo.InitVariableBitRate(channels.Length, Instrument.Rate, quality);
        // The number tells streams in one file apart; a fixed one keeps equal sounds equal files.
        var stream = new OggStream(1);
        using var output = File.Create(file);
        stream.PacketIn(HeaderPacketBuilder.BuildInfoPacket(info));
        stream.PacketIn(HeaderPacketBuilder.BuildCommentsPacket(new Comments()));
        stream.PacketIn(HeaderPacketBuilder.BuildBooksPacket(info));
        // Forced out even if not full, because Vorbis audio has to begin on a new page.
        WritePages(stream, output, force: true);

        var state = ProcessingState.Create(info);
        // Puts silence in front of new copies, so the caller's arrays stay as they are and the
        // true start is heard.
        channels = [.. channels.Select(channel => (float[])[.. new float[Unheard], .. channel])];
        int length = channels[0].Length;
        for (int start = 0; start < length; start += Chunk)
        {
            // The last chunk may be shorter: 10024 samples go in as 4096, 4096 and 1832.
            state.WriteData(channels, Math.Min(Chunk, length - start), start);
            WritePackets(state, stream, output);
        }
        state.WriteEndOfStream();
        WritePackets(state, stream, output);
        WritePages(stream, output, force: true);
    }

    private static void WritePackets(ProcessingState state, OggStream stream, Stream output)
    {
        while (!stream.Finished && state.PacketOut(out var packet))
        {
            stream.PacketIn(packet);
            WritePages(stream, output, force: false);
        }
    }

    private static void WritePages(OggStream stream, Stream output, bool force)
    {
        // Unforced, a page comes out once enough has gathered; the rest stays in the stream until
        // a later call.
        while (stream.PageOut(out var page, force))
        {
            output.Write(page.Header);
            output.Write(page.Body);
        }
    }
}
