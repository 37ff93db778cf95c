/*
 * Takes a message and drops it, so a call writes nothing and changes no state.
 */
namespace Logic.Persistence;

internal static class DataLoaderTrace
{
    public static void Write(string message)
    {
    }
}
