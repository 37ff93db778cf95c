/*
 * Builds the shop popup with six ruby bundles, a head that holds the ruby purchase control, and a
 * strip for the current offer. Build makes the entries first and gives them to the view, then lays
 * the same entries out in rows. The template leaves the bundles without texts or prices; the view
 * fills them in by calling Setup on each entry when it starts.
 */
using Client.Popups;
using Client.Ui;
using Engine.Layout;
using Engine.Scenes;
using Engine.Typography;
using Logic.Machine;

namespace Client.Panels;

static class RubyBundlePopupTemplate
{
    private const float Spacing = 12, EntryHeight = 190, PictureWidth = 70;
    /// <summary>
    /// The bundles are numbered from 1, here for the pictures and in the view for the order
    /// records, so the entries must stay in this order. A change of the count needs a "bundle-"
    /// picture and a record for each number.
    /// </summary>
    private const int Bundles = 6;

    /// <summary>
    /// Six bundles make three rows of two on a mobile display and two rows of three elsewhere.
    /// </summary>
    private static int EntriesInRow => Platform.IsMobileDisplay() ? 2 : 3;
    /// <summary>
    /// Both layouts come to the same full width: two entries of (720 - 12) / 2 = 354 and one gap
    /// make 720, and so do three of 232 with two gaps. A narrower fit shrinks only the mobile
    /// entries.
    /// </summary>
    private static float EntryWidth => Platform.IsMobileDisplay() ? (PopupSizes.FitWidth(720) - Spacing) / 2 : 232;

    public static SceneObject Build()
    {
        var view = new RubyBundlePopupView
        {
            getMoreText = Labels.Title(),
            entries = [.. Enumerable.Range(1, Bundles).Select(BuildEntry)],
            rubyPurchaseUI = RubyPurchaseTemplate.Build(),
        };
        return new("RubyBundles", view, new Column { Spacing = Spacing, Align = Align.Stretch })
        {
            Children =
            {
                new("Head", new Row { Spacing = 16, Align = Align.Middle })
                {
                    Children = { new("Title", view.getMoreText) { Box = { Grow = 1 } }, view.rubyPurchaseUI.Object },
                },
                BuildOffer(view),
                view.entries.Chunk(EntriesInRow).Select(BuildRow),
            },
        };
    }

    /// <summary>
    /// Fills the view's offer fields as well as returning the strip. The strip is built even when
    /// there is no offer, because the view's OnCreated sets whether it is active and needs it to
    /// exist.
    /// </summary>
    private static SceneObject BuildOffer(RubyBundlePopupView view)
    {
        view.offerTimer = new OfferTimer { timer = Labels.Body() };
        return view.offerDisplay = new("Offer", Frames.Inner(), new Row { Padding = new(14, 8), Spacing = 14, Align = Align.Middle })
        {
            Children =
            {
                new("Picture", Icons.Of("present", 40)),
                Buttons.Primary("OfferButton", view.offerButton = new ButtonView()),
                new("Timer", view.offerTimer, view.offerTimer.timer),
            },
        };
    }

    private static SceneObject BuildRow(RubyBundlePurchaseEntryController[] entries) => new("Row", new Row { Spacing = Spacing })
    {
        Children = { entries.Select(entry => entry.Object) },
    };

    private static RubyBundlePurchaseEntryController BuildEntry(int bundle)
    {
        var view = new RubyBundlePurchaseEntryController
        {
            rubyAmountText = Labels.Display(),
            bonusText = Labels.Small(align: TextAlign.Center),
        };
        var ground = Frames.Of("row");
        // The frame is only a backdrop and takes no pointer hits itself.
        ground.IsHitTarget = false;
        var buy = Buttons.Primary("Buy", view.buyButton = new ButtonView());
        (buy.Box.MinWidth, buy.Box.Height) = (130, 42);
        // The new object is not kept in a variable, since BuildRow reaches it through the Object
        // of the returned view.
        new SceneObject("Bundle", view, ground, new Column { Padding = 12, Spacing = 6, Align = Align.Middle })
        {
            // All entries have one size, so the rows line up. The description below is 24
            // narrower, for the padding of 12 on both sides, and grows to push the button to the
            // bottom.
            Box = { Size = new(EntryWidth, EntryHeight) },
            Children =
            {
                new("Amount", new Row { Spacing = 10, Align = Align.Middle })
                {
                    Box = { Height = PictureWidth },
                    Children = { new("Rubies", Icons.Of($"bundle-{bundle}", PictureWidth)), new("Number", view.rubyAmountText) },
                },
                new("Description", view.bonusText) { Box = { Width = EntryWidth - 24, Grow = 1 } },
                buy,
            },
        };
        return view;
    }
}
