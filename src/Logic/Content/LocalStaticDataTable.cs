using System.Text.Json;

namespace Logic.Content;

/// <summary>The records of one type in the order of their file.</summary>
public sealed class LocalStaticDataTable<T> where T : Data
{
    private readonly List<T> _records = [];
    private readonly Dictionary<uint, T> _dataMap = [];
    private uint _highestId;

    /// <exception cref="ArgumentException">The id is taken.</exception>
    public void InsertData(uint id, T record)
    {
        if (!_dataMap.TryAdd(id, record))
            throw new ArgumentException($"Two records of {typeof(T).Name} bear the id {id}.");
        _records.Add(record);
        _highestId = Math.Max(_highestId, id);
    }

    /// <summary>Replaces the fields that the changes name, in their exact spelling. An unknown id changes nothing.</summary>
    public void MergeData(uint id, JsonElement changes, JsonSerializerOptions options)
    {
        if (!_dataMap.TryGetValue(id, out var record))
            return;
        foreach (var field in typeof(T).GetFields())
        {
            if (changes.TryGetProperty(field.Name, out var value) && value.ValueKind != JsonValueKind.Null)
                field.SetValue(record, value.Deserialize(field.FieldType, options));
        }
    }

    public T? GetData(Func<T, bool> filterFunc) => _records.Find(record => filterFunc(record));
    public T? GetData(uint id) => _dataMap.GetValueOrDefault(id);
    public T[] GetAllData() => [.. _records];
    public uint[] GetAllIDs() => _records.ConvertAll(record => record.id).ToArray();
    public uint GetHighestID() => _highestId;
    public int GetCount() => _records.Count;
    public bool Exists(uint id) => _dataMap.ContainsKey(id);
}
