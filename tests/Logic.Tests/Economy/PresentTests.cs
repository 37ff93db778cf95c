/*
 * Checks that opening 2,000 presents only decides and counts the rewards, and that they reach the
 * player when GiveYulbrightRewards is called with them.
 */
using Logic.Economy;
using Logic.Gameplay;

namespace Logic.Tests.Economy;

public sealed class PresentTests : LogicTest
{
    [Fact]
    public void Presents_hold_what_they_showed()
    {
        var save = Play(new() { unopenedYulbrightPresents = 2000 });
        var gifts = Controllers.christmasGiftController;
        var rewards = gifts.OpenYulbrightPresents(gifts.GetNumUnopenedYulbrightGifts());

        uint rubies = rewards[ChristmasGiftController.GIFT_RUBIES];
        // A present with rubies holds ten, so the rubies count a tenth and all other rewards one
        // for each present.
        Assert.Equal(2000u, (uint)rewards.Sum(reward => reward.Value) - rubies + rubies / 10);
        // Rubies get rarer: at the first rate there would be 680 of them.
        Assert.InRange(save.yulbrightRubiesEarned, 250, 450);
        Assert.InRange(rewards[ChristmasGiftController.GIFT_RELICS], 200u, 360u);
        Assert.Equal(0, save.rubies);

        gifts.GiveYulbrightRewards(rewards);
        Assert.Equal((rubies, 0u, 2000u), (save.rubies, gifts.GetNumUnopenedYulbrightGifts(), save.openedYulbrightPresents));
        // There may be more relics than free slots, so the total received is compared and not the
        // list of relics.
        Assert.Equal(rewards[ChristmasGiftController.GIFT_RELICS], save.totalRelicsReceived);
        Assert.Equal(rewards[ChristmasGiftController.GIFT_FORGECOALS], save.forgeCoals);
    }
}
