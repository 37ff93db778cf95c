/*
 * Registers exhibits that build the whole game screen from a prepared save and then drive it
 * through a headless host until the wanted state is on view. Two local functions in Register wrap
 * the shared steps: AddPanel clicks a tab, AddPopup calls a function that opens a popup. MakeRich
 * prepares the save for all of them. The play steps reach the running game through static
 * controllers, so they are passed as lambdas and run when the exhibit plays, not while it is
 * registered.
 */
using Client.Panels;
using Client.Popups;
using Client.Screen;
using Client.Ui;
using Engine.Hosts;
using Logic.Core;
using Logic.Economy;
using Logic.Gameplay;
using Logic.Machine;
using Logic.Saves;

namespace Gallery.Pages;

/// <summary>Relics, mercenaries, presents, autoclickers and the ruby shop.</summary>
static class EconomyPages
{
    public static void Register(Exhibits exhibits)
    {
        AddPanel("relics", "Four relics at work, a junk pile of every rarity, and a tooltip", TabButtonType.RelicsTab, host =>
        {
            var relics = Controllers.itemsController;
            // Eight passes buy two relics each, sixteen in all, with rarities from 8 down to 1.
            // The slice [^2..] takes the last two equipped relics, so it counts on new ones being
            // put at the end. The counter is unsigned, but the loop ends at 0 before it could
            // wrap.
            for (uint rarity = 8; rarity >= 1; rarity--)
            {
                relics.BuyAscensionItems(2, false);
                foreach (var relic in relics.GetEquippedItems()[^2..])
                    relic.rarity = rarity;
            }
            host.Run(0.2f);
            host.MovePointer(host.Find("Relic"));
        });
        AddPanel("relics-none", "Before the first relic", TabButtonType.RelicsTab);
        AddPanel("mercenaries", "One of each fate: at home, under way, back, dead, and one who has just come", TabButtonType.MercenariesTab, ShowFates);
        AddPanel("mercenaries-none", "The first one is on the way", TabButtonType.MercenariesTab);
        AddPanel("mercenaries-locked", "Before the first ascension", TabButtonType.MercenariesTab, save: save => save.numAscensionsThisTranscension = 0);

        // The relic is bought first, because the popup is given the item in slot 1 and a fresh
        // save need not have one.
        AddPopup("relic-upgrade", "What an upgrade would change", () =>
        {
            Controllers.itemsController.BuyAscensionItems(1, false);
            Popup.ShowItemUpgradePopup(Controllers.itemsController.GetItemInSlot(1));
        });
        AddPopup("new-relics", "Bought relics, one of them opened", () => Controllers.itemsController.BuyAscensionItems(3, true), host => host.Click("Chest"));
        AddPopup("new-relics-open", "Bought relics, all opened", () => Controllers.itemsController.BuyAscensionItems(3, true), host =>
        {
            foreach (var chest in host.Stage.FindAll<RelicChestLogic>())
                host.Click(chest.Object);
            host.Run(2);
        });
        // The mercenary is added only as the popup opens. The click takes the second quest button,
        // so at least two must be offered.
        AddPopup("quests", "Where to?", () => Popup.ShowMercQuestChoicePopup(Controllers.mercenaryController.AddRandomMercenary()), host =>
            host.Click(host.Stage.FindAll<QuestButtonController>()[1].Object));
        AddPopup("shop", "The ruby shop", () => Popup.ShowShopPopup());
        AddPopup("timelapse", "The four timelapses", () => Popup.ShowTimelapsePurchasePopup());
        AddPopup("skins", "All looks of the autoclickers", () => Popup.ShowAutoclickerSelectPopup());
        AddPopup("presents", "Presents that wait", () => Popup.ShowYulbrightPresentPopup());
        AddPopup("presents-open", "What was in them", () => Popup.ShowYulbrightPresentPopup(), host =>
        {
            host.Click("Present");
            host.Run(2);
        });
        exhibits.Add(new("game-helpers", "Autoclickers at work, and things to find", _ => GameScreenTemplate.BuildForDisplay(), ShowHelpers) { Save = MakeRich });

        // The order is tab, then play, then half a second to settle. The tab is found by the text
        // of its enum value, so the object on the screen must bear the same name. MakeRich + save
        // chains the delegates: MakeRich runs first and the extra one may overrule it, as
        // "mercenaries-locked" does when it turns 3 ascensions back to 0. A null save leaves
        // MakeRich alone.
        void AddPanel(string name, string summary, TabButtonType tab, Action<HeadlessHost>? play = null, Action<UserDataModel>? save = null) =>
            exhibits.Add(new("panel-" + name, summary, _ => GameScreenTemplate.BuildForDisplay(), host =>
            {
                host.Click(tab.ToString());
                play?.Invoke(host);
                host.Run(0.5f);
            })
            { Save = MakeRich + save });

        // Waits 0.7 seconds after show, so that play finds the popup there to click on, and half a
        // second more after play.
        void AddPopup(string name, string summary, Action show, Action<HeadlessHost>? play = null) =>
            exhibits.Add(new("popup-" + name, summary, _ => GameScreenTemplate.BuildForDisplay(), host =>
            {
                show();
                host.Run(0.7f);
                play?.Invoke(host);
                host.Run(0.5f);
            })
            { Save = MakeRich });
    }

    private static void MakeRich(UserDataModel save)
    {
        save.gold = new BigNumber("1.5e12");
        save.numWorldResets = 3;
        save.numAscensionsThisTranscension = 3;
        save.currentZoneHeight = 132;
        save.highestFinishedZone = save.highestFinishedZonePersist = 140;
        save.rubies = 2480;
        save.autoclickers = 5;
        save.labelMakers = save.candyCanes = 2;
        save.items.salvagePoints = 340;
        save.unopenedYulbrightPresents = 40;
    }

    internal static void ShowFates(HeadlessHost host)
    {
        // Needs the running game, as it works on the live controller. Index 0 gets no quest and
        // stays at home; 1 to 3 are sent off.
        var mercenaries = Controllers.mercenaryController;
        long now = ServerTimeKeeper.instance.timestamp;
        for (int i = 0; i < 4; i++)
            mercenaries.AddRandomMercenary();
        var team = mercenaries.GetMercenaries();
        for (int i = 1; i < team.Length; i++)
            mercenaries.StartQuest(team[i], MercenaryController.REWARD_TYPE_GOLD + i - 1, 1.2f, 40, 28_800, 1);
        // Clears the results of all four, so that the fates depend on the values set below and not
        // on what StartQuest decided.
        foreach (var traveller in team)
            traveller.questResult = 0;
        // Moves the starts into the past. The second traveller's 28,900,000 is just over a
        // thousand times the 28,800 given to StartQuest, so that quest is over, while 9,000,000 is
        // still under way. The fourth shares that start and differs by its result of 600.
        team[1].lastQuestStartTime = now - 9_000_000;
        team[2].lastQuestStartTime = now - 28_900_000;
        (team[3].lastQuestStartTime, team[3].questResult) = (now - 9_000_000, 600);
        host.Run(3.5f);
        // Comes after the run, so that this one has just arrived when the picture is taken.
        mercenaries.AddRandomMercenary();
    }

    private static void ShowHelpers(HeadlessHost host)
    {
        var autoclickers = Controllers.autoClickController;
        autoclickers.AddAutoclickerToMonster(Game.Instance.currentZone, 2);
        autoclickers.AddAutoclickerToHero(1);
        autoclickers.AddAutoclickerToSkill(1);
        Controllers.clickablesController.SpawnClickable(8);
        Controllers.clickablesController.SpawnFloater();
        host.Run(2.5f);
    }
}
