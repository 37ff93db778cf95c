using Client.Ui;
using Engine.Layout;
using Engine.Scenes;

namespace Client.Panels;

public static class HeroFooterTemplate
{
    private const float FlashHeight = 48;

    public static HeroFooterEntryController Build()
    {
        var view = new HeroFooterEntryController { levelUpAnimator = LevelUpTemplate.Build(EntryRows.Width, FlashHeight) };
        new SceneObject("HeroFooter", view, new Row { Spacing = Theme.Grid, Justify = Align.Middle })
        {
            Children =
            {
                Buttons.Secondary("Gilded", view.gildedHeroesButton = new ButtonView()),
                Buttons.Secondary("BuyUpgrades", view.buyAvailableUpgradesButton = new ButtonView()),
                view.levelUpAnimator.Object,
                EntryRows.BuildFreePlaces(),
            },
        };
        return view;
    }
}
