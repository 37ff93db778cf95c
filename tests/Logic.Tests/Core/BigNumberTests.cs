/*
 * Pins down the arithmetic, order, text and conversions of BigNumber, a number kept as a mantissa
 * numBase and a power of ten numPower. Of builds a value from its two parts, and AssertParts
 * compares both parts exactly, so even a change in the last bit is noticed. Two tests draw many
 * random values with a fixed seed and reckon the expected parts in plain doubles. Several expected
 * values look odd, such as a mantissa of 10, but they are part of the behaviour that is kept here.
 */
using Logic.Core;

namespace Logic.Tests.Core;

public class BigNumberTests
{
    /// <summary>
    /// Takes the parts as they are: a mantissa of 10 stays 10 and is not brought down to 1.
    /// </summary>
    private static BigNumber Of(double numBase, double numPower) => BigNumber.FromParts(numBase, numPower);

    /// <summary>
    /// Tuples compare doubles with Equals, by which NaN equals NaN. The == of BigNumber would say
    /// no there.
    /// </summary>
    private static void AssertParts(double numBase, double numPower, BigNumber actual) =>
        Assert.Equal((numBase, numPower), (actual.numBase, actual.numPower));

    /// <summary>
    /// 0.1 becomes 10 and -2, not 1 and -1: its logarithm divided by that of 10 falls a hair below
    /// -1, Floor makes it -2, and 0.1 * 100 is 10.
    /// </summary>
    [Theory]
    [InlineData(0, 0, 0)]
    [InlineData(12345, 1.2345, 4)]
    [InlineData(-0.5, -5, -1)]
    [InlineData(0.1, 10, -2)]
    [InlineData(0.001, 10, -4)]
    [InlineData(double.PositiveInfinity, double.PositiveInfinity, 0)]
    [InlineData(double.NaN, double.NaN, 0)]
    public void Takes_in_doubles(double value, double numBase, double numPower) =>
        AssertParts(numBase, numPower, value);

    [Fact]
    public void Normalises_to_the_bit_as_the_logarithm_says()
    {
        var random = new System.Random(7);
        for (int i = 0; i < 200_000; i++)
        {
            double value = (1 + 9 * random.NextDouble()) * Math.Pow(10, random.Next(-320, 308));
            // Exact powers of ten lie on the edge where Floor may tip to either side, so a quarter
            // of the values are such powers. The steps below then move a value by up to three
            // neighbouring doubles.
            if (i % 4 == 0)
                value = Math.Pow(10, random.Next(-320, 308));
            for (int step = random.Next(0, 4); step > 0; step--)
                value = i % 2 == 0 ? Math.BitIncrement(value) : Math.BitDecrement(value);

            // The expected parts, reckoned apart from BigNumber. Values from 1 up to 10 keep the
            // exponent 0. Larger ones are divided and smaller ones multiplied by a power of ten;
            // doing both in the same way could change the last bit.
            double numBase = value;
            double numPower = 0;
            double k = Math.Floor(Math.Log(value) / 2.302585092994045);
            if (value >= 10)
                (numBase, numPower) = (value / Math.Pow(10, k), k);
            else if (value < 1)
                (numBase, numPower) = (value * Math.Pow(10, -k), k);

            AssertParts(numBase, numPower, value);
            AssertParts(-numBase, numPower, -value);
        }
    }

    [Fact]
    public void Adds_what_lies_within_ten_digits()
    {
        // Exponents 20 and 10 are ten apart, and the smaller number still counts. With 21 and 10
        // it is dropped, whichever side it stands on.
        AssertParts(1.0000000001, 20, Of(1, 20) + Of(1, 10));
        AssertParts(1, 21, Of(1, 21) + Of(1, 10));
        AssertParts(1, 21, Of(1, 10) + Of(1, 21));
        // Zero has the exponent 0, so 5e-20 lies twenty digits below it and is lost.
        AssertParts(0, 0, Of(0, 0) + Of(5, -20));
        AssertParts(0, 0, Of(5, -20) + 0);
        AssertParts(0, 0, Of(1, 3) - Of(1, 3));
        AssertParts(-1.5, 3, Of(5, 2) - 2000);
        // Left as they are, even where a sum would bring the mantissa down.
        AssertParts(10, 30, Of(10, 30) + 1);
        AssertParts(1, double.PositiveInfinity, Of(1, double.PositiveInfinity) + Of(2, double.PositiveInfinity));
    }

    [Fact]
    public void Multiplies_and_divides()
    {
        AssertParts(1, 1, Of(5, 0) * 2);
        // 9.9 * 9.9 = 98.01 is brought down to 9.801, which adds one to the exponent: 3 + 3 + 1 =
        // 7.
        AssertParts(9.801, 7, Of(9.9, 3) * Of(9.9, 3));
        AssertParts(2.5, 0, Of(5, 0) / 2);
        // A division gives 1 and -1 here, while the double 0.1 is taken in as 10 and -2.
        AssertParts(1, -1, Of(1, 0) / 10);
        Assert.True((Of(1, 0) / 0).IsPositiveInfinity());
        Assert.True((Of(0, 0) / 0).IsNotANumber());
        Assert.False((Of(0, 0) / 0).IsPositiveInfinity());
        AssertParts(1.5, 0, new BigNumber(50).PercentIncreaseToMultiplier());
    }

    [Fact]
    public void Multiplies_to_the_bit_as_a_normalised_product()
    {
        var random = new System.Random(8);
        for (int i = 0; i < 50_000; i++)
        {
            double left = 1 + 9 * random.NextDouble();
            // In every third round the product is 10 or one rounding step beside it, the edge at
            // which the mantissa has to be brought down.
            double right = (i % 3 == 0 ? 10 / left : 1 + 9 * random.NextDouble()) * (i % 2 == 0 ? 1 : -1);
            BigNumber expected = new(left * right);
            // The mantissas are multiplied as doubles and normalised once; the exponents 3 and 4
            // are only added to that.
            AssertParts(expected.numBase, expected.numPower + 7, Of(left, 3) * Of(right, 4));
        }
    }

    [Fact]
    public void Raises_to_powers_and_takes_roots()
    {
        AssertParts(1, 0, Of(1, double.PositiveInfinity).Pow(0));
        AssertParts(5, -1, Of(2, 0).Pow(-1));
        // The last digit comes from rounding on the way to 1024 and is expected as it is.
        AssertParts(1.0240000000000002, 3, Of(2, 0).Pow(10));
        // Only the low 32 bits of the power count: 2^32 + 1 acts as 1.
        AssertParts(2, 0, Of(2, 0).Pow((1L << 32) + 1));
        AssertParts(3, 1, BigNumber.Sqrt(Of(9, 2)));
        // An odd exponent can't be halved, so a root of ten goes into the mantissa: the root of
        // 9000 is 94.868...
        AssertParts(9.486832980505138, 1, BigNumber.Sqrt(Of(9, 3)));
    }

    [Fact]
    public void Rounds_below_fifteen_digits()
    {
        // Ten nines after the 2 are still rounded down, but fourteen are taken as a rounding error
        // of 3. From 1e15 on a number is left as it is.
        AssertParts(2, 0, Of(2.9999999999, 0).Floor());
        AssertParts(3, 0, Of(2.99999999999999, 0).Floor());
        AssertParts(1.5, 15, Of(1.5, 15).Floor());
        // Halves go to the even neighbour: 2.5 to 2 and 10.5 to 10.
        AssertParts(2, 0, Of(2.5, 0).Round());
        AssertParts(1, 1, Of(1.05, 1).Round());
        AssertParts(3, 0, Of(2.6, 0).Round());
        AssertParts(1.3, 1, Of(1.21, 1).Ceiling());
    }

    [Fact]
    public void Orders_values_of_any_sign_and_size()
    {
        BigNumber[] ascending =
        [
            Of(-5, 2), Of(-5, 0), Of(-5, -3), 0, Of(5, -3), Of(5, -1), 1,
            Of(9.9, 0), Of(1, 1), Of(2, 1), Of(1, 300), Of(1, 1e20), Of(1, double.PositiveInfinity),
        ];

        for (int i = 0; i < ascending.Length; i++)
        {
            for (int j = 0; j < ascending.Length; j++)
            {
                (var a, var b) = (ascending[i], ascending[j]);
                // The list is ascending without repeats, so comparing the indexes tells what
                // comparing the values must give.
                bool[] expected = [i < j, i > j, i <= j, i >= j, i == j];
                bool[] actual = [a < b, a > b, a <= b, a >= b, a == b];
                Assert.Equal(expected, actual);
                Assert.Equal(ascending[Math.Max(i, j)], BigNumber.Max(a, b));
                Assert.Equal(ascending[Math.Min(i, j)], BigNumber.Min(a, b));
            }
        }

        // An infinite mantissa outweighs any exponent of the other side.
        Assert.True(Of(double.NegativeInfinity, 0) < Of(-5, 300));
        Assert.False(Of(double.NaN, 0) == Of(double.NaN, 0));
    }

    /// <summary>
    /// CompareTo is not the order of the operators. It looks at the exponent before the mantissa,
    /// so 0 with exponent 0 ranks above 0.5 with exponent -1, though 0 &lt; 0.5 holds by the
    /// operator. Sorting with it can therefore give another order.
    /// </summary>
    [Fact]
    public void Compares_upgrade_costs_by_exponent_first()
    {
        Assert.Equal(-1, Of(5, 0).CompareTo(Of(1, 1)));
        Assert.Equal(1, Of(1, 1).CompareTo(Of(9.9, 0)));
        Assert.Equal(1, Of(0, 0).CompareTo(Of(5, -1)));
        Assert.Equal(-1, Of(-1, 5).CompareTo(1));
        Assert.Equal(0, Of(3, 2).CompareTo(300));
    }

    /// <summary>
    /// Exponents from -4 to 4 are written out plainly, those beyond get an e. The mantissa keeps 15
    /// digits, and a huge exponent is itself written in scientific form.
    /// </summary>
    [Theory]
    [InlineData(1.5, 3, "1500")]
    [InlineData(1.5, -4, "0.00015")]
    [InlineData(1.5, 5, "1.5e5")]
    [InlineData(-2, -5, "-2e-5")]
    [InlineData(1, 308, "1e308")]
    [InlineData(1.23456789012345678, 20, "1.23456789012346e20")]
    [InlineData(1, 1e20, "1e1E+20")]
    [InlineData(double.NaN, 7, "NaNe7")]
    [InlineData(double.NaN, double.PositiveInfinity, "NaNeInfinity")]
    [InlineData(-0.0, 0, "0")]
    public void Is_written_and_read_back(double numBase, double numPower, string text)
    {
        Assert.Equal(text, Of(numBase, numPower).ToString());

        // Texts are compared and not values, because digits after the fifteenth are lost and NaN
        // is not equal to itself.
        BigNumber read = new(text);
        Assert.Equal(text, read.ToString());
    }

    [Fact]
    public void Reads_every_form_a_save_may_hold()
    {
        foreach (string text in new[] { "1.5e20", "1.5E+20", "15e19", " 1.5e20 " })
            AssertParts(1.5, 20, new BigNumber(text));
        AssertParts(1.5, 5, new BigNumber("150000"));
        // The text is split at the first e, so the exponent may be "5e3", that is 5000.
        AssertParts(1, 5000, new BigNumber("1e5e3"));
        foreach (string text in new[] { "", "abc", "1,5", "1e" })
            Assert.Throws<FormatException>(() => new BigNumber(text));
    }

    [Fact]
    public void Writes_more_digits_on_request()
    {
        var long17 = Of(1.2345678901234567, 20);
        Assert.Equal("1.234567890123457e20", long17.ToString16());
        Assert.Equal("1.2345678901234567e20", long17.ToString17());
        Assert.Equal("0.0001", NumberText.Of(0.0001));
        Assert.Equal("1E-05", NumberText.Of(0.00001));
        // A tie goes to the even digit.
        Assert.Equal("100000000000000", NumberText.Of(100000000000000.5));
        Assert.Equal("100000000000002", NumberText.Of(100000000000001.5));
        // Rounding to 15 digits carries over into a sixteenth, and with that the form changes to
        // the one with E.
        Assert.Equal("1E+15", NumberText.Of(999999999999999.9));
    }

    /// <summary>
    /// Digits are cut and not rounded, so 1.5 gives "1". A fraction is filled up with zeros to the
    /// wanted length, but a text without one, such as "1500" or "5e20", stays as it is.
    /// </summary>
    [Theory]
    [InlineData(1.5, 0, 0, "1")]
    [InlineData(1.5, 0, 3, "1.500")]
    [InlineData(1.5, 7, 2, "1.50e7")]
    [InlineData(1.23456, 30, 2, "1.23e30")]
    [InlineData(1.5, 3, 2, "1500")]
    [InlineData(5, 20, 2, "5e20")]
    public void Cuts_the_fraction(double numBase, double numPower, int digits, string text) =>
        Assert.Equal(text, Of(numBase, numPower).ToFixed(digits));

    /// <summary>
    /// A blow that kills is reported slightly larger: 150000 becomes 150001, and 1.5e20 gets 1e-8
    /// on its mantissa. At 1.5e-7 nothing is added. Damage of 0.05 is told as 1.
    /// </summary>
    [Theory]
    [InlineData(1.2345678901234567, 4, true, "12346")]
    [InlineData(5, -2, false, "1")]
    [InlineData(1.5, 20, true, "1.50000001e20")]
    [InlineData(1.5, 20, false, "1.5e20")]
    [InlineData(1.5, 5, true, "1.50001e5")]
    [InlineData(1.5, -7, true, "1.5e-7")]
    public void Reports_raid_damage(double numBase, double numPower, bool killed, string text) =>
        Assert.Equal(text, Of(numBase, numPower).ToRaidDamageString(killed));

    /// <summary>
    /// Values beyond the target stop at its limits, and negative ones become 0 in unsigned types. A
    /// float also stops at its largest finite value, but a double goes to infinity. Halves go to
    /// the even number.
    /// </summary>
    [Fact]
    public void Converts_within_the_range_of_the_target()
    {
        Assert.Equal((2, 4), (Of(2.5, 0).ToInt(), Of(3.5, 0).ToInt()));
        Assert.Equal((int.MaxValue, int.MinValue), (Of(1, 10).ToInt(), Of(-1, 10).ToInt()));
        Assert.Equal((uint.MaxValue, 0u), (Of(1, 10).ToUInt(), Of(-1, 0).ToUInt()));
        Assert.Equal((long.MaxValue, long.MinValue), (Of(9.3, 18).ToLong(), Of(-9.3, 18).ToLong()));
        Assert.Equal((ulong.MaxValue, 0ul), (Of(1, 20).ToULong(), Of(-1, 0).ToULong()));
        Assert.Equal((float.MaxValue, -float.MaxValue), (Of(1, 39).ToFloat(), Of(-1, 400).ToFloat()));
        Assert.Equal((double.PositiveInfinity, 0.0), (Of(1, 309).ToDouble(), Of(1, -400).ToDouble()));
    }
}
