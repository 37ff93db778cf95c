namespace Client.Clans;

/// <summary>What the clan panel shows around a screen, and how the screen lies on others.</summary>
public readonly record struct ClanSubpanelSettings
{
    public bool ShowRefreshButton { get; init; }

    /// <summary>The screen may lie on another one, and another one on it.</summary>
    public bool IsStackable { get; init; }

    public bool ShowTabs { get; init; }
    public bool ShowHeader { get; init; }

    /// <summary>Closing the screen also closes the clan popup of phones, when nothing lies below.</summary>
    public bool CanCloseClanUI { get; init; }

    /// <summary>On phones the screen is gone as soon as another one lies on it.</summary>
    public bool AutoRemoveFromStack { get; init; }
}
