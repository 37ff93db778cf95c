using Client.Panels;
using Client.Popups;
using Engine.Hosts;
using Engine.Scenes;
using Engine.Widgets;
using GameScenes;
using Logic.Persistence;

namespace Client.Tests.Panels;

/// <summary>A running game with one of the panels open.</summary>
static class PanelScene
{
    public static GameScene Show(Func<PanelController> panel, Action<UserDataModel> makeUp) => new(makeUp, () => new("Screen")
    {
        Children =
        {
            new("Hud", new Canvas()) { Children = { new("Panel") { Box = { Area = (8, 52, 496, 580) }, Children = { panel().Object } } } },
            PopupRootTemplate.Build(),
        },
    });

    /// <summary>As fast as a hand does it.</summary>
    public static void Drag(this HeadlessHost host, SceneObject item, SceneObject target)
    {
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
