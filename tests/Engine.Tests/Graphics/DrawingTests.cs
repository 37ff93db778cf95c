/*
 * Checks how SVG text becomes figures, recoloured drawings and rendered pictures, mostly on one
 * small snail. The colour tests render a drawing and read single pixels through ColorsAt. The
 * picture tests rely on the static Rasters: an image is 1 pixel wide until Rasters.Finish has run,
 * and Rasters.Density decides how fine it becomes, so a test that changes the density must set it
 * back to 1.
 */
using Engine.Graphics;
using SkiaSharp;

namespace Engine.Tests.Graphics;

public sealed class DrawingTests
{
    /// <summary>
    /// The body is shifted 10 to the right, so its shapes lie 10 further right than their numbers
    /// say. The blue shape after the eyes belongs to the body but must be drawn over them, which is
    /// why it becomes a part of its own without a name.
    /// </summary>
    private const string Snail = """
        <svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 100 100">
          <title>Snail</title>
          <ellipse id="shadow" cx="50" cy="90" rx="40" ry="5" fill="#000000"/>
          <g id="body" transform="translate(10 0)">
            <rect x="10" y="20" width="60" height="70" fill="#FF0000"/>
            <g id="eyes" data-pivot="20 30"><rect x="20" y="30" width="10" height="10" fill="#FFFFFF"/></g>
            <g id="eyes-shut" display="none"><rect x="20" y="34" width="10" height="2" fill="#000000"/></g>
            <rect x="20" y="10" width="40" height="15" fill="#0000FF"/>
          </g>
          <g id="arm-left"><rect x="0" y="40" width="20" height="10" fill="#00FF00"/></g>
        </svg>
        """;

    private readonly Drawing _snail = Drawing.Parse("snail", Snail);

    [Fact]
    public void Cuts_a_figure_at_its_named_groups()
    {
        // Areas stay in drawing units while images are twice as fine: the body spans 20 to 80, so
        // its image is 120 pixels wide.
        var parts = _snail.ToFigure(2).Parts;

        Assert.Equal(
            [("shadow", null, true), ("body", null, true), ("eyes", "body", true), ("eyes-shut", "body", false), ("", "body", true), ("arm-left", null, true)],
            parts.Select(p => (p.Name, p.Parent?.Name, p.IsShown)));
        Assert.Equal(new SKRect(20, 20, 80, 90), parts[1].Area);
        Assert.Equal(120, parts[1].Picture!.Image.Width);
        Assert.Equal(new SKRect(30, 34, 40, 36), parts[3].Area);
        Assert.Equal(new SKRect(30, 10, 70, 25), parts[4].Area);
        // The shadow and the body turn about the middle of their lower edge, the shut eyes about
        // their centre and the arm about its lower right corner. The data-pivot of the eyes is
        // taken as written, without the body's shift, and the nameless part shares the body's
        // pivot instead of getting (50, 25) from its own area.
        Assert.Equal(
            [new SKPoint(50, 95), new SKPoint(50, 90), new SKPoint(20, 30), new SKPoint(35, 35), new SKPoint(50, 90), new SKPoint(20, 50)],
            parts.Select(p => p.Pivot));
    }

    [Fact]
    public void Shows_other_groups_and_colours()
    {
        // The colour is given in small letters and the drawing has capitals, so the match must
        // ignore case. Point (35, 35) lies in both pairs of eyes, (35, 38) only in the open ones,
        // so hiding those bares the recoloured body there.
        var other = _snail.With(shown: ["eyes-shut"], hidden: ["eyes"], colors: new Dictionary<string, string> { ["#ff0000"] = "#FFC845" });

        Assert.Equal([new SKColor(0, 0, 0), new SKColor(0xFF, 0xC8, 0x45)], ColorsAt(other, (35, 35), (35, 38)));
        // With returns a changed copy: the snail itself keeps its open eyes and its red.
        Assert.Equal([SKColors.White, SKColors.Red], ColorsAt(_snail, (35, 35), (60, 60)));
        Assert.Throws<KeyNotFoundException>(() => _snail.With(shown: ["hat"]));

        var evening = new SKColor(0x80, 0x60, 0xFF);
        // Dyeing multiplies colours, so white turns into the dye and red keeps just its red share,
        // 0x80. The dark instead paints one flat colour over red and blue alike and spares the
        // gleaming group.
        Assert.Equal([evening, new SKColor(0x80, 0, 0)], ColorsAt(_snail.Dyed(evening), (35, 35), (60, 60)));
        Assert.Equal([SKColors.White, evening, evening], ColorsAt(_snail.InTheDark(evening, gleaming: "eyes"), (35, 35), (60, 60), (50, 15)));
    }

    [Fact]
    public void Holds_another_drawing_smaller_and_turned()
    {
        // The leaf's 40 units shrink to 20 around (50, 60), so it covers 40 to 60 across and 50 to
        // 70 down. Its lower half is empty, hence the red still seen at (45, 60).
        var leaf = Drawing.Parse("leaf", """<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 40 40"><rect width="40" height="20" fill="#00FF00"/></svg>""");
        // A quarter turn brings the upper half to the right.
        Assert.Equal([new SKColor(0, 255, 0), SKColors.Red, SKColors.Red], ColorsAt(_snail.With(leaf, new(50, 60), 20, 90), (55, 60), (45, 60), (50, 75)));
    }

    [Fact]
    public void Draws_turned_scaled_and_faded_shapes_and_refuses_what_it_cannot_draw()
    {
        // Turned and doubled, the path covers 40 to 50 across and 50 to 90 down; without the turn
        // it would cover (80, 55), which must stay empty. Point (29, 20) is 9 from the circle's
        // centre, inside both the filling and the outline, which reaches from 6 to 14.
        var drawing = Draw("""
            <g transform="translate(50 50) rotate(90) scale(2)" opacity="0.5"><path d="M0 0h20v5h-20Z" fill="#FF0000"/></g>
            <circle cx="20" cy="20" r="10" fill="#0000FF" stroke="#00FF00" stroke-width="8" opacity="0.5"/>
            """);
        // Under the faded outline no filling shines through.
        Assert.Equal([new SKColor(255, 0, 0, 128), SKColors.Empty, new SKColor(0, 255, 0, 128)], ColorsAt(drawing, (45, 80), (80, 55), (29, 20)));

        Assert.Contains("<text>", Assert.Throws<NotSupportedException>(() => Draw("<text>Hello</text>").ToImage(100)).Message);

        static Drawing Draw(string shapes) => Drawing.Parse("shapes", $"""<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 100 100">{shapes}</svg>""");
    }

    [Fact]
    public void Is_rendered_when_shown_and_again_when_the_window_grows()
    {
        Rasters.Density = 1;
        var picture = new Picture(_snail, 50);
        Assert.Equal((50, 50, 1), (picture.Width, picture.Height, picture.Image.Width));
        Rasters.Finish();
        Assert.Equal(50, picture.Image.Width);

        // The old image stays in use until Finish replaces it with one of 50 x 1.9 = 95 pixels.
        Rasters.Density = 1.9f;
        Assert.Equal(50, picture.Image.Width);
        Rasters.Finish();
        Assert.Equal(95, picture.Image.Width);
        Rasters.Density = 1;
    }

    [Fact]
    public void Lets_go_of_its_copies_too()
    {
        var picture = new Picture(_snail, 50);
        Assert.Same(picture, picture.Without("hat"));
        // The copies are prepared first so that they hold images of their own. Disposing of the
        // picture they came from must release those too, which shows as a handle of 0.
        Picture[] copies = [picture.At(20).Prepare(), picture.Without("eyes").Prepare()];
        var images = copies.Select(copy => copy.Image).ToArray();
        picture.Dispose();
        Assert.All(images, image => Assert.Equal(0, image.Handle));
    }

    [Fact]
    public void Can_be_shown_and_disposed_of_again_after_its_end()
    {
        var drawn = new Picture(_snail, 50).Prepare();
        var copied = new Picture("copy", _snail.ToImage(50), 50, 50);
        // Each picture is disposed of twice, and its image must have a live handle after each
        // time.
        foreach (var picture in new[] { drawn, copied, drawn, copied })
        {
            picture.Dispose();
            Assert.NotEqual(0, picture.Image.Handle);
        }
        // The first picture still has its drawing and is rendered anew at 50 pixels. The second
        // was made from a finished image, has nothing to render from and stays at 1.
        Rasters.Finish();
        Assert.Equal((50, 1), (drawn.Image.Width, copied.Image.Width));
    }

    private static List<SKColor> ColorsAt(Drawing drawing, params (int X, int Y)[] points)
    {
        // Drawings here have a viewBox of 100 by 100 and are rendered 100 pixels wide, so points
        // are given in drawing units.
        using var bitmap = SKBitmap.FromImage(drawing.ToImage(100));
        return [.. points.Select(p => bitmap.GetPixel(p.X, p.Y))];
    }
}
