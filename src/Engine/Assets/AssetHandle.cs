namespace Engine.Assets;

/// <summary>
/// A load under way. It always ends, well or badly, and it ends on the thread that began it:
/// between two looks at <see cref="IsDone"/> in a frame nothing changes.
/// </summary>
public sealed class AssetHandle<T>
{
    private readonly Action? _release;
    private Action<AssetHandle<T>>? _whenDone;
    private bool _isReleased;

    internal AssetHandle(Task<T> work, Action? release = null)
    {
        _release = release;
        if (work.IsCompleted)
            Finish(work);
        else
            FinishLater(work);
    }

    public bool IsDone { get; private set; }

    /// <summary>What was loaded; nothing while it loads and after a failure.</summary>
    public T? Result { get; private set; }

    /// <summary>Why there is no result.</summary>
    public Exception? Failure { get; private set; }

    /// <summary>Calls back when the load has ended, at once if it already has.</summary>
    public void WhenDone(Action<AssetHandle<T>> callback)
    {
        if (IsDone)
            callback(this);
        else
            _whenDone += callback;
    }

    /// <summary>Gives the asset back. It may be thrown away when nobody else holds it.</summary>
    public void Release()
    {
        if (_isReleased)
            return;
        _isReleased = true;
        _release?.Invoke();
    }

    /// <summary>Returns nothing to wait for, so that the log hears of a callback that fails.</summary>
    private async void FinishLater(Task<T> work)
    {
        await ((Task)work).ConfigureAwait(ConfigureAwaitOptions.SuppressThrowing | ConfigureAwaitOptions.ContinueOnCapturedContext);
        Finish(work);
    }

    private void Finish(Task<T> work)
    {
        if (work.IsCompletedSuccessfully)
            Result = work.Result;
        else
            Failure = work.Exception?.InnerException ?? new OperationCanceledException();
        IsDone = true;
        _whenDone?.Invoke(this);
        _whenDone = null;
    }
}
