using Engine.Scenes;

namespace Client.Ui;

/// <summary>
/// On an entry of a long list: switches what the entry shows off while it is far out of view. The entry needs a height
/// of its own.
/// </summary>
public sealed class EntryContentEnabler : Component
{
    private const int Undecided = -1, Hidden = 0, Shown = 1;

    private int _state = Undecided;

    public SceneObject? content;

    public float GetTopY() => Object.LocalPosition.Y + Object.Box.LocalBounds.High.Y;
    public float GetBottomY() => GetTopY() - Object.Box.Height;

    /// <summary>Also true before anyone has looked.</summary>
    public bool IsContentVisible() => _state != Hidden;

    public void ShowContent() => Switch(Shown);
    public void HideContent() => Switch(Hidden);

    private void Switch(int state)
    {
        if (_state == state) return;
        _state = state;
        if (content != null) content.Active = state == Shown;
    }
}
