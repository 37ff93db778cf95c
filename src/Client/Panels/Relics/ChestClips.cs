/*
 * Holds the key frames for a relic chest and for its beam of light, as two sets of clips. In each
 * set a one-off clip is paired with the name of the clip that carries on from its last values. The
 * lid ends OpenChest at 64 and "open" holds it at 64; the beam ends PlayBeam at an alpha of 0.25,
 * where "gleam" begins. Change one of these values and its partner must change too, or the picture
 * jumps.
 */
using Engine.Animation;

namespace Client.Panels;

/// <summary>How chests wait, and how they open.</summary>
public static class ChestClips
{
    /// <summary>
    /// The clips below are built with these names, so a caller should use the constants and not the
    /// text.
    /// </summary>
    public const string Idle = "chest_idle", OpenChest = "OpenChest", PlayBeam = "PlayBeam";

    /// <summary>For the parts "Lid", "Back" and "Front".</summary>
    public static ClipSet Chest { get; } = new()
    {
        new Clip(Idle, 2.2f, isLoop: true)
        {
            { "", Channel.Turn, (0, 0), (1.5f, 0), (1.58f, 4), (1.68f, -4), (1.78f, 3), (1.88f, 0) },
            { "Lid", Channel.Y, (0, 0), (1.5f, 0), (1.62f, 4), (1.74f, 0), (1.82f, 2), (1.9f, 0) },
        },
        { new Clip(OpenChest, 0.45f)
            {
                { "", Channel.ScaleY, (0, 1), (0.08f, 0.84f), (0.2f, 1.08f), (0.32f, 1) },
                { "", Channel.ScaleX, (0, 1), (0.08f, 1.1f), (0.2f, 0.96f), (0.32f, 1) },
                { "Lid", Channel.Turn, (0, 0), (0.08f, 0), (0.24f, 74), (0.36f, 60), (0.45f, 64) },
            },
            "open"
        },
        new Clip("open", 1) { { "Lid", Channel.Turn, (0, 64) } },
    };

    /// <summary>Light that shoots up and stays as a gleam.</summary>
    public static ClipSet Beam { get; } = new()
    {
        new Clip("dark", 1) { { "", Channel.Alpha, (0, 0) } },
        { new Clip(PlayBeam, 0.9f)
            {
                { "", Channel.Alpha, (0, 0), (0.15f, 0), (0.25f, 1), (0.6f, 0.9f), (0.9f, 0.25f) },
                { "", Channel.ScaleY, (0, 0.1f), (0.15f, 0.1f), (0.4f, 1.1f), (0.6f, 1) },
            },
            "gleam"
        },
        new Clip("gleam", 2.4f, isLoop: true) { { "", Channel.Alpha, (0, 0.25f), (1.2f, 0.4f), (2.4f, 0.25f) } },
    };
}
