/*
 * Turns game events and the state of the save into milestone reports. SubscribeToMilestones
 * attaches the handlers, OnControllersInitialized sets the flags from what the player has already
 * done, and Update polls for the few things that no event tells. Most flags live in this object
 * and are rebuilt from the save, while those of the combined milestones are fields of the save
 * itself. Both kinds are handed to ReportOnce by reference.
 */
using Logic.Core;
using Logic.Gameplay;
using Logic.Machine;
using Logic.Saves;

namespace Logic.Economy;

/// <summary>Which moments count.</summary>
public sealed partial class EventTracker
{
    /// <summary>
    /// Has to be one of the zone targets, because it is compared only inside the loop over them.
    /// </summary>
    private const int ZoneOfDeviceValue = 30;

    /// <summary>
    /// Kept in ascending order, so a jump past several targets reports them from low to high.
    /// </summary>
    private static readonly int[] _zoneTargets = [10, 20, 30, 50, 100];

    private int _highestZoneRecorded;

    // The milestones that are past for this save.
    private bool _shopStatus;
    private bool _skillStatus;
    private bool _langStatus;
    private bool _mercQuestStatus;
    private bool _relicStatus;
    private bool _hasLeveledHeroes;
    private bool _autoclickerStatus;
    private bool _clanStatus;
    private bool _communityLinkVisitedStatus;
    private bool _gildedHeroStatus;
    private bool _movedGildsStatus;
    private bool _notificationsStatus;

    /// <summary>
    /// Meant to run once per tracker: a second call would attach the handlers again, and reports
    /// without a flag, such as revenue, would go out twice.
    /// </summary>
    private void SubscribeToMilestones()
    {
        GameEvents.AdWatched += OnAdWatched;
        GameEvents.GameReset += CountUniqueDays;
        GameEvents.GameImported += CountUniqueDays;
        GameEvents.PlayerAscended += _ => ReportCount("ascensionNumber", Controllers.ascensionController.GetTotalAscensions(), 1, 5, 10);
        GameEvents.LanguageChanged += _ => ReportOnce(ref _langStatus, "setLanguage");
        GameEvents.OfferwallOpened += () =>
        {
            // Relies on the count already including this opening when the event arrives.
            if (Controllers.adController.GetNumTimesOfferwallOpened() == 1)
                Report("openedOfferwall");
        };
        GameEvents.PlayerTranscended += _ => ReportCount("transcensionNumber", Controllers.ascensionController.GetNumTranscensions(), 1, 3, 10);
        GameEvents.FirstEmailRegistered += () => Report("subscribedToNewsletter");
        // Sent for each purchase, with the item only; amount and cost are left out.
        GameEvents.PurchasedItemWithRubies += (itemId, _, _) => LogEvent("purchasedItemWithRubies", new() { ["purchasedItemId"] = itemId });
        // The services know the name with the blank.
        GameEvents.AdRevenueEarned += dollars => ReportAmount("adRevenue ", dollars);
        GameEvents.RevenueEarned += dollars => ReportAmount("revenueEvent", dollars);
        GameEvents.VideoAdError += (source, error) => ReportError("adError", source, error);
        GameEvents.OfferwallError += (source, error) => ReportError("offerwallError", source, error);
        HeroEvents.HeroLeveledUp += OnHeroLeveledUp;
        HeroEvents.HeroEpicLevelChanged += OnHeroEpicLevelChanged;
        ItemEvents.ItemAdded += _ => ReportOnce(ref _relicStatus, "gotRelic");
        ZoneEvents.ZoneChanged += OnZoneChanged;
        // Both ways of asking for a clan share one flag, and the request counts, not the
        // admission.
        GuildEvents.JoinGuildRequestSent += () => ReportOnce(ref _clanStatus, "joinedClan");
        GuildEvents.AutoJoinGuildRequestSent += () => ReportOnce(ref _clanStatus, "joinedClan");
        SkillEvents.SkillCooldownStarted += _ => ReportOnce(ref _skillStatus, "skillUsed");
        MercenaryEvents.MercenaryStartedQuest += _ => ReportOnce(ref _mercQuestStatus, "mercQuestStarted");
        ProgressModeEvents.ProgressModeUpdated += isOn =>
        {
            if (isOn && Controllers.userDataController.GetNumTimesProgressModeToggledOn() == 1)
                Report("progressModeEnabled");
        };
    }

    private void OnControllersInitialized()
    {
        var player = Controllers.userDataController;
        // The larger record wins, so a target passed in either is not reported again: with 35 and
        // 12, zones 10, 20 and 30 are done.
        _highestZoneRecorded = Math.Max(player.GetPretranscendentHighestFinishedZone(), player.GetTranscendentHighestFinishedZone());
        _skillStatus = Controllers.skillsController.HasUsedAnySkills();
        _shopStatus = player.CanAccessShop();
        _langStatus = player.IsLanguageSet();
        _mercQuestStatus = Controllers.mercenaryController.HasSentMercenariesOnQuests();
        _relicStatus = player.GetTotalRelicsReceived() > 0;
        // Asks for placements ever made, whereas Update looks at autoclickers in use now, so one
        // that was placed and taken back still counts as past.
        _autoclickerStatus = Controllers.autoClickController.GetNumTimesAutoclickerPlaced() > 0;
        _communityLinkVisitedStatus = player.HasCommunityLinkBeenClicked();
        _gildedHeroStatus = player.HasGildedHeroAtLeastOnce();
        _movedGildsStatus = player.HasMovedHeroGildsAtLeastOnce();
        // A past ascension counts too, so a player whose heroes now stand at level 0 is not taken
        // for a new one.
        _hasLeveledHeroes = Controllers.ascensionController.GetTotalAscensions() > 0 || Controllers.heroesController.GetTotalHeroLevels() > 0;
        _notificationsStatus = Controllers.settingsController.HasToggledOffAllMobileNotifications();
        _clanStatus = Controllers.guildController.HasJoinedClan();
        ReportCount("session", Save.sessionCount, 2, 3, 4, 10, 50);
        ReportCombinedMilestones();
        Update();
    }

    /// <summary>Looks for milestones that no event tells. Runs with every frame.</summary>
    public void Update()
    {
        if (!Controllers.initialized)
            return;
        // The flag is tested first, here and below, so a milestone that is past costs no further
        // query in each frame.
        if (!_shopStatus && Controllers.userDataController.CanAccessShop())
            ReportOnce(ref _shopStatus, "unlockedShop");
        if (!_communityLinkVisitedStatus && Controllers.userDataController.HasCommunityLinkBeenClicked())
            ReportOnce(ref _communityLinkVisitedStatus, "clickedCommunityLink");
        if (!_autoclickerStatus && Controllers.autoClickController.GetNumAutoclickersInUse() > 0)
            ReportOnce(ref _autoclickerStatus, "placedAutoclicker");
        if (!_notificationsStatus && Controllers.settingsController.HasToggledOffAllMobileNotifications())
            ReportOnce(ref _notificationsStatus, "turnedNotificationsOff");
    }

    /// <summary>Players of some standing, by several measures at once.</summary>
    private void ReportCombinedMilestones()
    {
        var save = Save;
        // One purchase stands in for any number of ads: with totalInAppPurchases at 1, HasPaid(5)
        // holds even when no ad was watched.
        bool HasPaid(int ads) => save.numAdsWatched >= ads || save.totalInAppPurchases > 0;

        // The comparison is strict, so this needs the third session. The flag is written into the
        // save, which is how the milestone stays past after a restart.
        if (save.highestFinishedZonePersist >= 50 && HasPaid(ads: 1) && save.sessionCount > 2)
            ReportOnce(ref save.combinedBeginner, "combinedBeginner");
        if (save.highestFinishedZonePersist >= 50 && save.numWorldResets >= 1 && HasPaid(ads: 3)
            && save.numUniqueDaysPlayed > 1 && save.sessionCount > 4)
        {
            ReportOnce(ref save.combinedIntermediate, "combinedIntermediate");
        }
        if (save.highestFinishedZonePersist >= 100 && HasPaid(ads: 5) && save.numUniqueDaysPlayed > 4 && save.sessionCount > 9)
            ReportOnce(ref save.combinedAdvanced, "combinedAdvanced");
        // Needs a second session as well as the age, so one long first session is not enough.
        if (save.sessionCount > 1 && Now - save.creationTimestamp >= TimeFormatter.MS_IN_DAYS)
            ReportOnce(ref save.combinedTwoDayPlayer, "combinedTwoDayPlayer");
    }

    private void OnAdWatched()
    {
        ReportCount("watchedAd", Controllers.adController.GetNumAdsWatched(), 5, 10, 20, 30, 50, 100);
        ReportCombinedMilestones();
    }

    private void OnHeroLeveledUp(HeroModel hero, long oldLevel, long newLevel)
    {
        // Only a hero leaving level 0 before the first world reset goes on. This check also guards
        // the report for the second hero, which has no flag of its own.
        if (oldLevel != 0 || Controllers.userDataController.GetNumWorldResets() != 0)
            return;
        ReportOnce(ref _hasLeveledHeroes, "leveledHero");
        if (hero.id == 2)
            Report("hiredSecondHero");
    }

    /// <summary>
    /// A rise counts as gilding and a fall as moving gilds away; an unchanged level reports
    /// nothing.
    /// </summary>
    private void OnHeroEpicLevelChanged(HeroModel hero, long oldLevel, long newLevel)
    {
        if (newLevel > oldLevel)
            ReportOnce(ref _gildedHeroStatus, "gildedHero");
        else if (newLevel < oldLevel)
            ReportOnce(ref _movedGildsStatus, "movedGild");
    }

    private void OnZoneChanged(ZoneModel zone)
    {
        if (!zone.isNormalZone || zone.height <= _highestZoneRecorded)
            return;
        // From a record of 15, arriving at zone 55 reports 20, 30 and 50: 10 is already past and
        // 100 is not reached.
        foreach (int target in _zoneTargets)
        {
            if (target <= _highestZoneRecorded || target > zone.height)
                continue;
            Report("reachedZone" + target);
            if (target == ZoneOfDeviceValue && Platform.IsMobileDisplay())
                RecordDeviceValue();
        }
        // Raised only after the loop, which compares the targets with the old record; raised
        // earlier, it would make the loop skip them all.
        _highestZoneRecorded = zone.height;
        ReportCombinedMilestones();
    }
}
