using System.Numerics;
using Engine.Scenes;
using Engine.Widgets;
using SkiaSharp;

namespace Engine.Inputs;

/// <summary>Finds where the selection can go from here, as with the stick of a game controller.</summary>
public static class Stops
{
    /// <summary>How much farther something seems that lies aside.</summary>
    private const float WeightAside = 3;

    private const float Invisible = 0.01f;

    /// <summary>The object can be seen and reached. Being off is no hindrance: the player wants to know why.</summary>
    public static bool IsOpen(SceneObject? item)
    {
        if (item is not { IsActiveInScene: true } || item.Get<Selectable>() is { Navigation: Navigation.None })
            return false;
        if (!IsStop(item) || !Group.AllowsInteraction(item) || Group.AlphaOf(item) <= Invisible)
            return false;
        var area = AreaOf(item);
        for (var above = item.Parent; above != null; above = above.Parent)
            if (above.Get<Mask>() is { Enabled: true } && !area.IntersectsWith(AreaOf(above)))
                return false;
        return true;
    }

    /// <summary>The first stop in the order of reading.</summary>
    public static SceneObject? FindFirst(SceneObject root, Predicate<SceneObject>? isAllowed = null)
    {
        foreach (var stop in root.GetAllInChildren<IStop>())
            if (((Component)stop).Object is var item && IsOpen(item) && isAllowed?.Invoke(item) != false)
                return item;
        return null;
    }

    /// <param name="isAllowed">Leaves some stops out.</param>
    public static SceneObject? FindNext(SceneObject from, Direction direction, Predicate<SceneObject>? isAllowed = null)
    {
        var visited = new HashSet<SceneObject> { from };
        for (var link = Follow(from); link != null && visited.Add(link); link = Follow(link))
            if (IsOpen(link) && isAllowed?.Invoke(link) != false)
                return link;

        return FindBest(from.Stage, isAllowed, item => GetWay(from, item, direction));

        SceneObject? Follow(SceneObject item) => item.Get<NavLinks>()?[direction];
    }

    public static SceneObject? FindNearest(Stage stage, Vector2 world, Predicate<SceneObject>? isAllowed = null) => FindBest(stage, isAllowed, item =>
    {
        var area = AreaOf(item);
        return Vector2.DistanceSquared(world, new(area.MidX, area.MidY));
    });

    /// <summary>In world units, so the top is the larger number.</summary>
    public static SKRect AreaOf(SceneObject item)
    {
        Span<Vector3> corners = stackalloc Vector3[4];
        item.Box.GetWorldCorners(corners);
        return new SKRect(corners[0].X, corners[0].Y, corners[2].X, corners[2].Y).Standardized;
    }

    private static bool IsStop(SceneObject item)
    {
        foreach (var component in item.ComponentList)
            if (component is IStop { IsStop: true })
                return true;
        return false;
    }

    private static SceneObject? FindBest(Stage stage, Predicate<SceneObject>? isAllowed, Func<SceneObject, float> getWay)
    {
        SceneObject? best = null;
        float shortest = float.PositiveInfinity;
        foreach (var stop in stage.FindAll<IStop>())
        {
            var item = ((Component)stop).Object;
            float way = getWay(item);
            if (way >= shortest || !IsOpen(item) || isAllowed?.Invoke(item) == false)
                continue;
            (best, shortest) = (item, way);
        }
        return best;
    }

    /// <summary>From edge to edge. What stands in the same row or column is near, even when something else lies closer aside.</summary>
    private static float GetWay(SceneObject start, SceneObject end, Direction direction)
    {
        SKRect from = AreaOf(start), to = AreaOf(end);
        bool isSideways = direction is Direction.Left or Direction.Right;
        float sign = direction is Direction.Up or Direction.Right ? 1 : -1;
        float middles = sign * (isSideways ? to.MidX - from.MidX : to.MidY - from.MidY);
        float gap = direction switch
        {
            Direction.Up => to.Top - from.Bottom,
            Direction.Down => from.Top - to.Bottom,
            Direction.Left => from.Left - to.Right,
            _ => to.Left - from.Right,
        };
        float middlesAside = Math.Abs(isSideways ? to.MidY - from.MidY : to.MidX - from.MidX);
        // Between a row and the cross inside it only the middles tell the direction. What is inside comes before all outside.
        if (end.IsInside(start) || start.IsInside(end))
            return middles <= middlesAside ? float.PositiveInfinity : end.IsInside(start) ? 0 : middles;
        float half = (isSideways ? Math.Min(from.Width, to.Width) : Math.Min(from.Height, to.Height)) / 2;
        if (middles <= 0 || gap < -half)
            return float.PositiveInfinity;
        float aside = isSideways
            ? Math.Max(to.Top - from.Bottom, from.Top - to.Bottom)
            : Math.Max(to.Left - from.Right, from.Left - to.Right);
        // Sideways the selection stays in the row: above and below it are other directions.
        return aside > (isSideways ? Math.Min(from.Height, to.Height) / 2 : Math.Max(gap, 0) + half * 4)
            ? float.PositiveInfinity
            : Math.Max(gap, 0) + Math.Max(aside, 0) * WeightAside + middlesAside * 0.1f;
    }
}
