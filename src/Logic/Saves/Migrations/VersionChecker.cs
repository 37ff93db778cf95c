using Logic.Core;

namespace Logic.Saves;

/// <summary>
/// Brings a save of an older build up to date and repairs what older builds could break. It runs whenever controllers
/// are built over a save, after they exist and before they start.
/// </summary>
public static partial class VersionChecker
{
    public static void Run(UserDataModel userData)
    {
        RunCheck(userData, 115, Version115);
        RunCheck(userData, 112, Version112);
        RunCheck(userData, 111, Version111);
        RunCheck(userData, 110, Version110);
        RunCheck(userData, 108, Version108);
        RunCheck(userData, 107, Version107);
        RunCheck(userData, 103, Version103);
        RunCheck(userData, 102, Version102);
        RunCheck(userData, 101, Version101);
        RunCheck(userData, 100, Version100);

        CheckPurchasedGilds(userData);
        CheckOutsiders(userData);
        CheckTitanDamage(userData);
        CheckPrimalRoller(userData);
        CheckEpicRoller(userData);
        RemoveAquiredAscensionAndTranscension(userData);
        CheckMercenaryRollers(userData);
        CheckChristmasRoller(userData);
        CheckMercenaryQuestOptions(userData);
        CheckItems(userData);
        RunCheck(userData, 27, Version27);
        CheckMercenaries(userData);
        CheckItems2(userData);
        CheckGold(userData);
        CheckGoldUpgrades(userData);
        CheckVersion(userData);
        CheckAncientRollerSeed();
        CheckTimestamps(userData);
        TimesAhead.SetRight(userData);

        userData.checkedForFlashSave = true;
        Log.Write($"Migrated from {userData.latestBuildLoaded} to {BuildInfo.BUILD}");
        userData.latestBuildLoaded = Math.Max(userData.latestBuildLoaded, BuildInfo.BUILD);
    }

    private static void RunCheck(UserDataModel save, uint version, Action<UserDataModel> checkFunc)
    {
        if (save.latestBuildLoaded < version)
            checkFunc(save);
    }
}
