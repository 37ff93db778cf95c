/*
 * Builds the column of skill buttons and gives each SkillButtonController the widgets it switches
 * on and off. Build makes the buttons first and then puts their objects into the bar, which
 * SkillBarController hides as a whole. The order in _skills must agree with
 * SkillButtonController.GetPosition: skill 6 stands fifth here, and GetPosition returns 5 for it.
 */
using Client.Ui;
using Engine.Animation;
using Engine.Layout;
using Engine.Scenes;
using Engine.Widgets;
using SkiaSharp;

namespace Client.Screen;

static class SkillBarTemplate
{
    private const float ButtonSize = 54, Spacing = 6;

    /// <summary>The skills in the order of the keys 1 to 9.</summary>
    private static readonly uint[] _skills = [1, 2, 3, 4, 6, 8, 7, 5, 9];

    private static readonly SKColor _active = Theme.Go, _energized = new(0xFF, 0x8A, 0xF0);

    /// <summary>
    /// The tracks find their target by name, so "Halo" has to match the child that Glow creates.
    /// Both waves get the clip's own 1.6 seconds, which keeps alpha and scale in step.
    /// </summary>
    private static readonly ClipSet _glowClips = new()
    {
        new Clip("glow", 1.6f, isLoop: true)
        {
            { "Halo", Channel.Alpha, Curve.Wave(0.3f, 0.75f, 1.6f) },
            { "Halo", Channel.Scale, Curve.Wave(0.94f, 1.03f, 1.6f) },
        },
    };

    public static SceneObject Build()
    {
        // The spread builds every button at once, so each view already belongs to an object when
        // its Object is read below.
        var view = new SkillBarController { buttons = [.. _skills.Select(BuildButton)] };
        return new("Skills", view, new Stack())
        {
            Children =
            {
                (view.skillBar = new("Buttons", new Column { Spacing = Spacing }) { Children = { view.buttons.Select(button => button.Object) } }),
            },
        };
    }

    internal static SkillButtonController BuildButton(uint skillId)
    {
        var view = new SkillButtonController { skillId = skillId };
        var socket = Frames.Of("skill-frame");
        // Leaves the pointer to the HitArea of the holder, where the controller registers its
        // listeners.
        socket.IsHitTarget = false;
        view.holder = new("Skill " + skillId, view, new HitArea())
        {
            Box = { Size = new(ButtonSize, ButtonSize) },
            Children =
            {
                (view.inactiveFrame = new("Socket", socket) { Box = { Anchors = Anchors.Fill } }),
                (view.activeFrame = Glow("Active", _active)),
                (view.energizedFrame = Glow("Energized", _energized)),
                new("Icon", view.icon = new Sprite()) { Box = { Size = new(SkillButtonController.IconWidth, SkillButtonController.IconWidth) } },
                new("Cooldown", view.cooldownAnimation = new CooldownSweep { Color = Theme.Ink })
                {
                    // The same 46 as the icon, so the sweep covers the picture and leaves the
                    // socket's rim of 4 on each side free.
                    Box = { Size = new(SkillButtonController.IconWidth, SkillButtonController.IconWidth) },
                },
                (view.lockOverlay = new("Dark", new Shape { Color = Theme.PanelInner.WithAlpha(0xC0), Radius = 11, IsHitTarget = false })
                {
                    Box = { Size = new(SkillButtonController.IconWidth, SkillButtonController.IconWidth) },
                }),
                (view.lockIcon = new("Lock", Icons.Of("lock", 22))),
                new("Clock", view.cooldownTimer = Numbers.Outlined()),
                (view.autoclickHolder = new("Autoclicker") { Box = { Anchors = Anchors.MiddleLeft } }),
            },
        };
        return view;
    }

    /// <summary>
    /// Negative margins let both shapes reach beyond the button: around 54 the frame measures 58
    /// and the halo 66. The halo's 6 equal the Spacing between buttons, so a change to one should
    /// consider the other.
    /// </summary>
    private static SceneObject Glow(string name, SKColor color) => new(name, new Animator(_glowClips))
    {
        Box = { Anchors = Anchors.Fill },
        Children =
        {
            new("Halo", new Shape { Color = color, Radius = 20, IsHitTarget = false }) { Box = { Anchors = Anchors.Fill, Margin = -6 } },
            new("Frame", new Shape { Color = color, EdgeColor = SKColors.White, EdgeWidth = 1.5f, Radius = 16, IsHitTarget = false }) { Box = { Anchors = Anchors.Fill, Margin = -2 } },
        },
    };
}
