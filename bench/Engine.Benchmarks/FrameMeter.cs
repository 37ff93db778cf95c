/*
 * Times a set number of frames, prints a summary and quits the window. OnUpdate counts up from a
 * negative number: below zero it only warms up, at zero it takes the baselines, and above zero it
 * stores the time since the last update. After the last frame it reports and disables itself.
 */
using System.Diagnostics;
using Engine.Scenes;

namespace Engine.Benchmarks;

/// <summary>Measures whole frames in the real window, from one update to the next.</summary>
sealed class FrameMeter(int frames) : Component
{
    private const int WarmUp = 600;

    private readonly double[] _times = new double[frames];
    private long _last, _bytes, _heap, _resident;
    private TimeSpan _processor;
    /// <summary>
    /// With 2000 frames, 600 updates warm up, one takes the baselines and 2000 are stored, 2601 in
    /// all.
    /// </summary>
    private int _count = -WarmUp;

    protected override void OnUpdate()
    {
        long now = Stopwatch.GetTimestamp();
        if (_count == 0)
        {
            _heap = GC.GetTotalMemory(forceFullCollection: true);
            _resident = Environment.WorkingSet;
            _bytes = GC.GetAllocatedBytesForCurrentThread();
            _processor = Environment.CpuUsage.TotalTime;
            // Read again, because the forced collection above would otherwise count towards the
            // first frame.
            now = Stopwatch.GetTimestamp();
        }
        else if (_count > 0)
            _times[_count - 1] = Stopwatch.GetElapsedTime(_last, now).TotalMilliseconds;
        _last = now;
        if (++_count <= frames)
            return;

        _bytes = GC.GetAllocatedBytesForCurrentThread() - _bytes;
        // Sorting lets the shares below be read by index: of 2000 times, place 100 ends the best
        // 5%.
        Array.Sort(_times);
        Console.WriteLine(
            $"{frames} frames: mean {_times.Average():0.00} ms, best 5% {_times[frames / 20]:0.00}, median {_times[frames / 2]:0.00}, worst 5% {_times[frames * 95 / 100]:0.00}, longest {_times[^1]:0.0}; "
            + $"all cores together {(Environment.CpuUsage.TotalTime - _processor).TotalMilliseconds / frames:0.00} ms; "
            + $"{_bytes / frames} bytes a frame; heap {_heap / 1024} -> {GC.GetTotalMemory(true) / 1024} KB, process {_resident >> 20} -> {Environment.WorkingSet >> 20} MB");
        Stage.Device.Quit();
        Enabled = false;
    }
}
