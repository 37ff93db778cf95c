using Engine.Animation;
using Logic.Content;

namespace Client.App;

/// <summary>
/// How monsters move: each waits in its own way, and all are alike when they are hit, when they make way for a puff of
/// cloud in the end, and when they come as bosses. These three play on top, so that what hovers goes on hovering.
/// </summary>
public static class MonsterClips
{
    private const float FallSeconds = 0.3f, FallHeight = 270;

    private static readonly Dictionary<string, ClipSet> _sets = new()
    {
        ["stands"] = Make(MonsterIdles.Stand()),
        ["hovers"] = Make(MonsterIdles.Hover()),
        ["swings"] = Make(MonsterIdles.Swing()),
        ["rocks"] = Make(MonsterIdles.Rock()),
    };

    /// <param name="fileName">The file of the monster's picture; assets.json tells how the monster moves.</param>
    public static ClipSet Of(string fileName)
    {
        var asset = Array.Find(StaticData.GetAllData<AssetData>(), asset => asset.fileName == fileName);
        return Find(asset?.motion) ?? _sets["stands"];
    }

    public static ClipSet? Find(string? motion) => _sets.GetValueOrDefault(motion ?? "");

    private static ClipSet Make(Clip idle) => new()
    {
        idle,
        {
            // The monster begins squashed: hits that follow each other quickly keep it down instead of shaking it.
            new Clip("damage", 0.24f, isOnTop: true)
            {
                { "", Channel.ScaleY, (0, 0.9f), (0.03f, 0.85f), (0.08f, 0.87f), (0.16f, 1.05f), (0.24f, 1) },
                { "", Channel.ScaleX, (0, 1.07f), (0.03f, 1.11f), (0.08f, 1.1f), (0.16f, 0.97f), (0.24f, 1) },
                { "", Channel.EyesShut, (0, 1), (0.14f, 0) },
            },
            "idle"
        },
        new Clip("death", 0.3f, isOnTop: true)
        {
            { "", Channel.ScaleY, (0, 0.85f), (0.06f, 1.15f), (0.11f, 0.5f) },
            { "", Channel.ScaleX, (0, 1.12f), (0.06f, 1.05f), (0.11f, 0.5f) },
            { "", Channel.Alpha, (0, 1), (0.08f, 1), (0.11f, 0) },
            { "", Channel.EyesShut, (0, 1) },
        },
        {
            // Bosses are heavy: their shadow grows until they land, and they need a moment to straighten up.
            new Clip("enter", 0.64f, isOnTop: true)
            {
                { "", Channel.Y, Curve.Fall(FallHeight, 0, FallSeconds) },
                { "shadow", Channel.Scale, Curve.Fall(0.25f, 1, FallSeconds) },
                { "", Channel.ScaleY, (FallSeconds, 1), (0.36f, 0.78f), (0.47f, 1.06f), (0.56f, 0.98f), (0.64f, 1) },
                { "", Channel.ScaleX, (FallSeconds, 1), (0.36f, 1.14f), (0.47f, 0.97f), (0.56f, 1.01f), (0.64f, 1) },
            },
            "idle"
        },
    };
}
