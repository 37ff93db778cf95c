using Engine.Inputs;
using Engine.Scenes;
using Engine.Widgets;
using SkiaSharp;

namespace Engine.Hosts;

/// <summary>
/// What happens in a frame, whoever drives it: the window does with real time and events,
/// the headless host with scripted ones. No two calls come at once.
/// </summary>
public sealed class FrameLoop : IDisposable
{
    private readonly FrameContext _context;
    private readonly SynchronizationContext? _contextBefore = SynchronizationContext.Current;
    private readonly Painter _painter = new();

    public FrameLoop(IDevice device)
    {
        SKGraphics.Init(); // Chooses the drawing code for this processor. Without it the oldest is taken, at half the speed.
        Stage = new Stage(device);
        _context = new FrameContext(Stage);
        Stage.Tasks.RunAwaited = _context.Pump;
        SynchronizationContext.SetSynchronizationContext(_context);
    }

    public Stage Stage { get; }

    /// <summary>One frame of life: input, awaited work, timed tasks, updates, destruction, layout.</summary>
    public void Step(double seconds, ReadOnlySpan<InputEvent> input)
    {
        SynchronizationContext.SetSynchronizationContext(_context);
        Stage.Time.Advance((float)seconds);
        Stage.Keyboard.BeginFrame();
        Stage.Pointer.BeginFrame();
        foreach (var happened in input)
            Dispatch(happened);
        Stage.Pointer.Follow();
        _context.Pump();
        Stage.Update();
        Stage.Layout.Flush();
    }

    /// <summary>Draws the stage over the whole canvas, whose size is given in real pixels.</summary>
    public void Draw(SKCanvas canvas, int pixelWidth, int pixelHeight) =>
        _painter.Draw(Stage, canvas, pixelWidth, pixelHeight);

    public void ChangeFocus(bool hasFocus)
    {
        if (!hasFocus)
        {
            Stage.Keyboard.ReleaseAll();
            Stage.Pointer.ReleaseAll();
        }
        Stage.Tell(Callback.Focus, hasFocus);
    }

    public void ChangePause(bool isPaused) => Stage.Tell(Callback.Pause, isPaused);

    /// <summary>Tells everyone that the program ends. The host closes afterwards.</summary>
    public void Quit()
    {
        SynchronizationContext.SetSynchronizationContext(_context); // Another thread may end the game, too.
        Stage.Tell(Callback.Quit);
    }

    public void Dispose()
    {
        Stage.Clear();
        _painter.Dispose();
        SynchronizationContext.SetSynchronizationContext(_contextBefore);
    }

    private void Dispatch(in InputEvent happened)
    {
        Stage.Keyboard.Take(happened);
        Stage.Pointer.Take(happened);
        Stage.Selection.Take(happened);
    }
}
