/*
 * Plays with the relics panel through pointer and popups, and compares the result with
 * Controllers.itemsController. ShowRelics opens the panel, buys relics and lets the host run so
 * that their cells exist; EntryOf and CellOf then find a cell by its slot number. Slots 1 to 4 are
 * worn and higher ones lie in the junk pile, so the number of relics bought decides what a test
 * can do. The phone test starts a whole game instead, since there the relics are in a popup.
 */
using Client.Panels;
using Client.Popups;
using Engine.Hosts;
using Engine.Widgets;
using GameScenes;
using Logic.Gameplay;
using SkiaSharp;

namespace Client.Tests.Panels;

public sealed class RelicPanelTests : ClientTest
{
    [Fact]
    public void A_relic_is_dragged_to_another_slot_and_works_there()
    {
        using var game = ShowRelics(6);
        var relics = Controllers.itemsController;
        var (first, junk) = (relics.GetItemInSlot(1)!, relics.GetItemInSlot(6)!);
        game.Host.Drag(CellOf(game.Host, 6), CellOf(game.Host, 1));
        // Both relics must have changed places, in the controller and, on the next line, in the
        // cells that show them.
        Assert.Equal((junk, first), (relics.GetItemInSlot(1), relics.GetItemInSlot(6)));
        Assert.Equal((junk, first), (EntryOf(game.Host, 1).itemModel, EntryOf(game.Host, 6).itemModel));
        // A drag starts and ends like a click, and a click would open the upgrade popup.
        Assert.Equal(0, Popup.GetNumOpenPopups());
    }

    [Fact]
    public void A_click_on_a_relic_offers_to_make_it_better()
    {
        using var game = ShowRelics(1, forgeCores: 1);
        var relic = Controllers.itemsController.GetItemInSlot(1)!;
        // The relic is a live object, so its level is noted before the upgrade changes it.
        uint level = relic.level;
        game.Host.Click(CellOf(game.Host, 1));
        game.Host.Run(0.3f);
        game.Host.Agree("Yes");
        Assert.True(relic.level > level);
        // The single core paid for the first upgrade, so nothing is left for the second, whose
        // question can still be answered with Yes but ends in a message.
        Assert.Equal(0, Controllers.itemsController.GetTotalSalvagePoints());

        // The next one costs more than is left.
        game.Host.Run(0.2f);
        game.Host.Click(CellOf(game.Host, 1));
        game.Host.Run(0.3f);
        game.Host.Agree("Yes");
        game.Host.Run(0.2f);
        Assert.NotNull(game.Host.FindText("You do not have enough forge cores to upgrade this relic."));
        Assert.Equal(1u, relic.upgradeCount);
    }

    [Fact]
    public void The_junk_pile_becomes_forge_cores()
    {
        using var game = ShowRelics(7);
        // Read before the salvage, which empties the pile. Since the save starts with no cores,
        // the total afterwards must equal this worth; of 7 relics the 4 worn ones stay.
        long worth = Controllers.itemsController.GetJunkPileSalvagePoints();
        game.Host.Click("Salvage");
        game.Host.Run(0.3f);
        game.Host.Agree();
        game.Host.Run(0.2f);
        Assert.Equal((worth, 4), (Controllers.itemsController.GetTotalSalvagePoints(), Controllers.itemsController.GetLength()));
        Assert.Equal(4, game.Host.Stage.FindAll<ItemEntryController>().Count);
        Assert.DoesNotContain(game.Host.VisibleTexts(), text => text.Contains("Salvage"));
    }

    [Fact]
    public void A_popup_that_opens_lets_the_relic_fall_back()
    {
        using var game = ShowRelics(2);
        var first = Controllers.itemsController.GetItemInSlot(1);
        game.Host.MovePointer(CellOf(game.Host, 1));
        game.Host.Press();
        game.Host.Run(0.1f);
        // The flag belongs to the type and not to a cell, so a drag that never ended would still
        // be seen by whatever runs next.
        Assert.True(ItemEntryController.isItemBeingDragged);
        Popup.ShowMessage("Dinner is ready.");
        game.Host.MovePointer(CellOf(game.Host, 2));
        // Released over slot 2, this would swap the relics if the popup had not ended the drag.
        game.Host.Release();
        game.Host.Run(0.1f);
        Assert.False(ItemEntryController.isItemBeingDragged);
        Assert.Same(first, Controllers.itemsController.GetItemInSlot(1));
        Assert.Equal(1, Popup.GetNumOpenPopups());
    }

    [Fact]
    public void On_a_phone_a_finger_scrolls_the_relics_and_lifts_one_that_it_rests_on()
    {
        using var game = new GameScene(arguments: ["--display", "phone"]);
        var (host, relics) = (game.Host, Controllers.itemsController);
        host.Device.PixelSize = (360, 640);
        // The picture is thrown away; drawing it is what matters, as it fits the game to the new
        // window size.
        host.Render().Dispose();
        relics.BuyAscensionItems(80, false);
        Popup.ShowItemsPopup();
        host.Run(0.5f);
        var list = host.Find("JunkPile").GetInChildren<ScrollArea>()!;
        var (first, junk) = (relics.GetItemInSlot(1)!, relics.GetItemInSlot(20)!);

        // A finger that rests for 0.3 seconds lifts the relic, so the list stays still and slots 1
        // and 20 swap.
        MoveFinger(secondsAtRest: 0.3f);
        Assert.Equal(0, list.Scrolled);
        Assert.Equal((junk, first), (relics.GetItemInSlot(1), relics.GetItemInSlot(20)));
        // After 0.05 seconds the same movement scrolls. The relics stay as the first movement left
        // them, so the expected pair is the same as above.
        MoveFinger(secondsAtRest: 0.05f);
        Assert.True(list.Scrolled > 50);
        Assert.Equal((junk, first), (relics.GetItemInSlot(1), relics.GetItemInSlot(20)));

        void MoveFinger(float secondsAtRest)
        {
            // Both places are measured before the finger goes down, because the cells move along
            // once the list scrolls.
            var (from, to) = (host.AreaOf(CellOf(host, 20)), host.AreaOf(CellOf(host, 1)));
            host.MovePointer(CellOf(host, 20));
            host.Press();
            host.Run(secondsAtRest);
            // Ten steps, from 0.1 to 1.0. Adding 0.1 as a float doesn't give exactly 1, so the
            // limit lies halfway to an eleventh step.
            for (float part = 0.1f; part < 1.05f; part += 0.1f)
            {
                host.MovePointer(new SKPoint(from.MidX + (to.MidX - from.MidX) * part, from.MidY + (to.MidY - from.MidY) * part));
                host.Run(0.05f);
            }
            host.Release();
            host.Run(0.1f);
        }
    }

    private static GameScene ShowRelics(int count, long forgeCores = 0)
    {
        var game = PanelScene.Open(RelicsPanelTemplate.Build, save => save.items.salvagePoints = forgeCores);
        Controllers.itemsController.BuyAscensionItems(count, false);
        game.Host.Run(0.2f);
        return game;
    }

    /// <summary>
    /// The cell is searched anew at each call, so no test holds on to one that the panel has
    /// replaced. First throws if no cell has the slot.
    /// </summary>
    private static ItemEntryController EntryOf(HeadlessHost host, uint slot) => host.Stage.FindAll<ItemEntryController>().First(entry => entry.id == slot);
    private static Engine.Scenes.SceneObject CellOf(HeadlessHost host, uint slot) => EntryOf(host, slot).Object;
}
