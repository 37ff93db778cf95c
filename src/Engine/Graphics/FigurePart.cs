using SkiaSharp;

namespace Engine.Graphics;

/// <summary>
/// One named group of a figure, without the named groups inside it: those are parts of their own and follow their parent.
/// What a group draws above its inner groups is a further part without a name.
/// </summary>
/// <param name="Picture">Null for a group that only holds others.</param>
/// <param name="Area">Where the picture lies in the figure's own units, y down.</param>
/// <param name="Pivot">The point that the part turns and squashes around, in the figure's own units.</param>
/// <param name="IsShown">False for groups that the file hides until something switches them on, such as shut eyes.</param>
public sealed record FigurePart(string Name, FigurePart? Parent, Picture? Picture, SKRect Area, SKPoint Pivot, bool IsShown);
