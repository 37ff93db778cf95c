/*
 * Hides its object in raid zones and shows it again elsewhere, by listening to zone changes until
 * it is destroyed, even while the object is inactive.
 */
using Engine.Scenes;
using Logic.Core;
using Logic.Gameplay;

namespace Client.Screen;

/// <summary>Takes its object away while the clan fights.</summary>
public sealed class HideInRaidZone : Component
{
    protected override void OnCreated() => ZoneEvents.ZoneChanged += OnZoneChanged;
    protected override void OnStarted() => OnZoneChanged(Game.Instance.currentZone);
    protected override void OnDestroyed() => ZoneEvents.ZoneChanged -= OnZoneChanged;

    /// <summary>
    /// No zone counts as no raid, so null shows the object.
    /// </summary>
    private void OnZoneChanged(ZoneModel? zone) => Object.Active = zone is not { isRaidZone: true };
}
