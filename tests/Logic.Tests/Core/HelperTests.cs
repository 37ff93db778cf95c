/*
 * Tries the small helpers: random draws that are not saved, bit flags, the quick look at JSON,
 * reading a model from text, and running an action that may fail in one expected way.
 */
using Logic.Core;
using Random = Logic.Core.Random;

namespace Logic.Tests.Core;

public class HelperTests : LogicTest
{
    [Fact]
    public void Unsaved_draws_stay_in_their_range()
    {
        Rnd.Seed(1);
        int[] counts = new int[3];
        for (int i = 0; i < 3000; i++)
        {
            counts[Rnd.ToInteger(3)]++;
            Assert.InRange(Rnd.PercentageRange(100, 0.25), 75, 125);
            Assert.False(Rnd.ToBoolean(0));
            Assert.True(Rnd.ToBoolean(1));
        }

        // Three numbers share 3000 draws, about 1000 each. The fixed seed keeps the counts the
        // same from run to run.
        Assert.All(counts, count => Assert.InRange(count, 850, 1150));
        Assert.Equal(5, Rnd.ToInteger(5, 5));
    }

    [Fact]
    public void Flags()
    {
        // 6 has the bits 4 and 2. All asked bits must be set, so 3 fails for want of bit 1, while
        // 0 asks for nothing and passes.
        Assert.True(6.HasFlags(2) && 6.HasFlags(0) && !6.HasFlags(3));
        // One shared bit is enough: 10 shares 2 with 6, 9 shares none. The sign bit alone doesn't
        // count as a flag.
        Assert.True(6.HasAnyFlags(10) && !6.HasAnyFlags(9) && !int.MinValue.HasAnyFlags(int.MinValue));
        Assert.Equal((7, 4), (6.AddFlags(1), 6.RemoveFlags(3)));
    }

    /// <summary>
    /// Only the first and the last character are looked at, so a leading blank already makes it
    /// false.
    /// </summary>
    [Theory]
    [InlineData("", false)]
    [InlineData("{}", true)]
    [InlineData("[1]", true)]
    [InlineData("{]", false)]
    [InlineData(" {}", false)]
    [InlineData("{", false)]
    public void Tells_json_by_its_brackets(string text, bool isJson) =>
        Assert.Equal(isJson, StringFuncs.IsPotentialJSON(text));

    [Fact]
    public void A_text_that_fits_no_model_gives_none()
    {
        Assert.Equal(7, StringFuncs.ToModel<Random>("""{"seed":7}""")?.seed);
        Assert.Null(StringFuncs.ToModel<Random>("no json"));

        // With Debug on, the same bad text throws and is no longer turned into null.
        Machine.Debug = true;
        Assert.ThrowsAny<Exception>(() => StringFuncs.ToModel<Random>("no json"));
    }

    [Fact]
    public void Only_the_expected_kind_of_failure_is_caught()
    {
        List<string> caught = [];
        // ArgumentNullException derives from the expected type and is caught as well.
        Funcs.Execute<ArgumentException>(() => throw new ArgumentNullException("a"), e => caught.Add(e.ParamName!));
        Assert.Equal(["a"], caught);
        Assert.Throws<InvalidOperationException>(
            () => Funcs.Execute<ArgumentException>(() => throw new InvalidOperationException(), null));
    }
}
