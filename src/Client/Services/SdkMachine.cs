using Client.App;
using Engine.Scenes;
using TallowmereSdk;

namespace Client.Services;

/// <summary>This machine as the game's window sees it, with the small facts that the game keeps on it.</summary>
internal sealed class SdkMachine : DeviceFacts, IPreferences
{
    public override GraphicsDevice Graphics => GraphicsDevice.OpenGL;
    public override int ScreenWidth => Stage.Current.Device.DisplaySize.Width;
    public override int ScreenHeight => Stage.Current.Device.DisplaySize.Height;

    public string GetText(string key) => DevicePreferences.Current.GetText(key);
    public void SetText(string key, string value) => DevicePreferences.Current.SetText(key, value);
    public void Delete(string key) => DevicePreferences.Current.Delete(key);
}
