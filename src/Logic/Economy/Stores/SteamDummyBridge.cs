/*
 * Answers the store's calls with false, zero, an empty string or no effect, so that
 * SteamController can forward them without a null check. Since Initialize returns false,
 * SteamController.initialized stays false with it.
 */
using System.Collections;
using Logic.Content;
using Logic.Core;

namespace Logic.Economy;

/// <summary>Stands in where the game was not bought in the desktop store.</summary>
public sealed class SteamDummyBridge : ISteamBridge
{
    public bool Initialize(uint appId) => false;
    /// <summary>
    /// Ends at its first step, so a host can step it like any other.
    /// </summary>
    public IEnumerator Refresh() { yield break; }
    public string GetUserId() => "";
    public ulong GetUserIdUlong() => 0;
    public string GetSaveData() => "";
    public bool SetSaveData(string saveData) => false;

    public void TestSteamSdk() { }
    public void Setup() { }
    public void ClearSetup() { }
    public void Cleanup() { }
    public void SetAchievement(AchievementData achievement) { }
    public void SetStat(string achievementStat, BigNumber currentProgress) { }
    public void PurchaseBundle(string bundleId) { }
    public void UpdateRichPresence(IReadOnlyDictionary<string, string> richPresenceData) { }
    public void AddDLCToCart(uint dlcAppId) { }
}
