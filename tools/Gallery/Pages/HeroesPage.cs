/*
 * Builds just the side panel and a tooltip, without the rest of the game screen, and fills the
 * panel by hiring heroes through the real controllers. Each exhibit names its gold as text; the
 * local function Add uses that text both for the final amount and to choose settings of the save.
 * Hire floods the purse to pay for levels, so Add sets the gold again after the play step.
 */
using Client.Panels;
using Client.Ui;
using Engine.Hosts;
using Engine.Inputs;
using Engine.Layout;
using Engine.Scenes;
using Engine.Widgets;
using Logic.Core;
using Logic.Gameplay;
using SkiaSharp;

namespace Gallery.Pages;

/// <summary>The panel of the heroes at several points of a player's life.</summary>
static class HeroesPage
{
    public static void Register(Exhibits exhibits)
    {
        Add("heroes-new", "Nobody is hired, and there is gold for the first", "8", _ => { });
        Add("heroes-early", "Some heroes, some upgrades, a tooltip", "7000", host =>
        {
            Hire((1, 24), (2, 15), (3, 3));
            // Hire leaves a huge sum behind, and Add corrects it only after this step. Setting it
            // here lets the half second and the tooltip go by the real amount.
            Controllers.goldController.SetGold(7000);
            host.Run(0.5f);
            host.MovePointer(host.Find("HeroEntry_1").Find("LevelUp")!);
        });
        Add("heroes-middle", "Ten levels at a time, which not all gold is enough for; gilded heroes, and two with presents", "3e10", host =>
        {
            Hire((1, 150), (2, 120), (3, 110), (4, 90), (5, 80), (6, 75), (7, 60), (8, 40), (9, 25));
            Controllers.heroesController.GetHero(3).epicLevel = 2;
            Controllers.heroesController.GetHero(4).epicLevel = 14;
            var presents = Controllers.userDataController.GetUserDataModel().heroOrangeFishRewarded;
            presents[4] = presents[5] = 0;
            host.Click("Step_1");
        });
        Add("heroes-folded", "Shift is held, which shows how to fold rows; an upgrade is pointed at", "5e5", host =>
        {
            Hire((1, 30), (2, 20), (3, 30), (4, 10), (5, 5));
            Controllers.heroesController.MinimizeHero(1);
            Controllers.heroesController.MinimizeHero(2);
            host.Send(new InputEvent(InputKind.KeyPressed, Key: Key.LeftShift));
            host.Run(0.5f);
            host.MovePointer(host.Find("HeroEntry_2").Find("Upgrade")!);
        });
        Add("heroes-late", "Everybody is there, and the list is at its end", "1e250", host =>
        {
            // Each hero is hired by a call of its own, so the count in Hire is 1 and no upgrades
            // are bought. Ids below 50 get 2500 levels, the last five 40.
            for (uint id = 1; id <= 54; id++)
                Hire((id, id < 50 ? 2500u : 40));
            host.Run(0.5f);
            host.Click("Step_4");
            // Asks for more than there is and leaves it to the scroll area to stop at the end.
            host.Stage.FindAll<ScrollArea>()[0].Scrolled = float.MaxValue;
        });

        void Add(string name, string summary, string gold, Action<HeadlessHost> play) => exhibits.Add(new(name, summary, _ => Build(), host =>
        {
            play(host);
            Controllers.goldController.SetGold(new BigNumber(gold));
            host.Run(1);
        })
        {
            // Reads the stage of the game off the gold text. Damage is shown for amounts written
            // with an "e", so not for "8" and "7000". Only "1e250" is longer than four characters
            // and gets 2 world resets. Writing an amount differently changes these settings too.
            Save = save =>
            {
                save.shouldShowHeroDps = gold.Contains('e');
                save.numWorldResets = gold.Length > 4 ? 2 : 0;
            },
        });
    }

    private static SceneObject Build() => new("Screen", new Shape { Color = new SKColor(0xCD, 0xEB, 0xF5) })
    {
        Box = { Anchors = Anchors.Fill },
        Children = { SidePanelTemplate.Build(), TooltipTemplate.Build().Object },
    };

    private static void Hire(params (uint Id, uint Level)[] heroes)
    {
        foreach (var (id, level) in heroes)
        {
            // Filled up before each hero, so that what one costs cannot keep the next from being
            // hired.
            Controllers.goldController.SetGold(new BigNumber("1e30000"));
            Controllers.heroesController.LevelUpHero(Controllers.heroesController.GetHero(id), level);
        }
        // Upgrades come only with more than three heroes in one call, as with the nine of
        // "heroes-middle" and the five of "heroes-folded".
        if (heroes.Length > 3)
            Controllers.upgradesController.BuyAllAvailableUpgrades();
    }
}
