/*
 * Registers commands that hand out relics and change mercenaries. The mercenary commands share
 * FindMercenary, which reads the slot argument and reports an empty slot itself, so its callers
 * just return on null. TestItem raises RelicsShown for listeners once its relics have been handed
 * out.
 */
using Logic.Gameplay;
using Logic.Machine;
using Logic.Saves;

namespace Logic.DevConsole;

public static partial class Commands
{
    private const string NobodyThere = "No mercenary found in that slot...";

    private static void AddRelicsAndMercenaries()
    {
        Add("addItem", AddItem);
        Add("item", TestItem);
        Add("bonusLife", AddBonusLifeToMerc);
        Add("killMerc", KillMerc);
    }

    private static void AddItem()
    {
        var items = Controllers.itemsController;
        // A count of 0 adds nothing here, whereas TestItem grants at least one relic.
        for (int i = ReadCount(0, 1); i > 0; i--)
            items.AddItem(items.GetNextAscensionItem(basedOnHighestZonePersist: false));
        Print("added random item");
    }

    private static void TestItem()
    {
        // The grant may yield null, in which case nothing is printed for that turn.
        for (int i = Math.Max(1, ReadCount(0, 1)); i > 0; i--)
            if (Controllers.itemsController.OnGetAscensionItem() is { } relic)
                Print($" >> {relic.uid} : {Controllers.itemsController.GetSlotFromItem(relic.uid)}");
        // Raised once after the whole batch, even if no relic came of it; with no subscribers it
        // does nothing.
        RelicsShown?.Invoke();
    }

    /// <summary>Tells that relics were handed out for testing, so that the popups that announce them can close.</summary>
    public static event Action? RelicsShown;

    /// <summary>Slots count from 1, in the order in which mercenaries joined.</summary>
    private static MercenaryModel? FindMercenary()
    {
        // The controller counts from 0, so slot 1 asks for index 0.
        var found = Controllers.mercenaryController.GetMercenaryByCreationIndex(Read<uint>(0) - 1);
        if (found == null)
            Print(NobodyThere);
        return found;
    }

    private static void AddBonusLifeToMerc()
    {
        if (FindMercenary() is not { } mercenary)
            return;
        mercenary.bonusLives++;
        Print($"Mercenary {mercenary.name} now has {mercenary.bonusLives} bonus lives.");
    }

    private static void KillMerc()
    {
        if (FindMercenary() is not { } mercenary)
            return;
        var mercenaries = Controllers.mercenaryController;
        // The order matters: a dead mercenary is left alone, one without a running quest is marked
        // for the next quest, and only one in an unfinished quest goes on to the last branch.
        if (mercenaries.IsDead(mercenary))
            Print($"Mercenary {mercenary.name} is already dead...");
        else if (!mercenaries.IsInMiddleOfQuest(mercenary) || mercenaries.HasFinishedQuest(mercenary))
        {
            mercenary.timeToDie = 10;
            Print($"Mercenary {mercenary.name} should die shortly into their next quest");
        }
        else
        {
            // Whole seconds since the quest began, plus 2. For a quest started 60,500 ms ago this
            // is 60 + 2 = 62.
            mercenary.questResult = (int)((ServerTimeKeeper.instance.timestamp - mercenary.lastQuestStartTime) / 1000) + 2;
            Print($"Mercenary {mercenary.name} is now dead");
        }
    }
}
