using System.Numerics;
using System.Runtime.CompilerServices;

namespace Engine.Layout;

/// <summary>
/// The sizes that a box was found to need for some widths. A row asks for two of them: the size a child would like,
/// and the one it has in the room it gets.
/// </summary>
struct Measures
{
    private const int Capacity = 4;

    private Slots _slots;
    private int _count;

    /// <summary>More widths were asked for than are remembered.</summary>
    public bool IsIncomplete { get; private set; }

    public readonly int Count => _count;

    public readonly (float Width, Vector2 Size) this[int index] => _slots[index];

    public readonly bool Find(float width, out Vector2 size)
    {
        for (int i = 0; i < _count; i++)
        {
            if (_slots[i].Width != width)
                continue;
            size = _slots[i].Size;
            return true;
        }
        size = default;
        return false;
    }

    public void Add(float width, Vector2 size)
    {
        if (_count < Capacity)
            _slots[_count++] = (width, size);
        else
            IsIncomplete = true;
    }

    [InlineArray(Capacity)]
    private struct Slots
    {
        private (float Width, Vector2 Size) _first;
    }
}
