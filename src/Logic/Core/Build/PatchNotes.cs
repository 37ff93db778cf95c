/*
 * Builds the release notes as display text, one string a release, in the order in which the static
 * data lists them. Releases hidden on this platform drop out first; each remaining one becomes a
 * coloured header, a blank line and its notes. Every line passes through AddLine, which drops or
 * strips platform tags. Nothing is cached, so each call builds the texts anew.
 */
using System.Text;
using System.Text.RegularExpressions;
using Logic.Content;
using Logic.Machine;
using Logic.Texts;

namespace Logic.Core;

/// <summary>What is new in each release, one text a release. A note can be tagged for one platform: "[web] Faster".</summary>
public static partial class PatchNotes
{
    private const string HeaderColor = "#0066ff";

    public static List<string> GetPatchNotes(int flags = 0) =>
        [.. StaticData.GetAllData<PatchNotesData>().Where(IsShownHere).Select(CreateBlock)];

    /// <summary>
    /// Only the two mobile systems can hide a release; anywhere else both flags are ignored and it
    /// is shown.
    /// </summary>
    private static bool IsShownHere(PatchNotesData release)
    {
        if (Platform.IsIOS())
            return release.showOnIOS;
        return !Platform.IsAndroid() || release.showOnAndroid;
    }

    private static string CreateBlock(PatchNotesData release)
    {
        var block = new StringBuilder();
        string version = release.version.Length > 0 ? release.version : Platform.GetVersion();
        AddLine(block, MiscTexts.s_patch_notes_s.Localize("v" + version, release.date), isHeader: true);
        AddLine(block, "", isHeader: false);
        // Notes are localised before AddLine looks for tags, so a translation must keep its tag.
        // An empty note skips the lookup and stays as a blank line.
        foreach (string note in release.notes)
            AddLine(block, note.Length > 0 ? StringFuncs.Localize(note) : "", isHeader: false);
        return block.ToString();
    }

    private static void AddLine(StringBuilder block, string text, bool isHeader)
    {
        // Tags add up: a line with two tags needs both platforms to apply. On the web "[web]
        // Faster" becomes "Faster"; elsewhere the return leaves out the whole line, without a
        // blank one in its place.
        foreach ((var tag, var isRunningThere) in _tags)
        {
            if (!tag.IsMatch(text))
                continue;
            if (!isRunningThere())
                return;
            text = tag.Replace(text, "");
        }
        block.Append(isHeader ? TextManager.Colorize(text, HeaderColor) : text).Append('\n');
    }

    /// <summary>
    /// Holds the platform checks as methods, not results, so the platform is asked anew for each
    /// tagged line.
    /// </summary>
    private static readonly (Regex Tag, Func<bool> IsRunningThere)[] _tags =
    [
        (AndroidTag(), Platform.IsAndroid),
        (IOSTag(), Platform.IsIOS),
        (WebTag(), Platform.IsWebDisplay),
        (StoreTag(), Platform.IsSteamVersion),
    ];

    [GeneratedRegex(@"\[android\]\s*", RegexOptions.IgnoreCase)]
    private static partial Regex AndroidTag();

    [GeneratedRegex(@"\[ios\]\s*", RegexOptions.IgnoreCase)]
    private static partial Regex IOSTag();

    [GeneratedRegex(@"\[web\]\s*", RegexOptions.IgnoreCase)]
    private static partial Regex WebTag();

    [GeneratedRegex(@"\[steam\]\s*", RegexOptions.IgnoreCase)]
    private static partial Regex StoreTag();
}
