/*
 * Keeps one LocalStaticDataTable for each record type, in a map keyed by that type. BuildTable
 * parses, filters and numbers the rows, merges overrides and only then stores the table. The read
 * methods find the table through GetTable and leave the work to it.
 */
using System.Text.Json;

namespace Logic.Content;

/// <summary>Holds the tables that were read from the content files.</summary>
public sealed class LocalStaticDatabase : IDatabase
{
    /// <summary>
    /// Content rows are made of public fields, which the serializer ignores without this setting.
    /// </summary>
    private static readonly JsonSerializerOptions _records = new() { IncludeFields = true };

    private readonly Dictionary<Type, object> _tableMap = [];

    public void BuildTable<T>(string json, bool autoKey, string? overrideJson, bool liveOnly) where T : Data, new()
    {
        var table = new LocalStaticDataTable<T>();
        uint position = 0;
        foreach (var record in Parse<List<T>>(json))
        {
            if (liveOnly && record._live == 0)
                continue;
            // Skipped rows take no number: if the second of three is not live, the others become 1
            // and 2.
            position++;
            if (autoKey)
                record.id = position;
            table.InsertData(record.id, record);
        }

        if (overrideJson != null)
        {
            // The typed copy only yields the id. The raw element goes to the merge, because there
            // a missing key can be told from a default value.
            foreach (var changes in Parse<List<JsonElement>>(overrideJson))
                table.MergeData(changes.Deserialize<T>(_records)!.id, changes, _records);
        }
        // Stored last, so a failure above leaves an earlier table of this type in place; a second
        // build replaces it.
        _tableMap[typeof(T)] = table;
    }

    public T? GetData<T>(Func<T, bool> filterFunc) where T : Data => GetTable<T>().GetData(filterFunc);
    public T? GetData<T>(uint primaryKey) where T : Data => GetTable<T>().GetData(primaryKey);
    public uint[] GetAllIDs<T>() where T : Data => GetTable<T>().GetAllIDs();
    public T[] GetAllData<T>() where T : Data => GetTable<T>().GetAllData();
    public int GetCount<T>() where T : Data => GetTable<T>().GetCount();
    public bool Exists<T>(uint primaryKey) where T : Data => GetTable<T>().Exists(primaryKey);
    public uint GetHighestID<T>() where T : Data => GetTable<T>().GetHighestID();

    /// <summary>
    /// The cast holds because BuildTable files each table under its own record type.
    /// </summary>
    private LocalStaticDataTable<T> GetTable<T>() where T : Data =>
        _tableMap.TryGetValue(typeof(T), out object? table)
            ? (LocalStaticDataTable<T>)table
            : throw new KeyNotFoundException($"The table of {typeof(T).Name} is not loaded.");

    private static T Parse<T>(string json) =>
        JsonSerializer.Deserialize<T>(json, _records) ?? throw new JsonException("A table must be an array of records.");
}
