using Logic.Core;
using Logic.Gameplay;
using Logic.Persistence;

namespace Simulation;

/// <summary>
/// Leaves a world when it has little more to give, and spends the souls. To be asked every minute that the player plays.
/// </summary>
public sealed class WorldTraveller
{
    private const int MinutesToLookBack = 10;

    /// <summary>A transcension is worth it for so many more ancient souls.</summary>
    private const double GrowthOfAncientSouls = 1.25;

    private const int FirstAncientSouls = 12;

    private readonly SoulBuyer _buyer;
    private readonly Queue<BigNumber> _souls = new();
    private int _minutes;
    private int _ascensionsWithoutRecord;
    private int _record;

    /// <param name="withoutAncient">The ancient that this player never summons; 0 for none.</param>
    /// <param name="withoutOutsider">The outsider that this player never raises.</param>
    public WorldTraveller(double clicksPerSecond, uint withoutAncient = 0, uint withoutOutsider = 0) =>
        _buyer = new(clicksPerSecond, withoutAncient, withoutOutsider);

    private static UserDataModel Save => Controllers.userDataController.GetUserDataModel();

    public void Decide()
    {
        int gifts = Controllers.heroesController.GetNumberOfUncollectedEpicHeroes();
        if (gifts > 0)
            Controllers.heroesController.CollectEpicHeroGift(gifts);

        _minutes++;
        var souls = Controllers.heroSoulsController.GetAscensionHeroSouls();
        _souls.Enqueue(souls);
        if (_souls.Count <= MinutesToLookBack)
            return;
        var recentSouls = souls - _souls.Dequeue();
        bool isSlow = recentSouls / MinutesToLookBack < souls / _minutes * 0.5;
        if (!isSlow || souls < 5 || souls < Save.heroSouls * 0.05 || !Controllers.ascensionController.CanAscend())
            return;
        Leave();
    }

    private void Leave()
    {
        _buyer.Remember();
        Controllers.itemsController.SalvageAllJunk();
        _ascensionsWithoutRecord = Save.highestFinishedZone > _record * 1.02 ? 0 : _ascensionsWithoutRecord + 1;
        _record = Math.Max(_record, Save.highestFinishedZone);
        if (_ascensionsWithoutRecord >= 3 && IsTranscensionWorthIt())
        {
            Controllers.ascensionController.Transcend(respec: true);
            _buyer.SpendAncientSouls();
            _record = 0;
        }
        else if (!Controllers.ascensionController.Ascend(playSound: false))
        {
            return;
        }
        _buyer.SpendHeroSouls();
        _souls.Clear();
        _minutes = 0;
    }

    private static bool IsTranscensionWorthIt()
    {
        double earned = Save.ancientSoulsTotal;
        return Controllers.outsidersController.CanAccessOutsiders()
            && Controllers.ancientSoulsController.GetTranscensionAncientSouls() >= Math.Max(FirstAncientSouls, earned * (GrowthOfAncientSouls - 1));
    }
}
