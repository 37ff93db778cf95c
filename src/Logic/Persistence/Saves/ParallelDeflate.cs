using System.IO.Compression;

namespace Logic.Persistence;

/// <summary>
/// Compresses on all cores, because the frame waits for it. A deflate stream may be cut at a flush, so pieces that
/// were compressed by themselves make up one ordinary stream.
/// </summary>
internal static class ParallelDeflate
{
    private const int PieceLength = 128 * 1024;

    // Twice as fast as the usual level, for a tenth more bytes.
    private static readonly ZLibCompressionOptions _options = new() { CompressionLevel = 2 };

    public static byte[] Compress(byte[] data)
    {
        int last = Math.Max(data.Length - 1, 0) / PieceLength;
        var pieces = new byte[last + 1][];
        Parallel.For(0, pieces.Length, i =>
        {
            int start = i * PieceLength;
            int length = Math.Min(PieceLength, data.Length - start);
            pieces[i] = CompressPiece(data.AsSpan(start, length), isLast: i == last);
        });
        return JoinPieces(pieces);
    }

    private static byte[] JoinPieces(byte[][] pieces)
    {
        var joined = new MemoryStream(pieces.Sum(piece => piece.Length));
        foreach (byte[] piece in pieces)
            joined.Write(piece);
        return joined.GetBuffer();
    }

    private static byte[] CompressPiece(ReadOnlySpan<byte> data, bool isLast)
    {
        using var compressed = new MemoryStream();
        using var deflate = new DeflateStream(compressed, _options, leaveOpen: true);
        deflate.Write(data);
        if (isLast)
            deflate.Dispose();
        else
            deflate.Flush();
        return compressed.ToArray();
    }
}
