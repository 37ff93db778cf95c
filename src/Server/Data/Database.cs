using Logic.Persistence;
using Microsoft.Data.Sqlite;

namespace Server.Data;

/// <summary>
/// The one data file. It keeps a journal beside it, so that whatever was answered is still there after the process was
/// killed, so that nobody who reads waits for those who write, and so that the server's commands can write while it runs.
/// </summary>
public sealed class Database : IDisposable
{
    private readonly string _readingText;
    private readonly Writer _writer;

    /// <exception cref="IOException">The file cannot be used. The message says why.</exception>
    public Database(string file)
    {
        string writing = new SqliteConnectionStringBuilder { DataSource = file, Pooling = false }.ToString();
        _readingText = new SqliteConnectionStringBuilder { DataSource = file, Mode = SqliteOpenMode.ReadOnly }.ToString();
        try
        {
            var session = new Session(writing);
            // The journal's files, which come with the first statement, take over the mode of the data file.
            foreach (string own in Directory.GetFiles(Path.GetDirectoryName(file)!, Path.GetFileName(file) + "*"))
                OwnFiles.Close(own);
            _writer = new Writer(session);
        }
        catch (SqliteException error)
        {
            throw new IOException($"The server cannot keep its data in {file}. {error.Message}", error);
        }
    }

    /// <summary>For reading. Everything is seen as it stood at the first look.</summary>
    public Session Open()
    {
        var session = new Session(_readingText);
        session.Run("BEGIN");
        return session;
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
        using (var connection = new SqliteConnection(_readingText))
            SqliteConnection.ClearPool(connection);
        _writer.Dispose();
    }
}
