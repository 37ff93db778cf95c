/*
 * Declares a click combo whose count, clickCombo, starts at 0 and can be read and set freely; each
 * method throws NotImplementedException, so the count changes only through that setter.
 */
using Logic.Core;

namespace Logic.Gameplay;

public sealed class Comboer : BaseController
{
    public double clickCombo { get; set; }
    public void Update(long timestamp) => throw new NotImplementedException();
    public void IncrementClick(long timestamp, double numTimes) => throw new NotImplementedException();
    public bool IsClickComboing() => throw new NotImplementedException();
    public BigNumber GetDpsBonus() => throw new NotImplementedException();
    public void SetClickCombo(double value) => throw new NotImplementedException();
    public void Reset() => throw new NotImplementedException();
    public void ResetClickCombo() => throw new NotImplementedException();
}
