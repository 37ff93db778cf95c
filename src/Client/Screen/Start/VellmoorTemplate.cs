using Client.Ui;
using Engine.Layout;
using Engine.Scenes;
using Engine.Widgets;

namespace Client.Screen;

/// <summary>The scene of the running game.</summary>
public static class VellmoorTemplate
{
    /// <summary>Above everything.</summary>
    private const int Order = 1000;

    public static SceneObject Build(Func<SceneObject> buildScreen)
    {
        var view = new Vellmoor(buildScreen) { land = new LandPicture(), trouble = new StartTrouble() };
        return new("Vellmoor", view, new ActivityCounter())
        {
            Children =
            {
                (view.blocker = new("Blocker", new Canvas { Order = Order }, new Group(), view.trouble)
                {
                    Children =
                    {
                        new("Sky", new Shape { Color = StartLand.Sky }) { Box = { Anchors = Anchors.Fill } },
                        new("Land", view.land),
                        StartTroubleTemplate.Build(view.trouble),
                    },
                }),
            },
        };
    }
}
