using System.Text.RegularExpressions;
using Logic.Core;
using Logic.Gameplay;
using Logic.Machine;

namespace Logic.Clans;

/// <summary>Asks the clan server, and tells everybody when it begins to wait and when it is done.</summary>
public sealed partial class GuildDataLoader : DataLoader
{
    private static readonly Regex _errorMatchA = SuccessIsFalse();
    private static readonly Regex _errorMatchB = HasReason();

    private long _askedAt;

    static GuildDataLoader() => FreshProcess.OnReset(() => Waiting = Lost = 0);

    /// <summary>How many questions have no answer yet, whoever asked them.</summary>
    public static int Waiting { get; private set; }

    /// <summary>How many questions the clan server has not answered since the start.</summary>
    public static int Lost { get; private set; }

    public Action? FireSuccessEvents { get; private set; }
    public Action? FireFailureEvents { get; private set; }

    public override void Load(
        string url,
        Action? onComplete,
        Action<Exception?>? onError,
        IReadOnlyDictionary<string, string?>? parameters,
        string method,
        int timeoutMS)
    {
        Waiting++;
        GuildEvents.LoadStarted();
        _askedAt = Platform.GetMillisecondsSinceAppStarted();
        if (!Platform.IsKidFriendlyModeEnabled())
        {
            base.Load(url, onComplete, onError, parameters, method, timeoutMS);
            return;
        }
        onError?.Invoke(new InvalidOperationException("Not enabled"));
        OnFinished(isLost: true);
    }

    public override void HandleServerResponse(int loadNumberAtStart, string responseData, bool hasErrorStatus = false)
    {
        OnFinished(isLost: hasErrorStatus);
        base.HandleServerResponse(loadNumberAtStart, responseData, hasErrorStatus);
    }

    public override void HandleServerError(int loadNumberAtStart, Exception? error, bool timedOut)
    {
        OnFinished(isLost: true);
        base.HandleServerError(loadNumberAtStart, error, timedOut);
    }

    /// <summary>
    /// The answer as a record, null when it is none. A refusal with stray backslashes is read without them. The clans' clock
    /// follows the time that comes with it.
    /// </summary>
    public T? ReadAnswer<T>() where T : ServerResponseModel, new()
    {
        string text = data ?? "";
        var answer = StringFuncs.ToModel<T>(text)
            ?? (_errorMatchA.IsMatch(text) && _errorMatchB.IsMatch(text) ? StringFuncs.ToModel<T>(text.Replace('\\', '/')) : null);
        if (answer is not null)
            Controllers.guildController.FollowServerTime(answer.serverTime, Platform.GetMillisecondsSinceAppStarted() - _askedAt);
        return answer;
    }

    /// <returns>This loader, for the next listener.</returns>
    public GuildDataLoader DispatchOnSuccess(Action listener)
    {
        FireSuccessEvents += listener;
        return this;
    }

    /// <inheritdoc cref="DispatchOnSuccess"/>
    public GuildDataLoader DispatchOnFail(Action listener)
    {
        FireFailureEvents += listener;
        return this;
    }

    public void ClearListeners() => FireSuccessEvents = FireFailureEvents = null;

    public override void Dispose()
    {
        ClearListeners();
        base.Dispose();
    }

    private static void OnFinished(bool isLost)
    {
        Waiting--;
        if (isLost)
            Lost++;
        GuildEvents.LoadFinished();
    }

    [GeneratedRegex("\"success\"(\\s?):(\\s?)false")]
    private static partial Regex SuccessIsFalse();

    [GeneratedRegex("\"reason\"(\\s?):")]
    private static partial Regex HasReason();
}
