/*
 * Sorts devices into broad kinds; DeviceFacts reports Desktop unless a host overrides it.
 */
namespace TallowmereSdk;

public enum DeviceKind
{
    Unknown,
    Handheld,
    Console,
    Desktop,
}
