namespace Logic.Core;

/// <summary>
/// Puts every static of the game back to how a new process finds it, so that tests can start over.
/// A class with static state registers its own reset in its static constructor.
/// </summary>
internal static class FreshProcess
{
    private static readonly List<Action> _resets = [];

    public static void OnReset(Action reset) => _resets.Add(reset);

    public static void Reset()
    {
        // First, so that a reset may subscribe anew.
        EventHubs.Clear();

        // A reset can touch a class for the first time and so register another one.
        for (int i = 0; i < _resets.Count; i++)
            _resets[i]();
    }
}
