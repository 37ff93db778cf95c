using System.Runtime.InteropServices;

namespace Engine.Hosts;

/// <summary>
/// Pictures are rendered on all threads, for each land anew. Linux' C library would keep a heap for each thread and hardly
/// ever give anything back, so that a game which stays open for days grows by hundreds of megabytes.
/// </summary>
internal static unsafe class NativeHeap
{
    private const int ArenaMax = -8, MmapThreshold = -3;

    private const int Arenas = 2;

    /// <summary>In bytes. What is larger, such as a picture, goes back to the system as soon as it is freed.</summary>
    private const int Large = 256 * 1024;

    /// <summary>To be called before there are many threads.</summary>
    public static void KeepSmall()
    {
        if (!NativeLibrary.TryLoad("libc.so.6", out nint library) || !NativeLibrary.TryGetExport(library, "mallopt", out nint address))
            return;
        var setOption = (delegate* unmanaged<int, int, int>)address;
        setOption(ArenaMax, Arenas);
        setOption(MmapThreshold, Large);
    }
}
