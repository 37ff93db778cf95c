/*
 * Blends a graphic's colour from the one it has when the first run begins to the wanted one,
 * driven by Step in the base class, and ends early once the graphic is gone.
 */
using Engine.Scenes;
using Engine.Widgets;
using SkiaSharp;

namespace Client.Ui;

/// <summary>Changes the colour of a graphic, and never beyond the wanted one.</summary>
public sealed class TweenColor : Tween
{
    private static readonly SKColorF White = SKColors.White;

    private Graphic? _target;
    private SKColorF _startColor = White;
    private SKColorF _endColor = White;

    public void SetTarget(Graphic target) => _target = target;
    public void SetColor(SKColorF color) => _endColor = color;

    public override bool IsTarget(object target) => target == _target;

    protected override void OnReset()
    {
        _target = null;
        _startColor = _endColor = White;
    }

    protected override void UpdateTarget()
    {
        if (_target == null)
            return;
        // Easings that overshoot give more than 1, say 1.1; capped at 1, no channel passes the
        // wanted colour.
        float part = Math.Min(1, GetInterpolatedResults());
        var (a, b) = (_startColor, _endColor);
        _target.Color = new SKColorF(
            a.Red + (b.Red - a.Red) * part,
            a.Green + (b.Green - a.Green) * part,
            a.Blue + (b.Blue - a.Blue) * part,
            a.Alpha + (b.Alpha - a.Alpha) * part);
    }

    /// <summary>
    /// Called between runs that go back and forth. HandleStart isn't called again for those, so
    /// both ends must be kept here.
    /// </summary>
    protected override void SwapStartStop() => (_startColor, _endColor) = (_endColor, _startColor);
    protected override bool DidTargetExpire() => !_target.Exists();
    protected override void HandleStart() => _startColor = _target!.Color;
}
