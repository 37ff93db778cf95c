namespace Logic.Core;

/// <summary>Makes the events of the static hubs, which live as long as the process.</summary>
internal static class HubEvent
{
    private static readonly List<Action> _clears = [];

    /// <param name="nothing">A handler that does nothing; it keeps the event's chain from being empty.</param>
    public static EventWrapper<T> Create<T>(T nothing)
        where T : Delegate
    {
        var wrapper = new EventWrapper<T>(nothing);
        _clears.Add(() => wrapper.value = null);
        return wrapper;
    }

    public static void ClearAll()
    {
        foreach (Action clear in _clears)
            clear();
    }
}
