/*
 * Creates the stores and helpers that several endpoint classes share, then lets each class map its
 * own addresses, either below the game's prefix or on the site itself. ServerHost calls it once
 * while it builds the application.
 */
using Server.Accounts;
using Server.Analytics;
using Server.Clans;
using Server.CloudSaves;
using Server.Data;
using Server.News;
using Server.Rewards;
using Server.Store;

namespace Server.Hosting;

/// <summary>Who answers what.</summary>
internal static class Routes
{
    public static void Map(
        WebApplication site, Database database, ServerClock clock, Throttle throttle, Outbox outbox, ServerOptions options)
    {
        var accounts = new AccountStore(database, clock, new PasswordHash(options.PasswordRounds));
        var links = new MailLinks(database, clock, throttle, outbox, site.Logger);
        // Cloud saves and phone saves must get this same instance, or they would not share what it
        // holds.
        var transfers = new Transfers();

        // Whatever is mapped on this group gets the prefix in front of its address.
        var game = site.MapGroup("/api/games/vellmoor-1");
        new AccountEndpoints(accounts, links, throttle, outbox).Map(game);
        new CloudSaveEndpoints(accounts, new CloudSaveStore(database, clock), transfers, throttle).Map(game);
        new CouponEndpoints(database, clock, throttle).Map(game);
        new PendingRewardEndpoints(database, clock, accounts).Map(game);
        new PriceEndpoints(database, clock, throttle).Map(game);
        new PurchaseEndpoints(database, clock, throttle).Map(game);
        new AnnouncementEndpoints(database, clock, throttle).Map(game);
        new EventEndpoints(database, clock, throttle).Map(game);

        // From here on the classes get the site, so their addresses stand without the prefix.
        new PhoneSaves(database, clock, transfers).Map(site, options.TakesPhoneSaves);
        new ClanEndpoints(database, clock, throttle).Map(site);
        new OfferEndpoints(database, clock).Map(site);
        new AccountPages(accounts, links).Map(site);
        new SitePages(database, clock, throttle).Map(site);
    }
}
