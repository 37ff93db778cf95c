using Engine.Typography;
using SkiaSharp;

namespace Engine.Graphics;

/// <summary>Outlined letters drawn once into a picture: numbers that fly, grow and fade cost no text work.</summary>
public sealed class LetterAtlas
{
    public LetterAtlas(TextStyle style, Ink ink, int capacity, float density = 2) => throw new NotImplementedException();

    /// <summary>Whether every letter is in the atlas; other texts need a <see cref="TextBlock"/>.</summary>
    public bool CanWrite(ReadOnlySpan<char> text) => throw new NotImplementedException();

    /// <param name="x">Middle of the text.</param>
    /// <param name="y">Middle of the text, in the canvas' own direction (y down).</param>
    public void Add(ReadOnlySpan<char> text, float x, float y, float scale = 1, float alpha = 1) => throw new NotImplementedException();

    /// <summary>Draws all texts that were added since the last call, at once.</summary>
    public void Draw(SKCanvas canvas) => throw new NotImplementedException();
}
