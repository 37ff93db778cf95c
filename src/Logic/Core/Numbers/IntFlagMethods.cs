/*
 * Bit tests and edits on an int; each returns a new value and leaves its argument unchanged.
 */
namespace Logic.Core;

public static class IntFlagMethods
{
    public static bool HasFlags(this int i, int flags) => (i & flags) == flags;

    public static bool HasAnyFlags(this int i, int flags) => (i & flags) > 0;

    public static int AddFlags(this int i, int flags) => i | flags;

    public static int RemoveFlags(this int i, int flags) => i & ~flags;
}
