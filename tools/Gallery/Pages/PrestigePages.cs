/*
 * Registers the panels and popups around ancients, outsiders, ascension, achievements and gilds.
 * Two local functions in Register split the work: Add shows a single panel in a frame built by
 * BuildPanel, and Show opens a popup above the whole game screen. Both take a step that makes up
 * the save and an optional one that plays on. Ascend is the common ground of the saves, on which
 * RecordHistory and Gild build, while Summon works on the running game through its controllers and
 * so belongs in the play steps.
 */
using Client.Panels;
using Client.Popups;
using Client.Screen;
using Client.Ui;
using Engine.Hosts;
using Engine.Layout;
using Engine.Scenes;
using Logic.Content;
using Logic.Core;
using Logic.Gameplay;
using Logic.Saves;

namespace Gallery.Pages;

/// <summary>What players come back for over months: ancients, outsiders, achievements and everything around starting over.</summary>
static class PrestigePages
{
    private const uint FirstAncient = 3;

    public static void Register(Exhibits exhibits)
    {
        Add("ancients-none", "The first visit", AncientsPanelTemplate.Build, save => save.heroSouls = 12);
        Add("ancients-some", "A few ancients, one folded, and a tooltip", AncientsPanelTemplate.Build, save => save.heroSouls = 1e6, host =>
        {
            // Summoning comes before the deduction, because the deduction takes whatever is left
            // above 412. The purse therefore ends at 412, no matter what the ancients cost.
            Summon(5, 300);
            Controllers.ancientsController.MinimizeAncient(5);
            Controllers.heroSoulsController.DeductHeroSouls(Controllers.heroSoulsController.GetCurrentHeroSouls() - 412);
            host.Run(0.5f);
            // The second entry on the stage is meant, whichever ancient that is. Resting the
            // pointer on its button brings up the tooltip.
            host.MovePointer(host.Stage.FindAll<AncientEntryController>()[1].levelUpButton.Object);
        });
        Add("ancients-level", "An ancient's new level; a film strip shows the flash", AncientsPanelTemplate.Build, save => save.heroSouls = 1e6, host =>
        {
            Summon(3, 300);
            host.Run(0.5f);
            // Nothing runs here after the click, so only the 0.1 that Add allows goes by and the
            // flash is still to be seen.
            host.Click(host.Stage.FindAll<AncientEntryController>()[1].levelUpButton.Object);
        });
        Add("ancients-many", "All that are left can be summoned at once; the step is larger than the purse", AncientsPanelTemplate.Build, save => save.heroSouls = 1e9, host =>
        {
            Summon(20, 12345);
            host.Click("Step_4");
        });
        Show("popup-summon", "Four ancients on offer, one of them chosen", () => Popup.ShowSummonAncientPopup(), save => save.heroSouls = 500, host =>
        {
            host.Run(0.5f);
            host.Click("Ancient");
        });
        Show("popup-ancient-levels", "How many levels of an ancient", () => Popup.ShowAncientLevelPopup(Controllers.ancientsController.GetAncient(FirstAncient), () => { }), _ => { }, host =>
        {
            // The amount breaks off after the exponent sign, so Confirm is pressed on a number
            // that isn't complete.
            host.Type("1e");
            host.Click("Confirm");
        });
        Show("popup-ascension", "What ascending takes and gives", Popup.ShowAscensionPopup, Ascend);
        Show("popup-transcension", "The same for transcending, with the choice to take souls back", () => Popup.ShowTranscensionPopup(), Ascend, host => host.Click("Respec"));
        // The save is left alone on purpose of the summary: without Ascend there is nothing that
        // transcending could bring.
        Show("popup-transcension-in-vain", "It would bring nothing, so no is the answer to press", () => Popup.ShowTranscensionPopup(), _ => { });
        Show("popup-forced-transcension", "The game has transcended by itself", () => Controllers.sessionNotificationsController.LogForcedTranscension(500), _ => { });
        Add("outsiders", "The outsiders, fed by turns", OutsidersPanelTemplate.Build, save =>
        {
            Ascend(save);
            save.ancientSouls = save.ancientSoulsTotal = 420;
        }, host =>
        {
            // The first three outsiders get 4, 8 and 12 upgrades, so that their entries differ.
            // The souls for it come from the save step above.
            for (uint id = 1; id <= 3; id++)
                Controllers.outsidersController.UpgradeOutsiderNumTimes(Controllers.outsidersController.GetOutsider(id), 4 * id);
            host.Run(0.3f);
            host.Click("Feed");
        });
        Add("outsiders-far", "Before they can be visited", OutsidersPanelTemplate.Build, _ => { });
        Add("statistics", "All that is counted", StatsPanelTemplate.Build, Ascend);
        Show("popup-ascensions", "The ascensions of a transcension", () => Popup.ShowStatsTablePopup(StatTableType.Ascension), RecordHistory);
        Show("popup-transcensions", "All transcensions, just exported", () => Popup.ShowStatsTablePopup(StatTableType.Transcension), RecordHistory, host => host.Click("Export"));
        Add("achievements", "Some are earned, and one is pointed at", AchievementsPanelTemplate.Build, save =>
        {
            Ascend(save);
            (save.totalKills, save.totalBossKills, save.totalClicks) = (1e5, 3000, 4e4);
        }, host =>
        {
            host.Run(3);
            host.MovePointer(host.Stage.FindAll<AchievementEntryController>()[12].icon.Object);
        });
        Show("popup-gilds", "All heroes and their gilds", Popup.ShowGildedHeroesPopup, Gild);
        // The dictionary maps a hero's id to a number of gilds: one for hero 3 and two for hero 7
        // make the three. Gild leaves both of these heroes without a gild of their own, so what
        // appears here is new to them.
        Show("popup-new-gilds", "Three new gilds, two of them unpacked", () => HeroEvents.EpicHeroesPurchased(new() { [3] = 1, [7] = 2 }), Gild, host =>
        {
            host.Click("Chest1");
            host.Run(0.3f);
            host.Click("Chest2");
        });

        // Takes a factory, not a panel, because a panel may only be made when the exhibit is built
        // and its game is there. The panel settles for 0.8 before `play` starts, and 0.1
        // afterwards is enough to show the result yet short enough to catch a flash.
        void Add(string name, string summary, Func<PanelController> panel, Action<UserDataModel> save, Action<HeadlessHost>? play = null) =>
            exhibits.Add(new(name, summary, _ => BuildPanel(panel()), host =>
            {
                host.Run(0.8f);
                play?.Invoke(host);
                host.Run(0.1f);
            })
            { Save = save });

        // Works like Add, but builds the game screen and calls `show` first, since a popup needs a
        // running screen to open above. `play` starts after 0.7, when the popup has had time to
        // come in.
        void Show(string name, string summary, Action show, Action<UserDataModel> save, Action<HeadlessHost>? play = null) =>
            exhibits.Add(new(name, summary, _ => GameScreenTemplate.BuildForDisplay(), host =>
            {
                show();
                host.Run(0.7f);
                play?.Invoke(host);
                host.Run(0.3f);
            })
            { Save = save });
    }

    /// <summary>
    /// Sets both records of the highest zone together, so that they agree. The helpers that call
    /// this do so first and then add or overwrite what they need.
    /// </summary>
    private static void Ascend(UserDataModel save)
    {
        save.highestFinishedZone = save.highestFinishedZonePersist = 340;
        save.heroSouls = 5e6;
        save.primalSouls = 123456;
        save.transcendent = true;
        save.numWorldResets = 12;
    }

    private static void RecordHistory(UserDataModel save)
    {
        Ascend(save);
        save.numberOfTranscensions = 3;
        // Every column is worked out from the id, so rows can be told apart and checked: id 10
        // gives zone 1370, 1 ascension, an end time of 7,000,000 and "10.5e5" souls. The last end
        // time, 700,000,000 at id 100, still fits a uint; many more rows would overflow it.
        for (uint id = 1; id <= 100; id++)
            save.stats.transcensions[id] = new() { id = id, highestZoneEver = (int)id * 137, numAscensions = id % 9, endTime = id * id * 70_000, heroSoulsGained = $"{id}.5e{id / 2}" };
        // The current transcension is taken from the table's last row, and the ascensions below
        // carry its number, 100, as theirs. Change the count of the first loop and both have to
        // follow.
        save.stats.currentTranscension = save.stats.transcensions[100];
        for (uint id = 1; id <= 100; id++)
            save.stats.currentTranscension.ascensions[id] = new() { id = id, transcensionId = 100, highestZoneEver = (int)id * 37, endTime = id * 3_600_123, heroSoulsEnd = $"{id * 1234}" };
    }

    private static void Gild(UserDataModel save)
    {
        Ascend(save);
        (save.purchasedGilds, save.extraGildsAwarded, save.highestGold) = (12, 4, 1e40);
        // Gilds go to each fourth hero, starting with 2: heroes 2, 6, 10 and so on up to 30 get as
        // many as their id, the others none. The list thus shows both kinds.
        for (uint id = 1; id <= 30; id++)
            save.heroCollection.heroes[id] = new() { id = id, level = 10, locked = false, epicLevel = id % 4 == 2 ? id : 0 };
    }

    /// <summary>Puts the panel where the side panel would show it, with room for tooltips.</summary>
    private static SceneObject BuildPanel(PanelController panel) => new("Screen")
    {
        Box = { Anchors = Anchors.Fill },
        Children =
        {
            new("Panel", Frames.Panel()) { Box = { Area = (8, 52, 496, 580) }, Children = { panel.Object } },
            TooltipTemplate.Build().Object,
        },
    };

    private static void Summon(int count, double level)
    {
        // Takes the first ancients in the order of the data, fewer if there aren't that many. Each
        // is purchased before its level is overwritten, as only then does it belong to the player.
        // Dividing by the id makes the levels differ: at 300, ancient 3 gets 100 and ancient 5
        // gets 60.
        foreach (var ancient in StaticData.GetAllData<AncientData>().Where(ancient => !ancient.nonTranscendent).Take(count))
        {
            Controllers.ancientsController.PurchaseAncient(ancient.id);
            Controllers.ancientsController.GetAncient(ancient.id).level = level / ancient.id;
        }
    }
}
