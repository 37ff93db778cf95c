using Logic.Core;

namespace Logic.Saves;

/// <summary>A model that numbers what it holds. A number is never given twice, even after its bearer is gone.</summary>
public abstract class DynamicCollectionContainerModel : Model
{
    /// <summary>The next number to hand out, by collection.</summary>
    [Saved] private Dictionary<string, uint> _currentUids = [];

    /// <summary>Adds the child and returns its new id.</summary>
    public uint AppendToCollection<T>(string collection, T child, Dictionary<uint, T> dict)
    {
        uint id = _currentUids.GetValueOrDefault(collection, 1u);
        if (!dict.TryAdd(id, child))
            throw new InvalidOperationException(
                $"Someone already put {id} in collection {collection} and now the UID generator is out of sync.");
        _currentUids[collection] = id + 1;
        return id;
    }
}
