/*
 * Builds the footer's row of two buttons, the flash and the free places, and returns the
 * controller that drives them.
 */
using Client.Ui;
using Engine.Layout;
using Engine.Scenes;

namespace Client.Panels;

public static class HeroFooterTemplate
{
    private const float FlashHeight = 48;

    public static HeroFooterEntryController Build()
    {
        // The controller comes first, because the widgets are assigned to its fields while the
        // tree is built. It needs them all when it starts.
        var view = new HeroFooterEntryController { levelUpAnimator = LevelUpTemplate.Build(EntryRows.Width, FlashHeight) };
        var buyUpgrades = Buttons.Secondary("BuyUpgrades", view.buyAvailableUpgradesButton = new ButtonView());
        buyUpgrades.Children.Add(view.autoclickerPositioner = new("Autoclicker") { Box = { Anchors = Anchors.MiddleRight, IsFloating = true } });
        new SceneObject("HeroFooter", view, new Row { Spacing = Theme.Grid, Justify = Align.Middle })
        {
            Children =
            {
                Buttons.Secondary("Gilded", view.gildedHeroesButton = new ButtonView()),
                buyUpgrades,
                view.levelUpAnimator.Object,
                EntryRows.BuildFreePlaces(),
            },
        };
        return view;
    }
}
