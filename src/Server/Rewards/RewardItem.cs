using System.Globalization;
using Logic.Core;
using Logic.Gameplay;

namespace Server.Rewards;

/// <summary>Something that the game grants. The text of <paramref name="Value"/> is read as <paramref name="DataType"/> says.</summary>
internal sealed record RewardItem(string Type, string? Value, string DataType)
{
    private const string Skin = "auto_zararid_skin";

    private static readonly string[] _counted = ["rubies", "auto_zararid"];
    private static readonly string[] _huge = ["gold", "hero_souls"];
    private static readonly string[] _switches = ["console", "debug"];

    public static string Kinds =>
        $"TYPE=AMOUNT, with one of these types: {string.Join(", ", _counted.Concat(_huge).Concat(_switches))}. "
        + $"Or {Skin}=NUMBER: {string.Join(", ", Skins.Select(skin => $"{skin.id} {skin.name.GetUntranslatedText()}"))}";

    /// <summary>Those that not everybody has.</summary>
    private static IEnumerable<AutoZararidSkinData> Skins =>
        AutoZararidSkinData.All.Where(skin => skin.id != AutoclickerSkinIds.DEFAULT_AUTOZARARID_ID);

    /// <summary>What players read, such as "250 Rubies". The value of a skin is its number, which games look up.</summary>
    public string DisplayLabel => Value == null || Type == Skin ? Name(Type) : $"{Value} {Name(Type)}";

    /// <summary>Reads "rubies=250", "gold=1.5e12" or "console".</summary>
    /// <exception cref="FormatException">No game could grant that.</exception>
    public static RewardItem Parse(string text)
    {
        string[] parts = text.Split('=', 2);
        string type = parts[0], value = parts.Length > 1 ? parts[1] : "";
        if (_switches.Contains(type) && value.Length == 0)
            return new RewardItem(type, null, "none");
        if (type == Skin && Skins.Any(skin => $"{skin.id}" == value))
            return new RewardItem(type, value, "int");
        if (_counted.Contains(type) && int.TryParse(value, NumberStyles.None, CultureInfo.InvariantCulture, out int count) && count > 0)
            return new RewardItem(type, value, "int");
        if (_huge.Contains(type) && IsPositive(value))
            return new RewardItem(type, value, "string");
        throw new FormatException($"\"{text}\" is no reward. Write {Kinds}.");
    }

    /// <summary>"hero_souls" is read as "Hero Souls".</summary>
    private static string Name(string type) => CultureInfo.InvariantCulture.TextInfo.ToTitleCase(type.Replace('_', ' '));

    private static bool IsPositive(string text)
    {
        try
        {
            var amount = new BigNumber(text);
            return !amount.IsNotANumber() && amount > 0;
        }
        catch (FormatException)
        {
            return false;
        }
    }
}
