/*
 * Follows mercenaries through hiring, quests, reward, death, revival and burial in the mercenary
 * panel. PanelScene supplies the scene, and most tests start through ShowMercenaries with one
 * mercenary present. Instead of waiting, the tests move lastQuestStartTime back: it counts in
 * milliseconds, while quest durations and timeToDie count in seconds. A short run then lets the
 * panel notice. Purchases go through a question that Agree answers, with a run before it so that
 * the popup is there.
 */
using Client.Panels;
using Client.Popups;
using Client.Ui;
using GameScenes;
using Logic.Core;
using Logic.Economy;
using Logic.Gameplay;

namespace Client.Tests.Panels;

public sealed class MercenaryPanelTests : ClientTest
{
    [Fact]
    public void A_mercenary_goes_on_a_quest_and_comes_back_with_its_reward()
    {
        using var game = ShowMercenaries();
        var mercenary = Controllers.mercenaryController.GetMercenaries()[0];
        // In seconds, more than eleven days, so that it does not die before the quest is over.
        mercenary.timeToDie = 1_000_000;
        game.Host.Run(0.2f);
        Assert.NotNull(game.Host.FindText(mercenary.name!));

        game.Host.Click("StartQuest");
        game.Host.Run(0.3f);
        // Takes the second of the quests on offer; Okay then sends the mercenary off and must
        // leave no popup open.
        game.Host.Click(game.Host.Stage.FindAll<QuestButtonController>()[1].Object);
        game.Host.Run(0.1f);
        game.Host.Click("Okay");
        game.Host.Run(0.2f);
        Assert.True(Controllers.mercenaryController.IsInMiddleOfQuest(mercenary));
        Assert.Equal(0, Popup.GetNumOpenPopups());

        // The game was closed for as long as it takes.
        mercenary.lastQuestStartTime -= mercenary.lastQuestDuration * 1000;
        game.Host.Run(0.1f);
        game.Host.Click("Collect");
        Assert.False(Controllers.mercenaryController.IsInMiddleOfQuest(mercenary));
        game.Host.Run(0.1f);
        Assert.True(game.Host.Find("StartQuest").IsActiveInScene);
    }

    /// <summary>While it is away the heroes get stronger and gold comes easier, and the quest brings more.</summary>
    [Fact]
    public void A_quest_for_gold_says_what_it_pays_now()
    {
        using var game = PanelScene.Open(MercenariesPanelTemplate.Build, save =>
        {
            save.numAscensionsThisTranscension = 1;
            save.highestFinishedZone = save.currentZoneHeight = 31;
            save.gold = 1e12;
        });
        var mercenaries = Controllers.mercenaryController;
        var mercenary = mercenaries.GetMercenaries()[0];
        mercenaries.StartQuest(mercenary, MercenaryController.REWARD_TYPE_GOLD, 0, 1, 3600, 1);
        // Gives the first of the two steps below some upgrades to buy; without them the reward
        // would not change.
        foreach (uint hero in new uint[] { 2, 3, 4 })
            Controllers.heroesController.LevelUpHero(Controllers.heroesController.GetHero(hero), 100);
        game.Host.Show(TooltipTemplate.Build().Object);
        game.Host.MovePointer(game.Host.Stage.FindAll<MercenaryEntryController>()[0].portrait);
        game.Host.Run(0.1f);
        // Each step has to raise the reward by itself: first the upgrades, then the gold bonus.
        // The text is compared before and after, so a step without effect fails too.
        foreach (var step in (Action[])[Controllers.upgradesController.BuyAllAvailableUpgrades, Controllers.goldController.StartAdBonus])
        {
            string before = mercenaries.GetRewardDescriptionText(mercenary);
            Assert.NotNull(game.Host.FindText(before));
            step();
            // Leaves the views a little over a second to catch up, so they need not refresh in
            // each frame.
            game.Host.Run(1.1f);
            string now = mercenaries.GetRewardDescriptionText(mercenary);
            Assert.NotEqual(before, now);
            Assert.Equal(2, game.Host.VisibleTexts().Count(text => text.Contains(now))); // In the row and its tooltip.
        }
    }

    /// <summary>Death comes with time alone, and is answered with rubies.</summary>
    [Fact]
    public void A_dead_one_is_revived_or_buried()
    {
        using var game = ShowMercenaries();
        var mercenaries = Controllers.mercenaryController;
        // The first is taken before the second is added, so the two are sure to be different ones.
        var (first, second) = (mercenaries.GetMercenaries()[0], mercenaries.AddRandomMercenary());
        foreach (var mercenary in new[] { first, second })
        {
            // With no bonus lives and 60 seconds to live, neither can outlast a quest of 3600
            // seconds.
            mercenary.bonusLives = 0;
            mercenary.timeToDie = 60;
            mercenaries.StartQuest(mercenary, MercenaryController.REWARD_TYPE_RUBIES, 1, 0, 3600, 1);
        }
        game.Host.Run(0.1f);
        // 61 seconds are just past the 60 it has. The second is left alive for now, so there is
        // one Revive button to click.
        first.lastQuestStartTime -= 61_000;
        game.Host.Run(0.1f);
        long cost = mercenaries.GetReviveCost(first);
        SetRubies(1000);
        game.Host.Click("Revive");
        game.Host.Run(0.3f);
        game.Host.Agree();
        game.Host.Run(0.3f);
        Assert.False(mercenaries.IsDead(first));
        // The price is gone, with room for up to ten rubies that achievements may have added in
        // the meantime.
        Assert.InRange(Controllers.rubiesController.GetCurrentRubies(), 1000 - cost, 1010 - cost);

        // Now the second dies as well. Burying it must leave the revived one in the list and take
        // the row away.
        second.lastQuestStartTime -= 61_000;
        game.Host.Run(0.1f);
        game.Host.Click("Bury");
        game.Host.Run(0.3f);
        game.Host.Agree();
        game.Host.Run(0.3f);
        Assert.Equal([first], mercenaries.GetMercenaries());
        Assert.Single(game.Host.Stage.FindAll<MercenaryEntryController>());
    }

    /// <summary>One may come while somebody already lies there, and be the last for two.</summary>
    [Fact]
    public void Candy_canes_are_offered_as_long_as_there_are_any()
    {
        using var game = ShowMercenaries();
        var mercenaries = Controllers.mercenaryController;
        mercenaries.AddRandomMercenary();
        foreach (var mercenary in mercenaries.GetMercenaries())
        {
            mercenary.timeToDie = 60;
            mercenaries.StartQuest(mercenary, MercenaryController.REWARD_TYPE_RUBIES, 1, 0, 3600, 1);
            mercenary.lastQuestStartTime -= 61_000;
        }
        game.Host.Run(0.1f);
        Assert.Equal(0, CountOffers());
        // One cane is offered in both rows, since either of the dead could have it. Once it is
        // used, the offer must vanish from the other row too.
        Controllers.userDataController.GetUserDataModel().candyCanes = 1;
        game.Host.Run(0.1f);
        Assert.Equal(2, CountOffers());
        game.Host.Click("CandyCane");
        game.Host.Run(0.3f);
        game.Host.Agree();
        game.Host.Run(0.3f);
        Assert.Equal(0, CountOffers());

        // The rows keep their candy cane object and switch it on and off, so the active ones are
        // counted.
        int CountOffers() => game.Host.Stage.FindAll<MercenaryEntryController>().Count(row => row.candyCane.Object.Active);
    }

    [Fact]
    public void A_new_one_is_hired_until_there_are_five()
    {
        using var game = ShowMercenaries();
        // Three more make four with the one already there, which leaves a single place to buy.
        for (int i = 0; i < 3; i++)
            Controllers.mercenaryController.AddRandomMercenary();
        game.Host.Run(0.2f);
        // Scrolls as far down as the list goes, to bring the hire button into reach below the
        // rows.
        game.Host.Stage.FindAll<Engine.Widgets.ScrollArea>()[0].Scrolled = float.MaxValue;
        game.Host.Run(0.1f);
        SetRubies(1000);
        game.Host.Click("HireButton");
        game.Host.Run(0.3f);
        game.Host.Agree();
        game.Host.Run(0.3f);
        Assert.Equal(5, Controllers.mercenaryController.GetMercenaryCount());
        Assert.InRange(Controllers.rubiesController.GetCurrentRubies(), 600, 620);
        // With five the limit is reached, so the button must be gone and not merely switched off.
        Assert.Null(game.Host.Stage.Find("HireButton"));
    }

    [Fact]
    public void The_way_to_the_first_mercenary_opens_while_the_player_looks()
    {
        using var game = PanelScene.Open(MercenariesPanelTemplate.Build, save => save.highestGold = 1e100);
        // Searching from the root also finds the button while it is inactive, so its state can be
        // read before and after.
        Assert.False(game.Host.Stage.Root.Find("Ascend")!.Active);
        // The panel is already open when the hero and the gold change, so it has to look again and
        // not just once on opening.
        Controllers.heroesController.GetHero(20).level = 150;
        Controllers.goldController.SetGold(new BigNumber("1e100"));
        game.Host.Run(0.2f);
        Assert.True(game.Host.Stage.Root.Find("Ascend")!.Active);
    }

    /// <summary>A season that begins while the player chooses brings one more quest.</summary>
    [Fact]
    public void Other_quests_can_be_bought()
    {
        using var game = ShowMercenaries();
        Popup.ShowMercQuestChoicePopup(Controllers.mercenaryController.AddRandomMercenary());
        game.Host.Run(0.3f);
        Assert.Equal(4, game.Host.Stage.FindAll<QuestButtonController>().Count);
        // The season begins after the first four quests were drawn. It spans the whole year, so
        // the day of the run does not matter, and the reroll must draw a fifth.
        HolidayChecker.IS_ENABLED = true;
        HolidayChecker.SetChristmas(new(2000, 1, 1), new(2000, 12, 31));
        SetRubies(1000);
        game.Host.Click("Reroll");
        game.Host.Run(0.3f);
        game.Host.Agree();
        game.Host.Run(0.3f);
        Assert.InRange(Controllers.rubiesController.GetCurrentRubies(), 970, 990);
        Assert.Equal(5, game.Host.Stage.FindAll<QuestButtonController>().Count);
        Assert.NotNull(game.Host.FindText("Seasonal Quest"));
    }

    /// <summary>The first one has just come by itself.</summary>
    private static GameScene ShowMercenaries() => PanelScene.Open(MercenariesPanelTemplate.Build, save => save.numAscensionsThisTranscension = 1);

    /// <summary>Right before they are spent: achievements bring some, too.</summary>
    private static void SetRubies(double rubies) => Controllers.userDataController.GetUserDataModel().rubies = rubies;
}
