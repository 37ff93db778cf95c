/*
 * Looks at the connection on each update, but touches the scene only when the answer differs from
 * the last one applied.
 */
using Client.Services;
using Engine.Scenes;
using Engine.Widgets;
using SkiaSharp;

namespace Client.Panels;

/// <summary>Greys out what needs the internet while there is none.</summary>
public sealed class NoInternetDisplayController : Component
{
    private static readonly SKColorF _grey = new(0.5f, 0.5f, 0.5f);

    /// <summary>
    /// Null until the first update, so the first answer is applied whichever it is.
    /// </summary>
    private bool? _isConnected;

    public Image tintIcon = null!;

    /// <summary>Shown while there is no connection.</summary>
    public Image wifiIcon = null!;
    public SceneObject[] toggleObjects = [];

    protected override void OnUpdate()
    {
        // While nobody watches the connection, it counts as present.
        bool isConnected = InternetConnectivityChecker.IsConnected || !InternetConnectivityChecker.IsWatching;
        if (isConnected == _isConnected)
            return;
        _isConnected = isConnected;
        // Only the image is switched, so the object that carries this component stays active.
        wifiIcon.Enabled = !isConnected;
        tintIcon.Color = isConnected ? SKColors.White : _grey;
        foreach (var item in toggleObjects)
            item.Active = isConnected;
    }
}
