using System.Net.NetworkInformation;
using Engine.Scenes;
using Logic.Content;
using Logic.Core;

namespace Client.Services;

/// <summary>
/// Asks an outside address now and then whether it hears the game. One lost answer or two mean nothing. Where no address
/// is set nobody is asked, and nothing counts as reached.
/// </summary>
public sealed class InternetConnectivityChecker : Component
{
    private const float SUCCESSFUL_CHECK_DELAY_SEC = 15, FAILED_CHECK_DELAY_SEC = 3;
    private const int PING_CANCEL_TIME_MS = 3000;
    private const int FailuresUntilOffline = 3;

    private static bool _hasBeenAnswered;
    private static int _numFailedLoads;

    private readonly Func<Task<bool>> _ping;
    private float _checkDelay;

    static InternetConnectivityChecker() => FreshProcess.OnReset(() => (_hasBeenAnswered, _numFailedLoads) = (false, 0));

    public InternetConnectivityChecker() : this(Ping) { }

    internal InternetConnectivityChecker(Func<Task<bool>> ping) => _ping = ping;

    public static bool IsConnected => _hasBeenAnswered && _numFailedLoads < FailuresUntilOffline;

    /// <summary>There is somebody to ask, so that being offline is worth telling.</summary>
    public static bool IsWatching => Deployment.Current.PingAddress.Length > 0;

    internal static void Count(bool isAnswered)
    {
        _hasBeenAnswered |= isAnswered;
        _numFailedLoads = isAnswered ? 0 : _numFailedLoads + 1;
    }

    protected override void OnUpdate()
    {
        _checkDelay -= Time.UnscaledDelta;
        if (_checkDelay > 0)
            return;
        _checkDelay = float.MaxValue; // Until the answer is there.
        Stage.Tasks.Forget(Check());
    }

    private async Task Check()
    {
        bool isAnswered = await _ping();
        Count(isAnswered);
        _checkDelay = isAnswered ? SUCCESSFUL_CHECK_DELAY_SEC : FAILED_CHECK_DELAY_SEC;
    }

    private static async Task<bool> Ping()
    {
        try
        {
            using var ping = new Ping();
            return (await ping.SendPingAsync(Deployment.Current.PingAddress, PING_CANCEL_TIME_MS)).Status == IPStatus.Success;
        }
        catch (Exception failure) when (failure is PingException or PlatformNotSupportedException)
        {
            return false;
        }
    }
}
