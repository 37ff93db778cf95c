/*
 * Keeps preferences in a dictionary that tests can inspect; a missing key reads as the empty text.
 */
namespace Sdk.Tests;

public sealed class MemoryPreferences : IPreferences
{
    public Dictionary<string, string> Texts { get; } = [];

    public string GetText(string key) => Texts.GetValueOrDefault(key, "");
    public void SetText(string key, string value) => Texts[key] = value;
    public void Delete(string key) => Texts.Remove(key);
}
