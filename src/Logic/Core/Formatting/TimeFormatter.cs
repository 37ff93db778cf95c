/*
 * Turns lengths of time into text and converts between units with the constants declared first.
 * FormatTimeMS goes through FormatTime for clock text, FormatTimeDescriptive strings together the
 * units that are not zero, and FormatTimeSimple settles on a single unit. The formatters cut out
 * whole units by integer division. Nothing is stored, so the calls need no order.
 */
using Logic.Texts;

namespace Logic.Core;

public static class TimeFormatter
{
    public const int SECONDS_IN_MINUTE = 60;
    public const int MINUTES_IN_HOUR = 60;
    public const int HOURS_IN_DAY = 24;
    public const int SECONDS_IN_HOUR = 3600;
    public const int SECONDS_IN_DAY = 86400;
    public const int MS_IN_MINUTES = 60000;
    public const int MS_IN_HOUR = 3600000;
    public const int MS_IN_DAYS = 86400000;

    /// <summary>05:09, or 123:04:05 from an hour on.</summary>
    public static string FormatTime(long seconds)
    {
        if (seconds < 0)
            return "00:00";

        // 309 seconds give 309 / 60 % 60 = 5 and 309 % 60 = 9, so "05:09". The % on the minutes
        // matters from an hour on, when the hours stand in front; those are not wrapped into days.
        string minutesAndSeconds = $"{seconds / SECONDS_IN_MINUTE % MINUTES_IN_HOUR:00}:{seconds % SECONDS_IN_MINUTE:00}";
        return seconds < SECONDS_IN_HOUR
            ? minutesAndSeconds
            : $"{seconds / SECONDS_IN_HOUR:00}:{minutesAndSeconds}";
    }

    /// <summary>
    /// The division drops the started second: 1999 ms show as "00:01".
    /// </summary>
    public static string FormatTimeMS(long milliseconds) => FormatTime(milliseconds / 1000);

    /// <summary>"1h 2m 5s", and from two days on the days begun: "3 days".</summary>
    public static string FormatTimeDescriptive(
        uint seconds, string daysText, string hoursText, string minutesText, string secondsText)
    {
        if (seconds >= 2 * SECONDS_IN_DAY)
            return $"{seconds / SECONDS_IN_DAY + 1} {daysText}";

        // Less than two days are left here, so the hours reach 47 at most. 3605 seconds give "1h
        // 5s", and 0 seconds an empty text.
        uint hours = seconds / SECONDS_IN_HOUR;
        uint minutes = seconds / SECONDS_IN_MINUTE % MINUTES_IN_HOUR;
        uint rest = seconds % SECONDS_IN_MINUTE;
        return (hours == 0 ? "" : $"{hours}{hoursText} ")
            + (minutes == 0 ? "" : $"{minutes}{minutesText} ")
            + (rest == 0 ? "" : $"{rest}{secondsText}");
    }

    /// <summary>
    /// One number with one unit: the smallest whose threshold is not passed. "5 minutes", or "5m" when shortened.
    /// </summary>
    public static string FormatTimeSimple(
        uint seconds, uint secondsThreshold, uint minutesThreshold, uint hoursThreshold, bool shorten)
    {
        // Each threshold counts in its own unit and still belongs to it. With thresholds of 60 and
        // 60, 300 seconds fail the first test and pass the second as 5 minutes. The remainder is
        // dropped: 119 seconds are 1 minute.
        uint minutes = seconds / SECONDS_IN_MINUTE;
        uint hours = seconds / SECONDS_IN_HOUR;
        (uint amount, var letter, var word) =
            seconds <= secondsThreshold ? (seconds, STexts.s, STexts.seconds)
            : minutes <= minutesThreshold ? (minutes, MTexts.m, MTexts.minutes)
            : hours <= hoursThreshold ? (hours, HTexts.h, HTexts.hours)
            : (seconds / SECONDS_IN_DAY, DTexts.d, DTexts.days);
        return shorten ? $"{amount}{letter}" : $"{amount} {word}";
    }

    public static long MinutesToMS(double minutes) => (long)Math.Floor(minutes * MS_IN_MINUTES);

    public static long DaysToMS(double days) => (long)Math.Floor(days * MS_IN_DAYS);

    public static long HoursToMS(double hours) => (long)(hours * MS_IN_HOUR);

    /// <summary>
    /// The cast to float keeps the fraction, 5400000 ms being 1.5 hours; two integers would divide
    /// to 1.
    /// </summary>
    public static float MSToHours(long milliseconds) => milliseconds / (float)MS_IN_HOUR;

    public static float MSToDays(long milliseconds) => milliseconds / (float)MS_IN_DAYS;

    public static double DaysToSeconds(double days) => days * SECONDS_IN_DAY;
}
