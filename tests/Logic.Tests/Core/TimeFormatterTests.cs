/*
 * Checks the three ways of writing a span of time: as a clock, as a list of units, and as the
 * single unit that fits best. The cases sit at the limits where hours or days begin.
 */
using Logic.Core;

namespace Logic.Tests.Core;

public class TimeFormatterTests : LogicTest
{
    /// <summary>
    /// Negative spans count as zero. Hours appear from 3600 seconds on and do not turn into days:
    /// 443045 is 123 hours, 4 minutes and 5 seconds.
    /// </summary>
    [Theory]
    [InlineData(-5, "00:00")]
    [InlineData(59, "00:59")]
    [InlineData(309, "05:09")]
    [InlineData(3600, "01:00:00")]
    [InlineData(443045, "123:04:05")]
    public void Clock(long seconds, string text)
    {
        Assert.Equal(text, TimeFormatter.FormatTime(seconds));
        Assert.Equal(text, TimeFormatter.FormatTimeMS(seconds * 1000));
    }

    /// <summary>
    /// Units of zero are left out, but the space after the hours stays. From 48 hours on, only
    /// whole days are written.
    /// </summary>
    [Theory]
    [InlineData(0, "")]
    [InlineData(3600, "1h ")]
    [InlineData(3725, "1h 2m 5s")]
    [InlineData(172799, "47h 59m 59s")]
    [InlineData(172800, "3 d")]
    public void All_units(uint seconds, string text) =>
        Assert.Equal(text, TimeFormatter.FormatTimeDescriptive(seconds, "d", "h", "m", "s"));

    /// <summary>
    /// A unit gives way once its limit is exceeded, not when it is reached: 60 stays in seconds,
    /// and 61 becomes 1 minute with the rest cut.
    /// </summary>
    [Theory]
    [InlineData(60, "60 seconds", "60s")]
    [InlineData(61, "1 minutes", "1m")]
    [InlineData(3660, "1 hours", "1h")]
    [InlineData(86400, "24 hours", "24h")]
    [InlineData(90000, "1 days", "1d")]
    public void The_unit_that_fits(uint seconds, string text, string shortText)
    {
        Assert.Equal(text, TimeFormatter.FormatTimeSimple(seconds, 60, 60, 24, false));
        Assert.Equal(shortText, TimeFormatter.FormatTimeSimple(seconds, 60, 60, 24, true));
    }
}
