using Engine.Animation;

namespace Client.App;

/// <summary>How monsters move: they breathe and blink, flinch at a hit, and make way for a puff of cloud in the end.</summary>
public static class MonsterClips
{
    public static ClipSet Default { get; } = new(CreatureClips.Default)
    {
        {
            // It begins squashed: hits that follow each other quickly keep the monster down instead of shaking it.
            new Clip("damage", 0.24f)
            {
                { "", Channel.ScaleY, (0, 0.9f), (0.03f, 0.85f), (0.08f, 0.87f), (0.16f, 1.05f), (0.24f, 1) },
                { "", Channel.ScaleX, (0, 1.07f), (0.03f, 1.11f), (0.08f, 1.1f), (0.16f, 0.97f), (0.24f, 1) },
                { "", Channel.EyesShut, (0, 1), (0.14f, 0) },
            },
            "idle"
        },
        new Clip("death", 0.3f)
        {
            { "", Channel.ScaleY, (0, 0.85f), (0.06f, 1.15f), (0.11f, 0.5f) },
            { "", Channel.ScaleX, (0, 1.12f), (0.06f, 1.05f), (0.11f, 0.5f) },
            { "", Channel.Alpha, (0, 1), (0.08f, 1), (0.11f, 0) },
            { "", Channel.EyesShut, (0, 1) },
        },
    };
}
