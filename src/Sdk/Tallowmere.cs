/*
 * Holds the SDK's state for the whole process: the configuration, the storage, the signed-in token
 * and one instance of each service. Initialize fills these once, and the properties throw until
 * then. The services send through TallowmereHttpClient, which in turn reads the configuration,
 * locale and token from here for its headers. Only ResetForTesting empties it all, so that
 * Initialize can run again.
 */
namespace TallowmereSdk;

/// <summary>
/// The one door to the maker's game services. The game calls <see cref="Initialize"/> once and then finds the services here.
/// Everything is called on the main thread, and answers arrive there.
/// </summary>
public static partial class Tallowmere
{
    public const string Version = "12.0.0";

    /// <summary>Where src/Server listens when nobody says otherwise.</summary>
    internal const string DefaultEndpoint = "http://127.0.0.1:8787/api";

    /// <summary>
    /// Being set is what counts as initialized, both for IsInitialized and for the check against a
    /// second Initialize.
    /// </summary>
    private static TallowmereConfig? _config;
    private static TallowmereAnnouncementsService? _announcements;
    private static TallowmereCouponsService? _coupons;
    private static TallowmereAuthService? _auth;
    private static TallowmereAnalyticsService? _analytics;
    private static TallowmereCloudSavesService? _cloudSaves;
    private static TallowmerePricesService? _prices;
    private static TallowmerePendingRewardsService? _pendingRewards;
    private static TallowmerePurchasesService? _purchases;

    /// <summary>
    /// Handlers are kept by TallowmereHttpClient itself, so they can be added before Initialize.
    /// </summary>
    public static event EventHandler<RequestSendingEventArgs>? RequestSending
    {
        add => TallowmereHttpClient.RequestSending += value;
        remove => TallowmereHttpClient.RequestSending -= value;
    }

    public static event EventHandler<ResponseReceivedEventArgs>? ResponseReceived
    {
        add => TallowmereHttpClient.ResponseReceived += value;
        remove => TallowmereHttpClient.ResponseReceived -= value;
    }

    public static bool IsInitialized => _config != null;

    /// <summary>The very object given to <see cref="Initialize"/>: what is changed in it counts from the next request on, but for the address.</summary>
    public static TallowmereConfig Config => _config ?? throw NotInitialized();

    public static TallowmereAnnouncementsService Announcements =>
        _announcements ?? throw new InvalidOperationException("Announcements has not been initialized.");

    public static TallowmereCouponsService Coupons => _coupons ?? throw NotInitialized();
    public static TallowmereAuthService Auth => _auth ?? throw NotInitialized();

    /// <summary>Fails also when the configuration leaves analytics switched off.</summary>
    public static TallowmereAnalyticsService Analytics => _analytics ?? throw NotInitialized();

    public static TallowmereCloudSavesService CloudSaves => _cloudSaves ?? throw NotInitialized();
    public static TallowmerePricesService Prices => _prices ?? throw NotInitialized();
    public static TallowmerePendingRewardsService PendingRewards => _pendingRewards ?? throw NotInitialized();
    public static TallowmerePurchasesService Purchases => _purchases ?? throw NotInitialized();

    /// <summary>
    /// Falls back to the system's clock before Initialize instead of throwing.
    /// </summary>
    internal static TimeProvider Clock => _config?.Host.Clock ?? TimeProvider.System;

    public static void Initialize(TallowmereConfig config)
    {
        if (_config != null)
            throw new InvalidOperationException("The TallowmereSDK has already been initialized.");
        if (string.IsNullOrWhiteSpace(config.GameSlug))
            throw new InvalidOperationException("TallowmereConfig.GameSlug is required. Set it in the TallowmereConfig object passed to Initialize().");

        // Must come before the services are made, as GetServiceUrl needs an endpoint and
        // PricesService and PurchasesService build their address in the constructor. It appends
        // "/games/", so "/api/" is cut to "/api" to avoid a double slash. The result is written
        // into the caller's own object.
        config.Endpoint = (config.Endpoint ?? DefaultEndpoint).TrimEnd('/');
        _config = config;
        _storage = config.StorageDriver ?? new PreferencesStorageDriver(config.Host);
        // Sets the field and not the AuthToken property: a token restored from storage is no
        // change, so it is not stored again and raises no AuthTokenChanged.
        _authToken = _storage.Get(AuthTokenKey);

        _announcements = new(config);
        _coupons = new(config);
        _auth = new(config);
        // With analytics null or disabled the field stays null, and the Analytics property throws
        // even after Initialize.
        if (config.Analytics is { Enabled: true })
            _analytics = new(config, _storage);
        _cloudSaves = new(config);
        _prices = new(config);
        _pendingRewards = new(config);
        _purchases = new(config);
    }

    /// <summary>Back to how a new process finds it. What is stored stays.</summary>
    internal static void ResetForTesting()
    {
        // Has to come before the fields are cleared, or the reference to dispose would be gone.
        _analytics?.Dispose();
        // Also puts the real transport back in place of a fake one and drops the request and
        // response handlers.
        TallowmereHttpClient.ResetForTesting();
        LocaleChanged = null;
        AuthTokenChanged = null;
        (_config, _storage, _authToken, _atomicId, _isOnline) = (null, null, null, null, null);
        (_announcements, _coupons, _auth, _analytics) = (null, null, null, null);
        (_cloudSaves, _prices, _pendingRewards, _purchases) = (null, null, null, null);
    }

    internal static void Log(string line)
    {
        // The log belongs to the host, which is unknown before Initialize; until then lines go to
        // standard error.
        if (_config != null)
            _config.Host.Log(line);
        else
            Console.Error.WriteLine(line);
    }

    /// <summary>
    /// Returns the exception rather than throwing it, so that it fits behind "?? throw".
    /// </summary>
    private static InvalidOperationException NotInitialized() =>
        new("TallowmereSDK has not been initialized. Call Tallowmere.Initialize() first.");
}
