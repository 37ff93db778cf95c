/*
 * Builds the land behind the start screens, and the plain sky that is seen until the land has
 * faded in. Build makes the StartLand component, two monsters and the pictures, and puts the
 * tweens and the group on the same object, so that StartLand can fade everything together. Places
 * and sizes come from the current FieldPlan.
 */
using System.Numerics;
using Client.Ui;
using Engine.Animation;
using Engine.Layout;
using Engine.Scenes;
using Engine.Widgets;

namespace Client.Screen;

static class StartLandTemplate
{
    /// <summary>
    /// 30 / 320 = 0.09375 of the figure's height. As the pivot, it makes the position called feet
    /// fall a little inside the figure's box and not on its edge.
    /// </summary>
    private const float GroundLine = 30f / 320;

    /// <summary>The sky that the land appears on.</summary>
    public static SceneObject BuildSky() => new("Sky", new Canvas { Order = FieldPlaces.BackgroundOrder - 1 })
    {
        Children = { new("Colour", new Shape { Color = StartLand.Sky }) { Box = { Anchors = Anchors.Fill } } },
    };

    /// <param name="background">The background, which has to be fitted to the screen.</param>
    public static SceneObject Build(out Image background)
    {
        var plan = FieldPlan.Current;
        // Each monster stands this far from the middle: in a view 1000 wide that is 320, which
        // puts them at 180 and 820.
        float aside = plan.View.X * 0.32f;
        var view = new StartLand
        {
            tweens = new Tweens(),
            group = new Group(),
            background = new LandPicture { Order = FieldPlaces.BackgroundOrder },
            ground = new LandPicture { Order = FieldPlaces.TileOrder, Below = plan.GroundBelow },
        };
        var left = BuildMonster("Left", FieldPlaces.At(plan.View.X / 2 - aside, plan.Feet.Y + 25), 0.95f * plan.MonsterSize, isMirrored: true, out var first);
        var right = BuildMonster("Right", FieldPlaces.At(plan.View.X / 2 + aside, plan.Feet.Y + 25), 0.95f * plan.MonsterSize, isMirrored: false, out var second);
        // StartLand hands out monster ids in this order, so the left one gets the first id of the
        // zone.
        view.monsters = [first, second];
        background = view.background;
        return new("Land", view, view.tweens, view.group)
        {
            Children =
            {
                new("Background", view.background),
                new("Ground", view.ground) { LocalPosition = FieldPlaces.At(plan.Ground), Scale = plan.GroundSize, Children = { HolidayDecorTemplate.BuildGround() } },
                left,
                right,
            },
        };
    }

    /// <summary>
    /// The Animator belongs on the same object as the figure, because StartLand asks the figure's
    /// object for it when it sets the clips. Only the left monster is mirrored, so the two face
    /// opposite ways.
    /// </summary>
    private static SceneObject BuildMonster(string name, Vector3 feet, float size, bool isMirrored, out FigureView figure) =>
        new(name, figure = new FigureView { Order = FieldPlaces.MonsterOrder, IsMirrored = isMirrored }, new Animator())
        {
            LocalPosition = feet,
            Scale = size,
            Box = { Pivot = new(0.5f, GroundLine) },
        };
}
