using Logic.Core;

namespace Logic.Machine;

/// <summary>
/// The game's clock in Unix milliseconds. It is set once from the time server and then follows the machine's
/// monotonic counter, so that changing the machine's date changes nothing. All dates are UTC.
/// </summary>
public sealed partial class ServerTimeKeeper
{
    public const int MS_IN_ONE_DAY = 86_400_000;
    public static readonly DateTimeOffset UNIX_EPOCH = DateTimeOffset.UnixEpoch;

    private const int NoOverride = -1;

    private long _overrideTimestamp = NoOverride;

    /// <summary>The time is the machine's own, as no server has told it.</summary>
    private bool _isFromMachine;

    static ServerTimeKeeper() => FreshProcess.OnReset(Clear);

    public ServerTimeKeeper(long onLoadTimestamp)
    {
        serverOnLoadTimestamp = onLoadTimestamp;
        serverOffset = Platform.GetMillisecondsSinceAppStarted() - onLoadTimestamp;
    }

    private ServerTimeKeeper()
    {
    }

    /// <summary>The platform's counter minus the server's time.</summary>
    public long serverOffset { get; private set; }

    public long serverOnLoadTimestamp { get; private set; }

    public long timestamp => _overrideTimestamp >= 0 ? _overrideTimestamp : unmodifiedTimestamp;
    public long unmodifiedTimestamp => Platform.GetMillisecondsSinceAppStarted() - serverOffset;

    /// <summary>
    /// The time to compare with that of the next start. A machine whose date was ahead may have set it right meanwhile.
    /// </summary>
    public long leavingTimestamp => _isFromMachine ? Math.Min(timestamp, Funcs.GetCurrentUTCInMilliseconds()) : timestamp;

    public long todayStartTimestamp => StartOfDay(timestamp);
    public long yesterdayStartTimestamp => StartOfDay(timestamp - MS_IN_ONE_DAY);
    public long tomorrowStartTimestamp => StartOfDay(timestamp + MS_IN_ONE_DAY);

    public string todayYmd => Ymd(timestamp);
    public string yesterdayYmd => Ymd(timestamp - MS_IN_ONE_DAY);
    public string tomorrowYmd => Ymd(timestamp + MS_IN_ONE_DAY);

    public long StartOfDay(long timestampUTC) => timestampUTC / MS_IN_ONE_DAY * MS_IN_ONE_DAY;
    public bool IsToday(long t) => StartOfDay(t) == todayStartTimestamp;
    public bool IsYesterday(long t) => StartOfDay(t) == yesterdayStartTimestamp;
    public bool IsTomorrow(long t) => StartOfDay(t) == tomorrowStartTimestamp;

    public string Ymd(long t)
    {
        var date = UNIX_EPOCH.AddMilliseconds(t);
        return $"{date.Year}-{date.Month}-{date.Day}";
    }

    public string FormatTimestamp(long t)
    {
        var date = UNIX_EPOCH.AddMilliseconds(t);
        return $"{date.Year}/{date.Month}/{date.Day} {date.Hour}:{date.Minute}:{date.Second} ({t})";
    }

    public uint GetRandomSeed() => GetRandomSeed(Random.RAND_MAX);
    public uint GetRandomSeed(uint divider) => (uint)(timestamp % divider);

    /// <summary>A copy that runs on real time, whatever this clock is pinned to.</summary>
    public ServerTimeKeeper Clone() =>
        new() { serverOffset = serverOffset, serverOnLoadTimestamp = serverOnLoadTimestamp };

    /// <summary>Pins the clock while the game simulates time; a negative value lets it run again.</summary>
    public void OverrideTimestamp(long newTimestamp) => _overrideTimestamp = newTimestamp;

    public void ClearTimestampOverride() => _overrideTimestamp = NoOverride;

    /// <summary>Puts the clock forward.</summary>
    public void Wait(long time) => serverOffset -= time;
}
