/*
 * Moves a scene object along a quadratic Bézier curve in x and y. SetPathTo must come first: it
 * gives the target, the end and the control point, while HandleStart takes the starting point from
 * where the target stands at that moment. UpdateTarget then turns the progress into a position,
 * and OnReset lets go of the target and the curve.
 */
using System.Numerics;
using Engine.Scenes;
using Logic.Core;

namespace Client.Ui;

/// <summary>Moves an object along a curve, and never beyond its end.</summary>
public sealed class BezierPathTween : Tween
{
    /// <summary>
    /// These are alternatives and not bits to combine: UpdateTarget compares for equality, so 3
    /// would move nothing.
    /// </summary>
    public const uint TWEEN_LOCAL_POSITION = 1, TWEEN_WORLD_POSITION = 2;

    private readonly QuadraticBezierCurve _curve = new();
    private SceneObject? _target;
    private uint _flags;

    public void SetPathTo(SceneObject target, Vector3 destination, Vector3 control, uint flags)
    {
        (_target, _flags) = (target, flags);
        _curve.anchorB = new(destination.X, destination.Y);
        _curve.control = new(control.X, control.Y);
    }

    public override bool IsTarget(object target) => target == _target;

    protected override void OnReset()
    {
        _target = null;
        _flags = 0;
        _curve.anchorA = _curve.anchorB = _curve.control = default;
    }

    protected override void UpdateTarget()
    {
        if (_target == null)
            return;
        float progress = GetInterpolatedResults();
        var place = new Vector3(_curve.GetXPosition(progress), _curve.GetYPosition(progress), 0);
        if (_flags == TWEEN_LOCAL_POSITION)
            _target.LocalPosition = place with { Z = _target.LocalPosition.Z };
        else if (_flags == TWEEN_WORLD_POSITION)
            _target.Position = place with { Z = _target.Position.Z };
    }

    /// <summary>
    /// The control point stays, so the object runs back along the same curve.
    /// </summary>
    protected override void SwapStartStop() => (_curve.anchorA, _curve.anchorB) = (_curve.anchorB, _curve.anchorA);
    protected override bool DidTargetExpire() => !_target.Exists();

    protected override void HandleStart()
    {
        // The start must be in the same space as the destination given to SetPathTo.
        var from = _flags == TWEEN_LOCAL_POSITION ? _target!.LocalPosition : _target!.Position;
        _curve.anchorA = new(from.X, from.Y);
    }
}
