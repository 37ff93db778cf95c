/*
 * Builds the mark that a click leaves, a star and three sparks with the clip that moves them. A
 * running number varies the picture, the rotation and the flight of the sparks. These are fixed
 * when the object is built, so a mark that is played again looks the same.
 */
using Engine.Animation;
using Engine.Scenes;

namespace Client.Screen;

/// <summary>A star that bursts at the pointer, and three sparks that fly off.</summary>
static class HitEffectTemplate
{
    private const int Sparks = 3;

    /// <summary>
    /// Counts the marks built so far and is shared by all callers.
    /// </summary>
    private static int _count;

    public static SceneObject Build()
    {
        // Neighbours look different, and their sparks fly elsewhere.
        int kind = _count++;
        var effect = new SceneObject("Hit", new Animator(MakeClips(kind)), new Replay())
        {
            Children = { new("Burst", FieldSigns.Of(kind % 2 == 0 ? "hit-burst-1" : "hit-burst-2", 66, FieldPlaces.HitOrder)) { Rotation = kind * 47 % 360 } },
        };
        for (int i = 0; i < Sparks; i++)
            effect.Children.Add(new("Spark" + i, FieldSigns.Of("spark", 18, FieldPlaces.HitOrder)));
        return effect;
    }

    private static ClipSet MakeClips(int kind)
    {
        var clip = new Clip("hit", 0.4f)
        {
            { "Burst", Channel.Scale, (0, 0.45f), (0.05f, 1.1f), (0.1f, 0.95f), (0.19f, 0.3f) },
            { "Burst", Channel.Alpha, (0, 1), (0.13f, 1), (0.19f, 0) },
        };
        for (int i = 0; i < Sparks; i++)
        {
            string spark = "Spark" + i;
            // The sparks are 120 degrees apart, and each new mark turns them by 0.38 * 120 = 45.6
            // degrees. They fly 46 to 65 far: kind 2 gives 46 + 26 % 20 = 52.
            float angle = MathF.Tau * (i + kind * 0.38f) / Sparks, way = 46 + kind * 13 % 20;
            clip.Add(spark, Channel.X, (0.02f, 0), (0.35f, MathF.Cos(angle) * way));
            // The extra 8 halfway bends the path into a bow.
            clip.Add(spark, Channel.Y, (0.02f, 0), (0.2f, MathF.Sin(angle) * way + 8), (0.35f, MathF.Sin(angle) * way));
            clip.Add(spark, Channel.Scale, (0.02f, 0.4f), (0.12f, 1), (0.35f, 0));
        }
        return [clip];
    }
}
