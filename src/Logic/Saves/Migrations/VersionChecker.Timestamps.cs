/*
 * Moves the times in a save that were counted from the year 1 over to the count from 1970.
 * CheckTimestamps goes through the save field by field and passes skills and history to helpers;
 * each value ends in FixTimestamp, which judges by size alone. Times already counted from 1970 are
 * far too small to be touched, so the check can run at any start. A new time field needs its own
 * line, since nothing is found by reflection.
 */
namespace Logic.Saves;

/// <summary>Some builds counted milliseconds from the year 1 instead of 1970.</summary>
public static partial class VersionChecker
{
    /// <summary>
    /// 719,162 days of 86,400,000 milliseconds each.
    /// </summary>
    private const long From1To1970 = 62_135_596_800_000;

    private static void CheckTimestamps(UserDataModel save)
    {
        FixTimestamp(ref save.creationTimestamp);
        FixTimestamp(ref save.startTimestamp);
        FixTimestamp(ref save.transcensionTimestamp);
        // TimesAhead measures from this date how far the clock was ahead, so it must be put right
        // before that class runs.
        FixTimestamp(ref save.prevLoginTimestamp);
        FixTimestamp(ref save.purchasedTitanFightExpTime);
        FixTimestamp(ref save.spikedNogEndTime);
        FixTimestamp(ref save.lastRaidAttemptTimestamp);
        FixTimestamp(ref save.lastGuildRankUpdatedTime);
        CheckSkillTimestamps(save);
        foreach (var ancient in save.ancients.ancients.Values)
            FixTimestamp(ref ancient.purchaseTime);
        CheckHistoryTimestamps(save.stats);

        FixTimestamp(ref save.mercenaries.startRecruitTime);
        foreach (var mercenary in save.mercenaries.mercenaries.Values)
        {
            FixTimestamp(ref mercenary.createTime);
            FixTimestamp(ref mercenary.lastQuestStartTime);
        }
    }

    private static void CheckSkillTimestamps(UserDataModel save)
    {
        FixTimestamp(ref save.skillClickstormEnd);
        FixTimestamp(ref save.skillFreeClicksEnd);
        FixTimestamp(ref save.skillDpsMultiplierEnd);
        FixTimestamp(ref save.skillCriticalClickChanceEnd);
        FixTimestamp(ref save.skillGoldBonusEnd);
        FixTimestamp(ref save.skillWildGoldEnd);
        FixTimestamp(ref save.skillClickMultiplierEnd);
        // Loops over a copy, because the body writes to the dictionary.
        foreach ((uint skill, long end) in save.skillCooldowns.ToArray())
        {
            // A dictionary entry can't be passed by ref, so the value goes through a local and
            // back.
            long cooldownEnd = end;
            FixTimestamp(ref cooldownEnd);
            save.skillCooldowns[skill] = cooldownEnd;
        }
    }

    private static void CheckHistoryTimestamps(StatsModel stats)
    {
        CheckTranscension(stats.currentTranscension);
        CheckAscension(stats.currentAscension);
        foreach (var transcension in stats.transcensions.Values)
        {
            CheckTranscension(transcension);
            foreach (var ascension in transcension.ascensions.Values)
                CheckAscension(ascension);
        }
    }

    private static void CheckTranscension(TranscensionModel? transcension)
    {
        // The current transcension and ascension may be missing from a save.
        if (transcension is null)
            return;
        FixTimestamp(ref transcension.startTime);
        FixTimestamp(ref transcension.endTime);
    }

    private static void CheckAscension(AscensionModel? ascension)
    {
        if (ascension is null)
            return;
        FixTimestamp(ref ascension.startTime);
        FixTimestamp(ref ascension.endTime);
    }

    private static void FixTimestamp(ref long timestamp)
    {
        // 63,713,433,600,000 becomes 1,577,836,800,000, while 0 and times already counted from
        // 1970 stay as they are.
        if (timestamp >= From1To1970)
            timestamp -= From1To1970;
    }
}
