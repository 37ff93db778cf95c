using System.Diagnostics.CodeAnalysis;
using Logic.Core;
using TallowmereSdk;

namespace Client.Ui;

/// <summary>What the maker's services have for the player.</summary>
public static class TallowmereSDKEvents
{
    /// <summary>Its picture is loaded.</summary>
    [AllowNull]
    public static Action<Announcement> ShowAnnouncement { get => _showAnnouncement.value; set => _showAnnouncement.value = value; }
    private static readonly EventWrapper<Action<Announcement>> _showAnnouncement = new(_ => { });
}
