using Logic.Core;

namespace Logic.Gameplay;

public sealed class DamageController : BaseController
{
    public BigNumber GetDPS() => throw new NotImplementedException();
    public BigNumber GetClickDamage() => throw new NotImplementedException();
}
