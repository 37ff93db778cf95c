using System.IO.Compression;
using System.Text;

namespace Logic.Saves;

/// <summary>
/// Compresses a text on all cores, because the frame waits for it. A deflate stream may be cut at a flush, so pieces
/// that were compressed by themselves make up one ordinary stream.
/// </summary>
internal static class ParallelDeflate
{
    // Small enough to stay out of the heap for large objects.
    private const int PieceLength = 64 * 1024;

    // Twice as fast as the usual level, for a tenth more bytes.
    private static readonly ZLibCompressionOptions _options = new() { CompressionLevel = 2 };

    public static byte[] Compress(ReadOnlyMemory<char> text)
    {
        int last = Math.Max(text.Length - 1, 0) / PieceLength;
        byte[][] pieces = new byte[last + 1][];
        Parallel.For(0, pieces.Length, i =>
        {
            int end = i == last ? text.Length : FindCut(text.Span, i + 1);
            pieces[i] = CompressPiece(text.Span[FindCut(text.Span, i)..end], isLast: i == last);
        });
        return Join(pieces);
    }

    /// <summary>Never between the two halves of one character.</summary>
    private static int FindCut(ReadOnlySpan<char> text, int piece)
    {
        int cut = piece * PieceLength;
        return cut > 0 && char.IsHighSurrogate(text[cut - 1]) ? cut - 1 : cut;
    }

    private static byte[] CompressPiece(ReadOnlySpan<char> text, bool isLast)
    {
        byte[] bytes = new byte[Encoding.UTF8.GetByteCount(text)];
        Encoding.UTF8.GetBytes(text, bytes);

        using var compressed = new MemoryStream(PieceLength / 2);
        using var deflate = new DeflateStream(compressed, _options, leaveOpen: true);
        deflate.Write(bytes);
        if (isLast)
            deflate.Dispose();
        else
            deflate.Flush();
        return compressed.ToArray();
    }

    private static byte[] Join(byte[][] pieces)
    {
        byte[] whole = new byte[pieces.Sum(piece => piece.Length)];
        int length = 0;
        foreach (byte[] piece in pieces)
        {
            piece.CopyTo(whole, length);
            length += piece.Length;
        }
        return whole;
    }
}
