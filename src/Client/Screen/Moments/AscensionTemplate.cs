/*
 * Builds the scene that AscensionMoment shows while one world gives way to the next: a sheet of
 * light with rays, a ring of hero portraits, and the sum of souls in their middle. Build lays out
 * two canvases, and BuildHero places each portrait and gives it clips of its own. The clips here
 * move nothing across the screen; AscensionMoment adds the flights, with the departures and
 * durations defined here, so both sides stay in step. It also looks up "Heroes" and "Souls" by
 * name.
 */
using System.Numerics;
using Client.Panels;
using Client.Ui;
using Engine.Animation;
using Engine.Layout;
using Engine.Scenes;
using Engine.Widgets;
using Logic.Saves;
using SkiaSharp;

namespace Client.Screen;

/// <summary>The heroes stand in a ring around the souls that they leave.</summary>
static class AscensionTemplate
{
    /// <summary>
    /// Shared by the flight in AscensionMoment and the fading in BuildClips. With ten heroes the
    /// last one leaves at 0.5 + 9 * 0.022 = 0.698 and lands at 1.078, which must stay below
    /// AscensionMoment.Seconds, or the scene ends under it.
    /// </summary>
    internal const float Flight = 0.38f;

    /// <summary>The soul with the sum of all leaves last.</summary>
    internal const float LastDeparture = 0.92f, LastFlight = 0.26f;

    /// <summary>Each hero follows the one before.</summary>
    private const float Apart = 0.022f, Departure = 0.5f;

    private const float PortraitSize = 64, SoulSize = 44;

    /// <summary>
    /// The light lies above the play field and below the counters, the heroes above these and below the popups.
    /// </summary>
    private const int LightOrder = FieldPlaces.DamageOrder + 10, HeroOrder = FieldPlaces.MessageOrder + 1;

    private static readonly SKColor _light = new(0xE6, 0xDB, 0xFF);

    /// <summary>Cards that turn never get so narrow that they would be a ragged line.</summary>
    private const float Edge = 0.15f;

    /// <summary>
    /// The ground is opaque from 0.05 to 0.7 seconds, which is the span in which the land behind
    /// can change unseen. Channels find their objects by the names "Ground" and "Rays" given in
    /// Build.
    /// </summary>
    private static readonly ClipSet _lightClips = new()
    {
        new Clip("shine", AscensionMoment.Seconds)
        {
            { "Ground", Channel.Alpha, (0, 0.8f), (0.05f, 1), (0.7f, 1), (1.15f, 0) },
            { "Rays", Channel.Alpha, (0, 0), (0.12f, 1), (0.7f, 1), (1.1f, 0) },
            { "Rays", Channel.Turn, Curve.Flow(0, 30, AscensionMoment.Seconds) },
            { "Rays", Channel.Scale, (0, 0.4f), (0.3f, 1) },
        },
    };

    /// <summary>
    /// The sum swells at 0.85, shortly after the count is complete at 0.82, then shrinks during its
    /// own flight. It lands at 0.92 + 0.26 = 1.18 and fades over the last fifth of the way.
    /// </summary>
    private static readonly ClipSet _soulClips = new()
    {
        new Clip("count", AscensionMoment.Seconds)
        {
            { "", Channel.Scale, (0.24f, 0), (0.36f, 1.15f), (0.44f, 1), (0.78f, 1), (0.85f, 1.2f), (LastDeparture, 1.1f), (LastDeparture + LastFlight, 0.3f) },
            { "", Channel.Alpha, (LastDeparture + 0.8f * LastFlight, 1), (LastDeparture + LastFlight, 0) },
        },
    };

    /// <summary>When the soul of a hero leaves.</summary>
    public static float GetDeparture(int index) => Departure + index * Apart;

    /// <param name="soul">The sign of the souls that are won.</param>
    public static SceneObject Build(IReadOnlyList<HeroModel> heroes, string soul)
    {
        var plan = FieldPlan.Current;
        // Turns a place measured from the top left corner, with y downwards, into an offset from
        // the centre with y upwards. In a view of 800 by 600 a middle at (300, 200) becomes (-100,
        // 100).
        var middle = new Vector2(plan.Farewell.MidX - plan.View.X / 2, plan.View.Y / 2 - plan.Farewell.MidY);
        // RayFan draws to half the box, so long rays reach 1.5 diagonals of the view and short
        // ones 1.2. That passes the farthest corner wherever in the view the middle lies.
        float reach = 3 * plan.View.Length();
        // AscensionMoment finds this label by its type, so another NumberLabel in the scene could
        // receive the count instead.
        var count = Numbers.Outlined(40);
        return new("Ascension")
        {
            Children =
            {
                new("Light", new Canvas { Order = LightOrder }, new Animator(_lightClips))
                {
                    Children =
                    {
                        new("Ground", new Shape { Color = _light, IsHitTarget = false }) { Box = { Anchors = Anchors.Fill } },
                        new("Rays", new RayFan { Color = SKColors.White.WithAlpha(0x90) }) { Box = { Size = new(reach, reach), Offset = middle } },
                    },
                },
                new("Above", new Canvas { Order = HeroOrder })
                {
                    Children =
                    {
                        new("Heroes")
                        {
                            // The order matters: AscensionMoment delays the flights by the
                            // position among these children, and BuildHero times the turn of the
                            // card by the same index.
                            Box = { Offset = middle },
                            Children = { heroes.Select((hero, index) => BuildHero(hero, soul, index, heroes.Count)) },
                        },
                        // The sum stays readable while souls fly past it.
                        new("Souls", new Animator(_soulClips), new Column { Align = Align.Middle })
                        {
                            Box = { Offset = middle },
                            Children = { new("Sign", Icons.Of(soul, 72)), new("Count", count) { Box = { Size = new(260, 44) } } },
                        },
                    },
                },
            },
        };
    }

    private static SceneObject BuildHero(HeroModel hero, string soul, int index, int count)
    {
        var ring = FieldPlan.Current.Farewell;
        // The first hero stands at the top and the others follow clockwise: four of them get 90,
        // 0, -90 and -180 degrees. Without the cast the division of integers would give 0 for all.
        float angle = MathF.Tau * (0.25f - (float)index / count);
        // Halving width and height puts the heroes on the ellipse that fits into the area; in one
        // of 400 by 200 the first stands at (0, 100).
        var place = new Vector2(MathF.Cos(angle) * ring.Width, MathF.Sin(angle) * ring.Height) / 2;
        return new("Hero", new Animator(BuildClips(index)))
        {
            Box = { Size = new(PortraitSize, PortraitSize), Offset = place },
            Children =
            {
                new("Portrait")
                {
                    // Portrait and soul are separate children, so that one can fade while the
                    // other appears, and the flight moves their common parent.
                    Box = { Anchors = Anchors.Fill },
                    Children =
                    {
                        new("Ground", new Shape { Color = HeroColors.GetPortraitGround(hero.id), Radius = Theme.Radius, IsHitTarget = false })
                        {
                            Box = { Anchors = Anchors.Fill, Margin = 4 },
                        },
                        new("Picture", new Sprite { Picture = Sprites.GetHero(hero, hero.epicLevel > 0, isOrange: false) })
                        {
                            Box = { Anchors = Anchors.Fill, Margin = 5 },
                        },
                        new("Frame", new Sprite { Picture = UiPictures.Frame("portrait-frame") }) { Box = { Anchors = Anchors.Fill } },
                    },
                },
                new("Soul", Icons.Of(soul, SoulSize)),
            },
        };
    }

    /// <summary>The portrait turns like a card, and on its back is the soul.</summary>
    private static ClipSet BuildClips(int index)
    {
        // The turn begins 0.16 before departure, so that the soul has its full width just as it
        // leaves. For index 0 the turn starts at 0.34, the sides change at 0.41, the flight starts
        // at 0.5 and ends at 0.88.
        float start = index * 0.006f, turn = GetDeparture(index) - 0.16f, arrival = GetDeparture(index) + Flight;
        // Both sides meet at turn + 0.07: there the portrait is narrowest and gone, and the soul
        // starts at the same narrow width. Moving one of these keys alone would show a jump or a
        // gap.
        return new()
        {
            new Clip("rise", AscensionMoment.Seconds)
            {
                { "Portrait", Channel.Scale, (start, 0.5f), (start + 0.08f, 1.12f), (start + 0.15f, 1) },
                { "Portrait", Channel.ScaleX, (turn, 1), (turn + 0.07f, Edge) },
                { "Portrait", Channel.Alpha, (turn + 0.06f, 1), (turn + 0.07f, 0) },
                { "Soul", Channel.ScaleX, (turn + 0.07f, Edge), (turn + 0.16f, 1) },
                { "Soul", Channel.Scale, (turn + 0.07f, 1.25f), (turn + 0.2f, 1), (arrival - 0.1f, 1), (arrival, 0.6f) },
                { "Soul", Channel.Alpha, (turn + 0.07f, 0), (turn + 0.08f, 1), (arrival, 1), (arrival + 0.04f, 0) },
            },
        };
    }
}
