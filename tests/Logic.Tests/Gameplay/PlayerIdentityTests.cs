/*
 * Checks what identifies a player and what is told to the outside: id and password, privacy
 * policy, mail subscription, purchases and leaderboard scores. The constructor puts the
 * controllers around a new save without starting the simulation. Events are noted in one list in
 * the order they come. A request to the server stays open until the test answers it or lets it
 * fail, so a test can act while one is under way.
 */
using Logic.Content;
using Logic.Core;
using Logic.Gameplay;
using Logic.Machine;

namespace Logic.Tests.Gameplay;

public sealed class PlayerIdentityTests : LogicTest
{
    private readonly List<string> _told = [];

    public PlayerIdentityTests() => Play(new());

    private static UserDataController Player => Controllers.userDataController;

    [Fact]
    public void A_player_keeps_id_and_password()
    {
        string id = Player.GetUniqueId();
        string password = Player.GetPasswordHash();
        Assert.Matches("^[A-Za-z0-9]{16}$", password);
        // Asked again, both come out unchanged, so they are not made anew at each call.
        Assert.Equal((id, password), (Player.GetUniqueId(), Player.GetPasswordHash()));
        Player.GeneratedNewUniqueId();
        Assert.NotEqual(id, Player.GetUniqueId());
    }

    [Fact]
    public void Each_platform_has_its_privacy_policy()
    {
        UserDataEvents.PrivacyPolicyStatusChanged += accepted => _told.Add(accepted.ToString());
        Player.RejectPrivacyPolicy();
        Player.AcceptPrivacyPolicy();
        // Neither accepting twice nor rejecting before anything was accepted is announced, which
        // is why seven calls leave only five entries.
        Player.AcceptPrivacyPolicy();
        Assert.True(Player.HasAcceptedPrivacyPolicy());
        Machine.Display = DisplayKind.Phone;
        Player.RejectPrivacyPolicy();
        Assert.False(Player.HasAcceptedPrivacyPolicy()); // Nobody is taken to agree.
        Player.AcceptPrivacyPolicy();
        Machine.Android = true;
        // What was accepted before the change to Android does not count there, and the player has
        // to accept again.
        Assert.False(Player.HasAcceptedPrivacyPolicy());
        Player.AcceptPrivacyPolicy();
        Assert.Equal(3, Player.GetUserDataModel().privacyPolicyStatus);
        Player.RejectPrivacyPolicy();
        Assert.Equal(["True", "False", "True", "True", "False"], _told);
    }

    /// <summary>
    /// The whole text has to be a bare address. A space in front or a name around it makes it
    /// invalid, even though it contains a good address. A host without a dot is accepted.
    /// </summary>
    [Theory]
    [InlineData("zoe@example.org", true)]
    [InlineData("zoe@example", true)]
    [InlineData("zoe@example.org.", false)]
    [InlineData("zoe@@example.org", false)]
    [InlineData("@example.org", false)]
    [InlineData(" zoe@example.org", false)]
    [InlineData("Zoe <zoe@example.org>", false)]
    [InlineData("", false)]
    public void Addresses_are_checked_before_they_are_sent(string address, bool isValid) =>
        Assert.Equal(isValid, Player.IsValidEmail(address));

    [Fact]
    public void A_subscription_counts_once_the_server_has_taken_it()
    {
        GameEvents.EmailSubmissionAccepted += () => _told.Add("accepted");
        GameEvents.EmailSubmissionRejected += () => _told.Add("rejected");
        GameEvents.EmailSubmissionFailed += () => _told.Add("failed");
        GameEvents.FirstEmailRegistered += () => _told.Add("first");

        // An error status and a lost connection both count as failed, whereas a normal answer that
        // is not "OK" counts as rejected. None of the three stores the address.
        Subscribe("a@example.org").Answer("Service unavailable", hasErrorStatus: true);
        Subscribe("a@example.org").Fail();
        Subscribe("a@example.org").Answer("Email is not valid");
        Assert.Equal("", Player.GetSubscribedEmail());

        var request = Subscribe("a@example.org");
        // Only one request may be open at a time, so this one is refused even for another address.
        Assert.False(Player.SendEmailSubscriptionRequestToServer("b@example.org"));
        // An ascension meanwhile: other controllers, another save.
        Play(new());
        // The answer arrives after the save was replaced and must still reach the new one. That is
        // why the same address is refused next, being subscribed already, while a different one
        // may be sent.
        request.Answer("OK");
        Assert.False(Player.SendEmailSubscriptionRequestToServer("a@example.org"));
        Subscribe("b@example.org").Answer("OK");

        Assert.Equal("b@example.org", Player.GetSubscribedEmail());
        // The second accepted address replaces the first but is no longer announced as "first".
        Assert.Equal(["failed", "failed", "rejected", "accepted", "first", "accepted"], _told);
    }

    [Fact]
    public void Purchases_are_remembered_with_their_price()
    {
        var order = StaticData.GetAllData<OrderData>()[0];
        Player.RecordInAppPurchase(order.itemId);
        Player.RecordInAppPurchase(order.itemId);
        // An item without an order counts in the total but gets no entry in the history, hence 3
        // purchases and 2 entries.
        Player.RecordInAppPurchase("unknown");
        Assert.Equal(3, Player.GetTotalInAppPurchases());
        Assert.All(Player.GetPurchaseHistory(), purchase => Assert.Equal(
            ("ruby" + order.id, order.itemId, order.priceUsdCents, TestBridge.StartTime),
            (purchase.id, purchase.sku, purchase.priceUsdCents, purchase.timeOfPurchase)));
        Assert.Equal(2, Player.GetPurchaseHistory().Length);
        // One call removes both entries of this item.
        Player.RemoveFromPurchaseHistory(order.itemId);
        Assert.Empty(Player.GetPurchaseHistory());
    }

    [Fact]
    public void Leaderboards_are_for_honest_players()
    {
        GameEvents.ReportScore += (board, score) => _told.Add($"{board} {score}");
        var save = Player.GetUserDataModel();
        save.totalKills = 12;
        Player.ReportScores();
        Machine.IOS = true;
        Player.ReportScores();
        save.isCheater = true;
        Player.ReportScores();
        // Only the second of the three reports gets through: the first is made before the machine
        // is an iOS one, the third after the save is marked as a cheater's.
        Assert.Equal(["monster_kills 12", "world_ascensions 0", "total_relics_found 0", "highest_zone 0"], _told);
    }

    /// <summary>
    /// Requires that the request is taken and returns it as the newest in the machine's list, for
    /// the caller to answer.
    /// </summary>
    private TestBridge.Request Subscribe(string address)
    {
        Assert.True(Player.SendEmailSubscriptionRequestToServer(address));
        return Machine.Requests[^1];
    }
}
