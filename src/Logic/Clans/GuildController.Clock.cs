using Logic.Core;
using Logic.Machine;

namespace Logic.Clans;

/// <summary>
/// Clans have a clock of their own. It never stands still while the game catches up on time, and it follows the clan
/// server, whose days are those of the raids.
/// </summary>
public sealed partial class GuildController
{
    private const long TimeToEndOfRaid = 300_000;
    private const long Year3000 = 32_503_680_000_000;

    /// <summary>Whoever hears an answer later than this, in milliseconds, had laid the phone aside meanwhile.</summary>
    private const long LongestWait = 60_000;

    /// <summary>How far the game's clock is behind the server's. Known once the server has told its time.</summary>
    private static long? _serverLead;

    private readonly ServerTimeKeeper _serverTimeKeeper = ServerTimeKeeper.instance.Clone();
    private long _adjustment;

    static GuildController() => FreshProcess.OnReset(() =>
    {
        (_serverLead, _isFounding) = (null, false);
        _unsentMessages.Clear();
    });

    public long GetCurrentTime() => _serverTimeKeeper.timestamp;

    /// <summary>For developers: puts the clans' clock ahead of the server's, for good.</summary>
    public void AdjustGuildTimestamp(long timeInMS)
    {
        _adjustment += timeInMS;
        _serverTimeKeeper.Wait(timeInMS);
    }

    /// <summary>Raids go by days of universal time.</summary>
    public long GetTomorrowsRaidStartTime() => _serverTimeKeeper.tomorrowStartTimestamp;

    /// <summary>No fight starts in the last minutes of a day, so that all can end in time.</summary>
    public long GetTodaysRaidEndTimestamp() => GetTomorrowsRaidStartTime() - TimeToEndOfRaid;

    public long GetRemainingTimeForRaidInMS() => Math.Max(0, GetTodaysRaidEndTimestamp() - GetCurrentTime());

    /// <summary>
    /// Puts a clock right that is behind the server's time, or ahead of it by more than the wait for the answer.
    /// </summary>
    /// <param name="serverTime">0 when the server did not tell its time.</param>
    internal void FollowServerTime(long serverTime, long waitingTime)
    {
        if (serverTime is <= 0 or >= Year3000)
            return;
        long now = GetCurrentTime() - _adjustment, latest = serverTime + waitingTime;
        if (_serverTimeKeeper.StartOfDay(latest) > serverTime)
        {
            // An answer from the last moment of a day must not pass for one about the next day's raids.
            if (waitingTime <= LongestWait)
                latest = serverTime;
            else
                GuildEvents.RefreshGuildInfo();
        }
        long error = Math.Clamp(now, serverTime, latest) - now;
        _serverLead = (_serverLead ?? 0) + error;
        _serverTimeKeeper.Wait(error);
    }
}
