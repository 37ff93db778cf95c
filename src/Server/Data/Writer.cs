using System.Collections.Concurrent;
using Microsoft.Data.Sqlite;

namespace Server.Data;

/// <summary>
/// Makes all changes, one after the other, on a thread of its own. Those that come while the disk is busy are committed
/// together next: a thousand changes wait for the disk a few times, not a thousand times.
/// </summary>
internal sealed class Writer : IDisposable
{
    private const int MostAtOnce = 500;

    private readonly BlockingCollection<Change> _waiting = [];
    private readonly Session _session;
    private readonly Thread _thread;

    public Writer(Session session)
    {
        _session = session;
        // FULL: what is committed outlives a power cut, too.
        session.Run("PRAGMA journal_mode = WAL; PRAGMA synchronous = FULL; PRAGMA foreign_keys = ON");
        using var schema = new StreamReader(typeof(Writer).Assembly.GetManifestResourceStream("schema.sql")!);
        session.Run($"BEGIN IMMEDIATE; {schema.ReadToEnd()}; COMMIT");

        // Older data files hold the uploaded saves within the table of cloud saves.
        if (session.Exists($"SELECT 1 FROM pragma_table_info('cloud_saves') WHERE name = 'file'"))
        {
            session.Run("BEGIN IMMEDIATE; INSERT INTO cloud_save_files SELECT id, file FROM cloud_saves; " +
                "ALTER TABLE cloud_saves DROP COLUMN file; COMMIT");
        }

        _thread = new Thread(Work) { IsBackground = true, Name = "Writer" };
        _thread.Start();
    }

    public Task<T> Add<T>(Func<Session, T> work)
    {
        var change = new Change<T>(work);
        _waiting.Add(change);
        return change.Answer;
    }

    public void Dispose()
    {
        _waiting.CompleteAdding();
        _thread.Join();
        _session.Dispose();
        _waiting.Dispose();
    }

    private void Work()
    {
        List<Change> changes = [];
        foreach (var first in _waiting.GetConsumingEnumerable())
        {
            changes.Add(first);
            while (changes.Count < MostAtOnce && _waiting.TryTake(out var next))
                changes.Add(next);
            Commit(changes);
            changes.Clear();
        }
    }

    private void Commit(List<Change> changes)
    {
        if (_session.HasLostFile())
        {
            // What is written to it would be gone with the next start.
            var error = new IOException("Nothing can be saved any more: the data file was moved or replaced while the server ran. " +
                "See that the right one is in its place, and start the server again.");
            changes.ForEach(change => change.Fail(error));
            return;
        }
        try
        {
            _session.Run("BEGIN IMMEDIATE");
            foreach (var change in changes)
                Make(change);
            _session.Run("COMMIT");
        }
        catch (SqliteException error)
        {
            _session.RollBack();
            // A full disk, for instance, undoes all of them, though those that need less room would fit. A file that
            // somebody else keeps locked refuses each of them.
            if (changes.Count == 1 || error.SqliteErrorCode == SQLitePCL.raw.SQLITE_BUSY)
                changes.ForEach(change => change.Fail(error));
            else
                changes.ForEach(change => Commit([change]));
            return;
        }
        changes.ForEach(change => change.Finish());
    }

    private void Make(Change change)
    {
        _session.Run("SAVEPOINT change");
        if (!change.Try(_session))
            _session.Run("ROLLBACK TO change");
        _session.Run("RELEASE change");
    }
}
