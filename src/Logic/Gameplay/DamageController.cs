/*
 * Declares the requests for new damage values, the questions whether they are out of date, and the
 * getters for them; each method throws NotImplementedException, so no damage is worked out or kept
 * here.
 */
using Logic.Core;

namespace Logic.Gameplay;

public sealed class DamageController : BaseController
{
    public void RecalculateAllDamage() => throw new NotImplementedException();
    public void RecalculateDPS() => throw new NotImplementedException();
    public void RecalculateClickDamage() => throw new NotImplementedException();
    public bool IsDPSDamageDirty() => throw new NotImplementedException();
    public bool IsClickDamageDirty() => throw new NotImplementedException();
    public BigNumber GetDPS() => throw new NotImplementedException();
    public BigNumber GetClickDamage() => throw new NotImplementedException();
    public BigNumber CalculateClickDamage() => throw new NotImplementedException();
}
