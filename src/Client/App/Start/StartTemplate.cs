using Client.Ui;
using Engine.Layout;
using Engine.Scenes;
using Engine.Typography;
using Engine.Widgets;

namespace Client.App;

/// <summary>What there is to see until the game is loaded: its name, how far it has come, and what went wrong.</summary>
internal static class StartTemplate
{
    /// <summary>Above the game, which needs a moment to set itself up.</summary>
    private const int Order = 1000;

    public static SceneObject Build(StartSequence view)
    {
        var status = view.statusText = Labels.Sentence(align: TextAlign.Center);
        return new("Start", new Canvas { Order = Order }, view)
        {
            Children =
            {
                new("Ground", new Shape { Color = Theme.Panel }) { Box = { Anchors = Anchors.Fill } },
                new("Logo", new Sprite { Picture = UiPictures.Sign("logo", 460) }) { Box = { Anchors = Anchors.Center, Margin = new Edges(0, 0, 0, 120) } },
                new("State", new Column { Spacing = 16, Align = Align.Middle })
                {
                    Box = { Anchors = Anchors.Center, Margin = new Edges(0, 230, 0, 0), Width = 560 },
                    Children =
                    {
                        new("Progress", view.progressBar = Bars.Gold()) { Box = { Width = 360, Height = 22 } },
                        new("Status", status),
                        Buttons.Primary("Retry", view.retryButton = new ButtonView()),
                    },
                },
            },
        };
    }
}
