/*
 * Loads the content tables before each test and starts the game on a save, handing back that same
 * object.
 */
using Logic.Gameplay;
using Logic.Persistence;

namespace Logic.Tests.Persistence;

/// <summary>A test that plays a save.</summary>
public abstract class SavedGameTest : LogicTest
{
    protected SavedGameTest() => ContentTables.Load();

    protected static UserDataModel Play(UserDataModel save)
    {
        Controllers.Init(save, true, false);
        return save;
    }
}
