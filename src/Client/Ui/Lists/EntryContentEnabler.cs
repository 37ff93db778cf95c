using Engine.Scenes;

namespace Client.Ui;

/// <summary>
/// On an entry of a long list: switches what the entry shows off while it is far out of view. The entry needs a height
/// of its own.
/// </summary>
public sealed class EntryContentEnabler : Component
{
    /// <summary>Null before anyone has looked.</summary>
    private bool? _isShown;

    public SceneObject? content;

    /// <summary>Brings the entry up to date when its content comes into view.</summary>
    public Action? onShown;

    public float GetTopY() => Object.LocalPosition.Y + Object.Box.LocalBounds.High.Y;
    public float GetBottomY() => GetTopY() - Object.Box.Height;

    /// <summary>Also true before anyone has looked.</summary>
    public bool IsContentVisible() => _isShown != false;

    public void ShowContent() => Switch(true);
    public void HideContent() => Switch(false);

    private void Switch(bool isShown)
    {
        if (_isShown == isShown)
            return;
        _isShown = isShown;
        content?.Active = isShown;
        if (isShown && IsActive)
            onShown?.Invoke();
    }
}
