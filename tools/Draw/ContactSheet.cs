/*
 * Renders drawings to PNG files for judging them by eye. Save loads the pictures, sizes a grid
 * from their shapes and lets the private Draw fill one cell for each: the large picture on top,
 * below it three small ones on a panel, as a silhouette and in grey, then the name. Show renders a
 * single drawing by itself. Both end in Write, which encodes and stores the image.
 */
using Engine.Graphics;
using SkiaSharp;

namespace Draw;

/// <summary>Many pictures side by side: large, as small as in the game, as silhouettes and in grey.</summary>
internal static class ContactSheet
{
    private const int Large = 200, Small = 64, Gap = 8, LabelHeight = 16;

    private static readonly SKColor _ground = SKColor.Parse("#D6C3EC");
    private static readonly SKColor _panel = SKColor.Parse("#564287");

    public static void Save(IReadOnlyList<string> pictures, string file, int columns)
    {
        // There must be at least one picture, because Max below throws on an empty list, and at
        // least one column, because the count of rows is divided by it.
        Drawing[] drawings = [.. pictures.Select(Drawing.Load)];
        // Wide pictures need less height.
        int tallest = (int)(Large * Math.Min(1, drawings.Max(drawing => drawing.Height / drawing.Width)));
        // Here tallest is the height of the highest large picture, at most 200. If all are twice
        // as wide as high it is 100, and a cell is 100 + 64 + 16 + 16 = 196 high.
        int width = Large + Gap, height = tallest + Small + LabelHeight + 2 * Gap;
        // Adding columns - 1 rounds up, so a last row that isn't full still gets its space: 7
        // pictures in 3 columns make 9 / 3 = 3 rows.
        int rows = (pictures.Count + columns - 1) / columns;
        // With fewer pictures than columns the sheet is only as wide as they need. Each cell
        // brings the gap on its right and below; the extra one is for the left and top edge.
        using var bitmap = new SKBitmap(Math.Min(columns, pictures.Count) * width + Gap, rows * height + Gap);
        using var canvas = new SKCanvas(bitmap);
        canvas.Clear(_ground);
        for (int i = 0; i < pictures.Count; i++)
            Draw(canvas, drawings[i], Gap + i % columns * width, Gap + i / columns * height, tallest);
        using var whole = SKImage.FromBitmap(bitmap);
        Write(whole, file);
    }

    /// <summary>Makes one large picture and returns its file.</summary>
    public static string Show(string picture)
    {
        var drawing = Drawing.Load(picture);
        string file = $"out/{drawing.Name}.png";
        using var image = drawing.ToImage(Math.Max(drawing.Width, 800));
        Write(image, file);
        return file;
    }

    private static void Write(SKImage image, string file)
    {
        // Only the folder out under the working directory is made here. A file elsewhere needs a
        // folder that exists, or File.Create throws.
        Directory.CreateDirectory("out");
        using var png = image.Encode(SKEncodedImageFormat.Png, 100);
        using var stream = File.Create(file);
        png.SaveTo(stream);
    }

    private static void Draw(SKCanvas canvas, Drawing drawing, float left, float top, int tallest)
    {
        using var paint = new SKPaint();
        using var font = new SKFont { Size = 12 };
        // ToImage takes a width, so a high drawing has to get a smaller one to stay within the
        // square: 100 by 200 gives 0.5, hence a large picture 100 wide and 200 high.
        float scale = Math.Min(1, drawing.Width / drawing.Height);
        using var large = drawing.ToImage(Large * scale);
        using var small = drawing.ToImage((Small - 4) * scale);
        canvas.DrawImage(large, left, top, SKSamplingOptions.Default);

        // Measured from the tallest picture of the sheet, not from this one, so that the small
        // pictures of a row stand in one line.
        float below = top + tallest + Gap / 2;
        paint.Color = _panel;
        canvas.DrawRect(left, below, Small, Small, paint);
        canvas.DrawImage(small, left + 2, below + 2, SKSamplingOptions.Default);
        // SrcIn keeps the picture's transparency and replaces its colours with ink, which leaves
        // only the outline to judge.
        using var black = SKColorFilter.CreateBlendMode(SvgInk, SKBlendMode.SrcIn);
        // Red, green and blue all get the same sum, 0.3 red + 0.6 green + 0.1 blue. The weights
        // add up to 1, so white stays white, and the last row keeps the transparency.
        using var grey = SKColorFilter.CreateColorMatrix(
        [
            0.3f, 0.6f, 0.1f, 0, 0,
            0.3f, 0.6f, 0.1f, 0, 0,
            0.3f, 0.6f, 0.1f, 0, 0,
            0, 0, 0, 1, 0,
        ]);
        paint.Color = SKColors.Black;
        paint.ColorFilter = black;
        canvas.DrawImage(small, left + Small + 4, below + 2, SKSamplingOptions.Default, paint);
        paint.ColorFilter = grey;
        // This one starts at 2 * 64 + 6 = 134 and is at most 60 wide, so it ends at 194, within
        // the 200 of the cell. A larger Small would run into the next cell.
        canvas.DrawImage(small, left + 2 * Small + 6, below + 2, SKSamplingOptions.Default, paint);
        // The paint is used again for the name, and the grey filter would act on the text too.
        paint.ColorFilter = null;
        paint.Color = SvgInk;
        canvas.DrawText(drawing.Name.Length > 30 ? drawing.Name[..30] : drawing.Name, left, below + Small + 13, SKTextAlign.Left, font, paint);
    }

    private static SKColor SvgInk => SKColor.Parse(SvgText.Ink);
}
