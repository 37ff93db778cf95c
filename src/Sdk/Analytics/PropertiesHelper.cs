/*
 * Accepts null, dictionaries, a PropertyBagBuilder or a plain object, and turns each into a map
 * from names to values. Plain objects are read by reflection through their public properties.
 */
using System.Collections;
using System.Collections.Concurrent;
using System.Reflection;

namespace TallowmereSdk;

/// <summary>Makes a map of whatever the game calls the properties of an event.</summary>
public static class PropertiesHelper
{
    /// <summary>
    /// Shared by all callers and filled once per type, so reflection searches each type only once.
    /// </summary>
    private static readonly ConcurrentDictionary<Type, PropertyInfo[]> _properties = new();

    /// <summary>
    /// The order of cases matters: a ready map is returned as it is, before the IDictionary case
    /// would copy it.
    /// </summary>
    public static IReadOnlyDictionary<string, object?>? GetPropertiesDictionary(object? properties) => properties switch
    {
        null => null,
        IReadOnlyDictionary<string, object?> map => map,
        IDictionary map => map.Keys.Cast<object>().ToDictionary(key => key.ToString()!, key => map[key]),
        PropertyBagBuilder builder => builder.Build(),
        ValueType => throw new ArgumentException("Properties must be a dictionary, a PropertyBagBuilder or a class instance.", nameof(properties)),
        _ => GetReadable(properties.GetType()).ToDictionary(property => property.Name, property => property.GetValue(properties)),
    };

    /// <summary>
    /// Indexers are left out, since they can't be read without arguments.
    /// </summary>
    private static PropertyInfo[] GetReadable(Type type) =>
        _properties.GetOrAdd(type, key => [.. key.GetProperties().Where(property => property.CanRead && property.GetIndexParameters().Length == 0)]);
}
