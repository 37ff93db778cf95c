using Logic.Core;

namespace Logic.Content;

/// <summary>The game's content, by record type and id. It never changes after loading.</summary>
public static class StaticData
{
    private static IDatabase? _db;

    static StaticData() => FreshProcess.OnReset(() => _db = null);

    private static IDatabase db => _db ?? throw new InvalidOperationException("The static data is not loaded yet.");

    public static void SetSource<T>() where T : IDatabase, new() => _db = new T();

    /// <summary>Does nothing before a source is set.</summary>
    /// <param name="json">An array of records.</param>
    /// <param name="autoKey">Number the records 1, 2, 3 ... whatever ids they bear.</param>
    /// <param name="overrideJson">Records whose keys replace those of the records with the same ids.</param>
    /// <param name="liveOnly">Leave out the records that are marked as not live.</param>
    public static void BuildTable<T>(string json, bool autoKey, string? overrideJson, bool liveOnly) where T : Data, new() =>
        _db?.BuildTable<T>(json, autoKey, overrideJson, liveOnly);

    /// <summary>The first match in the order of the file.</summary>
    public static T? GetData<T>(Func<T, bool> filterFunc) where T : Data => db.GetData(filterFunc);

    public static T? GetData<T>(uint primaryKey) where T : Data => db.GetData<T>(primaryKey);
    public static T[] GetAllData<T>() where T : Data => db.GetAllData<T>();
    public static uint[] GetAllIDs<T>() where T : Data => db.GetAllIDs<T>();
    public static uint GetHighestID<T>() where T : Data => db.GetHighestID<T>();
    public static int GetCount<T>() where T : Data => db.GetCount<T>();
    public static bool Exists<T>(uint primaryKey) where T : Data => db.Exists<T>(primaryKey);
}
