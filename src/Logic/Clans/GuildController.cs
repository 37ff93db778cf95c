using Logic.Core;
using Logic.Gameplay;
using Logic.Persistence;

namespace Logic.Clans;

/// <summary>Clans and their raids. Nobody is in a clan yet.</summary>
public sealed class GuildController : BaseController
{
    public GuildController(UserDataModel userDataModel) { }

    public bool CanSeeGuildsInGame() => false;
    public bool IsFullClanMember() => false;
    public bool HasJoinedClan() => false;
    public string GetGuildName() => "";

    public void SetClanNeedsUpdating() { }
    public bool DoesClanNeedUpdating() => false;
    public void ClearClanNeedsUpdating() { }
    public void UpdatePlayer(GuildServerResult? callbackFunc) { }

    public BigNumber GetTitanDamage() => 0;
    public BigNumber GetNewImmortalClickDamageForRaid(FightModel raidFight) => 0;
    public BigNumber GetNewRaidImmortalMaxHealth(int level) => RaidFormulas.GetImmortalLife(level);
    public int GetRaidLevel() => 1;
    public bool GetAnotherRaid() => false;
    public void FinishRaid(FightModel fightModel) { }

    /// <summary>Raids end with the day, in universal time.</summary>
    public long GetTomorrowsRaidStartTime() => ServerTimeKeeper.instance.tomorrowStartTimestamp;

    public long GetTodaysRaidEndTimestamp() => GetTomorrowsRaidStartTime() - 300_000;
    public string GetMyNickname() => "";
    public bool IsPlayerGuildMaster() => false;
    public bool IsGuildMaster(string uid) => false;
    public bool IsPendingClanMember() => false;
    public int GetNumMembersRequestingToBeInClan() => 0;
    public void Reset() { }
    public void LoadGuildInfo(GuildServerResult? callbackFunc) { }
    public void UpdatePlayerExtended(GuildServerResult? callbackFunc) { }
    public bool ShouldShowHZERoster() => false;
    public void SetShowHZERoster(bool showHZERoster) { }
    public int GetNumRaidsLeftToday() => 0;
    public uint GetUserClanRaidClassId() => 0;
    public uint GetNewClanRaidClassLevel() => 1;
    public double GetCurrentImmortalSoulsCount() => 0;
    public bool HasPendingRaidRewards() => false;
    public void ResetImmortalSoulsAndPendingRewards() { }
}
