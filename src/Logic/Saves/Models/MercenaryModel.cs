/*
 * Keeps a mercenary's identity, its growth and the figures of its latest quest, along with a
 * generator of its own.
 */
using Logic.Core;

namespace Logic.Saves;

/// <summary>A hired mercenary. Points in time are in milliseconds, lengths of time in seconds.</summary>
public sealed class MercenaryModel : Model
{
    [Saved] public int rarity;
    [Saved] public int statId;
    [Saved] public int lastQuestRewardType;
    [Saved] public int bonusLives;
    [Saved] public uint level;
    [Saved] public uint assetId;
    [Saved] public uint slotId;
    [Saved] public bool creationQuipped;
    [Saved] public bool hasUpdate;
    [Saved] public bool updateChecked;
    [Saved] public float experience;
    [Saved] public float lastQuestRewardQty;
    [Saved] public float lastQuestGoldRewardQty;
    [Saved] public float lastQuestSuccessChance;
    [Saved] public long timeToDie;
    [Saved] public long createTime;
    [Saved] public long questResult;
    [Saved] public long lastQuestStartTime;
    /// <summary>
    /// In seconds, while lastQuestStartTime is in milliseconds, so multiply by 1000 before adding:
    /// 300 here means 300000 on that clock.
    /// </summary>
    [Saved] public long lastQuestDuration;
    [Saved] public string? name;
    [Saved] public string? phrase1;
    [Saved] public string? phrase2;
    /// <summary>
    /// Seeded at construction from a random number with 1 as the lower bound.
    /// UserDataModel.Validate doesn't seed this one, unlike the rollers in MercenariesModel.
    /// </summary>
    [Saved] public Random roller = new Random().SRand(Rnd.ToUnisgnedInteger(1, Random.RAND_MAX));
}
