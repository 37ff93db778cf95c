/*
 * Builds the scene objects for the zone's name, its help button and its two bars, and ties them to
 * one ZoneInfoUIController. Each label, icon and bar is stored in a field of that controller in
 * the same expression that places it in the tree, so the controller can update it later. Both bars
 * lie in one box, and the controller decides which of them is active.
 */
using Client.Ui;
using Engine.Layout;
using Engine.Scenes;
using Engine.Typography;

namespace Client.Screen;

/// <summary>The zone's name above a bar: monsters beaten, or the boss's time.</summary>
static class ZoneInfoTemplate
{
    /// <summary>
    /// The box around the bars takes the larger width, so either bar fits into it without moving
    /// what stands around it.
    /// </summary>
    private const float ProgressWidth = 140, TimerWidth = 200;

    /// <summary>Wide enough for any number of seconds, so that the word behind it stands still.</summary>
    private const float SecondsWidth = 34;

    /// <param name="besideBars">The button of the mode, where it stands there.</param>
    public static SceneObject Build(params SceneObject[] besideBars)
    {
        // The help button is made before the tree, because the badge must be hung on its object
        // first. As a child of the button, the badge also disappears with it.
        var view = new ZoneInfoUIController { helpButton = HelpButtonTemplate.Build() };
        view.helpButton.Object.Children.Add(view.zoneInfoAttention = new("Attention", Frames.Badge())
        {
            Box = { Size = new(16, 16), IsFloating = true, Anchors = Anchors.TopRight, Offset = new(4, 4) },
            Children = { new("Mark", Labels.Small("!", TextAlign.Center)) },
        });
        return new("ZoneInfo", view, new KeepsClear(), new Column { Align = Align.Middle, Spacing = 2 })
        {
            Children =
            {
                new("Title", new Row { Spacing = 4, Align = Align.Middle })
                {
                    Children = { new("Name", view.nameText = Labels.Outlined()), view.helpButton.Object },
                },
                new("Bars")
                {
                    Box = { Size = new(TimerWidth, 22) },
                    Children = { BuildProgress(view), BuildTimer(view), besideBars },
                },
            },
        };
    }

    /// <summary>
    /// The icon's offset is half its size, 13 of 26, so it straddles the left end of the bar. A new
    /// icon size needs a new offset.
    /// </summary>
    private static SceneObject BuildProgress(ZoneInfoUIController view) => new("Progress", view.progressBar = Bars.Gold())
    {
        Box = { Size = new(ProgressWidth, 18) },
        Children =
        {
            new("Monster", view.monsterIcon = Icons.Of("skull", 26)) { Box = { Anchors = Anchors.MiddleLeft, Offset = new(-13, 0) } },
            new("Count", view.progressText = Numbers.Outlined()),
        },
    };

    /// <summary>
    /// The clock straddles its bar in the same way, with an offset of 15 for a size of 30.
    /// </summary>
    private static SceneObject BuildTimer(ZoneInfoUIController view) => new("Timer", view.timerBar = Bars.Time())
    {
        Box = { Size = new(TimerWidth, 20) },
        Children =
        {
            new("Clock", view.timerIcon = Icons.Of("clock", 30)) { Box = { Anchors = Anchors.MiddleLeft, Offset = new(-15, 0) } },
            new("Text", new Row { Spacing = 4, Align = Align.Middle })
            {
                // Right alignment within the fixed width lets the number grow to the left: 9.5 and
                // 29.5 end at the same place, next to the unit.
                Children =
                {
                    new("Seconds", view.timerText = Numbers.Outlined(align: TextAlign.Right)) { Box = { Width = SecondsWidth } },
                    new("Unit", view.timerUnit = Labels.Outlined(size: Theme.BodySize)),
                },
            },
        },
    };
}
