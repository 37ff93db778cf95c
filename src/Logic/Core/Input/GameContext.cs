namespace Logic.Core;

/// <summary>The contexts of <see cref="InputContext"/> that every part of the interface knows.</summary>
public static class GameContext
{
    public static int GAME => 1;

    public static int POPUP => 2;
}
