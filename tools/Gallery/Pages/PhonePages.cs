/*
 * Registers the phone's exhibits, each of them the whole game screen on the "phone" display. The
 * local function Add gives all of them the same course: a save is made up, PlayForHours fills the
 * running game, the exhibit's own steps follow, and a last run lets the picture settle. Tab is a
 * shortcut on top of Add for exhibits that only open a tab. Grow is the save that suits nearly
 * everything here, while the play steps reach into the running game through Controllers, Popup and
 * the panel events.
 */
using Client.App;
using Client.Popups;
using Client.Screen;
using Client.Services;
using Client.Ui;
using Engine.Hosts;
using Engine.Widgets;
using Logic.Core;
using Logic.Gameplay;
using Logic.Machine;
using Logic.Saves;

namespace Gallery.Pages;

/// <summary>The phone's panels and popups. Take them with <c>--size 360x640</c> and larger.</summary>
static class PhonePages
{
    public static void Register(Exhibits exhibits)
    {
        Add("early", "The first minutes, with the heroes open", save => ScreenPages.Travel(save, 4, 3), host =>
        {
            ScreenPages.PlayForMinutes(host);
            host.Click("HeroesTab");
        });
        Tab("heroes", "HeroesTab");
        Tab("skills", "SkillsTab");
        Tab("ancients", "AncientsTab");
        Tab("outsiders", "OutsidersTab");
        // The closing run is cut to 0.2 instead of 1, so that the picture is taken shortly after
        // the click on Feed, while there is still something to see of it.
        Add("feeding", "An outsider is fed; a film strip shows how", Grow, host =>
        {
            host.Run(8);
            host.Click("OutsidersTab");
            host.Run(1);
            host.Click("Feed");
        }, after: 0.2f);
        Add("mercenaries", "The tab of the mercenaries, scrolled to those who are dead", Grow, host =>
        {
            host.Click("MercenariesTab");
            EconomyPages.ShowFates(host);
            host.Find("MercenaryList").GetInChildren<ScrollArea>()!.Scrolled = 330;
        });
        Tab("shop", "ShopTab");
        Add("raid", "A clan's fight against a titan", Grow, host => FightPage.Visit(host, Controllers.guildController.FightTestTitan));
        Add("hero", "All about a hero", Grow, _ => Popup.ShowHeroDetailPopup(Controllers.heroesController.GetHero(3)));
        // The simulated kits, the server and the sign-in come first, and the popup opens last, so
        // that it is built when those services are already there. MuteServer gets the language of
        // the running game.
        Add("options", "The menu with the services of a phone", Grow, host =>
        {
            Kits.Simulate(DevicePreferences.Folder);
            MuteServer.Connect(Controllers.userDataController.GetLanguage());
            Controllers.adController.MarkAdsInitialized();
            _ = new AppLovinNetworkHandler();
            SocialHandler.SignIn(null);
            host.Run(1);
            Popup.ShowOptionsPopup();
        });
        Add("bonuses", "Buttons that show how much is left", save =>
        {
            // Grow comes first and the boosts are laid over it. The end time is counted from the
            // keeper's present timestamp, so the boost is still running on whatever day the
            // picture is taken.
            Grow(save);
            (save.spikedNog, save.spikedNogStacks, save.spikedNogEndTime) = (2, 3, ServerTimeKeeper.instance.timestamp + 3_000_000);
            (save.fasterMonsterRespawns, save.usingFasterMonsterRespawn) = (100_000, true);
        }, host => host.Run(8));
        // The three events share one starting place and are raised right after each other, so
        // their flights overlap. The closing run of 0.5 stops while they are on their way.
        Add("rewards", "Hero souls, gold and rubies fly to their counters", Grow, host =>
        {
            host.Run(8);
            Popup.ShowAchievementPopup();
            host.Run(1);
            var place = new System.Numerics.Vector3(0, -1, 0);
            ShopPanelEvents.HeroSoulsPurchased(20, place);
            ShopPanelEvents.TimelapsePurchased(20, place);
            AchievementPanelEvents.AchievementRewardCollected(1, place);
        }, after: 0.5f);
        Add("relics", "Relics", Grow, _ =>
        {
            Controllers.itemsController.BuyAscensionItems(60, false);
            Popup.ShowItemsPopup();
        });
        Add("achievements", "Achievements", Grow, _ => Popup.ShowAchievementPopup());
        Add("statistics", "Statistics", Grow, _ => Popup.ShowStatsPopup());
        Add("sounds", "Which sounds there are", Grow, _ => Popup.ShowSoundSettingsPopup());
        Add("notifications", "What the phone may tell", Grow, _ => Popup.ShowNotificationSettings());
        Add("effects", "Which effects there are", Grow, _ => Popup.ShowVFXSettingsPopup());

        // The name serves twice: "heroes" becomes the exhibit "phone-heroes" and the summary "The
        // tab of the heroes". The second argument is the name of the object to click, which has to
        // exist on the stage.
        void Tab(string name, string tab) => Add(name, $"The tab of the {name}", Grow, host =>
        {
            host.Run(0.2f);
            host.Click(tab);
        });

        // PlayForHours runs before `play`, so an exhibit's own steps find heroes, skills and
        // rubies in place. `after` is how long the game runs on once they are done; lower it to
        // catch something in motion.
        void Add(string name, string summary, Action<UserDataModel> makeUp, Action<HeadlessHost> play, float after = 1) =>
            exhibits.Add(new("phone-" + name, summary, _ => GameScreenTemplate.BuildForDisplay(), host =>
            {
                ScreenPages.PlayForHours();
                play(host);
                host.Run(after);
            })
            { Save = makeUp, Display = "phone" });
    }

    /// <summary>Brings the save far enough to see everything.</summary>
    private static void Grow(UserDataModel save)
    {
        ScreenPages.Travel(save, 310, 312);
        save.transcendent = true;
        (save.numWorldResets, save.numAscensionsThisTranscension) = (12, 3);
        save.labelMakers = save.candyCanes = 2;
        save.heroSouls = save.totalHeroSouls = new BigNumber("48210");
        save.ancientSouls = 31;
    }
}
