using Logic.Core;

namespace Logic.Machine;

/// <summary>
/// One request at a time to one of the game's servers. A new load or a dispose abandons the request in flight:
/// its answer carries an old load number and is dropped.
/// </summary>
public class DataLoader
{
    private int _loadNumber;
    private Action? _onCompleteCallback;
    private Action<Exception?>? _onErrorCallback;
    private IReadOnlyDictionary<string, string?>? _parameters;

    public bool timedOut { get; private set; }

    /// <summary>The text of the last answer.</summary>
    public string? data { get; private set; }

    /// <summary>Whether that answer came with an error status. Many servers explain a refusal in its body.</summary>
    public bool hasErrorStatus { get; private set; }

    public string url { get; private set; } = "";
    public string method { get; private set; } = "GET";

    /// <summary>Either callback runs later, on the frame thread; a time-out of 0 stands for the usual one.</summary>
    public virtual void Load(
        string url,
        Action? onComplete,
        Action<Exception?>? onError,
        IReadOnlyDictionary<string, string?>? parameters,
        string method,
        int timeoutMS)
    {
        this.url = url;
        this.method = method;
        _onCompleteCallback = onComplete;
        _onErrorCallback = onError;
        _parameters = parameters;
        timedOut = false;
        _loadNumber++;
        DataLoaderTrace.Write($"LOADING '{url}'.");
        Platform.LoadFromWeb(this, _loadNumber, timeoutMS);
    }

    /// <summary>The address with the parameters as its percent-encoded query.</summary>
    public static string ParameterizedUrl(string urlToCall, IReadOnlyDictionary<string, string?>? parametersToSend)
    {
        if (parametersToSend is null || parametersToSend.Count == 0)
            return urlToCall;
        return urlToCall + "?" + string.Join('&', parametersToSend.Select(
            pair => Uri.EscapeDataString(pair.Key) + "=" + Uri.EscapeDataString(pair.Value ?? "")));
    }

    public string GetParameterizedUrl() => ParameterizedUrl(url, _parameters);

    public Dictionary<string, string?> GetParameters() => _parameters is null ? [] : new(_parameters);

    /// <summary>The last answer as a record, null when it is none.</summary>
    public T? ResponseToModel<T>() where T : Model, new() => data is null ? null : StringFuncs.ToModel<T>(data);

    /// <summary>Called by the bridge with the text of the answer.</summary>
    public virtual void HandleServerResponse(int loadNumberAtStart, string responseData, bool hasErrorStatus = false)
    {
        if (loadNumberAtStart != _loadNumber)
            return;

        data = responseData;
        this.hasErrorStatus = hasErrorStatus;
        DataLoaderTrace.Write($"LOADED '{url}'.");
        _onCompleteCallback?.Invoke();
    }

    /// <summary>Called by the bridge when there is no answer.</summary>
    public virtual void HandleServerError(int loadNumberAtStart, Exception? error, bool timedOut)
    {
        if (loadNumberAtStart != _loadNumber)
            return;

        _loadNumber++;
        this.timedOut = timedOut;
        _onErrorCallback?.Invoke(error);
        DataLoaderTrace.Write($"ERROR '{url}'.");
    }

    public virtual void Dispose()
    {
        _loadNumber++;
        data = null;
        _onCompleteCallback = null;
        _onErrorCallback = null;
    }

    public void Cancel() => Dispose();
}
