/*
 * The hired mercenaries, the quests on offer and the generators behind both.
 * UserDataModel.Validate seeds the three generators, so they must not be null there.
 */
using Logic.Core;

namespace Logic.Saves;

public sealed class MercenariesModel : Model
{
    [Saved] public bool hasGivenOneFreeRecruit;
    [Saved] public long startRecruitTime;
    [Saved] public Random questRoller = new();
    [Saved] public Random mercRoller = new();
    [Saved] public Random mercNameRoller = new();
    [Saved] public Dictionary<uint, MercenaryModel> mercenaries = [];
    [Saved] public Dictionary<uint, MercenaryQuestModel> questOptions = [];
}
