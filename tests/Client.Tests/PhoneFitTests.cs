/*
 * Goes through the tabs and popups of a phone game in several languages and lets PhoneFaults look
 * for what can't be read or pressed. Open builds one well-filled late game, so that lists, offers
 * and popups have something to show. The tab test also sends out mercenaries and visits the tabs
 * in turn; the popup test hands over a list of actions that open one popup each. Faults are
 * gathered over the whole run, so one failure shows them together.
 */
using Client.Popups;
using GameScenes;
using Logic.Core;
using Logic.Economy;
using Logic.Gameplay;

namespace Client.Tests;

/// <summary>Whether a phone's screens can be read, and pressed with a thumb.</summary>
[Collection("Logic")]
public sealed class PhoneFitTests
{
    /// <summary>
    /// Names of the scene objects that are clicked, in this order; they also name the place in a
    /// fault.
    /// </summary>
    private static readonly string[] _tabs = ["HeroesTab", "SkillsTab", "AncientsTab", "OutsidersTab", "MercenariesTab", "ShopTab"];

    /// <summary>
    /// The actions share one game and run in this order, so what one of them changes, such as the
    /// relics bought or the bundle granted, is there for those after it. Many rely on what Open
    /// prepares: a relic in slot 1, a current offer, the heroes and mercenaries of the late game.
    /// Some popups are raised through a controller or an event instead of Popup, as in play. A
    /// fault names the position in this list, counted from 0.
    /// </summary>
    private static readonly Action[] _popups =
    [
        () => Popup.ShowHeroDetailPopup(Controllers.heroesController.GetHero(3)),
        () => Popup.ShowItemsPopup(),
        () => Popup.ShowItemUpgradePopup(Controllers.itemsController.GetItemInSlot(1)),
        () => Popup.ShowAchievementPopup(),
        () => Popup.ShowStatsPopup(),
        () => Popup.ShowStatsTablePopup(StatTableType.Transcension),
        () => Popup.ShowHelpPopup(),
        () => Popup.ShowAdvancedHelpPopup(),
        Popup.ShowBossFailedHint,
        Popup.ShowAscensionHint,
        () => Popup.ShowOptionsPopup(),
        () => Popup.ShowSoundSettingsPopup(),
        () => Popup.ShowNotificationSettings(),
        () => Popup.ShowVFXSettingsPopup(),
        () => Popup.ShowLanguageSelectPopup(),
        () => Popup.ShowImportSaveDataPopup(),
        () => Popup.ShowSaveDataImportInfo(Controllers.userDataController.GetUserDataModel(), noRedirectOnCancel: true),
        Popup.ShowHardResetPopup,
        Popup.ShowAscensionPopup,
        () => Popup.ShowTranscensionPopup(),
        () => Controllers.sessionNotificationsController.LogForcedTranscension(500),
        () => Popup.ShowSummonAncientPopup(),
        () => Popup.ShowAncientLevelPopup(Controllers.ancientsController.GetAncient(3), () => { }),
        Popup.ShowGildedHeroesPopup,
        () => HeroEvents.EpicHeroesPurchased(new() { [3] = 1, [7] = 2, [9] = 1 }),
        () => Popup.ShowMercQuestChoicePopup(Controllers.mercenaryController.GetMercenaries()[0]),
        () => Popup.ShowTimelapsePurchasePopup(),
        () => Popup.ShowAutoclickerSelectPopup(),
        () => Popup.ShowYulbrightPresentPopup(),
        () => Controllers.itemsController.BuyAscensionItems(3, true),
        () => Popup.ShowRubyIAPPopup(),
        Popup.ShowBuyRubiesPrompt,
        () => Popup.CreatePopup(PopupAssets.UnifiedRubyExperiencePopup!()),
        () => Popup.ShowOfferPopup(fromUserClick: false),
        () => Controllers.shopPurchaseController.ProcessInAppPurchaseReward("starter_bundle"),
        () => Popup.ShowPermaRubyAdPrompt(),
        () => Popup.ShowOfflineGoldAdPrompt(new BigNumber("1.5e250")),
        () => Popup.ShowOfferwallPrompt("test"),
        () => Popup.ShowOfferwallPromoPopup(),
        () => UIEvents.ShowWelcomePopup(new() { didPlayerProgress = true, zonesBeaten = 1234, goldGained = new("3.21e4321"), soulsGained = 140_000 }),
        () => Popup.ShowPatchNotesPopup(),
        () => Popup.ShowGDPRPolicyPopup(),
        () => Popup.ShowPrivacyAndTermsOfServicePopup(),
        () => Popup.ShowReportErrorPopup(new InvalidDataException("The save is too large."), null),
        () => Popup.ShowWaitMessage("Looking for your saves..."),
    ];

    /// <summary>
    /// Latin, Cyrillic, Arabic and Japanese script, with Arabic running from right to left.
    /// PhoneServiceFitTests uses the same list.
    /// </summary>
    public static TheoryData<string> Languages => ["en-us", "de-de", "ru-ru", "ar-sa", "ja-jp"];

    [Theory]
    [MemberData(nameof(Languages))]
    public void Every_tab_can_be_read_and_pressed(string language)
    {
        using var game = Open(language);
        // Done before the tabs are visited, so that the mercenaries' tab shows a quest under way
        // and a lost mercenary.
        SendMercenaries();
        game.Host.Run(4);
        var faults = new List<string>();
        foreach (string tab in _tabs)
        {
            game.Host.Click(tab);
            game.Host.Run(0.5f);
            // AddRange reads the faults at once, while this tab is open; kept as a lazy sequence
            // they would be looked for later, on another tab.
            faults.AddRange(PhoneFaults.Find(game.Host, tab));
        }
        PhoneFaults.AssertNone(faults);
    }

    [Theory]
    [MemberData(nameof(Languages))]
    public void Every_popup_can_be_read_and_pressed(string language)
    {
        using var game = Open(language);
        // AssertNone drives the whole run here: each popup opens as it asks for the next fault.
        PhoneFaults.AssertNone(PhoneFaults.FindInPopups(game.Host, _popups));
    }

    private static GameScene Open(string language)
    {
        var game = new GameScene(save =>
        {
            // Comes first, so that the values set below it win over those of the late game.
            LateGame.MakeUp(save);
            save.language = language;
            (save.ancientSouls, save.rubies, save.numAscensionsThisTranscension) = (31, 100_000, 3);
            (save.labelMakers, save.candyCanes, save.unopenedYulbrightPresents) = (2, 2, 40);
            // The offer has to be running whenever the test is run. It starts near zero and lasts
            // for half the range of a long, so start plus duration doesn't overflow. Its long
            // description and five kinds of reward fill the popup.
            save.offers.currentOffer = new()
            {
                id = "1",
                sku = "starter_bundle",
                name = "Starter bundle",
                valueDescription = "All that a young hero needs, and a little more",
                startTime = 1,
                duration = long.MaxValue / 2,
                rewards = { [IAPItemIds.RUBIES] = 500, [RubyItemIds.AUTOZARARID_2] = 3, [RubyItemIds.HERO_PACK_1] = 1, [RubyItemIds.RELICS_X_3] = 1, [RubyItemIds.SOUL_PACK_1] = 1 },
            };
        }, arguments: ["--display", "phone", "--simulate-services"]);
        // The game begins in the smallest window, the same one that PhoneFaults.Find returns to.
        game.Host.Device.PixelSize = PhoneFaults.SmallestWindow;
        LateGame.Play();
        // Nine relics are more than can be worn, so the junk pile isn't empty either.
        Controllers.itemsController.BuyAscensionItems(9, false);
        game.Host.Run(8, 0.1f); // The messages are gone.
        // Closes whatever popups the late game opened by itself, so that each test starts without
        // one.
        Popup.CloseAllPopups();
        return game;
    }

    /// <summary>One mercenary is on the way, and another one won't come back.</summary>
    private static void SendMercenaries()
    {
        var mercenaries = Controllers.mercenaryController;
        // Both quests start alike; what sets the second one apart is changed afterwards.
        for (int i = 0; i < 2; i++)
            mercenaries.StartQuest(mercenaries.AddRandomMercenary(), MercenaryController.REWARD_TYPE_SKILLS, 1.2f, 40, 28_800, 1);
        // Takes the last one in the list. Its start is moved back instead of the clock moved on,
        // so the quest of the other one stays under way.
        var lost = mercenaries.GetMercenaries()[^1];
        (lost.lastQuestStartTime, lost.questResult) = (lost.lastQuestStartTime - 9_000_000, 600);
    }
}
