/*
 * Maps the marked fields of a Model class to the keys of a JSON object. Of builds the map by
 * reflection on the first request for a class and keeps it for the life of the process. Write,
 * Read and Copy then walk the same member array, so its order is also the order of the keys in the
 * JSON. Read first gathers the values by key and then assigns them in member order.
 */
using System.Collections.Concurrent;
using System.Reflection;
using System.Text.Json;

namespace Logic.Core;

/// <summary>The saved members of one class, found once: its own in the order they are declared, then its base's.</summary>
internal sealed class ModelMap
{
    private static readonly ConcurrentDictionary<Type, ModelMap> _maps = [];

    private readonly Type _type;
    private readonly SavedMember[] _members;
    private readonly Dictionary<string, int> _positions = [];

    private ModelMap(Type type)
    {
        _type = type;
        _members = FindFields(type).Select(SavedMember.Of).ToArray();
        // Add throws on a name that is there already, so a saved member must not share its name
        // with one of a base class.
        for (int i = 0; i < _members.Length; i++)
            _positions.Add(_members[i].Name, i);
    }

    public static ModelMap Of(Type type) => _maps.GetOrAdd(type, static t => new ModelMap(t));

    public void Write(Model model, JsonText json)
    {
        json.Open('{');
        foreach (var member in _members)
            member.Write(model, json);
        json.Close('}');
    }

    public void Read(Model model, JsonElement json, bool isMissingAnError)
    {
        if (json.ValueKind != JsonValueKind.Object)
            throw new JsonException($"{_type} is no JSON object.");

        // One pass over the text, however many unknown keys it holds.
        var values = new JsonElement[_members.Length];
        // Keys are matched by exact case and unknown ones are skipped. If a key occurs twice, the
        // last value wins.
        foreach (var property in json.EnumerateObject())
        {
            if (_positions.TryGetValue(property.Name, out int position))
                values[position] = property.Value;
        }

        for (int i = 0; i < _members.Length; i++)
        {
            // A slot that no key filled is still the default JsonElement, whose kind is Undefined.
            // A key with an explicit null has the kind Null and does not count as missing.
            if (isMissingAnError && values[i].ValueKind == JsonValueKind.Undefined)
                throw new JsonException($"Field '{_members[i].Name}' is missing from JSON data in {_type}");
            Read(_members[i], model, values[i]);
        }
    }

    private void Read(SavedMember member, Model model, JsonElement json)
    {
        try
        {
            // Values of the wrong kind, malformed or too large come out as JsonException with the
            // member's name, so callers have one type to catch. A JsonException from a nested
            // record passes through unchanged.
            member.Read(model, json);
        }
        catch (Exception e) when (e is FormatException or OverflowException or InvalidOperationException)
        {
            throw new JsonException($"'{member.Name}' of {_type} cannot be read: {e.Message}", e);
        }
    }

    public void Copy(Model from, Model to)
    {
        foreach (var member in _members)
            member.Copy(from, to);
    }

    private static IEnumerable<FieldInfo> FindFields(Type type)
    {
        const BindingFlags own = BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;
        // Reflection does not list the private fields of a base class for a derived one, so each
        // class is asked for its own. DeclaredOnly keeps inherited fields from turning up twice.
        for (var t = type; t != null && t != typeof(Model); t = t.BaseType)
        {
            // GetFields promises no order; the metadata token stands in for the order of
            // declaration.
            foreach (var field in t.GetFields(own).OrderBy(f => f.MetadataToken))
            {
                if (field.IsDefined(typeof(Model.SavedAttribute)))
                    yield return field;
            }
        }
    }
}
