using System.Diagnostics;
using System.Numerics;
using Engine.Hosts;
using Engine.Scenes;
using Engine.Widgets;
using SkiaSharp;

namespace Desktop.Tests;

/// <summary>
/// A real window with a button in its left half and a text field in its right half, run by a thread of its own.
/// Another program clicks and types into it, as a player would.
/// </summary>
public sealed class OpenWindow : IDisposable
{
    private readonly Thread _thread;
    private readonly TaskCompletionSource _isShown = new();
    private readonly TaskCompletionSource<int> _exitCode = new();
    private Stage? _stage;
    private Action? _once;

    public OpenWindow(Renderer renderer = Renderer.Fastest)
    {
        Title = $"Window {Guid.NewGuid()}";
        var options = new WindowOptions(Title, 600, 300) { Renderer = renderer, MinWidth = 200, MinHeight = 100, Log = Log.Add };
        // In the background, so that a window that never ends can't keep the tests from ending.
        _thread = new Thread(() => _exitCode.SetResult(WindowHost.Run(options, Fill))) { IsBackground = true };
        _thread.Start();
        WaitUntilShown();
        Id = Tell("search", "--name", Title).Trim();
        Tell("windowmove", "--sync", Id, "0", "0");
    }

    public string Title { get; }
    public string Id { get; }
    public List<string> Log { get; } = [];
    public WindowHost Host { get; private set; } = null!;
    public TextField Field { get; } = new();
    public int Clicks { get; private set; }
    public int RightPresses { get; private set; }
    public int Frame => (int)_stage!.Time.Frame;
    public List<string> Callbacks { get; } = [];

    /// <summary>What the frame thread does in its next frame.</summary>
    public Action Once { set => _once = value; }

    /// <summary>Runs the outside program that moves the mouse and presses keys.</summary>
    public static string Tell(params string[] orders)
    {
        var start = new ProcessStartInfo("xdotool", orders) { RedirectStandardOutput = true };
        start.Environment["LC_ALL"] = "C.UTF-8"; // The program types foreign letters only where the system's language has them.
        using var program = Process.Start(start)!;
        string answer = program.StandardOutput.ReadToEnd();
        program.WaitForExit();
        return answer;
    }

    public void Click(int x, int y, int button = 1) => Tell("mousemove", "--window", Id, $"{x}", $"{y}", "click", $"{button}");

    /// <summary>Typed letters go into the text field from now on.</summary>
    public void ClickField()
    {
        Click(450, 150);
        Wait(() => Field.IsTakingInput, "the field's focus");
    }

    /// <summary>
    /// A window manager that ends may take the order to show a new window with it, and the window's thread waits for ever. So
    /// the order is given again.
    /// </summary>
    private void WaitUntilShown()
    {
        for (int second = 0; second < 20; second++)
        {
            if (_isShown.Task.Wait(TimeSpan.FromSeconds(1)))
                return;
            Tell("search", "--name", Title, "windowmap");
        }
        Assert.Fail("The window did not open: " + string.Join('\n', Log));
    }

    /// <summary>Asks on the frame thread until the answer is right.</summary>
    public void Wait(Func<bool> isRight, string what)
    {
        for (int i = 0; i < 200; i++)
        {
            if (OnFrame(isRight))
                return;
            Thread.Sleep(20);
        }
        Assert.Fail($"Waited in vain: {what}");
    }

    public T OnFrame<T>(Func<T> ask)
    {
        var answer = new TaskCompletionSource<T>();
        Once = () => answer.SetResult(ask());
        Assert.True(answer.Task.Wait(TimeSpan.FromSeconds(10)), "The window stands still.");
        return answer.Task.Result;
    }

    public int WaitForExit()
    {
        Assert.True(_exitCode.Task.Wait(TimeSpan.FromSeconds(10)), "The window did not close.");
        return _exitCode.Task.Result;
    }

    public void Dispose()
    {
        if (!_exitCode.Task.IsCompleted)
            Once = () => _stage!.Device.Quit();
        _thread.Join(TimeSpan.FromSeconds(10));
    }

    private void Fill(WindowHost host, FrameLoop loop)
    {
        Host = host;
        _stage = loop.Stage;
        _stage.Camera.DesignSize = new Vector2(600, 300);
        var button = new Button { Transition = Transition.None };
        button.Clicked += () => Clicks++;
        var left = new SceneObject("button", new Shape { Color = SKColors.Red, IsHitTarget = true }, button);
        var right = new SceneObject("field", new Shape { Color = SKColors.Blue, IsHitTarget = true }, Field);
        left.Box.Size = right.Box.Size = new Vector2(300, 300);
        left.LocalPosition = new Vector3(-150, 0, 0);
        right.LocalPosition = new Vector3(150, 0, 0);
        var canvas = new SceneObject("canvas", new Canvas());
        canvas.Children.Add(left);
        canvas.Children.Add(right);
        _stage.Add(canvas);
        _stage.Add(new SceneObject("watcher", new Watcher(this)));
    }

    private sealed class Watcher(OpenWindow window) : Component
    {
        protected override void OnUpdate()
        {
            if (Stage.Pointer.WentDown(Engine.Inputs.PointerButton.Right))
                window.RightPresses++;
            // In one go: the test may set the next one in this moment.
            Interlocked.Exchange(ref window._once, null)?.Invoke();
            if (Time.Frame == 3)
                window._isShown.TrySetResult();
        }

        protected override void OnFocusChanged(bool hasFocus) => window.Callbacks.Add($"focus {hasFocus}");
        protected override void OnPauseChanged(bool isPaused) => window.Callbacks.Add($"pause {isPaused}");
        protected override void OnQuit() => window.Callbacks.Add("quit");
    }
}
