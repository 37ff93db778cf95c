using System.Globalization;
using Logic.Core;
using Logic.Gameplay;
using Logic.Texts;

namespace Logic.Clans;

/// <summary>
/// How the clan server is asked. Of several questions only the last one is answered; whatever changes something keeps
/// its own answer.
/// </summary>
public sealed partial class GuildController
{
    private const int GuildInfoTimeoutMS = 20_000;

    /// <summary>The time-out of changes that must end before the next one of their kind.</summary>
    private const int ChangeTimeoutMS = 20_000;

    private readonly GuildDataLoader _guildInfoLoader = new();
    private readonly GuildDataLoader _universalLoader = new();
    private GuildServerResult? _guildInfoCallback;

    public bool DidServerTimeout() => _guildInfoLoader.timedOut;

    /// <summary>What every request tells about the player.</summary>
    public Dictionary<string, string?> GetAuthParams()
    {
        var form = GetCredentials();
        form["timestamp"] = (GetCurrentTime() / 1000).ToString(CultureInfo.InvariantCulture);
        form["day"] = "today";
        if (_guildInfo is not null)
            form["guildName"] = _guildInfo.user.guildName;
        return form;
    }

    /// <summary>Of several callers only the last one hears the answer.</summary>
    public void LoadGuildInfo(GuildServerResult? callbackFunc)
    {
        _guildInfoCallback = callbackFunc;
        _guildInfoLoader.Load(
            URLs.GUILD_URL + "getGuildInfo.php", GuildInfoCallback, OnGuildInfoError, GetCredentials(), "POST", GuildInfoTimeoutMS);
    }

    public void RemoveGuildInfoCallback() => _guildInfoCallback = null;

    /// <summary>Nobody hears answers to questions any more: others have taken this controller's place.</summary>
    public void RemoveAllCallbacks()
    {
        RemoveGuildInfoCallback();
        _guildInfoLoader.Cancel();
        _universalLoader.Cancel();
    }

    private static Dictionary<string, string?> GetCredentials() => new()
    {
        ["uid"] = Controllers.userDataController.GetUniqueId(),
        ["passwordHash"] = Controllers.userDataController.GetPasswordHash(),
    };

    private GuildDataLoader Ask<T>(
        string target, Dictionary<string, string?> form, GuildServerResult? callback, Action<T> onSuccess)
        where T : ServerResponseModel, new() =>
        SendRequest(_universalLoader, target, form, callback, onSuccess);

    /// <summary>Sends what the player wishes. When the server can't be reached, the player hears it.</summary>
    private static GuildDataLoader Change(
        string target, Dictionary<string, string?> form, GuildServerResult? callback, Action? onSuccess = null, int timeoutMS = 0) =>
        SendRequest<ServerResponseModel>(
            new GuildDataLoader(), target, form, callback, _ => onSuccess?.Invoke(), TellAboutConnection, timeoutMS);

    /// <summary>Sends what the game tells by itself: no refusal is shown to the player.</summary>
    /// <param name="onAnswer">Null when there was none.</param>
    private static void Tell(string target, Dictionary<string, string?> form, Action<ServerResponseModel?> onAnswer)
    {
        var loader = new GuildDataLoader();
        loader.Load(URLs.GUILD_URL + target, OnAnswer, OnError, form, "POST", timeoutMS: 0);

        void OnAnswer()
        {
            LogAnswer(target, loader);
            var answer = loader.ReadAnswer<ServerResponseModel>();
            onAnswer(loader.hasErrorStatus ? null : answer);
        }

        void OnError(Exception? error)
        {
            LogError(target, error);
            onAnswer(null);
        }
    }

    private static GuildDataLoader SendRequest<T>(
        GuildDataLoader loader, string target, Dictionary<string, string?> form, GuildServerResult? callback, Action<T> onSuccess,
        Action? onNoConnection = null, int timeoutMS = 0)
        where T : ServerResponseModel, new()
    {
        loader.ClearListeners();
        loader.Load(URLs.GUILD_URL + target, OnAnswer, OnError, form, "POST", timeoutMS);
        return loader;

        void OnAnswer()
        {
            LogAnswer(target, loader);
            var answer = loader.ReadAnswer<T>();
            if (answer is { success: true })
            {
                // Another game may have been loaded meanwhile, which neither pays nor forfeits for this one.
                if (form["uid"] == Controllers.userDataController.GetUniqueId())
                    onSuccess(answer);
            }
            else if (answer is { reason.Length: > 0 })
                GuildEvents.ShowServerResponseError(answer.reason);
            else if (answer is null || loader.hasErrorStatus)
                onNoConnection?.Invoke();
            else
                Controllers.guildController.DoubtMembership();
            Finish(answer is { success: true });
        }

        void OnError(Exception? error)
        {
            LogError(target, error);
            onNoConnection?.Invoke();
            Finish(false);
        }

        void Finish(bool success)
        {
            // The callback may ask the next question with the same loader.
            var listeners = success ? loader.FireSuccessEvents : loader.FireFailureEvents;
            callback?.Invoke(success);
            listeners?.Invoke();
        }
    }

    /// <summary>The server refuses a stranger without a word. So whoever is refused may not be in the clan any more.</summary>
    private void DoubtMembership()
    {
        if (IsFullClanMember())
            LoadGuildInfo(_guildInfoCallback);
    }

    private static void TellAboutConnection() => GuildEvents.ShowServerResponseError(CTexts.connection_error.GetUntranslatedText());

    private void GuildInfoCallback()
    {
        LogAnswer("getGuildInfo.php", _guildInfoLoader);
        var answer = _guildInfoLoader.ReadAnswer<GuildInfoResponseModel>();
        _reason = answer?.reason ?? "";
        if (answer is { success: true })
            Accept(answer.result);
        else if (answer is not null && !_guildInfoLoader.hasErrorStatus)
            _guildInfo = null; // The clan server itself refuses. A proxy that answers for it knows nothing of the clan.
        FinishGuildInfo(answer is { success: true });
    }

    private void OnGuildInfoError(Exception? error)
    {
        _reason = "";
        LogError("getGuildInfo.php", error);
        FinishGuildInfo(false);
    }

    private void FinishGuildInfo(bool success)
    {
        var callback = _guildInfoCallback;
        _guildInfoCallback = null;
        callback?.Invoke(success);
    }

    private void Accept(GuildInfoModel info)
    {
        _guildInfo = info;
        IsGuildInfoOutdated = false;
        LogGuildInfoUpdateTimestamp();
        _userData.hasJoinedGuild |= IsFullClanMember();
        DamageReports.ForgetOtherClans(info.user.uid, info.user.guildName);
        if (info.guild is not null)
            SortMembers(info, info.guild);

        if (_membersInGuild.GetValueOrDefault(_userData.uniqueId ?? "") is not { } player)
            return;
        // The player may have gone on with an older save. Rewards that the server has noted must not be paid again.
        _userData.newClanRaidClassId = Math.Max(_userData.newClanRaidClassId, player.chosenClass);
        _userData.lastRaidRewardCheckTimestamp = Math.Max(_userData.lastRaidRewardCheckTimestamp, player.lastRewardTimestamp);
        _userData.lastBonusRewardCheckTimestamp = Math.Max(_userData.lastBonusRewardCheckTimestamp, player.lastBonusRewardTimestamp);
    }

    private void SortMembers(GuildInfoModel info, GuildModel guild)
    {
        _membersInGuild.Clear();
        _membershipRequests.Clear();
        foreach ((string uid, string role) in guild.memberUids)
        {
            if (FindRecord(info, uid) is not { } member)
                continue;
            if (role == "member")
                _membersInGuild[uid] = member;
            else if (role == "request")
                _membershipRequests.Add(member);
        }
    }

    /// <summary>Logs the answer without its text, which tells about other players.</summary>
    private static void LogAnswer(string target, GuildDataLoader loader) =>
        Log.Write($"GuildController - {target}: {loader.data?.Length ?? 0} characters{(loader.hasErrorStatus ? " with an error status" : "")}");

    private static void LogError(string target, Exception? error) =>
        Log.Write($"GuildController - {target} failed: {error?.Message}");
}
