using Logic.Content;
using Logic.Core;
using Logic.Gameplay;

namespace Client.App;

/// <summary>
/// The monsters, ground and backgrounds of the zones around the player. The zone that is played, the one before and
/// the one on view stay loaded; the others are let go whenever a new one is complete. The next is loaded ahead.
/// </summary>
public static partial class ZoneAssets
{
    public const int LOADING_ASSETS = 1;
    public const int ASSETS_LOADED = 2;

    // The keys of the monsters that belong to no zone.
    private const uint GlobalMonsters = 10000;
    private const uint Titans = 20000;

    private static readonly Dictionary<uint, ZoneAssetsLoader> zoneAssetLoaders = [];

    static ZoneAssets() => FreshProcess.OnReset(Clear);

    public static bool initialized { get; private set; }

    /// <summary>0 before the first zone is asked for.</summary>
    public static int loadStatus { get; private set; }

    public static uint prevZoneId { get; private set; }
    public static uint currentZoneId { get; private set; }
    public static uint nextZoneId { get; private set; }

    /// <summary>The last complete zone, whose land is on view. It may be far behind when zones pass faster than they load.</summary>
    public static uint shownZoneId { get; set; }

    private static bool isCurrentZoneNormalZone { get; set; }

    public static void Init()
    {
        if (initialized)
            return;
        initialized = true;
        ZoneEvents.ZoneChanged += OnZoneChanged;
        AddressablesDownloader.InvokeOnFinish(() => Controllers.AddInitListener(BuildLoaders, true));
    }

    /// <summary>To be called in every frame.</summary>
    public static void Update()
    {
        if (!initialized || SettingsController.IsGameLogicInBackgroundMode())
            return;
        LoadIfIdle(currentZoneId);
        LoadIfIdle(nextZoneId);
        if (loadStatus == LOADING_ASSETS && AreCountedLoadersFinished())
            FinishLoading();
    }

    /// <summary>Makes a zone the current one and begins to load what it lacks.</summary>
    public static void LoadAssetsForZone(ZoneModel zoneModel)
    {
        var zones = Controllers.zoneController;
        int levelsAhead = zones.GetProgressGoal(zoneModel) <= 5 ? 4 : 2;
        nextZoneId = (uint)zones.GetZoneIdForLevel(zoneModel.height + levelsAhead);
        if (zoneModel.id != currentZoneId)
            prevZoneId = currentZoneId;
        currentZoneId = zoneModel.id;

        if (loadStatus == LOADING_ASSETS)
            return;
        bool isReady = zoneAssetLoaders[currentZoneId] is { assetsRegistered: true } current && current.IsFinishedLoading()
            && zoneAssetLoaders[nextZoneId].IsFinishedLoading();
        if (!isReady)
            loadStatus = LOADING_ASSETS;
    }

    /// <summary>Everything that the current zone shows is there.</summary>
    public static bool AssetsLoaded() => loadStatus == ASSETS_LOADED && (GetBackroundForCurrentZone() is not { } land || IsReady(land));

    /// <summary>0 to 1.</summary>
    public static float GetLoadProgress()
    {
        GetLoadStats(out int totalToLoad, out int totalLoaded);
        return totalToLoad == 0 ? 0 : (float)totalLoaded / totalToLoad;
    }

    public static void GetLoadStats(out int totalToLoad, out int totalLoaded)
    {
        totalToLoad = totalLoaded = 0;
        foreach (var loader in zoneAssetLoaders.Values)
        {
            if (!IsCounted(loader))
                continue;
            totalToLoad += loader.GetTotalAssetsToLoad();
            totalLoaded += loader.GetTotalAssetsLoaded();
        }
    }

    /// <summary>What the game waits for in vain, since there are no such files.</summary>
    public static IEnumerable<string> GetMissingAssets() => zoneAssetLoaders.Values.Where(IsCounted).SelectMany(loader => loader.GetMissingAssets());

    public static void PrintStuckAssets()
    {
        foreach (var loader in zoneAssetLoaders.Values.Where(IsCounted))
            loader.PrintStuckAssets();
    }

    private static void OnZoneChanged(ZoneModel zone)
    {
        isCurrentZoneNormalZone = zone.isNormalZone;
        LoadAssetsForZone(zone);
    }

    private static void BuildLoaders()
    {
        Controllers.RemoveInitListener(BuildLoaders);
        monsterAnimations = new MonsterAnimation?[StaticData.GetHighestID<MonsterData>() + 1];
        foreach (var zone in StaticData.GetAllData<ZoneData>())
        {
            var loader = zoneAssetLoaders[zone.id] = new ZoneAssetsLoader(preloadAssets: false);
            loader.AddAssetsForZone(zone);
        }
        AddShared(GlobalMonsters, Controllers.monsterController.GetGlobalMonsters());
        AddShared(Titans, Controllers.monsterController.GetTitans());
    }

    /// <summary>Monsters that may appear anywhere are loaded once, and by no zone.</summary>
    private static void AddShared(uint key, List<uint> monsterIds)
    {
        var shared = new ZoneAssetsLoader(preloadAssets: true);
        foreach (uint id in monsterIds)
        {
            foreach (var loader in zoneAssetLoaders.Values)
                loader.RemoveMonster(id);
            shared.AddMonster(id);
        }
        zoneAssetLoaders[key] = shared;
        shared.Load();
    }

    private static void LoadIfIdle(uint zoneId)
    {
        if (zoneId != 0 && zoneAssetLoaders[zoneId] is { loadingStarted: false } loader)
            loader.Load();
    }

    /// <summary>The game waits for the current zone and for what belongs to none, but not for the next zone.</summary>
    private static bool IsCounted(ZoneAssetsLoader loader) => loader.preloadAssets || loader.zoneId == currentZoneId;

    private static bool AreCountedLoadersFinished()
    {
        foreach (var loader in zoneAssetLoaders.Values)
            if (IsCounted(loader) && !loader.IsFinishedLoading())
                return false;
        return true;
    }

    private static void FinishLoading()
    {
        loadStatus = ASSETS_LOADED;
        // A special fight returns to the zone it interrupted.
        if (isCurrentZoneNormalZone)
            UnloadPreviousZoneAssets();
        foreach (var loader in zoneAssetLoaders.Values)
            if (IsCounted(loader))
                loader.RegisterAssets();
    }

    private static void UnloadPreviousZoneAssets()
    {
        foreach (var (id, loader) in zoneAssetLoaders)
            if (id != prevZoneId && id != currentZoneId && id != shownZoneId && !loader.preloadAssets)
                loader.Unload();
    }

    private static void Clear()
    {
        initialized = isCurrentZoneNormalZone = false;
        loadStatus = 0;
        prevZoneId = currentZoneId = nextZoneId = shownZoneId = 0;
        zoneAssetLoaders.Clear();
        monsterAnimations = [];
        backgrounds.Clear();
    }
}
