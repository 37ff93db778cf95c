/*
 * Covers what long lists need: hiding the content of entries far from the view, remembering the
 * scroll place, the scroll arrows, and the events that panels listen to. ShowList builds a real
 * list on the stage and hands back its scroll area with the entries, so that tests can scroll and
 * then ask Shown which contents are active. A change of Scrolled shows in the entries only after a
 * step.
 */
using Client.Ui;
using Engine.Layout;
using Engine.Scenes;
using Engine.Widgets;
using Logic.Core;
using Logic.Saves;

namespace Client.Tests.Ui;

public sealed class ListTests : ClientTest
{
    /// <summary>
    /// Three entries fill the view.
    /// </summary>
    private const int Height = 300, EntryHeight = 100;

    [Fact]
    public void A_long_list_shows_only_what_is_near()
    {
        var (area, entries) = ShowList(30);
        Assert.Equal((0, 5), Shown(entries));

        // Wholly 200 out of view is too far; a little less is not.
        area.Scrolled = 300;
        Host.Step();
        Assert.Equal((1, 8), Shown(entries));
        area.Scrolled = 301;
        Host.Step();
        Assert.Equal((1, 8), Shown(entries));
        // The view now reaches from 2000 to 2300. Entry 17 ends at 1800, which is 200 above it,
        // and is off; entry 18 ends at 1900 and stays on.
        area.Scrolled = 2000;
        Host.Step();
        Assert.Equal((18, 25), Shown(entries));
    }

    [Fact]
    public void Lists_remember_their_place_until_the_player_ascends()
    {
        ScrollMemory.Set(ScrollMemory.MERCENAARIES_SCROLL_ID, 0.4f);
        // An id that is not known is ignored: Set doesn't throw, and Get gives 0.
        ScrollMemory.Set(99, 0.4f);
        Assert.Equal(0.4f, ScrollMemory.Get(ScrollMemory.MERCENAARIES_SCROLL_ID));
        Assert.Equal(0, ScrollMemory.Get(ScrollMemory.OUTSIDERS_SCROLL_ID));
        Assert.Equal(0, ScrollMemory.Get(99));
        GameEvents.PlayerAscended(new UserDataModel());
        Assert.Equal(0, ScrollMemory.Get(ScrollMemory.MERCENAARIES_SCROLL_ID));
    }

    [Fact]
    public void A_scroll_arrow_steps_and_then_glides()
    {
        var (area, _) = ShowList(30);
        var arrow = new ScrollbarArrowController { direction = ScrollbarDirection.Down, scrollRect = area, scrollbar = area.Bar };
        // The image is assigned while the arguments are evaluated, so the arrow has it before it
        // reaches the stage.
        var item = Host.Show(new SceneObject("Arrow", arrow, arrow.image = new Image()) { Box = { Anchors = Anchors.TopLeft, Size = new(20, 20) } });
        Host.MovePointer(item);
        Host.Press();
        Host.Run(0.3f);
        // Within 0.3 s only the single step of 20 has been made. The glide covers the rest, some
        // 330 to 430 in the next 0.7 s.
        Assert.Equal(20, area.Scrolled);
        Host.Run(0.7f);
        Assert.InRange(area.Scrolled, 350, 450);
        Host.Release();
        Host.Step();
        // Taken after the release, to show that the glide ends with it.
        float scrolled = area.Scrolled;
        Host.Run(0.5f);
        Assert.Equal(scrolled, area.Scrolled);
    }

    [Fact]
    public void Panels_hear_of_changes_from_the_first_game_on()
    {
        Assert.Null(PanelUpdates.heroes);
        Play(new UserDataModel());
        var heroes = PanelUpdates.heroes;
        Assert.NotNull(heroes);
        Play(new UserDataModel());
        // A second game keeps the same object, so panels that listen to it needn't sign up again.
        Assert.Same(heroes, PanelUpdates.heroes);
    }

    private (ScrollArea Area, EntryContentEnabler[] Entries) ShowList(int count)
    {
        // Made into an array once, because the tree and the caller must hold the same entries; a
        // lazy query would make new ones at each reading.
        EntryContentEnabler[] entries = [.. Enumerable.Range(0, count).Select(_ => new EntryContentEnabler())];
        var culling = new EntryContentEnablerController();
        var area = new ScrollArea();
        var content = new SceneObject("Entries", culling, new Column())
        {
            Children =
            {
                entries.Select(entry => new SceneObject("Entry", entry)
                {
                    Box = { Height = EntryHeight },
                    Children = { (entry.content = new("Content") { Box = { Anchors = Anchors.Fill } }) },
                }),
            },
        };
        var list = ScrollLists.Build("List", area, new ScrollBar(ScrollZero.Start), content);
        list.Box.Size = new(300, Height + 8);
        Host.Show(list);
        // Init takes the height of the area as a plain number, so the list gets its size and goes
        // on the stage first.
        culling.Init(area.Object.Box.Height, 3);
        Host.Step();
        return (area, entries);
    }

    /// <summary>
    /// Gives the ends of the active range, or -1 for both when nothing is active. Gaps in between
    /// go unnoticed.
    /// </summary>
    private static (int First, int Last) Shown(EntryContentEnabler[] entries) =>
        (Array.FindIndex(entries, entry => entry.content!.Active), Array.FindLastIndex(entries, entry => entry.content!.Active));
}
