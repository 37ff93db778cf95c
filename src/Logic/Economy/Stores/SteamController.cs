/*
 * Passes the game's store calls to one replaceable bridge, which begins as the dummy, so callers
 * need not check whether a store is there. Initialize asks the bridge to start and keeps its
 * answer in initialized; the forwarding methods do not look at that flag. Putting another bridge
 * into _bridge leaves the flag as it was, so Initialize has to be called after the exchange. The
 * table of language codes stands apart and uses no bridge.
 */
using Logic.Content;
using Logic.Core;

namespace Logic.Economy;

/// <summary>The desktop store, where achievements, the player's identity and add-ons live.</summary>
public static class SteamController
{
    /// <summary>The game's number in the store; it has none yet.</summary>
    public const uint appId = 0;

    public static ISteamBridge _bridge = new SteamDummyBridge();

    /// <summary>
    /// Bridge and flag go back together; otherwise initialized could stay true while the dummy,
    /// which never starts, is in place.
    /// </summary>
    static SteamController() => FreshProcess.OnReset(() =>
    {
        _bridge = new SteamDummyBridge();
        initialized = false;
    });

    public static bool initialized { get; internal set; }

    /// <summary>
    /// Each call overwrites the flag, so a failed second attempt turns true back into false.
    /// </summary>
    public static bool Initialize() => initialized = _bridge.Initialize(appId);
    public static ISteamBridge GetBridge() => _bridge;
    public static void TestSteamSdk() => _bridge.TestSteamSdk();
    public static void Cleanup() => _bridge.Cleanup();
    public static string GetUserId() => _bridge.GetUserId();
    public static ulong GetUserIdUlong() => _bridge.GetUserIdUlong();
    public static void SetAchievement(AchievementData achievement) => _bridge.SetAchievement(achievement);
    public static void SetStat(string achievementStat, BigNumber currentProgress) => _bridge.SetStat(achievementStat, currentProgress);
    public static string GetSaveData() => _bridge.GetSaveData();
    public static bool SetSaveData(string saveData) => _bridge.SetSaveData(saveData);
    public static void PurchaseBundle(string bundleId) => _bridge.PurchaseBundle(bundleId);
    public static void UpdateRichPresence(IReadOnlyDictionary<string, string> data) => _bridge.UpdateRichPresence(data);
    public static void AddDLCToCart(uint dlcAppId) => _bridge.AddDLCToCart(dlcAppId);

    /// <summary>The language code for the store's name of a language.</summary>
    public static string ISO6391GetCode(string language) => language switch
    {
        "english" => "en",
        "german" => "de",
        "french" => "fr",
        "italian" => "it",
        "spanish" => "es",
        "portuguese" => "pt",
        "brazil" => "pt-BR",
        "russian" => "ru",
        "polish" => "pl",
        "dutch" => "nl",
        "swedish" => "sv",
        "danish" => "da",
        "norwegian" => "nb",
        "finnish" => "fi",
        "czech" => "cs",
        "hungarian" => "hu",
        "romanian" => "ro",
        "bulgarian" => "bg",
        "ukrainian" => "uk",
        "greek" => "el",
        "turkish" => "tr",
        "thai" => "th",
        "japanese" => "ja",
        "koreana" or "korean" => "ko",
        "schinese" => "zh-Hans",
        "tchinese" => "zh-Hant",
        _ => "EN",
    };
}
