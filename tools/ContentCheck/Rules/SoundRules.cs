/*
 * Compares three sources that must agree on sounds: the constants in SoundIds, the table
 * soundEffects and the list Audio/sounds.json. Check looks up the constants in the table, then
 * tests each record's category, asset and .ogg file, and finally looks for listed sounds that the
 * table lacks.
 */
using System.Text.Json;
using Logic.Content;
using Logic.Core;

namespace ContentCheck.Rules;

internal static class SoundRules
{
    private const string Table = "soundEffects";

    /// <summary>
    /// Reflection finds the public fields, so a new constant is checked without a change here. Each
    /// must be a constant of type uint, or reading or unboxing its value throws.
    /// </summary>
    private static readonly IEnumerable<uint> _namedByCode = typeof(SoundIds).GetFields().Select(sound => (uint)sound.GetRawConstantValue()!);

    public static void Check(Findings findings)
    {
        foreach (uint id in _namedByCode)
            findings.Require(StaticData.Exists<SoundEffectData>(id), Table, id, "the game plays this sound; add it.");

        using var recorded = JsonDocument.Parse(File.ReadAllText(ContentFiles.GetPath("Audio/sounds.json")));
        // Ids must be unique in the list, because ToDictionary throws on a second one.
        var categories = recorded.RootElement.EnumerateArray()
            .ToDictionary(sound => sound.GetProperty("id").GetUInt32(), sound => sound.GetProperty("category").GetString()!);
        foreach (var sound in StaticData.GetAllData<SoundEffectData>())
        {
            // A sound that is not in the list gives null here, and the message then says
            // "missing".
            findings.Require(categories.GetValueOrDefault(sound.id) == sound.category, Table, sound.id,
                $"in Audio/sounds.json its category is \"{categories.GetValueOrDefault(sound.id, "missing")}\"; both must agree.");
            findings.RequireExisting<AssetData>(sound.assetId, Table, sound.id, "assetId");
            if (StaticData.GetData<AssetData>(sound.assetId) is { } asset)
                findings.Require(ContentFiles.Exists($"Audio/{asset.fileName}.ogg"), "assets", asset.id, $"there is no Audio/{asset.fileName}.ogg.");
        }
        // The loop above starts from the table and can't see ids that stand only in the list, so
        // this one looks the other way.
        foreach (uint id in categories.Keys)
            findings.Require(StaticData.Exists<SoundEffectData>(id), Table, id, "is in Audio/sounds.json but not here; add it.");
    }
}
