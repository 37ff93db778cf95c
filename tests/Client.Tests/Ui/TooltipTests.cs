/*
 * Checks where the tooltip's window stands, when it shows and which text it carries. The
 * constructor puts a window into the host, and the tests call the static Tooltip and HeroTooltip
 * methods without handing that window over. The usual path is to show an anchor, ask for the
 * tooltip, run a frame with Host.Step and then measure or look at the window. Asserts without a
 * step in between check what has to happen within the call itself.
 */
using Client.Ui;
using Engine.Layout;
using Engine.Scenes;
using Engine.Widgets;
using Logic.Machine;

namespace Client.Tests.Ui;

public sealed class TooltipTests : ClientTest
{
    private readonly SceneObject _window;

    public TooltipTests()
    {
        _window = Host.Show(TooltipTemplate.Build().Object);
        Host.Step();
    }

    /// <summary>Places of an anchor from the left and top of the view, and on which side of it the window then stands.</summary>
    [Theory]
    [InlineData(100, 100, 1)]
    [InlineData(1080, 100, -1)]
    [InlineData(100, 620, 1)]
    public void It_stands_beside_its_anchor_and_inside_the_view(float x, float y, int side)
    {
        var anchor = Host.Show(Anchor(x, y));
        Tooltip.ShowTooltip("Oven mitt", "Mabel hits twice as hard.", anchor);
        Host.Step();
        var (window, target) = (Host.AreaOf(_window), Host.AreaOf(anchor));
        // The gap is measured on the side where the window is expected. An anchor at 100 is 40
        // wide and ends at 140, so the window begins between 144 and 156; one at 1080 wants the
        // window to end between 1064 and 1076.
        Assert.InRange(side > 0 ? window.Left - target.Right : target.Left - window.Right, 4, 16);
        // The anchor at 620 ends at 640, the lower edge of the view, so the window has to move up
        // to fit.
        Assert.InRange(window.Top, 0, 640 - window.Height);
        Assert.NotNull(Host.FindText("Mabel"));
    }

    [Theory]
    [InlineData(DisplayKind.Phone, false, false)]
    [InlineData(DisplayKind.Phone, true, true)]
    [InlineData(DisplayKind.Desktop, false, true)]
    public void On_a_phone_a_tap_hides_it(DisplayKind display, bool isKept, bool staysOpen)
    {
        Machine.Display = display;
        var anchor = Host.Show(Anchor(100, 100));
        if (isKept)
            anchor.Add(new KeepTooltipOpen());
        Tooltip.ShowTooltip("", "Text", anchor);
        Host.Step();
        // The press has to land on the anchor itself, and only the next step lets the tooltip
        // react to it.
        Host.MovePointer(anchor);
        Host.Press();
        Host.Step();
        Assert.Equal(staysOpen, Host.IsVisible(_window));
    }

    [Fact]
    public void Only_its_own_anchor_or_nobody_in_particular_hides_it()
    {
        var (anchor, other) = (Host.Show(Anchor(100, 100)), Host.Show(Anchor(300, 100)));
        HeroTooltip.ShowTooltip("", "Text", anchor);
        HeroTooltip.Hide(other);
        Assert.True(Host.IsVisible(_window));
        // Null hides the tooltip whoever its anchor is, and without a frame in between.
        HeroTooltip.Hide(null);
        Assert.False(Host.IsVisible(_window));

        Tooltip.ShowTooltip("", "Text", anchor);
        // Nobody calls Hide here: the frame has to notice that the anchor is no longer active.
        anchor.Active = false;
        Host.Step();
        Assert.False(Host.IsVisible(_window));
    }

    [Fact]
    public void Texts_that_change_are_followed_while_it_shows()
    {
        int price = 10, asked = 0;
        var anchor = Host.Show(Anchor(100, 100));
        Tooltip.ShowTooltipDynamic(null, () => $"Costs {price} after {++asked}", anchor);
        // The price changes after the call, so "Costs 20" can only appear if the function is asked
        // again.
        price = 20;
        Host.Run(0.3f);
        Assert.NotNull(Host.FindText("Costs 20"));
        Tooltip.Hide(anchor);
        // The counter rises with each call of the function, so an unchanged count proves that a
        // hidden tooltip has stopped asking.
        int before = asked;
        Host.Run(1);
        Assert.Equal(before, asked);
    }

    [Fact]
    public void It_waits_while_the_mouse_is_outside_of_the_list()
    {
        var anchor = Anchor(20, 20);
        Host.Show(new SceneObject("List", new Mask()) { Box = { Anchors = Anchors.TopLeft, Size = new(200, 200) }, Children = { anchor } });
        Tooltip.ShowTooltip("", "Text", anchor);
        // This point lies outside the 200 by 200 mask around the anchor, so the tooltip is held
        // back until the pointer reaches the anchor.
        Host.MovePointer(new SkiaSharp.SKPoint(500, 500));
        Host.Step();
        Assert.False(Host.IsVisible(_window));
        Host.MovePointer(anchor);
        Host.Step();
        Assert.True(Host.IsVisible(_window));
    }

    [Fact]
    public void What_explains_a_part_of_a_row_leaves_the_buttons_of_the_list_free()
    {
        var anchor = Anchor(20, 20);
        var content = new SceneObject("Rows") { Box = { Height = 100 }, Children = { anchor } };
        var list = ScrollLists.Build("List", new ScrollArea(), new ScrollBar(ScrollZero.Start), content);
        list.Box.Size = new(300, 200);
        Host.Show(list);
        Host.MovePointer(anchor);
        Tooltip.ShowTooltip("", "Text", anchor);
        Host.Step();
        // Beside its anchor the window would begin near 70, on top of the list. It has to clear
        // the list's full width of 300.
        Assert.True(Host.AreaOf(_window).Left >= Host.AreaOf(list).Right);
    }

    [Fact]
    public void What_explains_a_row_leaves_the_counters_beside_the_list_in_view()
    {
        // The counters cover 310 to 410 across and 10 to 90 down, just where a window beside the
        // list would stand. It has to go below 90.
        var counters = Host.Show(new SceneObject("Counters", new CountersBesideList()) { Box = { Anchors = Anchors.TopLeft, Margin = new(310, 10, 0, 0), Size = new(100, 80) } });
        var anchor = Anchor(20, 20);
        var list = ScrollLists.Build("List", new ScrollArea(), new ScrollBar(ScrollZero.Start), new SceneObject("Rows") { Box = { Height = 100 }, Children = { anchor } });
        list.Box.Size = new(300, 200);
        Host.Show(list);
        Host.MovePointer(anchor);
        Tooltip.ShowTooltip("", "Text", anchor);
        Host.Step();
        Assert.True(Host.AreaOf(_window).Top >= Host.AreaOf(counters).Bottom);
    }

    private static SceneObject Anchor(float x, float y) => new("Anchor") { Box = { Anchors = Anchors.TopLeft, Margin = new(x, y, 0, 0), Size = new(40, 20) } };

    [Fact]
    public void Colours_for_dark_grounds_can_be_read_on_parchment()
    {
        Host.Show(TooltipTemplate.Build().Object);
        Tooltip.ShowTooltip("", "<color=#00F462>+5</color> <color=#3B2347>dark</color>", null);
        Host.Step();
        string text = Host.Find("Body").Require<Label>().Text;
        Assert.Contains("<color=#3B2347>dark", text);
        Assert.DoesNotContain("#00F462", text);
        // The bright green F4 has to fall to between 40 and 8F while red stays 00; the dark colour
        // keeps its value.
        Assert.Matches("<color=#00[4-8].{3}>", text);
    }
}
