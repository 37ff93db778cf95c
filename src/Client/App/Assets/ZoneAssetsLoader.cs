/*
 * Keeps the monsters, tiles and backgrounds of a zone in tables by id, filled by the Add methods
 * before Load starts them. ZoneAssets calls Load when the zone is current or next, polls
 * IsFinishedLoading and then calls RegisterAssets, which hands monsters and backgrounds to its
 * lookup tables; tiles stay here and are reached through GetTile. Unload clears the flags, so the
 * same loader can be loaded again on a later visit.
 */
using System.Globalization;
using Engine.Graphics;
using Logic.Content;
using Logic.Core;
using Logic.Gameplay;
using Logic.Machine;

namespace Client.App;

/// <summary>
/// Loads everything that one zone shows: its monsters, ground and backgrounds. Two more hold the monsters that belong to
/// no zone; those are loaded at the start and stay.
/// </summary>
/// <param name="preloadAssets">Whether these assets are loaded with the first zone, and never let go.</param>
public sealed class ZoneAssetsLoader(bool preloadAssets)
{
    private readonly AssetSlots<MonsterAnimation> monsters = new();
    private readonly AssetSlots<Picture> tiles = new();
    private readonly AssetSlots<Picture> backgrounds = new();
    /// <summary>
    /// A set, since several monsters may share one sound.
    /// </summary>
    private readonly HashSet<uint> monsterDieSounds = [];

    private uint bossTileId;
    private uint subBossTileId;
    private float bossTileChance;
    private float subBossTileChance;
    private bool allAssetsLoaded;

    public bool preloadAssets { get; } = preloadAssets;

    /// <summary>0 for monsters that belong to no zone.</summary>
    public uint zoneId { get; private set; }

    public uint numLoadsInitialized { get; private set; }
    public bool loadingStarted { get; private set; }
    public bool assetsRegistered { get; private set; }

    /// <summary>
    /// To be called before Load. Each part of monsterIds must be a number, or uint.Parse throws.
    /// </summary>
    public void AddAssetsForZone(ZoneData zone)
    {
        zoneId = zone.id;
        foreach (string id in zone.monsterIds.Split(','))
            AddMonster(uint.Parse(id, CultureInfo.InvariantCulture));
        AddMonster(zone.bossId);
        AddMonster(zone.subBossId);

        // Frames count from 1, because 0 means no tile.
        for (uint frame = 1; frame <= zone.framesTotal; frame++)
            AddTile(zone.tile, frame);
        (bossTileId, bossTileChance) = (zone.bossTileId, zone.bossTileChance);
        (subBossTileId, subBossTileChance) = (zone.subBossTileId, zone.subBossTileChance);
        // The special tiles may lie among the frames already added: with four frames, a boss tile
        // of 3 adds nothing and one of 5 adds a fifth picture.
        AddTile(zone.tile, bossTileId);
        AddTile(zone.tile, subBossTileId);

        (uint usual, uint christmas, uint halloween) = ZoneBackgrounds.Of(zone);
        AddBackground(usual);
        AddBackground(christmas);
        AddBackground(halloween);
    }

    /// <summary>Does nothing for a monster that does not exist.</summary>
    public void AddMonster(uint monsterId)
    {
        if (StaticData.GetData<MonsterData>(monsterId) is not { } monster || !StaticData.Exists<AssetData>(monster.assetId))
            return;
        monsters.Add(monsterId, AddressableLookup.GetLargeMonsterURL(monsterId)!);
        monsterDieSounds.Add(monster.dieSoundId);
    }

    /// <param name="frame">0 for none.</param>
    public void AddTile(uint tile, uint frame)
    {
        // The key is the frame alone, so a loader can hold the frames of only one tile. Tile 3
        // with frame 2 gives tile03_2.png.
        if (frame != 0 && !tiles.Has(frame))
            tiles.Add(frame, $"Assets/Tiles/tile{tile:00}_{frame}.png");
    }

    /// <param name="backgroundId">0 for none.</param>
    public void AddBackground(uint backgroundId)
    {
        if (backgroundId == 0)
            return;
        // The same test as in ZoneBackgrounds.Of, so that the id and the folder belong to the same
        // kind of display. Id 12 gives bg0012.png.
        string folder = Platform.IsDesktopDisplay() ? "" : "Mobile/";
        backgrounds.Add(backgroundId, $"Assets/Backgrounds/{folder}bg{backgroundId:0000}.png");
    }

    /// <summary>
    /// Used when a monster moves to a shared loader, so that it is neither loaded nor counted here
    /// as well.
    /// </summary>
    public void RemoveMonster(uint monsterId) => monsters.Remove(monsterId);
    public bool HasMonster(uint monsterId) => monsters.Has(monsterId);
    public bool HasBackground(uint backgroundId) => backgrounds.Has(backgroundId);

    public void Load()
    {
        loadingStarted = true;
        numLoadsInitialized++;
        allAssetsLoaded = false;
        monsters.Load();
        // The sounds are not part of the totals, so a zone is finished without waiting for them.
        foreach (uint sound in monsterDieSounds)
            AudioAssets.PreloadAudio(sound);
        tiles.Load();
        backgrounds.Load();
    }

    /// <summary>
    /// Once true, this stays true until the next Load or Unload. A loader without assets is
    /// finished at once, as 0 equals 0.
    /// </summary>
    public bool IsFinishedLoading() => allAssetsLoaded |= GetTotalAssetsLoaded() == GetTotalAssetsToLoad();

    public int GetTotalAssetsToLoad() => monsters.Count + tiles.Count + backgrounds.Count;
    public int GetTotalAssetsLoaded() => monsters.CountLoaded() + tiles.CountLoaded() + backgrounds.CountLoaded();

    /// <summary>Shows the loaded monsters and backgrounds to the views.</summary>
    public void RegisterAssets()
    {
        // ZoneAssets calls this for the shared loaders after each zone change that needed loading;
        // only the first call after a load does anything.
        if (assetsRegistered)
            return;
        assetsRegistered = true;
        monsters.Register(ZoneAssets.RegisterMonster);
        backgrounds.Register(ZoneAssets.RegisterBackground);
    }

    /// <summary>
    /// With loadingStarted false again, ZoneAssets.Update loads the zone anew as soon as it is
    /// current or next. The Unregister methods keep a picture in the lookup tables while the loader
    /// of a nearby zone has the same id.
    /// </summary>
    public void Unload()
    {
        assetsRegistered = loadingStarted = allAssetsLoaded = false;
        if (!preloadAssets)
            monsters.Unload(ZoneAssets.UnregisterMonster);
        tiles.Unload();
        backgrounds.Unload(ZoneAssets.UnregisterBackground);
    }

    /// <param name="zone">The zone's level.</param>
    public Picture? GetTile(int zone, uint tileId)
    {
        var zones = Controllers.zoneController;
        // With a chance of 0.25, a draw of 0.1 shows the special tile and one of 0.6 the tile
        // asked for. A special tile of 0 was never added, so Has fails and the next case is tried.
        if (zones.IsSubBossZone(zone) && tiles.Has(subBossTileId))
            return tiles.Get(Rnd.ToFloat() < subBossTileChance ? subBossTileId : tileId);
        if (zones.IsBossZone(zone) && tiles.Has(bossTileId))
            return tiles.Get(Rnd.ToFloat() < bossTileChance ? bossTileId : tileId);
        return tiles.Get(tileId);
    }

    /// <summary>The addresses that the catalogue does not know, so that they never load.</summary>
    public IEnumerable<string> GetMissingAssets() =>
        from asset in monsters.GetUnfinished().Concat(tiles.GetUnfinished()).Concat(backgrounds.GetUnfinished())
        where loadingStarted && asset.Taken == null
        select asset.Url;

    /// <summary>
    /// Unlike GetMissingAssets, this also lists assets whose address is known but which are still
    /// on their way.
    /// </summary>
    public void PrintStuckAssets()
    {
        Print("monster", monsters.GetUnfinished());
        Print("tile", tiles.GetUnfinished());
        Print("background", backgrounds.GetUnfinished());

        static void Print(string kind, IEnumerable<(uint Id, string Url, string? Taken)> assets)
        {
            foreach (var (id, _, taken) in assets)
                Log.Write($"Not finished {kind}: {taken} (id={id})");
        }
    }
}
