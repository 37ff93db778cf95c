/*
 * Registers commands that set autoclickers and skins, add consumables and sample the contents of
 * presents. Most write one value to the save or call one controller; RollYulbrightPresents repeats
 * an opening many times and prints statistics.
 */
using Logic.Gameplay;

namespace Logic.DevConsole;

public static partial class Commands
{
    private static void AddPresentsAndSkins()
    {
        // The number given replaces the current count.
        Add("addAutoclickers", () => GetUserData().autoclickers = Read<long>(0));
        Add("setAutoclickerSkin", () => GetUserData().currentAutoclickerSkin = Read<uint>(0));
        Add("addAutoclickerSkin", () => Controllers.autoClickController.GrantAutoclickerSkin(Read<uint>(0)));
        Add("clearAutoZararidsData", ClearAutoZararidsData);
        Add("addSpikedNog", () => Controllers.userDataController.AddSpikedNog(5));
        Add("addLabelMakers", () => Controllers.userDataController.AddLabelMakers(Read<uint>(0)));
        Add("rollYulbrightPresents", RollYulbrightPresents);
    }

    private static void ClearAutoZararidsData()
    {
        var save = GetUserData();
        save.autoclickerSkins.Clear();
        save.autoclickers = save.dlcAutoclickers = 0;
    }

    /// <summary>How often presents hold what. Nothing of it is granted.</summary>
    private static void RollYulbrightPresents()
    {
        uint presents = (uint)ReadCount(0);
        int rolls = ReadCount(1);
        var save = GetUserData();
        var found = new Dictionary<string, (ulong Total, int Rolls)>();
        for (int roll = 0; roll < rolls; roll++)
        {
            // Both counters start each roll at 0, so what an earlier roll left in them does not
            // carry over.
            save.candyCanesEarned = 0;
            save.yulbrightRubiesEarned = 0;
            foreach (var (reward, amount) in Controllers.christmasGiftController.OpenYulbrightPresents(presents))
            {
                // A reward seen for the first time starts from (0, 0).
                var (total, times) = found.GetValueOrDefault(reward);
                found[reward] = (total + amount, times + 1);
            }
        }
        // Both figures are over all rolls and rounded down: a total of 500 from 50 hits in 200
        // rolls gives average 2 and percentage 25. With 0 rolls nothing was found, so the division
        // is never reached.
        foreach (var (reward, (total, times)) in found)
            Print($"{reward}: average: {total / (ulong)rolls}, percentage: {times * 100L / rolls}");
    }
}
