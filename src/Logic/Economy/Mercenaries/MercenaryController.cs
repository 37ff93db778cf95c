using Logic.Core;
using Logic.Gameplay;
using Logic.Machine;
using Logic.Saves;

namespace Logic.Economy;

/// <summary>Mercenaries, five at most. They go on quests by themselves, and some don't come back.</summary>
public sealed partial class MercenaryController : BaseController
{
    public const int MAX_MERCENARIES = 5;

    /// <summary>From this zone on mercenaries are talked about, whether there are any or not.</summary>
    private const int TeaseZone = 138;

    private readonly MercenariesModel _model;

    /// <summary>The oldest first; null after every change.</summary>
    private MercenaryModel[]? _orderedMercs;

    public MercenaryController(MercenariesModel mercenaryModel)
    {
        _model = mercenaryModel;
        _prevTimestamp = Now;
    }

    public override void Init() => CheckMercQuestionOptionsValid();

    private static long Now => ServerTimeKeeper.instance.timestamp;

    public bool CanAccessMercenaries() => Controllers.userDataController.GetNumAscensionsThisTranscension() > 0;

    public bool CanSeeMercenariesInGame() => CanTeaseMercenaries() || (Platform.IsDesktopDisplay()
        ? CanAccessMercenaries()
        : Controllers.userDataController.GetNumWorldResets() >= 1);

    public bool CanTeaseMercenaries() => Controllers.userDataController.GetHighestFinishedZonePersist() > TeaseZone;
    public bool CanHireMercenary() => CanAccessMercenaries() && GetEffectiveMercCount() < MAX_MERCENARIES;

    /// <summary>Includes recruits whom mercenaries on quests are about to bring.</summary>
    public int GetEffectiveMercCount() => GetMercenaryCount() + CountRecruiters();

    private int CountRecruiters()
    {
        int recruiters = 0;
        foreach (var mercenary in _model.mercenaries.Values)
        {
            if (mercenary.lastQuestRewardType == REWARD_TYPE_MERCENARY)
                recruiters++;
        }
        return recruiters;
    }

    public int GetMercenaryCount() => _model.mercenaries.Count;
    public MercenaryModel[] GetMercenaries() => [.. _model.mercenaries.Values];
    public MercenaryModel? GetMercenary(uint slotID) => _model.mercenaries.GetValueOrDefault(slotID);

    // Panels show them in the order in which they came.

    /// <returns>-1 for one who has left.</returns>
    public int GetMercenaryCreationIndex(MercenaryModel merc) => Array.IndexOf(InOrder, merc);

    public MercenaryModel? GetMercenaryByCreationIndex(uint creationIndex) =>
        creationIndex < InOrder.Length ? InOrder[creationIndex] : null;

    private MercenaryModel[] InOrder => _orderedMercs ??= [.. _model.mercenaries.Values.OrderBy(merc => merc.createTime)];

    /// <returns>False when the slot was empty.</returns>
    public bool DismissMercenary(uint slotId) => GetMercenary(slotId) is { } mercenary && DismissMercenary(mercenary);

    public bool DismissMercenary(MercenaryModel merc)
    {
        if (!DeleteMercenaryFromSlot(merc.slotId))
            return false;
        Save.mercenaryCount--;
        MercenaryEvents.MercenaryDismissed(merc);
        return true;
    }

    /// <summary>When the last one is gone, the next recruit sets out.</summary>
    public bool DeleteMercenaryFromSlot(uint slotID)
    {
        _orderedMercs = null;
        bool wasTaken = _model.mercenaries.Remove(slotID);
        if (_model.mercenaries.Count == 0 && _model.hasGivenOneFreeRecruit)
            _model.startRecruitTime = Now;
        return wasTaken;
    }

    private static UserDataModel Save => Controllers.userDataController.GetUserDataModel();
}
