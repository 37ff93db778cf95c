/*
 * Turns a finished quest into its reward, experience and a free mercenary. FinishQuest leads:
 * GrantReward pays and counts the quest, GainExperience raises the level, and ClearQuest resets
 * the quest fields. That order matters, because each step reads fields that ClearQuest wipes, and
 * the reward is worked out with the level from before the quest. Fractions of souls, relics,
 * skills and rubies are settled by a draw from the mercenary's own generator.
 */
using Logic.Core;
using Logic.Gameplay;
using Logic.Progression;
using Logic.Saves;

namespace Logic.Economy;

/// <summary>What a mercenary brings home.</summary>
public sealed partial class MercenaryController
{
    /// <summary>
    /// Both the number of skills to draw from and the cap on a reward, so ActivateSkills is never
    /// asked by GrantUnits for more than the pool holds.
    /// </summary>
    private const int Skills = 9;

    /// <summary>The amount for rewards other than gold and hero souls.</summary>
    public float GetTotalReward(MercenaryModel merc, int rewardType, float baseReward)
    {
        // Rubies for four hours have a base of 10 * 14400 / 86400 * 1.5 = 2.5, so level 3 brings
        // 7.5 before the talent.
        float amount = merc.level * baseReward;
        return rewardType switch
        {
            REWARD_TYPE_MERCENARY => 1,
            REWARD_TYPE_RELICS or REWARD_TYPE_YULBRIGHT => amount,
            REWARD_TYPE_SKILLS => Math.Min(amount * GetTalentFactor(merc, BONUS_SKILLS), Skills),
            REWARD_TYPE_RUBIES => amount * GetTalentFactor(merc, BONUS_RUBIES),
            _ => 0,
        };
    }

    /// <param name="baseReward">In hours of gold.</param>
    public BigNumber GetTotalGoldReward(MercenaryModel merc, float baseReward) =>
        (Controllers.userDataController.GetPurchaseGoldAmount(baseReward, true, false)
            * (merc.level * GetTalentFactor(merc, BONUS_GOLD))).Ceiling();

    /// <param name="baseReward">In quick ascensions.</param>
    public BigNumber GetTotalSoulReward(MercenaryModel merc, float baseReward) =>
        Controllers.heroSoulsController.GetPurchaseAscensionHeroSouls(true)
            * baseReward * (merc.level * GetTalentFactor(merc, BONUS_SOULS));

    /// <summary>Pays the reward, once. Without a quest nothing happens.</summary>
    public MercenaryQuestResults FinishQuest(MercenaryModel merc)
    {
        var results = new MercenaryQuestResults();
        // ClearQuest leaves the type at 0, which has no row, so a second call ends here. Whether
        // the time is up isn't asked here; HasFinishedQuest tells that.
        if (!rewardTypes.TryGetValue(merc.lastQuestRewardType, out var reward))
            return results;

        // Whatever events the payment itself raises, such as that for a new recruit, fall between
        // this one and the stop.
        MercenaryEvents.MercenaryQuestResultsStart();
        (object amount, results.gotSomething) = GrantReward(merc);
        results.description = reward.gain.Localize(amount);
        MercenaryEvents.MercenaryQuestResultsStop();

        // Must come before ClearQuest, as it needs the type and duration of the quest.
        results.leveled = GainExperience(merc);
        // Listeners to the events below already see a mercenary who is free again, so the type of
        // the quest can't be read from him there.
        ClearQuest(merc);
        Controllers.achievementsController.CheckAchievements(AchievementFlags.QUESTS | AchievementFlags.MERCENARIES);
        MercenaryEvents.MercenaryFinishedQuest(merc, results);
        if (results.leveled)
            MercenaryEvents.MercenaryLeveledUp(merc);
        return results;
    }

    /// <summary>
    /// The amount is an object because it only goes into the reward text: a shortened string for
    /// gold and souls, a number for the rest.
    /// </summary>
    private (object Amount, bool GotSomething) GrantReward(MercenaryModel merc)
    {
        switch (merc.lastQuestRewardType)
        {
            case REWARD_TYPE_MERCENARY:
                AddRandomMercenary();
                return (1, true);
            case REWARD_TYPE_GOLD:
                var gold = GetTotalGoldReward(merc, merc.lastQuestGoldRewardQty);
                Controllers.goldController.AddGold(gold);
                Save.goldQuestsCompleted++;
                return (NumericFuncs.Shorten(gold), true);
            case REWARD_TYPE_SOULS:
                return GrantSouls(merc);
            case REWARD_TYPE_YULBRIGHT:
                float presents = GetTotalReward(merc);
                // The cast drops a fraction, but the Christmas offer has an amount of 1, so level
                // 3 brings exactly 3 presents.
                Save.unopenedYulbrightPresents += (uint)presents;
                return (presents, true);
            default:
                int units = GrantUnits(merc);
                return (units, units > 0);
        }
    }

    private (object Amount, bool GotSomething) GrantSouls(MercenaryModel merc)
    {
        var souls = GetTotalSoulReward(merc, merc.lastQuestRewardQty);
        var whole = souls.Floor();
        // With 2.3 souls, 2 are certain and a draw below 0.3 adds the third.
        if ((souls - whole).ToDouble() > merc.roller.RandFloat())
            whole += 1;
        // Small rewards can come to 0. Then nothing is added and the result says so, but the quest
        // still counts as completed.
        if (whole >= 1)
            Controllers.userDataController.AddPrimalSouls(whole);
        Save.heroSoulQuestsCompleted++;
        return (NumericFuncs.Shorten(whole), whole > 0);
    }

    /// <summary>Grants relics, skills or rubies. A fraction is the chance of one more.</summary>
    private int GrantUnits(MercenaryModel merc)
    {
        float total = GetTotalReward(merc);
        int units = (int)total;
        // A total of 1.25 gives one unit and, in a quarter of the draws, a second. Skills capped
        // at 9 have no fraction left and can't reach 10.
        if (merc.roller.RandFloat() < total - units)
            units++;

        switch (merc.lastQuestRewardType)
        {
            case REWARD_TYPE_RELICS:
                for (int i = 0; i < units; i++)
                    Controllers.itemsController.GrantAscensionItem();
                Save.relicQuestsCompleted++;
                break;
            case REWARD_TYPE_SKILLS:
                // Continues with the generator that has just settled the fraction, so the order of
                // the two draws affects which skills come up.
                ActivateSkills(units, merc.roller);
                Save.skillQuestsCompleted++;
                break;
            case REWARD_TYPE_RUBIES:
                Controllers.rubiesController.AddRubies(units, RubiesOrigin.Quests);
                Save.rubyQuestsCompleted++;
                break;
        }
        return units;
    }

    /// <summary>Activates different skills, without a cooldown.</summary>
    private static void ActivateSkills(int amount, Random roller)
    {
        // Equal weights give each remaining skill the same chance, and removing the drawn one
        // keeps it from coming twice.
        var pool = Enumerable.Range(1, Skills).ToDictionary(skill => (uint)skill, _ => 1u);
        for (int i = 0; i < amount; i++)
        {
            uint skill = roller.WeightedChoice(pool);
            pool.Remove(skill);
            Controllers.skillsController.OnSkillClick(skill, false, -1);
        }
    }

    /// <summary>The mercenary gains a level for each day of questing.</summary>
    /// <returns>Whether the mercenary has reached a new level.</returns>
    private static bool GainExperience(MercenaryModel merc)
    {
        if (merc.lastQuestDuration == questDurations[1].duration)
            Save.total5MinuteQuests++;
        // A third of a level is what eight hours are worth, whatever the recruiting talent has
        // made of the duration. Dividing by a float keeps the part of a day that whole numbers
        // would lose.
        merc.experience += merc.lastQuestRewardType == REWARD_TYPE_MERCENARY ? 1 / 3f : merc.lastQuestDuration / SecondsInDay;

        uint levelBefore = merc.level;
        // The limit just below 1 lets three thirds count as a level even if rounding leaves their
        // sum slightly short. Two days from 0 pass the loop twice and give two levels. Experience
        // can end a little below 0.
        while (merc.experience > 0.99)
        {
            merc.experience--;
            merc.level++;
        }
        Save.highestMercenaryLevelEver = Math.Max(Save.highestMercenaryLevelEver, merc.level);
        return merc.level > levelBefore;
    }

    private static void ClearQuest(MercenaryModel merc)
    {
        // Needs the duration before it is zeroed below. From 30000 seconds a quest of 28800 leaves
        // 1200. A survivor keeps more than 0, since StartQuest lets him live only if timeToDie
        // exceeds the duration.
        merc.timeToDie -= merc.lastQuestDuration;
        merc.lastQuestRewardType = 0;
        merc.lastQuestRewardQty = merc.lastQuestGoldRewardQty = merc.lastQuestSuccessChance = 0;
        // These zeros make CanStartQuest true and IsInMiddleOfQuest false.
        merc.lastQuestStartTime = merc.lastQuestDuration = merc.questResult = 0;
    }

    /// <summary>
    /// Uses the amount stored at the start of the quest, but the level and talent of now.
    /// </summary>
    private float GetTotalReward(MercenaryModel merc) =>
        GetTotalReward(merc, merc.lastQuestRewardType, merc.lastQuestRewardQty);
}
