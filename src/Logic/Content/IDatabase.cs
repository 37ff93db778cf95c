/*
 * StaticData passes its calls on to an implementation of this. Tables are told apart by record
 * type alone, so a type's table must be built before it is read.
 */
namespace Logic.Content;

/// <summary>Where the content records come from.</summary>
public interface IDatabase
{
    void BuildTable<T>(string json, bool autoKey, string? overrideJson, bool liveOnly) where T : Data, new();
    T? GetData<T>(Func<T, bool> filterFunc) where T : Data;
    T? GetData<T>(uint primaryKey) where T : Data;
    uint[] GetAllIDs<T>() where T : Data;
    T[] GetAllData<T>() where T : Data;
    int GetCount<T>() where T : Data;
    bool Exists<T>(uint primaryKey) where T : Data;
    uint GetHighestID<T>() where T : Data;
}
