using System.Text.Json;
using Logic.Core;

namespace Logic.Machine;

public sealed partial class ServerTimeKeeper
{
    private static readonly DataLoader _loader = new();
    private static ServerTimeKeeper? _instance;
    private static Action? _loaderFunction;
    private static Action? _onErrorCallback;

    public static bool isInitialized => _instance is not null;

    /// <summary>The clock that everything in the game goes by. There is none before the first synchronisation.</summary>
    public static ServerTimeKeeper instance =>
        _instance ?? throw new InvalidOperationException("The game's clock has not been synchronised yet.");

    /// <summary>
    /// Sets the shared clock: from the machine's date when <paramref name="useLocal"/>, else from
    /// <paramref name="manualTimestamp"/> when that is positive (both at once), else from the server (later).
    /// </summary>
    public static void synchronize(
        Action? onGotTimestamp, string serverTimestampUrl, long manualTimestamp, bool useLocal, Action? onError, int timeoutMS)
    {
        // A machine whose clock stands before 1970 must not wait for a server instead.
        if (useLocal)
            manualTimestamp = Math.Max(Funcs.GetCurrentUTCInMilliseconds(), 1);

        if (manualTimestamp > 0)
        {
            _instance = new ServerTimeKeeper(manualTimestamp) { _isFromMachine = useLocal };
            onGotTimestamp?.Invoke();
            return;
        }

        _loaderFunction = onGotTimestamp;
        _onErrorCallback = onError;
        // Only there to make each request look different to whatever might cache it.
        var parameters = new Dictionary<string, string?> { ["rnd"] = Rnd.ToBoolean(0.5) ? "0" : "1" };
        _loader.Load(serverTimestampUrl, OnTimestampLoaded, OnTimestampError, parameters, "POST", timeoutMS);
    }

    private static void OnTimestampLoaded()
    {
        try
        {
            long time = JsonSerializer.Deserialize<Dictionary<string, long>>(_loader.data!)!["timestamp"];
            // Also refuses a time that no calendar has a date for.
            if (time <= 0 || time > DateTimeOffset.MaxValue.ToUnixTimeMilliseconds())
                throw new InvalidDataException("The time server's answer is no time.");

            Log.Write("LOADED TIMESTAMP: " + time);
            _instance = new ServerTimeKeeper(time);
        }
        catch (Exception error)
        {
            Log.Write("ServerTimeKeeper json parse error");
            OnTimestampError(error);
            return;
        }
        _loaderFunction?.Invoke();
    }

    private static void OnTimestampError(Exception? error)
    {
        Log.Write("ERROR WITH SERVER TIMESTAMP - " + _loader.data);
        if (error is not null)
            Log.Write(error.ToString());
        _onErrorCallback?.Invoke();
    }

    private static void Clear()
    {
        _loader.Dispose();
        _instance = null;
        _loaderFunction = null;
        _onErrorCallback = null;
    }
}
