using Client.Ui;
using Engine.Hosts;
using Engine.Scenes;

namespace Client.App;

/// <summary>The window's size, the full screen and the mouse pointer.</summary>
public sealed partial class GameHandler
{
    /// <summary>Where the tip of the finger is, from the left.</summary>
    private const float Hotspot = 10;

    private static bool _fullscreen;

    private PointerShape _pointerShape;
    private bool _hasPointerPicture;

    public static bool IsFullscreenEnabled() => _fullscreen;

    public static void ToggleFullscreen() => SetFullscreen(!_fullscreen);

    public static void ExitFullscreen()
    {
        if (_fullscreen)
            SetFullscreen(false);
    }

    /// <summary>Notes the size for the next start. The full screen is no size to return to.</summary>
    public static void SaveWindowSize()
    {
        var device = Stage.Current.Device;
        if (!device.IsFullScreen)
            WindowSize.Save(DevicePreferences.Current, device.WindowSize);
    }

    private static void RestoreWindow(IDevice device)
    {
        _fullscreen = device.IsFullScreen;
        if (_fullscreen)
            return;
        var size = WindowSize.Choose(DevicePreferences.Current, device.DisplaySize);
        if (size != device.WindowSize)
            device.SetWindowSize(size.Width, size.Height);
    }

    private static void SetFullscreen(bool isOn)
    {
        _fullscreen = isOn;
        Stage.Current.Device.IsFullScreen = isOn; // The system returns to the former size by itself.
    }

    private void UpdatePointer()
    {
        bool isHidden = InputModeManager.IsControllerMode && InputModeManager.deckCursorMode != 1;
        var shape = isHidden ? PointerShape.Hidden : UIFuncs.showPointerCursor ? PointerShape.Hand : PointerShape.Arrow;
        if (shape == _pointerShape)
            return;
        _pointerShape = shape;
        if (!_hasPointerPicture && Sprites.clickPointer is { IsReady: true } hand)
        {
            _hasPointerPicture = true;
            Stage.Device.SetPointerPicture(PointerShape.Hand, hand.Image, (int)(Hotspot * hand.Image.Width / hand.Width), 0);
        }
        Stage.Device.SetPointer(shape);
    }
}
