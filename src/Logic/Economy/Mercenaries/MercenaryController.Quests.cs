/*
 * Rolls quest offers, starts quests and works out their progress from the clock.
 * GetAvailableQuests fills the stored offers when they are empty; starting a quest, rerolling or
 * losing the place for a recruit empties them again. StartQuest settles at once whether the
 * mercenary will die on the way, by comparing his timeToDie with the duration. Progress is not
 * stored but derived from Now and the start time, so nothing has to tick while a quest runs. Start
 * times are in milliseconds, durations and questResult in seconds.
 */
using Logic.Core;
using Logic.Gameplay;
using Logic.Saves;

namespace Logic.Economy;

/// <summary>Quests: which are on offer, and how far those under way are. They go on while the game is closed.</summary>
public sealed partial class MercenaryController
{
    private const int Offers = 4;
    /// <summary>
    /// This and FourHours are keys of questDurations, not numbers of hours.
    /// </summary>
    private const int EightHours = 7;
    private const int FourHours = 6;

    /// <summary>The offers stay the same until one is taken or the player pays for others.</summary>
    public List<MercenaryQuestModel> GetAvailableQuests()
    {
        // Key 0 is filled by each roll, so its absence means that the offers were cleared.
        if (!_model.questOptions.ContainsKey(0))
            _model.questOptions = RollQuests();
        var quests = _model.questOptions.OrderBy(option => option.Key).Select(option => option.Value);
        // The Christmas quest is put in front of the list but never stored, so a reroll doesn't
        // remove it and the stored keys don't count it.
        return HolidayChecker.IsChristmas() ? [GetChristmasQuest(), .. quests] : [.. quests];
    }

    /// <summary>
    /// The amount is fixed at 1 instead of coming from CalculateRewardQty, which would give 1 *
    /// 14400 / 86400 * 1.5 = 0.25. The level multiplies it later.
    /// </summary>
    public MercenaryQuestModel GetChristmasQuest() =>
        new() { rewardType = REWARD_TYPE_YULBRIGHT, durationId = FourHours, successChance = 0.9f, rewardQty = 1 };

    private Dictionary<uint, MercenaryQuestModel> RollQuests()
    {
        var quests = new MercenaryQuestModel[Offers];
        // The recruiting quest is kept out of the sort. It must stay at key 0, where
        // CheckMercQuestionOptionsValid looks for it.
        int firstRolled = 0;
        if (GetEffectiveMercCount() < MAX_MERCENARIES)
        {
            quests[0] = new() { rewardType = REWARD_TYPE_MERCENARY, durationId = EightHours, successChance = 0.9f, rewardQty = 1 };
            firstRolled = 1;
        }
        for (int i = firstRolled; i < Offers; i++)
            quests[i] = RollQuest();
        SortByDuration(quests.AsSpan(firstRolled));
        return quests.Index().ToDictionary(quest => (uint)quest.Index, quest => quest.Item);
    }

    private MercenaryQuestModel RollQuest()
    {
        // Duration and reward come from the same generator, so swapping the two draws would change
        // the offers that follow from a given state.
        int durationId = _model.questRoller.Range(1, questDurations.Count);
        int rewardType = _model.questRoller.Range(REWARD_TYPE_GOLD, REWARD_TYPE_RUBIES);
        return new()
        {
            durationId = durationId,
            successChance = questDurations[durationId].successChance,
            rewardType = rewardType,
            rewardQty = CalculateRewardQty(rewardType, durationId),
        };
    }

    /// <summary>The order of quests that take equally long is the one that this way of sorting leaves.</summary>
    private static void SortByDuration(Span<MercenaryQuestModel> quests)
    {
        for (int i = 0; i < quests.Length; i++)
        {
            // The inner loop must start at 0: from i + 1 this comparison would sort the longest
            // first. Durations 5, 2, 8 become 8, 2, 5, then 2, 8, 5, then 2, 5, 8.
            for (int j = 0; j < quests.Length; j++)
            {
                if (quests[i].durationId < quests[j].durationId)
                    (quests[i], quests[j]) = (quests[j], quests[i]);
            }
        }
    }

    /// <summary>Draws new quests when one would recruit somebody for whom there is no place.</summary>
    private void CheckMercQuestionOptionsValid()
    {
        if (_model.questOptions.GetValueOrDefault(0u) is { rewardType: REWARD_TYPE_MERCENARY }
            && GetEffectiveMercCount() >= MAX_MERCENARIES)
        {
            _model.questOptions.Clear();
        }
    }

    /// <summary>
    /// Takes no payment itself. The offers are cleared before the event, so a listener that asks
    /// for quests gets new ones.
    /// </summary>
    public void HandleRerollQuests()
    {
        _model.questOptions.Clear();
        MercenaryEvents.MercenaryQuestsRerolled();
    }

    public long GetRerollQuestsCost() => Controllers.shopPurchaseController.GetItemRubyCost(RubyItemIds.REROLL_QUESTS_FOR_MERCENARY);

    /// <summary>
    /// A dead mercenary still has his duration and is refused too, as is one whose reward waits to
    /// be collected.
    /// </summary>
    public bool CanStartQuest(MercenaryModel merc) => merc.lastQuestDuration == 0;

    /// <summary>A quest also counts until its reward is collected, or the mercenary buried.</summary>
    public bool IsInMiddleOfQuest(MercenaryModel merc) => merc.lastQuestStartTime > 0;

    public void StartQuest(MercenaryModel merc, MercenaryQuestModel quest)
    {
        // Gold has its own field, counted in hours of gold, and FinishQuest reads that field for
        // gold quests.
        bool isForGold = quest.rewardType == REWARD_TYPE_GOLD;
        StartQuest(
            merc,
            quest.rewardType,
            isForGold ? 0 : quest.rewardQty,
            isForGold ? quest.rewardQty : 0,
            questDurations[quest.durationId].duration,
            quest.successChance);
    }

    /// <param name="duration">In seconds.</param>
    public void StartQuest(
        MercenaryModel merc, int rewardType, float rewardQty, float goldRewardQty, long duration, float successChance)
    {
        // A talent factor of 1.5 would cut the 28800 seconds to 19200. The experience doesn't
        // shrink with it, as GainExperience gives recruiting a fixed third.
        if (rewardType == REWARD_TYPE_MERCENARY)
            duration = (long)MathF.Round(duration / GetTalentFactor(merc, BONUS_RECRUITMENT_SPEED));
        merc.lastQuestRewardType = rewardType;
        merc.lastQuestRewardQty = rewardQty;
        merc.lastQuestGoldRewardQty = goldRewardQty;
        merc.lastQuestSuccessChance = successChance;
        // At least one second, because a duration of 0 means that the mercenary is free.
        merc.lastQuestDuration = Math.Max(1, duration);
        // With 30000 seconds to live, a quest of 28800 gives 0 and he survives. With 1200 left, a
        // quest of 3600 gives 1200, his moment of death. Equal numbers mean death at the very end.
        merc.questResult = merc.timeToDie > merc.lastQuestDuration ? 0 : merc.timeToDie;
        merc.lastQuestStartTime = Now;
        _model.questOptions.Clear();
        MercenaryEvents.MercenaryStartedQuest(merc);
    }

    /// <returns>From 0 to 1.</returns>
    public float GetProgressNumberNormalized(MercenaryModel merc)
    {
        // Without this, dividing by a zero duration would end in a progress of 1 for somebody who
        // is at home.
        if (merc.lastQuestDuration == 0)
            return 0;
        float duration = merc.lastQuestDuration * 1000;
        long elapsed = Now - merc.lastQuestStartTime;
        // Progress stops at the death: 1200 seconds into 3600 it stays at a third.
        if (IsDead(merc))
            elapsed = Math.Min(elapsed, merc.questResult * 1000);
        return Math.Clamp(elapsed / duration, 0, 1);
    }

    /// <returns>In percent.</returns>
    public float GetProgressNumber(MercenaryModel merc) => GetProgressNumberNormalized(merc) * 100;

    /// <returns>In seconds.</returns>
    public float GetRemainingTime(MercenaryModel merc) => (100 - GetProgressNumber(merc)) / 100 * merc.lastQuestDuration;

    /// <summary>
    /// The comparison with exactly 0 works because the clamp ends at exactly 1. A quest with a
    /// death ahead or behind doesn't count as finished until a revival sets questResult to 0.
    /// </summary>
    public bool HasFinishedQuest(MercenaryModel merc) =>
        IsInMiddleOfQuest(merc) && merc.questResult == 0 && GetRemainingTime(merc) == 0;

    public bool HasSentMercenariesOnQuests()
    {
        var save = Save;
        // Recruiting and present quests are missing from this sum. They show in the experience or
        // level of the mercenary who went.
        uint quests = save.goldQuestsCompleted + save.heroSoulQuestsCompleted + save.relicQuestsCompleted
            + save.skillQuestsCompleted + save.rubyQuestsCompleted;
        return quests > 0 || save.totalMercenariesBuried > 0
            || _model.mercenaries.Values.Any(merc => merc.level >= 2 || merc.experience > 0 || IsInMiddleOfQuest(merc));
    }

    /// <summary>Moves all quests ahead, and the next recruit.</summary>
    public void ReduceMercenaryQuestTime(double hours)
    {
        double milliseconds = hours * TimeFormatter.MS_IN_HOUR;
        foreach (var mercenary in _model.mercenaries.Values)
        {
            // Moving the start back also brings a coming death nearer, as that is counted from the
            // start. A start of 0 means no quest and must stay 0.
            if (IsInMiddleOfQuest(mercenary))
                mercenary.lastQuestStartTime = (long)(mercenary.lastQuestStartTime - milliseconds);
        }
        if (_model.startRecruitTime > 0)
            _model.startRecruitTime = (long)(_model.startRecruitTime - milliseconds);
    }
}
