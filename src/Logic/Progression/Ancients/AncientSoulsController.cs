using Logic.Core;
using Logic.Gameplay;
using Logic.Saves;

namespace Logic.Progression;

/// <summary>Ancient souls, the currency of transcensions.</summary>
public sealed class AncientSoulsController : BaseController
{
    /// <summary>Sacrificing ten times as many hero souls gives so many ancient souls more.</summary>
    internal const int SoulsPerPowerOfTen = 5;

    private readonly UserDataModel _userData;

    public AncientSoulsController(UserDataModel userData) => _userData = userData;

    public override void Init() => UserDataEvents.AncientSoulsAmountChanged(_userData.ancientSouls);

    /// <summary>Souls that are added count as earned.</summary>
    /// <returns>The new balance.</returns>
    /// <exception cref="InvalidOperationException">There are fewer than are to be taken; nothing has changed.</exception>
    public BigNumber AddAncientSouls(double value)
    {
        if (_userData.ancientSouls + value < 0)
            throw new InvalidOperationException("Not enough Ancient Souls");

        _userData.ancientSouls += value;
        _userData.ancientSoulsTotal += value;
        UserDataEvents.AncientSoulsAmountChanged(_userData.ancientSouls);
        return _userData.ancientSouls;
    }

    /// <returns>False, and nothing is paid, when there are not enough or nothing to pay.</returns>
    public bool DeductAncientSouls(double amountToDeduct)
    {
        if (amountToDeduct == 0 || amountToDeduct > _userData.ancientSouls)
            return false;
        _userData.ancientSouls -= amountToDeduct;
        UserDataEvents.AncientSoulsAmountChanged(_userData.ancientSouls);
        return true;
    }

    public double GetCurrentAncientSouls() => _userData.ancientSouls;

    /// <summary>All ancient souls ever earned.</summary>
    public double GetTotalAncientSouls() => _userData.ancientSoulsTotal;

    /// <summary>The ancient souls spent on outsiders.</summary>
    public double GetRespecAncientSouls() => _userData.ancientSoulsTotal - _userData.ancientSouls;

    /// <summary>What transcending now pays. Not above 0 until more was sacrificed than ever before.</summary>
    public double GetTranscensionAncientSouls()
    {
        var sacrificed = _userData.heroSoulsSacrificed
            + Controllers.heroSoulsController.GetTotalHeroSoulsSpent() + _userData.heroSouls + _userData.primalSouls;
        double powerOfTen = sacrificed.numPower + Math.Log(sacrificed.numBase) / 2.302585092994045;
        return Math.Max(0, Math.Floor(SoulsPerPowerOfTen * powerOfTen)) - _userData.ancientSoulsTotal;
    }

    /// <summary>By which share each primal boss pays more than the one before: from 0.02 with the first souls up to 0.25.</summary>
    public BigNumber GetTranscendentPower() => 0.02 + 0.23 * (1 - Math.Exp(-0.0003 * _userData.ancientSoulsTotal));

    public void UpdateHighestHistoricAncients(uint count) =>
        _userData.highestHistoricAncients = Math.Max(_userData.highestHistoricAncients, count);
}
