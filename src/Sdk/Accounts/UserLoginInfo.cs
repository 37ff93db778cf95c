/*
 * Input for LoginAsync; an empty DeviceName is replaced by NameDevice.
 */
namespace TallowmereSdk;

public record UserLoginInfo
{
    public string Email { get; set; } = "";
    public string Password { get; set; } = "";
    public string DeviceName { get; set; } = "";
}
