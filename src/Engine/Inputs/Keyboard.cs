namespace Engine.Inputs;

/// <summary>The keys as they are in this frame, gathered from events: a key that was tapped between two frames counts.</summary>
public sealed class Keyboard
{
    private readonly HashSet<Key> _held = [];
    private readonly HashSet<Key> _wentDown = [];

    /// <summary>Held now, or at least for a moment since the last frame.</summary>
    public bool IsHeld(Key key) => _held.Contains(key) || _wentDown.Contains(key);

    public bool WentDown(Key key) => _wentDown.Contains(key);

    public bool WentAnyDown => _wentDown.Count > 0;

    public bool IsAnyHeld => _held.Count > 0;

    public bool IsShiftHeld => IsHeld(Key.LeftShift) || IsHeld(Key.RightShift);

    /// <summary>Control, or the command key of other keyboards.</summary>
    public bool IsControlHeld =>
        IsHeld(Key.LeftControl) || IsHeld(Key.RightControl) || IsHeld(Key.LeftCommand) || IsHeld(Key.RightCommand);

    internal void BeginFrame() => _wentDown.Clear();

    internal void Take(in InputEvent happened)
    {
        if (happened.Kind == InputKind.KeyReleased)
            _held.Remove(happened.Key);
        if (happened.Kind != InputKind.KeyPressed || happened.IsRepeat)
            return;
        _held.Add(happened.Key);
        _wentDown.Add(happened.Key);
    }

    /// <summary>The window lost the keyboard and will not hear of releases, so all keys count as released.</summary>
    internal void ReleaseAll()
    {
        _held.Clear();
        _wentDown.Clear();
    }
}
