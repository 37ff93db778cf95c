/*
 * Pins down the written form of a save and what reading it back does to a model. Models are filled
 * by ModelFiller or built by hand, written with ToJsonString, read with SetValuesFromJsonString
 * and compared as text or member by member. Reading alone leaves gaps, such as generators with
 * seed 0, which Validate closes afterwards, so the two are tested apart. The marks for ascension
 * and transcension are checked on the fields themselves, without playing either.
 */
using System.Text.Json;
using Logic.Core;
using Logic.Machine;
using Logic.Saves;

namespace Logic.Tests.Saves;

public sealed class SaveRootTests : LogicTest
{
    /// <summary>Every save in the world is read by these names; older builds also expect this order.</summary>
    private const string Keys = """
        isBanned skillDouble lastPrimalLevelResult transcendent hasSeenZone100Tip isTestUser isCheater cbr
        isReadyToUpdatePlayer clickSFXEnabled uiSFXEnabled monsterSFXEnabled clickableSFXEnabled soundsEnabled
        musicEnabled goldFloatersDisabled transparentAutoclickerMode damageFloatersDisabled animatedAutoclickers
        animatedLevelUps animatedMonsters critShakeEnabled controllerRumbleEnabled tinyMonsters hideRelicPopups
        buyExactQuantity shouldShowHeroDps didClickOnAncientsTab didClickOnMercenaryTab didClickOnTranscendenceTab
        numberDisplayMode loginValidated paidForRubyMultiplier debug syncedGameServices hasJoinedGuild
        respondedToSurvey respondedToEmailSequelPrompt shouldAutoSetHeroDpsDisplay hasSeenNewShopItems
        isRazerChromaEnabled clanPlayerNeedsUpdating hasSeenVM2PreorderPrompt hasSeenSecondEmailPrompt
        showEnteringZoneText showZoneCompleteText shouldShowHZERoster hasViewedRivenholdSite hasViewedGrubhollowSite
        stageQuality appendTimestampToFiles levelToNth showNotifications suppressPrimalSoulNotifications
        didClickOnShopTab checkedForFlashSave sortAncientsByName communityLinkClicked hasGildedHeroAtLeastOnce
        hasMovedHeroGildsAtLeastOnce hasToggledOffGoldNotifications hasToggledOffBossFailureNotifications
        hasToggledOffMercenaryNotifications joinedClan showClanTabRewardNotification disableSleepWhileActive
        usingFasterMonsterRespawn isSteamPendingStatsOrAchievs returnedAfterSevenDays combinedBeginner
        combinedIntermediate combinedAdvanced combinedTwoDayPlayer clickMultiplier allDpsMultiplier goldMultiplier
        clickDpsPercent abaddonMultiplier baseCriticalClickChance criticalMultiplier worldGoldBonus
        skillDpsMultiplier skillCriticalClickChance skillGoldBonus skillWildGold skillClickMultiplier
        highestFinishedZone currentZoneHeight lastPrimalLevelChecked highestFinishedZonePersist rarestMercenaryEver
        pretranscendentHighestFinishedZone transcendentHighestFinishedZone numberOfTranscensions privacyPolicyStatus
        totalInAppPurchases totalClickstormsUsed fasterMonsterRespawns earliestVersion rubyConversion
        autoBackupCloudSaveId autoBackupAccountId autoBackupAlias version currentActivityOrderNumber revision
        numPageLoads totalCreditsPurchased skillClickstormAutoclickers lastSkillUsed secondToLastSkillUsed
        darkRitualClicks epicHeroReceivedUpTo latestBuildLoaded totalMoneySpent tutorialArrow
        highestHistoricAncients lifetimeDarkRitualClicks totalRelicsReceived numRaidsToday totalMercenariesBuried
        totalMercenariesRevived goldQuestsCompleted relicQuestsCompleted rubyQuestsCompleted skillQuestsCompleted
        heroSoulQuestsCompleted total5MinuteQuests rushwickBuried highestMercenaryLevelEver mercenaryCount
        currentAutoclickerSkin unopenedYulbrightPresents openedYulbrightPresents candyCanes forgeCoals
        candyCanesEarned spikedNog labelMakers spikedNogStacks spikedNogUsed newClanRaidClassId
        newClanRaidClassLevel lastPromoSeen accountId lastPageLoadTime lastLoadTime skillClickstormEnd
        skillFreeClicksEnd skillDpsMultiplierEnd skillCriticalClickChanceEnd skillGoldBonusEnd skillWildGoldEnd
        skillClickMultiplierEnd totalHeroLevels skillFreeClicks rubyClickablesThisAscension baseClickDamage
        timelapses relicsReceivedThisTranscension lastPurchaseTime epicHeroSeed startTimestamp transcensionTimestamp
        lastAdBonusTimestamp prevLoginTimestamp creationTimestamp lastGuildRankUpdatedTime lastRaidTimestamp
        purchasedTitanFightExpTime spikedNogEndTime lastRaidAttemptTimestamp lastPromoTimestamp unixTimestamp
        adRetargetTime sessionCount numTimesOfferwallOpened numAdsWatched numTimesAutoclickerPlaced
        numTimesProgressModeToggled lastUniqueDayPlayed numUniqueDaysPlayed iapAutoZararids lastMiniGameStartTime
        totalUpgrades yulbrightRubiesEarned autoclickers dlcAutoclickers runSteamDlcFix extraGildsAwarded
        numAscensionsThisTranscension numWorldResets freeRespecs activityCount rubies historicRubies
        pendingRaidRubies purchasedGilds immortalSouls pendingImmortalSouls treasureChestsKilled totalBossKills
        totalKills totalPrimalsKilled totalCrits totalClicks ancientSouls ancientSoulsTotal mostClicksPerSecond
        mostCritsPerSecond lastRaidRewardCheckTimestamp lastBonusRewardCheckTimestamp totalPlayTime uniqueId
        passwordHash tessikId readPatchNumber email adCampaign adRetargetId ticketsUsed language saveOrigin
        subscribedEmail platform storeUserId lastPromoClickableClaimedYmd gold totalGoldThisGame heroSouls
        primalSouls goldSacrificedInWorldResets dpsSacrificedInWorldResets highestGold maxDps heroSoulsSacrificed
        soulsSpent totalHeroSoulsFromAscensions totalGold totalHeroSouls titanDamage outsiderEntrySizes
        skillCooldowns upgrades privateAdminMessages heroEntrySizes ancientEntrySizes collectedAchievements
        purchaseHashes achievements hasLoggedIntoTallowmereAccount titanTypesDefeated autoclickerSkins
        heroOrangeFishRewarded purchaseRecord devGifts collectedRaidRewardDates appliedDLC settings usedSkills
        steamPendingStats controllerBindings couponsUsed steamPendingAchievements account heroCollection items
        ancients persistentVars stats personalSales offers outsiders mercenaries newImmortalResults purchaseHistory
        activityRoller primalNumberGenerator epicRoller yulbrightRoller
        """;

    /// <summary>Of the records within a save, those that hold what players have earned and bought.</summary>
    [Theory]
    [InlineData(typeof(UserDataModel), Keys)]
    [InlineData(typeof(HeroesModel), "maxSize heroes")]
    [InlineData(typeof(HeroModel), "level epicLevel locked damageMultiplier upgradeDamageMultiplier id uid")]
    [InlineData(typeof(AncientsModel), "numPurchased ancientsRoller numRerolls rerollSoulsSpent artificiallyRaisedAncients ancients")]
    [InlineData(typeof(AncientModel), "id uid locked purchaseTime level spentHeroSouls")]
    [InlineData(typeof(OutsidersModel), "outsiders")]
    [InlineData(typeof(OutsiderModel), "id uid level spentAncientSouls")]
    [InlineData(typeof(ItemsModel), "gotAscensionItem ascensionItemsRoller bonusZoneRoller salvagePoints items slots _currentUids")]
    [InlineData(typeof(ItemModel), """
        name type uid level rarity imageId bonusType1 bonusType2 bonusType3 bonusType4 upgradeCount bonus1Distribution
        bonus2Distribution bonus3Distribution bonus4Distribution bonus1Level bonus2Level bonus3Level bonus4Level
        """)]
    [InlineData(typeof(MercenariesModel), "startRecruitTime questRoller mercRoller mercNameRoller mercenaries questOptions")]
    [InlineData(typeof(MercenaryModel), """
        rarity statId lastQuestRewardType bonusLives level assetId slotId experience lastQuestRewardQty timeToDie createTime
        questResult lastQuestStartTime lastQuestDuration name roller
        """)]
    [InlineData(typeof(OffersModel), "currentOffer offerHistory offersBeingBought")]
    [InlineData(typeof(OfferModel), "price id sku rewards")]
    public void Saves_have_the_known_keys_in_their_order(Type type, string keys)
    {
        // Attributes can pass a Type but not a model, so the record is made by reflection. A type
        // listed above therefore needs a public constructor without parameters and has to derive
        // from Model.
        var record = (Model)Activator.CreateInstance(type)!;
        // Filling comes before writing, so that a member which is written only when it holds
        // something would still show its key.
        ModelFiller.Fill(record);
        using var json = JsonDocument.Parse(record.ToJsonString());
        // A null separator splits at any white space, so the line breaks and indents of the raw
        // strings count as well as spaces. The cast picks the overload for characters, and
        // removing empty entries drops what lies between neighbouring blanks.
        string[] known = keys.Split((char[]?)null, StringSplitOptions.RemoveEmptyEntries);

        // Intersect keeps the order of the written keys and drops those not in the list. A save
        // with the keys a, x, b passes against "a b", so a new key may stand anywhere, while a
        // known key that is missing, renamed or moved past another fails.
        Assert.Equal(known, json.RootElement.EnumerateObject().Select(key => key.Name).Intersect(known));
    }

    [Fact]
    public void New_save_is_written_as_every_build_writes_it()
    {
        // The display is chosen before the model is made, because the text expected below has
        // sortAncientsByName on. With the display left as it is, Validate switches that option
        // off, as a later test shows.
        Machine.Display = DisplayKind.Phone;
        string json = new UserDataModel().ToJsonString();

        Assert.StartsWith("""{"isBanned":false,"skillDouble":false,"lastPrimalLevelResult":false,"transcendent":false,""", json);
        // These parts fix how values are spelled, not only what they are: doubles keep a decimal
        // point (-1.0), gold and the hero multipliers are quoted strings, and number keys of
        // dictionaries become quoted names. Reformatting a number would fail here although its
        // value is the same.
        foreach (string part in new[]
        {
            "\"autoclickerSkins\":{\"1\":true}", "\"purchasedGilds\":-1.0", "\"criticalMultiplier\":10.0",
            "\"sortAncientsByName\":true", "\"gold\":\"0\"", "\"stats\":{\"transcensions\":{}}",
            "\"heroCollection\":{\"maxSize\":256,\"heroes\":{\"1\":{\"level\":0,\"epicLevel\":0,\"locked\":true,"
                + "\"damageMultiplier\":\"1\",\"upgradeDamageMultiplier\":\"1\",\"id\":1,\"uid\":1},\"2\":{",
        })
            Assert.Contains(part, json);
        // The seed is the start time plus 333333, reduced to its remainder by 2147483646; a start
        // time of exactly 2147483646 would give 333333. In the interpolated string the four
        // closing braces stand for two, the generator's and the root's, so this also proves that
        // the key comes last.
        Assert.EndsWith($"\"yulbrightRoller\":{{\"seed\":{(TestBridge.StartTime + 333333) % 2147483646},\"numUses\":0}}}}", json);
    }

    [Fact]
    public void Every_member_survives_writing_and_reading()
    {
        var filled = new UserDataModel();
        ModelFiller.Fill(filled);
        string json = filled.ToJsonString();

        var read = new UserDataModel();
        read.SetValuesFromJsonString(json, true);

        // Comparing texts covers nested records too, without a comparison for each type.
        Assert.Equal(json, read.ToJsonString());
        // A member that is never written would be missing from both texts and pass the comparison
        // above. So the top-level keys are counted against the members that differ from a new
        // model: one filled but unwritten member makes the counts differ by one.
        Assert.Equal(JsonDocument.Parse(json).RootElement.EnumerateObject().Count(), ModelFiller.CountChanged(filled, new UserDataModel()));
    }

    [Fact]
    public void What_a_save_lacks_reads_as_nothing_but_options_stay()
    {
        // These values differ from what reading should leave, apart from soundsEnabled, which has
        // to stay on. Without them a member that was simply not touched could pass as cleared.
        var root = new UserDataModel { rubies = 5, email = "a@b", unixTimestamp = 7, soundsEnabled = true };
        root.achievements[1] = true;
        var before = root.mercenaries;

        // The only key is one the model doesn't know. It has to be skipped along with the array
        // and object inside it, which leaves the known members without a value.
        root.SetValuesFromJsonString("""{"keyOfALaterBuild":[{}]}""", false);

        Assert.True(root.soundsEnabled);
        // A missing key reads as zero, not as the value of a new game: criticalMultiplier starts
        // at 10 in a new model and is 0 here. In the same way autoclickerSkins, which starts with
        // skin 1, ends up empty.
        Assert.Equal((0, 0, 0), (root.rubies, root.criticalMultiplier, root.unixTimestamp));
        Assert.Null(root.email);
        Assert.Empty(root.achievements);
        Assert.Empty(root.autoclickerSkins);
        // The record is replaced by another object, so a reference taken before reading no longer
        // points into the model.
        Assert.NotSame(before, root.mercenaries);
        // Seed 0 means that the generator has not been seeded. Validate then derives the seed from
        // the time, for this generator without an offset.
        Assert.Equal(0, root.primalNumberGenerator.seed);

        root.Validate();
        Assert.Equal(TestBridge.StartTime % 2147483646, root.primalNumberGenerator.seed);
    }

    [Fact]
    public void Validating_keeps_generators_in_use_and_never_seeds_zero()
    {
        // The time is an exact multiple of 2147483646, so a seed taken from it without an offset
        // has remainder 0 and must be raised to 1. The suffix L makes the product a long; as an
        // int it would overflow.
        ServerTimeKeeper.instance.OverrideTimestamp(800 * 2147483646L);
        var root = new UserDataModel();
        Assert.Equal(1, root.activityRoller.seed);
        Assert.Equal(root.epicRoller.seed + 111111, root.mercenaries.mercRoller.seed);

        // This seed is 2147372535. Adding 111111, the distance checked above, gives 2147483646
        // with remainder 0, so a mercenary generator seeded from it again must get 1.
        root.epicRoller.seed = 2147483646 - 111111;
        long mercenary = root.mercenaries.mercRoller.seed;
        root.mercenaries.mercNameRoller.seed = 0;
        root.sortAncientsByName = true;
        root.Validate();

        // A seed other than 0 counts as in use and is kept, even though the epic roller it was
        // derived from has changed. Only mercNameRoller, set to 0 above, is seeded anew.
        Assert.Equal(mercenary, root.mercenaries.mercRoller.seed);
        Assert.Equal(1, root.mercenaries.mercNameRoller.seed);
        Assert.False(root.sortAncientsByName);
    }

    /// <summary>
    /// The first flag stands for AscendAttribute, the second for TranscendAttribute. Three rows
    /// list members with both marks, one those kept through an ascension only, and the last those
    /// with neither.
    /// </summary>
    [Theory]
    [InlineData("rubies achievements mercenaries outsiders numberOfTranscensions purchaseHistory totalKills autoclickers language", true, true)]
    [InlineData("passwordHash purchaseHashes paidForRubyMultiplier fasterMonsterRespawns dlcAutoclickers freeRespecs", true, true)]
    [InlineData("immortalSouls pendingRaidRubies newClanRaidClassLevel forgeCoals unopenedYulbrightPresents", true, true)]
    [InlineData("ancients items highestFinishedZonePersist highestGold collectedAchievements", true, false)]
    [InlineData("gold heroCollection upgrades highestFinishedZone skillCooldowns baseClickDamage", false, false)]
    public void Next_worlds_keep_what_the_marks_say(string members, bool survivesAscension, bool survivesTranscension)
    {
        foreach (string member in members.Split(' '))
        {
            // GetField finds public fields only. A member that is renamed or turned into a
            // property gives null here, and the next statement fails.
            var field = typeof(UserDataModel).GetField(member)!;
            // The name is part of both tuples so that a failure tells which member of the row has
            // the wrong marks.
            Assert.Equal((member, survivesAscension, survivesTranscension),
                (member, field.IsDefined(typeof(AscendAttribute), false), field.IsDefined(typeof(TranscendAttribute), false)));
        }
    }

    [Fact]
    public void Copies_share_their_records()
    {
        var from = new UserDataModel { rubies = 3 };
        var to = new UserDataModel { isCloudData = true };
        Model.CopyTo(from, to);
        // The change is made after copying and still reaches the other model, because CopyTo hands
        // over the reference to the record. Plain values such as rubies are separate from then on,
        // and isCloudData keeps the target's own value.
        from.items.salvagePoints = 9;

        Assert.Equal((3, 9, true), (to.rubies, to.items.salvagePoints, to.isCloudData));
    }
}
