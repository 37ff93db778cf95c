using System.Text.Json;
using System.Text.Json.Serialization;

namespace Composer.Scores;

/// <summary>One sound of the game: a few notes, or a song.</summary>
internal sealed record Score
{
    private static readonly JsonSerializerOptions Format = new(JsonSerializerDefaults.Web)
    {
        ReadCommentHandling = JsonCommentHandling.Skip,
        AllowTrailingCommas = true,
        UnmappedMemberHandling = JsonUnmappedMemberHandling.Disallow,
    };

    public required uint Id { get; init; }
    public required string Name { get; init; }

    /// <summary>The switch in the options that mutes the sound: ui, click, clickable, monster or music.</summary>
    public required string Category { get; init; }

    /// <summary>Decibels above or below its equals; how loud the notes are together does not matter.</summary>
    public double Volume { get; init; }

    public Note[] Notes { get; init; } = [];
    public Song? Song { get; init; }

    public static Score[] Read(string file)
    {
        using var stream = File.OpenRead(file);
        return JsonSerializer.Deserialize<Score[]>(stream, Format) ?? [];
    }
}
