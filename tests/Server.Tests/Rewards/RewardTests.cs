/*
 * Tests coupons and waiting rewards from both sides: `Server.Run` takes the words of a command
 * that creates them, and players redeem or claim them over HTTP. A coupon needs no account, so
 * `NewPlayer` is enough there, while waiting rewards belong to members. The rules checked are that
 * a reward is paid once, that a repeated request gets the same answer, and that limits on uses,
 * days and senders hold.
 */
namespace Server.Tests;

public sealed class RewardTests : ServerTest
{
    [Fact]
    public async Task A_code_pays_each_player_once_and_repeats_its_answer()
    {
        Server.Run("coupon", "Welcome", "rubies=250", "--message", "Hello!", "--uses", "1");
        var ada = NewPlayer("ada");
        // The code is found despite the blank and the capitals, but the answer spells it as it was
        // created.
        var first = await Redeem(ada, " WELCOME", "rubies");
        Assert.Equal(
            """{"code":"Welcome","message":"Hello!","reward":{"type":"rubies","value":"250","data_type":"int","display_label":"250 Rubies"}}""",
            first.Data.ToJsonString());
        // The only use is spent by now. Getting the same text shows that a repeat by the same
        // player is neither refused nor counted, while bob, who comes next, finds nothing left.
        Assert.Equal(first.Text, (await Redeem(ada, "welcome", "rubies")).Text);

        var late = await Redeem(NewPlayer("bob"), "Welcome", "rubies");
        Assert.Equal((400, "This code has been used up."), (late.Status, late.Message));
    }

    [Fact]
    public async Task A_code_says_why_it_does_not_work()
    {
        Server.Run("coupon", "SOULS", "hero_souls=1e50", "--days", "2");
        var ada = NewPlayer("ada");
        // The game lists the types it can grant, and `hero_souls` is not among them. The answer
        // names the missing type and the code is not spent.
        var old = await Redeem(ada, "SOULS", "rubies", "gold");
        Assert.Equal((409, "reward:incompatible", "hero_souls"), (old.Status, old.Reason, (string?)old.Body!["meta"]!["reward_type"]));

        // Three days go past the two that were allowed. The next request supports the type, so the
        // date alone is left to refuse it.
        Server.Clock.Advance(TimeSpan.FromDays(3));
        Assert.Equal("This code is no longer valid.", (await Redeem(ada, "SOULS", "hero_souls")).Message);
        Assert.Equal("There is no such code.", (await Redeem(ada, "", "hero_souls")).Message);
    }

    [Fact]
    public async Task Many_at_once_do_not_use_a_code_too_often()
    {
        Server.Run("coupon", "FEW", "gold=1e12", "--uses", "5");
        // Fifteen different players compete for five uses. If the check and the count were
        // separate steps, more than five could get through.
        var answers = await Task.WhenAll(Enumerable.Range(0, 15).Select(i => Redeem(NewPlayer("player" + i), "FEW", "gold")));
        Assert.Equal(5, answers.Count(answer => answer.Status == 200));
    }

    [Fact]
    public async Task Made_up_players_do_not_use_up_a_code()
    {
        // Nine o'clock is far from midnight, so the minute added below can't start a new day and
        // with it perhaps a new count.
        Server.Clock.MoveTo(new DateTimeOffset(Server.Clock.Time.Date, TimeSpan.Zero).AddHours(9));
        Server.Run("coupon", "MANY", "gold=1e12", "--uses", "25");
        // Twenty made-up names at one address take 20 of 25 uses. Five are left, so the 429 that
        // follows comes from the sender's limit and not from the code.
        for (int i = 0; i < 20; i++)
            Assert.Equal(200, (await Redeem(NewPlayer("eve" + i), "MANY", "gold")).Status);
        Server.Clock.Advance(TimeSpan.FromMinutes(1));
        Assert.Equal(429, (await Redeem(NewPlayer("eve20"), "many", "gold")).Status);
        // eve0 has redeemed it already and only gets her answer again, which the limit does not
        // stop.
        Assert.Equal(200, (await Redeem(NewPlayer("eve0"), "MANY", "gold")).Status);

        var ada = NewPlayer("ada");
        // Another address still gets the code, as the limit is the sender's alone.
        ada.Sender = "203.0.113.7";
        Assert.Equal(200, (await Redeem(ada, "MANY", "gold")).Status);
    }

    [Fact]
    public async Task A_waiting_reward_is_claimed_by_one_game_of_its_account()
    {
        Player ada = await NewMember("ada"), eve = await NewMember("eve");
        Server.Run("reward", ada.Email, "rubies=100", "auto_zararid=1", "--message", "Sorry for the night!");
        Server.Run("reward", ada.Email, "hero_souls=5");

        // `%2C` is an encoded comma. The reward with `hero_souls` is not in the list for this
        // game, only counted, so that the player can be told about it.
        var list = (await ada.Get("/pending-rewards?supported_reward_types=rubies%2Cauto_zararid")).Body!;
        Assert.Equal(1, (int)list["meta"]!["unsupported_rewards_count"]!);
        var reward = Assert.Single(list["data"]!.AsArray())!;
        Assert.Equal(["rubies", "auto_zararid"], reward["rewards"]!.AsArray().Select(item => (string)item!["type"]!));

        string claim = $"/pending-rewards/{reward["id"]}/claim";
        Assert.Equal(404, (await eve.Post(claim)).Status);
        var claimed = await ada.Post(claim);
        // The same game may claim again, for instance after a lost answer, and gets the same text.
        Assert.Equal(claimed.Text, (await ada.Post(claim)).Text);

        var otherGame = NewPlayer("ada-on-her-phone");
        // The same account under another uid: the reward is already bound to the first game, hence
        // 409 and not 404.
        otherGame.Token = ada.Token;
        Assert.Equal(409, (await otherGame.Post(claim)).Status);
        Assert.Empty((await ada.Get("/pending-rewards?supported_reward_types=rubies%2Cauto_zararid")).Data.AsArray());
    }

    /// <summary>
    /// The cases are a negative amount, one beyond 32 bits, no number, no amount at all, an unknown
    /// type, and two skin numbers that are not accepted.
    /// </summary>
    [Theory]
    [InlineData("rubies=-5")]
    [InlineData("rubies=99999999999")]
    [InlineData("gold=NaN")]
    [InlineData("gold")]
    [InlineData("pearls=5")]
    [InlineData("auto_zararid_skin=1")]
    [InlineData("auto_zararid_skin=99")]
    public void Nobody_can_make_a_reward_that_no_game_grants(string reward) =>
        Assert.Throws<FormatException>(() => Server.Run("coupon", "CODE", reward));

    [Fact]
    public void A_reward_for_an_unknown_address_is_refused() =>
        Assert.Throws<FormatException>(() => Server.Run("reward", "nobody@example.org", "rubies=5"));

    /// <summary>
    /// The misspelled option has to stop the command, with another exception than a bad reward; if
    /// it were ignored, the coupon could be used without end.
    /// </summary>
    [Fact]
    public void A_misspelled_limit_makes_no_coupon_without_one() =>
        Assert.Throws<ArgumentException>(() => Server.Run("coupon", "CODE", "rubies=250", "--use", "1"));

    /// <summary>
    /// Without `types` the list goes out empty and not as null.
    /// </summary>
    private static Task<Answer> Redeem(Player player, string code, params string[] types) =>
        player.Post("/v2/coupons/redeem", new { code, supported_reward_types = types });
}
