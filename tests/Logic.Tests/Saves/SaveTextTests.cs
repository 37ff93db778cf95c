/*
 * Checks the text that wraps a save's JSON: a marker of 32 characters followed by packed data in
 * Base64, along with the other forms that can be imported. The constructor puts a game in play and
 * keeps both its text and its JSON, which the tests use as the expected result. From these they
 * build variants, some valid, some damaged, and import them. Refused texts give null, while
 * randomly damaged ones may also end in an exception.
 */
using System.IO.Compression;
using System.Text;
using Logic.Core;
using Logic.Saves;

namespace Logic.Tests.Saves;

public class SaveTextTests : LogicTest
{
    private const string CurrentMarker = "7e8bb5a89f2842ac4af01b3b7e228592";
    private const string ZlibMarker = "7a990d405d2c6fb93aa8fbb0ec1a3b23";

    private readonly string _json;
    private readonly string _save;

    public SaveTextTests()
    {
        // The ë takes more than one byte in UTF-8, so an encoding mistake would change the JSON.
        Play(new UserDataModel { rubies = 4321, subscribedEmail = "zoë@example.org" });
        // Loading turns what a new save leaves open into empty records.
        Play(SaveManager.Import(SaveManager.GetSaveData())!);
        _save = SaveManager.GetSaveData();
        _json = SaveManager.DecompressFromBase64(_save[32..]);
    }

    [Fact]
    public void A_save_text_gives_the_same_game_again()
    {
        Assert.StartsWith(CurrentMarker, _save);
        Assert.Equal(_json, SaveManager.Import(_save)!.ToJsonString());
    }

    [Fact]
    public void Long_texts_are_packed_in_pieces_without_breaking_a_character()
    {
        // Each dagger takes two chars, and the leading x makes these pairs start at odd positions.
        // A piece that ends at an even position, 2 or 65536 for example, would cut a pair in half.
        string text = "x" + string.Concat(Enumerable.Repeat("🗡", 100_000));

        Assert.Equal(text, SaveManager.DecompressFromBase64(SaveManager.CompressToBase64(text)));
        Assert.Equal("", SaveManager.DecompressFromBase64(SaveManager.CompressToBase64("")));
    }

    [Theory]
    [InlineData("any other marker")]
    [InlineData("broken into lines")]
    [InlineData("zero-width spaces")]
    [InlineData("zlib")]
    [InlineData("plain")]
    [InlineData("sprinkled and signed")]
    public void Other_forms_are_read(string form)
    {
        // A marker of 32 x's shows that what follows an unknown marker is read like the current
        // form. Plain JSON needs no marker, and the last form comes from LegacyExport.
        string text = form switch
        {
            "any other marker" => new string('x', 32) + _save[32..],
            "broken into lines" => "\n  " + string.Join("\r\n", _save.Chunk(76).Select(line => new string(line))) + " \n",
            "zero-width spaces" => string.Join('\u200B', _save.ToCharArray()),
            "zlib" => ZlibMarker + Convert.ToBase64String(Zlib(_json)),
            "plain" => "\t" + _json + "\n",
            _ => SaveManager.LegacyExport(),
        };

        Assert.Equal(_json, SaveManager.Import(text)!.ToJsonString());
    }

    [Fact]
    public void What_is_no_save_gives_nothing()
    {
        string signed = SaveManager.LegacyExport();
        // Among these, "[1, 2]" is valid JSON but no object, and the first 31 characters are one
        // short of a marker.
        string[] texts = ["", "  ", "hello", "[1, 2]", _save[..31], _save[..^7] + "!", signed[..^1] + "x", signed.ToUpperInvariant()];

        Assert.All(texts, text => Assert.Null(SaveManager.Import(text)));
    }

    [Fact]
    public void One_wrong_character_never_gives_another_game()
    {
        // The marker is skipped, since another one is accepted. For 5000 characters and a Count of
        // 2000 the step is 2; shorter texts than Count are tried at each position.
        for (int i = 32; i < _save.Length; i += Math.Max(1, _save.Length / Count))
        {
            string text = _save[..i] + (_save[i] == 'A' ? 'B' : 'A') + _save[(i + 1)..];
            string? json = SaveManager.SaveDataToJsonString(text);
            Assert.True(json is null || json == _json, $"Character {i} of {_save.Length}");
        }
    }

    [Fact]
    public void A_small_text_that_swells_is_refused()
    {
        // The JSON is valid and its 33 MiB of spaces pack into little text, so the refusal has to
        // come from the unpacked size.
        string text = CurrentMarker + SaveManager.CompressToBase64("{\"email\":\"" + new string(' ', 33 << 20) + "\"}");
        Assert.Null(SaveManager.Import(text));
    }

    [Fact]
    public void Damaged_texts_end_in_nothing_or_in_an_error()
    {
        Log.Write = _ => { };
        string[] originals = [_save, _json, SaveManager.LegacyExport(), ZlibMarker + Convert.ToBase64String(Zlib(_json))];
        // A fixed seed repeats the same damage in each run.
        var random = new System.Random(1);

        for (int i = 0; i < Count; i++)
        {
            string text = Damage(originals[i % originals.Length], random);
            try
            {
                SaveManager.Import(text);
            }
            catch (Exception error) when (error is not OutOfMemoryException)
            {
                // The caller shows it.
            }
        }
        Assert.False(SaveManager.loadError);
    }

    /// <summary>
    /// The number of tries can be set from outside. It has to be a whole number above 0, because
    /// the step above divides by it.
    /// </summary>
    private static int Count => int.Parse(Environment.GetEnvironmentVariable("DAMAGED_SAVES") ?? "2000");

    /// <summary>
    /// Overwrites one to four characters with printable ASCII, as the upper bound of Next is
    /// exclusive, then cuts the text short, removes one character or leaves its length alone.
    /// </summary>
    private static string Damage(string text, System.Random random)
    {
        char[] characters = text.ToCharArray();
        for (int hits = random.Next(1, 5); hits > 0; hits--)
            characters[random.Next(characters.Length)] = (char)random.Next(' ', 127);
        string damaged = new(characters);
        return random.Next(3) switch
        {
            0 => damaged[..random.Next(damaged.Length)],
            1 => damaged.Remove(random.Next(damaged.Length), 1),
            _ => damaged,
        };
    }

    private static byte[] Zlib(string text)
    {
        using var stream = new MemoryStream();
        // The inner block closes the compressor, which writes its last bytes, before the array is
        // taken. ToArray still works on the closed stream.
        using (var zlib = new ZLibStream(stream, CompressionLevel.Fastest))
            zlib.Write(Encoding.UTF8.GetBytes(text));
        return stream.ToArray();
    }
}
