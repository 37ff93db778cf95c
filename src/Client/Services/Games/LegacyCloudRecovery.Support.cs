/*
 * Builds the text that the player can copy for support: the keys and ids, then a short line each
 * for the running game and the one found in the cloud. The latter comes from _cloudData and
 * _foundKey, which FindAsync fills, so the text is complete only after a search.
 */
using System.Globalization;
using Client.Popups;
using Client.Ui;
using Logic.Saves;
using Logic.Texts;

namespace Client.Services;

/// <summary>What the maker's support needs to look for a lost game.</summary>
public static partial class LegacyCloudRecovery
{
    internal static string BuildSupportInfo(UserDataModel local)
    {
        string? key = CloudManager.GetGameServicesId();
        List<string> lines =
        [
            "cloud key: " + OrDash(key),
            "player: " + CloudManager.GetUserName(),
            "store id: " + OrDash(local.storeUserId),
            "uid: " + OrDash(local.uniqueId),
            "atomic id: " + AnalyticsHandler.GetAtomicId(),
            "local: " + Describe(local),
            "cloud: " + (_cloudData == null ? "none" : Describe(_cloudData)),
        ];
        // Added only when the save lay under another key than the present one, which is one of the
        // legacy ids.
        if (_cloudData != null && !string.IsNullOrEmpty(_foundKey) && _foundKey != key)
            lines.Add("found under older key: " + _foundKey);
        return string.Join('\n', lines);
    }

    /// <summary>
    /// Zero and below count as no date, where 0 would otherwise read as 1970. A value of 86400000,
    /// one day in milliseconds, gives "1970-01-02 00:00 UTC".
    /// </summary>
    internal static string FormatDate(long unixMs) => unixMs <= 0
        ? "-"
        : DateTimeOffset.FromUnixTimeMilliseconds(unixMs).ToString("yyyy-MM-dd HH:mm", CultureInfo.InvariantCulture) + " UTC";

    /// <summary>
    /// The larger of the two counts: 120 and 300 give 300.
    /// </summary>
    private static int GetHighestZone(UserDataModel save) => Math.Max(save.highestFinishedZonePersist, save.transcendentHighestFinishedZone);

    private static string Describe(UserDataModel save) =>
        $"zone {GetHighestZone(save)}, activity {save.activityCount}, saved {FormatDate(save.prevLoginTimestamp)}";

    private static string OrDash(string? text) => string.IsNullOrEmpty(text) ? "-" : text;

    private static void CopySupportInfo()
    {
        EngineFuncs.CopyToClipboard(BuildSupportInfo(Local));
        Popup.ShowMessage(STexts.support_info_copied_to_clipboard);
    }
}
