namespace TallowmereSdk;

/// <summary>Keeps texts from one run to the next.</summary>
public interface IStorageDriver
{
    /// <summary>Null when there is nothing under the key.</summary>
    string? Get(string key);
    void Set(string key, string value);
    void Remove(string key);
}
