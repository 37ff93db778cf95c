/*
 * Reads typed values from wherever the shared reader stands, so a row is good only inside the
 * callback that Session.Query gives it to: after the next Read the same Row shows other values.
 */
using Microsoft.Data.Sqlite;

namespace Server.Data;

/// <summary>One row of an answer, read by the names of its columns.</summary>
public readonly struct Row(SqliteDataReader reader)
{
    public string Text(string column) => reader.GetString(reader.GetOrdinal(column));
    public string? TextOrNull(string column) => IsNull(column) ? null : Text(column);
    public long Number(string column) => reader.GetInt64(reader.GetOrdinal(column));
    public int Int(string column) => reader.GetInt32(reader.GetOrdinal(column));
    public long? NumberOrNull(string column) => IsNull(column) ? null : Number(column);
    public double Fraction(string column) => reader.GetDouble(reader.GetOrdinal(column));
    public bool Flag(string column) => Number(column) != 0;
    /// <summary>
    /// Times are stored as milliseconds since 1970 in UTC, so 1500 is one and a half seconds after
    /// its start.
    /// </summary>
    public DateTimeOffset Time(string column) => DateTimeOffset.FromUnixTimeMilliseconds(Number(column));
    public DateTimeOffset? TimeOrNull(string column) => IsNull(column) ? null : Time(column);

    private bool IsNull(string column) => reader.IsDBNull(reader.GetOrdinal(column));
}
