using Engine.Assets;
using Logic.Core;
using Logic.Machine;

namespace Client.App;

/// <summary>Holds one asset by its address. Unload it before it gets another address.</summary>
public sealed class AddressablesLoader<T> where T : class
{
    /// <summary>Null while nothing is loaded or loading.</summary>
    public string? assetURL { get; private set; }

    public AssetHandle<T>? handler { get; private set; }

    /// <summary>Null until the asset is loaded, and when that fails.</summary>
    public T? asset => handler?.Result;

    public void Load(string? url)
    {
        if (url == assetURL)
            return;
        assetURL = url;
        handler = null;
        if (string.IsNullOrEmpty(url))
            return;

        if (Platform.IsMobileDisplay())
            Log.Write("Finished loading " + url);
        if (AssetURLs.IsValidURL(url))
        {
            handler = GameAssets.Catalogue.Load<T>(url);
            handler.WhenDone(load =>
            {
                if (load.Failure != null)
                    Log.WriteError($"{url} could not be loaded: {load.Failure.Message}");
            });
            return;
        }
        Log.Write("??? FAILED TO LOAD " + url);
        assetURL = null;
    }

    public bool LoadQueued() => !string.IsNullOrEmpty(assetURL);

    /// <summary>Also true when the load has failed.</summary>
    public bool IsLoadFinished() => LoadQueued() && handler is { IsDone: true };

    public void Unload()
    {
        handler?.Release();
        handler = null;
        assetURL = null;
    }
}
