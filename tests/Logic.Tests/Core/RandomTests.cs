/*
 * Checks the seeded random generator: its exact sequence, its state across a save, its ranges, the
 * seeds it accepts and its weighted choices. Exact draws matter because a reloaded game has to
 * continue the same sequence. Seeded gives a fresh generator, so expectations start from a known
 * first draw. The alias settles the clash with System.Random.
 */
using Random = Logic.Core.Random;

namespace Logic.Tests.Core;

public class RandomTests
{
    private static Random Seeded(uint seed) => new Random().SRand(seed);

    [Fact]
    public void Repeats_the_same_sequence_after_a_reload()
    {
        var random = Seeded(1);
        // A draw is the one before times 16807, modulo 2147483647. From seed 1 that gives 16807,
        // then 16807 x 16807 = 282475249.
        Assert.Equal([16807, 282475249, 1622650073], [random.Rand(), random.Rand(), random.Rand()]);

        var reloaded = new Random();
        reloaded.SetValuesFromJsonString(random.ToJsonString(), true);
        // Three draws were made before saving, so the reloaded generator continues with the
        // fourth. Both the state and the count of uses must have been saved.
        long last = 0;
        for (int draw = 4; draw <= 10000; draw++)
            last = reloaded.Rand();
        Assert.Equal((1043618065, 10000u), (last, reloaded.numUses));
    }

    [Fact]
    public void Ranges_include_their_ends()
    {
        // Seed 12345 first draws 207482415, which leaves 3 when divided by the 6 possible values,
        // and 1 + 3 = 4. A float can hold only the neighbour 207482416, which leaves 4.
        Assert.Equal(4, Seeded(12345).Range(1, 6));
        Assert.Equal(4u, Seeded(12345).Range(1u, 6u));
        Assert.Equal(4L, Seeded(12345).Range(1L, 6L));
        Assert.Equal(4, Seeded(12345).Integer(1, 6));
        // As a float the draw is one larger.
        Assert.Equal(5f, Seeded(12345).Range(1f, 6f));
    }

    [Fact]
    public void A_fraction_can_reach_one()
    {
        // 16807 x 739806647 leaves the largest draw.
        var random = Seeded(739806647);
        Assert.Equal(Random.RAND_MAX, random.Rand());
        Assert.Equal(1, Seeded(739806647).RandFloat());
        // A fraction of exactly 1 is not below the chance of 1.0, so even this chance can fail.
        Assert.False(Seeded(739806647).Boolean(1.0));
    }

    [Fact]
    public void Refuses_seeds_that_would_stand_still()
    {
        Assert.Throws<InvalidOperationException>(() => new Random().Rand());
        // From 0 or the modulus, further draws would all be 0. A seed above the modulus is reduced
        // instead: 2147483648 becomes 1.
        foreach (long seed in new[] { 0, 2147483647, -5 })
            Assert.Throws<ArgumentException>(() => new Random().SRand(seed));
        Assert.Equal(1, new Random().SRand(2147483648L).seed);

        // SafeSeed replaces unusable seeds by 1 where SRand would throw, and leaves a usable one
        // as it is.
        uint[] safe = [Random.SafeSeed(0), Random.SafeSeed(Random.RAND_MAX * 3L), Random.SafeSeed(12345), Random.SafeSeed(-5)];
        Assert.Equal("1 1 12345 1", string.Join(' ', safe));
    }

    [Fact]
    public void Choices_come_up_by_their_weight()
    {
        var random = Seeded(99);
        Dictionary<string, uint> weights = new() { ["often"] = 700, ["never"] = 0, ["seldom"] = 300 };
        int often = Enumerable.Range(0, 10000).Count(_ => random.WeightedChoice(weights) == "often");
        // About 7000 are expected. The seed is fixed, so the count is the same in each run.
        Assert.InRange(often, 6800, 7200);
        Assert.Equal(10000u, random.numUses);

        // The lightest choice is also drawn by 0: for weights of 1 and 2 that makes it 2 of 4.
        weights = new() { ["two"] = 2, ["one"] = 1 };
        int one = Enumerable.Range(0, 10000).Count(_ => random.WeightedChoice(weights) == "one");
        Assert.InRange(one, 4800, 5200);

        weights = new() { ["a"] = 0 };
        // Weights that add up to 0 are refused before a number is drawn, so the count of uses
        // stays at 20000.
        Assert.Throws<ArgumentException>(() => random.WeightedChoice(weights));
        Assert.Equal(20000u, random.numUses);
    }
}
