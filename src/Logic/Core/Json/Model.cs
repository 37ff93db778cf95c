using System.Text.Json;

namespace Logic.Core;

/// <summary>
/// A record that is saved or comes from a server. Its members marked <see cref="SavedAttribute"/> are the keys of one
/// JSON object.
/// </summary>
public abstract class Model
{
    /// <summary>The member takes part in the JSON mapping and in <see cref="CopyTo"/>.</summary>
    [AttributeUsage(AttributeTargets.Field)]
    public sealed class SavedAttribute : Attribute;

    /// <summary>A missing record reads as null instead of a new one.</summary>
    [AttributeUsage(AttributeTargets.Field)]
    public sealed class AllowNullAttribute : Attribute;

    public string ToJsonString()
    {
        using var json = WriteJson();
        return json.ToString();
    }

    /// <summary>Writes the JSON into a buffer, which saves a copy of the text.</summary>
    internal JsonText WriteJson()
    {
        var json = new JsonText();
        ModelMap.Of(GetType()).Write(this, json);
        return json;
    }

    /// <summary>
    /// Takes over what the text holds. A missing key gives zero, null, an empty collection or a new record, but leaves
    /// a bool as it is.
    /// </summary>
    /// <exception cref="JsonException">The text is damaged; the members before the fault are already changed.</exception>
    public void SetValuesFromJsonString(string jsonString, bool raiseErrorOnFieldsMissingInJson)
    {
        using var json = JsonDocument.Parse(jsonString);
        SetValuesFromJsonObject(json.RootElement, raiseErrorOnFieldsMissingInJson);
    }

    /// <inheritdoc cref="SetValuesFromJsonString"/>
    public void SetValuesFromJsonObject(JsonElement jsonObject, bool raiseErrorOnFieldsMissingInJson)
    {
        ModelMap.Of(GetType()).Read(this, jsonObject, raiseErrorOnFieldsMissingInJson);
        OnLoad();
    }

    /// <summary>Copies the saved members. Both then share their records, lists and dictionaries.</summary>
    public static void CopyTo<T>(T fromObject, T toObject) where T : Model =>
        ModelMap.Of(fromObject.GetType()).Copy(fromObject, toObject);

    /// <summary>Runs after every read of the model.</summary>
    protected virtual void OnLoad() { }
}
