/*
 * Gathers answer times and failures from many players at once and sums them up as text. Note and
 * NoteFailure may run concurrently, hence the queue and the interlocked counter. The rate counts
 * from the meter's creation.
 */
using System.Collections.Concurrent;
using System.Diagnostics;

namespace Server.Benchmarks;

/// <summary>How long answers took, from the moment at which the player wanted to ask.</summary>
internal sealed class Meter
{
    private readonly ConcurrentQueue<double> _milliseconds = [];
    private readonly long _start = Stopwatch.GetTimestamp();
    private int _failures;

    public void Note(TimeSpan time) => _milliseconds.Enqueue(time.TotalMilliseconds);

    public void NoteFailure() => Interlocked.Increment(ref _failures);

    public string Describe()
    {
        double seconds = Stopwatch.GetElapsedTime(_start).TotalSeconds;
        double[] sorted = [.. _milliseconds.Order()];
        if (sorted.Length == 0)
            return "Nothing was answered.";
        // The index is cut down to a whole number: of ten times, the median is the one at place 4,
        // and part 1 gives the last.
        string At(double part) => $"{sorted[(int)((sorted.Length - 1) * part)]:0.0} ms";
        return $"{sorted.Length / seconds:0} answers a second; median {At(0.5)}, 95% within {At(0.95)}, 99% within {At(0.99)}, " +
            $"slowest {At(1)}; {_failures} without a good answer.";
    }
}
