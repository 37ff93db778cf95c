/*
 * Checks the areas that anchors, margins, columns, rows and grids give to boxes, and that layout
 * is redone no more often than needed. Tests build a small tree, show it in a HeadlessHost and
 * compare areas, mostly as text made by Area. Asking for an area or an open size settles pending
 * layout first, so many changes are checked without a Step. The last large test changes random
 * trees and compares the partial layout with a full one.
 */
using System.Numerics;
using Engine.Hosts;
using Engine.Layout;
using Engine.Scenes;
using Engine.Widgets;
using SkiaSharp;

namespace Engine.Tests.Layout;

public sealed class BoxTests : IDisposable
{
    private readonly HeadlessHost _host = new();

    public void Dispose() => _host.Dispose();

    /// <summary>
    /// NaN leaves a size open, for the anchors, the parent's layout or the content to decide.
    /// </summary>
    private static SceneObject Block(string name, float width = float.NaN, float height = float.NaN) =>
        new(name, new Shape()) { Box = { Width = width, Height = height } };

    /// <summary>
    /// Gives left, top, width and height in pixels from the top left of the view, rounded to a
    /// tenth so that float noise does not break the comparison.
    /// </summary>
    private string Area(SceneObject item)
    {
        var area = _host.AreaOf(item);
        return $"{area.Left:0.#},{area.Top:0.#} {area.Width:0.#}x{area.Height:0.#}";
    }

    /// <summary>
    /// The view is 1136 by 640 and the margins are 8, 4, 16 and 16. Filling leaves 1136 - 24 = 1112
    /// by 620, and the lower right box starts at 1136 - 16 - 100 = 1020. A fixed width between two
    /// held edges is centred in what is left: 8 + (1112 - 100) / 2 = 514.
    /// </summary>
    public static TheoryData<Anchors, float, float, string> Holds => new()
    {
        { Anchors.Center, 100, 50, "518,295 100x50" },
        { Anchors.TopLeft, 100, 50, "8,4 100x50" },
        { Anchors.BottomRight, 100, 50, "1020,574 100x50" },
        { Anchors.Fill, float.NaN, float.NaN, "8,4 1112x620" },
        { Anchors.TopEdge, float.NaN, 50, "8,4 1112x50" },
        { Anchors.Fill, 100, float.NaN, "514,4 100x620" },
    };

    [Theory]
    [MemberData(nameof(Holds))]
    public void Anchors_and_margins_hold_a_box_to_its_parent(Anchors anchors, float width, float height, string area)
    {
        var item = Block("Item", width, height);
        item.Box.Anchors = anchors;
        item.Box.Margin = anchors == Anchors.Center ? 0 : new Edges(8, 4, 16, 16);
        Assert.Equal(area, Area(_host.Show(item)));
    }

    [Fact]
    public void A_column_stretches_grows_and_fits_and_skips_what_is_hidden()
    {
        // Three children show, so Rest gets 300 less 20 for padding, 10 for two gaps, 40 for First
        // and 30 for the buttons, which is 200. The row is as high as its highest button, and
        // Align.End pushes both to the right edge at 190.
        var list = new SceneObject("List", new Column { Padding = 10, Spacing = 5 })
        {
            Box = { Anchors = Anchors.TopLeft, Width = 200, Height = 300 },
            Children =
            {
                Block("First", height: 40),
                Block("Hidden", height: 40),
                new("Rest", new Shape()) { Box = { Grow = 1 } },
                new("Buttons", new Row { Spacing = 10, Justify = Align.End }) { Children = { Block("A", 30, 20), Block("B", 40, 30) } },
            },
        };
        list.Find("Hidden")!.Active = false;
        _host.Show(list);
        Assert.Equal("10,10 180x40", Area(list.Find("First")!));
        Assert.Equal("10,55 180x200", Area(list.Find("Rest")!));
        Assert.Equal("110,260 30x20", Area(list.Find("A")!));
        Assert.Equal("150,260 40x30", Area(list.Find("B")!));

        // The child brings its 40 and one more gap of 5, so Rest starts 45 lower and shrinks to
        // 155.
        list.Find("Hidden")!.Active = true;
        Assert.Equal("10,100 180x155", Area(list.Find("Rest")!));
        // With an open height there is no spare room to share out, and Rest falls to 0 in the sum
        // below.
        list.Box.Height = float.NaN;
        Assert.Equal(10 + 40 + 5 + 40 + 5 + 0 + 5 + 30 + 10, list.Box.Height);
    }

    [Fact]
    public void Layout_runs_only_where_a_size_that_counts_has_changed()
    {
        var label = new Label { Text = "1" };
        var fixedLabel = new Label { Text = "1" };
        var moving = Block("Moving", 10, 10);
        var column = new SceneObject("Column", new Column())
        {
            Children = { new("Fixed", fixedLabel) { Box = { Width = 80, Height = 20 } }, new("Free", label), Block("Below", 50, 20) },
        };
        _host.Show(column);
        _host.Show(moving);
        // Settles the first layout, so that the count taken next covers nothing but the loop.
        _host.Step();
        int before = _host.Stage.Layout.Rebuilds;
        for (int i = 0; i < 30; i++)
        {
            // Both sides of this label are fixed, so no new text can change its size. Moving an
            // object and changing a colour must not cause layout either.
            fixedLabel.Text = $"{i} gold";
            moving.LocalPosition = new Vector3(i, 0, 0);
            fixedLabel.Color = SKColors.Red;
            _host.Step();
        }
        Assert.Equal(before, _host.Stage.Layout.Rebuilds);
        float top = _host.AreaOf(_host.Find("Below")).Top;
        // The free label takes its height from its text, so a second line must push Below down.
        label.Text = "two\nlines";
        Assert.True(_host.AreaOf(_host.Find("Below")).Top > top);
    }

    [Fact]
    public void A_text_in_a_row_gives_way_and_breaks_into_lines()
    {
        var text = new SceneObject("Text", new Label { Text = "A text that is far too long for such a narrow row" }) { Box = { Grow = 1 } };
        var row = new SceneObject("Row", new Row { Spacing = 10, Padding = 5 }) { Box = { Width = 200 }, Children = { Block("Icon", 40, 40), text } };
        _host.Show(row);
        // The padding takes 10, the gap 10 and the icon 40 of the 200, which leaves 140. The text
        // breaks at that width, and its new height in turn decides the height of the row.
        Assert.Equal(140, text.Box.Width, 0.5f);
        Assert.True(text.Box.Height > 60);
        Assert.Equal(text.Box.Height + 10, row.Box.Height, 0.5f);
    }

    [Fact]
    public void A_position_set_before_layout_or_after_a_move_holds()
    {
        var item = Block("Item", 20, 10);
        // Set before the item has a parent or a layout. The first layout must take this position
        // over instead of putting the item back to its anchors.
        item.LocalPosition = new Vector3(30, -40, 0);
        var panel = Block("Panel", 200, 100);
        panel.Box.Pivot = new Vector2(0, 1);
        panel.Children.Add(item);
        _host.Show(panel);
        Assert.Equal(new Vector3(30, -40, 0), item.LocalPosition);
        var other = _host.Show(Block("Other", 60, 60));
        item.SetParent(other);
        item.LocalPosition = new Vector3(0, -12.5f, 0);
        _host.Step();
        Assert.Equal(new Vector3(0, -12.5f, 0), item.LocalPosition);
        // Keeping the world position changes the local one, and the layout in the next Step must
        // not undo that.
        item.SetParent(panel, keepWorld: true);
        var world = item.Position;
        _host.Step();
        Assert.Equal(world.X, item.Position.X, 0.0001f);
        Assert.Equal(world.Y, item.Position.Y, 0.0001f);
    }

    [Fact]
    public void An_area_is_counted_from_the_top_left_of_the_parent()
    {
        var inner = Block("Inner");
        // An area is left, top, width and height, so the inner box lands at 100 + 8 and 50 + 14 on
        // the canvas.
        inner.Box.Area = (8, 14, 30, 20);
        var outer = Block("Outer");
        outer.Box.Area = (100, 50, 400, 300);
        outer.Children.Add(inner);
        _host.Show(outer);
        Assert.Equal("108,64 30x20", Area(inner));
        Assert.Equal((8, 14, 30, 20), inner.Box.Area);
    }

    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    [InlineData(3)]
    [InlineData(4)]
    public void Layout_of_what_changed_gives_the_same_as_layout_of_all(int seed)
    {
        // A fixed seed makes a failure repeatable. An added or removed call to random changes the
        // trees and the turns for each seed.
        var random = new Random(seed);
        var all = new List<SceneObject>();
        var root = Make(0);
        root.Box.Anchors = Anchors.Fill;
        _host.Show(root);
        for (int turn = 0; turn < 150; turn++)
        {
            var item = all[random.Next(all.Count)];
            string change = Change(item);
            _host.Step();
            // These areas must be read before the boxes are invalidated, as they show what the
            // partial layout made of a single change. The tree then goes on changing from turn to
            // turn, so rare combinations build up.
            var quick = all.ConvertAll(Area);
            foreach (var each in all)
                each.Box.Invalidate();
            var whole = all.ConvertAll(Area);
            for (int i = 0; i < all.Count; i++)
                Assert.True(quick[i] == whole[i], $"turn {turn}, {change} of {item.Path}: {all[i].Path} was {quick[i]}, should be {whole[i]}");
        }

        SceneObject Make(int depth)
        {
            var made = new SceneObject($"Item{all.Count}");
            all.Add(made);
            // The root is a column, and below the third level there are just labels, which ends
            // the recursion. Kind 3 gets children but no layout group, so its children are held by
            // their anchors alone.
            int kind = depth > 3 ? 4 : depth == 0 ? 1 : random.Next(6);
            if (kind >= 4)
                made.Add(new Label { Text = Words(), Size = 14 });
            else
            {
                if (kind == 0)
                    made.Add(new Row { Spacing = 4, Padding = 3, Align = (Align)random.Next(4) });
                if (kind == 1)
                    made.Add(new Column { Spacing = 4, Justify = (Align)random.Next(3), Align = (Align)random.Next(4) });
                if (kind == 2)
                    made.Add(new Stack { Padding = 5 });
                for (int i = random.Next(1, 5); i > 0; i--)
                    made.Children.Add(Make(depth + 1));
            }
            if (random.Next(4) == 0)
                made.Box.Grow = 1;
            return made;
        }

        string Words() => string.Join(' ', Enumerable.Repeat("teapot", random.Next(1, 12)));

        string Change(SceneObject item)
        {
            // The returned word goes into the failure message. Where a guard fails, as for the
            // order of the root or the group of a label, the default case takes over, which does
            // nothing to an object without a label.
            switch (random.Next(8))
            {
                case 0:
                    item.Active = !item.Active;
                    return "switch";
                case 1:
                    item.Box.Width = random.Next(2) == 0 ? float.NaN : random.Next(20, 300);
                    return "width";
                case 2:
                    item.Box.Height = random.Next(2) == 0 ? float.NaN : random.Next(20, 100);
                    return "height";
                case 3:
                    item.Box.Margin = random.Next(10);
                    return "margin";
                case 4:
                    item.Box.Anchors = random.Next(2) == 0 ? Anchors.Fill : Anchors.TopLeft;
                    return "anchors";
                case 5 when item.Parent != null:
                    item.SiblingIndex = random.Next(4);
                    return "order";
                case 6 when item.Get<LayoutGroup>() is { } group:
                    group.Enabled = !group.Enabled;
                    return "group";
                default:
                    if (item.Get<Label>() is { } label)
                        label.Text = Words();
                    return "text";
            }
        }
    }

    [Fact]
    public void Grids_wrap_into_equal_cells()
    {
        // Three cells need 3 x 50 + 2 x 10 = 170 of the 180, a fourth would need 230. So Cell3
        // starts the second row at 40 + 4 = 44, and two rows are 84 high.
        var grid = new SceneObject("Grid", new Grid { Cell = new(50, 40), Spacing = 10, RowSpacing = 4 }) { Box = { Anchors = Anchors.TopLeft, Width = 180 } };
        for (int i = 0; i < 5; i++)
            grid.Children.Add(Block($"Cell{i}"));
        _host.Show(grid);
        Assert.Equal("0,44 50x40", Area(grid.Find("Cell3")!));
        Assert.Equal("60,44 50x40", Area(grid.Find("Cell4")!));
        Assert.Equal(84, grid.Box.Height);
    }
}
