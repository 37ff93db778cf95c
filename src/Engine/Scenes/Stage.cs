using Engine.Hosts;
using Engine.Inputs;
using Engine.Layout;

namespace Engine.Scenes;

/// <summary>Everything that lives: the tree of objects, and the clock, camera and input that they share.</summary>
public sealed class Stage
{
    private readonly List<Component> _running = [];
    private readonly List<Component> _waitingToStart = [];
    private readonly List<object> _doomed = [];
    private readonly Stack<List<SceneObject>> _spareLists = [];

    public Stage(IDevice device)
    {
        Device = device;
        Root = new SceneObject("Stage");
        Root.PutOn(this);
        Layout = new LayoutQueue();
        Camera = new Camera(this);
        Keyboard = new Keyboard();
        Selection = new Selection(this);
        Pointer = new Pointer(this);
        Scenes = new SceneList(this);
        Tasks = new TaskList(this);
        Current = this;
    }

    /// <summary>The stage that was made last: for static code that has no object of its own to ask.</summary>
    public static Stage Current
    {
        get => field ?? throw new InvalidOperationException("There is no stage yet.");
        private set;
    }

    public IDevice Device { get; }
    public FrameTime Time { get; } = new();
    public Camera Camera { get; }
    public Pointer Pointer { get; }
    public Keyboard Keyboard { get; }
    public Selection Selection { get; }
    public SceneList Scenes { get; }
    public TaskList Tasks { get; }
    public LayoutQueue Layout { get; }

    /// <summary>The object above all others. Objects that hang directly here survive a change of scene.</summary>
    public SceneObject Root { get; }

    /// <summary>Hears of callbacks that failed. Writes to the error output unless the game sets its own log.</summary>
    public Action<string, Exception> FailureLog { get; set; } =
        (message, failure) => Console.Error.WriteLine($"{message}\n{failure}");

    public bool HasFocus { get; private set; } = true;
    public bool IsPaused { get; private set; }

    /// <summary>Puts an object on the stage, outside every scene.</summary>
    public SceneObject Add(SceneObject item)
    {
        item.SetParent(Root);
        return item;
    }

    /// <summary>The first active object with exactly this name.</summary>
    public SceneObject? Find(string name) => Root.FindActive(name);

    public T? Find<T>() where T : class => Root.GetInChildren<T>();

    public List<T> FindAll<T>(bool withInactive = false) where T : class => Root.GetAllInChildren<T>(withInactive);

    public void Report(string message, Exception failure)
    {
        try
        {
            FailureLog(message, failure);
        }
        catch (Exception second)
        {
            Console.Error.WriteLine($"The log failed too: {second}\n{message}\n{failure}");
        }
    }

    internal void Update()
    {
        Tasks.Run();
        StartNewcomers();
        CallAll(Callback.Update);
        StartNewcomers();
        int called = CallAll(Callback.LateUpdate);
        // What comes into view by a late update is drawn in this very frame, so it is made whole first.
        if (called < _running.Count)
        {
            StartNewcomers();
            CallAll(Callback.LateUpdate, called);
        }
        Tasks.RunEndOfFrame();
        BuryDoomed();
        DropStopped();
    }

    /// <summary>Camera and canvases follow the size of the window.</summary>
    internal void FitView()
    {
        Camera.AnnounceRender();
        foreach (var canvas in Layout.Canvases)
            canvas.Fit();
    }

    internal void Tell(Callback callback, bool value = false)
    {
        if (callback == Callback.Focus)
            HasFocus = value;
        if (callback == Callback.Pause)
            IsPaused = value;
        int count = _running.Count;
        for (int i = 0; i < count; i++)
            if (_running[i].IsRunning)
                _running[i].Call(callback, value);
    }

    internal void Enlist(Component component)
    {
        if (!component.IsListed)
            _running.Add(component);
        component.IsListed = true;
        if (!component.IsStarted)
            _waitingToStart.Add(component);
    }

    internal void Doom(object item) => _doomed.Add(item);

    internal List<SceneObject> BorrowList() => _spareLists.TryPop(out var list) ? list : [];

    internal void ReturnList(List<SceneObject> list)
    {
        list.Clear();
        _spareLists.Push(list);
    }

    /// <summary>Destroys everything, as at the end of the program.</summary>
    internal void Clear()
    {
        for (int i = Root.Children.Count - 1; i >= 0; i--)
            Root.Children[i].Bury();
        _running.Clear();
        _waitingToStart.Clear();
        _doomed.Clear();
    }

    private void DropStopped()
    {
        int kept = 0;
        for (int i = 0; i < _running.Count; i++)
        {
            var component = _running[i];
            component.IsListed = component.IsRunning;
            if (component.IsRunning)
                _running[kept++] = component;
        }
        _running.RemoveRange(kept, _running.Count - kept);
    }

    private void StartNewcomers()
    {
        // The list grows while it runs: what a start callback creates starts in the same frame.
        for (int i = 0; i < _waitingToStart.Count; i++)
            _waitingToStart[i].EnsureStarted();
        _waitingToStart.Clear();
    }

    /// <returns>How many components there are by now; those that came while it ran are not called.</returns>
    private int CallAll(Callback callback, int from = 0)
    {
        int count = _running.Count;
        for (int i = from; i < count; i++)
        {
            var component = _running[i];
            if (component.IsRunning && component.IsStarted)
                component.Call(callback);
        }
        return count;
    }

    private void BuryDoomed()
    {
        // The list grows while it runs: a destroyed callback may destroy more.
        for (int i = 0; i < _doomed.Count; i++)
        {
            if (_doomed[i] is SceneObject item)
                item.Bury();
            else
                ((Component)_doomed[i]).Bury();
        }
        _doomed.Clear();
    }
}
