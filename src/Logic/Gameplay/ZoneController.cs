/*
 * Declares the rules and changes of zones, addressed either by a ZoneModel or by a plain level;
 * each method throws NotImplementedException.
 */
using Logic.Persistence;

namespace Logic.Gameplay;

public sealed class ZoneController : BaseController
{
    public void IncrProgress(ZoneModel zone, int count) => throw new NotImplementedException();
    public bool IsBossZone(ZoneModel zone) => throw new NotImplementedException();
    public bool IsBossZone(int level) => throw new NotImplementedException();
    /// <summary>
    /// In seconds. GetSecondsToFinishZone wants a fight strictly shorter than this: with 30, a
    /// fight of exactly 30 seconds is lost.
    /// </summary>
    public float GetBossZoneTime(int level) => throw new NotImplementedException();
    /// <summary>
    /// Multiplies both the seconds and the gold of a normal zone in the timelapse prices.
    /// </summary>
    public int GetZoneMonsterRequirement(int level) => throw new NotImplementedException();
    public MonsterModel GetNewMonster(ZoneModel zone, MonsterModel monster) => throw new NotImplementedException();
    public void Reset(ZoneModel zone) => throw new NotImplementedException();
    public bool IsCompleted(ZoneModel zone) => throw new NotImplementedException();
    /// <summary>
    /// PlacePlayer calls this also during a special fight, when it leaves the current zone alone.
    /// </summary>
    public void CompleteZone(ZoneModel zone) => throw new NotImplementedException();
    public void Update(ZoneModel zone, float timeElapsed) => throw new NotImplementedException();
    public ZoneModel GetZoneByHeight(int height, ZoneModel? zone) => throw new NotImplementedException();
    public void SetCurZone(ZoneModel zone) => throw new NotImplementedException();
    public void SetCurZoneByHeight(int height, ZoneModel zone) => throw new NotImplementedException();
    public ZoneModel MakeRaidFightZone(FightModel fight, ZoneModel? zone) => throw new NotImplementedException();
    public ZoneModel StartMiniGameFight(int level, ZoneModel? zone) => throw new NotImplementedException();
    public int GetZoneIdForLevel(int level) => throw new NotImplementedException();
}
