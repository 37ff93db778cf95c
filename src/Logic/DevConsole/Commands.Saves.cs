/*
 * Registers commands that save, export, reset and inspect the player's save. AddSaves binds the
 * names, many of them to one-line actions that print a value or set a field. Changes made through
 * GetUserData affect the save in memory; ClearLanguage and ClearGDPR also call SaveManager.Save
 * themselves.
 */
using Logic.Core;
using Logic.Gameplay;
using Logic.Machine;
using Logic.Saves;

namespace Logic.DevConsole;

public static partial class Commands
{
    private static void AddSaves()
    {
        Add("save", () => SaveManager.Save(forceCloudSave: false));
        Add("toJSON", () => Print(GetUserData().ToJsonString()));
        Add("delete", SaveManager.Reset);
        Add("Export", () => SaveManager.ExportDirectlyFromLocalSaveFile());
        // Rewrites the origin to match the device in use, "pc" for a desktop display and "mobile"
        // otherwise.
        Add("resetSaveOrigin", () => GetUserData().saveOrigin = Platform.IsDesktopDisplay() ? "pc" : "mobile");
        Add("setBuildLoaded", SetBuildLoaded,
            "Sets the save's latestBuildLoaded (e.g. 114 to re-trigger pre-115 migrations on cross-platform import): setBuildLoaded <n>");
        Add("probe", () => Print(StringFuncs.SerializeJson(GetUserData().purchaseRecord)));
        Add("uid", () => Print(Controllers.userDataController.GetUniqueId()));
        Add("passwordhash", () => Print(Controllers.userDataController.GetPasswordHash()));
        Add("sol", () => Print(Platform.LoadFlashSaveData()));
        Add("folders", ShowAppStorage);
        Add("clearLang", ClearLanguage);
        Add("clearGDPR", ClearGDPR);
        Add("testType", () => Print("User data type: " + typeof(UserDataModel).FullName));
    }

    private static void SetBuildLoaded()
    {
        if (Args.Length == 0)
        {
            Print("Usage: setBuildLoaded <buildNumber>");
            return;
        }
        // Changes only the loaded save and does not write it out here.
        uint build = Read<uint>(0);
        GetUserData().latestBuildLoaded = build;
        Print($"Set latestBuildLoaded = {build}. Export now to test cross-platform migration.");
    }

    private static void ShowAppStorage()
    {
        // On Windows the first folder roams with the user's profile and the second stays on the
        // machine.
        Print("ApplicationData: " + Environment.GetFolderPath(Environment.SpecialFolder.ApplicationData));
        Print("LocalApplicationData: " + Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData));
    }

    private static void ClearLanguage()
    {
        GetUserData().language = null;
        // Saved at once, so the cleared language is also gone after a restart; no cloud save is
        // forced.
        SaveManager.Save(forceCloudSave: false);
    }

    private static void ClearGDPR()
    {
        Controllers.userDataController.RejectPrivacyPolicy();
        // The rejection is recorded first, so that this save includes it.
        SaveManager.Save(forceCloudSave: false);
    }
}
