/*
 * Pins the life of immortals by level and the life left after the members' damage, which comes as
 * texts.
 */
using Logic.Clans;
using Logic.Core;

namespace Logic.Tests.Clans;

public sealed class RaidFormulasTests
{
    [Theory]
    [InlineData(1, "5250")]
    [InlineData(2, "15750")]
    [InlineData(3, "26250")]
    [InlineData(4, "31500")]
    [InlineData(6, "94500")]
    [InlineData(7, "141750")]
    public void An_immortal_grows_with_its_level(int level, string life) =>
        Assert.Equal(new BigNumber(life).ToString(), RaidFormulas.GetImmortalLife(level).ToString());

    /// <summary>Plain subtraction would leave a trace of each life.</summary>
    [Fact]
    public void Damage_of_a_whole_life_leaves_none()
    {
        // 18390 + 13110 = 31500, the whole life at level 4. The result must be exactly 0, also at
        // 1e12.
        Assert.Equal(0, RaidFormulas.GetLifeLeft(RaidFormulas.GetImmortalLife(4), ["18390", "13110"]));
        Assert.Equal(0, RaidFormulas.GetLifeLeft(1e12, ["50", "999999999950"]));
    }
}
