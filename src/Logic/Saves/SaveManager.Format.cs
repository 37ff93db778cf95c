using System.IO.Compression;
using System.Security.Cryptography;
using System.Text;
using Logic.Content;
using Logic.Core;

namespace Logic.Saves;

/// <summary>
/// A save text is a marker and the compressed JSON of the save. Three older forms can still be read: plain JSON, the
/// zlib form with a marker of its own, and the sprinkled form, signed but not compressed.
/// </summary>
public static partial class SaveManager
{
    private const string ALGORITHM = "7e8bb5a89f2842ac4af01b3b7e228592";
    private const string ZLIB_ALGORITHM = "7a990d405d2c6fb93aa8fbb0ec1a3b23";
    private const string TEXT_SPLITTER = "Fe12NAfA3R6z4k0z";
    private const int ZlibHeaderLength = 2;

    // The largest real saves take a few megabytes; a text that swells beyond this was made to fill the memory.
    private const int MaxJsonBytes = 32 * 1024 * 1024;

    public static string CompressToBase64(string uncompressed) =>
        Convert.ToBase64String(ParallelDeflate.Compress(uncompressed.AsMemory()));

    public static string DecompressFromBase64(string compressed)
    {
        byte[] data = Convert.FromBase64String(compressed);
        SaveChecksum.Verify(data);
        return Inflate(data, 0);
    }

    public static string DecompressFlashDataFromBase64(string compressed) =>
        Inflate(Convert.FromBase64String(compressed), ZlibHeaderLength);

    /// <summary>The running game in the oldest form, for editions that read no other.</summary>
    public static string LegacyExport()
    {
        string json = GetStampedSave().ToJsonString();
        return ToAntiCheatFormat(Convert.ToBase64String(Encoding.UTF8.GetBytes(json)));
    }

    /// <returns>Null, with a line in the log, when the text is in none of the forms.</returns>
    internal static string? SaveDataToJsonString(string? saveData)
    {
        if (string.IsNullOrEmpty(saveData))
            return null;
        try
        {
            string text = saveData.Trim();
            if (text.StartsWith('{') && text.EndsWith('}'))
                return text;
            if (text.StartsWith(ZLIB_ALGORITHM, StringComparison.Ordinal))
                return DecompressFlashDataFromBase64(text[ZLIB_ALGORITHM.Length..]);
            if (text.Contains(TEXT_SPLITTER, StringComparison.Ordinal))
                return FromAntiCheatFormat(text);
            // Any other marker counts as that of the current form.
            return DecompressFromBase64(text[ALGORITHM.Length..]);
        }
        catch (Exception failure)
        {
            Log.Write("Error converting save data to json: " + failure.Message);
            return null;
        }
    }

    private static string Inflate(byte[] compressed, int start)
    {
        using var inflate = new DeflateStream(
            new MemoryStream(compressed, start, compressed.Length - start), CompressionMode.Decompress);
        using var json = new MemoryStream();
        byte[] chunk = new byte[64 * 1024];
        int read;
        while ((read = inflate.Read(chunk)) > 0)
        {
            if (json.Length + read > MaxJsonBytes)
                throw new InvalidDataException("The save is too large.");
            json.Write(chunk, 0, read);
        }
        return Encoding.UTF8.GetString(json.GetBuffer().AsSpan(0, (int)json.Length));
    }

    private static string ToAntiCheatFormat(string data) => Sprinkle(data) + TEXT_SPLITTER + GetHash(data);

    private static string FromAntiCheatFormat(string text)
    {
        string[] pieces = text.Split(TEXT_SPLITTER);
        string data = Unsprinkle(pieces[0]);
        if (GetHash(data) != pieces[1])
            throw new InvalidDataException("Hash is bad");
        return Encoding.UTF8.GetString(Convert.FromBase64String(data));
    }

    private static string Sprinkle(string data)
    {
        string filler = Deployment.Current.SaveFillerAlphabet;
        var text = new StringBuilder(data.Length * 2);
        foreach (char character in data)
            text.Append(character).Append(filler[Rnd.ToInteger(filler.Length)]);
        return text.ToString();
    }

    private static string Unsprinkle(string data)
    {
        var text = new StringBuilder(data.Length / 2 + 1);
        for (int i = 0; i < data.Length; i += 2)
            text.Append(data[i]);
        return text.ToString();
    }

    private static string GetHash(string str) =>
        Convert.ToHexStringLower(MD5.HashData(Encoding.UTF8.GetBytes(str + Deployment.Current.SaveSalt)));
}
