using System.Globalization;
using System.Text;
using Logic.Texts;
using Server.Data;

namespace Server.Clans;

/// <summary>What a player asks of the clan server, once it is sure who asks. All of it happens, or nothing.</summary>
internal sealed record ClanRequest(Session Session, string Uid, IFormCollection Form, DateTimeOffset Time)
{
    private const int LongestName = 30;

    public long Now => Time.ToUnixTimeMilliseconds();

    /// <summary>Raids go by days of universal time, counted from 1970.</summary>
    public long Today => Now / 86_400_000;

    /// <summary>Today or, for some questions, yesterday.</summary>
    public long Day => Read("day") == "yesterday" ? Today - 1 : Today;

    public string Read(string field) => Form[field].ToString();

    /// <summary>0 when the field holds no number. What one member's game says must stay readable for the others'.</summary>
    public long ReadNumber(string field) =>
        long.TryParse(Read(field), NumberStyles.None, CultureInfo.InvariantCulture, out long number) ? number : 0;

    public double ReadSeconds(string field) =>
        double.TryParse(Read(field), NumberStyles.Float, CultureInfo.InvariantCulture, out double number) && double.IsFinite(number)
            ? number
            : 0;

    /// <summary>The name of a clan or of a player.</summary>
    public string ReadName(string field)
    {
        string name = Read(field).Trim();
        if (!name.EnumerateRunes().Any(IsVisible) || name.Any(char.IsControl))
            throw new ClanRefusal(NTexts.name_cannot_be_blank);
        return name.Length <= LongestName ? name : throw new ClanRefusal(NTexts.name_cannot_exceed_30_characters);
    }

    /// <summary>Marks only change the sign before them, and some letters fill a place that stays empty.</summary>
    private static bool IsVisible(Rune sign) =>
        !Rune.IsWhiteSpace(sign)
            && Rune.GetUnicodeCategory(sign) is not (UnicodeCategory.Control or UnicodeCategory.Format or UnicodeCategory.NonSpacingMark)
            && sign.Value is not (0x115F or 0x1160 or 0x2800 or 0x3164 or 0xFFA0);
}
