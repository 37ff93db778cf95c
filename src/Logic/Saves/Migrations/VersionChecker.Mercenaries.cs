/*
 * Brings the mercenaries of a save into line with the present rules: quest pay, random generators,
 * quest options and the fields of each mercenary. CheckMercenaryRollers belongs before
 * CheckMercenaries, which draws from mercRoller for a mercenary without a seed or time to live.
 * The changes are made in place on the save's own records.
 */
using Logic.Economy;

namespace Logic.Saves;

/// <summary>Mercenaries and their quests. What can't be read stays as it is.</summary>
public static partial class VersionChecker
{
    private const int Souls = MercenaryController.REWARD_TYPE_SOULS;

    /// <summary>Quests for hero souls pay by a new table.</summary>
    private static void Version27(UserDataModel save)
    {
        foreach (var mercenary in save.mercenaries.mercenaries.Values)
        {
            // A mercenary stores only the quest's duration, so the id is looked up from it.
            // Without a match, FirstOrDefault gives an empty entry with key 0, and the reward
            // stays.
            int quest = MercenaryController.questDurations
                .FirstOrDefault(entry => entry.Value.duration == mercenary.lastQuestDuration).Key;
            if (quest != 0 && mercenary.lastQuestRewardType == Souls)
                mercenary.lastQuestRewardQty = MercenaryController.CalculateRewardQty(Souls, quest);
        }
        foreach (var option in save.mercenaries.questOptions.Values)
        {
            // An option does store the id, but one missing from the table must not reach the
            // calculation.
            if (option.rewardType == Souls && MercenaryController.questDurations.ContainsKey(option.durationId))
                option.rewardQty = MercenaryController.CalculateRewardQty(Souls, option.durationId);
        }
    }

    private static void CheckMercenaryRollers(UserDataModel save)
    {
        // Only a generator without a seed gets one; the others keep their sequence.
        ValidateRandom(save.mercenaries.mercRoller, save.epicRoller.seed + 111111);
        ValidateRandom(save.mercenaries.mercNameRoller, save.epicRoller.seed + 111111);
        ValidateRandom(save.mercenaries.questRoller, Now + 222222);
    }

    private static void CheckMercenaryQuestOptions(UserDataModel save)
    {
        for (uint key = 0; key <= 2; key++)
        {
            // A missing option is null and doesn't match. The pattern does catch NaN, which a
            // comparison with == would miss.
            if (save.mercenaries.questOptions.GetValueOrDefault(key) is { rewardQty: 0 or float.NaN } option)
                option.rewardQty = 1;
        }
    }

    private static void CheckMercenaries(UserDataModel save)
    {
        // The count is taken from the dictionary itself, whatever the save said before.
        save.mercenaryCount = (uint)save.mercenaries.mercenaries.Count;
        foreach (var mercenary in save.mercenaries.mercenaries.Values)
        {
            save.rarestMercenaryEver = Math.Max(save.rarestMercenaryEver, mercenary.rarity);
            CheckMercenary(mercenary, save.mercenaries.mercRoller);
        }
    }

    private static void CheckMercenary(MercenaryModel mercenary, Random roller)
    {
        // Exactly 100,000 stays; 100,001 becomes 1.
        if (mercenary.lastQuestGoldRewardQty > 100_000)
            mercenary.lastQuestGoldRewardQty = 1;
        // A reward of 15 souls stays, while 16 is replaced by what quest 9 pays.
        if (mercenary.lastQuestRewardType == Souls && mercenary.lastQuestRewardQty > 15)
            mercenary.lastQuestRewardQty = MercenaryController.CalculateRewardQty(Souls, 9);
        if (mercenary is { rarity: <= 2, statId: 5 })
            mercenary.statId = 3;
        mercenary.experience = Math.Max(mercenary.experience, 0);
        // The seed is drawn from the shared roller, so the order of the mercenaries decides who
        // gets which.
        if (!mercenary.roller.IsSeeded)
            mercenary.roller.SRand(Random.SafeSeed(roller.Rand() + 1));
        MercenaryController.RenewDeathPhrase(mercenary);
        if (mercenary.timeToDie <= 0)
            GiveTimeToLive(mercenary, roller);
    }

    /// <summary>The mercenary lives for a day at most beyond the quest.</summary>
    private static void GiveTimeToLive(MercenaryModel mercenary, Random roller)
    {
        // Once this draw decided about further days. It still counts, so that the next mercenaries stay the same.
        roller.Rand();
        // With a quest of 3,600 seconds and a draw of 500, timeToDie becomes 4,100.
        mercenary.timeToDie = mercenary.lastQuestDuration + roller.Range(1, 86_400);
        mercenary.questResult = 0;
    }
}
