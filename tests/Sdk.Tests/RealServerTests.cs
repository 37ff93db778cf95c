/*
 * Plays whole SDK stories against a ServerHost instead of canned answers. PlayOnServer starts the
 * host on this test's own data folder, points Config at it, starts the SDK and hands the host to
 * the story, all on the one thread of FrameThread. Stories talk to the server through the SDK, and
 * act as its operator through server.Run. Those that need a verified player call Register first
 * and OpenMailedLink after it, because the link comes from the mail to that address.
 */
using System.Text.RegularExpressions;
using Server.Hosting;

namespace Sdk.Tests;

/// <summary>The SDK against the server of src/Server: both must mean the same by every name.</summary>
public sealed partial class RealServerTests : SdkTest
{
    private const string Email = "ann@example.org";

    private readonly string _folder = Directory.CreateTempSubdirectory("server").FullName;

    [Fact]
    public void A_new_player_gets_an_account_and_a_cloud_save() => PlayOnServer(async server =>
    {
        // Nobody is registered yet, so the login is refused as a validation error that carries a
        // text for the player.
        var wrong = await Assert.ThrowsAsync<TallowmereValidationException>(() => Tallowmere.Auth.LoginAsync(new() { Email = Email, Password = "?" }));
        Assert.NotNull(wrong.LocalizedDisplayMessage);

        await Register();
        // Registering already signs the player in, as no login follows, but cloud saves stay
        // closed until the mailed link has been opened.
        await Assert.ThrowsAsync<TallowmereEmailNotVerifiedException>(Tallowmere.CloudSaves.GetAllAsync);
        await Tallowmere.Auth.ResendEmailVerificationAsync();
        await OpenMailedLink(server);
        var user = (await Tallowmere.Auth.GetProfileAsync())!;
        Assert.Equal(("ann", Email, true), (user.Username, user.Email, user.IsEmailVerified));

        // The cast keeps the low eight bits, so the bytes wrap: index 9 gives 279, stored as 23.
        // As 31 is odd, each of the 256 byte values turns up.
        byte[] file = [.. Enumerable.Range(0, 50_000).Select(i => (byte)(i * 31))];
        var info = new CloudSaveInfo { File = file, PlayTime = TimeSpan.FromMinutes(90), StartedPlayingAt = Clock.GetUtcNow(), Metadata = { ["name"] = "Größe", ["zone"] = 7 } };
        // A null id creates a save. The second call passes the id it got, so it must change that
        // save; Single further down fails if it made another.
        var save = (await Tallowmere.CloudSaves.UpdateOrCreateAsync(null, info))!;
        info.Metadata["zone"] = 8;
        Assert.Equal(save.Id, (await Tallowmere.CloudSaves.UpdateOrCreateAsync(save.Id, info))!.Id);

        var found = (await Tallowmere.CloudSaves.GetAllAsync()).Single();
        // The zone was 7 at creation and 8 at the update, so 8 shows that the update's metadata
        // arrived. Numbers in the metadata are read back as long.
        Assert.Equal(("Größe", 8L, TimeSpan.FromMinutes(90), GamePlatform.Desktop, Clock.GetUtcNow().UtcDateTime),
            (found.GetMetadata("name", ""), found.GetMetadata("zone", 0L), found.PlayTime, found.Platform, found.StartedPlayingAt!.Value.ToUniversalTime()));
        Assert.Equal(file, await Tallowmere.CloudSaves.DownloadAsync(save.Id));

        await Tallowmere.CloudSaves.DeleteAsync(save.Id);
        Assert.Empty(await Tallowmere.CloudSaves.GetAllAsync());
        await Tallowmere.Auth.LogoutAsync();
        await Assert.ThrowsAsync<TallowmereUnauthorizedException>(Tallowmere.Auth.GetProfileAsync);
    });

    [Fact]
    public void Codes_and_rewards_are_paid_out() => PlayOnServer(async server =>
    {
        await Register();
        await OpenMailedLink(server);
        // The code is created in capitals and redeemed in small letters, so its case must not
        // matter.
        server.Run("coupon", "WELCOME", "rubies=250", "--message", "Hello!");
        server.Run("reward", Email, "rubies=10");
        server.Run("reward", Email, "hero_souls=5");

        var coupon = (await Tallowmere.Coupons.RedeemAsync(new() { Code = "welcome", SupportedRewardTypes = ["rubies"] }))!;
        Assert.Equal(("Hello!", "rubies", 250), (coupon.Message, coupon.Reward.Type, coupon.Reward.IntValue));
        await Assert.ThrowsAsync<CouponRedeemException>(() => Tallowmere.Coupons.RedeemAsync(new() { Code = "no such" }));

        var list = await Tallowmere.PendingRewards.ListAsync(new() { SupportedRewardTypes = ["rubies"] });
        // Two rewards wait, but the request names only rubies: hero_souls is counted here and left
        // out of the list, which is why Single works below.
        Assert.Equal(1, list.UnsupportedRewardsCount);
        var claimed = (await Tallowmere.PendingRewards.ClaimAsync(list.Rewards.Single().Id))!;
        Assert.Equal(10, claimed.Rewards.Single().IntValue);
    });

    [Fact]
    public void The_store_and_the_news_are_understood() => PlayOnServer(async server =>
    {
        // The answer carries both the price asked for and the local one. Only the currency of the
        // local price is checked, not its amount.
        var price = await Tallowmere.Prices.LocalizeAsync(new() { Price = new(4.99m, "USD"), ExpectedCountry = "DE", ExpectedCurrency = "EUR" });
        Assert.Equal(("EUR", new Money(4.99m, "USD")), (price.Localized.Currency, price.Requested));

        var purchase = (await Tallowmere.Purchases.StoreAsync(new()
        {
            Sku = "rubies",
            Price = price.Localized,
            PriceLocalizationId = price.PriceLocalizationId,
            TransactionId = "T1",
            PaymentGateway = PaymentGateway.Stripe,
        }))!;
        // Compares the whole purchase, so a field that differs between storing and reading back
        // fails here.
        Assert.Equal(purchase, await Tallowmere.Purchases.GetAsync(purchase.Id));

        // With nothing announced yet the answer is null, not an error.
        Assert.Null(await Tallowmere.Announcements.FetchAsync(withImage: false));
        server.Run("announce", "News", "A new land");
        var news = (await Tallowmere.Announcements.FetchAsync(withImage: false))!;
        Assert.Equal(("News", "A new land"), (news.Title, news.Body));
        await Tallowmere.Announcements.SendInteractionAsync(news);
    });

    [Fact]
    public void Events_whose_answer_was_lost_are_sent_again() => PlayOnServer(async server =>
    {
        // Spoils the answer to one events request only. The first flush neither throws nor reports
        // anything as sent, and the second must deliver the same events.
        server.Faults.Add("/v2/events", Faults.LostAnswer, times: 1);
        List<int> sent = [];
        Tallowmere.Analytics.AnalyticsSent += (_, e) => sent.Add(e.Events.Count);
        Tallowmere.Analytics.SendEvent("x");
        await Tallowmere.Analytics.FlushAsync();
        Assert.Empty(sent);
        await Tallowmere.Analytics.FlushAsync();
        // The story sends only "x"; the second event in the batch is the SDK's own.
        Assert.Equal([2], sent);
    });

    private void PlayOnServer(Func<ServerHost, Task> story) => FrameThread.Run(async () =>
    {
        // The inner block disposes the server before its data folder is deleted below.
        await using (var server = await ServerHost.StartAsync(new() { DataFolder = _folder, PasswordRounds = 100 }))
        {
            (Config.Endpoint, Config.GameSlug) = (server.Address + "/api", "vellmoor-1");
            // Without this, Tallowmere.Analytics throws even after the start.
            Config.Analytics = new() { Enabled = true };
            Tallowmere.Initialize(Config);
            await story(server);
        }
        Directory.Delete(_folder, recursive: true);
    });

    private static Task Register() => Tallowmere.Auth.RegisterAsync(new()
    {
        Username = "ann",
        Email = Email,
        Password = "correct horse",
        PasswordConfirmation = "correct horse",
        TermsOfService = true,
    });

    private static async Task OpenMailedLink(ServerHost server)
    {
        // Opens the link with a plain client that knows nothing of the SDK's token. GetStringAsync
        // throws on an error status, so a link that doesn't work fails the story.
        using var browser = new HttpClient();
        await browser.GetStringAsync(Link().Match(server.Outbox.GetLastMail(Email)!).Value);
    }

    /// <summary>
    /// Match takes the first run that starts with http and ends before white space, so a full stop
    /// right behind the link would be taken along.
    /// </summary>
    [GeneratedRegex(@"http\S+")]
    private static partial Regex Link();
}
