/*
 * Fixes the build number and the test switch at compile time for callers.
 */
namespace Logic.Core;

public static class BuildInfo
{
    public const uint BUILD = 116;
    public const bool TEST_BUILD = false;
}
