/*
 * Keeps three scene names as constants, whose values compile into their users.
 */
namespace Client.App;

public static class SceneNames
{
    public const string Start = "Start", Game = "Game", MonsterChecker = "MonsterChecker";
}
