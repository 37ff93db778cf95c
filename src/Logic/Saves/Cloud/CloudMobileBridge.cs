/*
 * Posts the save to the server and fetches it again, under a key made of a platform prefix and the
 * player's id. LoadAndCheck decides whether a load may run and hands the key to LoadWithKey, which
 * answers with a save or null; Save sends the copy first and the leaderboard scores after it. The
 * id, the loaders and the time stamp live in CloudManager, whose own Save holds back unforced
 * saves that come too soon.
 */
using Logic.Core;
using Logic.Gameplay;
using Logic.Machine;

namespace Logic.Saves;

/// <summary>The copies on the save server, found by the player's id in the phone's game services.</summary>
public sealed class CloudMobileBridge : ICloudSave
{
    private const string LOAD_ACTION = "/loadMobile.php";
    private const string SAVE_ACTION = "/saveMobile.php";
    private const string GOOGLE_PREFIX = "google_";
    private const string IOS_PREFIX = "ios_";
    private const string GAME_ID = "vm1_";
    private const int LoadTimeoutMS = 5000;

    // The first system whose game services number the players of each game anew.
    private static readonly Version _firstSystemWithGameIds = new(12, 4);

    public bool IsLoggedIn() => !string.IsNullOrEmpty(CloudManager.GetUserPlatformId());

    public void LoadAndCheck(Action<UserDataModel?>? callback)
    {
        if (Platform.IsDesktopDisplay() || Platform.IsKidFriendlyModeEnabled() || !IsLoggedIn())
        {
            callback?.Invoke(null);
            return;
        }
        // Asking for a copy also restarts the two-minute pause for unforced saves, whether or not
        // the load succeeds.
        CloudManager.prevSaveTimestamp = ServerTimeKeeper.instance.timestamp;
        LoadWithKey(GetGameServicesId(), callback);
    }

    public void LoadWithKey(string? gameCenterId, Action<UserDataModel?>? callback)
    {
        if (gameCenterId is null)
        {
            callback?.Invoke(null);
            return;
        }

        var form = new Dictionary<string, string?>
        {
            ["gameCenterId"] = gameCenterId,
            ["time"] = ServerTimeKeeper.instance.timestamp.ToString(),
        };
        CloudManager.Print("loadAndCheck");
        CloudManager.Print("time " + form["time"]);
        // The success callback carries no data: GetUserDataFromResponse reads the answer from this
        // same gameLoadLoader, so the two must stay paired.
        CloudManager.gameLoadLoader.Load(
            GetAddress(LOAD_ACTION), () => callback?.Invoke(CloudManager.GetUserDataFromResponse()), OnError, form, "POST", LoadTimeoutMS);

        // A failed load is logged and then answered with null, so the caller can go on as if there
        // were no copy.
        void OnError(Exception? error)
        {
            CloudManager.OnLoadError(error);
            callback?.Invoke(null);
        }
    }

    public void Save(bool force)
    {
        // SendToServer asks the user data controller for the activity count, so nothing may be
        // sent before the controllers are up.
        if (!Controllers.initialized || !IsLoggedIn())
            return;
        SendToServer(force);
        SendLeaderboardScores();
    }

    public void SendToServer(bool force)
    {
        // Null when the player is signed out or the platform is neither Android nor iOS; nothing
        // is sent then.
        string? id = GetGameServicesId();
        if (id is null)
            return;

        var form = new Dictionary<string, string?>
        {
            ["gameCenterId"] = id,
            ["time"] = ServerTimeKeeper.instance.timestamp.ToString(),
            ["save"] = SaveManager.GetSaveData(),
            ["forceCloudSave"] = force ? "1" : "0",
            ["activityCount"] = Controllers.userDataController.GetActivityCount().ToString(),
        };
        // The player's id is all that the server asks for, so it stays out of the log, and so does the save.
        CloudManager.Print("sending to server:");
        foreach (string field in (string[])["time", "forceCloudSave", "activityCount"])
            CloudManager.Print($"{field}: {form[field]}");
        CloudManager.gameSaveLoader.Load(
            GetAddress(SAVE_ACTION), CloudManager.OnSaveComplete, CloudManager.OnLoadError, form, "POST", 0);
    }

    public void SendLeaderboardScores()
    {
        CloudManager.Print("sendLeaderboardScores");
        if (Controllers.initialized)
            Controllers.userDataController.ReportScores();
    }

    public string? GetUserIDForAdSDKs() => IsLoggedIn() ? GetGameServicesId() : null;

    /// <summary>
    /// For the id 42 this gives google_42 on Android, and on iOS ios_42 or ios_vm1_42, depending on
    /// the system version.
    /// </summary>
    public string? GetGameServicesId()
    {
        if (!IsLoggedIn())
            return null;
        string id = CloudManager.GetUserPlatformId()!;
        if (Platform.IsAndroid())
            return GOOGLE_PREFIX + id;
        return Platform.IsIOS() ? GetIOSPrefix(Environment.OSVersion.Version) + id : null;
    }

    public List<string> GetLegacyGameServicesIds()
    {
        if (!IsLoggedIn() || !Platform.IsIOS())
            return [];
        string id = CloudManager.GetUserPlatformId()!;
        List<string> ids = [IOS_PREFIX + id, IOS_PREFIX + GAME_ID + id];
        // Leaves only the key not in use now: ios_42 on system 12.4, ios_vm1_42 on 12.3.
        ids.Remove(GetGameServicesId()!);
        return ids;
    }

    /// <summary>
    /// 12.3.9 still gets the short prefix, 12.4 itself the long one. The prefix is part of the key
    /// on the server, so changing it cuts players off from copies stored under the old key.
    /// </summary>
    internal static string GetIOSPrefix(Version system) =>
        system < _firstSystemWithGameIds ? IOS_PREFIX : IOS_PREFIX + GAME_ID;

    /// <summary>
    /// The actions begin with a slash, so one at the end of the server's address is cut off first.
    /// </summary>
    private static string GetAddress(string action) => URLs.CLOUD_SAVE_SERVER_URL.TrimEnd('/') + action;
}
