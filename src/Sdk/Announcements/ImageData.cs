using System.Text.Json.Serialization;

namespace TallowmereSdk;

/// <summary>A picture somewhere on the web, loaded when it is needed.</summary>
public class ImageData(string url = "", string alt = "")
{
    private object? _sprite;

    public string Url { get; set; } = url;

    /// <summary>What to say instead of showing the picture.</summary>
    public string Alt { get; set; } = alt;

    [JsonIgnore] public bool IsLoaded => _sprite != null;

    /// <summary>A picture of the host's own kind, as its <see cref="TallowmereHost.DecodeImage"/> made it.</summary>
    [JsonIgnore] public object Sprite => _sprite ?? throw new InvalidOperationException("Texture is not loaded. Call LoadAsync() first.");

    /// <summary>Without the SDK's headers and token: the picture may lie on anybody's server.</summary>
    public async Task LoadAsync()
    {
        if (_sprite != null)
            return;
        var decode = Tallowmere.Config.Host.DecodeImage;
        _sprite = await Task.Run(async () => decode(await WebRequestTransport.DownloadAsync(Url)));
    }
}
