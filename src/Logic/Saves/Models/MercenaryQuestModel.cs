/*
 * An entry of MercenariesModel.questOptions; durationId is an id, not a length of time.
 */
using Logic.Core;

namespace Logic.Saves;

/// <summary>A quest on offer.</summary>
public sealed class MercenaryQuestModel : Model
{
    [Saved] public int rewardType;
    [Saved] public int durationId;
    [Saved] public float successChance;
    [Saved] public float rewardQty;
}
