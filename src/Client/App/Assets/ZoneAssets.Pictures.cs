using Engine.Graphics;
using Logic.Content;
using Logic.Core;
using Logic.Machine;
using SkiaSharp;

namespace Client.App;

/// <summary>What is loaded, for the views that show it.</summary>
public static partial class ZoneAssets
{
    private static readonly Dictionary<uint, Picture?> backgrounds = [];

    /// <summary>October's evening falls on the ground as it does on the land behind it.</summary>
    private static readonly SKColor _dusk = new(0x92, 0x8C, 0xCE);

    /// <summary>The animations by monster id: a new monster appears without a search.</summary>
    private static MonsterAnimation?[] monsterAnimations = [];

    /// <summary>Null while the animation is not loaded.</summary>
    public static MonsterAnimation? GetMonsterAnimation(uint monsterId) =>
        monsterId < monsterAnimations.Length ? monsterAnimations[monsterId] : null;

    /// <summary>The season's own background where there is one; null while it is not loaded.</summary>
    public static Picture? GetBackroundForCurrentZone()
    {
        if (StaticData.GetData<ZoneData>(currentZoneId) is not { } zone || backgrounds.GetValueOrDefault(ZoneBackgrounds.OfToday(zone)) is not { } land)
            return null;
        // October's evening also falls on lands that were only drawn by day.
        bool isDrawnByDay = HolidayChecker.IsHalloween() && ZoneBackgrounds.Of(zone).Halloween == 0;
        return isDrawnByDay ? InTodaysLight(land.Without("sun")) : land;
    }

    /// <summary>The ground. Boss zones may show another one than was asked for, drawn anew at each call.</summary>
    /// <param name="zone">The zone's level.</param>
    public static Picture? GetZoneTile(int zone, int tileNum) =>
        zoneAssetLoaders[currentZoneId].GetTile(zone, (uint)tileNum) is { } tile ? InTodaysLight(tile) : null;

    /// <summary>How a land goes on beside its picture, in wide windows: without what nobody should see twice.</summary>
    internal static Picture GetBeside(Picture land) => land.Without("sun").Without("moon").Without("sights");

    /// <summary>Whether a land is rendered with all that shows beside it, which is nothing on phones. Asking begins it.</summary>
    internal static bool IsReady(Picture land) => land.IsReady & (Platform.IsMobileDisplay() || GetBeside(land).IsReady);

    internal static Picture InTodaysLight(Picture tile) => HolidayChecker.IsHalloween() ? tile.Dyed(_dusk) : tile;

    internal static void RegisterMonster(uint key, MonsterAnimation? controller) => monsterAnimations[key] = controller;
    internal static void RegisterBackground(uint key, Picture? sprite) => backgrounds[key] = sprite;

    internal static void UnregisterMonster(uint key)
    {
        if (!IsNearby(loader => loader.HasMonster(key)))
            monsterAnimations[key] = null;
    }

    internal static void UnregisterBackground(uint key)
    {
        if (!IsNearby(loader => loader.HasBackground(key)))
            backgrounds[key] = null;
    }

    /// <summary>Zones next to each other may share pictures, which must outlive each of them.</summary>
    private static bool IsNearby(Predicate<ZoneAssetsLoader> hasPicture)
    {
        return IsIn(prevZoneId) || IsIn(currentZoneId) || IsIn(nextZoneId) || IsIn(shownZoneId);

        bool IsIn(uint zoneId) => zoneAssetLoaders.TryGetValue(zoneId, out var loader) && hasPicture(loader);
    }
}
