/*
 * Fills the two dictionaries from a catalogue whose header points to two parallel tables, one of
 * source texts and one of translations. Read walks both tables by the same index and lets ReadText
 * follow each entry to its bytes. The entry with an empty source holds the catalogue's own
 * details, which ReadHeader splits into keys and values.
 */
using System.Text;
using Logic.Machine;

namespace Logic.Core;

/// <summary>A compiled gettext catalogue (.mo) in little-endian byte order.</summary>
public sealed class BinaryLocalizationReader : ILocalizationReader
{
    public void Read(string filePath, Dictionary<string, string?> translations, Dictionary<string, string> information)
    {
        using var reader = new BinaryReader(Platform.OpenFile(filePath));
        _ = reader.ReadUInt32(); // magic number
        _ = reader.ReadUInt32(); // revision
        uint count = reader.ReadUInt32();
        uint sources = reader.ReadUInt32();
        uint targets = reader.ReadUInt32();

        for (uint i = 0; i < count; i++)
        {
            // An entry takes 8 bytes, length and then position: with a table at 28, entry 3 stands
            // at 52. The long factor keeps the offset from wrapping at 32 bits.
            string source = ReadText(reader, sources + (8L * i));
            string target = ReadText(reader, targets + (8L * i));
            if (source.Length > 0)
                translations[source] = target;
            else
                ReadHeader(target, information);
        }
    }

    /// <param name="entry">Where the text's length and position stand.</param>
    private static string ReadText(BinaryReader reader, long entry)
    {
        reader.BaseStream.Position = entry;
        uint length = reader.ReadUInt32();
        uint position = reader.ReadUInt32();
        // A terminating byte must follow the text, so it may not reach the very end: in a file of
        // 100 bytes, position 95 allows a length of 4 but not 5.
        if ((long)position + length >= reader.BaseStream.Length)
            throw new InvalidDataException("Invalid file (corrupted!)");

        reader.BaseStream.Position = position;
        return Encoding.UTF8.GetString(reader.ReadBytes((int)length));
    }

    private static void ReadHeader(string header, Dictionary<string, string> information)
    {
        string? lastKey = null;
        foreach (string line in header.Split('\n', StringSplitOptions.RemoveEmptyEntries))
        {
            int colon = line.IndexOf(':');
            if (colon >= 0)
            {
                lastKey = line[..colon].ToLowerInvariant();
                // The space after the colon stays: "Language: de" is stored as "language" with "
                // de".
                information[lastKey] = line[(colon + 1)..];
            }
            else if (lastKey != null)
            {
                // A line without a colon continues the value before it; ahead of the first key it
                // is dropped.
                information[lastKey] += "\n" + line;
            }
        }
    }
}
