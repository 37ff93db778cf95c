using Microsoft.Data.Sqlite;

namespace Server.Data;

/// <summary>A change that somebody waits for.</summary>
internal abstract class Change
{
    /// <summary>False when the change threw. Whoever waits hears of that only with <see cref="Finish"/>.</summary>
    public abstract bool Try(Session session);

    /// <summary>Tells how it went, now that this is certain.</summary>
    public abstract void Finish();

    public abstract void Fail(Exception error);
}

internal sealed class Change<T>(Func<Session, T> work) : Change
{
    // Those who waited go on elsewhere: the writer has more to do.
    private readonly TaskCompletionSource<T> _answer = new(TaskCreationOptions.RunContinuationsAsynchronously);
    private Exception? _error;
    private T? _result;

    public Task<T> Answer => _answer.Task;

    public override bool Try(Session session)
    {
        try
        {
            (_result, _error) = (work(session), null);
        }
        catch (Exception error)
        {
            _error = error;
        }
        return _error is null;
    }

    public override void Finish()
    {
        if (_error is null)
            _answer.SetResult(_result!);
        else
            _answer.SetException(_error);
    }

    /// <summary>A full disk also ends the transaction. Then the change's own error is the cause, and the one given here a consequence.</summary>
    public override void Fail(Exception error) => _answer.SetException(_error as SqliteException ?? error);
}
