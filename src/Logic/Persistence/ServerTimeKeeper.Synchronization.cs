namespace Logic.Persistence;

public sealed partial class ServerTimeKeeper
{
    private static ServerTimeKeeper? _instance;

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
        throw new NotImplementedException();
    }

    private static void Clear() => _instance = null;
}
