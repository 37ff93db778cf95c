/*
 * Checks how hero levels, the click share and the combo reach attack, damage per second and click
 * damage. The tests change a hero, the save or the combo directly, have the totals recalculated
 * where needed, and read them back from the controllers. Each test starts the game itself, because
 * the phone test has to choose its display first.
 */
using Logic.Core;
using Logic.Gameplay;
using Logic.Machine;

namespace Logic.Tests.Gameplay;

public sealed class DamageTests : PlayedGameTest
{
    [Fact]
    public void A_change_to_one_hero_keeps_the_others()
    {
        Simulation.Start();
        var second = Controllers.heroesController.GetHero(2);
        var third = Controllers.heroesController.GetHero(3);
        second.level = third.level = 1;
        Controllers.attributes.Recalculate();
        var both = Controllers.attributes.GetCurrentAttack();

        second.level = 2;
        third.level = 2;
        // Only the second hero is recalculated. The total rises by one base attack of that hero
        // for its one new level, and the third hero's new level stays out of it.
        Controllers.attributes.Recalculate(second);
        var one = Controllers.heroesController.GetBaseAttack(second);
        Assert.Equal(both + one, Save.maxDps);
        Assert.Equal(both + one, Controllers.attributes.GetCurrentAttack());
        Assert.Equal(both + one, Controllers.damageController.GetDPS());
    }

    [Fact]
    public void Each_click_adds_a_share_of_the_heroes_damage()
    {
        Simulation.Start();
        Controllers.heroesController.GetHero(2).level = 40;
        Save.clickDpsPercent = 50;
        Controllers.attributes.Recalculate();
        // A click is worth 1 by itself, and 50 percent of the attack comes on top: an attack of
        // 200 would give 101.
        Assert.Equal(1 + Controllers.attributes.GetCurrentAttack() * 0.5, Controllers.damageController.GetClickDamage());
    }

    [Fact]
    public void Only_new_damage_is_announced()
    {
        Simulation.Start();
        var damage = Controllers.damageController;
        // The getters themselves raise the events. Reading both once before the counting starts
        // leaves no new value to announce until the combo changes.
        damage.GetClickDamage();
        damage.GetDPS();
        int updates = 0;
        DamageEvents.ClickDamageUpdated += _ => updates++;
        DamageEvents.DPSUpdated += _ => updates++;

        damage.GetClickDamage();
        damage.GetDPS();
        Assert.Equal(0, updates);
        Controllers.comboer.clickCombo = 1;
        damage.GetClickDamage();
        damage.GetDPS();
        Assert.Equal(2, updates);
    }

    [Fact]
    public void A_phone_works_out_click_damage_four_times_a_second()
    {
        Machine.Display = DisplayKind.Phone;
        Simulation.Start();
        var damage = Controllers.damageController;
        Machine.Milliseconds += 1000;
        damage.RecalculateClickDamage();
        Assert.Equal(1, damage.GetClickDamage());

        Controllers.attributes.SetCurrentClickDamage(7);
        // At the same moment as the last calculation this leaves the old value in place. It is
        // still 1 after 100 ms, and after 251 ms it is 8, the click's own 1 plus the 7.
        damage.RecalculateClickDamage();
        Machine.Milliseconds += 100;
        Assert.Equal(1, damage.GetClickDamage());
        Machine.Milliseconds += 151;
        Assert.Equal(8, damage.GetClickDamage());
    }
}
