using Microsoft.Data.Sqlite;

namespace Server.Data;

/// <summary>
/// The one data file. It keeps a journal beside it, so that whatever was answered is still there after the process was
/// killed, and so that the server's commands can write while the server runs.
/// </summary>
public sealed class Database
{
    private readonly string _connectionText;

    public Database(string file)
    {
        _connectionText = new SqliteConnectionStringBuilder { DataSource = file, ForeignKeys = true }.ToString();
        using (var session = Open())
            session.Execute($"PRAGMA journal_mode = WAL");

        using var schema = new StreamReader(typeof(Database).Assembly.GetManifestResourceStream("schema.sql")!);
        using var creation = Begin();
        creation.ExecuteScript(schema.ReadToEnd());
        creation.Commit();
    }

    /// <summary>Each statement counts at once.</summary>
    public Session Open() => new(_connectionText, isTransaction: false);

    /// <summary>All or nothing: without <see cref="Session.Commit"/> nothing of it stays. The next one waits for its end.</summary>
    public Session Begin() => new(_connectionText, isTransaction: true);

    /// <summary>Lets go of the file, which may then be moved or deleted.</summary>
    public void Close()
    {
        using var connection = new SqliteConnection(_connectionText);
        SqliteConnection.ClearPool(connection);
    }
}
