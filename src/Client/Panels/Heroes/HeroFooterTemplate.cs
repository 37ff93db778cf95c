using Client.Ui;
using Engine.Layout;
using Engine.Scenes;
using Engine.Widgets;

namespace Client.Panels;

public static class HeroFooterTemplate
{
    private const float FlashHeight = 48;

    /// <summary>As many as show below the first hero.</summary>
    private const int FreePlaces = 5;

    public static HeroFooterEntryController Build()
    {
        var view = new HeroFooterEntryController { levelUpAnimator = LevelUpTemplate.Build(HeroEntryTemplate.Width, FlashHeight) };
        var buyUpgrades = Buttons.Secondary("BuyUpgrades", view.buyAvailableUpgradesButton = new ButtonView());
        buyUpgrades.Children.Add(view.autoclickerPositioner = new("Autoclicker") { Box = { Anchors = Anchors.MiddleRight, IsFloating = true } });
        new SceneObject("HeroFooter", view, new Row { Spacing = Theme.Grid, Justify = Align.Middle })
        {
            Children =
            {
                Buttons.Secondary("Gilded", view.gildedHeroesButton = new ButtonView()),
                buyUpgrades,
                view.levelUpAnimator.Object,
                BuildFreePlaces(),
            },
        };
        return view;
    }

    /// <summary>Where the next heroes will stand, as long as the list is short. Below its end nobody can scroll to them.</summary>
    private static SceneObject BuildFreePlaces() => new("FreePlaces", new Column { Spacing = HeroesPanelTemplate.RowSpacing })
    {
        Box = { Anchors = Anchors.BottomEdge, Pivot = new(0.5f, 1), IsFloating = true },
        Children = { Enumerable.Range(0, FreePlaces).Select(BuildFreePlace) },
    };

    private static SceneObject BuildFreePlace(int index)
    {
        Image row = Frames.Of("row"), portrait = Frames.Of("portrait-frame");
        row.IsHitTarget = portrait.IsHitTarget = false;
        row.Alpha = portrait.Alpha = 0.4f - index * 0.07f;
        return new("FreePlace", row)
        {
            Box = { Height = HeroEntryTemplate.Height },
            Children = { new("Portrait", portrait) { Box = { Area = HeroEntryTemplate.PortraitArea } } },
        };
    }
}
