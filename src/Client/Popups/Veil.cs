using Engine.Scenes;
using Engine.Widgets;

namespace Client.Popups;

/// <summary>Dims all that lies behind the topmost popup, and takes every press beside it. It comes and goes softly.</summary>
public sealed class Veil : Component
{
    private const float Seconds = 0.12f;

    private bool _isDown;
    private float _shown;

    /// <summary>What lies behind the veil can be pressed again at once, however dim it still is.</summary>
    public void SetDown(bool isDown)
    {
        _isDown = isDown;
        Object.Require<Shape>().IsHitTarget = isDown;
        if (!isDown)
            return;
        Object.Active = true;
        Show();
    }

    protected override void OnUpdate()
    {
        float step = Time.UnscaledDelta / Seconds;
        _shown = Math.Clamp(_shown + (_isDown ? step : -step), 0, 1);
        Show();
        Object.Active = _isDown || _shown > 0;
    }

    /// <summary>The veil goes slowly at first, so that it seems to stay when the next popup follows at once.</summary>
    private void Show() => Object.Require<Group>().Alpha = _shown * _shown * (3 - 2 * _shown);
}
