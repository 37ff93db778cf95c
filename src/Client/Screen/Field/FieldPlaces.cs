using System.Numerics;
using Engine.Scenes;

namespace Client.Screen;

/// <summary>Where things stand on the play field, in world units, and which of them are drawn above others.</summary>
static class FieldPlaces
{
    public const int BackgroundOrder = -100, TileOrder = -90, PrimalMarkOrder = -10, MonsterOrder = 0, InfoOrder = 25,
        CoinOrder = 20, AutoclickerOrder = 22, ClickableOrder = 28, HitOrder = 30, DamageOrder = 40;

    /// <summary>Above the panels, too. Coins and their numbers pass behind the messages.</summary>
    public const int FloaterOrder = 140, GoldOrder = 145, MessageOrder = 150;

    /// <summary>What texts keep away from the edges.</summary>
    private const float ViewEdge = 8;

    /// <param name="x">Canvas pixels from the left of the view as it is designed.</param>
    /// <param name="y">Canvas pixels from the top of that view.</param>
    public static Vector3 At(float x, float y) => At(new Vector2(x, y));

    /// <param name="place">One of those in the <see cref="FieldPlan"/>.</param>
    public static Vector3 At(Vector2 place)
    {
        var fromMiddle = place - FieldPlan.Current.View / 2;
        return new Vector3(fromMiddle.X, -fromMiddle.Y, 0) / Camera.PixelsPerUnit;
    }

    /// <summary>How far a text at a place must move aside so that nothing of it is hidden.</summary>
    /// <param name="size">The text's size in canvas pixels.</param>
    public static Vector2 WayIntoView(Vector3 place, Vector2 size, Vector2 pivot)
    {
        var (view, free) = (FieldPlan.Current.View, FieldPlan.Current.Free);
        float x = view.X / 2 + place.X * Camera.PixelsPerUnit + (0.5f - pivot.X) * size.X;
        float y = view.Y / 2 - place.Y * Camera.PixelsPerUnit - (0.5f - pivot.Y) * size.Y;
        bool isOnField = x > free.Left && x < free.Right;
        float left = isOnField ? free.Left : ViewEdge, right = isOnField ? free.Right : view.X - ViewEdge;
        return new Vector2(WayInto(left, right, x, size.X), -WayInto(ViewEdge, view.Y - ViewEdge, y, size.Y)) / Camera.PixelsPerUnit;
    }

    private static float WayInto(float low, float high, float middle, float size) =>
        middle - size / 2 < low || size > high - low ? low + size / 2 - middle : Math.Min(0, high - size / 2 - middle);
}
