using Client.App;
using Logic.Core;
using TallowmereSdk;
using static Client.Services.CloudBackupStatus;

namespace Client.Services;

/// <summary>Who is signed in, and when the next backup may begin. Whoever signs in or out begins a new session.</summary>
sealed class BackupSession
{
    private const long IntervalMs = CloudBackupService.IntervalSeconds * 1000;
    private const string PrefLastBackup = "cloudBackup_lastUploadedAt";

    /// <summary>The pauses after the first failure and the second. After the third, a backup waits as if it had been made.</summary>
    private static readonly int[] _retryDelaysSeconds = [30, 120];

    private int _failures;

    /// <summary>The time by the machine's clock, which goes on without any server.</summary>
    public static long NowMs => (Tallowmere.IsInitialized ? Tallowmere.Config.Host.Clock : TimeProvider.System).GetUtcNow().ToUnixTimeMilliseconds();

    /// <summary>When this machine last sent a backup, whoever was signed in. 0 when it never did.</summary>
    public static long LastBackupMs
    {
        get => long.TryParse(DevicePreferences.Get(PrefLastBackup), out long time) ? time : 0;
        set => DevicePreferences.Keep(PrefLastBackup, $"{value}");
    }

    public User? User { get; set; }
    public long NextBackupMs { get; private set; }

    /// <summary>Somebody has just signed in, and may load another game first.</summary>
    public bool IsNew { get; private set; } = true;

    public string LastError { get; private set; } = "";

    /// <summary>The server refuses what we send: no more of it until somebody signs in, makes room, asks for it, leaves or imports a game.</summary>
    public bool IsHalted { get; set; }

    /// <summary>Another backup follows the one that is on its way.</summary>
    public bool IsRepeatWanted { get; set; }

    /// <summary>Nothing waits for longer than the interval, so a time further away comes from a date that was set back since.</summary>
    public bool MustWait => NextBackupMs - NowMs is > 0 and <= IntervalMs;

    /// <summary>A new process goes on with the pause of the last one.</summary>
    public static BackupSession Resume() => new() { NextBackupMs = LastBackupMs + IntervalMs, IsNew = false };

    public void Pause() => (_failures, NextBackupMs, IsNew) = (0, NowMs + IntervalMs, false);

    /// <returns>How the backups are getting on now.</returns>
    public CloudBackupStatus Fail(Exception failure)
    {
        switch (failure)
        {
            case TallowmereEmailNotVerifiedException:
                return NeedsEmailVerification;
            case TallowmereUnauthorizedException:
                return NeedsLogin;
            case TallowmereClientOutdatedException:
                IsHalted = true;
                return GameOutdated;
        }
        if (failure is TallowmereNetworkException)
        {
            LastError = Refusals.Tell(failure);
        }
        else
        {
            LastError = failure.Message;
            Log.WriteError("[CloudBackup] Unexpected error: " + failure);
        }
        if (failure is TallowmereForbiddenException or TallowmereValidationException)
        {
            string kind = failure is TallowmereForbiddenException ? "Forbidden" : "Validation error";
            Log.WriteError($"[CloudBackup] {kind}: {failure}");
            IsHalted = true;
            return Failed;
        }
        int failures = _failures++;
        if (!Tallowmere.IsOnline)
        {
            NextBackupMs = 0;
            return Offline;
        }
        if (failures < _retryDelaysSeconds.Length)
        {
            int delay = _retryDelaysSeconds[failures];
            Log.Write($"[CloudBackup] Upload failed ({LastError}), retrying in {delay}s.");
            NextBackupMs = NowMs + delay * 1000;
            return Pending;
        }
        Log.WriteError($"[CloudBackup] Gave up after {failures + 1} attempts: {LastError}");
        Pause();
        return Failed;
    }
}
