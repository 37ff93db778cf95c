using System.Collections.Concurrent;
using Logic.Machine;
using Microsoft.Data.Sqlite;

namespace Server.Data;

/// <summary>
/// The one data file. It keeps a journal beside it, so that whatever was answered is still there after the process was
/// killed, so that nobody who reads waits for those who write, and so that the server's commands can write while it runs.
/// </summary>
public sealed class Database : IDisposable
{
    // Each is busy for a moment only: more of them would wait for the processor instead.
    private const int ReaderCount = 16;

    // A stack: those that are seldom used need little memory.
    private readonly BlockingCollection<Session> _readers = new(new ConcurrentStack<Session>());
    private readonly Writer _writer;

    /// <exception cref="IOException">The file cannot be used. The message says why.</exception>
    public Database(string file)
    {
        string writing = new SqliteConnectionStringBuilder { DataSource = file, Pooling = false }.ToString();
        string reading = new SqliteConnectionStringBuilder { DataSource = file, Pooling = false, Mode = SqliteOpenMode.ReadOnly }.ToString();
        try
        {
            var session = new Session(writing);
            // The journal's files, which come with the first statement, take over the mode of the data file.
            foreach (string own in Directory.GetFiles(Path.GetDirectoryName(file)!, Path.GetFileName(file) + "*"))
                OwnFiles.Close(own);
            _writer = new Writer(session);
            // All are opened now, with the journal that the first question needs. Later another file may have this name, such
            // as a backup: players would be signed out, and load older saves.
            for (int i = 0; i < ReaderCount; i++)
            {
                var reader = new Session(reading, _readers.Add);
                reader.Run("SELECT 1 FROM accounts");
                reader.Dispose();
            }
        }
        catch (SqliteException error)
        {
            throw new IOException($"The server cannot keep its data in {file}. {error.Message}", error);
        }
    }

    /// <summary>
    /// For reading. Everything is seen as it stood at the first look. There are only a few of these sessions: give each back
    /// before you wait for anything, or open another.
    /// </summary>
    public Session Open()
    {
        var session = _readers.Take();
        try
        {
            session.Run("BEGIN");
            return session;
        }
        catch
        {
            session.Dispose(); // A lost one would be missing for ever.
            throw;
        }
    }

    /// <summary>
    /// All of the change happens, or nothing when it throws. The task ends when it is safe on the disk. As a change may
    /// have to be made again, it does nothing but talk to its session.
    /// </summary>
    public Task<T> WriteAsync<T>(Func<Session, T> change) => _writer.Add(change);

    public Task WriteAsync(Action<Session> change) => _writer.Add(session =>
    {
        change(session);
        return true;
    });

    /// <summary>For questions that are answered by reading, but for a first time that leaves something behind.</summary>
    public async Task<T> AskAsync<T>(Func<Session, T> question)
    {
        try
        {
            using var session = Open();
            return question(session);
        }
        catch (SqliteException error) when (error.SqliteErrorCode == SQLitePCL.raw.SQLITE_READONLY)
        {
            return await WriteAsync(question);
        }
    }

    /// <summary>Finishes what was begun and lets go of the file, which may then be moved or deleted.</summary>
    public void Dispose()
    {
        for (int i = 0; i < ReaderCount; i++)
            _readers.Take().Close();
        _readers.Dispose();
        _writer.Dispose();
    }
}
