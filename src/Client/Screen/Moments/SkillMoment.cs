/*
 * Answers the start of a skill with two short lights: a ring at the pressed button and a fan of
 * rays at the monster. Play is called through HUDEvents between start and destruction of the
 * component, picks the colour by the skill's number and builds the objects anew. Show attaches
 * them and removes them once their clips have run. The rays are held back when they would follow
 * too soon, while the ring is shown regardless.
 */
using Client.Ui;
using Engine.Animation;
using Engine.Scenes;
using Engine.Widgets;
using Logic.Gameplay;
using Logic.Machine;
using SkiaSharp;

namespace Client.Screen;

/// <summary>
/// When the player starts a skill, a ring in its colour leaves the button, and rays light up behind the monster.
/// </summary>
public sealed class SkillMoment : Component
{
    private const float Seconds = 0.3f, RingSize = 54, RayLength = 700, MiddleOfMonster = 1.5f;
    private const int RingOrder = FieldPlaces.FloaterOrder;

    /// <summary>More than three flashes a second over so much of the screen can harm sensitive eyes.</summary>
    private const float SecondsBetweenRays = 0.4f;

    private static readonly ClipSet _rays = new()
    {
        new Clip("flash", Seconds)
        {
            { "", Channel.Scale, (0, 0.85f), (Seconds, 1.1f) },
            { "", Channel.Turn, Curve.Flow(0, 9, Seconds) },
            { "", Channel.Alpha, (0, 0.3f), (0.09f, 0.75f), (Seconds, 0) },
        },
    };

    private static readonly ClipSet _ring = new()
    {
        new Clip("leave", Seconds)
        {
            { "", Channel.Scale, (0, 1), (Seconds, 2.6f) },
            { "", Channel.Alpha, (0, 1), (0.12f, 1), (Seconds, 0) },
        },
    };

    /// <summary>The colours behind the skills' icons, from the first skill on.</summary>
    private static readonly SKColor[] _colors =
    [
        new(0x7C, 0x8F, 0xE0), new(0xF2, 0xA6, 0x5E), new(0x7C, 0xC4, 0x8F), new(0xC2, 0x8F, 0x60), new(0xF0, 0x8A, 0x9B),
        new(0xB5, 0x8B, 0xE0), new(0x6F, 0xB5, 0xE8), new(0x7A, 0x5F, 0xB8), new(0x5F, 0xB8, 0xB0),
    ];

    /// <summary>
    /// The earliest moment at which rays may flash again. At 0 the first skill gets them at once.
    /// </summary>
    private double _nextRays;

    protected override void OnStarted() => HUDEvents.SkillStarted += Play;
    protected override void OnDestroyed() => HUDEvents.SkillStarted -= Play;

    private void Play(uint skill, SceneObject button)
    {
        if (Platform.IsMobileDisplay() && !Controllers.settingsController.AreVFXEnabled())
            return;
        // Skills count from 1, so skill 1 takes the first colour and skill 9 the last. Any other
        // number throws, and a new skill needs a colour here.
        var color = _colors[skill - 1];
        // After rays at 10.0 seconds a skill at 10.2 gets its ring alone, and one at 10.4 gets
        // both. Skipped rays do not push the limit further back.
        if (Time.RealNow >= _nextRays)
        {
            _nextRays = Time.RealNow + SecondsBetweenRays;
            Show(new("Rays", new RayFan { Color = color, Order = FieldPlaces.PrimalMarkOrder }, new Animator(_rays))
            {
                Box = { Size = new(2 * RayLength, 2 * RayLength) },
                LocalPosition = new(0, MiddleOfMonster * FieldPlan.Current.MonsterSize, 0),
            });
        }
        var ring = new SceneObject("Ring", new RingWave { Color = color }, new Animator(_ring))
        {
            Box = { Size = new(RingSize, RingSize) },
        };
        Show(new("Ring", new Canvas { Order = RingOrder }) { Children = { ring } });
        // The ring takes the button's place in the world, so this follows Show: before that, the
        // ring's canvas has no parent in the scene from which its place could be worked out.
        ring.Position = button.Position;
    }

    private void Show(SceneObject light)
    {
        Object.Children.Add(light);
        // The delay equals the length of both clips, which end at alpha 0, so nothing visible is
        // cut off.
        Stage.Tasks.After(Seconds, light.Destroy, this);
    }
}
