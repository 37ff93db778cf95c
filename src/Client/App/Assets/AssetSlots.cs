namespace Client.App;

/// <summary>The assets of one kind that a zone needs, by id: their addresses, and a loader for each.</summary>
public sealed class AssetSlots<T> where T : class
{
    private readonly Dictionary<uint, (string Url, AddressablesLoader<T> Loader)> _slots = [];

    public int Count => _slots.Count;

    public bool Has(uint id) => _slots.ContainsKey(id);
    public T? Get(uint id) => _slots.TryGetValue(id, out var slot) ? slot.Loader.asset : null;

    /// <summary>A second asset with the same id takes the place of the first.</summary>
    public void Add(uint id, string url) => _slots[id] = (url, new AddressablesLoader<T>());

    public void Remove(uint id) => _slots.Remove(id);

    public void Load()
    {
        foreach (var (url, loader) in _slots.Values)
            loader.Load(url);
    }

    public int CountLoaded()
    {
        int count = 0;
        foreach (var (_, loader) in _slots.Values)
            if (loader.IsLoadFinished())
                count++;
        return count;
    }

    public void Register(Action<uint, T?> register)
    {
        foreach (var (id, slot) in _slots)
            register(id, slot.Loader.asset);
    }

    /// <param name="unregister">Is told of each asset before it goes.</param>
    public void Unload(Action<uint>? unregister = null)
    {
        foreach (var (id, slot) in _slots)
        {
            unregister?.Invoke(id);
            slot.Loader.Unload();
        }
    }

    /// <summary>
    /// The assets that are not loaded: the id, the address wished for, and the one that the loader took up, if any.
    /// </summary>
    public IEnumerable<(uint Id, string Url, string? Taken)> GetUnfinished() =>
        from slot in _slots
        where !slot.Value.Loader.IsLoadFinished()
        select (slot.Key, slot.Value.Url, slot.Value.Loader.assetURL);
}
