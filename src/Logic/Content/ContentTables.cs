/*
 * Load installs an empty database in StaticData, then builds the tables one by one. Build reads a
 * base file and, where the edition has an override folder, the changes of the same name from it.
 * The folder is chosen once and passed only for the tables that accept changes. Patch notes and
 * orders also pick their base file by platform.
 */
using Logic.Core;
using Logic.Machine;

namespace Logic.Content;

/// <summary>Loads every table of the game's content from the files that the platform provides.</summary>
public static class ContentTables
{
    public static void Load()
    {
        // Must come first, since StaticData.BuildTable does nothing while no source is set.
        StaticData.SetSource<LocalStaticDatabase>();

        string? folder = ChooseOverrideFolder();
        Build<HeroData>("heroes.json", folder);
        Build<UpgradeData>("upgrades.json", folder);
        Build<ZoneData>("zones.json", folder);
        Build<MonsterData>("monsters.json", folder);
        Build<AssetData>("assets.json");
        Build<ItemImageData>("itemImages.json");
        Build<AchievementData>("achievements.json", folder);
        Build<SkillImageData>("skillImages.json", folder);
        Build<AncientData>("ancients.json", folder);
        Build<OutsiderData>("outsiders.json");
        Build<ItemBonusTypeData>("itemBonusTypes.json", folder);
        Build<SoundEffectData>("soundEffects.json");
        Build<PremiumItemData>("premiumItems.json");
        // Keys count the live rows from 1, so ids written in this file are overwritten.
        StaticData.BuildTable<PatchNotesData>(Read(PatchNotesFile()), autoKey: true, null, liveOnly: true);
        Build<OrderData>(OrdersFile(), folder);
    }

    private static void Build<T>(string fileName, string? overrideFolder = null) where T : Data, new()
    {
        // A folder without this file yields null, and the base table stays as it is.
        string? changes = overrideFolder == null
            ? null
            : Platform.GetStaticDataJson(Path.Combine(overrideFolder, fileName));
        StaticData.BuildTable<T>(Read(fileName), autoKey: false, changes, liveOnly: true);
    }

    /// <summary>
    /// A base file is required, unlike an override, so null ends the loading here.
    /// </summary>
    private static string Read(string fileName) =>
        Platform.GetStaticDataJson(fileName) ?? throw new FileNotFoundException($"The content file {fileName} is missing.");

    /// <summary>Some editions change the content in places.</summary>
    private static string? ChooseOverrideFolder()
    {
        if (!Platform.IsWebDisplay() && !Platform.IsSteamVersion())
            return null;
        // Comes before the Steam check, so a Steam edition in this mode gets the censored content.
        if (Platform.IsKidFriendlyModeEnabled())
            return "CensoredContentOverride";
        if (Platform.IsSteamVersion())
            return "SteamOverride";
        return Platform.GetHostSite() == HostSites.VESKARA ? "VeskaraOverride" : null;
    }

    private static string PatchNotesFile()
    {
        if (Platform.IsMobileDisplay())
            return "patchNotesMobile.json";
        return Platform.IsSteamVersion() ? "patchNotesSteam.json" : "patchNotesDesktop.json";
    }

    private static string OrdersFile()
    {
        // Asked first, so an Amazon app gets its own orders even if it also counts as Android.
        if (Platform.bridge.IsAmazonApp())
            return "ordersAmazon.json";
        if (Platform.IsIOS())
            return "ordersIOS.json";
        return Platform.IsAndroid() ? "ordersAndroid.json" : "ordersDesktop.json";
    }
}
