/*
 * Declares one static entry point that takes the player's save and returns nothing.
 */
namespace Logic.Persistence;

public static class VersionChecker
{
    public static void Run(UserDataModel userData) => throw new NotImplementedException();
}
