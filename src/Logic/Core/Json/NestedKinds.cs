/*
 * Reads and writes the values that contain others: records, arrays, lists and dictionaries. Each
 * kind handles its own brackets and leaves the content to JsonKind<T>.Instance of the inner type,
 * so nesting such as a dictionary of lists of records resolves itself step by step. Records go
 * back to ModelMap, which closes the circle.
 */
using System.Globalization;
using System.Text.Json;

namespace Logic.Core;

internal sealed class ModelKind<T> : JsonKind<T> where T : Model, new()
{
    /// <summary>
    /// Goes by T and not by the object's own class, to match Read, which creates a T. Members that
    /// a derived class adds are not written.
    /// </summary>
    public override void Write(JsonText json, T value) => ModelMap.Of(typeof(T)).Write(value, json);

    public override T Read(JsonElement json)
    {
        var model = new T();
        // With false, a key missing in a nested record is no error, even when the outer record is
        // read strictly.
        model.SetValuesFromJsonObject(json, false);
        return model;
    }

    public override T Nothing() => new();
}

internal sealed class ArrayKind<T> : JsonKind<T[]>
{
    public override void Write(JsonText json, T[] value)
    {
        json.Open('[');
        foreach (var item in value)
            JsonKind<T>.Instance.Write(json, item);
        json.Close(']');
    }

    /// <summary>
    /// EnumerateArray throws InvalidOperationException for anything but an array, which ModelMap
    /// reports as a JsonException.
    /// </summary>
    public override T[] Read(JsonElement json) => json.EnumerateArray().Select(JsonKind<T>.Instance.Read).ToArray();

    public override T[] Nothing() => [];
}

internal sealed class ListKind<T> : JsonKind<List<T>>
{
    public override void Write(JsonText json, List<T> value)
    {
        json.Open('[');
        foreach (var item in value)
            JsonKind<T>.Instance.Write(json, item);
        json.Close(']');
    }

    public override List<T> Read(JsonElement json) => json.EnumerateArray().Select(JsonKind<T>.Instance.Read).ToList();

    /// <summary>
    /// A new list at each call, so two records never share one by default.
    /// </summary>
    public override List<T> Nothing() => [];
}

internal sealed class DictionaryKind<TKey, TValue> : JsonKind<Dictionary<TKey, TValue>>
    where TKey : notnull, IParsable<TKey>
{
    private static readonly bool _holdsModels = typeof(TValue).IsAssignableTo(typeof(Model));

    public override void Write(JsonText json, Dictionary<TKey, TValue> value)
    {
        json.Open('{');
        foreach ((var key, var item) in value)
        {
            // JSON keys are texts: the key 5 is written as "5" and parsed back in Read. Both sides
            // use the invariant culture, so a file reads the same on every system.
            json.Key(Convert.ToString(key, CultureInfo.InvariantCulture)!);
            JsonKind<TValue>.Instance.Write(json, item);
        }
        json.Close('}');
    }

    public override Dictionary<TKey, TValue> Read(JsonElement json)
    {
        var dictionary = new Dictionary<TKey, TValue>();
        foreach (var entry in json.EnumerateObject())
        {
            // A null entry becomes the default: 0 for int, null for string. For records it goes on
            // to ModelKind, which refuses it because it is no JSON object.
            bool isNothing = entry.Value.ValueKind == JsonValueKind.Null && !_holdsModels;
            // The indexer lets the last of two equal keys win, where Add would throw.
            dictionary[TKey.Parse(entry.Name, CultureInfo.InvariantCulture)] =
                isNothing ? default! : JsonKind<TValue>.Instance.Read(entry.Value);
        }
        return dictionary;
    }

    public override Dictionary<TKey, TValue> Nothing() => [];
}
