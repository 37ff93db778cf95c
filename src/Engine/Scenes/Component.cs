namespace Engine.Scenes;

/// <summary>
/// A piece of behaviour on a <see cref="SceneObject"/>. Its callbacks come in this order: created, enabled,
/// started (before its first frame, after whoever made it has handed over data), then update and late update
/// each frame, disabled, destroyed. Whatever a callback throws is logged and the frame goes on.
/// </summary>
public abstract class Component
{
    private SceneObject? _object;
    private bool _enabled = true;

    /// <summary>The object that carries this component.</summary>
    public SceneObject Object =>
        _object ?? throw new InvalidOperationException($"{GetType().Name} is on no object yet.");

    /// <summary>The stage that the object stands on; there from <see cref="OnCreated"/> on.</summary>
    public Stage Stage => Object.Stage;

    public FrameTime Time => Stage.Time;

    /// <summary>Switches this component alone, while its object stays as it is.</summary>
    public bool Enabled
    {
        get => _enabled;
        set
        {
            if (_enabled == value)
                return;
            _enabled = value;
            _object?.OnSwitched(this);
            Follow();
        }
    }

    /// <summary>Switched on, on an object that is active in the scene.</summary>
    public bool IsActive => _enabled && !IsDestroyed && _object is { IsActiveInScene: true };

    public bool IsDestroyed { get; private set; }

    internal bool IsCreated { get; private set; }
    internal bool IsRunning { get; private set; }
    internal bool IsStarted { get; private set; }
    internal bool IsDoomed { get; private set; }

    /// <summary>Whether the stage's list of those it calls has this component.</summary>
    internal bool IsListed { get; set; }

    internal bool IsAttached => _object != null;

    /// <summary>Removes this component from its object after the current update.</summary>
    public void Destroy()
    {
        if (IsDoomed || IsDestroyed)
            return;
        IsDoomed = true;
        if (_object is { IsOnStage: true })
            Stage.Doom(this);
        else
            Bury();
    }

    public T? Get<T>() where T : class => Object.Get<T>();

    /// <summary>Once, at once when the component comes onto the stage on an active object.</summary>
    protected virtual void OnCreated() { }

    /// <summary>Each time the object, or this component alone, becomes active.</summary>
    protected virtual void OnEnabled() { }

    /// <summary>Once, before the first frame.</summary>
    protected virtual void OnStarted() { }

    /// <summary>Each frame while active.</summary>
    protected virtual void OnUpdate() { }

    /// <summary>Each frame while active, after every update of every object.</summary>
    protected virtual void OnLateUpdate() { }

    protected virtual void OnDisabled() { }

    /// <summary>Once at the end, if it was created before.</summary>
    protected virtual void OnDestroyed() { }

    /// <summary>The window got or lost the keyboard.</summary>
    protected virtual void OnFocusChanged(bool hasFocus) { }

    /// <summary>The program was put to sleep or woken by the system.</summary>
    protected virtual void OnPauseChanged(bool isPaused) { }

    protected virtual void OnQuit() { }

    internal void Attach(SceneObject target)
    {
        if (_object != null)
            throw new InvalidOperationException($"{GetType().Name} is already on {_object}.");
        _object = target;
    }

    internal void EnsureCreated()
    {
        if (IsCreated || IsDestroyed || !Object.IsActiveInScene)
            return;
        IsCreated = true;
        Call(Callback.Created);
    }

    /// <summary>Calls enabled or disabled when the component is not yet what its switches say.</summary>
    internal void Follow()
    {
        if (!IsCreated || IsRunning == IsActive)
            return;
        IsRunning = !IsRunning;
        if (IsRunning)
            Stage.Enlist(this);
        Call(IsRunning ? Callback.Enabled : Callback.Disabled);
    }

    internal void EnsureStarted()
    {
        if (IsStarted || !IsRunning)
            return;
        IsStarted = true;
        Call(Callback.Started);
    }

    internal void Bury()
    {
        if (IsDestroyed)
            return;
        IsDestroyed = true;
        if (IsRunning)
            Follow();
        if (IsCreated)
            Call(Callback.Destroyed);
        _object?.Remove(this);
    }

    internal void Call(Callback callback, bool value = false)
    {
        try
        {
            switch (callback)
            {
                case Callback.Created:
                    OnCreated();
                    break;
                case Callback.Enabled:
                    OnEnabled();
                    break;
                case Callback.Started:
                    OnStarted();
                    break;
                case Callback.Update:
                    OnUpdate();
                    break;
                case Callback.LateUpdate:
                    OnLateUpdate();
                    break;
                case Callback.Disabled:
                    OnDisabled();
                    break;
                case Callback.Destroyed:
                    OnDestroyed();
                    break;
                case Callback.Focus:
                    OnFocusChanged(value);
                    break;
                case Callback.Pause:
                    OnPauseChanged(value);
                    break;
                case Callback.Quit:
                    OnQuit();
                    break;
            }
        }
        catch (Exception failure)
        {
            Stage.Report($"{Object.Path}: {GetType().Name} failed when it was called for {callback}.", failure);
        }
    }
}

internal enum Callback { Created, Enabled, Started, Update, LateUpdate, Disabled, Destroyed, Focus, Pause, Quit }
