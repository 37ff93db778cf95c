using System.Text.Json;
using System.Text.Json.Nodes;

namespace Engine.Assets;

/// <summary>
/// Small facts that belong to this device, as texts and whole numbers in one file. Reading and setting is immediate;
/// <see cref="Flush"/> writes in the background.
/// </summary>
public sealed class Preferences : IDisposable
{
    /// <summary>A key that stands twice counts as damage. Otherwise it would be found out only by whoever first asks for a value.</summary>
    private static readonly JsonDocumentOptions _strict = new() { AllowDuplicateProperties = false };

    private readonly string _path;
    private readonly Action<string> _log;
    private readonly JsonObject _values;
    private Task _writing = Task.CompletedTask;
    private volatile bool _isChanged;

    /// <param name="log">Takes a line when the file can't be read or written; the game goes on without.</param>
    public Preferences(string path, Action<string> log)
    {
        _path = path;
        _log = log;
        _values = Read();
    }

    public bool Has(string key) => _values.ContainsKey(key);

    public string GetText(string key, string other = "") => _values[key] is JsonValue value && value.TryGetValue(out string? text) ? text : other;
    public int GetInt(string key, int other = 0) => _values[key] is JsonValue value && value.TryGetValue(out int number) ? number : other;

    public void SetText(string key, string value) => Set(key, value);
    public void SetInt(string key, int value) => Set(key, value);

    public void Delete(string key) => _isChanged |= _values.Remove(key);

    /// <summary>Writes what has changed. Cheap to call when nothing has.</summary>
    public void Flush()
    {
        if (!_isChanged)
            return;
        _isChanged = false;
        string text = _values.ToJsonString(new JsonSerializerOptions { WriteIndented = true });
        _writing = _writing.ContinueWith(_ => Write(text), TaskScheduler.Default);
    }

    /// <summary>Writes, and waits until it is done.</summary>
    public void Dispose()
    {
        Flush();
        _writing.Wait();
    }

    private void Set(string key, JsonNode value)
    {
        if (JsonNode.DeepEquals(_values[key], value))
            return;
        _values[key] = value;
        _isChanged = true;
    }

    private JsonObject Read()
    {
        try
        {
            return File.Exists(_path) ? JsonNode.Parse(File.ReadAllText(_path), documentOptions: _strict) as JsonObject ?? [] : [];
        }
        catch (Exception failure) when (failure is IOException or UnauthorizedAccessException or JsonException)
        {
            _log($"The preferences can't be read and start anew: {failure.Message}");
            return [];
        }
    }

    /// <summary>A new file takes the old one's place, so that a full disk or a lost connection never leaves half a file.</summary>
    private void Write(string text)
    {
        string draft = _path + ".new";
        try
        {
            Directory.CreateDirectory(Path.GetDirectoryName(Path.GetFullPath(_path))!);
            File.WriteAllText(draft, text);
            File.Move(draft, _path, overwrite: true);
        }
        catch (Exception failure) when (failure is IOException or UnauthorizedAccessException)
        {
            _isChanged = true; // The next flush tries again.
            _log($"The preferences could not be saved: {failure.Message}");
        }
    }
}
