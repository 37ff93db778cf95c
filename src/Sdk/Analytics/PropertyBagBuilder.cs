/*
 * Collects event properties by chained calls of Add; a key added twice throws an
 * ArgumentException.
 */
namespace TallowmereSdk;

public class PropertyBagBuilder
{
    private readonly Dictionary<string, object?> _properties = [];

    public PropertyBagBuilder Add(string key, object? value)
    {
        _properties.Add(key, value);
        return this;
    }

    public Dictionary<string, object?> Build() => _properties;
}
