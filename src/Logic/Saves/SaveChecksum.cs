using System.Security.Cryptography;

namespace Logic.Saves;

/// <summary>
/// A damaged save could still unpack, as another game. So the packed bytes are followed by their checksum and a mark that
/// tells of it. Readers that don't know it stop where the packed data ends; older saves have none.
/// </summary>
internal static class SaveChecksum
{
    private const int SumLength = 8;

    private static ReadOnlySpan<byte> Mark => "sum1"u8;

    public static byte[] Append(byte[] packed) => [.. packed, .. Compute(packed), .. Mark];

    /// <exception cref="InvalidDataException">The bytes are not those that were written.</exception>
    public static void Verify(ReadOnlySpan<byte> data)
    {
        if (!data.EndsWith(Mark) || data.Length < SumLength + Mark.Length)
            return;
        var packed = data[..^(SumLength + Mark.Length)];
        if (!data[packed.Length..^Mark.Length].SequenceEqual(Compute(packed)))
            throw new InvalidDataException("The save is damaged.");
    }

    private static ReadOnlySpan<byte> Compute(ReadOnlySpan<byte> packed) => SHA256.HashData(packed).AsSpan(0, SumLength);
}
