/*
 * Sets out the calls for spawning monsters, reading and changing their life, rewarding their death
 * and looking up their ids, names and assets. The class holds no fields: a monster's state comes
 * in as a MonsterModel, joined by a ZoneModel where damage or death is involved. Calls end in
 * NotImplementedException, save for HandleMonsterEvent, which returns at once. Life and gold
 * rewards are BigNumber while multipliers and base gold are float, so callers deal with two
 * numeric types.
 */
using Logic.Core;
using Logic.Persistence;

namespace Logic.Gameplay;

public sealed class MonsterController : BaseController
{
    /// <summary>
    /// The overload is picked by argument: an id with a level, or a MonsterModel that already
    /// exists. Both return a model.
    /// </summary>
    public MonsterModel SpawnMonster(uint monsterId, int level) => throw new NotImplementedException();
    public MonsterModel SpawnMonster(MonsterModel monster) => throw new NotImplementedException();
    public MonsterModel GetDefaultMonster() => throw new NotImplementedException();
    public BigNumber GetMaxLife(MonsterModel monster) => throw new NotImplementedException();
    public void Restore(MonsterModel monster) => throw new NotImplementedException();
    public void SetCurLife(MonsterModel monster, BigNumber life) => throw new NotImplementedException();
    /// <summary>
    /// Needs the zone beside the monster, as do ApplyClickDamage and Die, whereas SetCurLife works
    /// from the monster and a life value alone.
    /// </summary>
    public void TakeDamage(MonsterModel monster, ZoneModel zone, BigNumber damage) => throw new NotImplementedException();
    public void ApplyClickDamage(MonsterModel monster, ZoneModel zone, BigNumber damagePerClick) => throw new NotImplementedException();
    public void Die(MonsterModel monster, ZoneModel zone) => throw new NotImplementedException();
    public BigNumber GetGoldReward(MonsterModel monster) => throw new NotImplementedException();
    /// <summary>
    /// Shares its signature with the uncapped variant, so the compiler will not notice if one is
    /// called in place of the other.
    /// </summary>
    public float GetBossHpMultiplier(int zone) => throw new NotImplementedException();
    public float GetUncappedBossHpMultiplier(int zone) => throw new NotImplementedException();
    public BigNumber GetLegacyImmortalMaxHealth(int level) => throw new NotImplementedException();
    public uint GetTitanIdForLevel(int zoneLevel) => throw new NotImplementedException();
    public uint GetTodaysNewImmortal() => throw new NotImplementedException();
    public uint GetMinigameMonsterId() => throw new NotImplementedException();
    public uint GetChristmasMonsterId() => throw new NotImplementedException();
    public uint GetLunarNewYearMonsterId() => throw new NotImplementedException();
    public uint[] GetAndroidHolidayMonsterIds() => throw new NotImplementedException();
    public uint[] GetRegularHolidayMonsterIds() => throw new NotImplementedException();
    public uint GetRandomGrubhollowMonster() => throw new NotImplementedException();
    public uint GetRandomPromoPartnerMonster() => throw new NotImplementedException();
    public List<uint> GetGlobalMonsters() => throw new NotImplementedException();
    public List<uint> GetTitans() => throw new NotImplementedException();
    public bool IsSpecialMonster(MonsterModel monster) => throw new NotImplementedException();
    public bool IsDead(MonsterModel monster) => throw new NotImplementedException();
    public bool IsAlive(MonsterModel monster) => throw new NotImplementedException();
    /// <summary>
    /// The result is nullable, as it is for GetMonsterName and the two formula getters, so callers
    /// need a branch for null.
    /// </summary>
    public string? GetName(MonsterModel monster) => throw new NotImplementedException();
    public string? GetMonsterName(uint monsterId) => throw new NotImplementedException();
    public BigNumber GetBaseLife(MonsterModel monster) => throw new NotImplementedException();
    public string? GetLifeFormula(MonsterModel monster) => throw new NotImplementedException();
    public float GetBaseGold(MonsterModel monster) => throw new NotImplementedException();
    public string? GetGoldFormula(MonsterModel monster) => throw new NotImplementedException();
    public uint GetAssetId(MonsterModel monster) => throw new NotImplementedException();
    public float GetBaseSize(MonsterModel monster) => throw new NotImplementedException();
    public uint GetDieSoundId(MonsterModel monster) => throw new NotImplementedException();
    public Dictionary<uint, string> GetAllMonstersInUse() => throw new NotImplementedException();
    public Dictionary<uint, string> GetAllMonstersNotInUse() => throw new NotImplementedException();
    /// <summary>
    /// Has an empty body, so a call changes nothing and does not throw, whatever the monster, null
    /// included.
    /// </summary>
    public void HandleMonsterEvent(MonsterModel monster) { }
}
