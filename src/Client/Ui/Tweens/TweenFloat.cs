/*
 * Feeds a callback the numbers between two given ends at each step, with no object behind them
 * whose end could stop the tween.
 */
namespace Client.Ui;

/// <summary>Tells a callback every value between two numbers.</summary>
public sealed class TweenFloat : Tween
{
    private float _start;
    private float _stop;
    private Action<float>? _callback;

    public void Setup(float start, float stop, Action<float>? floatFunc) => (_start, _stop, _callback) = (start, stop, floatFunc);

    public override bool IsTarget(object target) => false;

    protected override void OnReset() => _callback = null;
    /// <summary>
    /// Not capped: from 0 to 10, an easing result of 1.1 passes on 11.
    /// </summary>
    protected override void UpdateTarget() => _callback?.Invoke(_start + (_stop - _start) * GetInterpolatedResults());
    protected override void SwapStartStop() => (_start, _stop) = (_stop, _start);
    protected override bool DidTargetExpire() => false;
    protected override void HandleStart() { }
}
