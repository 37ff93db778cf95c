/*
 * Builds the table of English texts that translators work from, one entry per wording with a note
 * on its origin. GetAll starts with the fixed texts held by GameText, adds the texts found in the
 * static game data through GetContentTexts and Of, and finally lets AddTapWordings append the
 * touch variants. That last step has to come after the others because it derives its entries from
 * those already listed. IsJoke and HasWords then let a caller sort entries by context and content.
 */
using Logic.Content;
using Logic.Core;

namespace Logic.Texts;

/// <summary>A line of the translators' table.</summary>
/// <param name="Context">Where the text comes from; empty for the fixed texts.</param>
internal readonly record struct TranslatorEntry(string Text, string Context)
{
    /// <summary>
    /// These must match the openings of the context strings in GetContentTexts; if one side is
    /// reworded alone, its entries stop counting as jokes. Matching by prefix also covers touch
    /// variants, as "Hero description (mobile variant)" still begins with "Hero description".
    /// </summary>
    private static readonly string[] _jokes = ["Achievement flavor text", "Ancient flavor text", "Hero description"];

    /// <summary>Jokes are shown in English only, so nobody needs to translate them.</summary>
    public bool IsJoke => _jokes.Any(Context.StartsWith);

    /// <summary>
    /// One letter in any script is enough: "+100%" gives false and "Lvl 5" gives true. Empty text
    /// gives false.
    /// </summary>
    public bool HasWords => Text.Any(char.IsLetter);

    public static List<TranslatorEntry> GetAll()
    {
        List<TranslatorEntry> entries = [.. GameText.GetAllText().Concat(GameText.GetAppendix()).Select(text => new TranslatorEntry(text, ""))];
        // Data fields may be null or empty, so those are dropped first. When several content texts
        // share a wording, the first one stays with its context, so the order in GetContentTexts
        // decides which note the translators see.
        entries.AddRange(GetContentTexts().Where(entry => !string.IsNullOrEmpty(entry.Text)).DistinctBy(entry => entry.Text));
        AddTapWordings(entries);
        return entries;
    }

    /// <summary>Touch displays look their translations up under the tap wording.</summary>
    private static void AddTapWordings(List<TranslatorEntry> entries)
    {
        // Seeding the set with the present texts makes Add below return false both for a wording
        // that conversion leaves unchanged and for one that is already listed.
        var known = entries.Select(entry => entry.Text).ToHashSet();
        // Loops over a copy, because adding to the list while enumerating it would throw.
        foreach ((string text, string context) in entries.ToArray())
        {
            string tapWording = Localizer.ConvertTextForMobile(text);
            // "Hero name" becomes "Hero name (mobile variant)". For a fixed text the context is
            // empty, and TrimStart removes the space that would otherwise lead "(mobile variant)".
            if (known.Add(tapWording))
                entries.Add(new TranslatorEntry(tapWording, $"{context} (mobile variant)".TrimStart()));
        }
    }

    /// <summary>
    /// Patch notes need their own query because each release holds a list of notes, while Of reads
    /// one string per field.
    /// </summary>
    private static IEnumerable<TranslatorEntry> GetContentTexts() =>
    [
        .. Of<AchievementData>(
            (data => data.name, "Achievement name"),
            (data => data.description, "Achievement description"),
            (data => data.rewardText, "Achievement reward"),
            (data => data.flavorText, "Achievement flavor text")),
        .. Of<AncientData>(
            (data => data.name, "Ancient name"),
            (data => data.flavorText, "Ancient flavor text"),
            (data => data.effectDescription, "Ancient effect description")),
        .. Of<HeroData>(
            (data => data.name, "Hero name"),
            (data => data.description, "Hero description")),
        .. Of<ItemBonusTypeData>(
            (data => data.name, "Item bonus type name"),
            (data => data.effectDescription, "Item bonus type effect description")),
        .. Of<ItemImageData>(
            (data => data.name, "Item name. Usually written as [item name] of [effect]. Example: Arctic Wraps of Time.")),
        .. Of<MonsterData>(
            (data => data.name, "Monster name")),
        .. Of<OrderData>(
            (data => data.name, "IAP item name"),
            (data => data.description, "IAP item description")),
        .. Of<OutsiderData>(
            (data => data.name, "Outsider name"),
            (data => data.title, "Outsider title"),
            (data => data.effectDescription, "Outsider effect description")),
        .. from release in StaticData.GetAllData<PatchNotesData>()
           from note in release.notes
           select new TranslatorEntry(note, "What is new in a release"),
        .. Of<PremiumItemData>(
            (data => data.name, "Shop item name"),
            (data => data.description, "Shop item description")),
        .. Of<UpgradeData>(
            (data => data.name, "Upgrade name"),
            (data => data.description, "Upgrade description")),
        .. Of<ZoneData>(
            (data => data.name, "Zone locale name")),
    ];

    /// <summary>
    /// Pairs each data object with each field, object by object: two heroes give name, description,
    /// name, description. Empty values are passed on and left for GetAll to drop.
    /// </summary>
    private static IEnumerable<TranslatorEntry> Of<T>(params (Func<T, string> Text, string Context)[] fields)
        where T : Data =>
        from data in StaticData.GetAllData<T>()
        from field in fields
        select new TranslatorEntry(field.Text(data), field.Context);
}
