namespace TallowmereSdk;

/// <summary>The host's small facts of this device. The host decides when they are written to the disk.</summary>
public interface IPreferences
{
    string GetText(string key);
    void SetText(string key, string value);
    void Delete(string key);
}
