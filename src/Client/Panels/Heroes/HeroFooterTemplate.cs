using Client.Screen;
using Client.Ui;
using Engine.Layout;
using Engine.Scenes;

namespace Client.Panels;

public static class HeroFooterTemplate
{
    private const float Width = 436, Height = 48;

    public static HeroFooterEntryController Build()
    {
        var view = new HeroFooterEntryController { levelUpAnimator = LevelUpTemplate.Build(Width, Height) };
        new SceneObject("HeroFooter", view, new Row { Spacing = Theme.Grid, Justify = Align.Middle })
        {
            Box = { MinHeight = Height },
            Children =
            {
                Buttons.Secondary("Gilded", view.gildedHeroesButton = new ButtonView()),
                Buttons.Secondary("BuyUpgrades", view.buyAvailableUpgradesButton = new ButtonView()),
                view.levelUpAnimator.Object,
            },
        };
        return view;
    }
}
