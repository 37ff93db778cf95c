/*
 * Checks how numbers, zones and colours are written for the player, and how values are rounded.
 * The constructor brings a save into play because the form of large numbers depends on its
 * numberDisplayMode. The other tests leave that option at its default and compare exact texts,
 * mostly at the limits where one form gives way to the next.
 */
using Logic.Core;
using Logic.Saves;

namespace Logic.Tests.Core;

public class NumberFormattingTests : LogicTest
{
    /// <summary>
    /// The save in play, so an option set on it takes effect at the next call.
    /// </summary>
    private readonly UserDataModel _save;

    public NumberFormattingTests() => _save = Play(new UserDataModel());

    /// <summary>
    /// Small values round with halves away from zero. From 100,000 on, thousands are split off
    /// until fewer than 100,000 remain, and the rest is cut: 1234567 gives 1,234K and 123456789
    /// gives 123M. Rounding comes first, so 999999.6 becomes 1,000K and not 999K. From 1e68 on, an
    /// exponent takes over.
    /// </summary>
    [Theory]
    [InlineData(0, "0")]
    [InlineData(0.5, "1")]
    [InlineData(-0.3, "0")]
    [InlineData(-0.5, "-1")]
    [InlineData(99999, "99,999")]
    [InlineData(100000, "100K")]
    [InlineData(999999.6, "1,000K")]
    [InlineData(1234567, "1,234K")]
    [InlineData(123456789, "123M")]
    [InlineData(1e15, "1,000T")]
    [InlineData(1e17, "100q")]
    [InlineData(1.2345678901234567e20, "123Q")]
    [InlineData(9.99e67, "99,900*")]
    [InlineData(1e68, "1.000e68")]
    [InlineData(-1234567, "-1,234K")]
    [InlineData(double.NaN, "NaN")]
    [InlineData(double.NegativeInfinity, "-Infinity")]
    public void Large_numbers_get_letters(double value, string text) => Assert.Equal(text, NumericFuncs.Shorten(value));

    /// <summary>
    /// Up to five digits stay plain. The mantissa is cut to three decimals, not rounded: 123456
    /// gives 1.234e5.
    /// </summary>
    [Theory]
    [InlineData(12345, "12345")]
    [InlineData(-12345, "-12345")]
    [InlineData(123456, "1.234e5")]
    [InlineData(-1234567, "-1.234e6")]
    [InlineData(1e20, "1.000e20")]
    public void Or_an_exponent_if_the_player_likes(double value, string text)
    {
        _save.numberDisplayMode = true;
        Assert.Equal(text, NumericFuncs.Shorten(value));
    }

    /// <summary>
    /// Values that fit a double follow the same rules as before, so 1234567 still gets a letter and
    /// 1.5e300 an exponent.
    /// </summary>
    [Theory]
    [InlineData("2.5e400", "2.500e400")]
    [InlineData("1e309", "1.000e309")]
    [InlineData("1.23456789e400", "1.234e400")]
    [InlineData("-2.5e400", "-2.500e400")]
    [InlineData("1.5e300", "1.500e300")]
    [InlineData("1234567", "1,234K")]
    [InlineData("Infinity", "Infinity")]
    public void Numbers_beyond_a_double_always_have_an_exponent(string value, string text) =>
        Assert.Equal(text, NumericFuncs.Shorten(new BigNumber(value)));

    [Fact]
    public void Groups_can_be_set_apart_by_spaces() => Assert.Equal("1 234K", TextManager.ShortenNumber(1234567, true));

    [Fact]
    public void Raids_show_small_numbers_too()
    {
        // A health of 5e-5 is shown as 0.0001, so a living target does not seem to have 0 left.
        // Other fractions are cut to four decimals, and scores to two.
        string[] health = [.. new[] { "0", "1", "5e-5", "0.123456789", "1234567" }
            .Select(value => NumericFuncs.ShortenForRaidHealth(new BigNumber(value)))];
        Assert.Equal("0 1 0.0001 0.1234 1,234K", string.Join(' ', health));

        string[] score = [.. new[] { "1234.567", "125000", "12345678" }
            .Select(value => NumericFuncs.ShortenForRaidDamageScore(new BigNumber(value)))];
        Assert.Equal("1234.56 125K 12,345K", string.Join(' ', score));
    }

    /// <summary>
    /// Thousands are rounded, with decimals chosen by the size before rounding: 9999 is 9.999 and
    /// becomes 10.00K, not 10.0K. From 100,000 to below a million the rest is cut, so 999999 stays
    /// 999K.
    /// </summary>
    [Theory]
    [InlineData(999, "999")]
    [InlineData(1000, "1.00K")]
    [InlineData(1005, "1.01K")]
    [InlineData(9999, "10.00K")]
    [InlineData(12350, "12.4K")]
    [InlineData(99999, "100.0K")]
    [InlineData(999999, "999K")]
    [InlineData(1234567, "1.23M")]
    [InlineData(1000000000, "1,000.00M")]
    public void Zones_have_a_form_of_their_own(long zone, string text) =>
        Assert.Equal(text, Funcs.GetFormattedZone(zone));

    [Fact]
    public void Rounds_halves_away_from_zero()
    {
        // The default rounding of .NET would turn 2.5 into 2, the even neighbour.
        Assert.Equal((3, -3, 1.3), (NumericFuncs.Round(2.5), NumericFuncs.Round(-2.5), NumericFuncs.Round(1.25, 1)));
        // ToLong does not round 2.5 up, and a value beyond the range of a long is held at its
        // maximum.
        Assert.Equal((2, long.MaxValue), (NumericFuncs.ToLong(2.5), NumericFuncs.ToLong(1e19)));
    }

    [Fact]
    public void Colours_texts()
    {
        // The # is added when it is missing. Numbers are written in hexadecimal with at least six
        // digits, and -1 fills eight.
        Assert.Equal("<color=#ff0000>x</color>", TextManager.Colorize("x", "ff0000"));
        Assert.Equal("<color=#ff0000>x</color>", StringFuncs.Colorize("x", "#ff0000"));
        Assert.Equal("<color=#0000FF>x</color>", StringFuncs.Colorize("x", 255));
        Assert.Equal("<color=#FFFFFFFF>x</color>", TextManager.Colorize("x", -1));
    }
}
