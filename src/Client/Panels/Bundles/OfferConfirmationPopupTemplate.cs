/*
 * Lists what a purchase has just brought by asking the controllers for their records of recent
 * purchases. Build joins four sequences in a fixed order (counted rewards, gilded heroes, relics,
 * and goods that have only a drawing) and lets OfferRewardEntry.Arrange break them into rows.
 * Nothing is passed in, so the controllers must still hold the records of that purchase when Build
 * runs.
 */
using System.Globalization;
using Client.Ui;
using Engine.Graphics;
using Engine.Layout;
using Engine.Scenes;
using Engine.Widgets;
using Logic.Core;
using Logic.Gameplay;

namespace Client.Panels;

/// <summary>What the offer just bought has brought, by the rules' own notes of it.</summary>
static class OfferConfirmationPopupTemplate
{
    private const float HeroWidth = 64;

    private static float WidthOfTitle => PopupSizes.FitWidth(440);

    public static SceneObject Build() => new("OfferBought", new Column { Spacing = OfferRewardEntry.Spacing, Align = Align.Middle })
    {
        // Only a lower bound: a row of rewards that needs more room can make the popup wider.
        Box = { MinWidth = WidthOfTitle },
        Children = { OfferRewardEntry.Arrange([.. BuildRewards(), .. BuildHeroes(), .. BuildRelics(), .. BuildRest()]) },
    };

    private static IEnumerable<SceneObject> BuildRewards()
    {
        // Each kind follows the same pattern: a count of zero yields no entry at all, so only what
        // was really received is shown.
        if (Controllers.rubiesController.GetNumRubiesRecentlyPurchased() is > 0 and var rubies)
            yield return OfferRewardEntry.Build("rubies-5", $"{rubies}");
        // Souls are shortened before they are shown, while the other counts are written out in
        // full.
        if (Controllers.heroSoulsController.GetNumSoulsRecentlyPurchased() is var souls && souls > 0)
            yield return OfferRewardEntry.Build("hero-soul", NumericFuncs.Shorten(souls));
        if (Controllers.ascensionController.GetNumQuickAscensionsRecentlyPurchased() is > 0 and var ascensions)
            yield return OfferRewardEntry.Build("shop-soulpack1", $"{ascensions}");
        if (Controllers.timelapseController.GetNumTimelapseHoursRecentlyPurchased() is > 0 and var hours)
            yield return OfferRewardEntry.Build("shop-timelapse", hours.ToString(CultureInfo.InvariantCulture));
        // The picture depends on the count: 2 gives "shop-1autoclicker", 3 gives
        // "shop-autoclickers".
        if (Controllers.autoClickController.GetNumRecentlyPurchasedAutoclickers() is > 0 and var autoclickers)
            yield return OfferRewardEntry.Build(OfferRewardEntry.GetAutoclickerIcon(autoclickers), $"{autoclickers}");
        if (Controllers.itemsController.GetMostRecentSalvagePointPurchases() is > 0 and var cores)
            yield return OfferRewardEntry.Build("forge-core", $"{cores}");
    }

    /// <summary>
    /// Each pair holds the hero as its key and the number of gilds as its value, so a hero gilded
    /// twice is one portrait with "x2" rather than two portraits.
    /// </summary>
    private static IEnumerable<SceneObject> BuildHeroes() => Controllers.heroesController.GetLastEpicHeroPurchases().Select(gild =>
        new SceneObject("Hero", Frames.Inner(), new Column { Padding = 10, Spacing = 4, Align = Align.Middle })
        {
            Children =
            {
                new("Portrait", new Sprite { Picture = Sprites.GetHero(gild.Key, isGolden: true, isOrange: false).At(HeroWidth) }),
                new("Count", Labels.Title($"x{gild.Value}")),
            },
        });

    private static IEnumerable<SceneObject> BuildRelics() => Controllers.itemsController.GetMostRecentItemPurchases().Select(uid =>
    {
        // The purchase record holds item uids, but the entry is addressed by slot, so the uid is
        // translated first. The entry's own frame is hidden, which leaves the relic alone in the
        // row.
        var relic = ItemEntryTemplate.Build();
        relic.SetId((uint)Controllers.itemsController.GetSlotFromItem(uid));
        relic.HideFrame();
        return relic.Object;
    });

    /// <summary>What the offer has shown only in its picture.</summary>
    private static IEnumerable<SceneObject> BuildRest() =>
        from good in Controllers.shopPurchaseController.GetGoodsOfLastOffer()
        where good.Value > 0 && OfferRewardEntry.GetIcon(good.Key, good.Value) == null
        let drawing = OfferPicture.Find(good.Key, good.Value)
        where drawing != null
        select OfferRewardEntry.Build(new Picture(drawing, OfferRewardEntry.IconWidth), $"{good.Value}");
}
