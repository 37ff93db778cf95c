using Client.Ui;
using Engine.Hosts;
using Engine.Scenes;

namespace Client.App;

/// <summary>The window's size, the full screen and the mouse pointer.</summary>
public sealed partial class GameHandler
{
    /// <summary>Where the tip of the finger is, from the left.</summary>
    private const float Hotspot = 10;

    private PointerShape _pointerShape;
    private bool _hasPointerPicture;

    public static bool IsFullscreenEnabled() => Stage.Current.Device.IsFullScreen;

    /// <summary>The system returns to the former size by itself.</summary>
    public static void ToggleFullscreen() => Stage.Current.Device.IsFullScreen = !IsFullscreenEnabled();

    public static void ExitFullscreen()
    {
        if (IsFullscreenEnabled())
            ToggleFullscreen();
    }

    /// <summary>For the next start. The full screen is nothing to return to.</summary>
    public static void SaveWindowSize()
    {
        var device = Stage.Current.Device;
        WindowSize.Save(DevicePreferences.Current, device.WindowSize, device.IsMaximized);
    }

    private static void RestoreWindow(IDevice device)
    {
        if (device.IsFullScreen)
            return;
        var size = WindowSize.Choose(DevicePreferences.Current, device.DisplaySize);
        if (size != device.WindowSize)
            device.SetWindowSize(size.Width, size.Height);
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
