namespace Logic.Gameplay;

/// <summary>What the game will do later. An action added during a step starts to count at the next one.</summary>
internal sealed class DelayedActions
{
    private readonly List<DelayedAction> _running = [];
    private readonly List<DelayedAction> _new = [];
    private int _count;

    /// <param name="id">Several actions may share one. Zero or less asks for a new id.</param>
    public int Add(Action? callback, float delay, int id)
    {
        _count++;
        if (id <= 0)
            id = _count;
        _new.Add(new DelayedAction(callback, delay, id));
        return id;
    }

    public void Remove(int id)
    {
        Remove(_running, id);
        Remove(_new, id);
    }

    public void Update(float seconds)
    {
        // A callback may remove or clear actions, its own list included.
        for (int i = 0; i < _running.Count; i++)
            _running[i].Update(seconds);

        _running.AddRange(_new);
        _new.Clear();
        _running.RemoveAll(action => action.isFinished);
    }

    public void Clear()
    {
        _running.Clear();
        _new.Clear();
        _count = 0;
    }

    private static void Remove(List<DelayedAction> actions, int id)
    {
        foreach (var action in actions)
        {
            if (action.id == id)
                action.Cancel();
        }
    }
}
