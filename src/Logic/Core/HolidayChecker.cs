/*
 * Tells whether a date falls into one of the game's seasons. The methods without a date pass the
 * local time to their overloads, which go through IsSeason and its IS_ENABLED switch to IsInRange.
 * That compares month and day as one number, both ends included. The switch and the ranges that
 * can be set are shared static state, which Clear puts back to the defaults; the other ranges are
 * fixed.
 */
namespace Logic.Core;

/// <summary>The seasons of the year in which the game dresses up. Only month and day count.</summary>
public static class HolidayChecker
{
    public readonly record struct DateRange(DateTime start, DateTime end);

    static HolidayChecker()
    {
        // Registering does not run the reset, so the first defaults have to be set here. The
        // initializers of the fixed ranges have run by then.
        Clear();
        FreshProcess.OnReset(Clear);
    }

    /// <summary>Without seasons every day is like any other, which a simulation needs to repeat.</summary>
    public static bool IS_ENABLED { get; set; }

    public static DateRange HALLOWEEN { get; private set; }
    public static DateRange CHRISTMAS { get; private set; }
    public static DateRange LUNAR_NEW_YEAR1 { get; } = Range(2, 2, 2, 12);
    public static DateRange LUNAR_NEW_YEAR2 { get; } = Range(2, 16, 2, 21);
    public static DateRange VALENTINES { get; } = Range(2, 13, 2, 15);
    public static DateRange EASTER { get; } = Range(3, 22, 4, 2);
    /// <summary>
    /// Starts and ends on the same day, which works because both ends count.
    /// </summary>
    public static DateRange APRIL_FOOLS { get; internal set; }
    public static DateRange YEAR { get; } = Range(1, 1, 12, 31);

    // The methods without a date answer for today, where the player is.

    public static bool IsHalloween() => IsHalloween(DateTime.Now);
    public static bool IsChristmas() => IsChristmas(DateTime.Now);
    public static bool IsLunarNewYear() => IsLunarNewYear(DateTime.Now);
    public static bool IsValentines() => IsValentines(DateTime.Now);
    public static bool IsEaster() => IsEaster(DateTime.Now);
    public static bool IsAprilFools() => IsAprilFools(DateTime.Now);

    public static bool IsHalloween(DateTime date) => IsSeason(date, HALLOWEEN);

    /// <summary>The one season that goes on into the new year.</summary>
    public static bool IsChristmas(DateTime date) =>
        IsSeason(date, new(CHRISTMAS.start, YEAR.end)) || IsSeason(date, new(YEAR.start, CHRISTMAS.end));

    public static bool IsLunarNewYear(DateTime date) => IsSeason(date, LUNAR_NEW_YEAR1) || IsSeason(date, LUNAR_NEW_YEAR2);
    public static bool IsValentines(DateTime date) => IsSeason(date, VALENTINES);
    public static bool IsEaster(DateTime date) => IsSeason(date, EASTER);
    public static bool IsAprilFools(DateTime date) => IsSeason(date, APRIL_FOOLS);

    /// <summary>
    /// Does not look at IS_ENABLED. The start must not come later in the year than the end: from
    /// 1124 to 102 no number fits, which is why IsChristmas asks for 1124 to 1231 and for 101 to
    /// 102.
    /// </summary>
    public static bool IsInRange(DateTime date, DateTime start, DateTime end) =>
        GetDateInt(start) <= GetDateInt(date) && GetDateInt(date) <= GetDateInt(end);

    public static string GetDateString(DateTime date) => $"{date.Month:00}-{date.Day:00}";

    public static void SetHalloween(DateTime start, DateTime end) => HALLOWEEN = new(start, end);
    /// <summary>
    /// IsChristmas splits this range at the new year, so it relies on a start late in one year and
    /// an end early in the next.
    /// </summary>
    public static void SetChristmas(DateTime start, DateTime end) => CHRISTMAS = new(start, end);

    private static bool IsSeason(DateTime date, DateRange season) =>
        IS_ENABLED && IsInRange(date, season.start, season.end);

    /// <summary>
    /// Keeps the order of the calendar within a year: 5 November is 1105 and lies between 1020 and
    /// 1231. Year and time of day drop out, so the last day of a season counts up to midnight.
    /// </summary>
    private static int GetDateInt(DateTime date) => date.Month * 100 + date.Day;

    private static DateRange Range(int startMonth, int startDay, int endMonth, int endDay)
    {
        // The comparison ignores the year, but DateTime needs one. 2000 is a leap year, so 29
        // February would be valid too.
        const int anyYear = 2000;
        return new(new(anyYear, startMonth, startDay), new(anyYear, endMonth, endDay));
    }

    /// <summary>
    /// Covers the properties that have a setter. A new one that can be set needs its default here,
    /// or its value outlives FreshProcess.Reset.
    /// </summary>
    private static void Clear()
    {
        IS_ENABLED = true;
        HALLOWEEN = Range(10, 20, 11, 5);
        CHRISTMAS = Range(11, 24, 1, 2);
        APRIL_FOOLS = Range(4, 1, 4, 1);
    }
}
