using System.Text.Encodings.Web;
using System.Text.Json;

namespace Texts;

/// <summary>The file of one language.</summary>
internal sealed class Translation
{
    private static readonly JsonSerializerOptions _readable = new() { WriteIndented = true, Encoder = JavaScriptEncoder.UnsafeRelaxedJsonEscaping };

    private readonly string _path;
    private readonly Dictionary<string, string> _texts;

    private Translation(string path)
    {
        _path = path;
        _texts = JsonSerializer.Deserialize<Dictionary<string, string>>(File.ReadAllText(path))!;
    }

    public string Language => Path.GetFileNameWithoutExtension(_path);

    /// <param name="language">As the file is called, "de_DE".</param>
    public static Translation Open(string root, string language) => new(Path.Combine(root, "content", "Translations", language + ".json"));

    public static IEnumerable<Translation> OpenAll(string root) =>
        Directory.EnumerateFiles(Path.Combine(root, "content", "Translations"), "*.json")
            .Where(path => !path.EndsWith("en_US.json", StringComparison.Ordinal)).Order().Select(path => new Translation(path));

    public string? Find(string text) => _texts.GetValueOrDefault(text);

    public void Set(string text, string translation) => _texts[text] = translation;

    /// <summary>The English text has changed, its meaning has not. The others stay as they are, also those still to be renamed.</summary>
    public void Rename(string text, string newText)
    {
        if (_texts.ContainsKey(text) && !_texts.ContainsKey(newText))
            Write(_texts.ToDictionary(entry => entry.Key == text ? newText : entry.Key, entry => entry.Value));
    }

    /// <summary>Writes the texts in the order of the catalogue, without those that are no longer in it.</summary>
    public void Save(IEnumerable<string> catalogue) => Write(catalogue.Where(_texts.ContainsKey).ToDictionary(text => text, text => _texts[text]));

    private void Write(Dictionary<string, string> texts) => File.WriteAllText(_path, JsonSerializer.Serialize(texts, _readable) + "\n");
}
