/*
 * Lays a level-up animation over each of four rows, then Play starts them all together, so that
 * their strengths can be compared.
 */
using Client.Ui;
using Engine.Hosts;
using Engine.Layout;
using Engine.Scenes;

namespace Gallery.Pages;

/// <summary>The flashes of bought levels, each on a row.</summary>
static class LevelUpPage
{
    private static readonly string[] _rows = ["One level", "Ten levels", "Twenty-five levels", "A hundred levels"];

    public static SceneObject Build() => new("Rows", Frames.Panel(), new Column { Padding = 24, Spacing = 8 })
    {
        Children =
        {
            _rows.Select(name => new SceneObject(name, Frames.Of("row"))
            {
                Box = { Width = 436, Height = 80 },
                Children = { new("Name", Labels.Body(name)), LevelUpTemplate.Build(436, 80).Object },
            }),
        },
    };

    public static void Play(HeadlessHost host)
    {
        // Inactive ones are included, as a flash may be hidden until it plays. The first gets 1,
        // the last 4, which relies on them being found in the order of the rows.
        var flashes = host.Stage.FindAll<LevelUpAnimationController>(withInactive: true);
        for (int i = 0; i < flashes.Count; i++)
            flashes[i].Play((uint)i + 1);
        host.Step();
    }
}
