/*
 * Sets up the small scene the panel tests share and adds a drag gesture to the headless host. The
 * caller provides the panel and the changes to the save, and disposes the GameScene it gets.
 */
using Client.Panels;
using Client.Popups;
using Client.Ui;
using Engine.Hosts;
using Engine.Layout;
using Engine.Scenes;
using Engine.Widgets;
using GameScenes;
using Logic.Saves;

namespace Client.Tests.Panels;

/// <summary>A running game that shows one panel, with room for popups.</summary>
static class PanelScene
{
    /// <summary>
    /// The panel comes as a function, so it is built when the screen is, not when Open is called.
    /// </summary>
    public static GameScene Open(Func<PanelController> panel, Action<UserDataModel> makeUp) => new(makeUp, () => new("Screen")
    {
        Children =
        {
            new("Hud", new Canvas(), new InputChecker())
            {
                Children = { new("Panel") { Box = { Anchors = Anchors.TopLeft, Size = new(496, 580) }, Children = { panel().Object } } },
            },
            PopupRootTemplate.Build(),
        },
    });

    /// <summary>As fast as a hand does it.</summary>
    public static void Drag(this HeadlessHost host, SceneObject item, SceneObject target)
    {
        // Time passes between the moves, so that press, drag and drop fall into different frames.
        host.MovePointer(item);
        host.Run(0.1f);
        host.Press();
        host.Run(0.1f);
        host.MovePointer(target);
        host.Run(0.1f);
        host.Release();
        host.Run(0.1f);
    }
}
