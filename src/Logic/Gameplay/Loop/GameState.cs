/*
 * Lists the states of the game loop; Normal, being zero, is the default.
 */
namespace Logic.Gameplay;

public enum GameState
{
    Normal,
    Paused,
    WaitForAds,
    InBackground,
    ReturningToNormal,
}
