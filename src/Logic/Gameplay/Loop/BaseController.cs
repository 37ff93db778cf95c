namespace Logic.Gameplay;

/// <summary>
/// One area of the game's rules over the player's save. All controllers are made together, anew for every save root.
/// </summary>
public abstract class BaseController
{
    /// <summary>Prepares the controller once all the others exist.</summary>
    public virtual void Init() { }

    /// <summary>For developers: puts the controller into a state worth looking at.</summary>
    public virtual void InitDebug() { }
}
