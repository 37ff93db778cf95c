/*
 * Checks the life of mercenaries: recruitment, quests, rewards, death and revival. The constructor
 * plays a save with one ascension behind it, and the tests then work through the static
 * Controllers, which follow whichever save was last given to Play. Hire and Send set up a
 * mercenary with known values and a running quest. Time passes only when a test moves
 * Machine.Milliseconds, after which the controller is asked again and its answers are compared
 * with the save.
 */
using Logic.Core;
using Logic.Economy;
using Logic.Gameplay;
using Logic.Machine;
using Logic.Saves;

namespace Logic.Tests.Economy;

public sealed class MercenaryTests : LogicTest
{
    private const int Hour = TimeFormatter.MS_IN_HOUR;

    private readonly UserDataModel _save;

    public MercenaryTests() => _save = Play(new() { numAscensionsThisTranscension = 1 });

    private static MercenaryController Mercenaries => Controllers.mercenaryController;

    /// <summary>Hires a mercenary to whom nothing happens for a year, unless the test says so.</summary>
    private static MercenaryModel Hire(uint level = 1, int statId = MercenaryController.BONUS_SOULS, long timeToDie = 31_536_000)
    {
        // HireMercenary fills in the mercenary, and the next line overwrites the values on which
        // the expected numbers rest. The default life span of 31,536,000 is 365 days in seconds,
        // far longer than the hours that pass in these tests.
        var mercenary = Mercenaries.HireMercenary();
        (mercenary.rarity, mercenary.level, mercenary.statId, mercenary.timeToDie) = (1, level, statId, timeToDie);
        return mercenary;
    }

    /// <summary>
    /// The reward quantity comes from the controller's own formula, so a quest sent here promises
    /// what an offer of the same type and duration would.
    /// </summary>
    private static void Send(MercenaryModel mercenary, int rewardType, int durationId) => Mercenaries.StartQuest(mercenary, new()
    {
        rewardType = rewardType,
        durationId = durationId,
        rewardQty = MercenaryController.CalculateRewardQty(rewardType, durationId),
    });

    /// <summary>
    /// Without an ascension the recruitment timer brings nobody. With one, the first mercenary
    /// comes at once, and after a burial the next takes eight hours.
    /// </summary>
    [Fact]
    public void Nobody_stays_without_a_mercenary()
    {
        _save.numAscensionsThisTranscension = 0;
        Mercenaries.UpdateRecruitmentTimer();
        Assert.Empty(Mercenaries.GetMercenaries());

        _save.numAscensionsThisTranscension = 1;
        Mercenaries.UpdateRecruitmentTimer();
        Mercenaries.Bury(Assert.Single(Mercenaries.GetMercenaries()));
        // 28,800 is eight hours in seconds: despite the method's name, it returns the whole wait
        // while no time has passed since the burial.
        Assert.Equal((28_800, 1u, 0u), (Mercenaries.GetElapsedRecruitTime(_save.mercenaries.startRecruitTime), _save.totalMercenariesBuried, _save.mercenaryCount));

        // One millisecond short of eight hours must still leave the list empty, so the arrival is
        // pinned to the exact moment.
        Machine.Milliseconds += 8 * Hour - 1;
        Mercenaries.UpdateRecruitmentTimer();
        Assert.Empty(Mercenaries.GetMercenaries());
        Machine.Milliseconds++;
        Mercenaries.UpdateRecruitmentTimer();
        // A start time of 0 means that nobody is being recruited, and gives -1.
        Assert.Equal(-1, Mercenaries.GetElapsedRecruitTime(0));
        Assert.Single(Mercenaries.GetMercenaries());
    }

    [Fact]
    public void Only_rare_mercenaries_have_more_than_one_life()
    {
        for (int i = 0; i < 500; i++)
        {
            var mercenary = Mercenaries.AddRandomMercenary();
            // A mercenary with the extra lives talent gets its rarity less two, for example 3
            // lives at rarity 5. With any other talent it must be 0.
            Assert.Equal(mercenary.statId == MercenaryController.BONUS_LIVES ? mercenary.rarity - 2 : 0, mercenary.bonusLives);
            Assert.InRange(mercenary.bonusLives, 0, 6);
            Assert.True(mercenary.timeToDie > 0);
        }
        // 500 were asked for, but the list stops at five. The surplus ones are still returned,
        // which is why the loop can check each of them.
        Assert.Equal((5, 5u), (Mercenaries.GetMercenaryCount(), _save.mercenaryCount));
    }

    /// <summary>The quests on offer without the one that winter adds.</summary>
    private static MercenaryQuestModel[] GetOffers() =>
        [.. Mercenaries.GetAvailableQuests().Where(offer => offer.rewardType != MercenaryController.REWARD_TYPE_YULBRIGHT)];

    [Fact]
    public void Offers_stay_until_one_is_taken()
    {
        var mercenary = Hire();
        var offers = GetOffers();
        Assert.Equal(MercenaryController.REWARD_TYPE_MERCENARY, offers[0].rewardType);
        // The quest for a mercenary stands first whatever its duration. The rest must equal their
        // own sorted copy, so they are in ascending order of duration.
        Assert.Equal(offers.Skip(1).OrderBy(offer => offer.durationId), offers.Skip(1));
        Assert.Equal(offers, GetOffers());

        Mercenaries.StartQuest(mercenary, offers[0]);
        // The one mercenary on its quest counts together with the one it will bring home, so the
        // place is taken before the newcomer arrives.
        Assert.Equal(2, Mercenaries.GetEffectiveMercCount());
        Assert.NotEqual(offers, GetOffers());
        // Three more make four hired and one on the way, which fills the five places, so no quest
        // for another may be offered.
        for (int i = 0; i < 3; i++)
            Hire();
        Assert.DoesNotContain(GetOffers(), offer => offer.rewardType == MercenaryController.REWARD_TYPE_MERCENARY);
    }

    /// <summary>
    /// The save is written and read back in the middle of a quest. From then on only the reloaded
    /// save and the mercenary fetched from it count, not the object that was sent out.
    /// </summary>
    [Fact]
    public void A_quest_goes_on_while_the_game_is_closed_and_pays_once()
    {
        Send(Hire(level: 3, MercenaryController.BONUS_RUBIES), MercenaryController.REWARD_TYPE_RUBIES, 8);
        string saved = _save.ToJsonString();
        var reloaded = new UserDataModel();
        reloaded.SetValuesFromJsonString(saved, false);
        Play(reloaded);
        var mercenary = Mercenaries.GetMercenary(0)!;

        Machine.Milliseconds += 12 * Hour;
        // 43,200 seconds are 12 hours, so the quest of duration 8 lasts 24. The timelapse of 12
        // hours then covers the rest without the clock moving.
        Assert.Equal(43_200, Mercenaries.GetRemainingTime(mercenary));
        Controllers.timelapseController.BuyTimelapse(12);
        Assert.True(Mercenaries.HasFinishedQuest(mercenary));
        // The update stays reported until it is marked as checked, and marking it does not collect
        // the reward.
        Assert.True(Mercenaries.CheckUpdate());
        Mercenaries.MarkUpdatesAsChecked();
        Assert.False(Mercenaries.CheckUpdate());

        var results = Mercenaries.FinishQuest(mercenary);
        // Without the ruby talent the same quest at level 3 is described as 30-31 rubies in the
        // test of the offers' texts, so the talent adds one here.
        Assert.InRange(reloaded.rubies, 31, 32);
        Assert.Equal((true, true, 4u), (results.gotSomething, results.leveled, mercenary.level));
        // A second call finds no quest to pay for. The counters checked below must therefore still
        // show a single completed ruby quest.
        Assert.False(Mercenaries.FinishQuest(mercenary).gotSomething);
        Assert.Equal((1u, 4u), (reloaded.rubyQuestsCompleted, reloaded.highestMercenaryLevelEver));
        Assert.True(Mercenaries.CanStartQuest(mercenary));
    }

    [Theory]
    [InlineData(MercenaryController.REWARD_TYPE_RELICS, 2, 9, 3, 4)]
    [InlineData(MercenaryController.REWARD_TYPE_YULBRIGHT, 7, 8, 7, 7)]
    [InlineData(MercenaryController.REWARD_TYPE_MERCENARY, 1, 7, 1, 1)]
    public void Quests_bring_what_they_promise(int rewardType, uint level, int durationId, int least, int most)
    {
        var mercenary = Hire(level);
        Send(mercenary, rewardType, durationId);
        // Two days outlast each quest in the rows, and the life span from Hire keeps the mercenary
        // alive meanwhile.
        Machine.Milliseconds += 48 * Hour;
        Assert.True(Mercenaries.FinishQuest(mercenary).gotSomething);
        // Each reward ends up in a different place. For mercenaries the one that was sent out is
        // taken off the count, so 1 means one newcomer.
        int got = rewardType switch
        {
            MercenaryController.REWARD_TYPE_RELICS => Controllers.itemsController.GetLength(),
            MercenaryController.REWARD_TYPE_YULBRIGHT => (int)_save.unopenedYulbrightPresents,
            _ => Mercenaries.GetMercenaryCount() - 1,
        };
        Assert.InRange(got, least, most);
    }

    [Theory]
    [InlineData(MercenaryController.REWARD_TYPE_SKILLS, 20, "All skills activated")]
    [InlineData(MercenaryController.REWARD_TYPE_RUBIES, 3, "30-31 rubies")]
    [InlineData(MercenaryController.REWARD_TYPE_RELICS, 1, "+1 relic and 0% chance of another")]
    [InlineData(MercenaryController.REWARD_TYPE_SOULS, 1, "10.50% of a Quick Ascension worth of Hero Souls")]
    public void Offers_tell_what_they_pay(int rewardType, uint level, string text) => Assert.Equal(
        text, Mercenaries.GetRewardDescriptionText(Hire(level), rewardType, MercenaryController.CalculateRewardQty(rewardType, 8)));

    /// <summary>
    /// The text has to combine the level with the quantity: level 3 and quantity 1 give +3. The
    /// translation must be registered under its key before it can be loaded by that key.
    /// </summary>
    [Fact]
    public void Rewards_are_told_as_the_players_language_counts_them()
    {
        Localizer.RegisterLocalizationFile("ru-ru", Platform.GetTranslationFilePath("ru_RU"));
        Localizer.LoadJSONTranslation("ru-ru");
        Assert.Equal("+3 к подаркам Йольсвета", Mercenaries.GetRewardDescriptionText(Hire(level: 3), MercenaryController.REWARD_TYPE_YULBRIGHT, 1));
    }

    /// <summary>
    /// Duration 7 is eight hours, or 28,800 seconds. Divided by 1.05 this is 27,428.57, which is
    /// stored as 27,429.
    /// </summary>
    [Fact]
    public void Recruiters_with_the_talent_are_back_sooner()
    {
        var mercenary = Hire(statId: MercenaryController.BONUS_RECRUITMENT_SPEED);
        Send(mercenary, MercenaryController.REWARD_TYPE_MERCENARY, 7);
        Assert.Equal(27_429, mercenary.lastQuestDuration);
    }

    [Fact]
    public void The_dead_wait_to_be_revived_and_then_finish_their_quest()
    {
        var mercenary = Hire(timeToDie: 7200);
        Send(mercenary, MercenaryController.REWARD_TYPE_RUBIES, 7);
        Machine.Milliseconds += 100 * Hour;
        Assert.True(Mercenaries.IsDead(mercenary));
        Assert.False(Mercenaries.HasFinishedQuest(mercenary));
        // Progress stops at death: 7,200 of 28,800 seconds is a quarter, although 100 hours have
        // gone by.
        Assert.Equal(0.25f, Mercenaries.GetProgressNumberNormalized(mercenary));

        Assert.False(Mercenaries.Revive(mercenary, useBonusLives: true));
        // The price at level 1 is 120 rubies, so 119 are refused and 250 leave 130.
        _save.rubies = 119;
        Assert.False(Mercenaries.Revive(mercenary, useBonusLives: false));
        _save.rubies = 250;
        Assert.True(Mercenaries.Revive(mercenary, useBonusLives: false));
        // The 130 rubies left would pay again, so this refusal comes from the mercenary being
        // alive, not from the price.
        Assert.False(Mercenaries.Revive(mercenary, useBonusLives: false));
        Assert.Equal((130, 1u), (_save.rubies, _save.totalMercenariesRevived));
        // At very high levels the cost must stay enormous. A calculation that wrapped round to a
        // small or negative number would fail here.
        Assert.All([102u, 103u, 5000u], level => Assert.True(Mercenaries.GetReviveCost(new() { level = level }) > 1e18));

        // The test never asks for a save, so finding the payment in what is loaded shows that
        // Revive wrote it.
        var written = SaveManager.Load(new());
        Assert.Equal((130, 0), (written.rubies, written.mercenaries.mercenaries[0].questResult));

        // The quest goes on from where death stopped it: 28,800 less 7,200 seconds leaves 21,600,
        // the six hours added next.
        Assert.Equal(21_600, Mercenaries.GetRemainingTime(mercenary));
        Machine.Milliseconds += 6 * Hour;
        Assert.True(Mercenaries.HasFinishedQuest(mercenary));
        Mercenaries.FinishQuest(mercenary);
        Assert.True(mercenary.timeToDie > 0);
    }
}
