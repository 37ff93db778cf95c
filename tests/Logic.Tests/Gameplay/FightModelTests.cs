/*
 * Checks that a new immortal fight takes over the skill ends and last click times of the running
 * game, and that handing it to a zone turns a normal zone into a raid zone.
 */
using Logic.Gameplay;
using Logic.Machine;
using Logic.Saves;

namespace Logic.Tests.Gameplay;

public sealed class FightModelTests : LogicTest
{
    [Fact]
    public void A_special_fight_remembers_what_it_interrupts()
    {
        var save = Play(new UserDataModel());
        long now = ServerTimeKeeper.instance.timestamp;
        // All four times differ, so a value copied into the wrong field would show.
        save.skillClickstormEnd = now + 1000;
        save.skillWildGoldEnd = now + 2000;
        Controllers.clickCounter.SetlastClickTime(now - 3000);
        Controllers.clickCounter.SetlastClickTimeIgnoreIdle(now - 4000);

        var fight = FightModel.GetNewImmortalFightModel(7, isBonusFight: true, isPurchasedFight: false, isTestFight: true);

        Assert.Equal((now + 1000, now + 2000), (fight.clickstormEnd, fight.wildGoldEnd));
        Assert.Equal((now - 3000, now - 4000), (fight.lastClickTime, fight.lastClickTimeIgnoreIdle));
        // The fight is open from the moment it is made.
        Assert.True(fight.raidStartDate < now && now < fight.raidEndDate);

        var zone = new ZoneModel();
        Assert.Equal((true, false), (zone.isNormalZone, zone.isRaidZone));
        zone.SetFightModel(fight);
        Assert.Equal((false, true), (zone.isNormalZone, zone.isRaidZone));
    }
}
