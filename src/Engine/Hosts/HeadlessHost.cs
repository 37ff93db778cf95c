using Engine.Audio;
using Engine.Inputs;
using Engine.Scenes;
using Engine.Widgets;
using SkiaSharp;

namespace Engine.Hosts;

/// <summary>
/// Runs the same frames as the window, without one: time and input come from a script, and one can ask what is shown
/// where. A callback that fails makes the step fail, unless <see cref="KeepsFailures"/> is set.
/// </summary>
public sealed partial class HeadlessHost : IDisposable
{
    private readonly List<InputEvent> _input = [];
    private SKPoint _pointer;

    public HeadlessHost(int width = 1136, int height = 640)
    {
        Device = new HeadlessDevice { PixelSize = (width, height), Audio = new SilentAudio(() => Stage.Time.RealNow) };
        Loop = new FrameLoop(Device);
        Stage.FailureLog = (message, failure) => Failures.Add(new InvalidOperationException(message, failure));
    }

    public HeadlessDevice Device { get; }
    public FrameLoop Loop { get; }
    public Stage Stage => Loop.Stage;

    /// <summary>What failed in callbacks since the last step.</summary>
    public List<Exception> Failures { get; } = [];

    /// <summary>Only gathers failures instead of throwing them.</summary>
    public bool KeepsFailures { get; set; }

    /// <summary>Puts a view below a canvas that is made for it, unless it brings its own: the quick way to try a template.</summary>
    public SceneObject Show(SceneObject view)
    {
        if (view.GetInChildren<Canvas>(withInactive: true) != null)
        {
            Stage.Add(view);
            Step();
            return view;
        }
        var canvas = Stage.Find("Canvas") ?? Stage.Add(new SceneObject("Canvas", new Canvas()));
        canvas.Children.Add(view);
        Step();
        return view;
    }

    /// <summary>One frame, with the input scripted since the last one.</summary>
    public void Step(float seconds = 1 / 60f)
    {
        var input = _input.ToArray();
        _input.Clear();
        Loop.Step(seconds, input);
        Stage.FitView(); // In a window each frame is drawn, which does the same.
        ThrowFailures();
    }

    private void ThrowFailures()
    {
        if (KeepsFailures || Failures.Count == 0)
            return;
        var failures = Failures.ToArray();
        Failures.Clear();
        throw failures.Length == 1 ? failures[0] : new AggregateException(failures);
    }

    /// <summary>As many frames as fit into a time.</summary>
    public void Run(float seconds, float frame = 1 / 60f)
    {
        for (float left = seconds; left > 0.0001f; left -= frame)
            Step(Math.Min(frame, left));
    }

    public void Send(InputEvent happened) => _input.Add(happened);

    public void MovePointer(SceneObject target) => MovePointer(CenterOf(target));

    /// <summary>In pixels from the top left, like a window's own.</summary>
    public void MovePointer(SKPoint to)
    {
        _pointer = to;
        Send(new InputEvent(InputKind.PointerMoved, to.X, to.Y));
    }

    public void Press(PointerButton button = PointerButton.Left) =>
        Send(new InputEvent(InputKind.PointerPressed, _pointer.X, _pointer.Y, button));

    public void Release(PointerButton button = PointerButton.Left) =>
        Send(new InputEvent(InputKind.PointerReleased, _pointer.X, _pointer.Y, button));

    /// <summary>
    /// Points at the middle of an object, clicks and runs a frame. Whatever lies above gets the click, as in the window.
    /// The pointer moves a little before the release: no hand is steady.
    /// </summary>
    public void Click(SceneObject target, PointerButton button = PointerButton.Left)
    {
        MovePointer(target);
        Press(button);
        var area = AreaOf(target);
        MovePointer(new SKPoint(_pointer.X + Math.Min(7, area.Width / 4), _pointer.Y + Math.Min(4, area.Height / 4)));
        Release(button);
        Step();
    }

    public void Click(string name) => Click(Find(name));

    public void TurnWheel(float steps) => Send(new InputEvent(InputKind.Wheel, 0, steps));

    public void Type(string text)
    {
        Send(new InputEvent(InputKind.TextTyped, Text: text));
        Step();
    }

    /// <summary>Taps a key while others are held, and runs a frame.</summary>
    public void Tap(Key key, params ReadOnlySpan<Key> held)
    {
        foreach (var other in held)
            Send(new InputEvent(InputKind.KeyPressed, Key: other));
        Send(new InputEvent(InputKind.KeyPressed, Key: key));
        Send(new InputEvent(InputKind.KeyReleased, Key: key));
        foreach (var other in held)
            Send(new InputEvent(InputKind.KeyReleased, Key: other));
        Step();
    }

    public void Dispose() => Loop.Dispose();

    private SKPoint CenterOf(SceneObject target)
    {
        var area = AreaOf(target);
        return new SKPoint(area.MidX, area.MidY);
    }
}
