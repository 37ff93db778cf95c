/*
 * Walks through the edges of the seasons, giving the days just inside and just outside. A day may
 * belong to two seasons, as 1 April does, but Valentines takes its three days out of LunarNewYear,
 * which goes on after them.
 */
using Logic.Core;

namespace Logic.Tests.Core;

public sealed class HolidayTests : LogicTest
{
    [Theory]
    [InlineData("11-23", "")]
    [InlineData("11-24", "Christmas")]
    [InlineData("12-31", "Christmas")]
    [InlineData("01-02", "Christmas")]
    [InlineData("01-03", "")]
    [InlineData("02-02", "LunarNewYear")]
    [InlineData("02-12", "LunarNewYear")]
    [InlineData("02-13", "Valentines")]
    [InlineData("02-15", "Valentines")]
    [InlineData("02-16", "LunarNewYear")]
    [InlineData("03-21", "")]
    [InlineData("03-22", "Easter")]
    [InlineData("04-01", "Easter AprilFools")]
    [InlineData("04-02", "Easter")]
    [InlineData("10-20", "Halloween")]
    [InlineData("11-05", "Halloween")]
    [InlineData("11-06", "")]
    public void Each_season_has_its_days(string day, string seasons)
    {
        // Only month and day matter to the cases, so they share one year.
        var date = DateTime.Parse($"2031-{day}");
        Assert.Equal(day, HolidayChecker.GetDateString(date));
        Assert.Equal(seasons, GetSeasons(date));
        // With the switch off, no day has a season, whatever the first half of the case found.
        HolidayChecker.IS_ENABLED = false;
        Assert.Equal("", GetSeasons(date));
    }

    /// <summary>
    /// Asks all six checks and joins the names of those that hold in the order of this list. The
    /// expected text "Easter AprilFools" depends on that order.
    /// </summary>
    private static string GetSeasons(DateTime date)
    {
        (string, bool)[] seasons =
        [
            ("Christmas", HolidayChecker.IsChristmas(date)),
            ("LunarNewYear", HolidayChecker.IsLunarNewYear(date)),
            ("Valentines", HolidayChecker.IsValentines(date)),
            ("Easter", HolidayChecker.IsEaster(date)),
            ("AprilFools", HolidayChecker.IsAprilFools(date)),
            ("Halloween", HolidayChecker.IsHalloween(date)),
        ];
        return string.Join(' ', seasons.Where(season => season.Item2).Select(season => season.Item1));
    }
}
