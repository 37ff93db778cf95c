namespace Engine.Animation;

/// <summary>How every creature moves that has no clips of its own: it breathes and blinks, flinches, and bursts into a puff.</summary>
public static class CreatureClips
{
    public static ClipSet Default { get; } = new()
    {
        new Clip("idle", 4.2f, isLoop: true, isOutOfStep: true)
        {
            // Two breaths and two blinks a round; the second blink is a quick double one.
            { "body", Channel.ScaleY, (0, 1), (1.05f, 1.035f), (2.1f, 1), (3.15f, 1.035f), (4.2f, 1) },
            { "body", Channel.ScaleX, (0, 1), (1.05f, 0.985f), (2.1f, 1), (3.15f, 0.985f), (4.2f, 1) },
            { "arm-left", Channel.Turn, (0, 0), (1.25f, 4), (2.3f, 0), (3.35f, 4), (4.2f, 0) },
            { "arm-right", Channel.Turn, (0, 0), (1.25f, -4), (2.3f, 0), (3.35f, -4), (4.2f, 0) },
            { "prop", Channel.Turn, (0, -2), (2.1f, 2), (4.2f, -2) },
            { "shadow", Channel.ScaleX, (0, 1), (1.05f, 0.97f), (2.1f, 1), (3.15f, 0.97f), (4.2f, 1) },
            { "", Channel.EyesShut, (0, 0), (1.5f, 1), (1.62f, 0), (3.6f, 1), (3.7f, 0), (3.82f, 1), (3.92f, 0) },
        },
        {
            new Clip("damage", 0.2f)
            {
                { "", Channel.ScaleY, (0, 1), (0.03f, 0.86f), (0.08f, 0.86f), (0.15f, 1.04f), (0.2f, 1) },
                { "", Channel.ScaleX, (0, 1), (0.03f, 1.1f), (0.08f, 1.1f), (0.15f, 0.98f), (0.2f, 1) },
                { "", Channel.EyesShut, (0, 1), (0.12f, 0) },
            },
            "idle"
        },
        new Clip("death", 0.3f)
        {
            { "", Channel.Scale, (0, 1), (0.07f, 1.14f), (0.13f, 0.5f), (0.3f, 0.5f) },
            { "", Channel.Alpha, (0, 1), (0.1f, 1), (0.13f, 0), (0.3f, 0) },
            { "", Channel.EyesShut, (0, 1) },
            { "", Channel.Puff, (0, 0), (0.07f, 0), (0.3f, 1) },
        },
    };
}
