/*
 * Declares the members through which other code counts autoclickers, asks for their click rate,
 * clears the purchase logs and runs them in each step. The constructor accepts the save but keeps
 * nothing of it, and each other member throws NotImplementedException, so an instance can be
 * created, but reading its property or calling one of its methods ends in that exception.
 */
using Logic.Core;
using Logic.Persistence;

namespace Logic.Gameplay;

public sealed class AutoClickController : BaseController
{
    public AutoClickController(UserDataModel userData) { }

    public void ClearAutoclickerPurchaseLog() => throw new NotImplementedException();
    public void ClearAutoclickerSkinPurchaseLog() => throw new NotImplementedException();
    public bool usingUpgradesAutoZararid => throw new NotImplementedException();
    public int GetNumAutoclickersOnHeroes() => throw new NotImplementedException();
    public int GetNumAutoclickersOnSkills() => throw new NotImplementedException();
    public long NumAutoclickersOnMonster() => throw new NotImplementedException();
    public double GetAutoClicksPerSecond() => throw new NotImplementedException();
    public long GetUnassignedAutoclickers() => throw new NotImplementedException();
    public BigNumber GetUnassignedAutoclickerMultiplier(long count) => throw new NotImplementedException();
    public bool HasAutoclickerForSkill(uint skillId) => throw new NotImplementedException();
    public void DetachAllMonsterAutoclickers() => throw new NotImplementedException();
    public void Update(ZoneModel zone, float deltaTime, bool isTimelapse) => throw new NotImplementedException();
}
