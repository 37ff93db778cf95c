using System.Globalization;
using System.Numerics;
using System.Text;
using Engine.Graphics;
using Engine.Scenes;
using Engine.Widgets;
using SkiaSharp;

namespace Engine.Hosts;

public sealed partial class HeadlessHost
{
    /// <summary>The first active object with this name; fails with a list of what is there.</summary>
    public SceneObject Find(string name) =>
        Stage.Find(name) ?? throw new InvalidOperationException($"No active object is called \"{name}\". There is:\n{Describe()}");

    /// <summary>The first visible text that contains this one.</summary>
    public Graphic? FindText(string text) =>
        Stage.FindAll<Graphic>().Find(graphic => TextOf(graphic).Contains(text, StringComparison.Ordinal) && IsVisible(graphic));

    /// <summary>All texts that can be read, in the order of the tree.</summary>
    public List<string> VisibleTexts() =>
        [.. Stage.FindAll<Graphic>().Where(IsVisible).Select(TextOf).Where(text => text.Length > 0)];

    /// <summary>Where an object is on the screen, in pixels from the top left.</summary>
    public SKRect AreaOf(SceneObject item)
    {
        Span<Vector3> corners = stackalloc Vector3[4];
        item.Box.GetWorldCorners(corners);
        var area = SKRect.Empty;
        for (int i = 0; i < 4; i++)
        {
            var screen = Stage.Camera.WorldToScreen(corners[i]);
            var point = new SKPoint(screen.X, Device.PixelSize.Height - screen.Y);
            if (i == 0)
                area = new SKRect(point.X, point.Y, point.X, point.Y);
            else
                area = new SKRect(Math.Min(area.Left, point.X), Math.Min(area.Top, point.Y), Math.Max(area.Right, point.X), Math.Max(area.Bottom, point.Y));
        }
        return area;
    }

    /// <summary>Where the letters of a text are on the screen; empty for what is no text.</summary>
    public SKRect AreaOfText(Graphic graphic)
    {
        var text = graphic switch { Label label => label.TextArea, NumberLabel number => number.TextArea, _ => SKRect.Empty };
        if (text.IsEmpty)
            return SKRect.Empty;
        var area = AreaOf(graphic.Object);
        var box = graphic.Object.Box.Size;
        float across = box.X > 0 ? area.Width / box.X : 1, down = box.Y > 0 ? area.Height / box.Y : 1;
        return SKRect.Create(area.Left + text.Left * across, area.Top + text.Top * down, text.Width * across, text.Height * down);
    }

    /// <summary>Active, not faded out, and at least partly inside the view and all masks above.</summary>
    public bool IsVisible(SceneObject item)
    {
        if (!item.IsActiveInScene || Group.AlphaOf(item) <= 0.01f)
            return false;
        var area = AreaOf(item);
        area.Intersect(SKRect.Create(Device.PixelSize.Width, Device.PixelSize.Height));
        for (var above = item.Parent; above != null; above = above.Parent)
            if (above.Get<Mask>() is { Enabled: true })
                area.Intersect(AreaOf(above));
        return area.Width > 0 && area.Height > 0;
    }

    public bool IsVisible(Graphic graphic) => graphic.IsActive && graphic.Alpha > 0.01f && IsVisible(graphic.Object);

    /// <summary>The visible tree with places, texts and colours: for failure messages and for a first look without a picture.</summary>
    public string Describe()
    {
        var lines = new StringBuilder();
        foreach (var item in Stage.Root.Children)
            Describe(item, 0, lines);
        return lines.ToString();
    }

    public SKBitmap Render()
    {
        var (width, height) = Device.PixelSize;
        var bitmap = new SKBitmap(width, height);
        using var canvas = new SKCanvas(bitmap);
        // Some pictures may have been asked for before this, by whoever made the view.
        Rasters.Finish();
        // Not only the first frame: from the second one on, what rests is drawn from ready-made pictures, as in a window.
        var before = (-1, 0f);
        while (before != (Rasters.Asked, Rasters.Density))
        {
            before = (Rasters.Asked, Rasters.Density);
            Loop.Draw(canvas, width, height);
            Rasters.Density = Stage.Camera.Density;
            Rasters.Finish();
            Loop.Draw(canvas, width, height);
        }
        ThrowFailures();
        return bitmap;
    }

    public void SavePng(string path)
    {
        using var bitmap = Render();
        using var data = bitmap.Encode(SKEncodedImageFormat.Png, 100);
        if (Path.GetDirectoryName(path) is { Length: > 0 } folder)
            Directory.CreateDirectory(folder);
        using var file = File.Create(path);
        data.SaveTo(file);
    }

    private static string TextOf(Graphic graphic) => graphic switch
    {
        Label label => label.Text,
        NumberLabel number => number.Text.ToString(),
        TextFieldInk ink => ink.Field.Text,
        _ => "",
    };

    private void Describe(SceneObject item, int depth, StringBuilder lines)
    {
        if (!item.IsActiveInScene)
            return;
        var area = AreaOf(item);
        lines.Append(' ', depth * 2).Append(CultureInfo.InvariantCulture,
            $"{item.Name} {area.Left:0},{area.Top:0} {area.Width:0}x{area.Height:0}");
        foreach (var graphic in item.Components.OfType<Graphic>())
        {
            lines.Append(CultureInfo.InvariantCulture, $" {graphic.GetType().Name} {(SKColor)graphic.Color}");
            if (TextOf(graphic) is { Length: > 0 } text)
                lines.Append(" \"").Append(text).Append('"');
        }
        lines.AppendLine();
        foreach (var child in item.Children)
            Describe(child, depth + 1, lines);
    }
}
