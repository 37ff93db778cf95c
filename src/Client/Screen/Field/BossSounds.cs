using Engine.Scenes;
using Logic.Core;
using Logic.Gameplay;

namespace Client.Screen;

/// <summary>Lets a player who looks elsewhere hear how the fight with a boss goes.</summary>
public sealed class BossSounds : Component
{
    protected override void OnStarted()
    {
        ZoneEvents.ZoneChanged += OnZoneChanged;
        ZoneEvents.ZoneFinished += OnZoneFinished;
        ZoneEvents.ZoneFailed += OnZoneFailed;
        MonsterEvents.ShowMonsterDeath += OnMonsterDeath;
    }

    protected override void OnDestroyed()
    {
        ZoneEvents.ZoneChanged -= OnZoneChanged;
        ZoneEvents.ZoneFinished -= OnZoneFinished;
        ZoneEvents.ZoneFailed -= OnZoneFailed;
        MonsterEvents.ShowMonsterDeath -= OnMonsterDeath;
    }

    private static void OnZoneChanged(ZoneModel zone) => PlayForBoss(zone, SoundIds.BossAppears);
    private static void OnZoneFinished(ZoneModel zone) => PlayForBoss(zone, SoundIds.BossBeaten);

    /// <summary>Time runs out only for bosses, raids and presents. The level tells nothing: in progress mode it is the one before by now.</summary>
    private static void OnZoneFailed(ZoneModel zone)
    {
        if (!zone.isMiniGameZone)
            AudioEvents.PlaySFX(SoundIds.BossEscapes);
    }

    /// <summary>A raid that is won finishes no zone.</summary>
    private static void OnMonsterDeath(MonsterModel monster)
    {
        if (monster.isTitan || monster.isNewImmortal)
            AudioEvents.PlaySFX(SoundIds.BossBeaten);
    }

    private static void PlayForBoss(ZoneModel zone, uint sound)
    {
        if (zone.isRaidZone || zone.isNormalZone && Controllers.zoneController.IsBossZone(zone))
            AudioEvents.PlaySFX(sound);
    }
}
