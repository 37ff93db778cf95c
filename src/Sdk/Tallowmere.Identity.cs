namespace TallowmereSdk;

/// <summary>Who asks, and in which language: what goes along with every request.</summary>
public static partial class Tallowmere
{
    internal const string AuthTokenKey = "tallowmere_auth_token";
    private const string AtomicIdKey = "tallowmere_atomic_id";

    private static IStorageDriver? _storage;
    private static string? _authToken;
    private static string? _atomicId;
    private static bool? _isOnline;

    public static event EventHandler? LocaleChanged;
    public static event EventHandler? AuthTokenChanged;

    public static string Locale
    {
        get => _config?.Locale ?? "en";
        set
        {
            string locale = string.IsNullOrEmpty(value) ? "en" : value.Replace('_', '-').Trim();
            if (locale == Locale)
                return;
            Config.Locale = locale;
            LocaleChanged?.Invoke(null, EventArgs.Empty);
        }
    }

    /// <summary>The bearer token of the account that is signed in. A blank one signs out.</summary>
    public static string? AuthToken
    {
        get => _authToken;
        set
        {
            if (value == _authToken)
                return;
            if (string.IsNullOrWhiteSpace(value))
            {
                Storage.Remove(AuthTokenKey);
                _authToken = null;
            }
            else
            {
                Storage.Set(AuthTokenKey, value);
                _authToken = value;
            }
            AuthTokenChanged?.Invoke(null, EventArgs.Empty);
        }
    }

    /// <summary>False when there is no network. A server on this machine needs none.</summary>
    public static bool IsOnline => _isOnline ?? (_config != null && (IsServerOnThisMachine(_config) || _config.Host.Device.Network != NetworkKind.None));

    internal static bool FakeIsOnline
    {
        set => _isOnline = value;
    }

    private static IStorageDriver Storage => _storage ?? throw NotInitialized();

    /// <summary>A random number for this installation, the same in every run.</summary>
    public static string GetAtomicId()
    {
        if (_atomicId != null)
            return _atomicId;
        _atomicId = Storage.Get(AtomicIdKey);
        if (_atomicId != null)
            return _atomicId;

        _atomicId = Guid.NewGuid().ToString();
        Storage.Set(AtomicIdKey, _atomicId);
        return _atomicId;
    }

    public static void ResetAtomicId()
    {
        Storage.Remove(AtomicIdKey);
        _atomicId = null;
        Log("Tallowmere SDK: Atomic ID reset. This should ONLY be used for debugging!");
    }

    private static bool IsServerOnThisMachine(TallowmereConfig config) =>
        Uri.TryCreate(config.Endpoint, UriKind.Absolute, out var address) && address.IsLoopback;
}
