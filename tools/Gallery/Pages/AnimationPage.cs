using Client.App;
using Engine.Animation;
using Engine.Hosts;
using Engine.Layout;
using Engine.Scenes;
using Engine.Widgets;

namespace Gallery.Pages;

static class AnimationPage
{
    private static readonly (string State, float At, string Caption)[] Moments =
    [
        ("idle", 0, "idle\nbreathes, out of step"),
        ("idle", 0.187f, "idle\nblinks now and then"),
        ("damage", 0.3f, "damage\nsquashed, eyes shut"),
        ("death", 0.2f, "death\nstretches, and is gone"),
        ("enter", 0.56f, "enter\na boss lands"),
    ];

    public static SceneObject Build() => Sheet.Page("Animation", "Clips are data. They move the named groups of a drawing, so one set serves many creatures.",
        Sheet.Specimen("How monsters move", "Play(state, from) begins anywhere; a speed of 0 holds the moment.", Creatures()));

    public static void Play(HeadlessHost host)
    {
        foreach (var (index, moment) in Moments.Index())
        {
            var animator = host.Find($"Creature {index}").Require<Animator>();
            animator.Speed = 0;
            animator.Play(moment.State, moment.At);
        }
    }

    private static SceneObject Creatures()
    {
        var row = new SceneObject("Creatures", new Row { Spacing = 12 });
        foreach (var (index, moment) in Moments.Index())
            row.Children.Add(new($"Moment {index}", new Shape { Color = Sheet.Paper, Radius = 10 }, new Column { Padding = 2, Spacing = 12, Justify = Align.Middle, Align = Align.Middle })
            {
                Box = { Grow = 1 },
                Children =
                {
                    new($"Creature {index}", new FigureView { Figure = Pictures.Dragon }, new Animator(MonsterClips.Find("stands")!)) { Box = { Height = 200, Width = 200 } },
                    new("Caption", new Label { Text = moment.Caption, Color = Sheet.Ink, Style = new() { Size = 14, Align = Engine.Typography.TextAlign.Center } }),
                },
            });
        return row;
    }
}
