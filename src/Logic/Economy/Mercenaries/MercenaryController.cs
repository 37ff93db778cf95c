using Logic.Core;
using Logic.Gameplay;
using Logic.Persistence;

namespace Logic.Economy;

/// <summary>Mercenaries and their quests. None can be hired yet.</summary>
public sealed partial class MercenaryController : BaseController
{
    public MercenaryController(MercenariesModel mercenaryModel) { }

    public bool CanAccessMercenaries() => false;
    public bool CanSeeMercenariesInGame() => false;
    public bool CanTeaseMercenaries() => false;
    public bool CanHireMercenary() => false;
    public int GetEffectiveMercCount() => 0;
    public int GetMercenaryCount() => 0;
    public MercenaryModel[] GetMercenaries() => [];
    public MercenaryModel? GetMercenary(uint slotID) => null;
    public MercenaryModel? HireMercenary() => null;
    public int GetNumMercenariesRecentlyHired() => 0;
    public void ClearMercenaryPurchaseLog() { }
    public void UpdateRecruitmentTimer() { }
    public long GetElapsedRecruitTime(long timestamp) => -1;
    public int GetMercenaryCreationIndex(MercenaryModel merc) => -1;
    public void ReduceMercenaryQuestTime(double hours) { }
    public void ShowMercenaryNotifications() { }
    public bool HasSentMercenariesOnQuests() => false;
    public bool CheckUpdate() => false;
    public void MarkUpdatesAsChecked() { }
    public void HandleRerollQuests() { }

    public MercenaryModel? AddRandomMercenary() => null;
    public void GetNewMercenaryFromRecruitTimer(long timestamp) { }
    public void StopRecruitTime() { }
    public bool DeleteMercenaryFromSlot(uint slotID) => false;
    public bool DismissMercenary(MercenaryModel merc) => false;
    public bool DismissMercenary(uint slotId) => false;
    public bool IsDead(MercenaryModel merc) => false;
    public long GetDeathTime(MercenaryModel merc) => 0;
    public long GetReviveCost(MercenaryModel merc) => 0;
    public bool Revive(MercenaryModel merc, bool useBonusLives) => false;
    public bool ReviveMercWithCandyCane(MercenaryModel merc) => false;
    public void Bury(MercenaryModel merc) { }
    public void RerollMercenaryName(MercenaryModel mercenary, bool useLabelMaker) { }
    public MercenaryModel? GetMercenaryByCreationIndex(uint creationIndex) => null;
    public string GetLevelTitle(MercenaryModel merc) => "";
    public string GetStatsDescriptionText(MercenaryModel merc) => "";
    public float GetTotalBonusStats(MercenaryModel merc) => 0;
    public float GetBonusSkills(MercenaryModel merc) => 0;

    public List<MercenaryQuestModel> GetAvailableQuests() => [];
    public long GetRerollQuestsCost() => 0;
    public void StartQuest(MercenaryModel merc, MercenaryQuestModel quest) { }
    public void StartQuest(MercenaryModel merc, int rewardType, float rewardQty, float goldRewardQty, long duration, float successChance) { }
    public bool CanStartQuest(MercenaryModel merc) => false;
    public bool IsInMiddleOfQuest(MercenaryModel merc) => false;
    public float GetProgressNumberNormalized(MercenaryModel merc) => 0;
    public float GetProgressNumber(MercenaryModel merc) => 0;
    public float GetRemainingTime(MercenaryModel merc) => 0;
    public bool HasFinishedQuest(MercenaryModel merc) => false;
    public float GetTotalReward(MercenaryModel merc, int rewardType, float baseReward) => 0;
    public BigNumber GetTotalGoldReward(MercenaryModel merc, float baseReward) => 0;
    public BigNumber GetTotalSoulReward(MercenaryModel merc, float baseReward) => 0;
    public string GetRewardDescriptionText(MercenaryModel merc, int rewardType, float baseReward) => "";
    public string GetRewardDescriptionText(MercenaryModel merc) => "";
}
