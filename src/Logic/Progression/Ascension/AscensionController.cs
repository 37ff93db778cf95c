using Logic.Core;
using Logic.Gameplay;
using Logic.Persistence;

namespace Logic.Progression;

/// <summary>The resets that pay souls. Nobody can ascend or transcend yet.</summary>
public sealed class AscensionController : BaseController
{
    public AscensionController(UserDataModel userDataModel) { }

    public bool CanAscend() => false;
    public bool PassesSalvageCheck() => true;
    public bool Ascend(bool playSound) => false;
    public void Transcend(bool respec) { }

    public void QueueForceTranscension() { }
    public bool ShouldForceTranscension() => false;
    public bool WasTranscensionForced() => false;
    public void ForceTranscension() { }

    public BigNumber QuickAscend(bool isZoneCapped, int numTimesToApply) => 0;
    public BigNumber BuyQuickAscension(int amount) => 0;
    public int GetNumQuickAscensionsRecentlyPurchased() => 0;
    public BigNumber GetNumHeroSoulsFromRecentQuickAscensionPurchases() => 0;
    public void ClearQuickAscensionPurchaseLog() { }

    public double GetNumAscensionsThisTranscension() => 0;
    public int GetNumTranscensions() => 0;
    public double GetTotalAscensions() => 0;
}
