/*
 * Builds the cloud as one object with four pictures and an animator, whose clips are shared by all
 * clouds and find the pictures by the names Puff1 to Puff4.
 */
using Engine.Animation;
using Engine.Scenes;

namespace Client.Screen;

/// <summary>The cloud that a defeated monster leaves: four pictures, each growing into the next.</summary>
static class PuffTemplate
{
    public const string Burst = "burst";

    private const int Pictures = 4;
    private const float Width = 290, SecondsEach = 0.06f;

    private static readonly ClipSet _clips = new() { MakeClip("rest", showsPictures: false), MakeClip(Burst, showsPictures: true) };

    public static Animator Build()
    {
        var animator = new Animator(_clips);
        var puff = new SceneObject("Puff", animator, new Replay());
        for (int i = 1; i <= Pictures; i++)
            puff.Children.Add(new("Puff" + i, FieldSigns.Of("puff-" + i, Width, FieldPlaces.MonsterOrder)));
        return animator;
    }

    private static Clip MakeClip(string name, bool showsPictures)
    {
        var clip = new Clip(name, 0.3f);
        for (int i = 1; i <= Pictures; i++)
        {
            // Picture 1 shows from 0.05 to 0.11 s and picture 4 from 0.23 to 0.29 s, just inside
            // the 0.3 s clip. More or slower pictures need a longer one.
            float start = 0.05f + (i - 1) * SecondsEach, end = start + SecondsEach;
            // Keys 0.001 s apart make the picture switch rather than fade. Without showsPictures
            // each alpha key is 0.
            clip.Add("Puff" + i, Channel.Alpha, (start - 0.001f, 0), (start, showsPictures ? 1 : 0), (end - 0.001f, showsPictures ? 1 : 0), (end, 0));
            clip.Add("Puff" + i, Channel.Scale, (start, 0.92f), (end, 1.08f));
        }
        return clip;
    }
}
