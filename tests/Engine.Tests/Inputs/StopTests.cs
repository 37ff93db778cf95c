/*
 * Checks where Stops.FindNext goes from a button in a given direction. Explicit NavLinks come
 * first, also through hidden neighbours, and the positions on the canvas decide when the links
 * lead nowhere. The second test has no links and is about buttons that contain or overlap each
 * other.
 */
using Engine.Hosts;
using Engine.Inputs;
using Engine.Scenes;
using Engine.Widgets;

namespace Engine.Tests.Inputs;

public sealed class StopTests : IDisposable
{
    private readonly HeadlessHost _host = new();

    public void Dispose() => _host.Dispose();

    [Theory]
    [InlineData("", "Linked")]
    [InlineData("Linked", "Behind")]
    [InlineData("Linked Behind", "Right")] // They link to each other: the search must end, and goes by place then.
    [InlineData("Linked Behind Right", null)]
    public void Hidden_neighbours_are_passed_over(string hidden, string? found)
    {
        SceneObject start = Key("Start", 0), linked = Key("Linked", -100), behind = Key("Behind", -200), right = Key("Right", 100);
        // The links run from Start to Linked, to Behind and back to Linked. With Linked hidden the
        // search follows its link on to Behind; with both hidden it falls back to the place and
        // finds Right.
        start.Add(new NavLinks { Right = linked });
        linked.Add(new NavLinks { Right = behind });
        behind.Add(new NavLinks { Right = linked });
        foreach (var key in new[] { start, linked, behind, right })
        {
            _host.Show(key);
            key.Active = !hidden.Split(' ').Contains(key.Name);
        }
        Assert.Equal(found, Stops.FindNext(start, Direction.Right)?.Name);
    }

    [Fact]
    public void What_lies_inside_a_row_is_passed_on_the_way_out_of_it()
    {
        SceneObject row = Key("Row", 0), cross = Key("Cross", 60), beside = Key("Beside", 130), below = Key("Below", 0), above = Key("Above", 0);
        row.Box.Size = new(200, 60);
        row.Children.Add(cross);
        below.Box.Offset = new(0, -60);
        foreach (var key in new[] { row, beside, below })
            _host.Show(key);
        // Cross lies inside the row, from 40 to 80 of its -100 to 100, so going right enters it
        // and going down passes it over.
        Assert.Equal((cross, below), (Stops.FindNext(row, Direction.Right), Stops.FindNext(row, Direction.Down)));
        Assert.Equal((beside, row), (Stops.FindNext(cross, Direction.Right), Stops.FindNext(cross, Direction.Left)));

        // A row that is scrolled away lies behind the tabs.
        above.Box.Offset = new(0, -10);
        // The row's middle is now 10 higher than this key's, but the two overlap, so the row does
        // not count as lying above.
        _host.Show(above);
        Assert.Null(Stops.FindNext(above, Direction.Up));
    }

    private static SceneObject Key(string name, float x) => new(name, new Shape(), new Button()) { Box = { Size = new(40, 40), Offset = new(x, 0) } };
}
