/*
 * Checks which parts of the display are marked for redrawing after game events. A tracker listens
 * to the events and gathers flags for each id; GetUpdates reads them and ClearUpdates resets them.
 * An id that was not cleared yet reports everything, so tests clear the ids they look at before
 * raising events. Events are mostly raised directly, without changing the game behind them.
 */
using Logic.Core;
using Logic.Gameplay;
using Logic.Saves;

namespace Logic.Tests.Core;

public sealed class RefreshTrackerTests : LogicTest
{
    public RefreshTrackerTests() => Play(new());

    [Fact]
    public void Only_what_changed_about_a_hero_is_redrawn()
    {
        var updates = new HeroUpdates();
        Assert.Equal(HeroUpdates.UPDATE_ALL, updates.GetUpdates(2));
        Clear(updates, 1, 2);

        HeroEvents.HeroLeveledUp(new HeroModel { id = 2 }, 4, 5);
        // A hero's new level marks that hero alone, while a change of gold marks both. Flags add
        // up bit by bit: 68 is 64 + 4, both already part of 95, so hero 2 stays at 95.
        Assert.Equal((0, 95), (updates.GetUpdates(1), updates.GetUpdates(2)));

        GoldEvents.GoldAmountChanged(10);
        Assert.Equal((68, 95 | 68), (updates.GetUpdates(1), updates.GetUpdates(2)));
    }

    /// <summary>Outsiders change what ancients do, and with them prices and damage.</summary>
    [Fact]
    public void A_fed_outsider_is_noticed_by_every_hero()
    {
        var updates = new HeroUpdates();
        Play(new() { ancientSouls = 100 });
        // Clearing comes after the new save is in play, so flags raised by its start cannot blur
        // what the outsider alone causes.
        Clear(updates, 2);
        Assert.True(Controllers.outsidersController.UpgradeOutsider(1));
        Assert.Equal(
            HeroUpdates.UPDATE_COST | HeroUpdates.UPDATE_SINGLE_LEVEL_COST | HeroUpdates.UPDATE_AFFORDABLE | HeroUpdates.UPDATE_DAMAGE,
            updates.GetUpdates(2));
    }

    [Fact]
    public void Only_worn_relics_change_heroes_and_ancients()
    {
        var heroes = new HeroUpdates();
        var ancients = new AncientUpdates();
        var relic = new ItemModel();

        Clear(heroes, 1);
        Clear(ancients, 3);
        // Slot -1 stands for no slot and 7 is a place in the store. None of these three events
        // touches a worn relic, so the hero's flags must stay 0.
        ItemEvents.ItemMoved(relic, -1, 7);
        ItemEvents.ItemSalvaged(relic, -1); // it had found no room
        ItemEvents.ItemUpgraded(relic);
        Assert.Equal((0, AncientUpdates.UPDATE_LEVEL), (heroes.GetUpdates(1), ancients.GetUpdates(3)));

        // The ancient already carries UPDATE_LEVEL, so without clearing the next check could not
        // tell whether the move set it.
        Clear(ancients, 3);
        // Moving the relic from the store to slot 2 puts it on, and now the heroes have to notice.
        ItemEvents.ItemMoved(relic, 7, 2);
        Assert.Equal((19, AncientUpdates.UPDATE_LEVEL), (heroes.GetUpdates(1), ancients.GetUpdates(3)));
    }

    [Fact]
    public void Relic_slots_are_redrawn_when_their_relic_changes()
    {
        var updates = new ItemUpdates();
        // Clears the slots it returns, so a call reports just what changed since the call before.
        // Slots run from 0 to 200; one beyond them, such as 500, reports nothing.
        int[] GetChangedSlots()
        {
            int[] slots = [.. Enumerable.Range(0, 201).Where(slot => updates.GetUpdates(slot) != 0)];
            Clear(updates, slots);
            return slots;
        }
        Assert.Equal(201, GetChangedSlots().Length);
        Assert.Equal(0, updates.GetUpdates(500));

        ItemEvents.ItemMoved(new ItemModel(), -1, 7);
        Assert.Equal([7], GetChangedSlots());
        // A move marks the slot that was left and the one that was filled; -1 is no slot and marks
        // nothing.
        ItemEvents.ItemMoved(new ItemModel(), 3, 9);
        Assert.Equal([3, 9], GetChangedSlots());
        ItemEvents.ItemSalvaged(new ItemModel(), -1);
        Assert.Empty(GetChangedSlots());
        ItemEvents.AllJunkSalvaged();
        // Salvaging junk marks slots 5 to 200, that is 196 of them, and leaves the worn ones below
        // 5 alone.
        Assert.Equal(Enumerable.Range(5, 196), GetChangedSlots());
    }

    private static void Clear(RefreshTracker updates, params int[] ids)
    {
        foreach (int id in ids)
            updates.ClearUpdates(id);
    }
}
