namespace Logic.Core;

/// <summary>
/// Which layer of the interface may react to input: the topmost. The game screen puts itself at the bottom, each
/// popup on top while it is open.
/// </summary>
public static class InputContext
{
    private readonly record struct ContextData(int Context, int UID);

    private static readonly ContextData _none = new(-1, -1);
    private static readonly List<ContextData> _contextStack = [];
    private static int _count;

    static InputContext() => FreshProcess.OnReset(() =>
    {
        Clear();
        _count = 0;
    });

    public static int CurrentContext => Top.Context;

    public static int CurrentContextUID => Top.UID;

    public static int StackCount => _contextStack.Count;

    private static ContextData Top => _contextStack.Count > 0 ? _contextStack[^1] : _none;

    /// <returns>The id by which this very entry can be removed.</returns>
    public static int SetContext(int context)
    {
        _contextStack.Add(new(context, ++_count));
        return _count;
    }

    public static void PopContext()
    {
        if (_contextStack.Count > 0)
            _contextStack.RemoveAt(_contextStack.Count - 1);
    }

    /// <summary>Removes the topmost entry of that context.</summary>
    public static bool RemoveContext(int context) =>
        RemoveAt(_contextStack.FindLastIndex(entry => entry.Context == context));

    public static bool RemoveContextWithUID(int uid) => RemoveAt(_contextStack.FindIndex(entry => entry.UID == uid));

    public static bool HasContext(int context) => _contextStack.Exists(entry => entry.Context == context);

    public static void Clear() => _contextStack.Clear();

    /// <summary>Runs the action only if that context is on top.</summary>
    public static bool FireAction(int context, Action action) => FireIf(StackCount > 0 && CurrentContext == context, action);

    /// <inheritdoc cref="FireAction"/>
    public static bool FireActionUID(int uid, Action action) => FireIf(StackCount > 0 && CurrentContextUID == uid, action);

    private static bool FireIf(bool isOnTop, Action action)
    {
        if (isOnTop)
            action();
        return isOnTop;
    }

    private static bool RemoveAt(int index)
    {
        if (index >= 0)
            _contextStack.RemoveAt(index);
        return index >= 0;
    }
}
