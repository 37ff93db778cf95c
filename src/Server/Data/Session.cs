using System.Globalization;
using System.Runtime.InteropServices;
using Microsoft.Data.Sqlite;

namespace Server.Data;

/// <summary>
/// A few statements that belong together. Values stand in the statement's text, <c>$"... WHERE id = {id}"</c>, and reach
/// the database apart from it, so no value is ever read as a command.
/// </summary>
public sealed class Session : IDisposable
{
    private readonly SqliteConnection _connection;
    private readonly Action<Session>? _keep;

    /// <param name="keep">Takes it for the next user, instead of closing it.</param>
    internal Session(string connectionText, Action<Session>? keep = null)
    {
        _keep = keep;
        _connection = new SqliteConnection(connectionText);
        _connection.Open();
        _connection.CreateCollation("ANY_CASE", StringComparer.OrdinalIgnoreCase.Compare);
        // The database looks again after a few milliseconds; the library by itself would sleep for much longer.
        Run("PRAGMA busy_timeout = 20000");
    }

    /// <summary>Answers how many rows the statement changed.</summary>
    public int Execute(FormattableString statement)
    {
        using var command = Prepare(statement);
        return command.ExecuteNonQuery();
    }

    /// <summary>Adds a row and answers its number.</summary>
    public long Insert(FormattableString statement)
    {
        Execute(statement);
        return Number($"SELECT last_insert_rowid()")!.Value;
    }

    public List<T> Query<T>(FormattableString statement, Func<Row, T> read)
    {
        using var command = Prepare(statement);
        using var reader = command.ExecuteReader();
        List<T> rows = [];
        while (reader.Read())
            rows.Add(read(new Row(reader)));
        return rows;
    }

    public T? First<T>(FormattableString statement, Func<Row, T> read) where T : class =>
        Query(statement, read).FirstOrDefault();

    public long? Number(FormattableString statement) => GetValue(statement) as long?;

    public string? Text(FormattableString statement) => GetValue(statement) as string;

    public byte[]? Bytes(FormattableString statement) => GetValue(statement) as byte[];

    public bool Exists(FormattableString statement) => GetValue(statement) is not null;

    /// <summary>Undoes what is not committed, if there is anything.</summary>
    public void Dispose()
    {
        try
        {
            RollBack();
        }
        finally
        {
            if (_keep is null)
                Close();
            else
                _keep(this);
        }
    }

    internal void Close() => _connection.Dispose();

    /// <summary>Statements without values.</summary>
    internal void Run(string script)
    {
        using var command = _connection.CreateCommand();
        command.CommandText = script;
        command.ExecuteNonQuery();
    }

    /// <summary>
    /// Whether the file was moved or replaced since it was opened. Writing to it works all the same, but nobody would look
    /// there again. Windows doesn't let it happen, and always answers false.
    /// </summary>
    internal bool HasLostFile()
    {
        const int HasMoved = 20;
        int answer = 0;
        _ = sqlite3_file_control(_connection.Handle!, null, HasMoved, ref answer);
        return answer != 0;
    }

    internal void RollBack()
    {
        // Some errors have ended the transaction already.
        if (SQLitePCL.raw.sqlite3_get_autocommit(_connection.Handle) == 0)
            Run("ROLLBACK");
    }

    private object? GetValue(FormattableString statement)
    {
        using var command = Prepare(statement);
        return command.ExecuteScalar();
    }

    private SqliteCommand Prepare(FormattableString statement)
    {
        var command = _connection.CreateCommand();
        object[] names = new object[statement.ArgumentCount];
        for (int i = 0; i < names.Length; i++)
        {
            names[i] = "@p" + i;
            command.Parameters.AddWithValue("@p" + i, statement.GetArgument(i) ?? DBNull.Value);
        }
        command.CommandText = string.Format(CultureInfo.InvariantCulture, statement.Format, names);
        return command;
    }

    // The library has no method for it.
    [DllImport("e_sqlite3")]
    private static extern int sqlite3_file_control(SafeHandle connection, string? database, int question, ref int answer);
}
