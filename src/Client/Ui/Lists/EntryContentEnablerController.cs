using Engine.Scenes;

namespace Client.Ui;

/// <summary>On the content of a long list: shows only the entries in or near the window.</summary>
public sealed class EntryContentEnablerController : Component
{
    /// <summary>How far out of the window entries still show, so that keys and controllers find them.</summary>
    private const int NAVIGATION_BUFFER = 200;

    private int _lastScreenPos = int.MinValue;
    private int _sensitivity;
    private float _displayHeight;
    private List<EntryContentEnabler>? _enablers;

    /// <param name="displayHeight">The height of the window, in canvas pixels.</param>
    /// <param name="sensitivity">Canvas pixels of scrolling between two looks.</param>
    public void Init(float displayHeight, int sensitivity)
    {
        (_displayHeight, _sensitivity) = (displayHeight, sensitivity);
        _enablers = Object.GetAllInChildren<EntryContentEnabler>(withInactive: true);
        Refresh();
    }

    /// <summary>Looks again at the end of this frame.</summary>
    public void Refresh() => _lastScreenPos = int.MinValue;

    protected override void OnLateUpdate()
    {
        if (_enablers == null)
            return;
        float scrolled = Object.LocalPosition.Y;
        int screenPos = (int)MathF.Round(scrolled / _sensitivity);
        if (screenPos == _lastScreenPos)
            return;
        _lastScreenPos = screenPos;
        foreach (var enabler in _enablers)
        {
            bool isFarBelow = scrolled + enabler.GetTopY() < -(NAVIGATION_BUFFER + _displayHeight);
            bool isFarAbove = scrolled + enabler.GetBottomY() >= NAVIGATION_BUFFER;
            if (isFarBelow || isFarAbove)
                enabler.HideContent();
            else
                enabler.ShowContent();
        }
    }
}
