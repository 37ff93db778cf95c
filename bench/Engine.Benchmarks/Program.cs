using BenchmarkDotNet.Running;
using Engine.Benchmarks;
using Engine.Hosts;

// Whole frames in a real window:  xvfb-run -s "-screen 0 1920x1080x24" dotnet run -c Release --project bench/Engine.Benchmarks -- frames 20000
// The parts that need none:       dotnet run -c Release --project bench/Engine.Benchmarks -- --filter '*'
// "OpenGl" or "Processor" after the count draws with that one.
if (args is ["frames", .. var rest])
{
    int frames = rest is [var count, ..] ? int.Parse(count) : 2000;
    var options = new WindowOptions("Frames", 1136, 640)
    {
        FramesPerSecond = 100_000,
        Renderer = rest is [_, var renderer] ? Enum.Parse<Renderer>(renderer) : Renderer.Fastest,
    };
    return WindowHost.Run(options, (_, loop) => loop.Stage.Add(new("Bench", new BusyScene(), new FrameMeter(frames))));
}
BenchmarkSwitcher.FromAssembly(typeof(Program).Assembly).Run(args);
return 0;
