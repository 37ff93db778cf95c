using System.Diagnostics;

namespace Engine.Scenes;

/// <summary>
/// Things to do later, on the frame thread. A task that belongs to a component is dropped when the component is
/// destroyed. Awaiting works the same way: <c>await Stage.Tasks.Delay(0.5f, this);</c>
/// </summary>
public sealed class TaskList
{
    private readonly Stage _stage;
    private readonly List<TimedTask> _tasks = [];
    private readonly List<TimedTask> _endOfFrame = [];

    internal TaskList(Stage stage) => _stage = stage;

    /// <summary>Goes on with work whose answer has come.</summary>
    internal Action RunAwaited { get; set; } = () => { };

    /// <summary>How many tasks wait.</summary>
    public int Count => _tasks.Count + _endOfFrame.Count;

    public TimedTask After(float seconds, Action action, Component? owner = null) =>
        Add(new TimedTask(action, owner) { Due = _stage.Time.Now + seconds });

    /// <summary>The first time after <paramref name="seconds"/>, then again and again.</summary>
    public TimedTask Every(float seconds, Action action, Component? owner = null) =>
        Add(new TimedTask(action, owner) { Due = _stage.Time.Now + seconds, Interval = Math.Max(seconds, 0.001f) });

    public TimedTask NextFrame(Action action, Component? owner = null) => After(0, action, owner);

    /// <summary>After every late update of this frame, before it is drawn.</summary>
    public TimedTask EndOfFrame(Action action, Component? owner = null)
    {
        var task = new TimedTask(action, owner);
        _endOfFrame.Add(task);
        return task;
    }

    /// <summary>Lets work go on by itself; if it fails, the log hears of it.</summary>
    public async void Forget(Task work)
    {
        try
        {
            await work;
        }
        catch (OperationCanceledException) { }
        catch (Exception failure)
        {
            _stage.Report("Work in the background failed.", failure);
        }
    }

    /// <summary>
    /// For the end of the program, when no more frames come: lets awaited work go on until it is done or time is up.
    /// </summary>
    public void Finish(Func<bool> isDone, TimeSpan patience)
    {
        for (var watch = Stopwatch.StartNew(); !isDone() && watch.Elapsed < patience; Thread.Sleep(1))
            RunAwaited();
    }

    public FrameAwaiter Delay(float seconds, Component? owner = null) =>
        new(resume => After(seconds, resume, owner));

    public FrameAwaiter NextFrame(Component? owner = null) => new(resume => After(0, resume, owner));

    public FrameAwaiter EndOfFrame(Component? owner = null) => new(resume => EndOfFrame(resume, owner));

    internal void Run()
    {
        int count = _tasks.Count;
        for (int i = 0; i < count; i++)
        {
            var task = _tasks[i];
            if (task.IsOver || task.Due > _stage.Time.Now)
                continue;
            if (task.Interval > 0)
                task.Due = Math.Max(task.Due + task.Interval, _stage.Time.Now);
            else
                task.Cancel();
            task.Run(_stage);
        }
        _tasks.RemoveAll(static task => task.IsOver);
    }

    internal void RunEndOfFrame()
    {
        int count = _endOfFrame.Count;
        for (int i = 0; i < count; i++)
            if (!_endOfFrame[i].IsOver)
                _endOfFrame[i].Run(_stage);
        _endOfFrame.RemoveRange(0, count);
    }

    private TimedTask Add(TimedTask task)
    {
        _tasks.Add(task);
        return task;
    }
}
