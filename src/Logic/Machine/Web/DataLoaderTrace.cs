/*
 * Writes DataLoader's progress to the log with a sortable UTC time.
 */
using Logic.Core;

namespace Logic.Machine;

internal static class DataLoaderTrace
{
    public static void Write(string message) => Log.Write($"[{DateTime.UtcNow:s}] - DataLoader: {message}");
}
