/*
 * Pays for a clicked object. GiveRewards first rolls for rubies, then works out the gold of a
 * reference monster one level above the highest finished zone. A desktop drops the gold to be
 * collected, other displays credit it at once. GiveRubies also serves the daily present.
 */
using Logic.Core;
using Logic.Economy;
using Logic.Machine;

namespace Logic.Gameplay;

/// <summary>What a clicked object gives: always gold, often rubies.</summary>
public sealed partial class ClickablesController
{
    private const uint CLICKABLE_REWARD_SFX_ID = SoundIds.Reward;
    private const float BASE_BONUS_RUBY_CHANCE = 0.04f;
    private const float BASE_SUPER_BONUS_RUBY_CHANCE = 0.01f;

    public int GetBaseRubyReward() => 10;
    public int GetBaseBonusRubyReward() => 20;
    public int GetBaseSuperBonusRubyReward() => 25;
    public float GetBaseRubyChance() => 0.47f;

    public void GiveRewards()
    {
        if (Rnd.ToBoolean(GetBaseRubyChance()))
            GiveRubies(RollRubies());

        var player = Controllers.userDataController;
        var monster = new MonsterModel { id = MonsterIds.CLICKABLE_REFERENCE, level = player.GetHighestFinishedZone() + 1 };
        // Worked out before isBoss is set, so this amount is that of an ordinary monster, times
        // ten.
        var gold = player.GetMonsterReward(monster) * 10;
        monster.isBoss = true;
        if (Platform.IsDesktopDisplay())
            Controllers.goldController.SpawnGoldFromMonsterToCollect(monster);
        else
            Controllers.goldController.AddGold(gold);

        AudioEvents.PlaySFX(CLICKABLE_REWARD_SFX_ID);
        ClickableEvents.ClickableRewardGranted(gold);
    }

    private int RollRubies()
    {
        double moreChance = Controllers.ancientsController.GetDoubleRubyPercent().ToDouble() / 100;
        double roll = Rnd.ToDouble();
        // One roll against rising limits: without the ancient, below 0.01 gives 25, below 0.04
        // gives 20, the rest 10. At 20 percent the limits are 0.21 and 0.24.
        return roll < moreChance + BASE_SUPER_BONUS_RUBY_CHANCE ? GetBaseSuperBonusRubyReward()
            : roll < moreChance + BASE_BONUS_RUBY_CHANCE ? GetBaseBonusRubyReward()
            : GetBaseRubyReward();
    }

    private static void GiveRubies(int rubies)
    {
        Controllers.rubiesController.AddRubies(rubies, RubiesOrigin.Clickables);
        // Counts the gift, not its rubies.
        Controllers.rubiesController.AddRubyClickablesForThisAscension(1);
        ClickableEvents.ClickableRewardedRubies(rubies);
    }
}
