/*
 * Builds the popup that lists the heroes with their gilds above a line for hero souls, restored
 * gilds and the purchase. The hero list is left empty: the view fills it in OnStarted by calling
 * the entry builder it gets here. On a phone the content is wrapped in a panel of its own, and the
 * purchase button is left out.
 */
using Client.Ui;
using Engine.Layout;
using Engine.Scenes;
using Engine.Widgets;
using Logic.Machine;

namespace Client.Panels;

static class GildedHeroesPopupTemplate
{
    private const float ListHeight = 380, EntriesApart = 6;

    /// <summary>
    /// GildedHeroesPopupView takes this many of the last entries as the lowest of each column. That
    /// holds for an unfinished row too: of 10 entries in 3 columns, the last three are 8, 9 and 10,
    /// at the foot of columns 2, 3 and 1.
    /// </summary>
    internal static int Columns => Platform.IsMobileDisplay() ? 1 : 3;

    private static float Width => PopupSizes.FitWidth(840);

    public static SceneObject Build() => Platform.IsMobileDisplay()
        ? new("Page", Frames.Panel(), new Stack { Padding = new Edges(0, 40, 0, 14) }) { Children = { BuildContent() } }
        : BuildContent();

    private static SceneObject BuildContent()
    {
        bool isPhone = Platform.IsMobileDisplay();
        var heroSouls = Labels.Body();
        var view = new GildedHeroesPopupView
        {
            header = Labels.Speech(),
            heroSoulsText = [heroSouls],
            purchasedGildsText = Labels.Small(),
            purchasedGildsCount = Labels.Body(),
            gildedHeroesEntryPrefab = GildedHeroEntryTemplate.Build,
            heroesHolder = new("Heroes", new Grid { Columns = Columns, Spacing = EntriesApart, Padding = new Edges(0, 2) }),
        };
        // The list takes the free height on a phone and a fixed 380 on the desktop.
        var list = ScrollLists.Build("GildedHeroList", new ScrollArea(), new ScrollBar(ScrollZero.Start), view.heroesHolder);
        if (isPhone)
            list.Box.Grow = 1;
        else
            list.Box.Height = ListHeight;
        return new("GildedHeroes", view, new Column { Spacing = 12 })
        {
            Box = { Width = Width },
            Children =
            {
                new("Header", view.header),
                list,
                new("Purse", new Row { Spacing = 16, Align = Align.Middle })
                {
                    // On a phone the last item adds nothing, so purchaseButton and
                    // purchaseButtonCost stay null in the view.
                    Children =
                    {
                        new("HeroSouls", new Row { Spacing = 6, Align = Align.Middle })
                        {
                            Children = { new("Sign", Icons.Of("hero-soul", 30)), new("Amount", heroSouls) },
                        },
                        new("Restored", new Row { Spacing = 6, Align = Align.Middle })
                        {
                            Box = { Grow = 1 },
                            Children = { new("Text", view.purchasedGildsText), new("Count", view.purchasedGildsCount) },
                        },
                        isPhone ? [] : [Buttons.Priced("BuyGilds", view.purchaseButton = new ButtonView(), view.purchaseButtonCost = Labels.Body(), "ruby")],
                    },
                },
            },
        };
    }
}
