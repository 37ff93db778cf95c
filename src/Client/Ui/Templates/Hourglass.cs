using Engine.Animation;
using Engine.Scenes;

namespace Client.Ui;

/// <summary>Turns over and over while something takes its time.</summary>
public static class Hourglass
{
    private static readonly ClipSet _turning = new()
    {
        new Clip("turn", 1.7f, isLoop: true) { { "", Channel.Turn, (0, 0), (0.9f, -180), (1.7f, -180) } },
    };

    public static SceneObject Build(float size = 44) => new("Hourglass", Icons.Of("hourglass", size), new Animator(_turning));
}
