/*
 * Pairs two independent loaders, so that a monster's large and small animation can be counted and
 * unloaded together.
 */
namespace Client.App;

/// <summary>The large and the small animation of one monster, side by side.</summary>
public sealed class DualAssetLoader
{
    private readonly AddressablesLoader<MonsterAnimation> largeLoader = new();
    private readonly AddressablesLoader<MonsterAnimation> smallLoader = new();

    public string? regularURL => largeLoader.assetURL;
    public string? tinyURL => smallLoader.assetURL;
    public MonsterAnimation? largeAnimController => largeLoader.asset;
    public MonsterAnimation? smallAnimController => smallLoader.asset;

    public void LoadRegularAsset(string? url) => largeLoader.Load(url);
    public void LoadTinyAsset(string? url) => smallLoader.Load(url);

    /// <summary>
    /// With nothing queued this compares 0 with 0 and is true, also before any load. A failed load
    /// counts as finished, so the animations may still be null.
    /// </summary>
    public bool IsFinishedLoading() => CountTotalAssetsLoaded() == CountTotalAssets();
    /// <summary>
    /// An address that the catalogue doesn't know is not counted, because its loader sets assetURL
    /// back to null.
    /// </summary>
    public int CountTotalAssets() => (largeLoader.LoadQueued() ? 1 : 0) + (smallLoader.LoadQueued() ? 1 : 0);
    public int CountTotalAssetsLoaded() => (largeLoader.IsLoadFinished() ? 1 : 0) + (smallLoader.IsLoadFinished() ? 1 : 0);

    public void Unload()
    {
        smallLoader.Unload();
        largeLoader.Unload();
    }
}
