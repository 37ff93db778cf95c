namespace Gallery;

/// <summary>All views that the gallery knows. Whoever makes views registers them here, at the start of the program.</summary>
public sealed class Exhibits
{
    private readonly SortedDictionary<string, Exhibit> _exhibits = new(StringComparer.Ordinal);

    public static Exhibits All { get; } = new();

    public IEnumerable<Exhibit> Values => _exhibits.Values;

    public void Add(Exhibit exhibit) => _exhibits.Add(exhibit.Name, exhibit);

    public Exhibit? Find(string name) => _exhibits.GetValueOrDefault(name);
}
