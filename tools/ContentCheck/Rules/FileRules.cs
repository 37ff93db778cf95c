/*
 * Checks the JSON files before the game's tables are loaded from them. The generic Check compares
 * the keys of each record with the public fields of its data class, looks for repeated ids and
 * builds the table as a trial. CheckTexts only tries to read the language files. Failures to read
 * or convert are caught per file and become findings, so one broken file doesn't hide the faults
 * of the next.
 */
using System.Reflection;
using System.Text.Json;
using Logic.Content;
using Logic.Machine;

namespace ContentCheck.Rules;

/// <summary>The game ignores a key that it doesn't know, so a misspelt one would lose its value without a word.</summary>
internal static class FileRules
{
    /// <summary>
    /// Each table is paired with the class whose fields it may use. A new table needs its line
    /// here, or its keys go unchecked.
    /// </summary>
    public static void Check(Findings findings)
    {
        Check<HeroData>(findings, "heroes");
        Check<UpgradeData>(findings, "upgrades");
        Check<ZoneData>(findings, "zones");
        Check<MonsterData>(findings, "monsters");
        Check<AssetData>(findings, "assets");
        Check<ItemImageData>(findings, "itemImages");
        Check<AchievementData>(findings, "achievements");
        Check<SkillImageData>(findings, "skillImages");
        Check<AncientData>(findings, "ancients");
        Check<OutsiderData>(findings, "outsiders");
        Check<ItemBonusTypeData>(findings, "itemBonusTypes");
        Check<SoundEffectData>(findings, "soundEffects");
        Check<PremiumItemData>(findings, "premiumItems");
        foreach (string edition in (string[])["Desktop", "Mobile", "Steam"])
            Check<PatchNotesData>(findings, "patchNotes" + edition);
        foreach (string store in ShopRules.Stores)
            Check<OrderData>(findings, "orders" + store);
        CheckTexts(findings, "Translations");
        CheckTexts(findings, "Lang");
    }

    /// <summary>In a language whose texts can't be read the game doesn't start.</summary>
    private static void CheckTexts(Findings findings, string folder)
    {
        foreach (string path in Directory.EnumerateFiles(ContentFiles.GetPath(folder), "*.json"))
        {
            string file = $"{folder}/{Path.GetFileName(path)}";
            try
            {
                // The result is dropped; only the attempt counts. Null is allowed as a text, but a
                // number or a nested object raises the JsonException caught below.
                JsonSerializer.Deserialize<Dictionary<string, string?>>(Platform.GetFileContent(file));
            }
            catch (JsonException failure)
            {
                findings.Require(false, file, failure.Message);
            }
        }
    }

    private static void Check<T>(Findings findings, string table) where T : Data, new()
    {
        string file = $"StaticData/{table}.json";
        try
        {
            // FileNotFoundException is an IOException, so a missing table ends up as a finding
            // through the catch below.
            string json = Platform.GetStaticDataJson(table + ".json") ?? throw new FileNotFoundException("The file is missing.");
            // Names are compared with exact case: a key "Name" is a fault if the field is "name".
            HashSet<string> fields = [.. typeof(T).GetFields(BindingFlags.Public | BindingFlags.Instance).Select(field => field.Name)];
            // Holds the distinct ids other than 0. If it stays empty, the trial build makes its
            // own keys. With three records and the ids 1, 2, 2 it holds two, so the build is
            // skipped: the repeated id is already reported.
            var ids = new HashSet<uint>();
            using var document = JsonDocument.Parse(json);
            foreach (var record in document.RootElement.EnumerateArray())
            {
                // A record without an id counts as 0, which is exempt from the rule against
                // repeats.
                uint id = record.TryGetProperty("id", out var value) ? value.GetUInt32() : 0;
                findings.Require(id == 0 || ids.Add(id), table, id, "this id is used twice; give each record its own.");
                foreach (var property in record.EnumerateObject())
                {
                    findings.Require(fields.Contains(property.Name), table, id,
                        $"there is no field \"{property.Name}\"; the fields are {string.Join(", ", fields.Order())}.");
                    // Only strings are searched, and internalName may keep the word.
                    bool isRead = property.Value.ValueKind == JsonValueKind.String && property.Name != nameof(PremiumItemData.internalName);
                    findings.Require(!isRead || !property.Value.GetString()!.Contains("Autoclicker"), table, id,
                        $"the player knows no Autoclicker; write \"Auto Zararid\" in {property.Name}.");
                }
            }
            // Finds values of the wrong kind.
            if (ids.Count is 0 || ids.Count == document.RootElement.GetArrayLength())
                new LocalStaticDatabase().BuildTable<T>(json, autoKey: ids.Count == 0, null, liveOnly: true);
        }
        catch (Exception failure) when (failure is JsonException or IOException or InvalidOperationException or FormatException)
        {
            // Besides broken JSON this reports values of the wrong kind, such as an id that is
            // text or negative. The rest of this table is then not examined.
            findings.Require(false, file, failure.Message);
        }
    }
}
