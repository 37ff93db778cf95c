using Logic.Core;
using Logic.Persistence;

namespace Logic.Gameplay;

/// <summary>Clicks gather between two logic steps and land together.</summary>
public sealed partial class Game
{
    /// <summary>Which of the values below are out of date.</summary>
    private int _clickFlags = ~0;

    private void ProcessClicksPerFrame() => _clickFlags = _clickFlags == 0 ? 0 : throw new NotImplementedException();

    private void OnClickDamageUpdated(BigNumber clickDamage) => throw new NotImplementedException();
    private void OnCritClickDamageChanged() => throw new NotImplementedException();
    private void OnCritChanceChanged() => throw new NotImplementedException();
    private void OnAncientLeveled(AncientModel ancient) => throw new NotImplementedException();
    private void OnSkillActivationStatusChanged(SkillData skill, bool isActive) => throw new NotImplementedException();
}
