using System.Numerics;
using Client.Ui;
using Engine.Scenes;
using Logic.Machine;
using SkiaSharp;

namespace Client.Screen;

/// <summary>
/// Finds each message a place where it covers no other and no counter: the one it asks for, or a free one near it.
/// Where there is none it waits, and after two seconds the oldest gives way.
/// </summary>
public sealed class MessageBoard : Component
{
    private const float LongestWait = 2;

    /// <summary>How far a message slides in, and how much it keeps away from others, in world units.</summary>
    private const float LongestRun = 0.8f, Gap = 0.06f;

    /// <summary>How far a message goes aside. On phones what happens at the foot of an open panel is told above the panel.</summary>
    private static float Reach => Platform.IsMobileDisplay() ? 8 : 2;

    private readonly List<FieldMessage> _standing = [];
    private readonly List<FieldMessage> _waiting = [];
    private readonly List<SKRect> _taken = [];

    /// <param name="Area">What the message covers at the place that it asks for.</param>
    private sealed record FieldMessage(FlyingTextDispatcher Owner, FieldText Text, Vector3 Place, SKRect Area, float Duration, float LatestStart);

    public void Post(FlyingTextDispatcher owner, FieldText text, Vector3 place, float duration)
    {
        var box = text.Object.Box;
        var size = box.Size * text.Object.Scale;
        var edges = text.Object.Get<MessagePlate>() == null ? Vector2.Zero : new Vector2(MessagePlate.SideEdge, MessagePlate.Edge) * text.Object.Scale;
        place += new Vector3(FieldPlaces.WayIntoView(place, size + 2 * edges, box.Pivot), 0);
        if (text.IsAbovePopups) // Nothing on the field is in its way.
        {
            owner.SlideIn(text, place, LongestRun, duration);
            return;
        }
        size /= Camera.PixelsPerUnit;
        edges /= Camera.PixelsPerUnit;
        var area = SKRect.Create(place.X - size.X * box.Pivot.X, place.Y - size.Y * box.Pivot.Y, size.X, size.Y);
        area.Inflate(edges.X, edges.Y);
        var message = new FieldMessage(owner, text, place, area, duration, (float)Time.Now + LongestWait);
        text.SetVisible(false);
        if (!TryShow(message))
            _waiting.Add(message);
    }

    /// <summary>Makes the text's place free for others.</summary>
    public void Forget(FieldText text)
    {
        _standing.RemoveAll(message => message.Text == text);
        _waiting.RemoveAll(message => message.Text == text);
    }

    protected override void OnUpdate()
    {
        for (int i = 0; i < _standing.Count; i++)
            LeaveGrownCounters(i);
        for (int i = 0; i < _waiting.Count; i++)
        {
            var message = _waiting[i];
            if (Time.Now >= message.LatestStart)
                MakeWay(message.Area);
            if (TryShow(message))
                _waiting.RemoveAt(i--);
        }
        FieldMessages.AreShown = _standing.Count + _waiting.Count > 0;
    }

    protected override void OnDestroyed() => FieldMessages.AreShown = false;

    /// <summary>A counter may have become wider since, with the number that it shows.</summary>
    private void LeaveGrownCounters(int index)
    {
        var message = _standing[index];
        if (!IsOnCounter(message.Area))
            return;
        _standing.RemoveAt(index);
        FindTaken();
        if (FindWayAside(message.Area) is not { } way)
        {
            message.Owner.Remove(message.Text);
            return;
        }
        var local = message.Text.Object.Parent!.DirectionToLocal(new(way, 0));
        message.Text.Object.Shift += new Vector2(local.X, local.Y);
        _standing.Insert(index, message with { Area = Moved(message.Area, way) });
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

    private bool TryShow(FieldMessage message)
    {
        FindTaken();
        if (FindWayAside(message.Area) is not { } way)
            return false;
        if (message.Text.WaitsForItsPlace && Time.Now < message.LatestStart && IsPushedAside(message.Area, way))
            return false;
        var area = Moved(message.Area, way);
        float run = FindRun(area);
        area.Left -= run;
        _standing.Add(message with { Area = area });
        message.Text.Object.Shift = default;
        message.Text.SetVisible(true);
        message.Owner.SlideIn(message.Text, message.Place + new Vector3(way, 0), run, message.Duration);
        return true;
    }

    /// <summary>Whether the message would stand elsewhere without the others.</summary>
    private bool IsPushedAside(SKRect area, Vector2 way)
    {
        if (_standing.Count == 0)
            return false;
        FieldMessage[] others = [.. _standing];
        _standing.Clear();
        FindTaken();
        bool isPushed = FindWayAside(area) != way;
        _standing.AddRange(others);
        FindTaken();
        return isPushed;
    }

    private void FindTaken()
    {
        _taken.Clear();
        foreach (var message in _standing)
            _taken.Add(message.Area);
        for (int i = 0; i < KeepsClear.Shown.Count; i++)
            _taken.Add(KeepsClear.Shown[i].Object.TransformRectToWorldSpace());
    }

    private static bool IsOnCounter(SKRect area)
    {
        for (int i = 0; i < KeepsClear.Shown.Count; i++)
            if (KeepsClear.Shown[i].Object.TransformRectToWorldSpace().IntersectsWith(area))
                return true;
        return false;
    }

    /// <returns>The best way aside to where the area is free; null when there is none. Up and down lie the counters and the monster.</returns>
    private Vector2? FindWayAside(SKRect area)
    {
        if (IsFree(area, Vector2.Zero))
            return Vector2.Zero;
        Vector2? best = null;
        foreach (var other in _taken)
        {
            Try(0, other.Bottom + Gap - area.Top);
            Try(0, other.Top - Gap - area.Bottom);
            Try(other.Right + Gap - area.Left, 0);
            Try(other.Left - Gap - area.Right, 0);
        }
        return best;

        void Try(float x, float y)
        {
            var way = new Vector2(x, y);
            if (way.Length() < Reach && (best == null || Cost(way) < Cost(best.Value)) && IsFree(area, way))
                best = way;
        }

        static float Cost(Vector2 way) => MathF.Abs(way.X) + 2 * MathF.Abs(way.Y);
    }

    private bool IsFree(SKRect area, Vector2 way)
    {
        area = Moved(area, way);
        var middle = new Vector3(area.MidX, area.MidY, 0);
        var back = FieldPlaces.WayIntoView(middle, new Vector2(area.Width, area.Height) * Camera.PixelsPerUnit, new(0.5f));
        if (MathF.Abs(back.X * way.X) + MathF.Abs(back.Y * way.Y) > 0.001f)
            return false;
        foreach (var other in _taken)
            if (other.IntersectsWith(area))
                return false;
        return true;
    }

    /// <summary>How far from the left a message can slide in without crossing anything.</summary>
    private float FindRun(SKRect area)
    {
        float run = LongestRun;
        foreach (var other in _taken)
            if (other.Top < area.Bottom && other.Bottom > area.Top && other.Right <= area.Left)
                run = MathF.Min(run, area.Left - other.Right);
        return run;
    }

    private static SKRect Moved(SKRect area, Vector2 way) => new(area.Left + way.X, area.Top + way.Y, area.Right + way.X, area.Bottom + way.Y);
}
