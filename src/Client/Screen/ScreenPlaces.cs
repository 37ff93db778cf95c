using System.Numerics;
using Engine.Layout;
using Engine.Scenes;

namespace Client.Screen;

/// <summary>
/// Where the parts of the screen stand, in pixels of the window as it is designed. In a wider window the side panel keeps
/// to the left edge and the skills to the right one; what belongs to the monster stays with it.
/// </summary>
static class ScreenPlaces
{
    /// <summary>From the middle of the window to the monster. It is halfway between the side panel and the skills at any width.</summary>
    private const float MonsterX = 222;

    /// <summary>Centred above the monster.</summary>
    /// <param name="top">The distance from the top of the window.</param>
    public static SceneObject OverMonster(this SceneObject item, float top, float aside = 0)
    {
        item.Box.Anchors = Anchors.TopMiddle;
        item.Box.Offset = new Vector2(MonsterX + aside, -top);
        return item;
    }

    /// <param name="right">The distance from the right edge of the window to that of the item.</param>
    public static SceneObject AtRightEdge(this SceneObject item, float right, float top)
    {
        item.Box.Anchors = Anchors.TopRight;
        item.Box.Offset = new Vector2(-right, -top);
        return item;
    }

    public static SceneObject AtLeftEdge(this SceneObject item, float left, float top)
    {
        item.Box.Anchors = Anchors.TopLeft;
        item.Box.Offset = new Vector2(left, -top);
        return item;
    }
}
