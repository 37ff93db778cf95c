using Client.Ui;
using Engine.Animation;
using Engine.Scenes;

namespace Client.Screen;

/// <summary>The name of the game. Somebody looks out from behind it now and then.</summary>
static class LogoTemplate
{
    private const float Density = 2;

    private static readonly ClipSet _clips = new()
    {
        {
            new Clip("rise", 1.2f)
            {
                // It ducks first: at its full height it would hang out below the word.
                { "creature", Channel.ScaleY, (0, 0.5f), (0.5f, 0.5f), (0.85f, 1.05f), (1.05f, 0.98f), (1.2f, 1) },
                { "eyes", Channel.ScaleY, (0, 0.34f), (0.6f, 0.34f), (0.75f, 1) },
            },
            "look"
        },
        new Clip("look", 6, isLoop: true)
        {
            { "creature", Channel.Y, (0, 0), (1.5f, 4), (3, 0), (4.5f, 4), (6, 0) },
            { "eyes", Channel.ScaleY, (0, 1), (2.4f, 1), (2.48f, 0.34f), (2.58f, 1), (4.9f, 1), (4.98f, 0.34f), (5.06f, 1), (5.14f, 0.34f), (5.24f, 1) },
        },
    };

    public static SceneObject Build(float width)
    {
        var drawing = UiPictures.Load("logo");
        return new("Logo", new FigureView { Figure = drawing.ToFigure(Density * width / drawing.Width) }, new Animator(_clips))
        {
            Box = { Width = width, Height = width * drawing.Height / drawing.Width },
        };
    }
}
