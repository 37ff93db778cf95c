/*
 * Plans the notices that call a player back after leaving the game. ScheduleMobileNotifications
 * lets three helpers add to one list, depending on the state of the game, and then hands the list
 * to the platform, the soonest first. Notices count in seconds from now while the clocks give
 * milliseconds, so the helpers convert. Gold and stuck heroes share an id, as at most one of the
 * two is added; the other notices have their own.
 */
using Logic.Core;
using Logic.Gameplay;
using Logic.Machine;
using Logic.Saves;
using Logic.Texts;

namespace Logic.Economy;

/// <summary>Notices for the time when the game is closed. The machine shows them, if it can.</summary>
public sealed partial class SessionNotificationsController
{
    private const int COME_BACK_ID_1 = 1;
    private const int MERC_QUEST_ID = 2;
    private const int MERC_DEATH_ID = 3;
    private const int FREE_RUBY_ID = 4;
    private const int BONUS_GOLD_EXPIRATION_ID = 5;

    private const int MINIMUM_SECONDS_PROGRESSION_TIME_IN_SECONDS = 120;
    private const int MAXIMUM_SECONDS_PROGRESSION_TIME_IN_SECONDS = 604_800;
    private const int MINIMUM_SECONDS_TO_SHOW_PROGRESSION_NOTIFICATION_IN_SECONDS = 21_600;
    /// <summary>
    /// 23.8 hours, a little less than a day.
    /// </summary>
    private const int GOLD_DELAY_IN_SECONDS = 85_680;
    private const int FREE_RUBIES_PREMIUM_DELAY_IN_SECONDS = 259_200;
    private const int FREE_RUBIES_REGULAR_DELAY_IN_SECONDS = 604_800;

    /// <summary>To be called when the player leaves. A failure only costs a notice.</summary>
    public void ScheduleMobileNotifications()
    {
        if (!Platform.AreNotificationsSupported())
            return;
        // All notices are collected before the first is handed over, so a failure in a helper
        // means that none is scheduled, while one in the platform only stops the rest.
        try
        {
            List<NotificationInfo> notices = [];
            ScheduleHeroAndGoldNotifications(notices);
            ScheduleMercenaryNotifications(notices);
            ScheduleFreeRubies(notices);
            foreach (var notice in notices.OrderBy(notice => notice.secondsFromNow))
                Platform.ScheduleNotification(notice.title, notice.message, notice.secondsFromNow, notice.notificationId, notice.icon);
        }
        catch (Exception failure)
        {
            Log.WriteError("The notices could not be scheduled: " + failure);
        }
    }

    private static void ScheduleHeroAndGoldNotifications(List<NotificationInfo> notices)
    {
        double ascensions = Player.GetNumAscensionsThisTranscension();
        // After a transcension one ascension is enough, before it two are needed. From there on
        // the forecast takes the place of the gold notice, even when it adds nothing.
        if (ascensions >= (Player.IsTranscendent() ? 1 : 2))
            ScheduleStuckHeroes(notices);
        else if (Controllers.settingsController.AreGoldNotificationsEnabled())
            notices.Add(new(GTexts.get_your_gold, YTexts.your_heroes_have_farmed_a_lot_for_you_come_and_get_it, GOLD_DELAY_IN_SECONDS, COME_BACK_ID_1, ""));

        if (Controllers.goldController.IsAdBonusActive())
        {
            // The time left comes in milliseconds: 90,000 give a notice in 90 seconds.
            float seconds = Controllers.goldController.GetTimeUntilAdBonusExpires() / 1000f;
            notices.Add(new(ETexts.extend_your_bonus_gold_time, YTexts.your_bonus_gold_is_about_to_expire, seconds, BONUS_GOLD_EXPIRATION_ID, ""));
        }
    }

    private static void ScheduleStuckHeroes(List<NotificationInfo> notices)
    {
        if (!Controllers.settingsController.AreBossFailedNotificationsEnabled())
            return;
        var forecast = Controllers.timelapseController.GetNextBossStuckZone(MAXIMUM_SECONDS_PROGRESSION_TIME_IN_SECONDS);
        double seconds = forecast.secondsOfProgression.ToDouble();
        // No notice when the heroes are stuck within two minutes, or when the forecast fills the
        // seven days that it was asked for.
        if (seconds is <= MINIMUM_SECONDS_PROGRESSION_TIME_IN_SECONDS or >= MAXIMUM_SECONDS_PROGRESSION_TIME_IN_SECONDS)
            return;
        // The notice waits six hours at least: 600 seconds of progress still give 21,600, while
        // 30,000 stay 30,000.
        notices.Add(new(
            CTexts.come_help_your_heroes,
            TTexts.theyre_stuck_at_the_boss_on_zone_s.Localize(forecast.currentZone),
            (float)Math.Max(seconds, MINIMUM_SECONDS_TO_SHOW_PROGRESSION_NOTIFICATION_IN_SECONDS),
            COME_BACK_ID_1,
            ""));
    }

    /// <summary>Adds a notice of the next mercenary who comes home, and one of the next who doesn't.</summary>
    private static void ScheduleMercenaryNotifications(List<NotificationInfo> notices)
    {
        if (!Controllers.settingsController.AreMercenaryNotificationsEnabled())
            return;
        var mercenaries = Controllers.mercenaryController;
        // Infinity stands for none found: a real time is smaller and replaces it, and the finite
        // checks below leave the notice out if none came.
        float nextReturn = float.PositiveInfinity;
        float nextDeath = float.PositiveInfinity;
        foreach (var mercenary in mercenaries.GetMercenaries())
        {
            float untilReturn = mercenaries.GetRemainingTime(mercenary);
            if (untilReturn <= 0 || mercenaries.IsDead(mercenary))
                continue;
            // A questResult of 0 is a quest that the mercenary survives; other values are the
            // seconds from the start to the death.
            if (mercenary.questResult == 0)
                nextReturn = Math.Min(nextReturn, untilReturn);
            else
                nextDeath = Math.Min(nextDeath, GetSecondsToDeath(mercenary));
        }
        if (float.IsFinite(nextReturn))
            notices.Add(new(QTexts.quest_completed, ATexts.a_mercenary_completed_their_quest, nextReturn, MERC_QUEST_ID, ""));
        if (float.IsFinite(nextDeath))
            notices.Add(new(MTexts.mercenary_died_excl, ATexts.a_mercenary_died_on_their_quest, nextDeath, MERC_DEATH_ID, ""));
    }

    /// <summary>
    /// Start and clock are in milliseconds, questResult in seconds: with a start at 1,000,000 and a
    /// result of 90, 60 seconds are left at 1,030,000.
    /// </summary>
    private static float GetSecondsToDeath(MercenaryModel mercenary) =>
        (mercenary.lastQuestStartTime + mercenary.questResult * 1000 - ServerTimeKeeper.instance.unmodifiedTimestamp) / 1000f;

    private static void ScheduleFreeRubies(List<NotificationInfo> notices)
    {
        if (Player.HasReceivedComeBackRubies())
            return;
        bool knowsAscensions = Player.IsTranscendent() || Player.GetNumAscensionsThisTranscension() >= 1;
        // A purchase brings the notice after three days, whatever the ascensions. Without one, an
        // ascension or transcension brings it after seven days, and 0 means no notice.
        int seconds = Player.GetLastPurchaseTime() > 0 ? FREE_RUBIES_PREMIUM_DELAY_IN_SECONDS
            : knowsAscensions ? FREE_RUBIES_REGULAR_DELAY_IN_SECONDS
            : 0;
        if (seconds > 0)
            notices.Add(new(CTexts.come_back_for_free_rubies, YTexts.you_have_free_rubies_come_back_to_claim_them, seconds, FREE_RUBY_ID, ""));
    }
}
