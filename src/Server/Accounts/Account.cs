/*
 * Maps a row of the accounts table to a record. The password is left out even when the query
 * selects it, so accounts can be passed around without it.
 */
using Server.Data;

namespace Server.Accounts;

internal sealed record Account(
    long Id, string Username, string Email, string? Name, DateTimeOffset? EmailVerifiedAt, DateTimeOffset CreatedAt, DateTimeOffset UpdatedAt)
{
    public static Account Read(Row row) => new(
        row.Number("id"), row.Text("username"), row.Text("email"), row.TextOrNull("name"),
        row.TimeOrNull("email_verified_at"), row.Time("created_at"), row.Time("updated_at"));
}
