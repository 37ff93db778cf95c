using Logic.Core;
using Logic.Gameplay;
using Logic.Persistence;

namespace Logic.Progression;

/// <summary>Ancient souls, the currency of transcensions. Until transcending works nobody has any.</summary>
public sealed class AncientSoulsController : BaseController
{
    public AncientSoulsController(UserDataModel userData) { }

    public BigNumber AddAncientSouls(double value) => 0;
    public bool DeductAncientSouls(double amountToDeduct) => false;
    public double GetCurrentAncientSouls() => 0;
    public double GetTotalAncientSouls() => 0;
    public double GetRespecAncientSouls() => 0;
    public double GetTranscensionAncientSouls() => 0;

    /// <summary>The least power that anybody has, as a fraction.</summary>
    public BigNumber GetTranscendentPower() => 0.02;
    public void UpdateHighestHistoricAncients(uint count) { }
}
