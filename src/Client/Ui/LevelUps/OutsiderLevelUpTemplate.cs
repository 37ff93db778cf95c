using Engine.Animation;
using Engine.Layout;
using Engine.Scenes;

namespace Client.Ui;

/// <summary>
/// Shows an outsider's new level over its portrait: a soul flies in, each time by another way, and is swallowed in a flash
/// of light. For several levels all five come at once.
/// </summary>
public static class OutsiderLevelUpTemplate
{
    private const int Souls = 5;
    private const float Flight = 0.35f, Length = 0.9f, SoulSize = 26, RayWidth = 64;

    /// <summary>Where the souls come from, seen from the middle of the portrait.</summary>
    private static readonly (float X, float Y)[] _origins = [(250, 4), (190, 26), (210, -26), (130, 30), (150, -30)];

    private static readonly ClipSet _clips = MakeClips();

    public static OutsiderLevelUpAnimationController Build()
    {
        var flash = new OutsiderLevelUpAnimationController();
        var item = new SceneObject("Growing", flash, new Animator(_clips))
        {
            Box = { Anchors = Anchors.Fill },
            Children = { new("Ray", Icons.Of("outsider-ray", RayWidth)) },
        };
        for (int soul = 0; soul < Souls; soul++)
            item.Children.Add(new("Soul" + soul, Icons.Of("ancient-soul", SoulSize)));
        return flash;
    }

    private static ClipSet MakeClips()
    {
        var clips = new ClipSet();
        for (int soul = 0; soul < Souls; soul++)
            clips.Add(MakeClip("Alt" + (soul + 1), only: soul));
        clips.Add(MakeClip(OutsiderLevelUpAnimationController.MULTI_TRIGGER, only: null));
        return clips;
    }

    private static Clip MakeClip(string name, int? only)
    {
        var clip = new Clip(name, Length)
        {
            { "Ray", Channel.Alpha, (0, 0), (Flight, 0), (Flight + 0.08f, 1), (Length, 0) },
            { "Ray", Channel.Y, (0, -20), (Flight, -20), (Length, 14) },
        };
        for (int soul = 0; soul < Souls; soul++)
        {
            var (x, y) = _origins[soul];
            float start = only == null ? soul * 0.05f : 0, end = start + Flight;
            bool isShown = only == null || only == soul;
            clip.Add("Soul" + soul, Channel.X, (start, x), (end, 0));
            clip.Add("Soul" + soul, Channel.Y, (start, y), (start + Flight / 2, y * 1.5f), (end, 0));
            clip.Add("Soul" + soul, Channel.Scale, (0, 0), (start + 0.01f, isShown ? 1 : 0), (end - 0.05f, isShown ? 1.2f : 0), (end, 0));
        }
        return clip;
    }
}
