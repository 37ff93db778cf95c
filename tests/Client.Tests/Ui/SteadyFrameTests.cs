/*
 * Fills the stage with buttons, a check box and an open tooltip, and checks that a second of
 * frames in which nothing changes allocates no memory.
 */
using Client.Ui;
using Engine.Layout;
using Engine.Scenes;

namespace Client.Tests.Ui;

public sealed class SteadyFrameTests : ClientTest
{
    [Fact]
    public void Widgets_that_rest_make_no_garbage()
    {
        Show(new InputChecker());
        Host.Show(new SceneObject("Buttons", new Grid { Columns = 5, Spacing = 4 })
        {
            Children =
            {
                Enumerable.Range(0, 40).Select(i => Buttons.LevelUp($"Button {i}", new LevelUpButtonView { entryId = (uint)i + 1 })),
                Buttons.Checkbox("Music", new CheckboxButtonView(), "Music"),
            },
        });
        var anchor = Host.Find("Button 7");
        Host.Show(TooltipTemplate.Build().Object);
        Tooltip.ShowTooltip("Header", "Body", anchor);
        Host.MovePointer(anchor);
        // This second lets work that is done only once finish before the measuring starts;
        // otherwise its garbage would be counted.
        Host.Run(1);

        Assert.Equal(0, Garbage.Of(() => Host.Run(1)));
    }
}
