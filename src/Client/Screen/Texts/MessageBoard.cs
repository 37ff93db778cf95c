using System.Numerics;
using Client.Ui;
using Engine.Scenes;
using SkiaSharp;

namespace Client.Screen;

/// <summary>
/// Finds each message a place where it covers no other and no counter: the one it asks for, or a free one above or below.
/// Where there is none it waits, and after two seconds the oldest gives way.
/// </summary>
public sealed class MessageBoard : Component
{
    private const float LongestWait = 2;

    /// <summary>How far a message goes aside, and how much it keeps away from others, in world units.</summary>
    private const float Reach = 1.4f, Gap = 0.06f;

    private readonly List<Message> _standing = [];
    private readonly List<Message> _waiting = [];
    private readonly List<SKRect> _taken = [];

    /// <param name="Area">What it covers at the place that it asks for.</param>
    private sealed record Message(FlyingTextDispatcher Owner, FieldText Text, Vector3 Place, SKRect Area, float Duration, float LatestStart);

    public void Post(FlyingTextDispatcher owner, FieldText text, Vector3 place, float duration)
    {
        var box = text.Object.Box;
        var size = box.Size * text.Object.Scale;
        place += new Vector3(FieldPlaces.WayIntoView(place, size, box.Pivot), 0);
        size /= Camera.PixelsPerUnit;
        var area = SKRect.Create(place.X - size.X * box.Pivot.X, place.Y - size.Y * box.Pivot.Y, size.X, size.Y);
        var message = new Message(owner, text, place, area, duration, (float)Time.Now + LongestWait);
        text.label.Enabled = false;
        if (!TryShow(message))
            _waiting.Add(message);
    }

    /// <summary>Its place is free for others.</summary>
    public void Forget(FieldText text)
    {
        _standing.RemoveAll(message => message.Text == text);
        _waiting.RemoveAll(message => message.Text == text);
    }

    protected override void OnUpdate()
    {
        for (int i = 0; i < _waiting.Count; i++)
        {
            var message = _waiting[i];
            if (Time.Now >= message.LatestStart)
                MakeWay(message.Area);
            if (TryShow(message))
                _waiting.RemoveAt(i--);
        }
    }

    private void MakeWay(SKRect area)
    {
        for (int i = 0; i < _standing.Count; i++)
            if (_standing[i] is var old && old.Area.IntersectsWith(area))
            {
                old.Owner.Remove(old.Text);
                return;
            }
    }

    private bool TryShow(Message message)
    {
        FindTaken();
        if (FindWayAside(message.Area) is not { } way)
            return false;
        var area = message.Area;
        area.Offset(0, way);
        _standing.Add(message with { Area = area });
        message.Text.label.Enabled = true;
        message.Owner.SlideIn(message.Text, message.Place + new Vector3(0, way, 0), message.Duration);
        return true;
    }

    private void FindTaken()
    {
        _taken.Clear();
        foreach (var message in _standing)
            _taken.Add(message.Area);
        foreach (var counter in Stage.FindAll<KeepsClear>())
            _taken.Add(counter.Object.TransformRectToWorldSpace());
    }

    /// <returns>The shortest way up or down to where the area is free; null when there is none.</returns>
    private float? FindWayAside(SKRect area)
    {
        if (IsFree(area, 0))
            return 0;
        float? best = null;
        foreach (var other in _taken)
        {
            Try(other.Bottom + Gap - area.Top);
            Try(other.Top - Gap - area.Bottom);
        }
        return best;

        void Try(float way)
        {
            if (MathF.Abs(way) < MathF.Min(Reach, MathF.Abs(best ?? Reach)) && IsFree(area, way))
                best = way;
        }
    }

    private bool IsFree(SKRect area, float way)
    {
        area.Offset(0, way);
        var middle = new Vector3(area.MidX, area.MidY, 0);
        if (way != 0 && FieldPlaces.WayIntoView(middle, new Vector2(area.Width, area.Height) * Camera.PixelsPerUnit, new(0.5f)).Y != 0)
            return false;
        foreach (var other in _taken)
            if (other.IntersectsWith(area))
                return false;
        return true;
    }
}
