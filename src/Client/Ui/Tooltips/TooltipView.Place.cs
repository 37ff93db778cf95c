/*
 * Calculates where the top left corner of the tooltip goes, in world units with y growing upwards.
 * TooltipView.Place first asks IsMouseInList and calls FindPosition only if the answer is yes.
 * FindPosition measures the window, lets FollowMouse or StandBeside choose a place, and corrects
 * the height last. Measuring goes through SizeOf, which reuses one array of corners.
 */
using System.Numerics;
using Engine.Scenes;
using Engine.Widgets;
using Logic.Machine;

namespace Client.Ui;

/// <summary>Where the tooltip stands: in view, and in nobody's way.</summary>
public sealed partial class TooltipView
{
    private const float ANCHOR_SPACING = 0.05f;
    private const float FOLLOW_MOUSE_SPACING = 0.15f;

    private readonly Vector3[] _corners = new Vector3[4];

    private Vector2 FindPosition()
    {
        var low = Stage.Camera.ViewportToWorld(Vector2.Zero);
        var high = Stage.Camera.ViewportToWorld(Vector2.One);
        var size = SizeOf(Object, out _);
        var place = _anchor == null ? FollowMouse(size, low.X, high.X) : StandBeside(_anchor, size, low.X, high.X);
        // The window reaches from place.Y down to place.Y - size.Y. With the lower edge of the
        // view at -3, a height of 2 and a place at -2, it would end at -4, so its top moves to -3
        // + 0.15 + 2 = -0.85.
        if (place.Y - size.Y < low.Y)
            place.Y = low.Y + FOLLOW_MOUSE_SPACING + size.Y;
        else if (place.Y > high.Y)
            place.Y = high.Y - FOLLOW_MOUSE_SPACING;
        return place;
    }

    private Vector2 FollowMouse(Vector2 size, float left, float right)
    {
        var mouse = Stage.Pointer.World;
        // Right of the pointer and below it, so that the pointer doesn't cover the text.
        var place = new Vector2(mouse.X + FOLLOW_MOUSE_SPACING, mouse.Y - FOLLOW_MOUSE_SPACING);
        if (place.X < left)
            place.X = left + FOLLOW_MOUSE_SPACING;
        else if (place.X + size.X > right)
            place.X = right - size.X - FOLLOW_MOUSE_SPACING;
        return place;
    }

    private Vector2 StandBeside(SceneObject anchor, Vector2 size, float left, float right)
    {
        var anchorSize = SizeOf(anchor, out var at);
        // Right starts behind the whole list if the anchor is in one; without a list RightOfList
        // gives negative infinity and the anchor's own edge wins. The last case centres the window
        // on world x = 0.
        float x = _horizontalPosition switch
        {
            TooltipHorizontalPosition.Left => at.X - size.X - FOLLOW_MOUSE_SPACING,
            TooltipHorizontalPosition.Right => Math.Max(at.X + anchorSize.X, RightOfList(anchor)) + FOLLOW_MOUSE_SPACING,
            TooltipHorizontalPosition.Center => at.X + anchorSize.X / 2 - size.X / 2,
            TooltipHorizontalPosition.Match => at.X + FOLLOW_MOUSE_SPACING,
            _ => -size.X / 2,
        };
        float y = _verticalPosition switch
        {
            TooltipVerticalPosition.Above => at.Y + anchorSize.Y + size.Y,
            TooltipVerticalPosition.Center => at.Y + anchorSize.Y / 2 + size.Y / 2,
            TooltipVerticalPosition.CenterScreen => size.Y / 2,
            _ => at.Y,
        };
        // No room on the right: go to the left of the anchor. With the view ending at 8, an anchor
        // at 6 and a width of 3, a start at 7.15 would end at 10.15, so x becomes 6 - 3 - 0.05 =
        // 2.95. If that lies beyond the left edge, the next step goes back to the right.
        if (x >= left && x + size.X > right)
            x = at.X - size.X - ANCHOR_SPACING;
        // Beside a wide list there may be no room. Then it covers what stands next to the anchor.
        if (x < left)
            x = at.X + anchorSize.X + ANCHOR_SPACING;
        // A narrow screen has room on neither side.
        if (Platform.IsMobileDisplay())
            x = Math.Max(Math.Min(x, right - size.X - ANCHOR_SPACING), left + ANCHOR_SPACING);
        return new Vector2(x, anchor.GetInParents<ScrollArea>() == null ? y : StayBelowCounters(x, y, size));
    }

    /// <summary>Whoever buys wants to see what is left, and what it changes.</summary>
    private float StayBelowCounters(float x, float y, Vector2 size)
    {
        // The pattern also catches null, so a scene without such counters keeps y.
        if (_counters is not { IsActiveInScene: true })
            return y;
        var countersSize = SizeOf(_counters, out var at);
        float bottom = at.Y - countersSize.Y;
        // Both rectangles must overlap in x and in y; edges that only touch don't count. Counters
        // from 4 down to 3 and a tooltip whose top is at 3.5 overlap, and the top moves to 2.95.
        bool isInTheWay = x < at.X + countersSize.X && x + size.X > at.X && y > bottom && y - size.Y < at.Y;
        return isInTheWay ? bottom - ANCHOR_SPACING : y;
    }

    /// <summary>What explains a part of a row leaves the buttons of all rows free.</summary>
    private float RightOfList(SceneObject anchor)
    {
        // ScrollLists hangs the viewport with the scroll area directly below the list, so the
        // parent is the whole list including its bar.
        if ((anchor.GetInParents<ScrollArea>()?.Object.Parent ?? anchor.GetInParents<ReadInARow>()?.Object) is not { } list)
            return float.NegativeInfinity;
        var size = SizeOf(list, out var at);
        return at.X + size.X;
    }

    /// <summary>What scrolled out of a list under the resting mouse is not explained any more.</summary>
    private bool IsMouseInList()
    {
        // Yes is also the answer where the question doesn't arise: on other displays, with a
        // controller, without an anchor or without a mask around it.
        if (!Platform.IsDesktopDisplay() || InputModeManager.IsControllerMode || _anchor?.GetInParents<Mask>() is not { } mask)
            return true;
        var mouse = Stage.Pointer.World;
        return mask.Object.Box.Contains(new Vector2(mouse.X, mouse.Y));
    }

    /// <returns>Size in the world.</returns>
    private Vector2 SizeOf(SceneObject item, out Vector2 topLeft)
    {
        // Corner 0 is the lower left, 1 the upper left and 2 the upper right. The next call
        // overwrites the array, so the results leave as vectors of their own.
        item.Box.GetWorldCorners(_corners);
        topLeft = new Vector2(_corners[1].X, _corners[1].Y);
        return new Vector2(_corners[2].X - _corners[0].X, _corners[2].Y - _corners[0].Y);
    }
}
