/*
 * Adds up frame time from each enabling and calls back in the first update that reaches the delay.
 * Disabling drops the wait; enabling again starts it from zero.
 */
using Engine.Scenes;

namespace Client.Ui;

/// <summary>Does something once, a while after it was enabled.</summary>
public sealed class DelayedActionController : Component
{
    private Action? _callback;
    private float _delay;
    private float _elapsed;
    private bool _active;

    public void Setup(float delayInSeconds, Action? callback) => (_delay, _callback) = (delayInSeconds, callback);

    protected override void OnEnabled() => (_elapsed, _active) = (0, true);
    protected override void OnDisabled() => _active = false;

    protected override void OnUpdate()
    {
        if (!_active)
            return;
        _elapsed += Time.Delta;
        if (_elapsed < _delay)
            return;
        // Cleared before the call, so a callback that enables this component anew keeps its new
        // wait.
        _active = false;
        _callback?.Invoke();
    }
}
