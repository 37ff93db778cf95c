using System.Collections;
using Logic.Content;
using Logic.Core;

namespace Logic.Economy;

/// <summary>The client library of the desktop store.</summary>
public interface ISteamBridge
{
    void TestSteamSdk();

    /// <returns>Whether the store is running.</returns>
    bool Initialize(uint appId);

    /// <summary>The host steps it once a frame.</summary>
    IEnumerator Refresh();

    void Setup();
    void ClearSetup();
    void Cleanup();
    string GetUserId();
    ulong GetUserIdUlong();
    void SetAchievement(AchievementData achievement);
    void SetStat(string achievementStat, BigNumber currentProgress);

    /// <summary>The save in the store's cloud, empty when there is none.</summary>
    string GetSaveData();

    bool SetSaveData(string saveData);
    void PurchaseBundle(string bundleId);
    void UpdateRichPresence(IReadOnlyDictionary<string, string> richPresenceData);
    void AddDLCToCart(uint dlcAppId);
}
