/*
 * Keeps change bits in an array indexed directly by id, so gaps between ids cost unused words.
 */
namespace Logic.Core;

/// <summary>One word of flags for each id from 0 to the largest.</summary>
public sealed class FlagHandler
{
    private readonly int[] _flags;

    /// <summary>
    /// An empty list counts as a largest id of 0 and still gets one word.
    /// </summary>
    public FlagHandler(IEnumerable<uint> ids) : this((int)ids.DefaultIfEmpty().Max()) { }

    public FlagHandler(int largestId) => _flags = new int[largestId + 1];

    public void AddFlags(int id, int flags) => _flags[id] |= flags;
    public void AddFlags(uint id, int flags) => _flags[id] |= flags;
    public void RemoveFlags(int id, int flags) => _flags[id] &= ~flags;
    public void ClearFlags(int id) => _flags[id] = 0;
    public void ClearAllFlags() => Array.Clear(_flags);
    /// <summary>
    /// An id past the end reads as 0, whereas the methods that write would throw.
    /// </summary>
    public int GetFlags(int id) => id < _flags.Length ? _flags[id] : 0;

    public void AddFlagsToAll(int flags)
    {
        for (int id = 0; id < _flags.Length; id++)
            _flags[id] |= flags;
    }
}
