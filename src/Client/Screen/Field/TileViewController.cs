/*
 * Shows the ground picture that belongs to the current zone and shakes it on critical hits. A zone
 * change only raises _updateTile; OnUpdate swaps the picture once the game has started and the
 * assets are loaded, so an early change waits and is not lost. Shaking runs in the same update and
 * moves the object around the resting place noted in OnStarted.
 */
using System.Numerics;
using Client.App;
using Engine.Scenes;
using Engine.Widgets;
using Logic.Core;
using Logic.Gameplay;

namespace Client.Screen;

/// <summary>The ground of the current zone. It trembles when a critical hit lands.</summary>
public sealed class TileViewController : Component
{
    private const float ShakeSeconds = 0.2f;
    private const float ShakeRadius = 0.15f;

    /// <summary>
    /// Starts raised, so the first picture needs no zone change.
    /// </summary>
    private bool _updateTile = true;
    private int _tileNum;
    private Vector3 _position;
    private Vector3 _shakePos;
    private float _shakeDuration;
    private float _xAmplitude;
    private float _yAmplitude;

    /// <summary>The land may have changed while the outsiders' realm hid the ground.</summary>
    protected override void OnEnabled() => OnUpdate();

    protected override void OnStarted()
    {
        // The resting place is noted before hits are listened to, because Shake puts the ground
        // back there.
        _position = _shakePos = Object.LocalPosition;
        ZoneEvents.ZoneChanged += OnZoneChanged;
        MonsterEvents.ShowMonsterDamage += OnShowMonsterDamage;
    }

    protected override void OnDestroyed()
    {
        ZoneEvents.ZoneChanged -= OnZoneChanged;
        MonsterEvents.ShowMonsterDamage -= OnShowMonsterDamage;
    }

    protected override void OnUpdate()
    {
        if (_updateTile && Game.Instance.started && ZoneAssets.AssetsLoaded())
            UpdateTile();
        Shake(Time.Delta);
    }

    private void OnZoneChanged(ZoneModel zone) => _updateTile = true;

    private void UpdateTile()
    {
        _updateTile = false;
        var zone = Game.Instance.currentZone;
        _tileNum = Controllers.zoneController.GetZoneTile(zone);
        Object.Require<Image>().Picture = ZoneAssets.GetZoneTile(zone.level, _tileNum);
        // The seasonal decoration on the ground can depend on the land, so it is told the zone
        // along with the new tile.
        SeasonGround.Dress(Object, zone.id);
    }

    private void OnShowMonsterDamage(BigNumber damage, bool isCritical)
    {
        if (!isCritical || !Controllers.settingsController.IsCriticalHitScreenShakeEnabled())
            return;
        _xAmplitude = _yAmplitude = ShakeRadius;
        // Another critical hit sets the time back to 0.2 seconds and does not add to it.
        _shakeDuration = ShakeSeconds;
        // Zero seconds use up no time but move the ground at once, without waiting for the next
        // update.
        Shake(0);
    }

    private void Shake(float seconds)
    {
        if (_shakeDuration <= 0)
            return;
        _shakeDuration -= seconds;
        // Each jump starts from the resting place, so offsets never add up. With 0.2 seconds left,
        // a step of 0.15 leaves 0.05 and jumps; the next one falls below zero, adds no offset and
        // so ends exactly at rest.
        _shakePos = _position;
        if (_shakeDuration > 0)
        {
            float angle = Rnd.ToFloat(MathF.Tau);
            _shakePos += new Vector3(_xAmplitude * MathF.Cos(angle), _yAmplitude * MathF.Sin(angle), 0);
        }
        Object.LocalPosition = _shakePos;
    }
}
