/*
 * Times one update and one drawing of BusyScene separately, on a host without a window. Begin
 * steps and renders once beforehand, so that building the scene stays out of the results. Both
 * benchmarks share that host and its stage.
 */
using BenchmarkDotNet.Attributes;
using Engine.Hosts;
using Engine.Scenes;
using SkiaSharp;

namespace Engine.Benchmarks;

/// <summary>The parts of a frame that need no window.</summary>
[MemoryDiagnoser]
public class EngineBenchmarks
{
    private readonly SKBitmap _bitmap = new(1136, 640);
    private HeadlessHost _host = null!;
    private SKCanvas _canvas = null!;

    [GlobalSetup]
    public void Begin()
    {
        _host = new HeadlessHost();
        _canvas = new SKCanvas(_bitmap);
        _host.Stage.Add(new SceneObject("Bench", new BusyScene()));
        _host.Step();
        _host.Render().Dispose();
    }

    [GlobalCleanup]
    public void End() => _host.Dispose();

    [Benchmark]
    public void Step() => _host.Loop.Step(1 / 60.0, []);

    [Benchmark]
    public void DrawOnProcessor() => _host.Loop.Draw(_canvas, 1136, 640);
}
