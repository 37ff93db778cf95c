/*
 * Build creates the controller, gives it the functions that make each kind of text, and returns
 * the scene tree with the origins and the holder for idle texts. The functions run later, whenever
 * a text has to be made, and build a new object on each call. Damage, critical and gold texts come
 * from BuildNumber, messages from BuildMessage. The clip sets here are played by name from
 * FlyingTextDispatcher, so clip names and child names have to match on both sides.
 */
using Client.Popups;
using Client.Ui;
using Engine.Animation;
using Engine.Scenes;
using Engine.Typography;
using Engine.Widgets;
using SkiaSharp;

namespace Client.Screen;

/// <summary>The looks of all flying texts, and the places that they start from.</summary>
static class FlyingTextTemplate
{
    /// <summary>Numbers start this far below their origin, at the monster's head, since messages stand at the origin itself.</summary>
    private const float NumberDrop = 78, NumberHeight = 40;

    /// <summary>
    /// BuildNumber derives the outline from these as a seventh of the size, so 27 gives about 3.9
    /// and 38 about 5.4.
    /// </summary>
    private const float DamageSize = 27, CriticalSize = 38, GoldSize = 16;

    /// <summary>Numbers jump out large. In a crowd they make room for the next ones early.</summary>
    private static readonly ClipSet _pop = new()
    {
        new Clip(FlyingTextDispatcher.Alone, 0.8f) { { "", Channel.Scale, (0, 0.6f), (0.07f, 1.15f), (0.16f, 1), (0.4f, 1), (0.8f, 0.8f) } },
        MakeWayClip(),
    };

    /// <summary>
    /// The "Burst" tracks move the child of that name that BuildCritical adds. The clips last 0.8
    /// seconds, as long as the dispatcher's fade, which waits 0.5 and runs 0.3 before the text is
    /// stowed.
    /// </summary>
    private static readonly ClipSet _criticalPop = new()
    {
        new Clip(FlyingTextDispatcher.Alone, 0.8f)
        {
            { "", Channel.Scale, (0, 0.5f), (0.08f, 1.3f), (0.18f, 1), (0.8f, 1) },
            { "Burst", Channel.Scale, (0, 0.3f), (0.08f, 1.1f), (0.3f, 0) },
            { "Burst", Channel.Turn, (0, -20), (0.3f, 25) },
        },
        MakeWayClip(),
    };

    /// <param name="board">
    /// The board whose object holds the messages. It stays where it is when a phone's panel lifts the fight.
    /// </param>
    public static SceneObject Build(MessageBoard board)
    {
        var plan = FieldPlan.Current;
        var texts = new FlyingTextController
        {
            damageTextPrefab = () => BuildNumber("Damage", DamageSize, Theme.TextGold, FieldPlaces.DamageOrder, _pop),
            criticalDamageTextPrefab = BuildCritical,
            flyingGoldPrefab = () => BuildNumber("Gold", GoldSize, Theme.TextGold, FieldPlaces.GoldOrder, null),
            genericMessagePrefab = () => BuildMessage(FieldPlaces.MessageOrder),
            popupMessagePrefab = () => BuildMessage(PopupRootTemplate.Order + 1),
            board = board,
        };
        // The origins and the cache holder are assigned while the tree is being built, so the
        // controller is complete once Build returns. "Idle" is a sibling of "Shown" because idle
        // texts must not hang below the controller's object.
        return new("FlyingTexts")
        {
            Children =
            {
                new("Shown", texts)
                {
                    Children =
                    {
                        (texts.monsterTextOrigin = new("DamageOrigin") { LocalPosition = FieldPlaces.At(plan.Damage) }),
                        (texts.zoneStatusTextOrigin = new("ZoneOrigin") { LocalPosition = FieldPlaces.At(plan.ZoneMessage) }),
                        (texts.primalSoulsTextOrigin = new("SoulsOrigin") { LocalPosition = FieldPlaces.At(plan.Message) }),
                        (texts.upgradesOrigin = new("UpgradesOrigin") { LocalPosition = FieldPlaces.At(plan.Message) }),
                    },
                },
                (texts.cacheHolder = new("Idle")),
            },
        };
    }

    /// <summary>
    /// Played for messages under six characters once seven or more texts of the dispatcher are
    /// active; longer ones keep the "alone" clip. The text is invisible after 0.3 seconds but stays
    /// active until its fade ends at 0.8.
    /// </summary>
    private static Clip MakeWayClip() => new(FlyingTextDispatcher.InCrowd, 0.8f)
    {
        { "", Channel.Scale, (0, 0.85f), (0.04f, 0.95f), (0.3f, 0.6f) },
        { "", Channel.Alpha, (0, 1), (0.03f, 1), (0.06f, 0.35f), (0.3f, 0) },
        { "Burst", Channel.Scale, (0, 0.8f), (0.15f, 0) },
    };

    private static FieldText BuildCritical()
    {
        var text = BuildNumber("Critical", CriticalSize, SKColors.White, FieldPlaces.DamageOrder + 1, _criticalPop);
        // The burst is lowered by the same distance as the number, so that it sits at the number's
        // middle. Its order is one less than the number's.
        text.Object.Children.Add(new("Burst", FieldSigns.Of("hit-burst-3", 96, FieldPlaces.DamageOrder)) { LocalPosition = new(0, -NumberDrop / Camera.PixelsPerUnit, 0) });
        return text;
    }

    private static FieldText BuildNumber(string name, float size, SKColor color, int order, ClipSet? clips)
    {
        var style = Theme.Title with { Size = size, Align = TextAlign.Center };
        float outline = size / 7;
        // Both labels get the same style, color, outline and order. A change to one has to be made
        // to the other, or the look depends on which of them shows the text.
        var text = new FieldText
        {
            number = new NumberLabel(style, new Ink(color) { Outline = Theme.Ink, OutlineWidth = outline }) { Order = order },
            label = new Label { Style = style, Color = color, OutlineColor = Theme.Ink, OutlineWidth = outline, Order = order },
        };
        var item = new SceneObject(name, text, text.number, text.label);
        // Gold stops here: it has no animator and no drop, since the dispatcher's Rise scales it
        // from 1.9 to 1 with a tween and starts it at its place.
        if (clips == null)
            return text;
        item.Add(new Animator(clips));
        item.Box.Height = NumberHeight;
        // A pivot above the box lowers the number without moving the object. With 78 and 40 it is
        // 0.5 + 1.95 = 2.45, which is 98 above the box's foot and so 78 above its middle.
        item.Box.Pivot = new(0.5f, 0.5f + NumberDrop / NumberHeight);
        return text;
    }

    private static FieldText BuildMessage(int order)
    {
        var text = new FieldText { label = Labels.Outlined(size: FieldPlan.Current.MessageSize) };
        text.label.Order = order;
        // MessageBoard looks for this component and then adds the plate's edges to the area that
        // it keeps free around the message.
        var plate = new MessagePlate { Color = Theme.PanelInner.WithAlpha(0xE0), Order = order };
        // The message stands above its place, where neither the pointer nor the monster hides it.
        new SceneObject("Message", text, plate, text.label)
        {
            // The plate's two side edges take 24 pixels of the free width: 400 leaves 376 for the
            // text, and from 464 on the limit of 440 holds.
            Box = { MaxWidth = Math.Min(440, FieldPlan.Current.Free.Width - 2 * MessagePlate.SideEdge), Pivot = new(0.5f, 0) },
        };
        return text;
    }
}
