using Engine.Hosts;
using Engine.Scenes;
using Engine.Widgets;
using SkiaSharp;

namespace GameScenes;

/// <summary>
/// Finds texts that can't be read whole: cut off, reaching out of their frame, or below something else.
/// <code>
/// Assert.Empty(TextFaults.Find(game.Host));          // the whole screen
/// Assert.Empty(TextFaults.Find(game.Host, popup));   // only what lies in the popup
/// </code>
/// </summary>
public sealed class TextFaults
{
    /// <summary>Letters leave some of their line's height free above and below.</summary>
    private const float FreePartOfLine = 0.2f;

    private readonly HeadlessHost _host;
    private readonly float _slack;
    private int _lowestCanvas;
    private readonly List<Thing> _things = [];
    private readonly List<string> _faults = [];

    /// <param name="Shown">What is to be seen of the graphic on the screen, in real pixels.</param>
    private sealed record Thing(Graphic Graphic, Canvas? Canvas, int Order, float Z, bool IsText, SKRect Area, SKRect Shown);

    private TextFaults(HeadlessHost host)
    {
        _host = host;
        _slack = 2 * host.Stage.Camera.Density;
    }

    /// <param name="within">Only texts below this object, and only what lies below it can hide them.</param>
    public static List<string> Find(HeadlessHost host, SceneObject? within = null)
    {
        var faults = new TextFaults(host);
        var rect = host.Stage.Camera.PixelRect;
        var view = SKRect.Create(rect.X, host.Device.PixelSize.Height - rect.Y - rect.Height, rect.Width, rect.Height);
        faults.Collect(within ?? host.Stage.Root, within?.GetInParents<Canvas>(), 0, view);
        faults.Check();
        return faults._faults;
    }

    /// <summary>Collects what is drawn, in the order of drawing, apart from orders and depths.</summary>
    private void Collect(SceneObject item, Canvas? canvas, float z, SKRect window)
    {
        if (!item.Active || item.Get<Group>() is { Alpha: < 0.1f })
            return;
        canvas ??= item.Get<Canvas>();
        z += canvas == null ? item.LocalPosition.Z : 0;
        foreach (var graphic in item.Components.OfType<Graphic>())
            if (graphic.Enabled && graphic.Alpha > 0.1f)
                Add(graphic, canvas, z, window);
        if (item.Get<Mask>() is { Enabled: true })
            window = Cut(window, _host.AreaOf(item));
        foreach (var child in item.Children)
            Collect(child, canvas, z, window);
    }

    private void Add(Graphic graphic, Canvas? canvas, float z, SKRect window)
    {
        bool isText = graphic is Label or NumberLabel;
        if (!isText && graphic is not (Image { Picture: not null } or Shape))
            return;
        var area = isText ? Letters(graphic) : _host.AreaOf(graphic.Object);
        var shown = Cut(window, area);
        if (!shown.IsEmpty)
            _things.Add(new(graphic, canvas, canvas?.Order ?? graphic.Order, z, isText, area, shown));
    }

    private SKRect Letters(Graphic text)
    {
        var area = _host.AreaOfText(text);
        int lines = text is Label label ? Math.Max(1, (int)MathF.Round(label.TextArea.Height / (label.Size * 1.36f))) : 1;
        area.Inflate(0, -area.Height / lines * FreePartOfLine);
        return area;
    }

    private void Check()
    {
        _lowestCanvas = _things.Min(thing => thing.Canvas?.Order) ?? 0;
        var drawn = _things.OrderBy(thing => thing.Order).ThenByDescending(thing => thing.Z).ToList();
        for (int i = 0; i < drawn.Count; i++)
        {
            var text = drawn[i];
            if (!text.IsText)
                continue;
            if (text.Graphic is Label { IsCut: true })
                Report(text, "is cut");
            if (IsCutOff(text))
                Report(text, "is cut off");
            if (FindFrame(text) is { } frame && !Contains(frame, Scrolls(text) ? text.Shown : text.Area))
                Report(text, "reaches out of its frame");
            if (drawn.Skip(i + 1).FirstOrDefault(above => Hides(above, text)) is { } hiding)
                Report(text, $"lies below {Describe(hiding.Graphic)}");
        }
    }

    /// <summary>Rows at the ends of a scrolling list may be half in view.</summary>
    private bool IsCutOff(Thing text) =>
        text.Shown.Width < text.Area.Width - _slack || !Scrolls(text) && text.Shown.Height < text.Area.Height - _slack;

    private static bool Scrolls(Thing text) => text.Graphic.Object.GetInParents<ScrollArea>() != null;

    /// <summary>The nearest ground that the text stands on.</summary>
    private SKRect? FindFrame(Thing text)
    {
        for (var item = text.Graphic.Object.Parent; item != null; item = item.Parent)
        {
            if (!item.Components.OfType<Graphic>().Any(graphic => graphic is { Enabled: true } and (Image or Shape or Bar)))
                continue;
            var area = _host.AreaOf(item);
            if (area.Contains(text.Area.MidX, text.Area.MidY))
                return area;
        }
        return null;
    }

    private bool Contains(SKRect frame, SKRect area)
    {
        frame.Inflate(_slack, _slack);
        return frame.Contains(area);
    }

    /// <summary>Popups and tooltips may lie above everything: they have canvases of their own. The lowest one must spare the play field.</summary>
    private bool Hides(Thing above, Thing text)
    {
        if (above.Graphic.Object == text.Graphic.Object || above.Canvas != text.Canvas && (text.Canvas != null || above.Order > _lowestCanvas))
            return false;
        var common = Cut(above.Shown, text.Shown);
        return common.Width > _slack && common.Height > _slack;
    }

    private void Report(Thing text, string fault) => _faults.Add($"{Describe(text.Graphic)} {fault}");

    private static string Describe(Graphic graphic) => graphic switch
    {
        Label label => $"\"{label.Text}\" ({label.Object.Path})",
        NumberLabel number => $"\"{number.Text}\" ({number.Object.Path})",
        _ => graphic.Object.Path,
    };

    private static SKRect Cut(SKRect a, SKRect b) => SKRect.Intersect(a, b);
}
