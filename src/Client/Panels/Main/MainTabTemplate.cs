using System.Numerics;
using Client.Ui;
using Engine.Layout;
using Engine.Scenes;

namespace Client.Panels;

/// <summary>A tab of the main panel, with its sign and the mark of news.</summary>
static class MainTabTemplate
{
    /// <param name="id">The tab's number in this layout. The tab 0 is open first.</param>
    /// <param name="panel">Builds the panel behind the tab.</param>
    public static SceneObject Build(int id, TabButtonType type, string sign, Func<PanelController> panel, Vector2 size, float iconWidth)
    {
        var ground = Frames.Of("tab");
        var tab = new TabButtonController
        {
            id = id,
            tabButtonType = type,
            panel = panel,
            _image = ground,
            _selectedSprite = UiPictures.Frame("tab-active"),
            _unselectedSprite = UiPictures.Frame("tab"),
        };
        var icon = Icons.Of(sign, iconWidth);
        var item = new SceneObject(type.ToString(), ground, tab, new UIEventHandler().AddListener(UIEventType.LeftClick, _ => tab.OnClick()))
        {
            Box = { Anchors = Anchors.TopLeft, Size = size },
            Children =
            {
                new("Sign", icon) { Box = { Anchors = Anchors.TopMiddle, Margin = new Edges(0, 9, 0, 0) } },
                TabAttentionTemplate.Build(type).Object,
            },
        };
        if (type == TabButtonType.ClansTab)
            item.Find("Sign")!.Children.Add(NoInternetTemplate.BuildOver(icon));
        return item;
    }
}
