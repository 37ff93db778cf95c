using System.Numerics;
using Engine.Scenes;

namespace Client.Screen;

/// <summary>Where things stand on the play field, in world units, and which of them are drawn above others.</summary>
static class FieldPlaces
{
    public const int BackgroundOrder = -100, TileOrder = -90, PrimalMarkOrder = -10, MonsterOrder = 0, InfoOrder = 25,
        CoinOrder = 20, AutoclickerOrder = 22, ClickableOrder = 28, HitOrder = 30, DamageOrder = 40;

    /// <summary>Above the panels, too.</summary>
    public const int MessageOrder = 150, FloaterOrder = 160;

    private const float HalfWidth = 1136 / 2f, HalfHeight = 640 / 2f;

    /// <summary>The field is what the side panel and the skills leave free; texts keep a little away from them.</summary>
    private const float FieldLeft = 516, FieldRight = 1062, ViewEdge = 8;

    /// <param name="x">Canvas pixels from the left of the window as it is designed.</param>
    /// <param name="y">From its top.</param>
    public static Vector3 At(float x, float y) => new((x - HalfWidth) / Camera.PixelsPerUnit, (HalfHeight - y) / Camera.PixelsPerUnit, 0);

    /// <summary>How far a text at a place must move aside so that nothing of it is hidden.</summary>
    /// <param name="size">In canvas pixels.</param>
    public static Vector2 WayIntoView(Vector3 place, Vector2 size, Vector2 pivot)
    {
        float x = HalfWidth + place.X * Camera.PixelsPerUnit + (0.5f - pivot.X) * size.X;
        float y = HalfHeight - place.Y * Camera.PixelsPerUnit - (0.5f - pivot.Y) * size.Y;
        bool isOnField = x > FieldLeft && x < FieldRight;
        float left = isOnField ? FieldLeft : ViewEdge, right = isOnField ? FieldRight : HalfWidth * 2 - ViewEdge;
        return new Vector2(WayInto(left, right, x, size.X), -WayInto(ViewEdge, HalfHeight * 2 - ViewEdge, y, size.Y)) / Camera.PixelsPerUnit;
    }

    private static float WayInto(float low, float high, float middle, float size) =>
        middle - size / 2 < low || size > high - low ? low + size / 2 - middle : Math.Min(0, high - size / 2 - middle);
}
