using System.Text.RegularExpressions;
using Logic.Core;
using Logic.Machine;
using Logic.Texts;

namespace Client.Panels;

/// <summary>How a value of the statistics is written.</summary>
static partial class StatsLines
{
    private const int ValueColor = 0xFFE63B;

    /// <summary>On a phone the value behind the colon stands out.</summary>
    public static string AddText(GameText text, params ReadOnlySpan<object?> values)
    {
        string line = text.Localize(values);
        if (Platform.IsDesktopDisplay())
            return line;
        string[] parts = ColonSplitter().Split(line);
        return parts.Length == 2 ? $"{parts[0]}:{StringFuncs.Colorize(parts[1], ValueColor)}" : line;
    }

    /// <summary>Gold, damage, clicks: whatever soon has too many digits to be read.</summary>
    public static string AddAmount(GameText text, BigNumber value) => AddText(text, NumericFuncs.Shorten(value));

    /// <param name="timestamp">When it began, in milliseconds.</param>
    public static string AddTimeSince(GameText text, long timestamp)
    {
        uint seconds = (uint)Math.Max(0, (ServerTimeKeeper.instance.timestamp - timestamp) / 1000);
        return AddText(text, TimeFormatter.FormatTimeDescriptive(seconds, DTexts.d, HTexts.h, MTexts.m, STexts.s));
    }

    [GeneratedRegex(":|：")]
    private static partial Regex ColonSplitter();
}
