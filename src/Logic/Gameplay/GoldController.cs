using Logic.Core;
using Logic.Persistence;

namespace Logic.Gameplay;

public sealed class GoldController : BaseController
{
    public GoldController(UserDataModel userData) { }
    public BigNumber AddGold(BigNumber value) => throw new NotImplementedException();
    public void UpdateGoldPerSecond(float deltaTime) => throw new NotImplementedException();
    public long GetAdBonusEndTime() => throw new NotImplementedException();
}
