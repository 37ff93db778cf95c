using System.Numerics;
using Logic.Machine;
using SkiaSharp;

namespace Client.Screen;

/// <summary>
/// Where the fight takes place in a layout, in pixels of the view as it is designed, from its top left corner.
/// </summary>
sealed record FieldPlan
{
    private static readonly FieldPlan _desktop = new()
    {
        View = new(1136, 640),
        Free = new(516, 8, 1062, 632),
        Ground = new(568, 530),
        Feet = new(790, 535),
        Life = new(790, 606),
        NameWidth = 404,
        Coins = new(790, 528),
        Autoclickers = new(618, 498),
        Damage = new(785, 202),
        ZoneMessage = new(790, 173),
        Achievement = new(790, 205),
        Message = new(790, 562),
        Findings = new(610, 150, 1030, 560),
        Farewell = new(632, 245, 948, 489),
        FloaterHeight = 186,
    };

    private static readonly FieldPlan _phone = new()
    {
        View = new(480, 854),
        Free = new(70, 8, 410, 846),
        Ground = new(240, 552),
        GroundSize = 1.6f,
        GroundBelow = 320,
        Feet = new(240, 528),
        Life = new(240, 246),
        NameWidth = 340,
        Coins = new(240, 520),
        Autoclickers = new(112, 490),
        Damage = new(240, 340),
        ZoneMessage = new(240, 590),
        Achievement = new(240, 625),
        Message = new(240, 610),
        Findings = new(90, 400, 390, 520),
        Farewell = new(100, 262, 380, 552),
        FloaterHeight = 315,
        MonsterSize = 0.75f,
        MessageSize = 16,
    };

    public static FieldPlan Current => Platform.IsMobileDisplay() ? _phone : _desktop;

    public Vector2 View { get; private init; }

    /// <summary>The part that panels and skills leave free. Texts that belong to the fight stay inside.</summary>
    public SKRect Free { get; private init; }

    public Vector2 Ground { get; private init; }

    public float GroundSize { get; private init; } = 1;

    /// <summary>How much of the ground is to be seen under its picture.</summary>
    public float GroundBelow { get; private init; }

    /// <summary>Where the monster stands.</summary>
    public Vector2 Feet { get; private init; }

    /// <summary>Middle of the bar with the monster's life.</summary>
    public Vector2 Life { get; private init; }

    /// <summary>So wide the monster's name may be above its life: it keeps clear of the doors and of the tray with Auto Zararids.</summary>
    public float NameWidth { get; private init; }

    public Vector2 Coins { get; private init; }

    /// <summary>Where the autoclickers stand that click the monster.</summary>
    public Vector2 Autoclickers { get; private init; }

    public Vector2 Damage { get; private init; }
    public Vector2 ZoneMessage { get; private init; }

    /// <summary>
    /// Where the message of an achievement covers neither the monster nor its coins. In a window it fits between the zone's
    /// progress and the height of the souls, so that these may grow beneath it.
    /// </summary>
    public Vector2 Achievement { get; private init; }

    public Vector2 Message { get; private init; }

    /// <summary>Where things to find turn up.</summary>
    public SKRect Findings { get; private init; }

    /// <summary>The ring that heroes stand in when their world ends.</summary>
    public SKRect Farewell { get; private init; }

    public float FloaterHeight { get; private init; }
    public float MonsterSize { get; private init; } = 1;

    /// <summary>The size of the letters.</summary>
    public float MessageSize { get; private init; } = 20;
}
