/*
 * Draws a jointed figure from poses that are gathered beforehand. Between draws, Rest clears the
 * poses and Apply layers channel values onto one part or onto the whole. Draw then fits the canvas
 * to the area and walks the parts in list order, chaining each part's pose to its parent's place.
 * A parent must therefore stand before its children in the list, or they would follow its place
 * from the previous draw.
 */
using System.Numerics;
using Engine.Graphics;
using Engine.Widgets;
using SkiaSharp;

namespace Engine.Animation;

/// <summary>Draws a figure part by part, each where its pose puts it.</summary>
public sealed class FigureView : Graphic
{
    /// <summary>Where a figure stands in its drawing: on a line a little above the lower edge.</summary>
    private const float GroundLine = 290f / 320;

    /// <summary>
    /// Runs parallel to Figure.Parts, as does _places: one index serves all three.
    /// </summary>
    private Pose[] _poses = [];
    private Matrix3x2[] _places = [];
    private Pose _whole = new();
    private bool _canShutEyes;

    public Figure? Figure
    {
        get;
        set
        {
            if (field == value)
                return;
            field = value;
            _poses = new Pose[value?.Parts.Count ?? 0];
            _places = new Matrix3x2[_poses.Length];
            _canShutEyes = value?.Find("eyes-shut") != null;
            // A new array holds zeroed poses, with scale and alpha 0, not the 1 that the
            // constructor sets; without this call the parts would vanish.
            Rest();
            SizeChanged();
        }
    }

    public bool IsMirrored { get; set; }

    protected internal override Vector2 GetNaturalSize(float availableWidth) =>
        Figure == null ? Vector2.Zero : new Vector2(Figure.Width, Figure.Height);

    /// <summary>Puts all parts back to how they were drawn.</summary>
    internal void Rest()
    {
        _whole = new Pose();
        Array.Fill(_poses, new Pose());
    }

    internal void Apply(string part, Channel channel, float value)
    {
        // Eyes shut on any part count for the whole figure. A part that the figure lacks is
        // skipped.
        if (part.Length == 0 || channel == Channel.EyesShut)
            _whole.Apply(channel, value);
        else if (IndexOf(part) is >= 0 and var index)
            _poses[index].Apply(channel, value);
    }

    protected internal override void Draw(Painter painter, SKRect area)
    {
        if (Figure is not { } figure)
            return;
        var canvas = painter.Canvas;
        canvas.Save();
        canvas.Scale(area.Width / figure.Width, area.Height / figure.Height);
        if (IsMirrored)
            canvas.Scale(-1, 1, figure.Width / 2, 0);
        // Taken after scaling and mirroring, since each part sets its matrix anew from here
        // instead of adding to the last one's.
        var start = canvas.TotalMatrix;
        // Scaling keeps this point fixed, so the feet stay put: at a height of 320 it lies at y =
        // 290.
        var ground = new Vector2(figure.Width / 2, figure.Height * GroundLine);
        var whole = _whole.ToMatrix(ground, 1, -1);
        // However the figure flies or leans, its shadow lies on the ground.
        var shadow = (_whole with { Y = 0, Turn = 0 }).ToMatrix(ground, 1, -1);
        for (int i = 0; i < figure.Parts.Count; i++)
            DrawPart(painter, figure, i, figure.Parts[i].Name == "shadow" ? shadow : whole, start);
        canvas.Restore();
    }

    private void DrawPart(Painter painter, Figure figure, int index, in Matrix3x2 whole, SKMatrix start)
    {
        var part = figure.Parts[index];
        int parent = part.Parent == null ? -1 : IndexOf(part.Parent);
        ref var place = ref _places[index];
        // Stored before any early return, because a group without a picture still carries its
        // children.
        place = parent < 0 ? whole : _places[parent];
        var pose = _poses[index];
        if (!pose.IsRest)
            place = pose.ToMatrix(new Vector2(part.Pivot.X, part.Pivot.Y), 1, -1) * place;

        // A parent's alpha does not reach its children; only that of the whole does.
        float alpha = pose.Alpha * _whole.Alpha * ShownColor.Alpha;
        if (part.Picture is not { } picture || !IsShown(part) || alpha <= 0)
            return;
        painter.Canvas.SetMatrix(start.PreConcat(Painter.ToSkia(place)));
        var paint = painter.FillPicture(alpha);
        // Pictures end where the drawing ends, and straight edges would show steps as soon as they turn.
        paint.IsAntialias = true;
        painter.Canvas.DrawImage(picture.Image, part.Area, new SKSamplingOptions(SKFilterMode.Linear), paint);
    }

    /// <summary>Shut eyes take the place of open ones, where the figure has both.</summary>
    private bool IsShown(FigurePart part)
    {
        for (var at = part; at != null; at = at.Parent)
        {
            bool isShut = _whole.EyesShut > 0.5f && _canShutEyes;
            if (isShut && at.Name is "eyes" or "eyes-late")
                return false;
            // "eyes-shut" goes by the pose alone, whatever its own IsShown says; a value of
            // exactly 0.5 still leaves the eyes open.
            if (at.Name == "eyes-shut" ? !isShut : !at.IsShown)
                return false;
        }
        return true;
    }

    private int IndexOf(string part)
    {
        var parts = Figure!.Parts;
        for (int i = 0; i < parts.Count; i++)
            if (parts[i].Name == part)
                return i;
        return -1;
    }

    /// <summary>
    /// Goes by identity, so parts that share a name keep their own places.
    /// </summary>
    private int IndexOf(FigurePart part)
    {
        var parts = Figure!.Parts;
        for (int i = 0; i < parts.Count; i++)
            if (ReferenceEquals(parts[i], part))
                return i;
        return -1;
    }
}
