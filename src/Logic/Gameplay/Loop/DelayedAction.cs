/*
 * Counts its delay down with each Update and calls back at zero or below, while Cancel finishes it
 * without a call.
 */
namespace Logic.Gameplay;

/// <summary>Runs once, when enough game time has passed.</summary>
/// <param name="delay">In seconds.</param>
public sealed class DelayedAction(Action? callback, float delay, int id)
{
    public Action? callback { get; private set; } = callback;
    public float delay { get; private set; } = delay;
    public int id { get; } = id;
    public bool isFinished { get; private set; }

    public void Cancel()
    {
        callback = null;
        isFinished = true;
        delay = 0;
    }

    public void Update(float deltaTime)
    {
        if (isFinished)
            return;
        delay -= deltaTime;
        if (delay > 0)
            return;
        // Set before the call, so that an Update from inside the callback can't run it again.
        isFinished = true;
        callback?.Invoke();
    }
}
