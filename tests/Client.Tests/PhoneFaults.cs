/*
 * Resizes a headless phone game to several windows and reports texts that don't fit, buttons that
 * are too small and buttons beyond the edge. The Find methods yield their faults lazily: nothing
 * is opened, resized or measured until a caller goes through the result, so this has to happen
 * while the screen in question is still open. AssertNone goes through them and fails with the
 * whole list.
 */
using Client.Popups;
using Engine.Hosts;
using Engine.Inputs;
using Engine.Scenes;
using Engine.Widgets;
using GameScenes;
using SkiaSharp;

namespace Client.Tests;

/// <summary>Finds what can't be read, or not be pressed with a thumb, from the smallest phone to a tablet.</summary>
static class PhoneFaults
{
    /// <summary>What a thumb needs, on a screen that is 360 points wide.</summary>
    private const float ThumbPoints = 44, ScreenPoints = 360;

    /// <summary>
    /// The smallest comes first, since SmallestWindow takes the first entry.
    /// </summary>
    private static readonly (int Width, int Height)[] _windows = [(360, 640), (390, 844), (768, 1024)];

    public static (int Width, int Height) SmallestWindow => _windows[0];

    /// <summary>Opens one popup after the other.</summary>
    public static IEnumerable<string> FindInPopups(HeadlessHost host, IEnumerable<Action> show)
    {
        // The actions have no names, so a fault is reported with the index of its action. One that
        // opens no popup is a fault too.
        foreach (var (index, showNext) in show.Index())
        {
            Popup.CloseAllPopups();
            host.Step();
            showNext();
            host.Run(0.7f, 0.1f);
            foreach (string fault in FindInPopup(host))
                yield return $"{index}: {fault}";
        }
    }

    public static void AssertNone(IEnumerable<string> faults)
    {
        // One fault can be found many times over; it is listed once.
        string found = string.Join('\n', faults.Distinct());
        Assert.True(found == "", found);
    }

    /// <summary>In the topmost popup.</summary>
    public static IEnumerable<string> FindInPopup(HeadlessHost host) => Popup.GetTopMostPopup() is { } popup
        ? Find(host, popup.GetContent()!.Name, popup.Object)
        : ["No popup is open"];

    public static IEnumerable<string> Find(HeadlessHost host, string place, SceneObject? within = null)
    {
        foreach (var window in _windows)
        {
            Resize(host, window);
            foreach (string fault in TextFaults.Find(host, within).Concat(FindButtons(host, within ?? host.Stage.Root)))
                yield return $"{place}, {window.Width}x{window.Height}: {fault}";
        }
        // Leaves the smallest window behind for whatever is opened next. This is reached only if
        // the caller reads to the end.
        Resize(host, SmallestWindow);
    }

    private static void Resize(HeadlessHost host, (int Width, int Height) window)
    {
        host.Device.PixelSize = window;
        host.Step();
        // Nothing is painted on this canvas, but the drawing code runs in full. The step after it
        // lets the layout follow the new canvas size.
        using (var nowhere = new SKNoDrawCanvas(window.Width, window.Height))
            host.Loop.Draw(nowhere, window.Width, window.Height); // Fits the canvases to the new window.
        host.Step();
    }

    private static IEnumerable<string> FindButtons(HeadlessHost host, SceneObject within)
    {
        // Pixels for one point. With a canvas 480 wide on 360 pixels it is 360 / 480 * 480 / 360 =
        // 1, and a button then needs 43.5 pixels on its shorter side.
        float point = host.Stage.Camera.PixelRect.Width / host.Stage.Camera.CanvasSize.X * 480 / ScreenPoints;
        // An object can carry several stops, but is measured once.
        foreach (var button in within.GetAllInChildren<IStop>().Where(stop => stop.IsStop).Select(stop => ((Component)stop).Object).Distinct())
        {
            if (!host.IsVisible(button) || !Group.AllowsInteraction(button))
                continue;
            // A button may look smaller than it is: a child named ThumbReach stands for the area
            // that is measured.
            var area = host.AreaOf(button.Find("ThumbReach") ?? button);
            if (Math.Min(area.Width, area.Height) < ThumbPoints * point - 0.5f)
                yield return $"{button.Path} is too small for a thumb: {area.Width / point:0} x {area.Height / point:0}";
            var (width, height) = host.Device.PixelSize;
            // Inside a scroll area a button may lie off the screen, as it can be scrolled into
            // view. Elsewhere one pixel is allowed for rounding.
            if (button.GetInParents<ScrollArea>() == null && (area.Left < -1 || area.Top < -1 || area.Right > width + 1 || area.Bottom > height + 1))
                yield return $"{button.Path} reaches out of the screen";
        }
    }
}
