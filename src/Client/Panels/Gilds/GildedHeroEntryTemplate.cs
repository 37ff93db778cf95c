using Client.Ui;
using Engine.Layout;
using Engine.Scenes;
using Engine.Typography;
using Engine.Widgets;

namespace Client.Panels;

static class GildedHeroEntryTemplate
{
    internal const float PortraitSize = 54, TextWidth = 174;

    private const float Height = 66;

    public static GildedHeroEntryController Build()
    {
        var view = new GildedHeroEntryController
        {
            button = new ButtonView(),
            avatar = new Sprite(),
            heroName = Labels.Body(align: TextAlign.Left),
            gildInfo = Labels.Small(align: TextAlign.Left),
        };
        view.gildInfo.Color = Theme.TextGold;
        var face = new SceneObject("Face", new Row { Spacing = 8, Align = Align.Middle })
        {
            Children =
            {
                new("Portrait")
                {
                    Box = { Size = new(PortraitSize, PortraitSize) },
                    Children =
                    {
                        (view.bgUngilded = new("Plain", Icons.Of("portrait-ground", PortraitSize)) { Box = { Anchors = Anchors.Fill } }),
                        (view.bgGilded = new("Gilded", new Shape { Color = Theme.PanelInner, Radius = Theme.Radius, EdgeColor = Theme.GoldEdge, EdgeWidth = 2, IsHitTarget = false })
                        {
                            Box = { Anchors = Anchors.Fill },
                        }),
                        new("Picture", view.avatar) { Box = { Anchors = Anchors.Fill, Margin = 3 } },
                    },
                },
                new("Texts", new Column())
                {
                    Box = { Width = TextWidth },
                    Children = { new("Name", view.heroName), new("Gilds", view.gildInfo) },
                },
            },
        };
        var row = Buttons.Make("GildedHero", "button-secondary", view.button, face);
        row.Box.Height = Height;
        row.Add(view);
        return view;
    }
}
