/*
 * Lays out the popup of the current offer: title, artwork, description, rewards, buy button and
 * time left. The template creates the controls and the view's Setup fills them from the offer, so
 * Setup is called once the tree stands. Rewards without an icon get no entry in the rows and can
 * be seen only in the artwork.
 */
using System.Globalization;
using Client.Services;
using Client.Ui;
using Engine.Layout;
using Engine.Scenes;
using Engine.Typography;
using Engine.Widgets;
using Logic.Saves;

namespace Client.Panels;

static class OfferPopupTemplate
{
    private const float ArtWidth = 360, ArtHeight = 162;

    private static float Width => PopupSizes.FitWidth(560);

    public static SceneObject Build(OfferModel offer)
    {
        var view = new OfferPopupView
        {
            title = Labels.Display(align: TextAlign.Center),
            valueDescription = Labels.Speech(),
            timer = new OfferTimer { timer = Labels.Body(align: TextAlign.Center) },
        };
        // Replaces the timer's bare time with a whole sentence about when the offer ends.
        view.timer.SetTimeFormatterFunction(OfferTimer.FormatOfferSecondsRemaining);
        var buy = Buttons.Primary("Buy", view.buyButton = new ButtonView());
        (buy.Box.MinWidth, buy.Box.Height) = (180, 50);
        var content = new SceneObject("Offer", view, new Column { Spacing = 14, Align = Align.Middle })
        {
            Children =
            {
                new("Title", view.title) { Box = { Width = Width } },
                BuildArt(offer),
                new("Value", view.valueDescription) { Box = { Width = Width } },
                OfferRewardEntry.Arrange(BuildRewards(offer)),
                buy,
                new("Timer", view.timer, view.timer.timer),
            },
        };
        view.Setup(offer);
        return content;
    }

    private static SceneObject BuildArt(OfferModel offer)
    {
        // Artwork that is already at hand wins; otherwise a picture is drawn from the rewards
        // themselves.
        var art = OfferArtwork.Current ?? OfferPicture.Draw(offer, ArtWidth);
        // The smaller ratio keeps the proportions and fits the art into 360 by 162. Art of 720 by
        // 200 gives min(0.5, 0.81) = 0.5 and so 360 by 100; smaller art is enlarged in the same
        // way.
        float scale = Math.Min(ArtWidth / art.Width, ArtHeight / art.Height);
        return new("Art", new Sprite { Picture = art }) { Box = { Size = new(art.Width * scale, art.Height * scale) } };
    }

    /// <summary>
    /// The same GetIcon decides in OfferPicture which goods already have a row, so the two stay in
    /// step.
    /// </summary>
    private static IEnumerable<SceneObject> BuildRewards(OfferModel offer) =>
        from reward in offer.rewards
        let icon = OfferRewardEntry.GetIcon(reward.Key, reward.Value)
        where icon != null
        select OfferRewardEntry.Build(icon, reward.Value.ToString(CultureInfo.InvariantCulture));
}
