using System.Numerics;
using Client.Ui;
using Engine.Animation;
using Engine.Scenes;
using Engine.Widgets;

namespace Client.Screen;

static class StartLandTemplate
{
    private const float GroundLine = 30f / 320;

    public static SceneObject Build()
    {
        var view = new StartLand { tweens = new Tweens(), group = new Group(), background = new LandPicture { Order = FieldPlaces.BackgroundOrder }, ground = new LandPicture { Order = FieldPlaces.TileOrder } };
        var left = BuildMonster("Left", FieldPlaces.At(210, 560), 0.95f, isMirrored: true, out var first);
        var right = BuildMonster("Right", FieldPlaces.At(930, 560), 0.95f, isMirrored: false, out var second);
        view.monsters = [first, second];
        return new("Land", view, view.tweens, view.group)
        {
            Children =
            {
                new("Background", view.background),
                new("Ground", view.ground) { LocalPosition = FieldPlaces.At(568, 530) },
                left,
                right,
            },
        };
    }

    private static SceneObject BuildMonster(string name, Vector3 feet, float size, bool isMirrored, out FigureView figure) =>
        new(name, figure = new FigureView { Order = FieldPlaces.MonsterOrder, IsMirrored = isMirrored }, new Animator())
        {
            LocalPosition = feet,
            Scale = size,
            Box = { Pivot = new(0.5f, GroundLine) },
        };
}
