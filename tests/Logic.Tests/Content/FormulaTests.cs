/*
 * Checks the level formulas that the content names by text, for outsiders, ancients and relic
 * bonuses. Calc takes a level, the formula's name and its parameters as text, and the results are
 * compared as written numbers. The last test goes through the static data itself, so that a
 * formula named there but not known to its model is noticed.
 */
using Logic.Content;
using Logic.Saves;

namespace Logic.Tests.Content;

public sealed class FormulaTests : LogicTest
{
    public FormulaTests() => Play(new UserDataModel());

    /// <summary>
    /// A PartialSum is the cost of all levels up to the given one. Two of them give 14 at level 3
    /// by different ways: 2 + 4 + 8 for the exponential and 1 + 4 + 9 for the quadratic.
    /// </summary>
    [Theory]
    [InlineData("LINEAR10", 7, "70")]
    [InlineData("Linear0_10", 7, "0.7")]
    [InlineData("LinearEzPz", 7, "3")]
    [InlineData("Linear10th", 7, "1")]
    [InlineData("Percent5", 0, "0")]
    [InlineData("Percent5", 1, "5")]
    [InlineData("Exponential", 2, "125")]
    [InlineData("ExponentialPartialSum", 3, "14")]
    [InlineData("QuadraticPartialSum", 3, "14")]
    [InlineData("OnePartialSum", 5, "5")]
    [InlineData("Cubic", 4, "64")]
    [InlineData("RovedidValue", 3, "9000")]
    public void Outsiders(string formula, int level, string expected) =>
        Assert.Equal(expected, new OutsiderModel().Calc(level, formula, "0").ToString());

    /// <summary>
    /// Levels on both sides of a step show where the growth slows. IdleValue gives 25 a level up to
    /// 9, thus 225, and the tenth adds only 24 for 249. DiminishingReturns starts at 0 and comes up
    /// to its first parameter, here 50.
    /// </summary>
    [Theory]
    [InlineData("Exponential", 10, "2", "1024")]
    [InlineData("Linear", 10, "0.5", "5")]
    [InlineData("LumirenRewards", 19, "", "95")]
    [InlineData("LumirenRewards", 39, "", "176")]
    [InlineData("LumirenRewards", 79, "", "278")]
    [InlineData("LumirenRewards", 81, "", "281")]
    [InlineData("QuadraticLumiren", 4, "", "8")]
    [InlineData("QuadraticLumiren", 22, "", "97")]
    [InlineData("IdleValue", 9, "", "225")]
    [InlineData("IdleValue", 10, "", "249")]
    [InlineData("IdleValue", 99, "", "2025")]
    [InlineData("IdleValue", 101, "", "2055")]
    [InlineData("AscendGoldAmount", 3, "", "1000")]
    [InlineData("AscendGoldAmount", 20, "", "8e8")]
    [InlineData("DiminishingReturns", 0, "50,-0.1", "0")]
    [InlineData("DiminishingReturns", 100000, "50,-0.1", "50")]
    public void Ancients(string formula, int level, string parameters, string expected) =>
        Assert.Equal(expected, new AncientModel().Calc(level, formula, parameters).ToString());

    [Fact]
    public void Relic_bonuses_grow_on_where_ancients_stop()
    {
        var bonus = new ItemBonusTypeModel();
        // The name is spelt with a t here and with a d for ancients, so the two can't be exchanged
        // in the content.
        Assert.Equal(1.2e9, bonus.Calc(12, "AscentGoldAmount", "").ToDouble(), 0);
        // 2040 is the value of level 100, midway between 2025 at 99 and 2055 at 101. The level is
        // thus rounded; a straight line between the two would give 2034 at 99.6.
        Assert.Equal(2040, bonus.Calc(99.6, "IdleValue", "").ToDouble(), 6);
        // GetFormula answers null for an unknown name, while Calc throws.
        Assert.Null(bonus.GetFormula("Linear"));
        Assert.Throws<KeyNotFoundException>(() => bonus.Calc(1, "Linear", ""));
    }

    [Fact]
    public void Every_ancient_and_outsider_of_the_game_can_be_priced()
    {
        foreach (var data in StaticData.GetAllData<AncientData>())
        {
            var ancient = new AncientModel { id = data.id };
            // The cost is asked for by adding PartialSum to the name in the data, so a cost
            // formula for ancients needs a summed form under that name too.
            Assert.True(ancient.Calc(3, data.levelCostFormula + "PartialSum", data.levelCostParams) > 0, data.name);
            // An ancient at level 0 must have no effect.
            Assert.Equal(0, ancient.Calc(0, data.levelAmountFormula, data.levelAmountParams).ToDouble());
        }
        foreach (var data in StaticData.GetAllData<OutsiderData>())
        {
            Assert.True(new OutsiderModel().Calc(1, data.levelCostFormula, "0") > 0, data.name);
            Assert.True(new OutsiderModel().Calc(1, data.levelAmountFormula, "0") > 0, data.name);
        }
        foreach (var data in StaticData.GetAllData<ItemBonusTypeData>())
            Assert.True(new ItemBonusTypeModel().Calc(1, data.levelAmountFormula, "") > 0, data.name);
    }
}
