namespace Engine.Tests;

/// <summary>What a piece of work leaves behind for the garbage collector.</summary>
internal static class Garbage
{
    /// <summary>
    /// The least of three times: while another thread's garbage sets off a collection, the runtime's counter jumps by up to
    /// 8 KB for a thread that made none.
    /// </summary>
    /// <returns>Bytes.</returns>
    public static long Of(Action work) => Enumerable.Range(0, 3).Min(_ =>
    {
        long before = GC.GetAllocatedBytesForCurrentThread();
        work();
        return GC.GetAllocatedBytesForCurrentThread() - before;
    });
}
