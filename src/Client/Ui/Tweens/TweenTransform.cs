/*
 * Animates one vector of a scene object: its position, angles or scale, as the flags say. The
 * flags hold the axes in the lowest three bits and the property above them; Value turns the
 * property into a read or write of the object, and OnAxes uses the axes to mix wanted and present
 * parts. Tweens sets it up through one of the two entry methods, then Step in the base class calls
 * HandleStart before the first run and UpdateTarget as time goes by.
 */
using System.Numerics;
using Engine.Scenes;

namespace Client.Ui;

/// <summary>Moves, turns or scales an object along some of the axes; the others stay free for someone else.</summary>
public sealed class TweenTransform : Tween
{
    public const uint TWEEN_LOCAL_POSITION = 8, TWEEN_WORLD_POSITION = 16;

    /// <summary>Degrees, without looking for the shorter way.</summary>
    public const uint TWEEN_LOCAL_ROTATION = 32, TWEEN_WORLD_ROTATION = 64;

    public const uint TWEEN_LOCAL_SCALE = 16384;

    private SceneObject? _target;
    private Vector3 _start;
    private Vector3 _stop;
    private uint _flags;

    /// <param name="flags">One property and the axes.</param>
    public void TweenToVector(SceneObject target, Vector3 vector, uint flags) => (_target, _stop, _flags) = (target, vector, flags);

    public void TweenFromVector(SceneObject target, Vector3 vector, uint flags)
    {
        // With X only, an object at (10, 5, 0) and the vector (0, 0, 0), HandleStart makes the
        // start (10, 5, 0) and the stop (0, 5, 0); the swap exchanges them and the object jumps to
        // (0, 5, 0). When Step calls HandleStart later, it reads the start from there.
        TweenToVector(target, vector, flags);
        HandleStart();
        SwapStartStop();
        Value = _start;
    }

    public bool HasFlag(int flag) => (_flags & (uint)flag) == (uint)flag;

    public override bool IsTarget(object target) => target == _target;

    protected override void OnReset()
    {
        _target = null;
        _flags = 0;
        _start = _stop = Vector3.Zero;
    }

    protected override void UpdateTarget()
    {
        if (_target == null)
            return;
        // Free axes are read anew at each step, so another tween can move them meanwhile.
        Value = OnAxes(_start + (_stop - _start) * GetInterpolatedResults(), Value);
    }

    protected override void SwapStartStop() => (_start, _stop) = (_stop, _start);
    protected override bool DidTargetExpire() => !_target.Exists();

    protected override void HandleStart()
    {
        _start = Value;
        _stop = OnAxes(_stop, _start);
    }

    private Vector3 Value
    {
        // Clears the axis bits 1, 2 and 4 and leaves the property: 18 becomes 16, the world
        // position.
        get => (_flags & ~7u) switch
        {
            TWEEN_WORLD_POSITION => _target!.Position,
            TWEEN_LOCAL_POSITION => _target!.LocalPosition,
            TWEEN_WORLD_ROTATION => _target!.Angles,
            TWEEN_LOCAL_ROTATION => _target!.LocalAngles,
            _ => _target!.LocalScale,
        };
        set
        {
            switch (_flags & ~7u)
            {
                case TWEEN_WORLD_POSITION:
                    _target!.Position = value;
                    break;
                case TWEEN_LOCAL_POSITION:
                    _target!.LocalPosition = value;
                    break;
                case TWEEN_WORLD_ROTATION:
                    _target!.Angles = value;
                    break;
                case TWEEN_LOCAL_ROTATION:
                    _target!.LocalAngles = value;
                    break;
                case TWEEN_LOCAL_SCALE:
                    _target!.LocalScale = value;
                    break;
            }
        }
    }

    private Vector3 OnAxes(Vector3 value, Vector3 others) => new(
        (_flags & Tweens.X) != 0 ? value.X : others.X,
        (_flags & Tweens.Y) != 0 ? value.Y : others.Y,
        (_flags & Tweens.Z) != 0 ? value.Z : others.Z);
}
