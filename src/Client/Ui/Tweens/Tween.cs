namespace Client.Ui;

/// <summary>
/// One animation, borrowed from a <see cref="Tweens"/> runner. Configure it in the frame in which you get it, and let go
/// of it when it ends: the same object then serves someone else.
/// </summary>
public abstract class Tween
{
    /// <param name="t">Time gone by.</param>
    /// <param name="b">Value at the begin.</param>
    /// <param name="c">Change until the end.</param>
    /// <param name="d">Whole time.</param>
    public delegate double EaseFunc(double t, double b, double c, double d);

    private const float ShortestDuration = 0.001f;

    private bool _onStartInvoked;
    private bool _yoyoRepeat;
    private int _repeatCount;
    private float _duration;
    private float _elapsed;
    private float _delayDuration;
    private float _delayElapsed;
    private float _repeatDelayDuration;
    private Action? _onStart;
    private Action? _OnComplete;
    private Action? _OnUpdate;
    private Action? _onRepeat;
    private EaseFunc _easing = Easing.QuadEaseOut;

    public bool isFinished { get; private set; }

    /// <summary>New each time the tween is handed out.</summary>
    public uint id { get; internal set; }

    /// <summary>Groups delayed calls; 0 for all other tweens.</summary>
    public int refId { get; internal set; }

    public void SetDuration(float durationInSeconds) => _duration = durationInSeconds;

    public Tween SetEasing(EaseFunc? easing)
    {
        _easing = easing ?? Easing.QuadEaseOut;
        return this;
    }

    public Tween Delay(float delayInSeconds)
    {
        _delayDuration = delayInSeconds;
        return this;
    }

    public Tween DelayOnRepeat(float delayInSeconds)
    {
        _repeatDelayDuration = delayInSeconds;
        return this;
    }

    /// <param name="numRepeats">After the first run.</param>
    /// <param name="yoyo">Whether every other run goes back.</param>
    public Tween Repeat(int numRepeats, bool yoyo)
    {
        (_repeatCount, _yoyoRepeat) = (numRepeats, yoyo);
        return this;
    }

    public Tween InvokeOnStart(Action? callback)
    {
        _onStart = callback;
        return this;
    }

    public Tween InvokeOnComplete(Action? callback)
    {
        _OnComplete = callback;
        return this;
    }

    public Tween InvokeOnRepeat(Action? callback)
    {
        _onRepeat = callback;
        return this;
    }

    public Tween InvokeOnUpdate(Action? callback)
    {
        _OnUpdate = callback;
        return this;
    }

    /// <param name="finishTween">Whether the target is put at its end value.</param>
    public void End(bool finishTween, bool executeCompletionCallback)
    {
        if (isFinished)
            return;
        isFinished = true;
        if (finishTween)
        {
            _elapsed = _duration;
            UpdateTarget();
        }
        if (executeCompletionCallback)
            _OnComplete?.Invoke();
    }

    public void Reset()
    {
        isFinished = _onStartInvoked = _yoyoRepeat = false;
        _repeatCount = 0;
        _duration = _elapsed = _delayDuration = _delayElapsed = _repeatDelayDuration = 0;
        _onStart = _OnComplete = _OnUpdate = _onRepeat = null;
        _easing = Easing.QuadEaseOut;
        OnReset();
    }

    /// <summary>How far the animation is: 0 at the start, 1 at the end, above 1 where the easing overshoots.</summary>
    public float GetInterpolatedResults()
    {
        float progress = (float)_easing(_elapsed, 0, 1, _duration);
        return float.IsFinite(progress) && progress > 0 ? progress : 0;
    }

    public abstract bool IsTarget(object target);

    /// <summary>Forgets what this kind of tween itself keeps.</summary>
    protected abstract void OnReset();

    protected abstract void UpdateTarget();
    protected abstract void SwapStartStop();
    protected abstract bool DidTargetExpire();

    /// <summary>The first run begins: take the target's present values.</summary>
    protected abstract void HandleStart();

    internal void Step(float seconds)
    {
        if (isFinished)
            return;
        if (DidTargetExpire())
        {
            isFinished = true;
            return;
        }
        if (_duration <= 0)
            _duration = ShortestDuration;
        if (_delayDuration > 0)
            _delayElapsed += seconds;
        if (_delayElapsed < _delayDuration)
            return;

        _elapsed = Math.Min(_elapsed + seconds, _duration);
        if (!_onStartInvoked)
        {
            _onStartInvoked = true;
            HandleStart();
            _onStart?.Invoke();
        }
        UpdateTarget();
        _OnUpdate?.Invoke();
        if (_elapsed < _duration)
            return;
        if (_repeatCount > 0)
            QueueRepeat();
        else
        {
            isFinished = true;
            _OnComplete?.Invoke();
        }
    }

    private void QueueRepeat()
    {
        _elapsed = 0;
        _repeatCount--;
        if (_repeatDelayDuration > 0)
            (_delayElapsed, _delayDuration) = (0, _repeatDelayDuration);
        if (_yoyoRepeat)
        {
            SwapStartStop();
            _easing = Easing.Mirror(_easing);
        }
        _onRepeat?.Invoke();
    }
}
