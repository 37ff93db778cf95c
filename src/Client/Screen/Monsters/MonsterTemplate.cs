/*
 * Assembles the scene objects of the monster and links their components. Build hands BuildMonster
 * and HitEffectTemplate.Build to the avatar controller as methods, not as finished objects, and
 * stores the resting place, the glow and the holder in it while listing them as children. The
 * glow's clips move its parts by the names Rays and Glow.
 */
using System.Numerics;
using Client.Ui;
using Engine.Animation;
using Engine.Scenes;
using Engine.Widgets;

namespace Client.Screen;

/// <summary>A monster with all that happens around it: the area to click, the marks of the clicks, the glow of primal bosses.</summary>
static class MonsterTemplate
{
    /// <summary>Monsters are drawn on 320 by 320 pixels and stand on this line, counted from the bottom.</summary>
    private const float GroundLine = 30f / 320;

    /// <param name="autoclickers">Where the monster's autoclickers stand.</param>
    public static SceneObject Build(Vector3 feet, float size, SceneObject autoclickers)
    {
        var avatar = new MonsterAvatarController { monsterAvatarPrefab = BuildMonster, clickEffectPrefab = HitEffectTemplate.Build };
        var hits = new MonsterHitController { autoclickHolder = autoclickers };
        return new("Monster", avatar)
        {
            LocalPosition = feet,
            Scale = size,
            Children =
            {
                (avatar.restingPosition = new("Feet")),
                (avatar.primalAnimation = BuildPrimalGlow()),
                (avatar.monsterAvatarHolder = new("Monsters")),
                new("HitArea", hits, new HitArea { Order = FieldPlaces.MonsterOrder }, new IgnoreControllerNavigation())
                {
                    // With the pivot at 0.08 of the height, the area reaches 25.6 below the feet
                    // and 294.4 above them, and 165 to either side, before size scales it.
                    Box = { Width = 330, Height = 320, Pivot = new(0.5f, 0.08f) },
                },
            },
        };
    }

    private static MonsterAvatarView BuildMonster()
    {
        // MonsterAvatarView requires a FigureView and an Animator on its own object when it is
        // created, so both are added beside it below. The puff becomes a child and so goes where
        // the monster goes.
        var view = new MonsterAvatarView { puff = PuffTemplate.Build() };
        view.puff.Object.LocalPosition = new(0, 1.15f, 0);
        new SceneObject("Monster", view, new FigureView { Order = FieldPlaces.MonsterOrder }, new Animator())
        {
            // 30 / 320 is 0.09375, so the drawn feet, not the lower edge of the picture, rest on
            // the object's position.
            Box = { Pivot = new(0.5f, GroundLine) },
            Children = { view.puff.Object },
        };
        return view;
    }

    /// <summary>The glow bursts open when the boss arrives, then turns slowly behind it.</summary>
    private static SceneObject BuildPrimalGlow()
    {
        const float Width = 400;
        var mark = UiPictures.Load("primal-mark");
        // The rays end "enter" at 0 degrees, where "turn" begins, and a loop ends at 360, which
        // looks like 0, so neither passage jumps. They turn 15 degrees a second, while the glow
        // swells to 1.04 and back every 6 seconds, four times a loop.
        var clips = new ClipSet
        {
            {
                new Clip("enter", 0.5f)
                {
                    { "", Channel.Scale, (0, 0), (0.15f, 0.1f), (0.38f, 1.12f), (0.5f, 1) },
                    { "Rays", Channel.Turn, (0, -40), (0.5f, 0) },
                },
                "turn"
            },
            new Clip("turn", 24, isLoop: true)
            {
                { "Rays", Channel.Turn, (0, 0), (24, 360) },
                { "Glow", Channel.Scale, (0, 1), (3, 1.04f), (6, 1), (9, 1.04f), (12, 1), (15, 1.04f), (18, 1), (21, 1.04f), (24, 1) },
            },
            new Clip("leave", 0.3f) { { "", Channel.Scale, (0, 1), (0.08f, 1.1f), (0.3f, 0) }, { "Rays", Channel.Turn, (0, 0), (0.3f, 60) } },
        };
        // The glow starts inactive. Both sprites show the same mark with the other's part hidden,
        // so that the rays can turn while the glow only swells.
        return new("PrimalGlow", new Animator(clips), new Replay())
        {
            LocalPosition = new(0, 1.25f, 0),
            Active = false,
            Children =
            {
                new("Rays", new Sprite { Picture = new(mark.With(hidden: ["glow"]), Width), Order = FieldPlaces.PrimalMarkOrder }),
                new("Glow", new Sprite { Picture = new(mark.With(hidden: ["rays"]), Width), Order = FieldPlaces.PrimalMarkOrder }),
            },
        };
    }
}
