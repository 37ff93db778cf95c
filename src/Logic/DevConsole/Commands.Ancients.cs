/*
 * Registers console commands for ancients, outsiders and achievements, and holds their handlers.
 * AddAncients ties the names to the handlers, which read their arguments by position and then work
 * on the controllers or the user data. Depending on the command, unusable input ends in an
 * exception, a silent return or a usage line.
 */
using System.Globalization;
using Logic.Content;
using Logic.Gameplay;

namespace Logic.DevConsole;

public static partial class Commands
{
    private static void AddAncients()
    {
        Add("purchaseAncient", PurchaseAncient);
        Add("upgradeAncient", () => Controllers.ancientsController.UpgradeAncient(Read<uint>(0)));
        Add("upgradeAncientTo", UpgradeAncientTo);
        Add("ancients", DisplayAncients);
        Add("ancientCost", AncientCost);
        Add("respecOutsiders", RespecOutsiders);
        Add("clearAchievement", ClearAchievement, "Clears an achievement by id so it can be re-earned: clearAchievement <id>");
    }

    private static void PurchaseAncient()
    {
        uint id = Read<uint>(0);
        // Checked against the static content first, so that an unknown id gives a readable error
        // before the controller is called.
        if (StaticData.GetData<AncientData>(id) == null)
            throw new KeyNotFoundException($"There is no ancient {id}.");
        Controllers.ancientsController.PurchaseAncient(id);
    }

    private static void UpgradeAncientTo()
    {
        if (Args.Length < 2)
            return;
        // The level comes first and the id second: "upgradeAncientTo 50 3" sets ancient 3 to level
        // 50.
        var level = ReadBig(0);
        uint id = Read<uint>(1);
        if (!Controllers.ancientsController.HasAncientWithLevel(id, 0))
            throw new InvalidOperationException($"We don't have Ancient '{id}'");
        // Assigns the level itself instead of calling UpgradeAncient, so one command can jump many
        // levels.
        Controllers.ancientsController.GetAncient(id).level = level;
        Print($"ancient id: {id} level: {level}");
    }

    private static void DisplayAncients()
    {
        foreach (var ancient in GetUserData().ancients.ancients.Values)
            Print($"{Controllers.ancientsController.GetAncientName(ancient)} level {ancient.level}");
    }

    private static void AncientCost()
    {
        var ancients = Controllers.ancientsController;
        foreach (uint id in StaticData.GetAllIDs<AncientData>())
        {
            var ancient = ancients.GetAncientByID(id);
            // The cost of one more level: at level 7 it asks for the cost up to 8.
            var cost = ancients.GetCostUpToLevel(ancient, ancient.level + 1);
            // The invariant culture keeps the number format the same whatever the system language.
            Print(string.Create(CultureInfo.InvariantCulture, $" >> Cost to level {ancients.GetAncientName(ancient)} : base={cost.numBase}, pow={cost.numPower}"));
        }
    }

    private static void RespecOutsiders()
    {
        if (Controllers.ancientSoulsController.GetRespecAncientSouls() <= 0)
            return;
        Controllers.outsidersController.RespecOutsiders();
        // Both totals are recalculated after the respec, so that they work from the new state of
        // the outsiders.
        Controllers.attributes.RecalculateClickDamage();
        Controllers.attributes.RecalculateDPS();
    }

    private static void ClearAchievement()
    {
        if (Args.Length == 0)
        {
            Print("Usage: clearAchievement <id>");
            return;
        }
        uint id = Read<uint>(0);
        Controllers.achievementsController.ClearAchievement(id);
        // Raised after the controller has done its part, so listeners do not run before it;
        // without listeners nothing happens.
        AchievementCleared?.Invoke(id);
        Print($"Cleared achievement {id}");
    }

    /// <summary>Tells the list that shows achievements.</summary>
    public static event Action<uint>? AchievementCleared;
}
