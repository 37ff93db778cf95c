using Engine.Graphics;
using Logic.Persistence;

namespace Client.App;

/// <summary>The monsters, ground and backgrounds of the zone that is played, loaded ahead of the player.</summary>
public static class ZoneAssets
{
    public static void Init() { }
    public static void Update() { }

    /// <summary>Makes a zone the current one and begins to load what it lacks.</summary>
    public static void LoadAssetsForZone(ZoneModel zoneModel) { }

    /// <summary>Everything that the current zone shows is there.</summary>
    public static bool AssetsLoaded() => false;

    /// <summary>0 to 1.</summary>
    public static float GetLoadProgress() => 0;

    /// <summary>Null while it is not loaded.</summary>
    public static MonsterAnimation? GetMonsterAnimation(uint monsterId) => null;

    /// <summary>The season's own where there is one; null while it is not loaded.</summary>
    public static Picture? GetBackroundForCurrentZone() => null;

    /// <summary>The ground. Boss zones may show another one than was asked for, drawn anew at each call.</summary>
    /// <param name="zone">The level.</param>
    public static Picture? GetZoneTile(int zone, uint tileNum) => null;
}
