using System.Diagnostics;
using System.Runtime.InteropServices;

namespace Logic.Machine;

/// <summary>
/// The machine's counter that goes on while it sleeps, whatever becomes of its date. .NET's own does so on Windows only.
/// </summary>
internal static class MachineCounter
{
    // CLOCK_BOOTTIME on Linux, CLOCK_MONOTONIC_RAW on a Mac.
    private static readonly int _clock = OperatingSystem.IsLinux() ? 7 : OperatingSystem.IsMacOS() ? 4 : -1;
    private static readonly bool _hasClock = HasClock();

    /// <summary>Since some moment before the program's start.</summary>
    public static long Milliseconds
    {
        get
        {
            if (!_hasClock)
                return (long)Stopwatch.GetElapsedTime(0).TotalMilliseconds;
            _ = clock_gettime(_clock, out var time);
            return time.Seconds * 1000L + time.Nanoseconds / 1_000_000;
        }
    }

    private static bool HasClock()
    {
        try
        {
            return _clock >= 0 && clock_gettime(_clock, out _) == 0;
        }
        catch (Exception failure) when (failure is DllNotFoundException or EntryPointNotFoundException)
        {
            return false;
        }
    }

    [DllImport("libc")]
    private static extern int clock_gettime(int clock, out TimeSpec time);

    [StructLayout(LayoutKind.Sequential)]
    private readonly struct TimeSpec
    {
        public readonly nint Seconds;
        public readonly nint Nanoseconds;
    }
}
