/*
 * Carries what is listed of a cloud save from a database row to the answers and checks, and leaves
 * the file's bytes behind.
 */
using System.Text.Json.Nodes;
using Server.Data;
using Server.Hosting;

namespace Server.CloudSaves;

/// <summary>What players see of a cloud save without loading it.</summary>
internal sealed record CloudSaveRow(
    long Id, long PlayTime, string Platform, string GameVersion, string Filename, long FileSize, JsonObject Metadata,
    DateTimeOffset CreatedAt, DateTimeOffset UpdatedAt, DateTimeOffset? StartedPlayingAt)
{
    /// <summary>
    /// The query has to add file_size as length(file) from cloud_save_files; notes for which
    /// TryParse gives null become an empty object.
    /// </summary>
    public static CloudSaveRow Read(Row row) => new(
        row.Number("id"), row.Number("play_time"), row.Text("platform"), row.Text("game_version"), row.Text("filename"),
        row.Number("file_size"), JsonText.TryParse(row.Text("metadata")) ?? [],
        row.Time("created_at"), row.Time("updated_at"), row.TimeOrNull("started_playing_at"));
}
