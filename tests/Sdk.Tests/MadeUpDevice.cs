/*
 * Gives the SDK fixed facts about a device; a test may change the network at any time through
 * Reach, but product and system only at creation.
 */
namespace Sdk.Tests;

public sealed class MadeUpDevice : DeviceFacts
{
    public NetworkKind Reach { get; set; } = NetworkKind.Local;
    public string Product { get; init; } = "Alpha 5 (Beta Corp)";
    public string System { get; init; } = "Linux 6.12.3-generic #1";

    public override NetworkKind Network => Reach;
    public override string Model => Product;
    public override string OperatingSystemDescription => System;
    public override float ScreenDpi => 96.7f;
    public override GraphicsDevice Graphics => GraphicsDevice.OpenGL;
}
