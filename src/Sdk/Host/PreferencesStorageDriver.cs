namespace TallowmereSdk;

/// <summary>
/// Keeps texts in the host's preferences, except for the token: whoever reads that is signed in, so it lies in a
/// <see cref="SecretFile"/>.
/// </summary>
public class PreferencesStorageDriver(TallowmereHost host) : IStorageDriver
{
    private readonly SecretFile _token = new(host.TokenPath, host.Log);

    public string? Get(string key)
    {
        string? text = key == Tallowmere.AuthTokenKey ? _token.Read() : host.Preferences.GetText(key);
        return string.IsNullOrEmpty(text) ? null : text;
    }

    public void Set(string key, string value)
    {
        if (key == Tallowmere.AuthTokenKey)
            _token.Write(value);
        else
            host.Preferences.SetText(key, value);
    }

    public void Remove(string key)
    {
        if (key == Tallowmere.AuthTokenKey)
            _token.Delete();
        else
            host.Preferences.Delete(key);
    }
}
