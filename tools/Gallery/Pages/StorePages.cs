/*
 * Registers popup exhibits for purchases, offers and videos, shown over the game screen. Register
 * hands names and show actions to its local function Add, which gives each exhibit a Save action
 * that plants an offer, and a Play action that simulates the platform's services, starts the
 * purchase handler and then opens the popup. MakeOffer turns a table of item ids and amounts into
 * that offer.
 */
using Client.App;
using Client.Popups;
using Client.Screen;
using Client.Services;
using Logic.Economy;
using Logic.Gameplay;
using Logic.Machine;
using Logic.Saves;

namespace Gallery.Pages;

/// <summary>What is sold for real money, and what is offered for a video. The store and the videos are simulated.</summary>
static class StorePages
{
    /// <summary>
    /// The rewards for exhibits that name none of their own. They share this one instance, so a
    /// change made to it in place would reach them all.
    /// </summary>
    private static readonly Dictionary<string, double> _starterBundle =
        new() { [IAPItemIds.RUBIES] = 500, [RubyItemIds.AUTOZARARID_2] = 3, [RubyItemIds.HERO_PACK_1] = 1, [RubyItemIds.RELICS_X_3] = 1 };

    public static void Register(Exhibits exhibits)
    {
        Add("bundles", "Rubies for real money", () => Popup.ShowRubyIAPPopup());
        Add("buy-rubies", "Too few rubies", Popup.ShowBuyRubiesPrompt);
        Add("ruby-notice", "Rubies are worth something else now", () => Popup.CreatePopup(PopupAssets.UnifiedRubyExperiencePopup!()));
        Add("offer", "An offer of the server", () => Popup.ShowOfferPopup(fromUserClick: false));
        Add("offer-one", "An offer of a single thing", () => Popup.ShowOfferPopup(fromUserClick: false), new() { [IAPItemIds.HALLOWEEN_AUTOZARARID_ID] = 1 });
        Add("offer-many", "An offer of everything", () => Popup.ShowOfferPopup(fromUserClick: false), new()
        {
            [IAPItemIds.RUBIES] = 3000,
            [RubyItemIds.TIMELAPSE_24_HRS] = 1,
            [RubyItemIds.SOUL_PACK_1] = 1,
            [RubyItemIds.DAMAGE_X_2] = 1,
            [RubyItemIds.HERO_PACK_1] = 2,
            [RubyItemIds.RELICS_X_3] = 1,
            [IAPItemIds.UNICORN_AUTOZARARID_ID] = 1,
        });
        // The id is the same as the sku in MakeOffer; keep the two in step.
        Add("offer-bought", "What an offer has brought", () => Controllers.shopPurchaseController.ProcessInAppPurchaseReward("starter_bundle"));
        Add("ad", "Rubies for a video", () => Popup.ShowPermaRubyAdPrompt());
        Add("ad-gold", "Gold for a video", () => Popup.ShowBonusGoldAdPrompt());
        Add("offerwall", "Rubies for offers of advertisers", () => Popup.ShowOfferwallPrompt("shop"));
        Add("offerwall-promo", "There are offers", () => Popup.ShowOfferwallPromoPopup());
        Add("store", "The simulated store", () => Platform.inAppPurchases.BeginPurchase("rubiespack240"));

        // The offer is made when the Save action runs, not at registration, so its start time is
        // the server time of that moment.
        void Add(string name, string summary, Action show, Dictionary<string, double>? offered = null) => exhibits.Add(new("popup-" + name, summary, _ => GameScreenTemplate.BuildForDisplay(), host =>
        {
            Kits.Simulate(DevicePreferences.Folder);
            StoreIAPHandler.Start();
            // The 0.2 seconds before the popup and 0.7 after it make 0.9 in all, to which
            // Photographer.Shoot adds options.After.
            host.Run(0.2f);
            show();
            host.Run(0.7f);
        })
        { Save = save => save.offers.currentOffer = MakeOffer(offered ?? _starterBundle) });
    }

    private static OfferModel MakeOffer(Dictionary<string, double> rewards) => new()
    {
        id = "1",
        sku = "starter_bundle",
        name = "Starter bundle",
        valueDescription = "All that a young hero needs, and a little more",
        price = 499,
        startTime = ServerTimeKeeper.instance.timestamp,
        duration = 86_400_000,
        rewards = rewards,
    };
}
