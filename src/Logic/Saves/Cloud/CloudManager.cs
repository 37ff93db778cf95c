/*
 * Stands between the game and an ICloudSave bridge, and holds what the two share: the player's id
 * and name, the two loaders and the time of the last exchange. Saves pass through Save to the
 * bridge and end in OnSaveComplete; loads end in GetUserDataFromResponse, which turns the answer
 * into a save or null. The state is static, so a process reset has to put it back through Clear.
 */
using Logic.Core;
using Logic.Gameplay;
using Logic.Machine;

namespace Logic.Saves;

/// <summary>Keeps a copy of the save on the game's server, for players who are signed in to the phone's game services.</summary>
public static class CloudManager
{
    private const long SaveIntervalMS = 120_000;

    private static string? _userPlatformId;
    private static string _userName = "";

    static CloudManager() => FreshProcess.OnReset(Clear);

    internal static DataLoader gameLoadLoader { get; private set; } = new();
    internal static DataLoader gameSaveLoader { get; private set; } = new();
    internal static ICloudSave bridge { get; set; } = new CloudMobileBridge();

    /// <summary>When the copy was last sent or asked for, in server time.</summary>
    internal static long prevSaveTimestamp { get; set; }

    /// <summary>
    /// Needs the user data controller to be in place, because the id is copied into the current
    /// save as well.
    /// </summary>
    public static void SetUserPlatformId(string? id)
    {
        _userPlatformId = id;
        Controllers.userDataController.GetUserDataModel().storeUserId = id;
    }

    public static string? GetUserPlatformId() => _userPlatformId;
    public static void SetUserName(string? userName) => _userName = userName ?? "";
    public static string GetUserName() => _userName;

    public static bool IsLoggedIn() => bridge.IsLoggedIn();
    public static string? GetGameServicesId() => bridge.GetGameServicesId();
    public static string? GetUserIDForAdSDKs() => bridge.GetUserIDForAdSDKs();
    public static void LoadAndCheck(Action<UserDataModel?>? callback) => bridge.LoadAndCheck(callback);

    public static void LoadWithKey(string? gameCenterId, Action<UserDataModel?>? callback)
    {
        // Only the mobile bridge can look up a key of the caller's choice. With another bridge, or
        // an empty key, the callback gets null at once, so the caller isn't left waiting.
        if (bridge is CloudMobileBridge mobile && !string.IsNullOrEmpty(gameCenterId))
            mobile.LoadWithKey(gameCenterId, callback);
        else
            callback?.Invoke(null);
    }

    /// <summary>The ids under which older editions may have left a copy.</summary>
    public static List<string> GetLegacyGameServicesIds() =>
        (bridge as CloudMobileBridge)?.GetLegacyGameServicesIds() ?? [];

    public static void Save(bool force)
    {
        // With the last stamp at 1,000,000, an unforced save goes out from 1,120,000 on; at
        // 1,119,999 it is dropped, not queued.
        if (force || ServerTimeKeeper.instance.timestamp - prevSaveTimestamp >= SaveIntervalMS)
            bridge.Save(force);
    }

    public static UserDataModel? GetUserDataFromResponse()
    {
        var reply = gameLoadLoader.ResponseToModel<CloudSave>();
        // Matches a missing reply as well as one without success.
        if (reply is not { success: true })
            return null;
        try
        {
            // Text that can't be imported ends as null, like a missing copy, instead of throwing
            // into the loader's callback.
            return SaveManager.Import(reply.response);
        }
        catch (Exception failure)
        {
            Print("ERROR: couldn't decode save from server: " + failure.Message);
            return null;
        }
    }

    internal static void OnSaveComplete()
    {
        // A refused save leaves the stamp as it was, so it doesn't start a new pause before the
        // next unforced save.
        if (gameSaveLoader.hasErrorStatus)
        {
            Print("The save server refused the save.");
            return;
        }
        Print("saved to cloud!");
        prevSaveTimestamp = ServerTimeKeeper.instance.timestamp;
    }

    internal static void OnLoadError(Exception? e) => Print(e?.Message ?? "no answer");

    internal static void Print(string message) => Log.Write("CloudManager: " + message);

    private static void Clear()
    {
        gameLoadLoader = new DataLoader();
        gameSaveLoader = new DataLoader();
        bridge = new CloudMobileBridge();
        prevSaveTimestamp = 0;
        _userPlatformId = null;
        _userName = "";
    }
}
