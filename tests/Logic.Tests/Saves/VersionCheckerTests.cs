/*
 * Checks how an older save is brought up to date when the game starts with it. Apart from one, the
 * tests build a UserDataModel with just the fields that matter, hand it to Play and compare the
 * values afterwards; latestBuildLoaded or version tells how old the save is. The transcension test
 * goes through Machine.Save and Open instead, so it also covers writing a save and reading it
 * back. Tests that look at a hero or mercenary made beforehand rely on Play working on the very
 * objects it was given.
 */
using Logic.Content;
using Logic.Core;
using Logic.Gameplay;
using Logic.Saves;

namespace Logic.Tests.Saves;

public sealed class VersionCheckerTests : LogicTest
{
    [Fact]
    public void A_new_save_gets_what_the_game_needs()
    {
        var save = Play(new());
        Assert.Equal(BuildInfo.BUILD, save.latestBuildLoaded);
        Assert.Equal(StaticData.GetAllIDs<OutsiderData>(), save.outsiders.outsiders.Keys);
        Assert.Equal((0, 7u, 4u), (save.purchasedGilds, save.version, save.items.equipmentSlots));
        Assert.NotEqual(0, save.ancients.ancientsRoller.seed);
    }

    /// <summary>
    /// The two saves bracket the steps: build 105 keeps its goldNotificationsEnabled and counts no
    /// ascensions, while build 100 gets the flag switched on and its 5 world resets copied to
    /// numAscensionsThisTranscension. Both steps therefore belong after 100 and no later than 105.
    /// </summary>
    [Fact]
    public void Only_the_steps_since_the_last_build_run()
    {
        var save = Play(new()
        {
            latestBuildLoaded = 105,
            numWorldResets = 5,
            persistentVars = new() { goldNotificationsEnabled = false },
        });
        Assert.True(save.hasSeenNewShopItems);
        Assert.False(save.persistentVars.goldNotificationsEnabled);
        Assert.Equal(0, save.numAscensionsThisTranscension);

        save = Play(new() { latestBuildLoaded = 100, numWorldResets = 5 });
        Assert.True(save.persistentVars.goldNotificationsEnabled);
        Assert.Equal(5, save.numAscensionsThisTranscension);
    }

    [Fact]
    public void Ancients_that_had_reached_their_old_end_go_further()
    {
        // Three ancients start at level 10. Number 5 must stay there, while 11 and 21 rise to 71
        // and 99 and are noted in artificiallyRaisedAncients; number 5 shows that the raise is not
        // given to whoever is at level 10.
        AncientModel Own(uint id) => new() { id = id, uid = id, level = 10 };
        var save = Play(new() { latestBuildLoaded = 99, ancients = new() { ancients = new() { [5] = Own(5), [11] = Own(11), [21] = Own(21) } } });
        Assert.Equal([10, 71, 99], save.ancients.ancients.Values.Select(ancient => ancient.level.ToDouble()));
        Assert.Equal([11u, 21u], save.ancients.artificiallyRaisedAncients.Keys);
    }

    [Fact]
    public void Upgrades_count_once_however_old_the_save()
    {
        // The parameters are a hero id and a percentage, split by a comma. The test takes them
        // from the content, so tuning the upgrade does not break it.
        var upgrade = StaticData.GetData<UpgradeData>(upgrade => upgrade.upgradeFunction == "upgradeHeroPercent")!;
        var save = new UserDataModel { latestBuildLoaded = 109, upgrades = new() { [upgrade.id] = true } };
        var hero = save.heroCollection.heroes[uint.Parse(upgrade.upgradeParams.Split(',')[0])];
        // A huge leftover stands in both multipliers. If loading multiplied the upgrade onto it
        // instead of working the value out anew, 1e9 would show in the result.
        hero.upgradeDamageMultiplier = hero.damageMultiplier = 1e9;
        Play(save);
        var expected = new BigNumber(upgrade.upgradeParams.Split(',')[1]).PercentIncreaseToMultiplier();
        Assert.Equal((expected, expected), (hero.upgradeDamageMultiplier, hero.damageMultiplier));
    }

    [Fact]
    public void Gold_upgrades_bring_what_they_say_also_when_bought_before_they_were_tuned()
    {
        var upgrade = StaticData.GetData<UpgradeData>(upgrade => upgrade.upgradeFunction == "upgradeGoldFoundPercent")!;
        // The 5 must vanish: the multiplier has to follow from the bought upgrade alone, whatever
        // the save says.
        var save = Play(new() { goldMultiplier = 5, upgrades = new() { [upgrade.id] = true } });
        Assert.Equal(new BigNumber(upgrade.upgradeParams).PercentIncreaseToMultiplier().ToFloat(), save.goldMultiplier);
    }

    /// <summary>Transcensions once paid otherwise, so those who had transcended begin a new one, and get something for it.</summary>
    [Fact]
    public void A_transcendent_player_of_old_transcends_at_the_first_start()
    {
        // Play comes first because it sets up the controllers and raises latestBuildLoaded to the
        // current build. The old build number can only be put in afterwards, just before the save
        // is written.
        Play(new() { heroSouls = 1e9, ancientSouls = 2, ancientSoulsTotal = 30, rubies = 7, gold = 5 });
        var save = Controllers.userDataController.GetUserDataModel();
        Controllers.ancientsController.PurchaseAncient(5);
        Controllers.outsidersController.GetOutsider(3).level = 28;
        (save.transcendent, save.numberOfTranscensions, save.latestBuildLoaded) = (true, 2, 105);
        Machine.Save = SaveManager.GetSaveData();

        save = Open();
        // One transcension is added (2 to 3), the 30 ancient souls in total become 45, again free
        // to spend, and the 7 rubies grow by 500.
        Assert.Equal((3, 45, 45, 507), (save.numberOfTranscensions, save.ancientSouls, save.ancientSoulsTotal, save.rubies));
        Assert.Equal((0, 0, 0), (save.heroSouls, save.gold, Controllers.outsidersController.GetOutsiderLevel(3)));
        Assert.True(Controllers.ascensionController.WasTranscensionForced());
        var notices = Controllers.sessionNotificationsController;
        Assert.Equal((true, 500), (notices.ShowForcedTranscension(), notices.GetForcedTranscensionRubies()));

        // Saving stores the new build number along with the result. The second start must find
        // nothing left to do: rubies stay at 507 instead of growing to 1007.
        Assert.Equal(SaveDataResult.SUCCESS, SaveManager.Save(true).status);
        save = Open();
        Assert.Equal((3, 507), (save.numberOfTranscensions, save.rubies));
        Assert.False(Controllers.ascensionController.WasTranscensionForced());
    }

    /// <summary>
    /// Starts the game afresh from what Machine.Save holds and returns the model it loaded. A model
    /// or controller state fetched before the call belongs to the earlier run, so callers must
    /// fetch again.
    /// </summary>
    private UserDataModel Open()
    {
        Restart();
        Game.LoadStaticData();
        Game.Instance.Init();
        // Goes through a copy, since a failed request may lead to a new one, and a list must not
        // change while it is looped over. Requests added meanwhile are cleared without an answer.
        foreach (var request in Machine.Requests.ToArray())
            request.Fail();
        Machine.Requests.Clear();
        return Controllers.userDataController.GetUserDataModel();
    }

    /// <summary>
    /// Versions 2 and 4 lose their running skills and cooldowns, version 5 keeps them. The version
    /// is raised to at least 7 but never lowered, so 9 stays 9.
    /// </summary>
    [Theory]
    [InlineData(2u, 0, 7u)]
    [InlineData(4u, 0, 7u)]
    [InlineData(5u, 9, 7u)]
    [InlineData(9u, 9, 9u)]
    public void The_oldest_saves_start_without_skills_in_use(uint version, long skillEnd, uint newVersion)
    {
        var save = Play(new() { version = version, skillCooldowns = new() { [1] = 9 }, skillGoldBonusEnd = 9 });
        Assert.Equal((skillEnd, skillEnd, newVersion), (save.skillCooldowns[1], save.skillGoldBonusEnd, save.version));
    }

    [Fact]
    public void Times_since_the_year_1_are_converted()
    {
        // Milliseconds from the start of year 1 to the start of 1970. A time above this is taken
        // to count from year 1 and loses that amount, so from1To1970 + 5 becomes 5; one just below
        // it, or a small one such as 7, stays as it is.
        const long from1To1970 = 62_135_596_800_000;
        var save = Play(new()
        {
            creationTimestamp = from1To1970 + 5,
            startTimestamp = from1To1970 - 1,
            skillCooldowns = new() { [1] = from1To1970 + 6, [2] = 7 },
        });
        Assert.Equal((5, from1To1970 - 1), (save.creationTimestamp, save.startTimestamp));
        Assert.Equal([6, 7], save.skillCooldowns.Values);
    }

    [Fact]
    public void Unreadable_quests_do_not_lose_the_save()
    {
        // The known quest has a type and duration that lead to a reward, so its quantity is filled
        // in as 0.1. No quest lasts 12,345, so the unknown one keeps its 2.
        MercenaryModel known = new() { lastQuestRewardType = 3, lastQuestDuration = 86_400, rarity = 4 };
        MercenaryModel unknown = new() { lastQuestRewardType = 3, lastQuestDuration = 12_345, lastQuestRewardQty = 2 };
        var save = Play(new()
        {
            mercenaries = new()
            {
                mercenaries = new() { [1] = known, [2] = unknown },
                questOptions = new() { [0] = new() { rewardType = 3, durationId = 10 }, [3] = new() { rewardType = 3, durationId = 8 } },
            },
        });
        Assert.Equal((0.1f, 2f), (known.lastQuestRewardQty, unknown.lastQuestRewardQty));
        Assert.Equal([1, 0.1f], save.mercenaries.questOptions.Values.Select(option => option.rewardQty));
        // More than one and at most two times the quest's duration of 86,400, so the mercenary
        // outlives the quest it is on.
        Assert.InRange(known.timeToDie, 86_401, 2 * 86_400);
        Assert.Equal((2u, 4), (save.mercenaryCount, save.rarestMercenaryEver));
    }

    [Theory]
    [InlineData("Bit the dust.", "Bit the dust.")]
    [InlineData("Tripped over an older version.", "Eaten in the dark.")]
    public void An_end_that_is_told_no_more_is_told_anew(string saved, string told)
    {
        var save = Play(new() { mercenaries = new() { mercenaries = new() { [1] = new() { phrase2 = saved } } } });
        Assert.Equal(told, save.mercenaries.mercenaries[1].phrase2);
    }

    [Fact]
    public void Gilds_beyond_those_of_the_zones_were_bought()
    {
        UserDataModel save = new() { highestFinishedZonePersist = 150, epicHeroReceivedUpTo = 150 };
        var hero = save.heroCollection.heroes.Values.First();
        // Of the 8 gilds, 6 are accounted for by the zones up to 150; the remaining 2 must count
        // as purchased.
        hero.epicLevel = 8;
        Play(save);
        Assert.Equal((2, 2), (save.purchasedGilds, save.extraGildsAwarded));
    }
}
