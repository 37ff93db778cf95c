/*
 * Puts together the addresses of servers, store pages and community links from the current
 * deployment. Server addresses join a configured host to a fixed path and come out empty when the
 * host is missing or fails IsSafe. Links are taken as configured, without that check, and store
 * redirects add a query to a script on the statistics server. Each property reads the deployment
 * again on every access, so callers must be ready for an empty string at any time.
 */
using Logic.Content;
using Logic.Machine;

namespace Logic.Core;

/// <summary>Every address that the game knows. The hosts come from the deployment; no host, no address.</summary>
public static class URLs
{
    /// <summary>
    /// The path is a lone slash, so a usable address ends in exactly one slash however the host was
    /// written.
    /// </summary>
    public static string CLOUD_SAVE_SERVER_URL => Server("saves", "/");
    public static string TIMESTAMP_URL => Server("saves", "/timestamp.php");
    public static string GUILD_URL => Server("clans", "/clans/");
    public static string EMAIL_SUBSCRIPTION_URL => Server("payments", "/survey/subscribe_mobile.php");

    public static string TRACKING_URL => Server("statistics", "/p.png");
    public static string MAID_URL => Server("statistics", "/maidTest/maid.php");
    /// <summary>
    /// The marks %1, %2 and %3 are returned as they stand; the caller has to fill in user, highest
    /// zone and time played, in that order.
    /// </summary>
    public static string SURVEY_URL =>
        Server("statistics", "/surveys/Vellmoor1.html?UID=%1&highestZone=%2&timeplayed=%3");

    public static string OFFER_REQUEST_URL => Server("offers", "/requestoffer.php");
    public static string OFFER_LOG_EVENT_URL => Server("offers", "/logevent.php");
    public static string AVAILABLE_OFFER_SKUS_URL => Server("offers", "/getgameskus.php");
    public static string OFFER_TRANSLATIONS_URL => Server("offers", "/gettranslatedtext.php");
    public static string GET_DEVICE_VALUE_URL => Server("offers", "/getdevicevalue.php");

    public static string TALLOWMERE_SDK_URL => Server("accounts", "/api");
    public static string PRIVACY_POLICY_URL => Server("website", "/privacy-policy.php");
    public static string TERMS_OF_USE_URL => Server("website", "/terms-and-conditions.php");

    /// <summary>
    /// Both mobile store addresses lead through the statistics server, so without that host they
    /// are empty even if their redirect queries are configured.
    /// </summary>
    public static string APP_STORE_URL => Redirect(Deployment.Current.AppStoreRedirect);
    public static string GOOGLE_PLAY_STORE_URL => Redirect(Deployment.Current.GooglePlayRedirect);
    public static string STEAM_APP_URL => Link("desktopStorePage");
    public static string STEAM_IAP_URL => Link("desktopStore");
    public static string XBOX_APP_URL => Link("xboxStorePage");
    public static string PLAYSTATION_APP_URL => Link("playstationStorePage");

    public static string DISCORD_URL => Link("chat");
    public static string REDDIT_URL => Link("forum");
    public static string DEV_TWITTER_URL => Link("socialMedia");
    public static string GRUBHOLLOW_URL => Link("grubhollow");
    public static string GRUBHOLLOW_ANDROID_URL => Link("grubhollowAndroid");
    public static string GRUBHOLLOW_IOS_URL => GRUBHOLLOW_URL;
    public static string GALLOWMARCH_URL => Link("gallowmarch");

    /// <summary>
    /// Unlike the server addresses this is never empty: the prefix remains even when no support
    /// address is set.
    /// </summary>
    public static string CUSTOMER_SUPPORT_EMAIL => "mailto:" + Deployment.Current.SupportEmail;

    /// <summary>The one place where an address could be rewritten.</summary>
    public static string GetURL(string text) => text;

    /// <summary>
    /// An unknown name and a name with a null value both give an empty string.
    /// </summary>
    private static string Link(string name) => Deployment.Current.Links.GetValueOrDefault(name) ?? "";

    private static string Server(string name, string path)
    {
        // Paths begin with a slash, so those at the end of the host are cut off to avoid a double
        // one. A missing host becomes an empty string, which is no absolute address and therefore
        // fails IsSafe below.
        string host = Deployment.Current.Servers.GetValueOrDefault(name)?.TrimEnd('/') ?? "";
        return IsSafe(host) ? host + path : "";
    }

    /// <summary>What goes over the net is encrypted. Nothing else can read along on this machine.</summary>
    public static bool IsSafe(string host) => Uri.TryCreate(host, UriKind.Absolute, out var uri)
        && (uri.Scheme == Uri.UriSchemeHttps || uri.Scheme == Uri.UriSchemeHttp && uri.IsLoopback);

    /// <summary>For whoever wrote the address; null when it can be used.</summary>
    public static string? FindFault(string host) =>
        IsSafe(host) ? null : $"\"{host}\" is no server's address: it begins with https://, or with http:// on this machine.";

    private static string Redirect(Dictionary<string, string?> query)
    {
        // Without a script address the query must not be added, or callers would get a non-empty
        // text that leads nowhere.
        string script = Server("statistics", "/redirect.php");
        return script.Length == 0 ? "" : DataLoader.ParameterizedUrl(script, query);
    }
}
