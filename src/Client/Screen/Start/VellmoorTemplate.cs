/*
 * Builds the root of the running game with a cover above everything that shows sky, land and
 * ground while the game loads. Vellmoor fills the cover's pictures, adds what buildScreen makes to
 * this root, and removes the cover when the game has started. The function is only passed on here,
 * not called.
 */
using Client.Ui;
using Engine.Layout;
using Engine.Scenes;
using Engine.Widgets;

namespace Client.Screen;

/// <summary>The scene of the running game.</summary>
public static class VellmoorTemplate
{
    /// <summary>Above everything.</summary>
    private const int Order = 1000;

    public static SceneObject Build(Func<SceneObject> buildScreen)
    {
        var plan = FieldPlan.Current;
        // Turns the plan's position, counted from a corner, into one counted from the middle. In a
        // view of 1000 by 600, ground at (500, 480) gives (0, 180); the box below takes it as (0,
        // -180), since its Y runs the other way.
        var fromMiddle = plan.Ground - plan.View / 2;
        var view = new Vellmoor(buildScreen)
        {
            land = new LandPicture(),
            ground = new LandPicture { Below = plan.GroundBelow },
            trouble = new StartTrouble(),
        };
        return new("Vellmoor", view, new ActivityCounter())
        {
            Children =
            {
                (view.blocker = new("Blocker", new Canvas { Order = Order }, view.trouble)
                {
                    // At the end Vellmoor deactivates these parts, fades a snapshot of them and
                    // destroys the blocker. StartTrouble sits on the blocker and goes with it, so
                    // nothing that must outlast the start belongs here.
                    Children =
                    {
                        new("Sky", new Shape { Color = StartLand.Sky }) { Box = { Anchors = Anchors.Fill } },
                        new("Land", view.land),
                        new("Ground", view.ground)
                        {
                            Box = { Offset = new(fromMiddle.X, -fromMiddle.Y) },
                            Scale = plan.GroundSize,
                            Children = { HolidayDecorTemplate.BuildGround() },
                        },
                        StartTroubleTemplate.Build(view.trouble),
                    },
                }),
            },
        };
    }
}
