namespace Client.Popups;

/// <summary>How much of a phone's screen a popup takes. On a desktop display all are alike.</summary>
public enum PopupType
{
    Default,
    Fullscreen,
    NearlyFullscreen,
}
