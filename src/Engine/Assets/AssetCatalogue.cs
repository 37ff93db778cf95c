namespace Engine.Assets;

/// <summary>
/// The files of a content folder by label and address. Everything loads in the background; each asset is loaded once,
/// however many hold it, and the last ones given back stay for a while, as what was just left is often needed again.
/// Use it from one thread.
/// </summary>
public sealed class AssetCatalogue(string folder, IReadOnlyList<AssetGroup> groups)
{
    private const int MostResting = 32;

    private sealed record Asset(Task Load, Action Drop)
    {
        public int Holders { get; set; }
    }

    private readonly Dictionary<Type, Func<string, byte[], object>> _readers = [];
    private readonly Dictionary<(string Address, Type Kind), Asset> _assets = [];
    private readonly List<(string Address, Type Kind)> _resting = [];
    private Dictionary<string, (string Label, string Path)>? _files;

    /// <summary>Teaches the catalogue to read a kind of asset. The reader gets the file's path and content, in the background.</summary>
    public void AddReader<T>(Func<string, byte[], T> reader) where T : class => _readers[typeof(T)] = reader;

    /// <summary>Looks through the folder; needed before anything else.</summary>
    public AssetHandle<int> Initialise() => new(FindFiles());

    /// <summary>Addresses of all assets that bear one of the labels, sorted within each label.</summary>
    public AssetHandle<IReadOnlyList<string>> Locate(params string[] labels) =>
        new(_files == null
            ? Task.FromException<IReadOnlyList<string>>(NotReady())
            : Task.FromResult<IReadOnlyList<string>>(
                [.. labels.Distinct().SelectMany(l => _files.Where(f => f.Value.Label == l).Select(f => f.Key).Order(StringComparer.Ordinal))]));

    /// <summary>Makes sure that an asset can be loaded without waiting for a network.</summary>
    public AssetHandle<string> Fetch(string address) =>
        new(Find(address) is { } path ? Task.FromResult(path) : Task.FromException<string>(Unknown(address)));

    public AssetHandle<T> Load<T>(string address) where T : class
    {
        var key = (address, typeof(T));
        if (!_assets.TryGetValue(key, out var asset))
        {
            var load = Read<T>(address);
            _assets[key] = asset = new(load, () => (load.Result as IDisposable)?.Dispose());
        }
        asset.Holders++;
        _resting.Remove(key);
        return new((Task<T>)asset.Load, () => GiveBack(key, asset));
    }

    private async Task<int> FindFiles()
    {
        var found = await Task.Run(() =>
        {
            var files = new Dictionary<string, (string, string)>();
            foreach (var group in groups)
            {
                string root = Path.Combine(folder, group.Folder);
                foreach (string path in Directory.EnumerateFiles(root, "*", SearchOption.AllDirectories))
                {
                    string name = Path.ChangeExtension(Path.GetRelativePath(root, path), null).Replace('\\', '/');
                    files[group.Address.Replace("*", name)] = (group.Label, path);
                }
            }
            return files;
        });
        _files = found;
        return found.Count;
    }

    private Task<T> Read<T>(string address) where T : class
    {
        if (Find(address) is not { } path)
            return Task.FromException<T>(Unknown(address));
        if (!_readers.TryGetValue(typeof(T), out var reader))
            return Task.FromException<T>(new NotSupportedException($"Nobody reads assets of the kind {typeof(T).Name}."));
        return Task.Run(() => (T)reader(path, File.ReadAllBytes(path)));
    }

    private void GiveBack((string, Type) key, Asset asset)
    {
        if (--asset.Holders > 0)
            return;
        _resting.Add(key);
        if (_resting.Count <= MostResting)
            return;
        _assets.Remove(_resting[0], out var oldest);
        _resting.RemoveAt(0);
        Drop(oldest!);
    }

    /// <summary>On the thread that gives it back: another would take a picture away while a frame draws it.</summary>
    private static async void Drop(Asset asset)
    {
        await asset.Load.ConfigureAwait(ConfigureAwaitOptions.SuppressThrowing | ConfigureAwaitOptions.ContinueOnCapturedContext);
        if (asset.Load.IsCompletedSuccessfully)
            asset.Drop();
    }

    private string? Find(string address) => _files != null && _files.TryGetValue(address, out var file) ? file.Path : null;

    private Exception Unknown(string address) => _files == null ? NotReady() : new FileNotFoundException($"There is no asset \"{address}\".");

    private static InvalidOperationException NotReady() => new("The catalogue is not initialised.");
}
