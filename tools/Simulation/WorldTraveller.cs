using Logic.Core;
using Logic.Gameplay;
using Logic.Saves;

namespace Simulation;

/// <summary>
/// Leaves a world when it has little more to give, and spends the souls. To be asked every minute that the player plays.
/// </summary>
/// <param name="withoutAncient">The ancient that this player never summons; 0 for none.</param>
/// <param name="withoutOutsider">The outsider that this player never raises; 0 for none.</param>
public sealed class WorldTraveller(double clicksPerSecond, uint withoutAncient = 0, uint withoutOutsider = 0)
{
    // An ascension is due when souls come half as fast as they did on the whole, unless it would bring next to nothing.
    private const int MinutesToLookBack = 10;
    private const int LeastHeroSouls = 12;
    private const double LeastGrowthOfHeroSouls = 0.05;

    /// <summary>The first ascension is too tempting to wait for more.</summary>
    private const int FirstHeroSouls = 4;

    // A transcension is due when some days have hardly made it worth more.
    private const int MinutesOfSomeDays = 270;
    private const double SlowGrowthOfAncientSouls = 1.1;
    private const double LeastGrowthOfAncientSouls = 0.25;
    private const int FirstAncientSouls = 17;

    private readonly SoulBuyer _buyer = new(clicksPerSecond, withoutAncient, withoutOutsider);
    private readonly Queue<BigNumber> _heroSouls = new();
    private readonly Queue<double> _ancientSouls = new();
    private int _minutes;

    private static UserDataModel Save => Controllers.userDataController.GetUserDataModel();

    public void Decide()
    {
        int gifts = Controllers.heroesController.GetNumberOfUncollectedEpicHeroes();
        if (gifts > 0)
            Controllers.heroesController.CollectEpicHeroGift(gifts);

        _minutes++;
        if (!Controllers.ascensionController.CanAscend())
            return;
        if (IsTimeToTranscend())
            Leave(transcends: true);
        else if (IsTimeToAscend())
            Leave(transcends: false);
    }

    private bool IsTimeToAscend()
    {
        var souls = Controllers.heroSoulsController.GetAscensionHeroSouls();
        if (Save.numWorldResets == 0)
            return souls >= FirstHeroSouls;
        _heroSouls.Enqueue(souls);
        if (_heroSouls.Count <= MinutesToLookBack)
            return false;
        var recentSouls = souls - _heroSouls.Dequeue();
        return recentSouls / MinutesToLookBack < souls / _minutes * 0.5
            && souls >= BigNumber.Max(LeastHeroSouls, Save.heroSouls * LeastGrowthOfHeroSouls);
    }

    private bool IsTimeToTranscend()
    {
        double gain = Controllers.ancientSoulsController.GetTranscensionAncientSouls();
        double total = Save.ancientSoulsTotal + gain;
        _ancientSouls.Enqueue(total);
        return _ancientSouls.Count > MinutesOfSomeDays
            && total < _ancientSouls.Dequeue() * SlowGrowthOfAncientSouls
            && gain >= Math.Max(FirstAncientSouls, Save.ancientSoulsTotal * LeastGrowthOfAncientSouls)
            && Controllers.outsidersController.CanAccessOutsiders();
    }

    private void Leave(bool transcends)
    {
        _buyer.Remember();
        Controllers.itemsController.SalvageAllJunk();
        if (transcends)
        {
            Controllers.ascensionController.Transcend(respec: true);
            _buyer.SpendAncientSouls();
            _ancientSouls.Clear();
        }
        else if (!Controllers.ascensionController.Ascend(playSound: false))
        {
            return;
        }
        _buyer.SpendHeroSouls();
        _heroSouls.Clear();
        _minutes = 0;
    }
}
