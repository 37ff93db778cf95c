/*
 * Shares out the few bubble places among the offers that are available now. OnUpdate calls
 * PositionBubbleIcons in each frame that may draw: it collects the available offers as bits, parks
 * the buttons offscreen and then fills the places from the top. An offer that finds no place stays
 * parked.
 */
using Client.Popups;
using Client.Ui;
using Engine.Scenes;
using Logic.Economy;
using Logic.Gameplay;

namespace Client.Screen;

/// <summary>The column of offers. There are fewer places than offers, so the more important ones come first.</summary>
public sealed partial class MobileHUDController
{
    /// <summary>
    /// Each offer is one bit, and the lower bit wins a contested place, so these values also set
    /// the order of importance.
    /// </summary>
    private const int MAIN_ADS_BUBBLE = 1, EVENT_ADS_BUBBLE = 2, BUNDLES_BUBBLE = 4, OFFERWALL_BUBBLE = 8;

    /// <summary>The offers that each place takes, from the top.</summary>
    private readonly int[] _bubbleDisplayFlags = [MAIN_ADS_BUBBLE | EVENT_ADS_BUBBLE | OFFERWALL_BUBBLE, BUNDLES_BUBBLE | OFFERWALL_BUBBLE];

    public ButtonView mainScreenAdsButton = null!;
    public ButtonView eventAdsButton = null!;
    /// <summary>This button sees to its own presses.</summary>
    public ButtonView offerwallButton = null!;
    public ButtonView? bundleButton;

    /// <summary>Where offers wait that have no place.</summary>
    public SceneObject offscreenBubblePosition = null!;
    public SceneObject[] bubblePositions = [];

    private void SetUpBubbles()
    {
        mainScreenAdsButton.SetCallback(() => Popup.ShowMainScreenRubyAdPrompt());
        eventAdsButton.SetCallback(() => Popup.ShowEventRubyAdPrompt());
        bundleButton?.SetCallback(() => Popup.ShowOfferPopup(fromUserClick: true));
    }

    private void PositionBubbleIcons()
    {
        int waiting = FindAvailableBubbles();
        bundleButton?.Object.Active = UIFuncs.IsOfferButtonVisible();
        // Parking comes first, so that a button whose offer has ended or lost its place does not
        // stay in the column.
        foreach (int bubble in (ReadOnlySpan<int>)[MAIN_ADS_BUBBLE, EVENT_ADS_BUBBLE, BUNDLES_BUBBLE, OFFERWALL_BUBBLE])
            Move(bubble, offscreenBubblePosition);
        for (int i = 0; i < Math.Min(bubblePositions.Length, _bubbleDisplayFlags.Length); i++)
        {
            // If the main ads, the bundle and the offerwall wait, waiting is 1 + 4 + 8 = 13. The
            // first place takes 11, so 9 fits and the lowest bit, 1, wins. 12 remains; the second
            // place takes 12, and 4 wins. The offerwall stays offscreen. If nothing fits, first is
            // 0 and Move does nothing.
            int fitting = waiting & _bubbleDisplayFlags[i];
            int first = fitting & -fitting;
            waiting &= ~first;
            Move(first, bubblePositions[i]);
        }
    }

    private static int FindAvailableBubbles()
    {
        var ads = Controllers.adController;
        return (ads.CanShowEventAdType(AdRewardType.MainScreenRubies) ? MAIN_ADS_BUBBLE : 0)
            | (ads.CanShowEventAdType(AdRewardType.EventRubies) ? EVENT_ADS_BUBBLE : 0)
            | (ads.CanShowOfferwallOnHUD() ? OFFERWALL_BUBBLE : 0)
            | (UIFuncs.IsOfferButtonVisible() ? BUNDLES_BUBBLE : 0);
    }

    /// <param name="bubble">0 for none.</param>
    private void Move(int bubble, SceneObject place)
    {
        var button = bubble switch
        {
            MAIN_ADS_BUBBLE => mainScreenAdsButton,
            EVENT_ADS_BUBBLE => eventAdsButton,
            BUNDLES_BUBBLE => bundleButton,
            OFFERWALL_BUBBLE => offerwallButton,
            _ => null,
        };
        if (button != null && button.Object.Position != place.Position)
            button.Object.Position = place.Position;
    }
}
