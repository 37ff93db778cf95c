/*
 * Labels the three buttons of the rewards hub and leads on to the pending rewards, the code entry
 * or the points shop. The first and the last need a signed-in player and otherwise show a message.
 * Whether the points shop button is visible is worked out again on each update, since the player
 * may sign in or out while the popup is open.
 */
using Client.Popups;
using Client.Ui;
using Engine.Scenes;
using Logic.Machine;
using Logic.Texts;

namespace Client.Services;

/// <summary>The ways to rewards from the maker.</summary>
public sealed class RewardsHubPopupView : Component
{
    /// <summary>
    /// The template fills these three fields before OnStarted uses them.
    /// </summary>
    public ButtonView pendingRewardsButton = null!;
    public ButtonView redeemButton = null!;
    public ButtonView pointsShopButton = null!;

    protected override void OnStarted()
    {
        Popup.FrameOf(this)?.SetTitle(RTexts.rewards_hub);
        pendingRewardsButton.SetText(PTexts.pending_rewards).SetCallback(OnPendingRewardsClicked);
        redeemButton.SetText(RTexts.redeem_code).SetCallback(OnRedeemClicked);
        pointsShopButton.SetText(PTexts.points_shop).SetCallback(OnPointsShopClicked);
    }

    /// <summary>Whoever is signed in sees the button only where there is a points shop.</summary>
    protected override void OnUpdate() => pointsShopButton.Object.Active =
        !Platform.IsIOS() && (!PendingRewardsHandler.HasSession() || AuthHandler.HasPointsShop);

    private static void OnPendingRewardsClicked()
    {
        if (PendingRewardsHandler.HasSession())
            Popup.ShowPendingRewardsPopup();
        else
            AskToLogIn();
    }

    private static void OnRedeemClicked()
    {
        // The button stays visible on iOS and explains itself when clicked, unlike the points shop
        // button, which is hidden there.
        if (Platform.IsIOS())
            Popup.ShowMessage(PTexts.per_apples_instructions_redeeming_codes_has_been_disabled_on_ios);
        else
            Popup.ShowCodeRedemptionPopup();
    }

    private static void OnPointsShopClicked()
    {
        // The points shop button is also visible without a session, so a click has to reckon with
        // a player who isn't logged in.
        if (AuthHandler.IsLoggedIn())
            AuthHandler.OpenPointsShopLink();
        else
            AskToLogIn();
    }

    private static void AskToLogIn() => Popup.ShowMessage(LTexts.log_in_to_your_tallowmere_account_first);
}
