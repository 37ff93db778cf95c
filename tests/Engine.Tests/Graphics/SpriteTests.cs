/*
 * Compares what sprite batches, letter atlases, nine-slices and decoded pictures put on a canvas
 * with expected pixels or with another way of drawing the same. Paint makes both the source images
 * and the canvases looked at, and RedFrame the bordered picture for the stretching tests. One test
 * goes through a HeadlessHost instead, because it is about a frame that stays in a scene and
 * changes its size between two renderings.
 */
using Engine.Graphics;
using Engine.Hosts;
using Engine.Scenes;
using Engine.Typography;
using Engine.Widgets;
using SkiaSharp;

namespace Engine.Tests.Graphics;

public sealed class SpriteTests
{
    [Fact]
    public void Places_turns_and_tints_parts_of_a_picture()
    {
        // The sheet is red on the left and white on the right, and the batch has room for 2
        // sprites.
        var batch = new SpriteBatch(Paint(20, 10, c =>
        {
            c.Clear(SKColors.White);
            c.DrawRect(0, 0, 10, 10, new SKPaint { Color = SKColors.Red });
        }), 2);
        using var bitmap = SKBitmap.FromImage(Paint(60, 60, c =>
        {
            // Without a pivot a sprite hangs from its top left corner. Doubled to 40 by 20 and
            // turned a quarter, this one covers 10 to 30 across and 30 to 70 down, its red half on
            // top.
            batch.Add(SKRect.Create(0, 0, 20, 10), 30, 30, 2, MathF.PI / 2, SKColors.White, default);
            // White takes on the tint unchanged. The pivot moves the square from 50 to 45, so the
            // pixel at (47, 7) would be empty without it.
            batch.Add(SKRect.Create(10, 0, 10, 10), 50, 10, 1, 0, SKColors.Blue, new SKPoint(5, 5));
            batch.Add(SKRect.Create(10, 0, 10, 10), 5, 5, 1, 0, SKColors.White, default);
            batch.Draw(c);
            batch.Draw(c);
        }));

        Assert.Equal(SKColors.Red, bitmap.GetPixel(20, 35));
        Assert.Equal(SKColors.White, bitmap.GetPixel(20, 55));
        Assert.Equal(SKColors.Blue, bitmap.GetPixel(47, 7));
        Assert.Equal(SKColors.Empty, bitmap.GetPixel(8, 8)); // There was room for two.
    }

    [Fact]
    public void Writes_flying_numbers_like_a_text()
    {
        var style = new TextStyle { Size = 24, Weight = 700 };
        var ink = new Ink(SKColors.Gold) { Outline = SKColors.Black, OutlineWidth = 2 };
        var letters = new LetterAtlas(style, ink, 20, density: 1);
        var block = TextBlock.Get("+12.5 K", style);
        using var fromAtlas = SKBitmap.FromImage(Paint(160, 60, c =>
        {
            letters.Add("+12.5 K", 80, 30);
            letters.Draw(c);
        }));
        // The atlas centres its text on the given point, while a block is drawn from its top left
        // corner, hence the halves taken off.
        using var fromText = SKBitmap.FromImage(Paint(160, 60, c => block.Draw(c, 80 - block.Width / 2, 30 - block.Height / 2, ink)));

        // Edges may be smoothed a little differently, so the mean difference over the bytes of
        // both images is limited instead of asking for equal pixels.
        double difference = fromAtlas.Bytes.Zip(fromText.Bytes, (a, b) => Math.Abs(a - b)).Average();
        Assert.InRange(difference, 0, 4);
    }

    [Fact]
    public void Stretches_the_middle_and_keeps_the_border()
    {
        // Twice as fine as the canvas: a border of 4 pixels is 2 wide.
        var picture = RedFrame(density: 2);
        // The frame covers 10 to 90 with a border of 2, so pixel 13 is already blue. Were the
        // border drawn 4 wide, as in the image, 13 and 86 would be red.
        using var bitmap = SKBitmap.FromImage(Paint(100, 50, c => NineSlice.Draw(c, picture, SKRect.Create(10, 10, 80, 30))));

        Assert.Equal(
            [SKColors.Empty, SKColors.Red, SKColors.Blue, SKColors.Blue, SKColors.Red, SKColors.Empty],
            new[] { 9, 10, 13, 86, 89, 90 }.Select(x => bitmap.GetPixel(x, 25)));
    }

    [Fact]
    public void A_frame_at_rest_looks_as_if_it_were_stretched_anew_and_follows_its_size()
    {
        var picture = RedFrame(density: 1);
        using var host = new HeadlessHost(1136, 640);
        // The left edge of 10.4 must land on the whole pixel 10, or the border would blur and the
        // exact colours below would fail.
        var frame = host.Show(new SceneObject("Frame", new Image { Picture = picture }) { Box = { Area = (10.4f, 20, 100, 50) } });
        AssertFrame(10, 110);
        frame.Box.Width = 200;
        AssertFrame(10, 210);

        // Looks at the pixels on both sides of each edge: outside, the first and last of the 4
        // border pixels, and the first of the inside.
        void AssertFrame(int left, int right)
        {
            using var shown = host.Render();
            Assert.Equal(
                [SKColors.Black, SKColors.Red, SKColors.Red, SKColors.Blue, SKColors.Blue, SKColors.Red, SKColors.Red, SKColors.Black],
                new[] { left - 1, left, left + 3, left + 4, right - 5, right - 4, right - 1, right }.Select(x => shown.GetPixel(x, 45)));
        }
    }

    [Fact]
    public void Reads_picture_files()
    {
        using var file = Paint(8, 4, c => c.Clear(SKColors.Green)).Encode(SKEncodedImageFormat.Png, 100);
        var picture = Picture.Decode("leaf", file.ToArray(), density: 2);
        Assert.Equal((4, 2, 8), (picture.Width, picture.Height, picture.Image.Width));
        Assert.Throws<InvalidDataException>(() => Picture.Decode("broken", [1, 2, 3]));
    }

    /// <summary>12 real pixels wide, 4 of them border on each side; blue inside.</summary>
    private static Picture RedFrame(int density) => new("frame", Paint(12, 12, c =>
    {
        // The sizes below are integer divisions, so the density must divide 4: a density of 2
        // gives a picture 6 wide with a border of 2.
        c.Clear(SKColors.Red);
        c.DrawRect(4, 4, 4, 4, new SKPaint { Color = SKColors.Blue });
    }), 12 / density, 12 / density)
    { Border = (4 / density, 4 / density, 4 / density, 4 / density) };

    private static SKImage Paint(int width, int height, Action<SKCanvas> paint)
    {
        // Where nothing is painted the canvas stays transparent, which the tests compare with
        // SKColors.Empty. The snapshot outlives the surface disposed of here.
        using var surface = SKSurface.Create(new SKImageInfo(width, height));
        paint(surface.Canvas);
        return surface.Snapshot();
    }
}
