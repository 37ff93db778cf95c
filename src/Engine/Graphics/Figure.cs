namespace Engine.Graphics;

/// <summary>A drawing split into pictures that can move on their own, in drawing order.</summary>
public sealed class Figure(string name, float width, float height, IReadOnlyList<FigurePart> parts) : IDisposable
{
    public string Name { get; } = name;

    /// <summary>Size of the view box.</summary>
    public float Width { get; } = width;
    public float Height { get; } = height;
    public IReadOnlyList<FigurePart> Parts { get; } = parts;

    public FigurePart? Find(string part) => Parts.FirstOrDefault(p => p.Name == part);

    public void Dispose()
    {
        foreach (var part in Parts)
            part.Picture?.Dispose();
    }
}
