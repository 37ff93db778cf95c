namespace Engine.Scenes;

/// <summary>Something to do later; keep it to call it off.</summary>
public sealed class TimedTask
{
    private readonly Action _action;
    private readonly Component? _owner;
    private bool _isCancelled;

    internal TimedTask(Action action, Component? owner) => (_action, _owner) = (action, owner);

    internal double Due { get; set; }
    internal float Interval { get; init; }

    /// <summary>The task ran for the last time, was called off, or its owner is gone.</summary>
    public bool IsOver => _isCancelled || _owner is { IsDestroyed: true };

    public void Cancel() => _isCancelled = true;

    internal void Run(Stage stage)
    {
        try
        {
            _action();
        }
        catch (Exception failure)
        {
            stage.Report("A timed task failed.", failure);
        }
    }
}
