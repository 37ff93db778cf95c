/*
 * Checks how pending rewards and coupons are asked for, and how the typed value of a reward is
 * read. The stories set one canned body with Answer, call the SDK, then compare both the result
 * and LastRequest. The value tests build a RewardItem directly and send nothing.
 */
namespace Sdk.Tests.Rewards;

public sealed class RewardTests : SdkTest
{
    [Fact]
    public void Rewards_are_listed_and_claimed() => Play(async () =>
    {
        Answer("""{"data":[{"id":5,"rewards":[{"type":"rubies","value":250,"data_type":"int"}]}],"meta":{"unsupported_rewards_count":2}}""");
        var list = await Tallowmere.PendingRewards.ListAsync(new() { SupportedRewardTypes = ["rubies", "gold"] });
        // The types travel as one value joined by a comma, which is escaped as %2C.
        Assert.Equal("GET /api/games/game-1/pending-rewards?supported_reward_types=rubies%2Cgold", LastRequest.Line);
        Assert.Equal((2, 250), (list.UnsupportedRewardsCount, list.Rewards.Single().Rewards.Single().IntValue));

        Answer("""{"data":{"id":5}}""");
        Assert.Equal(5, (await Tallowmere.PendingRewards.ClaimAsync(5))!.Id);
        Assert.Equal("POST /api/games/game-1/pending-rewards/5/claim", LastRequest.Line);

        Answer("""{"data":[]}""");
        await Tallowmere.PendingRewards.ListAsync(new() { SupportedRewardTypes = null });
        // A null list doesn't drop the parameter; it is sent with an empty value.
        Assert.Equal("GET /api/games/game-1/pending-rewards?supported_reward_types=", LastRequest.Line);
    });

    /// <summary>
    /// The data type decides how the raw text is read. None gives null even for "5", Int ignores
    /// spaces around the number, and Double takes group commas and exponents: "1,000.5e1" is 1000.5
    /// times 10, so 10005. String hands the text over as it is, even when it looks like JSON.
    /// </summary>
    [Theory]
    [InlineData(RewardDataType.None, "5", null)]
    [InlineData(RewardDataType.Int, " -5 ", -5)]
    [InlineData(RewardDataType.Double, "1,000.5e1", 10005.0)]
    [InlineData(RewardDataType.Double, "+Infinity", double.PositiveInfinity)]
    [InlineData(RewardDataType.Double, "NaN", double.NaN)]
    [InlineData(RewardDataType.String, "{}", "{}")]
    public void A_value_is_what_its_type_says(RewardDataType type, string text, object? value) =>
        Assert.Equal(value, new RewardItem { ValueDataType = type, RawValue = text }.Value);

    [Fact]
    public void A_value_of_another_type_is_refused()
    {
        // The typed getters don't convert: 250 would fit into a double, yet DoubleValue throws
        // because the item says Int.
        var item = new RewardItem { ValueDataType = RewardDataType.Int, RawValue = "250" };
        Assert.Throws<InvalidCastException>(() => item.DoubleValue);
        Assert.Throws<InvalidCastException>(() => item.DictionaryValue);
        Assert.Equal(2, new RewardItem { ValueDataType = RewardDataType.Json, RawValue = """{"a":1,"b":[]}""" }.DictionaryValue!.Count);
    }

    [Fact]
    public void A_code_brings_a_reward_or_a_reason() => Play(async () =>
    {
        // Here the value is a text, "5", while the listed reward above has the number 250; both
        // must be read as int.
        Answer("""{"data":{"code":"GIFT","message":"Enjoy","reward":{"type":"rubies","value":"5","data_type":"int"}}}""");
        var coupon = (await Tallowmere.Coupons.RedeemAsync(new() { Code = "gift", SupportedRewardTypes = ["rubies"] }))!;
        Assert.Equal("POST /api/games/game-1/v2/coupons/redeem", LastRequest.Line);
        // The code goes out as typed; the capitals in the result come from the answer.
        Assert.Equal("""{"code":"gift","supported_reward_types":["rubies"]}""", LastRequest.Body);
        Assert.Equal(("GIFT", "Enjoy", 5), (coupon.Code, coupon.Message, coupon.Reward.IntValue));

        Answer("{\"message\":\"Used up\"}", 400);
        var refused = await Assert.ThrowsAsync<CouponRedeemException>(() => Tallowmere.Coupons.RedeemAsync(new()));
        Assert.Equal("Used up", refused.LocalizedDisplayMessage);

        // ThrowsAsync wants the exact type, so this 404 must stay a plain network exception and
        // not become a CouponRedeemException like the 400 above.
        Answer("{}", 404);
        await Assert.ThrowsAsync<TallowmereNetworkException>(() => Tallowmere.Coupons.RedeemAsync(new()));
    });
}
