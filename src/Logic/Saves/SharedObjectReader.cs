using System.Text;

namespace Logic.Saves;

/// <summary>
/// Finds the save in the shared-object file of an earlier edition. It is one string property of the object, so the
/// reader looks for the property's name instead of decoding the object.
/// </summary>
internal static class SharedObjectReader
{
    private const int SignatureOffset = 6;
    private const int NameLengthOffset = 17;
    private const int VersionOffsetAfterName = 21;
    private const byte Amf3 = 3;
    private const byte Amf3String = 6;

    public static string ReadSave(ReadOnlySpan<byte> file)
    {
        if (file.Length <= VersionOffsetAfterName || !file[SignatureOffset..].StartsWith("TCSO"u8))
            throw new InvalidDataException("Invalid shared object file detected.");

        int version = VersionOffsetAfterName + file[NameLengthOffset];
        if (version >= file.Length || file[version] != Amf3)
            throw new InvalidDataException("Shared object file AMF3 encoding error.");

        var properties = file[(version + 1)..];
        var value = FindValue(properties, "compressedData"u8);
        if (value.IsEmpty)
            value = FindValue(properties, "json"u8);
        if (value.IsEmpty)
            throw new InvalidDataException("Could not find user data in shared object in legacy flash save file.");
        if (value[0] != Amf3String)
            throw new InvalidDataException("Incorrect data property in legacy flash savet file.");

        value = value[1..];
        int length = ReadLength(ref value);
        if (length > value.Length)
            throw new EndOfStreamException();
        return Encoding.UTF8.GetString(value[..length]);
    }

    private static ReadOnlySpan<byte> FindValue(ReadOnlySpan<byte> properties, ReadOnlySpan<byte> name)
    {
        int start = properties.IndexOf(name);
        return start < 0 ? default : properties[(start + name.Length)..];
    }

    /// <summary>Seven bits a byte, most significant first, the top bit announcing another byte; the fourth gives eight.</summary>
    private static int ReadLength(ref ReadOnlySpan<byte> value)
    {
        int number = 0;
        int count = 0;
        bool more = true;
        while (more)
        {
            if (count == value.Length)
                throw new EndOfStreamException();
            byte next = value[count++];
            bool isLast = count == 4;
            more = !isLast && next >= 0x80;
            number = isLast ? number << 8 | next : number << 7 | next & 0x7F;
        }
        value = value[count..];
        return number >> 1;
    }
}
